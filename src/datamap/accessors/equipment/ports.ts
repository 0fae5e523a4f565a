import type { Datamap } from '../../record';
import { setting } from '../setting';

const NOT_CONNECTED = 0;
const ports = [1, 2];

type ConnectionKey = 'AuxHeaterConnection' | 'ctHumidifierConnection' | 'ctDehumidifierConnection';

const connections: readonly ConnectionKey[] = [
  'AuxHeaterConnection',
  'ctHumidifierConnection',
  'ctDehumidifierConnection',
];

/** The thermostat's terminals for a heater, a humidifier or a dehumidifier. */
export const AuxPorts = {
  NOT_CONNECTED,
  get: ({ statModel }: Datamap): readonly number[] => (statModel.startsWith('AXOPLUS') ? ports : [1]),
  available: (datamap: Datamap, port: number) => connections.every((key) => datamap[key] !== port),
};

/** The port that an accessory is wired to; a record may name one that its thermostat lacks. */
export const portConnection = (key: ConnectionKey) => ({
  ...setting<number>({
    get: (datamap) => (ports.includes(datamap[key]) ? datamap[key] : NOT_CONNECTED),
    set(datamap, port) {
      if (port !== NOT_CONNECTED && port !== datamap[key]) {
        if (!AuxPorts.get(datamap).includes(port)) throw new RangeError('Invalid aux connection');
        if (!AuxPorts.available(datamap, port)) throw new Error('Aux connection already in use.');
      }
      return { [key]: port };
    },
    options: (datamap) => [...AuxPorts.get(datamap), NOT_CONNECTED],
    format: (_datamap, port) => (port ? `aux ${port}` : 'not connected'),
  }),
  disabled: (datamap: Datamap, port: number) =>
    port !== NOT_CONNECTED && port !== datamap[key] && !AuxPorts.available(datamap, port),
});

/** The same connection as on or off, for a thermostat that has one port. */
export const portSwitch = ({ get, set, disabled }: ReturnType<typeof portConnection>) => {
  const portFor = (on: boolean) => (on ? 1 : NOT_CONNECTED);
  return setting<boolean>({
    get: (datamap) => get(datamap) !== NOT_CONNECTED,
    set: (datamap, on) => set(datamap, portFor(on)),
    options: () => [false, true],
    format: (_datamap, on) => (on ? 'on' : 'off'),
    disabled: (datamap, on) => disabled(datamap, portFor(on)),
  });
};
