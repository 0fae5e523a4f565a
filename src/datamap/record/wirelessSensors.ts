import { copies, decimal, flag, integer, readOnly, text } from './definition';
import { shownByZone, thermostat } from './thermostat';

/** Up to eight wireless sensors and wireless zone thermostats. */
export const wirelessSensors = {
  /**
   * The device's MAC address as text, filled in by the thermostat; the value by which the averaging keys
   * name this device.
   */
  'RFtempHumSensor{1-8}MAC': readOnly(text('', 17)),
  /** The device's name, entered on the thermostat, stored in the device and reported back. */
  'RFtempHumSensor{1-8}Name': readOnly(text('', 32)),
  /** Placement: 0 indoor, 1 outdoor. An outdoor device never takes part in the indoor temperature. */
  'RFtempHumSensor{1-8}Type': readOnly(integer(0, [0, 1])),
  /**
   * Kind of device: 0 wall-mount sensor, 1 flush-mount sensor, 2 wireless zone thermostat. Each device
   * writes its own kind.
   */
  'RFtempHumSensor{1-8}Style': readOnly(integer(0, [0, 2])),
  /**
   * Whether the device is communicating. It turns false only after the device has been silent for at least 5
   * minutes without a break.
   */
  'RFtempHumSensor{1-8}Online': readOnly(flag()),
  /** Firmware version text of the device. */
  'RFtempHumSensor{1-8}FwVersion': readOnly(text('', 15)),
  /** Battery charge in percent. */
  'RFtempHumSensor{1-8}Battery': readOnly(integer(255, [0, 100], 255)),
  /** Radio signal strength in percent. */
  'RFtempHumSensor{1-8}Signal': readOnly(integer(255, [0, 100], 255)),
  /** Instant of the device's last communication. */
  'RFtempHumSensor{1-8}LastActiveTime': readOnly(integer(0, [0, 4294967295])),
  /**
   * Measured temperature in degrees Celsius, calibration applied. The lower bound is -90, not -40 as for the
   * thermostat's own readings.
   */
  'RFtempHumSensor{1-8}Temp': readOnly(decimal(255, [-90, 60], 255)),
  /** Measured temperature in degrees Celsius before temperature compensation and calibration. */
  'RFtempHumSensor{1-8}rawTemp': readOnly(decimal(255, [-90, 60], 255)),
  /**
   * Temperature calibration offset in degrees Celsius, set on the thermostat's installer calibration screen,
   * stored in the device and reported back.
   */
  'RFtempHumSensor{1-8}TempCal': readOnly(decimal(0, [-10, 10])),
  /** Measured relative humidity in percent, calibration applied. */
  'RFtempHumSensor{1-8}Hum': readOnly(integer(255, [0, 100], 255)),
  /** Measured relative humidity in percent before compensation and calibration. */
  'RFtempHumSensor{1-8}rawHum': readOnly(integer(255, [0, 100], 255)),
  /**
   * Humidity calibration offset in percentage points, set on the thermostat, stored in the device and
   * reported back.
   */
  'RFtempHumSensor{1-8}HumCal': readOnly(integer(0, [-30, 30])),
  /**
   * Zone of the device: 0 not assigned, 1 to 6 the zone of that number. The thermostat treats an unassigned
   * device as a member of zone 1. The readings of all devices of a zone make up the zone's indoor
   * temperature and humidity as the zone's averaging method selects.
   */
  'RFtempHumSensor{1-8}Zone': integer(0, [0, 6]),
  // The zone's values, for a wireless zone thermostat to show.
  ...copies('RFtempHumSensor{1-8}', thermostat, shownByZone),
  /** The device keeps its clock display as a setting of its own; this switch is not in use. */
  'RFtempHumSensor{1-8}ClockDisplayEnable': flag(),
  /** Critical fault code raised inside a wireless zone thermostat; 255 none. */
  'RFtempHumSensor{1-8}ctStatCriticalFault': integer(255, [0, 255]),
  /** Minor fault code raised inside a wireless zone thermostat; 255 none. */
  'RFtempHumSensor{1-8}ctStatMinorFault': integer(255, [0, 255]),
};
