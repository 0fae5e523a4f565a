import { largeOrganisation } from '../testing/largeOrganisation';
import { profile } from '../testing/records';
import { signInTo } from '../testing/signIn';
import { OfflineDB, prepareOfflineDB } from './database';
import { syncDB } from './refresh';
import type { OfflineTable } from './writers';

const protocols = (...names: unknown[]) => names.map((name) => ({ id: String(name), name }));
const names = () => OfflineDB.read('ThermostatProtocol').map(({ name }) => name);

beforeAll(async () => {
  await prepareOfflineDB();
  signInTo('northwind');
  jest.spyOn(console, 'warn').mockImplementation();
});
beforeEach(async () => {
  await syncDB(protocols('old'), 'SuccessSync', 'ThermostatProtocol');
});

test('new data replace a table; an empty list empties it', async () => {
  expect(await syncDB(protocols('b', 'a'), 'SuccessSync', 'ThermostatProtocol')).toBe('SuccessSync');
  expect(names()).toEqual(['b', 'a']);
  expect(await syncDB([], 'SuccessSync', 'ThermostatProtocol')).toBe('SuccessSync');
  expect(names()).toEqual([]);
});

test('one bad row fails the refresh and leaves the old rows', async () => {
  expect(await syncDB(protocols('new', null), 'SuccessSync', 'ThermostatProtocol')).toBe('FailedSync');
  expect(names()).toEqual(['old']);
});

test.each([
  ['ThermostatProtocol', false, 'FailedSync'],
  ['SystemProfile', false, 'SuccessSync'],
  ['SystemProfile', true, 'FailedSync'],
] as const)(
  'a failed read of %s (strict: %s) counts as %s and changes nothing',
  async (table, strict, expected) => {
    expect(await syncDB([], 'FailedSync', table, strict)).toBe(expected);
    expect(names()).toEqual(['old']);
  },
);

test('changes that wait to be sent outlive a replacement, whoever made them', async () => {
  const change = { sync_status: false, action: 'ProfileEdited' };
  const own = profile('own', { ...change, name: 'mine' });
  const others = profile('others', { ...change, organization_id: 'southwind' });
  OfflineDB.write(() =>
    [own, others, profile('gone')].forEach((row) => OfflineDB.save('SystemProfile', row)),
  );
  await syncDB([profile('own'), profile('new')], 'SuccessSync', 'SystemProfile');
  const stored = OfflineDB.read('SystemProfile').map(({ id, name }) => [id, name]);
  expect(stored).toEqual([
    ['own', 'mine'],
    ['others', 'others'],
    ['new', 'new'],
  ]);
});

test('the same list is stored again only when something was written since', async () => {
  const refresh = () => syncDB(protocols('one'), 'SuccessSync', 'ThermostatProtocol');
  await refresh();
  const { revision } = OfflineDB;
  await refresh();
  expect(OfflineDB.revision).toBe(revision);
  OfflineDB.write(() => OfflineDB.delete('ThermostatProtocol'));
  await refresh();
  expect(names()).toEqual(['one']);
});

test('a large organisation is refreshed in under a second, with pauses in which a touch is answered', async () => {
  let pauses = 0;
  const touch = setInterval(() => (pauses += 1));
  const refresh = async () => {
    const before = process.cpuUsage();
    for (const [table, data] of Object.entries(largeOrganisation)) {
      expect(await syncDB(data, 'SuccessSync', table as OfflineTable)).toBe('SuccessSync');
    }
    const { user, system } = process.cpuUsage(before);
    return (user + system) / 1000;
  };
  // Of its own work, not of the clock: a busy machine is not a slow database.
  expect(Math.min(await refresh(), await refresh())).toBeLessThan(1000);
  clearInterval(touch);
  expect(pauses).toBeGreaterThan(2 * Object.keys(largeOrganisation).length);
  const [mapping, ...more] = OfflineDB.read('ClimateZoneMapping');
  expect(more).toEqual([]);
  expect(mapping?.usClimateZone).toEqual(largeOrganisation.ClimateZoneMapping.usClimateZone);
});
