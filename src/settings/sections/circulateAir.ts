import { CirculationMode } from '@/datamap';
import { Thermostat } from '@/datamap/accessors';
import { choices, list, schedule } from '../items';
import { group, section } from '../sectionLayout';

export const CirculateAirSection = section('CirculateAirSection', 'Circulate Air', [
  group('CirculateAirData', [
    ...choices(Thermostat.CirculationMode, {
      off: CirculationMode.Off,
      'always on': CirculationMode.On,
      'on a schedule': CirculationMode.Schedule,
    }),
    list('speed', Thermostat.CirculationSpeed),
    schedule('schedule', { Start: Thermostat.CirculationStart, Stop: Thermostat.CirculationStop }),
    list('duration', Thermostat.CirculationDuration),
  ]),
]);
