import { Thermostat } from '@/datamap/accessors';
import { list, toggle } from '../items';
import { group, section } from '../sectionLayout';

export const DisplaySection = section('DisplaySection', 'Display', [
  group('DisplayData', [
    list('language', Thermostat.Language),
    list('degree units', Thermostat.TemperatureUnit),
    toggle('use large font', Thermostat.LargeFont),
    toggle('use light bar', Thermostat.LightBar),
    list('screen saver', Thermostat.ScreenSaver),
  ]),
]);
