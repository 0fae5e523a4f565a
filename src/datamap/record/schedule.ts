import { decimal, flag, integer, readOnly, text } from './definition';

/** The weekly schedule: up to six events a day. */
export const schedule = {
  /**
   * The user has the weekly schedule on. It stays on while the schedule is paused by away from the cloud
   * platform or by a manual temperature change; a user interface turns it off when away is turned on by hand
   * or the schedule is switched off.
   */
  schedEnabled: flag(),
  /**
   * Whether the running schedule is interrupted: 0 off (the schedule is in force), 1 home (paused by a
   * manual temperature change), 2 away. The thermostat does not act on 2; the control accessor writes it
   * when away is turned on while the schedule is on.
   */
  schedOverride: integer(0, [0, 2]),
  /**
   * How long a manual change interrupts the schedule, minutes; 0 until the next event. The editors offer 0,
   * 60, 120, 240 and 480.
   */
  schedOverrideDuration: integer(0, [0, 480]),
  /**
   * When the interrupted schedule resumes, seconds since 1970-01-01 00:00 UTC; set by the thermostat when
   * the schedule is interrupted.
   */
  schedResumeTime: readOnly(integer(0, [0, 4294967295])),
  /** Event of the day is in use. */
  'sched{Day}Part{1-6}Enabled': flag(),
  /** Name of the event. */
  'sched{Day}Part1Label': text('awake', 32),
  'sched{Day}Part2Label': text('sleep', 32),
  'sched{Day}Part{3-6}Label': text('', 32),
  /** Start of the event, 15-minute slot of the day (0 is 00:00, 95 is 23:45). */
  'sched{Weekday}Part1Time': integer(24, [0, 95]),
  'sched{Weekday}Part2Time': integer(88, [0, 95]),
  'sched{WeekendDay}Part1Time': integer(32, [0, 95]),
  'sched{WeekendDay}Part2Time': integer(92, [0, 95]),
  'sched{Day}Part{3-6}Time': integer(0, [0, 95]),
  /** What the event does: 0 set the temperatures; 1 (turn the system off) is reserved. */
  'sched{Day}Part{1-6}Action': integer(0, [0, 1]),
  /** Cooling setpoint of the event, degrees Celsius. */
  'sched{Day}Part1csp': decimal(22.2, [10, 32.2]),
  'sched{Day}Part2csp': decimal(20, [10, 32.2]),
  'sched{Day}Part{3-6}csp': decimal(27, [10, 32.2]),
  /** Heating setpoint of the event, degrees Celsius. */
  'sched{Day}Part1hsp': decimal(20, [10, 32.2]),
  'sched{Day}Part2hsp': decimal(17.8, [10, 32.2]),
  'sched{Day}Part{3-6}hsp': decimal(18, [10, 32.2]),
  /**
   * System mode that the event sets, copied into `mode`: 0 off, 1 heat, 2 cool, 3 auto, 4 emergency heat, 5
   * fan, 6 dry; 9 keeps the current mode.
   */
  'sched{Day}Part{1-6}Mode': integer(9, [0, 9]),
  /**
   * MAC address of the wireless sensor that controls during the event; copied into `indoorControlSensorMAC`
   * only when the event's averaging method is 1 or 2.
   */
  'sched{Day}Part{1-6}SensorMAC': text('', 32),
  /**
   * Control-sensor choice that the event sets, copied into `indoorRemoteSensorAveragingMethod`; 9 keeps the
   * current choice.
   */
  'sched{Day}Part{1-6}SensorAvgMethod': integer(9, [0, 9]),
};
