import { StringConstants } from '@/constants/strings';
import { Equipment } from '@/datamap/accessors';
import { choices, list, toggle } from '../items';
import { group, section } from '../sectionLayout';

const { AirHandler } = Equipment;
const { HumidifierRelay } = AirHandler;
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
      ...choices(HumidifierRelay, {
        humidifier: HumidifierRelay.HUMIDIFIER,
        'enable with blower': HumidifierRelay.ENABLE_WITH_BLOWER,
        none: HumidifierRelay.NONE,
      }),
      list('humidification fan speed', AirHandler.HumidificationFanSpeed),
      list('humidification mode', AirHandler.HumidificationMode),
    ],
    { title: Titles.HumAuxRelay },
  ),
]);
