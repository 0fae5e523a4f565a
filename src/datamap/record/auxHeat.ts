import { decimal, flag, integer, looseFlag } from './definition';

/** An auxiliary heater wired to an aux terminal of the thermostat. */
export const auxHeat = {
  /**
   * Aux terminal that the heater is wired to: 0 not connected, 1 or 2; terminal 2 exists only on a
   * thermostat whose model begins "AXOPLUS", and a terminal already used by the humidifier or dehumidifier
   * is refused.
   */
  AuxHeaterConnection: integer(0, [0, 2]),
  /**
   * Primary heat source ("primary heat source"): false or 0 the heat pump, true or 1 the aux heater; the
   * accessors compare it strictly.
   */
  AuxHeaterControl: looseFlag(false),
  /**
   * Setpoint differential ("setpoint differential"): codes 0 to 4 stand for -1, -2, -3, -4 and -5 degrees
   * from the heat setpoint.
   */
  AuxHeaterSetPointGap: integer(0, [0, 4]),
  /** Whether the turn-on and turn-off differentials below are used. */
  AuxHeaterTonToffEnable: flag(),
  /**
   * Turn-on differential while the aux heater is secondary: code 1 -2, 2 -2.5, 3 -3, 4 -3.5, 5 -4, any other
   * code -1.5 degrees from the heat setpoint.
   */
  AuxHeaterControlTonSecondaryAux: integer(0),
  /**
   * Turn-off differential while the aux heater is secondary: code 1 0, 2 -0.5, 3 -1, 4 -1.5, 5 -2, any other
   * code 0.5 degrees.
   */
  AuxHeaterControlToffSecondaryAux: integer(0),
  /** Turn-on differential while the aux heater is primary: code 1 -1, any other code -0.5 degrees. */
  AuxHeaterControlTonPrimaryAux: integer(0),
  /** Turn-off differential code while the aux heater is primary. */
  AuxHeaterControlToffPrimaryAux: integer(0),
  /**
   * Heat-pump lockout temperature: the heat pump does not run at outdoor temperatures below it ("heat pump
   * lockout").
   */
  AuxHeaterHeatPumpLockout: decimal(-9.5),
  /**
   * Aux heat lockout temperature: the aux heater does not run at outdoor temperatures above it unless the
   * heat pump cannot run ("aux heat lockout").
   */
  AuxHeaterLockout: decimal(10),
  /** Whether the heat-pump lockout is in force. */
  AuxHeaterHeatPumpLockoutEnable: looseFlag(false),
  /** Whether the aux heat lockout is in force. */
  AuxHeaterLockoutEnable: looseFlag(false),
  /** Whether the heat-pump lockout holds now. */
  AuxHeaterHeatPumpLockoutStatus: flag(),
  /** Whether the aux heat lockout holds now. */
  AuxHeaterLockoutStatus: flag(),
  /** Hysteresis of the lockouts. */
  AuxHeaterLockoutHysteresis: integer(3),
  /** Whether the indoor unit's fan runs with the aux heater ("indoor unit fan enabled"). */
  AuxHeaterIndoorFanEnable: integer(0),
  /** Indoor fan unit that runs with the aux heater. */
  AuxHeaterIndoorFanUnitNumber: integer(0),
  /** Speed of that fan ("fan speed"). */
  AuxHeaterIndoorFanSpeed: integer(2),
  /** Delay before that fan starts ("fan on delay"). */
  AuxHeaterIndoorFanOnDelay: integer(3),
  /** Delay before that fan stops ("fan off delay"). */
  AuxHeaterIndoorFanOffDelay: integer(1),
};
