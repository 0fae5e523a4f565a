/** The rows by which a technician says what is wired to the thermostat. */
import type { Datamap } from '@/datamap';
import { Equipment, type Setting } from '@/datamap/accessors';
import { list, toggle, type SettingLine } from '../items';

const { AuxPorts, portSwitch } = Equipment;

type PortConnection = Parameters<typeof portSwitch>[0];
type Supported = (datamap: Datamap) => boolean;

const hasOnePort: Supported = (datamap) => AuxPorts.get(datamap).length === 1;

/** A switch where the thermostat has one port, otherwise the list of its ports. */
export const connectionRows = (connection: PortConnection, supported: Supported): SettingLine[] => [
  toggle('connected', portSwitch(connection), {
    visible: (datamap) => supported(datamap) && hasOnePort(datamap),
  }),
  list('connection', connection, {
    visible: (datamap) => supported(datamap) && !hasOnePort(datamap),
  }),
];

export const whileConnected = (connection: Setting<boolean>, lines: readonly SettingLine[]): SettingLine[] =>
  lines.map((line) => ({
    ...line,
    visible: (datamap, place) => connection.get(datamap) === true && line.visible(datamap, place),
  }));
