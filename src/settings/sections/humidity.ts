import { Equipment, Thermostat } from '@/datamap/accessors';
import { list, lists, toggle } from '../items';
import { group, section } from '../sectionLayout';

const { Humidification, Dehumidification } = Thermostat.SetpointsHumidity;

export const HumiditySection = section('HumiditySection', 'Humidity', [
  group('HumidityData', [
    lists('target humidity', { 'minimum humidity': Humidification, 'maximum humidity': Dehumidification }),
    toggle('disable humidification', Equipment.Outdoor.HumidificationDisabled),
    list('overcool to dehumidify', Thermostat.OvercoolAmount),
  ]),
]);
