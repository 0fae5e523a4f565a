import { DeviceNamePreset as Preset } from '../../enumerations';
import type { Datamap } from '../../record';
import { device } from '../../record/device';
import { choice, freeText } from '../setting';

/** The name typed by the user, in use while the preset is "other". */
export const DeviceNameCustom = freeText('deviceNameCustom', device.deviceNameCustom.maxLength);

const presets = choice<Preset>('deviceName', [
  [Preset.MainRoom, 'main room'],
  [Preset.Upstairs, 'upstairs'],
  [Preset.Downstairs, 'downstairs'],
  [Preset.Basement, 'basement'],
  [Preset.Hallway, 'hallway'],
  [Preset.Bedroom, 'bedroom'],
  [Preset.Kitchen, 'kitchen'],
  [Preset.Other, 'other'],
]);

/** A room. The basement is read and shown, but not offered. */
export const DeviceNamePreset = {
  ...presets,
  set(_datamap: Datamap, preset: Preset) {
    if (!(preset in Preset)) throw new Error('Unknown device name preset');
    return { deviceName: preset };
  },
  get: (datamap: Datamap) => presets.get(datamap) ?? Preset.Other,
  options: (datamap: Datamap) => presets.options(datamap).filter((preset) => preset !== Preset.Basement),
};
