import { feedback } from '@/platform/feedback';
import { OfflineDB, prepareOfflineDB } from './offline/database';
import { addDataToRealm, replaceData, updateRealmData } from './offline/writers';
import { getEquipmentModelIds, newProfileInput, newRow, renameDuplicateProfile } from './profileParameters';
import { family, profile } from './testing/records';
import { signInTo } from './testing/signIn';

beforeAll(async () => {
  await prepareOfflineDB();
  signInTo('northwind');
  const rows = ['a', 'c'].map((id) => ({ ...family(id), title: '', thermostat_protocol_id: 'protocol' }));
  await replaceData('EquipmentModels', rows);
});

const store = async (names: string[]) => {
  await replaceData('SystemProfile', []);
  addDataToRealm(
    'SystemProfile',
    names.map((name, index) => profile(`${index}`, { name })),
  );
};

test.each([
  [['Heat plan', 'Heat plan (1)', 'Heat plan (2)'], 'Heat plan', 'Heat plan (3)'],
  [['Heat plan (5)'], 'Heat plan', 'Heat plan (6)'],
  [['Heat plan'], 'Heat plan', 'Heat plan (1)'],
  [['Heat plan', 'Heat plan'], 'Heat plan', 'Heat plan (2)'],
  [['Heat plan'], 'Attic (7)', 'Attic (7)'],
  [['Attic'], 'Attic (7)', 'Attic (1)'],
  [['heat plan', 'Heat plan extra'], 'Heat plan', 'Heat plan'],
])('beside %j, %s is stored as %s', async (stored, name, expected) => {
  await store(stored);
  expect(renameDuplicateProfile(name)).toBe(expected);
});

test('an edited profile may keep its name or take a free one, though not that of another', async () => {
  await store(['Heat plan (1)', 'Attic']);
  expect(renameDuplicateProfile('Heat plan (1)', '0')).toBe('Heat plan (1)');
  expect(renameDuplicateProfile('Heat plan', '0')).toBe('Heat plan');
  expect(renameDuplicateProfile('Attic', '0')).toBe('Attic (1)');
  updateRealmData('SystemProfile', { id: '1', sync_status: false, action: 'ProfileDeleted' });
  expect(renameDuplicateProfile('Attic', '0')).toBe('Attic');
});

test('families are named by their own id or that of their model, when the reference data hold them', () => {
  expect(getEquipmentModelIds([{ id: 'a' }, { id: 'b' }, { equipment_model: { id: 'a' } }])).toEqual([
    'a',
    'a',
  ]);
  expect(getEquipmentModelIds([], false)).toEqual([]);
});

test('an empty list of families is refused with a toast', () => {
  jest.useFakeTimers();
  const toast = jest.spyOn(feedback, 'toast').mockImplementation();
  expect(getEquipmentModelIds()).toBeUndefined();
  jest.advanceTimersByTime(100);
  expect(toast).toHaveBeenCalledWith('Error occured while saving the data, please try again', 'short');
  jest.useRealTimers();
});

test('a new profile is stored as one of the organisation, and sent with the ids of its equipment', async () => {
  await store(['Attic']);
  const families = { equipment_models: [family('a'), family('unknown')] };
  addDataToRealm('SystemProfile', newRow(profile('new', { name: 'Attic', type: 'default', ...families })));
  const stored = OfflineDB.find('SystemProfile', 'new')!;
  expect(stored).toMatchObject({ type: 'custom', sync_status: false, action: 'ProfileAdded', ...families });
  expect(newProfileInput(stored)).toEqual({
    id: 'new',
    name: 'Attic (1)',
    description: null,
    settings: stored.settings,
    thermostat_protocol_id: 'protocol',
    equipment_model_ids: ['a'],
    thermostat_model_id: 'model',
  });
});
