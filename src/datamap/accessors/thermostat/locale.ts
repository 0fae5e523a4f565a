import {
  Language as LanguageCode,
  TemperatureUnit as TemperatureUnitCode,
  TimeZone as Zone,
} from '../../enumerations';
import { choice, setting, toggle } from '../setting';

export const Language = choice<LanguageCode>('language', [
  [LanguageCode.English, 'english'],
  [LanguageCode.French, 'français'],
  [LanguageCode.Spanish, 'español'],
]);

export const TemperatureUnit = choice<TemperatureUnitCode>('units', [
  [TemperatureUnitCode.Fahrenheit, 'fahrenheit'],
  [TemperatureUnitCode.Celsius, 'celsius'],
]);

/** The clock shows 24 hours. */
export const HourCycle = toggle('systemTime24');

const zoneNames = new Map(Object.entries(Zone).map(([name, zone]) => [zone, name]));

export const TimeZone = setting<string>({
  get: (datamap) => datamap.timeZone,
  set: (_datamap, timeZone) => ({ timeZone }),
  options: () => Object.values(Zone),
  // A thermostat may stand in a zone that is not offered.
  format: (_datamap, zone = '') => zoneNames.get(zone as Zone) ?? zone,
});
