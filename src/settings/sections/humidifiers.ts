import { Equipment } from '@/datamap/accessors';
import { list } from '../items';
import { group, section } from '../sectionLayout';
import { connectionRows, whileConnected } from './connection';

const { AuxHumidifier, AuxDehumidifier, portSwitch } = Equipment;

export const HumidifierSection = section('HumidifierSection', 'Humidifier', [
  group('HumidifierData', [
    ...connectionRows(AuxHumidifier.Connection, AuxHumidifier.supported),
    ...whileConnected(portSwitch(AuxHumidifier.Connection), [
      list('control', AuxHumidifier.Control),
      list('fan speed', AuxHumidifier.FanSpeed),
      list('number of pads', AuxHumidifier.PadCount),
    ]),
  ]),
]);

export const DeHumidifierSection = section('DeHumidifierSection', 'Dehumidifier', [
  group('DehumidifierData', [
    ...connectionRows(AuxDehumidifier.Connection, AuxDehumidifier.supported),
    ...whileConnected(portSwitch(AuxDehumidifier.Connection), [
      list('control', AuxDehumidifier.Control),
      list('fan speed', AuxDehumidifier.FanSpeed),
    ]),
  ]),
]);
