import { decimal, flag, integer, text } from './definition';

/** Q5Q6 and R33 equipment. */
export const ductless = {
  /** Equipment status as the unit reports it. */
  Q5Q6R33equipmentStatus: integer(1),
  /** Whether the unit can cool. */
  Q5Q6R33CoolingCapability: flag(),
  /** Whether the unit can heat. */
  Q5Q6R33HeatingCapability: flag(),
  /** Whether the unit refuses a mode change. */
  R33ModeChangeRefusal: flag(),
  /** Whether the unit's humidification mode is on. */
  Q5Q6R33HumModeEnable: flag(),
  /** Whether the unit's dehumidification mode is on. */
  Q5Q6R33DehumModeEnable: flag(),
  /** Whether the unit is working to the overcool setpoint. */
  Q5Q6R33usingOvercoolSetpoint: flag(),
  /**
   * Whether the unit follows the thermostat's indoor temperature. Editing an R33 profile sets it false for a
   * floor-mount indoor unit (type 3) and true for the others.
   */
  R33SyncWithIndoorTemp: flag(true),
  /** Whether the unit has a comfort mode. */
  R33ComfortModeExists: flag(),
  /** Whether the comfort mode is on. */
  R33ComfortModeEnable: flag(),
  /**
   * Differential that starts the auto-changeover timer ("start timer diff"); the editor offers 0.5, 1, 1.5
   * and 2.
   */
  Q5Q6R33AutoChangeoverStartTimerDiff: decimal(0.5, [0, 2]),
  /**
   * Differential that forces an auto changeover ("forced changeover diff"); the editor offers 0.5, 1, 1.5
   * and 2.
   */
  Q5Q6R33ForcedAutoChangeoverDiff: decimal(0.5, [0, 2]),
  /** Heat/cool changeover timer, seconds ("changeover timer"); the editor offers 15, 30, 45 and 60. */
  Q5Q6R33HeatCoolChangeoverTimer: integer(15, [15, 60]),
  /** Whether the unit's fan can be controlled. */
  Q5Q6R33FanControlExists: flag(),
  /** Number of fan speeds. */
  Q5Q6R33NumFanSpeeds: integer(3),
  /** Number of fan speeds when cooling. */
  Q5Q6R33NumFanSpeedsCooling: integer(0),
  /** Number of fan speeds when heating. */
  Q5Q6R33NumFanSpeedsHeating: integer(0),
  /** Whether the fan speed can be left to the unit. */
  Q5Q6FanSpeedAutoControlExists: flag(),
  /** Whether the air direction can be moved up and down. */
  Q5Q6R33FanUpDownExists: flag(),
  /** Whether the up-down direction can be left to the unit. */
  Q5Q6FanUpDownAutoControlExists: flag(),
  /** Whether the air direction can be moved left and right. */
  Q5Q6R33FanLeftRightExists: flag(),
  /** Air direction when cooling. */
  Q5Q6R33FanCoolDirection1: integer(0),
  /** Whether the unit chooses the air direction when cooling. */
  Q5Q6R33FanCoolDirectionAuto1: flag(),
  /** Air direction when heating. */
  Q5Q6R33FanHeatDirection1: integer(0),
  /** Whether the unit chooses the air direction when heating. */
  Q5Q6R33FanHeatDirectionAuto1: flag(),
  /**
   * Kind of R33 indoor unit: 0 wall-mount unit, 1 four-way ceiling cassette, 2 one-way blow cassette, 3
   * floor-mount unit, 4 concealed ducted unit; 255 none. Editing an R33 profile sets it from the chosen
   * indoor unit.
   */
  R33IndoorUnitType: integer(255),
  /** Model name of the R33 indoor unit; editing an R33 profile writes the chosen model. */
  R33IndoorUnitModelName: text(),
  /** Serial number of the R33 indoor unit; editing an R33 profile empties it. */
  R33IndoorUnitSerialNumber: text(),
  /** Model name of the R33 outdoor unit; editing an R33 profile writes the chosen model. */
  R33OutdoorUnitModelName: text(),
  /** Serial number of the R33 outdoor unit; editing an R33 profile empties it. */
  R33OutdoorUnitSerialNumber: text(),
};
