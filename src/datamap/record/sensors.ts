import { decimal, flag, integer, readOnly, text } from './definition';

/** The thermostat's own sensing and the choice of the sensor that controls. */
export const sensors = {
  /** Indoor temperature as measured by the thermostat's sensor, degrees Celsius; 255 when the sensor fails. */
  sensorRawTemperature: readOnly(decimal(255, [-40, 60], 255)),
  /** Indoor humidity as measured by the thermostat's sensor, percent; 255 when the sensor fails. */
  sensorRawHumidity: readOnly(integer(255, [0, 100], 255)),
  /**
   * Dynamic temperature correction of the thermostat model's temperature-compensation algorithm, degrees
   * Celsius.
   */
  sensorDynamicAlgorithmTempOffset: readOnly(decimal(0, [-10, 10])),
  /** Humidity correction, percent; fixed for now. */
  sensorDynamicAlgorithmHumOffset: readOnly(integer(0, [-30, 30])),
  /**
   * Final temperature of the thermostat itself: `sensorRawTemperature` plus
   * `sensorDynamicAlgorithmTempOffset` plus `tempOffset`, degrees Celsius; 255 when the sensor fails.
   */
  TstatCalculatedTemp: readOnly(decimal(255, [-40, 60], 255)),
  /**
   * Final humidity of the thermostat itself: `sensorRawHumidity` plus `sensorDynamicAlgorithmHumOffset` plus
   * `humOffset`, percent; 255 when the sensor fails.
   */
  TstatCalculatedHum: readOnly(integer(255, [0, 100], 255)),
  /**
   * Temperature inside the thermostat, degrees Celsius: n 1 the main processor, n 2 the sub-GHz radio; 255
   * when none.
   */
  'TstatHWTemp{1-2}': readOnly(decimal(255, [-40, 90], 255)),
  /** Hardware calibration value of the KVTR thermostats (built on the Axo Lite); 32767 when none. */
  internalHWCal: readOnly(integer(32767, [-2999, 2999], 32767)),
  /**
   * Test mode on: the thermostat writes `testModeTemperature` and `testModeHumidity` into `tempIndoor` and
   * `humIndoor`.
   */
  tempHumTestMode: flag(),
  /** Indoor temperature to simulate, degrees Celsius; 255 simulates a sensor error. */
  testModeTemperature: decimal(255, [-40, 60], 255),
  /** Indoor humidity to simulate, percent; 255 simulates a sensor error. */
  testModeHumidity: integer(255, [0, 100], 255),
  /**
   * False: local sensors (thermostat and wireless sensors). True: the Q5Q6 indoor unit's suction-air sensor
   * supplies `tempIndoor`, and `humIndoor` becomes 255. Only for Q5Q6 systems; a non-zero
   * `indoorRemoteSensorAveragingMethod` overrides it.
   */
  tempHumControlSource: flag(),
  /** MAC address of the wireless sensor used when `indoorRemoteSensorAveragingMethod` is 1 or 2. */
  indoorControlSensorMAC: text('', 32),
  /**
   * Averaging method in force: 0 local (the thermostat, or the indoor unit when `tempHumControlSource` is
   * true), 1 one wireless sensor, 2 one wireless sensor averaged with the thermostat, 3 all wireless sensors
   * without the thermostat, 4 all wireless sensors and the thermostat.
   */
  indoorRemoteSensorAveragingMethod: integer(0, [0, 4]),
  /** `indoorControlSensorMAC` saved when away or the schedule turns on, restored when it turns off. */
  homeControlSensorMAC: text('', 32),
  /**
   * `indoorRemoteSensorAveragingMethod` saved when away or the schedule turns on, restored when it turns
   * off.
   */
  homeSensorAvgMethod: integer(0, [0, 4]),
  /**
   * Sensor for away: copied into `indoorControlSensorMAC` when away turns on and `awaySensorAvgMethod` is 1
   * or 2.
   */
  awayControlSensorMAC: text('', 32),
  /**
   * Averaging method for away: copied into `indoorRemoteSensorAveragingMethod` when away turns on; 9 copies
   * nothing.
   */
  awaySensorAvgMethod: integer(9, [0, 9]),
};
