import { integer } from './definition';

/** Fault logs. The slot number is the only link between the keys of one slot. */
export const faults = {
  /** When the fault was logged, seconds since 1970-01-01 00:00 UTC; 0 for an empty slot. */
  'fault{1-25}Date': integer(0, [0, 4294967295]),
  /** Error code as the equipment reports it, one byte shown in hexadecimal; 255 for an empty slot. */
  'fault{1-25}Code': integer(255, [0, 255]),
  /**
   * ClimateTalk: 1 minor, 2 critical. Q5Q6 and R33: the high four bits hold the unit number, the low four
   * bits the level (1 critical, 2 major, 8 minor). 255 for an empty slot.
   */
  'fault{1-25}Level': integer(255, [0, 255]),
  /**
   * ClimateTalk: type of the unit that raised the fault, values as `zoneBoardUnitType`. Q5Q6 and R33: the
   * detailed error code. 255 for an empty slot.
   */
  'fault{1-25}Equipment': integer(255, [0, 255]),
  /** Zone 1 to 6 of a zoning fault in slot n raised by the ClimateTalk zoning code; 255 when none. */
  'eqFault{1-25}ZoneNum': integer(255, [1, 6], 255),
  /** When the thermostat fault happened, seconds since 1970-01-01 00:00 UTC; 0 for an empty slot. */
  'sysFault{1-20}Date': integer(0, [0, 4294967295]),
  /** Thermostat fault code, one byte shown in hexadecimal; 255 for an empty slot. */
  'sysFault{1-20}Code': integer(255, [0, 255]),
  /** Sensor 1 to 8 concerned by thermostat fault n; 255 when none. */
  'fault{1-20}SensorNum': integer(255, [1, 8], 255),
  /** Zone 1 to 6 concerned by thermostat fault n; 255 when none. */
  'fault{1-20}ZoneNum': integer(255, [1, 6], 255),
};
