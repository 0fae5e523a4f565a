import { setCustomer, setLoggedInUser, setSystem } from '@/api/services/actions';
import { AppStore } from '.';
import { setOrganizationCommunication, setUserInOrg } from './organization';
import { updateNotes } from './report';

test('signing out leaves nothing of the user, nor of what was selected', () => {
  const { user: _user, ...untouched } = AppStore.getState();
  AppStore.dispatch(setLoggedInUser({ userPreference: { isvalid: true }, email: 'ada@example.com' }));
  AppStore.dispatch(setOrganizationCommunication({ business_name: 'Northwind' } as never));
  AppStore.dispatch(setUserInOrg(true));
  AppStore.dispatch(setCustomer({ id: 'customer' } as never));
  AppStore.dispatch(setSystem({ id: 'system' }));
  AppStore.dispatch(updateNotes({ title: 'Leak', description: 'In the attic' }));
  AppStore.dispatch(setLoggedInUser({ userPreference: { isvalid: true }, email: 'renewed' }));
  expect(AppStore.getState().report.notes.title).toBe('Leak');

  AppStore.dispatch(setLoggedInUser({}));
  expect(AppStore.getState()).toEqual({ ...untouched, user: {} });
});
