import { decimal, flag, integer, readOnly } from './definition';

/** What the equipment does now, what the thermostat measures, and the chosen mode. */
export const status = {
  /**
   * What the equipment does now: 1 cooling, 2 cooling below the setpoint to dehumidify (overcool), 3
   * heating, 4 fan only (circulating air), 5 idle, 6 waiting to cool, 7 waiting to heat, 8 auxiliary
   * humidifier (reserved), 9 auxiliary dehumidifier (reserved). Colours the mode icon and the light bar and
   * picks the status message.
   */
  equipmentStatus: readOnly(integer(5, [1, 9])),
  /**
   * Cooling setpoint that equipment control uses now, degrees Celsius; copied by the thermostat from
   * `cspHome`, `cspAway` or `cspSched` according to `control`.
   */
  cspActive: readOnly(decimal(23, [10, 32.2])),
  /**
   * Heating setpoint that equipment control uses now, degrees Celsius; copied from `hspHome`, `hspAway` or
   * `hspSched` according to `control`.
   */
  hspActive: readOnly(decimal(21, [10, 32.2])),
  /**
   * Indoor temperature shown on the main screen and used for control, degrees Celsius; 255 when the sensor
   * fails. With wireless sensors or the indoor unit's sensor in use it is the combination that the
   * control-sensor selection chooses.
   */
  tempIndoor: readOnly(decimal(255, [-40, 60], 255)),
  /**
   * Outdoor temperature from the weather service or an outdoor sensor, degrees Celsius; 255 when there is
   * neither. Shown, and used by the lockouts.
   */
  tempOutdoor: readOnly(decimal(255, [-90, 60], 255)),
  /**
   * Indoor relative humidity, percent; 255 when the sensor fails. Decides whether to humidify or dehumidify.
   */
  humIndoor: readOnly(integer(255, [0, 100], 255)),
  /** Outdoor relative humidity, percent, from the weather service or a sensor; 255 when there is neither. */
  humOutdoor: readOnly(integer(255, [0, 100], 255)),
  /**
   * System mode chosen by the user: 0 off, 1 heat, 2 cool, 3 auto, 4 emergency heat, 5 fan, 6 dry. Fan and
   * dry exist only with Q5Q6 and R33 equipment.
   */
  mode: integer(0, [0, 6]),
  /**
   * Modes that the user may choose, derived from the equipment and its settings: 0 none, 1 all, 2 heat only,
   * 3 cool only, 4 auto and off only (a Q5Q6 follower unit).
   */
  modeLimit: readOnly(integer(0, [0, 4])),
  /**
   * Emergency heat may be chosen: set when a heat pump and another heat source are present; with Q5Q6 and
   * R33 equipment, when an auxiliary heat source is wired to the thermostat.
   */
  modeEmHeatAvailable: readOnly(flag()),
  /** Reserved: treat the system as off whatever the mode. */
  modeForceOff: readOnly(flag()),
  /** Reserved: 0 none, 1 cooling, 2 heating, 3 both. */
  equipmentCapability: readOnly(integer(0, [0, 3])),
  /**
   * Equipment communication protocol: 0 ClimateTalk (CT), 1 Q5Q6, 2 R33. Selects the setpoint limits and
   * which settings apply.
   */
  equipmentCommunication: integer(0, [0, 2]),
};
