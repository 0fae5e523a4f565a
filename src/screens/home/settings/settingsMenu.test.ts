import { UserType } from '@/utils/common';
import { settingsMenu } from './settingsMenu';

const customize = ['Dashboard', 'Customers', 'Locations'];
const noRole = 9;

test.each([
  ['a technician', {}, [...customize, 'Help', "What's New", 'Account Profile']],
  ['an installer', { role_id: UserType.Installer }, ["What's New", 'Account Profile']],
  ['a user of an unknown role', { role_id: noRole }, customize],
  ['a user of the web portal alone', { allowed_platforms: ['web'] }, []],
  ['a user without an organisation', { isvalid: false }, []],
])('%s', (_who, preference, titles) => {
  const menu = settingsMenu({
    email: 'user@example.com',
    userPreference: {
      isvalid: true,
      role_id: UserType.Technician,
      allowed_platforms: ['mobile'],
      ...preference,
    },
  });
  expect([...menu.customize, ...menu.general].map(({ title }) => title)).toEqual(titles);
});
