import { defaultJob } from '@/constants/jobs';
import { setLoggedInUser } from '@/api/services/actions';
import { AppStore } from '.';
import { setCurrentJob } from './job';
import { setOrganizationCommunication, setUserInOrg } from './organization';

test("signing out leaves no trace of the user or of the dealer's contacts", () => {
  const { user: signedOut, organizationReducer } = AppStore.getState();
  const contacts = { ...organizationReducer.organizationCommunicationInfo, business_name: 'Northwind' };
  AppStore.dispatch(setLoggedInUser({ userPreference: { isvalid: true }, email: 'ada@example.com' }));
  AppStore.dispatch(setOrganizationCommunication(contacts));
  AppStore.dispatch(setUserInOrg(true));
  AppStore.dispatch(setCurrentJob({ ...defaultJob, id: 'job' }));

  AppStore.dispatch(setLoggedInUser({}));
  expect(signedOut.userPreference).toBeUndefined();
  expect(AppStore.getState()).toMatchObject({
    user: {},
    organizationReducer,
    job: { currentJob: { id: 'job' } },
  });
  expect(AppStore.getState().user).toEqual({});
});
