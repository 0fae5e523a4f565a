import { DatamapDefaults } from '../../src/datamap';
import { type Thermostat, startThermostat } from './index';

let thermostat: Thermostat;
beforeEach(async () => {
  thermostat = await startThermostat({ datamap: DatamapDefaults });
});
afterEach(() => thermostat.close());

const get = (path: string) => fetch(`${thermostat.url}${path}`);
const post = (path: string, body: object | string) =>
  fetch(`${thermostat.url}${path}`, {
    method: 'POST',
    body: typeof body === 'string' ? body : JSON.stringify(body),
  });

test('takes good settings, and all or none of a write', async () => {
  expect((await post('/datamap', { units: 1, deviceNameCustom: 'Hall' })).status).toBe(200);
  expect(await (await get('/datamap?d=units')).json()).toEqual({ units: 1 });
  for (const bad of [
    { madeUp: 1 },
    { units: 'Celsius' },
    { commissionStatus: 7 },
    { dealerName: 'x'.repeat(65) },
  ]) {
    expect((await post('/datamap', { units: 0, ...bad })).status).toBe(400);
  }
  expect(await (await get('/datamap')).json()).toMatchObject({ units: 1, deviceNameCustom: 'Hall' });
});

test('a restart leaves a write half done and takes the network away', async () => {
  thermostat.behaviour.restartsAtWrite = true;
  await expect(post('/datamap', { deviceNameCustom: 'Hall', units: 1 })).rejects.toThrow();
  expect(thermostat.datamap).toMatchObject({ deviceNameCustom: 'Hall', units: 0 });
  expect(thermostat.phone.network).toBe('neighbour');
  thermostat.phone.network = 'thermostat';
  expect((await post('/datamap', { deviceNameCustom: 'Hall', units: 1 })).status).toBe(200);
});

test('it joins a network that it sees, with the right password only, and keeps passwords to itself', async () => {
  const networks = (await (await get('/wifi/ap/scan')).json()) as object[];
  expect(networks).toContainEqual({ ap: 'Workshop', rssi: -61, channel: 11, secure: true });
  expect((await post('/wifi/ap/connect', { ap: 'Workshop', psk: 'wrong' })).status).toBe(401);
  expect((await post('/wifi/ap/connect', { ap: 'Workshop', psk: 'coolhouse' })).status).toBe(200);
  expect(thermostat.joined).toEqual({ ap: 'Workshop', psk: 'coolhouse' });
});

test('answers only a phone on its own network, which the developer chooses', async () => {
  await post('/', 'network=home&model=Unitary');
  expect(await (await get('/datamap')).text()).toContain('Router');
  expect(await (await get('/phone')).json()).toEqual({ network: 'Maple Street 12' });
  await post('/', 'network=thermostat');
  expect(await (await get('/datamap')).json()).toMatchObject({ statModel: 'AXOPLUS' });
});
