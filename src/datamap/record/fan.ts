import { flag, integer } from './definition';

/** Air circulation and air cleaning. */
export const fan = {
  /** Reserved: fan auto (false) or on (true); `fanCirculate` takes its place. */
  fan: flag(),
  /**
   * Fan circulation: 0 off, 1 always on, 2 on a schedule. A heating or cooling call's fan demand takes
   * precedence.
   */
  fanCirculate: integer(0, [0, 2]),
  /**
   * Circulation runs now: set by the thermostat when `fanCirculate` is 1, or 2 inside the circulation
   * window; clearing it pauses the circulation schedule.
   */
  fanCirculateActive: flag(),
  /**
   * Fan run time in each hour when circulating on a schedule: 0 continuous, 1 5 minutes, 2 15 minutes, 3 30
   * minutes, 4 45 minutes.
   */
  fanCirculateDuration: integer(1, [0, 4]),
  /**
   * Fan speed for circulation: 0 low, 1 medium, 2 high. A heating or cooling call's fan demand takes
   * precedence.
   */
  fanCirculateSpeed: integer(0, [0, 2]),
  /** Start of the daily circulation window, 15-minute slot of the day (48 is 12:00). */
  fanCirculateStart: integer(48, [0, 95]),
  /** End of the daily circulation window, 15-minute slot of the day (72 is 18:00). */
  fanCirculateStop: integer(72, [0, 95]),
  /** Reserved: fan run-on after a heating cycle, milliseconds. */
  fanExtendHeat: integer(300000, [0, 4294967295]),
  /** Reserved: fan run-on after a cooling cycle, milliseconds. */
  fanExtendCool: integer(300000, [0, 4294967295]),
  /**
   * Whether an air-cleaning run is active. Set when the user starts a run; the equipment then keeps the fan
   * running at `axoCleanFanSpeed` unless another fan demand is higher; the thermostat clears it when
   * `axoCleanFanDuration` has passed.
   */
  axoCleanFanActive: flag(),
  /** Fan speed of the run: 0 low, 1 medium, 2 high. */
  axoCleanFanSpeed: integer(1, [0, 2]),
  /** Length of a run. */
  axoCleanFanDuration: integer(3),
  /** Action of the air-cleaning feature. */
  axoCleanAction: integer(0),
  /** Air-quality index at which a run starts by itself. */
  axoCleanAQITrigger: integer(500),
  /** Volatile-organic-compound level at which a run starts by itself. */
  axoCleanVOCtrigger: integer(60000),
  /** Particle level at which a run starts by itself. */
  axoCleanParticleTrigger: integer(500),
  /** Indoor fan unit that serves the run. */
  axoCleanIndoorFanUnitNumber: integer(0),
};
