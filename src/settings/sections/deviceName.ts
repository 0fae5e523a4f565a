import { DeviceNamePreset as Preset } from '@/datamap';
import { Thermostat } from '@/datamap/accessors';
import { list } from '../items';
import { group, section } from '../sectionLayout';

export const DeviceNameSection = section('DeviceNameSection', undefined, [
  group('DeviceNameData', [
    list('device name', Thermostat.DeviceNamePreset, {
      typed: { choice: Preset.Other, name: Thermostat.DeviceNameCustom },
    }),
  ]),
]);
