import { integer, looseFlag, readOnly, text } from './definition';

/** Quiet hours of the outdoor unit. Events 1 and 2 share the start, level and priority keys of the single window. */
export const quietMode = {
  /** Quiet mode chosen in a user interface: 1 off, 2 on. */
  ctOutdoorQuietModeEnabled: integer(1, [1, 2]),
  /** Quiet mode is in force now by its schedule: 1 off, 2 active. */
  quietModeActive: readOnly(integer(1, [1, 2])),
  /** Start of quiet hours, 15-minute slot of the day (88 is 22:00); also the start of quiet-mode event 1. */
  quietModeStartTime: integer(88, [0, 95]),
  /** End of quiet hours, 15-minute slot of the day (28 is 07:00); also the start of quiet-mode event 2. */
  quietModeStopTime: integer(28, [0, 95]),
  /**
   * Sound suppression chosen by the installer: 1 quiet, 2 quieter, 3 quietest; 255 when not set; the user
   * interface of the thermostat shows the quiet-mode settings only when it is set. Also the level of
   * quiet-mode event 1; never written to the equipment directly.
   */
  ctOutdoorNoiseDownLevel: integer(255, [1, 3], 255),
  /**
   * Capacity priority: 1 off, 2 on; when on, quiet mode gives way while the temperature stays too far from
   * the setpoint for too long. 255 when not set. Also the setting of quiet-mode event 1; never written to
   * the equipment directly.
   */
  ctOutdoorCapacityPriority: integer(255, [1, 2], 255),
  /**
   * Sound suppression level that the thermostat sends to the equipment now: 1 quiet, 2 quieter, 3 quietest;
   * copied by the thermostat from the quiet-mode event in force.
   */
  quietNoiseDownLevelToEquip: integer(3, [1, 3], 255),
  /**
   * Capacity priority that the thermostat sends to the equipment now: 1 off, 2 on; copied from the
   * quiet-mode event in force.
   */
  quietCapacityPriorityToEquip: integer(1, [1, 2], 255),
  /** Quiet-mode event n is in use; at least one event always stays in use. */
  'quietModeSched{1-4}Enabled': looseFlag(false),
  /** Name of quiet-mode event n. */
  quietModeSched1Name: text('night time', 32),
  quietModeSched2Name: text('day time', 32),
  'quietModeSched{3-4}Name': text('', 32),
  /** Start of quiet-mode event n, 15-minute slot of the day. */
  'quietModeSched{3-4}StartTime': integer(0, [0, 95]),
  /**
   * Quiet mode on (true) or off (false) during event n. The equipment's suppression level has no off value,
   * so this flag is what turns quiet mode off for an event.
   */
  'quietSched{1-4}SupressOnOff': looseFlag(false),
  /** Sound suppression during event n: 1 quiet, 2 quieter, 3 quietest. */
  quietSched2NoiseDownLevel: integer(3, [1, 3], 255),
  'quietSched{3-4}NoiseDownLevel': integer(1, [1, 3], 255),
  /** Capacity priority during event n: 1 off, 2 on. */
  'quietSched{2-4}CapacityPriority': integer(1, [1, 2], 255),
};
