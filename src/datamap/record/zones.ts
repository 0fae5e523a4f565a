import { copies, decimal, flag, integer, text } from './definition';
import { heldByInterface, heldByZone, shownByZone, thermostat } from './thermostat';

const writable = { readOnly: false };

/** Up to five secondary wall thermostats, each serving one of zones 2 to 6. */
export const zoneInterfaces = {
  /** Zone that the interface serves. An interface with 255 is ignored. */
  'ZoneInt{1-5}AssignedZone': integer(255, [2, 6], 255),
  /** Device number of the interface, written by the thermostat. */
  'ZoneInt{1-5}statQRXnumber': text('', 15),
  /** Critical fault code raised inside the interface; 255 none. */
  'ZoneInt{1-5}ctStatCriticalFault': integer(255, [0, 255]),
  /**
   * Calibrated temperature of the zone board's wired sensor for the interface's zone. Not in use: an
   * interface reads `Zone{m}WiredSensorCalcTemp` of its zone instead.
   */
  'ZoneInt{1-5}WiredSensorCalcTemp': decimal(255, [-40, 60], 255),
  /** Whether an air-cleaning fan run is active at the interface. */
  'ZoneInt{1-5}axoCleanFanActive': flag(),
  ...copies('ZoneInt{1-5}', thermostat, shownByZone, writable),
  ...copies('ZoneInt{1-5}', thermostat, heldByInterface, writable),
};

/** Control values and schedules of zones 2 to 6; zone 1 uses the thermostat's own keys. */
export const zones = {
  ...copies('Zone{2-6}', thermostat, shownByZone, writable),
  ...copies('Zone{2-6}', thermostat, heldByInterface, writable),
  ...copies('Zone{2-6}', thermostat, heldByZone, writable),
  ...copies('Zone{2-6}', thermostat, ['equipmentStatus', 'schedResumeTime']),
  ...copies('Zone2', thermostat, ['sched{Day}Part{1-6}Mode']),
  /** Test temperature that the thermostat writes into `Zone{n}tempIndoor` while the sensor test mode is on. */
  'Zone{2-6}testModeTemp': decimal(255, [-40, 60], 255),
  /** Test humidity that the thermostat writes into `Zone{n}humIndoor` while the sensor test mode is on. */
  'Zone{2-6}testModeHum': integer(255, [0, 100], 255),
  /** MAC address of the wireless device that controls the zone when `Zone{n}SensorAvgMethod` is 1 or 2. */
  'Zone{2-6}ControlSensorMAC': text('', 32),
  /**
   * Source of the zone's indoor temperature and humidity: 0 the local sensor (the thermostat's, or the
   * indoor unit's when `tempHumControlSource` is 1), 1 the one wireless device named by
   * `Zone{n}ControlSensorMAC`, 2 the average of that device and the local sensor, 3 the average of all
   * wireless devices of the zone, 4 the average of all wireless devices of the zone and the local sensor.
   * The default is 4, not 0 as for the thermostat's own method.
   */
  'Zone{2-6}SensorAvgMethod': integer(4, [0, 4]),
  /**
   * Set by the zoning control algorithm when the zone is enabled but cannot run on its own because no sensor
   * or thermostat of the zone is active; the zone then runs as part of zone 1.
   */
  'Zone{2-6}mergedWithZone1': flag(),
};
