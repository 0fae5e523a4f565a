import { Equipment } from '@/datamap/accessors';
import { list, toggle } from '../items';
import { group, section } from '../sectionLayout';
import { whileConnected } from './connection';

const { AuxAirConditioner } = Equipment;

export const VAC24CondenserSection = section(
  'VAC24CondenserSection',
  '24VAC Condenser',
  [
    group('VAC24CondenserData', [
      toggle('connected', AuxAirConditioner.Connection),
      ...whileConnected(AuxAirConditioner.Connection, [
        list('cool CFM', AuxAirConditioner.AirflowVolume),
        list('cool airflow trim', AuxAirConditioner.CoolAirflowTrim),
        list('cool airflow profile', AuxAirConditioner.CoolProfile),
        list('cool airflow on delay', AuxAirConditioner.CoolAirflowOnDelay),
        list('cool airflow off delay', AuxAirConditioner.CoolAirflowOffDelay),
      ]),
    ]),
  ],
  { supported: AuxAirConditioner.supported, keepsHeader: true },
);
