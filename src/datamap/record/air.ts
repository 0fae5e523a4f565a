import { decimal, flag, integer, readOnly, text } from './definition';

/** Humidity, air quality and weather. */
export const air = {
  /**
   * Humidification setpoint; a user interface offers 5 % steps from 25 % up to 75 % less `humDeltaMin` (65
   * %).
   */
  humSP: integer(40, [0, 75]),
  /** Dehumidification setpoint; a user interface offers 5 % steps from 25 % plus `humDeltaMin` (35 %). */
  dehumSP: integer(55, [25, 75]),
  /** Least gap between `humSP` and `dehumSP`; not offered as a setting and left at 10. */
  humDeltaMin: integer(10, [5, 10]),
  /** Reserved. */
  humDeadband: integer(10, [5, 20]),
  /**
   * Installer's humidity calibration: correction added to the indoor humidity that the thermostat shows, in
   * 1 % steps.
   */
  humOffset: integer(0, [-30, 30]),
  /**
   * How far below the cooling setpoint the equipment may keep cooling to dehumidify, degrees Celsius,
   * offered in 0.5 degree steps.
   */
  overcoolAmount: decimal(0, [0, 2]),
  /** Indoor air-quality data are present. */
  aqIndoorAvailable: readOnly(flag()),
  /**
   * Indoor air-quality level: 0 good, 1 moderate, 2 unhealthy for sensitive groups, 3 unhealthy, 4 very
   * unhealthy, 5 hazardous; the indoor sensor reports only 0 to 2.
   */
  aqIndoorLevel: readOnly(integer(0, [0, 5])),
  /** Indoor air-quality index on the sensor's relative scale; 0 while the sensor is still calibrating. */
  aqIndoorValue: readOnly(integer(0, [0, 1000])),
  /** Indoor volatile-organic-compound index on the sensor's relative scale. */
  aqIndoorVOCValue: readOnly(integer(0, [0, 1000])),
  /** Indoor fine-particle (PM2.5) index on the sensor's relative scale. */
  aqIndoorParticlesValue: readOnly(integer(0, [0, 1000])),
  /** Outdoor air-quality data are present. */
  aqOutdoorAvailable: readOnly(flag()),
  /**
   * Outdoor air-quality level: 0 good, 1 moderate, 2 unhealthy for sensitive groups, 3 unhealthy, 4 very
   * unhealthy, 5 hazardous (the US AQI categories); filled from the nearest station while the thermostat is
   * connected and linked to a homeowner account.
   */
  aqOutdoorLevel: readOnly(integer(0, [0, 5])),
  /** Outdoor air-quality index (AQI). */
  aqOutdoorValue: readOnly(integer(0, [0, 500])),
  /** Outdoor ozone, micrograms per cubic metre. */
  aqOutdoorOzone: readOnly(integer(0, [0, 500])),
  /** Outdoor particle count. */
  aqOutdoorParticles: readOnly(integer(0, [0, 500])),
  /** Identifier of the air-quality sensor. */
  IAQDeviceID: text(),
  /** Model number of the sensor; "0xFF" none. */
  IaqModelNumber: text(),
  /** Serial number of the sensor; "0xFF" none. */
  IaqSerialNumber: text(),
  /** Software version of the sensor; "0xFF" none. */
  IaqSoftwareVersion: text(),
  /** Instant of the latest indoor reading. */
  IAQIndoorTimeStamp: integer(0),
  /** Instant at which the stored history ends. */
  IAQhistoryEndDate: integer(0),
  /** Level of volatile organic compounds. */
  aqIndoorVOCLevel: integer(0),
  /** Level of particles. */
  aqIndoorParticlesLevel: integer(0),
  /** Average volatile-organic-compound value of hour `n` of the past day. */
  'aqIndoorVOCValueHour{1-24}Avg': integer(0),
  /** Highest volatile-organic-compound value of hour `n`. */
  'aqIndoorVOCValueHour{1-24}Max': integer(0),
  /** Average particle value of hour `n`. */
  'aqIndoorParticlesValueHour{1-24}Avg': integer(0),
  /** Highest particle value of hour `n`. */
  'aqIndoorParticlesValueHour{1-24}Max': integer(0),
  /** Average volatile-organic-compound value of day `n` of the past week. */
  'aqIndoorVOCValueDay{1-7}Avg': integer(0),
  /** Highest volatile-organic-compound value of day `n`. */
  'aqIndoorVOCValueDay{1-7}Max': integer(0),
  /** Average particle value of day `n`. */
  'aqIndoorParticlesValueDay{1-7}Avg': integer(0),
  /** Highest particle value of day `n`. */
  'aqIndoorParticlesValueDay{1-7}Max': integer(0),
  /** Outdoor ozone value. */
  aqOutdoorOzoneValue: integer(0),
  /** Outdoor particle value. */
  aqOutdoorParticlesValue: integer(0),
  /**
   * Current condition word that picks the weather icon: "chanceflurries", "chancerain", "chancesleet",
   * "chancesnow", "chancetstorms", "clear", "cloudy", "flurries", "fog", "hazy", "mostlycloudy",
   * "mostlysunny", "partlycloudy", "partlysunny", "rain", "sleet", "snow", "sunny", "tstorms", "unknown";
   * empty when unavailable.
   */
  weatherTodayIcon: readOnly(text('', 32)),
  /** Current outdoor temperature from the weather service, degrees Celsius; 127 when there is none. */
  weatherTodayTempC: readOnly(decimal(127, [-90, 60], 127)),
  /** Current outdoor humidity from the weather service, percent; 127 when there is none. */
  weatherTodayHum: readOnly(integer(0, [0, 100], 127)),
  /** Condition word of forecast day n, same words as `weatherTodayIcon`. */
  'weatherDay{1-5}Icon': readOnly(text('', 32)),
  /** Temperature of forecast day n, whole degrees Celsius; 127 when there is none. */
  'weatherDay{1-5}TempC': readOnly(integer(127, [-90, 60], 127)),
  /** Humidity of forecast day n, percent; 127 when there is none. */
  'weatherDay{1-5}Hum': readOnly(integer(0, [0, 100], 127)),
  /** Condition text for today. */
  weatherTodayCond: text(),
  /** Condition text for forecast day `n`. */
  'weatherDay{1-5}Cond': text(),
};
