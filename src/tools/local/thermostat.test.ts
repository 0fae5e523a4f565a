import { buildSettings } from '@/platform/settings';
import { startThermostat, type Thermostat } from '../../../dev/thermostat';
import {
  apModeNetworkInfo,
  connectToAP,
  disconnectFromThermostat,
  getItemsFromDataMap,
  getWifiScanResults,
  setThermostatProperties,
} from './thermostat';

jest.mock('@/platform/wifi', () => ({
  wifi: {
    currentName: async () => 'THERMOSTAT_4F2A',
    withoutInternet: (exchange: () => unknown) => exchange(),
  },
}));

let thermostat: Thermostat;
const requests = jest.fn(Reflect.get(globalThis, 'originalfetch') as typeof fetch);
const lastBody = () => JSON.parse(String(requests.mock.calls.at(-1)?.[1]?.body));

beforeEach(async () => {
  // The tests' own stand-in for the phone's network reaches nothing.
  Object.assign(globalThis, { fetch: requests });
  thermostat = await startThermostat({ datamap: { tempSPMin: 10, tempSPMax: 32, mode: 1 } });
  buildSettings.thermostatAddress = thermostat.url;
});
afterEach(() => thermostat.close());

test('reads all of the datamap or some keys, and writes changes', async () => {
  expect(await setThermostatProperties({ tempSPMin: 12 })).toEqual({ status: 'success' });
  expect((await getItemsFromDataMap()).json()).toEqual({ tempSPMin: 12, tempSPMax: 32, mode: 1 });
  expect((await getItemsFromDataMap(['mode', 'tempSPMin'])).json()).toEqual({ mode: 1, tempSPMin: 12 });
  expect(await setThermostatProperties({ noSuchKey: 1 } as object)).toEqual({ status: 'failed' });
  // The phone has joined another thermostat than the one that is meant.
  expect(await setThermostatProperties({ mode: 2 }, 'THERMOSTAT_77B1')).toMatchObject({ status: 'failed' });
  expect((await getItemsFromDataMap(['mode'])).json()).toEqual({ mode: 1 });
});

test('sends addresses only with manual settings, and nothing to end the access point', async () => {
  const manual = { ipAddress: '1', subnetMask: '2', gateway: '3', dnsServer: '4' };
  await connectToAP('Workshop', 'coolhouse', { ...manual, dhcpEnabled: false });
  expect(lastBody()).toEqual({ ap: 'Workshop', psk: 'coolhouse' });
  await connectToAP('Workshop', 'coolhouse', { ...manual, dhcpEnabled: true });
  expect(Object.entries(lastBody()).flat().join(' ')).toBe(
    'ap Workshop psk coolhouse dhcp true ip 1 mask 2 gw 3 dns 4',
  );
  expect((await connectToAP('Workshop', 'wrong', apModeNetworkInfo)).status).toBe(401);
  await disconnectFromThermostat();
  expect(thermostat.joined).toEqual({ ap: '', psk: '' });
});

test('a thermostat out of reach fails a scan, and is an outcome of a write', async () => {
  thermostat.behaviour.unreachable = true;
  await expect(getWifiScanResults()).rejects.toThrow('Network request failed');
  expect(await setThermostatProperties({ mode: 2 })).toEqual({
    status: 'failed',
    message: 'Network request failed',
  });
});
