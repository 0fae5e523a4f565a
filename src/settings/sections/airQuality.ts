import { Equipment } from '@/datamap/accessors';
import { list, toggle } from '../items';
import { group, section } from '../sectionLayout';

export const FiltrationSection = section('FiltrationSection', 'Filtration', [
  group('FiltrationData', [
    list('media filters', Equipment.AirFilterMedia),
    list('electronic filters', Equipment.AirFilterElectronic),
    list('HEPA filters', Equipment.AirFilterHEPA),
  ]),
]);

export const DisinfectionSection = section('DisinfectionSection', 'Disinfection', [
  group('DisinfectionData', [list('UV bulbs', Equipment.UltravioletBulbs)]),
]);

export const SensorsSection = section('SensorsSection', 'Sensors', [
  group('SensorsData', [toggle('air quality sensor', Equipment.AirQualitySensor)]),
]);
