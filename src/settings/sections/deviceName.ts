import { DatamapDefaults, DeviceNamePreset as Preset, type Datamap } from '@/datamap';
import { Thermostat, type Setting } from '@/datamap/accessors';
import { list, type SettingLine } from '../items';
import { group, section } from '../sectionLayout';

/** Whoever chooses to type a name starts without one: thermostats come with "Other". */
const withOwnName = (presets: Setting<Preset>): Setting<Preset> => ({
  ...presets,
  set(datamap: Datamap, preset) {
    const isUnnamed = datamap.deviceNameCustom === DatamapDefaults.deviceNameCustom;
    return {
      ...presets.set(datamap, preset),
      ...(preset === Preset.Other && isUnnamed && { deviceNameCustom: '' }),
    };
  },
});

export const deviceName = (presets: Setting<Preset>, displayTitle = 'device name'): SettingLine =>
  list('device name', withOwnName(presets), {
    displayTitle,
    typed: { choice: Preset.Other, name: Thermostat.DeviceNameCustom },
  });

export const DeviceNameSection = section('DeviceNameSection', undefined, [
  group('DeviceNameData', [deviceName(Thermostat.DeviceNamePreset)]),
]);
