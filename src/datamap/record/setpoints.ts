import { decimal, flag, integer } from './definition';

/** Setpoints, their limits and the lockouts, in degrees Celsius. */
export const setpoints = {
  /**
   * Which setpoint pair is in use, written by the thermostat: 0 home (manual adjustment), 1 away, 2
   * schedule.
   */
  control: integer(0, [0, 2]),
  /**
   * Cooling setpoint of home (manual) operation; copied into `cspActive` whenever the thermostat leaves away
   * or schedule for home.
   */
  cspHome: decimal(23, [10, 32.2]),
  /** Heating setpoint of home (manual) operation; copied into `hspActive` in the same way. */
  hspHome: decimal(21, [10, 32.2]),
  /** Cooling setpoint while away; in use when `geofencingAway` is true or `control` is 1. */
  cspAway: decimal(28, [10, 32.2]),
  /** Heating setpoint while away; in use when `geofencingAway` is true or `control` is 1. */
  hspAway: decimal(16, [10, 32.2]),
  /**
   * Cooling setpoint of the schedule event in force; copied by the thermostat from the event, and into
   * `cspActive` while the schedule runs.
   */
  cspSched: decimal(23, [10, 32.2]),
  /**
   * Heating setpoint of the schedule event in force; copied from the event, and into `hspActive` while the
   * schedule runs.
   */
  hspSched: decimal(21, [10, 32.2]),
  /**
   * Lowest setpoint that the homeowner may choose; starts at the limit of the equipment protocol and may be
   * narrowed by the installer.
   */
  tempSPMin: decimal(10, [10, 32.2]),
  /**
   * Highest setpoint that the homeowner may choose; starts at the limit of the equipment protocol and may be
   * narrowed by the installer.
   */
  tempSPMax: decimal(32.2, [10, 32.2]),
  /**
   * Least distance between the heating and the cooling setpoint, offered in 0.5 degree steps; enforced when
   * a setpoint is changed in a user interface, not when another writer sets the keys.
   */
  tempDeltaMin: decimal(2, [1, 5]),
  /**
   * Installer's temperature calibration: correction added to the indoor temperature that the thermostat
   * shows, offered in 0.5 degree steps.
   */
  tempOffset: decimal(0, [-10, 10]),
  /**
   * The thermostat follows the homeowner's phones: when true it changes to the away setpoints as soon as
   * `geofencingAway` turns true.
   */
  geofencingEnabled: flag(),
  /**
   * True when every phone of the household is away, false when at least one is home; set by the cloud
   * platform from the positions of the phones, and set or cleared by a user interface when away is turned on
   * or off by hand.
   */
  geofencingAway: flag(),
  /**
   * The `mode` saved when away or the schedule turns on and restored when it turns off: 0 off, 1 heat, 2
   * cool, 3 auto, 4 emergency heat, 5 fan, 6 dry.
   */
  homeSystemMode: integer(0, [0, 6]),
  /**
   * Mode that away imposes: copied into `mode` when away turns on (0 off, 1 heat, 2 cool, 3 auto, 4
   * emergency heat, 5 fan, 6 dry); 9 leaves the mode unchanged.
   */
  awaySystemMode: integer(9, [0, 9]),
  /** Highest cooling setpoint that the connected equipment allows. */
  EquipProtocolMaxCoolSetpoint: decimal(32.3),
  /** Lowest cooling setpoint that the connected equipment allows. */
  EquipProtocolMinCoolSetpoint: decimal(10),
  /** Highest heating setpoint that the connected equipment allows. */
  EquipProtocolMaxHeatSetpoint: decimal(32.3),
  /** Lowest heating setpoint that the connected equipment allows. */
  EquipProtocolMinHeatSetpoint: decimal(10),
  /** Highest cooling setpoint of Q5Q6 equipment. */
  Q5Q6MaxCoolSetpoint: decimal(32),
  /** Lowest cooling setpoint of Q5Q6 equipment. */
  Q5Q6MinCoolSetpoint: decimal(10),
  /** Highest heating setpoint of Q5Q6 equipment. */
  Q5Q6MaxHeatSetpoint: decimal(32),
  /** Lowest heating setpoint of Q5Q6 equipment. */
  Q5Q6MinHeatSetpoint: decimal(10),
  /** 0 off, 1 on: the heat pump does not run below `heatPumpLockoutTemp`. */
  heatPumpLockoutEnable: integer(1, [0, 1]),
  /**
   * Outdoor temperature below which the heat pump does not run; only for a heat pump with another heat
   * source (heater kit, gas furnace or auxiliary heat).
   */
  heatPumpLockoutTemp: decimal(-20.5, [-40, 18.5]),
  /** 0 off, 1 on: the heater kit does not run above `auxHeatLockoutTemp`. */
  auxHeatLockoutEnable: integer(1, [0, 1]),
  /**
   * Outdoor temperature above which the heater kit does not run; the balance point of a dual-fuel system.
   * Only for a heat pump with another heat source.
   */
  auxHeatLockoutTemp: decimal(10, [-34.5, 24]),
  /** Reserved: least time before the compressor restarts after stopping, milliseconds. */
  compressorMinOff: integer(600000, [0, 4294967295]),
  /** Reserved: least compressor run time, milliseconds. */
  compressorMinOn: integer(600000, [0, 4294967295]),
};
