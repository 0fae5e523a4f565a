import { type Thermostat, startThermostat } from './index';

let thermostat: Thermostat;
beforeEach(async () => {
  thermostat = await startThermostat({ datamap: { units: 0, statName: 'Hall' } });
});
afterEach(() => thermostat.close());

const get = (path: string) => fetch(`${thermostat.url}${path}`);
const post = (path: string, body: object) =>
  fetch(`${thermostat.url}${path}`, { method: 'POST', body: JSON.stringify(body) });

test('a written setting is read back, by itself or with the whole record', async () => {
  expect((await post('/datamap', { units: 1 })).status).toBe(200);
  expect(await (await get('/datamap?d=units')).json()).toEqual({ units: 1 });
  expect(await (await get('/datamap')).json()).toEqual({ units: 1, statName: 'Hall' });
  expect((await post('/datamap', { madeUp: 1 })).status).toBe(400);
});

test('it joins a network that it sees, with the right password only, and keeps passwords to itself', async () => {
  const networks = (await (await get('/wifi/ap/scan')).json()) as object[];
  expect(networks).toContainEqual({ ap: 'Workshop', rssi: -61, channel: 11, secure: true });
  expect((await post('/wifi/ap/connect', { ap: 'Workshop', psk: 'wrong' })).status).toBe(401);
  expect((await post('/wifi/ap/connect', { ap: 'Workshop', psk: 'coolhouse' })).status).toBe(200);
  expect(thermostat.joined).toEqual({ ap: 'Workshop', psk: 'coolhouse' });
});

test('it can be out of reach', async () => {
  thermostat.behaviour.unreachable = true;
  await expect(get('/datamap')).rejects.toThrow();
});
