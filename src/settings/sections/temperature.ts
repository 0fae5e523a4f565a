import { Thermostat } from '@/datamap/accessors';
import { list, lists } from '../items';
import { group, section } from '../sectionLayout';

const { SetpointLimits, TemperatureDeadband } = Thermostat;

export const TemperatureSection = section('TemperatureSection', 'Temperature', [
  group('TemperatureData', [
    lists('min/max setpoints', {
      'minimum setpoints': SetpointLimits.MinHeat,
      'maximum setpoints': SetpointLimits.MaxCool,
    }),
    list('deadband', TemperatureDeadband),
  ]),
]);
