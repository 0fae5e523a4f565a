import { OfflineDB, prepareOfflineDB } from '@/profiles/offline/database';
import { QueryType, syncDB } from '@/profiles/offline/refresh';
import type { OfflineTable } from '@/profiles/offline/writers';
import { CloudOfProfiles } from '@/profiles/testing/cloudOfProfiles';
import { family, profile } from '@/profiles/testing/records';
import { getEquipmentModelsWithoutOrg, getSystemProfilesWithoutOrg, LoginSyncManager } from '.';

const unit = { ...family('outdoor'), title: '', thermostat_protocol_id: 'protocol' };
const refuse = () => {
  throw new Error('Refused');
};

let cloud: CloudOfProfiles;
const signIn = () => new LoginSyncManager('the token', { organization_id: 'northwind' }).handleSync();
const keys = () => OfflineDB.read('WritableKeys').map(({ key_name }) => key_name);

beforeAll(prepareOfflineDB);
beforeEach(() => {
  OfflineDB.write(() => OfflineDB.delete('SystemProfile'));
  syncDB([{ key_name: 'old' }], 'SuccessSync', 'WritableKeys');
  cloud = new CloudOfProfiles();
  for (const { resultFieldName } of Object.values(QueryType)) cloud.answers[resultFieldName] ??= () => [];
  cloud.answers.getWritableKeys = () => ['tempSP', 'humSP'];
  cloud.answers.getEquipmentModels = () => [unit];
});

test('signing in refreshes every table with the token', async () => {
  cloud.profiles.set('one', profile('one'));
  expect(await signIn()).toBe('SuccessSync');
  expect(cloud.sent).toEqual(Object.values(QueryType).map(({ resultFieldName }) => resultFieldName));
  expect(new Set(cloud.requests.map(({ headers }) => headers.Authorization))).toEqual(new Set(['the token']));
  expect(keys()).toEqual(['tempSP', 'humSP']);
  expect(OfflineDB.read('SystemProfile')).toHaveLength(1);
});

test.each([
  ['getSystemProfiles', 'SuccessSync', ['tempSP', 'humSP']],
  ['getEquipmentSettings', 'FailedSync', ['tempSP', 'humSP']],
  ['getWritableKeys', 'FailedSync', ['old']],
])('when %s fails, the refresh is a %s and the other tables are new', async (field, status, expected) => {
  cloud.answers[field] = refuse;
  expect(await signIn()).toBe(status);
  expect(keys()).toEqual(expected);
});

test('a profile that cannot be stored keeps nobody out', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  cloud.profiles.set('bad', { ...profile('bad'), settings: undefined });
  expect(await signIn()).toBe('SuccessSync');
});

test('a change that the cloud refuses keeps nobody out and stays on the phone', async () => {
  cloud.answers.updateSystemProfile = refuse;
  const change = { sync_status: false, action: 'ProfileEdited' };
  OfflineDB.write(() => OfflineDB.save('SystemProfile', profile('mine', change)));
  cloud.profiles.set('one', profile('one'));
  expect(await signIn()).toBe('SuccessSync');
  expect(cloud.sent).not.toContain('getSystemProfiles');
  expect(OfflineDB.read('SystemProfile')).toMatchObject([{ id: 'mine', ...change }]);
  expect(keys()).toEqual(['tempSP', 'humSP']);
});

describe('without an organisation', () => {
  test('the default profiles and the families come with the API key', async () => {
    cloud.profiles.set('one', profile('one')).set('default', profile('default', { type: 'default' }));
    expect(await getSystemProfilesWithoutOrg()).toBe('SuccessSync');
    expect(await getEquipmentModelsWithoutOrg()).toBe('SuccessSync');
    expect(OfflineDB.read('SystemProfile').map(({ id }) => id)).toEqual(['default']);
    expect(cloud.requests.map(({ headers }) => [headers['x-api-key'], headers.Authorization])).toEqual(
      Array(2).fill([process.env.SERVALINE_API_KEY, undefined]),
    );
  });

  test('an answer without the list changes nothing', async () => {
    cloud.answers.getSystemProfiles = refuse;
    cloud.answers.getEquipmentModels = refuse;
    syncDB([unit], 'SuccessSync', 'EquipmentModels' satisfies OfflineTable);
    await expect(getSystemProfilesWithoutOrg()).rejects.toThrow();
    expect(await getEquipmentModelsWithoutOrg()).toBe('FailedSync');
    expect(OfflineDB.read('EquipmentModels')).toHaveLength(1);
  });
});
