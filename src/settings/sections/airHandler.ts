import { StringConstants } from '@/constants/strings';
import { Equipment } from '@/datamap/accessors';
import { choices, list, toggle } from '../items';
import { group, section } from '../sections';

const { AirHandler } = Equipment;
const { Settings: Titles } = StringConstants.TesmorInstaller;

export const AirHandlerSection = section('AirHandlerSection', Titles.AirHandler, [
  group('AirHandlerData', [list('aux alarm', AirHandler.AuxAlarm, { displayTitle: 'Aux alarm' })]),
  group(
    'HeaterKitData',
    [
      toggle('installed', AirHandler.HeaterKitInstalled),
      list('size', AirHandler.HeaterKitSize),
      list('electric heat airflow trim', AirHandler.ElectricHeatAirflowTrim),
    ],
    { title: Titles.HeaterKit },
  ),
  group(
    'HumidifierRelayData',
    [
      ...choices(AirHandler.HumidifierRelay, { humidifier: 1, 'enable with blower': 2, none: 3 }),
      list('humidification fan speed', AirHandler.HumidificationFanSpeed),
      list('humidification mode', AirHandler.HumidificationMode),
    ],
    { title: Titles.HumAuxRelay },
  ),
]);
