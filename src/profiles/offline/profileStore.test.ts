import { device } from '@/platform/device';
import { family, profile } from '../testing/records';
import { signInTo } from '../testing/signIn';
import { OfflineDB, prepareOfflineDB } from './database';
import {
  getStandardProfile,
  getSystemProfiles,
  getSystemProfilesBasedOnEquipmentFamily,
  getSystemProfilesBasedOnProtocols,
  getSystemProfilesByName,
  getUnitsBasedOnProtocol,
  getUnsyncedProfiles,
} from './profileStore';
import type { OfflineSystemProfile } from './tables';
import { addDataToRealm, deleteItemFromRealm, updateOfflineSystemProfile, updateRealmData } from './writers';

const ids = (rows: { id: string }[] = []) => rows.map(({ id }) => id);
const waiting = (action: string) => ({ sync_status: false, action });

beforeAll(prepareOfflineDB);
beforeEach(() => {
  signInTo('northwind');
  OfflineDB.write(() => {
    OfflineDB.delete('SystemProfile');
    OfflineDB.delete('OfflineSystemProfile');
  });
});

test('changes that wait are told apart by kind and owner', () => {
  addDataToRealm('SystemProfile', [
    profile('added', waiting('ProfileAdded')),
    profile('edited', waiting('ProfileEdited')),
    profile('deleted', waiting('ProfileDeleted')),
    profile('refreshed'),
    profile('confirmed', { sync_status: true }),
    profile('default', { type: 'default', ...waiting('ProfileEdited') }),
    profile('elsewhere', { organization_id: 'southwind', ...waiting('ProfileAdded') }),
  ]);
  const { added, edited, deleted } = getUnsyncedProfiles();
  expect([added, edited, deleted].map(ids)).toEqual([['added'], ['edited'], ['deleted']]);
});

test("a protocol's list leaves out deleted profiles and those of another organisation", () => {
  addDataToRealm('SystemProfile', [
    profile('old', { updated_at: '2024-01-01' }),
    profile('new', { updated_at: '2025-01-01' }),
    profile('standard', { type: 'default', organization_id: null, updated_at: '2023-01-01' }),
    profile('deleted', waiting('ProfileDeleted')),
    profile('elsewhere', { organization_id: 'southwind' }),
    profile('other protocol', { thermostat_protocol_id: 'R33' }),
  ]);
  expect(ids(getSystemProfilesBasedOnProtocols(true, 'protocol').data)).toEqual(['new', 'old', 'standard']);
  expect(ids(getSystemProfilesBasedOnProtocols(false, 'protocol').data)).toEqual(['new', 'old']);
  expect(getStandardProfile('protocol')?.id).toBe('standard');
  expect(ids(getSystemProfiles(false))).toContain('deleted');
  expect(ids(getSystemProfilesByName('ELSE'))).toEqual([]);
});

test('profiles for two families follow the Standard ones, without deleted ones', async () => {
  addDataToRealm('SystemProfile', [
    profile('match'),
    profile('Standard', { type: 'default', equipment_models: [] }),
    profile('one side', { equipment_models: [family('outdoor')] }),
    profile('deleted', waiting('ProfileDeleted')),
  ]);
  const offline = { ...profile('offline'), profile_type: 'add', description: '' } as OfflineSystemProfile;
  expect(await updateOfflineSystemProfile(offline)).toBe(true);
  expect(await updateOfflineSystemProfile({ ...offline, name: 'renamed' })).toBe(true);
  const found = await getSystemProfilesBasedOnEquipmentFamily('protocol', 'outdoor', 'indoor');
  expect(found.map(({ name }) => name)).toEqual(['Standard', 'match', 'renamed']);
});

test.each([
  ['com.tovrel.axo.dealer', 'Unitary', ['tovrel']],
  ['com.orvik.cloud.service', 'Unitary', ['orvik']],
  ['com.orvik.cloud.service', 'R33', ['tovrel']],
])('the families that %s offers for %s', (bundle, protocolName, expected) => {
  jest.mocked(device.bundleIdentifier).mockReturnValue(bundle);
  const unit = { ...family('tovrel'), title: '', thermostat_protocol_id: 'protocol' };
  addDataToRealm('EquipmentModels', [
    { ...unit, is_tovrel_brand: true },
    { ...unit, id: 'orvik', is_orvik_brand: true },
    { ...unit, id: 'indoor', type: 'Indoor', is_orvik_brand: true, is_tovrel_brand: true },
  ]);
  expect(ids(getUnitsBasedOnProtocol('Outdoor', 'protocol', protocolName))).toEqual(expected);
  jest.mocked(device.bundleIdentifier).mockReturnValue('com.tovrel.axo.dealer');
});

test('a change is laid over the stored profile, field by field', () => {
  addDataToRealm('SystemProfile', profile('one', { description: 'old', organization_id: null }));
  const change = { id: 'one', name: '', description: '', settings: '{"a":1}', ...waiting('ProfileEdited') };
  expect(updateRealmData('SystemProfile', change)).toBe('SuccessSync');
  expect(OfflineDB.find('SystemProfile', 'one')).toMatchObject({
    name: 'one',
    description: '',
    settings: '{"a":1,"b":2}',
    action: 'ProfileEdited',
    organization_id: 'northwind',
  });
});

test('writers report what they could not do, and a deletion without a row is done', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  addDataToRealm('SystemProfile', profile('one'));
  expect(updateRealmData('SystemProfile', { id: 'nowhere', name: 'x' })).toBe('FailedSync');
  expect(updateRealmData('SystemProfile', { id: 'one', name: 'x', settings: 'no JSON' })).toBe('FailedSync');
  expect(OfflineDB.find('SystemProfile', 'one')?.name).toBe('one');
  expect(addDataToRealm('SystemProfile', [])).toBe('SuccessSync');
  expect(addDataToRealm('SystemProfile', {})).toBe('SuccessSync');
  expect(deleteItemFromRealm('SystemProfile', 'nowhere')).toBe('SuccessSync');
  expect(ids(getSystemProfiles(true))).toEqual(['one']);
});
