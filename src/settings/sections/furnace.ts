import { Equipment } from '@/datamap/accessors';
import { list } from '../items';
import { group, section } from '../sectionLayout';

const { Furnace } = Equipment;

export const FurnaceSection = section('FurnaceSection', 'Furnace', [
  group('FurnaceData', [
    list('aux alarm', Furnace.AuxAlarm, { displayTitle: 'Aux alarm' }),
    list('gas heat airflow trim', Furnace.GasHeatAirflowTrim),
    list('heat CFM taps', Furnace.HeatCfmTaps),
    list('gas heat airflow on delay', Furnace.GasHeatAirflowOnDelay),
    list('gas heat airflow off delay', Furnace.GasHeatAirflowOffDelay),
    list('humidification mode', Furnace.HumidificationMode),
    list('humidification fan speed', Furnace.HumidificationFanSpeed),
  ]),
]);
