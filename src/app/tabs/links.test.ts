import { setLoggedInUser } from '@/api/services/actions';
import { AppStore } from '@/store';
import { UserType } from '@/utils/common';
import { linking } from './links';

const open = (path: string) => linking.getStateFromPath?.(path, undefined as never);
const opened = (path: string) => open(path)?.routes[0]?.state?.routes.at(-1)?.name;
const signIn = (preference: object) =>
  AppStore.dispatch(
    setLoggedInUser({
      email: 'user@example.com',
      userPreference: { isvalid: true, allowed_platforms: ['mobile'], ...preference },
    }),
  );

test.each([
  ['/Customers/SystemDetail?currentSystem=s&customerId=c', 'SystemDetail'],
  ['/Customers/SystemDetail?currentSystem=s', undefined],
  ['/Customers/toString', undefined],
  ['/Customers/%zz?id=%zz', undefined],
])('%s opens the tab with %s', (path, above) => {
  expect(open(path)?.routes[0]?.name).toBe('Customers');
  expect(opened(path)).toBe(above);
});

test.each(['/constructor', '/%', ''])('%j opens nothing', (path) => {
  expect(open(path)).toBeUndefined();
});

const everyone = ['NewsScreen'];
const jobs = 'CloudCommissioningJobsNavigator';
test.each([
  [
    'a technician',
    { role_id: UserType.Technician },
    ['CustomizeDashboard', 'Profile', 'HelpScreen', 'FaqDetailScreen', ...everyone, jobs],
  ],
  ['an installer', { role_id: UserType.Installer }, ['Profile', ...everyone, jobs]],
  ['a user without an organisation', { isvalid: false }, everyone],
])('an address opens to %s what the app offers them', (_who, preference, screens) => {
  signIn(preference);
  const paths = ['CustomizeDashboard', 'Profile', 'HelpScreen', 'FaqDetailScreen?id=1', 'NewsScreen'].map(
    (screen) => `/Settings/${screen}`,
  );
  expect([...paths, `/ToolsScreen/${jobs}`].flatMap((path) => opened(path) ?? [])).toEqual(screens);
});
