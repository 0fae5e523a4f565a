import { AppStore } from '@/store';
import type { SystemRecord } from '@/store/records';
import {
  getCustomerData,
  getNotesData,
  resetReportData,
  updateCustomerData,
  updateNotes,
} from '@/store/report';
import { setLoggedInUser } from '@/store/user';
import { keepInDraft, openDraft } from './draft';

const system = (id: string) => ({ id, location_id: 'home' }) as SystemRecord;
const customer = {
  first_name: 'Ada',
  last_name: 'Hart',
  locations: [{ id: 'other' }, { id: 'home', city: 'Katy', state: { id: 'tx' }, country: null }] as never,
};
const signIn = (user_id: string) => AppStore.dispatch(setLoggedInUser({ userPreference: { user_id } }));
const entries = () => getCustomerData(AppStore.getState());

test('unfinished entries are taken up by the same user for the same system only', () => {
  signIn('1');
  openDraft(system('a'), customer);
  expect(entries()).toMatchObject({ first_name: 'Ada', city: 'Katy', state_id: 'tx', country_id: '' });

  keepInDraft(updateCustomerData({ city: 'Austin' }));
  openDraft(system('a'), customer);
  expect(entries().city).toBe('Austin');
  openDraft(system('b'), customer);
  expect(entries().city).toBe('Katy');

  keepInDraft(updateCustomerData({ city: 'Austin' }));
  signIn('2');
  openDraft(system('b'), customer);
  expect(entries().city).toBe('Katy');
});

test("what was not typed follows the customer's record", () => {
  const moved = { ...customer, locations: [{ id: 'home', city: 'Waco' }] as never };
  AppStore.dispatch(resetReportData());
  openDraft(system('a'), customer);
  keepInDraft(updateNotes({ title: 'Spring', description: '' }));
  openDraft(system('a'), moved);
  expect(entries().city).toBe('Waco');
  expect(getNotesData(AppStore.getState()).title).toBe('Spring');
});

test('a step that closes after the end of the report leaves nothing behind', () => {
  openDraft(system('a'), customer);
  AppStore.dispatch(resetReportData());
  keepInDraft(updateCustomerData({ city: 'Austin' }));
  expect(entries().city).toBe('');
});
