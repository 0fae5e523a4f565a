import { DeviceNamePreset as Preset } from '../../enumerations';
import type { Datamap } from '../../record';
import { setting } from '../setting';
import * as Thermostat from '../thermostat/deviceName';

const rooms = [
  Preset.MainRoom,
  Preset.Upstairs,
  Preset.Downstairs,
  Preset.Basement,
  Preset.Hallway,
  Preset.Bedroom,
  Preset.Kitchen,
];

/** Offers the basement too. */
export const DeviceNamePreset = {
  ...Thermostat.DeviceNamePreset,
  options: () => [...rooms, Preset.Other],
};

const nameOf = (datamap: Datamap, room: Preset) => DeviceNamePreset.format(datamap, room);

/** The name as text: one of the rooms offered, or any other that the user types. */
export const DeviceName = setting<string>({
  get: (datamap) =>
    datamap.deviceName === Preset.Other
      ? datamap.deviceNameCustom
      : nameOf(datamap, DeviceNamePreset.get(datamap)),
  set(datamap, name) {
    const room = rooms.find((preset) => nameOf(datamap, preset) === name);
    return room ? { deviceName: room } : { deviceName: Preset.Other, deviceNameCustom: name };
  },
  options: (datamap) => rooms.map((room) => nameOf(datamap, room)),
});
