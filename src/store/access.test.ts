import { Routes } from '@/constants/routes';
import { isInvalidBrandLogin, isTabVisible, userValidity } from './access';
import { AppStore } from './index';
import { type LoggedInUser, setLoggedInUser, type UserPreference } from './user';

const signIn = (payload: LoggedInUser) => AppStore.dispatch(setLoggedInUser(payload));
const routes = [
  Routes.Dashboard,
  Routes.Customers,
  Routes.Locations,
  Routes.Tools,
  Routes.Settings,
  'Profile',
];

const technician: UserPreference = {
  isvalid: true,
  role_id: 3,
  brand: 'Tovrel',
  allowed_platforms: ['web', 'mobile'],
};

test.each<[string, UserPreference | undefined, string[]]>([
  ['a technician', technician, ['Dashboard', 'Customers', 'Locations', 'ToolsScreen', 'Settings']],
  [
    'a technician without the phone app',
    { ...technician, allowed_platforms: ['web'] },
    ['Dashboard', 'ToolsScreen', 'Settings'],
  ],
  ['an installer', { ...technician, role_id: 4 }, ['ToolsScreen', 'Settings']],
  [
    'an installer without the phone app',
    { ...technician, role_id: 4, allowed_platforms: undefined },
    ['Dashboard', 'ToolsScreen', 'Settings'],
  ],
  ["a technician of the other brand's app", { ...technician, brand: 'Orvik' }, ['Dashboard']],
  ["an installer of the other brand's app", { ...technician, role_id: 4, brand: 'Orvik' }, ['Dashboard']],
  ['an invalid user', { ...technician, isvalid: false }, ['Dashboard', 'ToolsScreen', 'Settings']],
  ['nobody', undefined, ['Dashboard', 'ToolsScreen', 'Settings']],
])('the tabs of %s', (_who, userPreference, tabs) => {
  signIn({ userPreference, email: 'somebody@example.com' });
  expect(routes.filter(isTabVisible)).toEqual(tabs);
});

test('a user of a brand without an app of its own is at home in every app', () => {
  signIn({ userPreference: { ...technician, brand: 'Halvern' } });
  expect(isInvalidBrandLogin()).toBe(false);
});

test.each<[string, LoggedInUser | undefined]>([
  ['valid', { userPreference: { isvalid: true }, email: 'a@example.com' }],
  ['notLoggedIn', { userPreference: { isvalid: true }, email: '' }],
  ['invalid', { userPreference: { isvalid: false }, email: 'a@example.com' }],
  ['invalid', { userPreference: {} }],
  ['notLoggedIn', {}],
  ['notLoggedIn', undefined],
])('the validity is %s for %j', (validity, user) => {
  expect(userValidity(user)).toBe(validity);
});
