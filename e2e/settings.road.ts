/*
 * Checks the settings of three kinds of user against a cloud that fails, lags or refuses. Each
 * test signs in, opens the Settings tab and works through its rows, comparing what the screen
 * shows with the users kept in `cloud.state` or with the request that was sent. Faults are set
 * just before the action they should hit and ended before the retry. The steps of a test share one
 * session, so a choice made early is still in force later.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './road';

const openSettings = (page: Page) => page.getByRole('tab', { name: 'Settings' }).click();
/**
 * Matches the start of the name, as a row's button may carry more text than its title. The name is
 * used as a pattern, unescaped.
 */
const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });
const goBack = (page: Page) => page.getByRole('button', { name: 'Back' }).last().click();
const small = { width: 360, height: 640 };

test('an owner changes the profile over a lost connection, and deletes the account once the cloud agrees', async ({
  page,
  road,
  world: { cloud },
}) => {
  // A function rather than a value: each call reads the cloud's present state, which lets
  // `expect.poll` repeat it and shows when the user is gone.
  const owner = () => cloud.state.users.get('user-owner');
  await road.open();
  await road.signIn();
  await openSettings(page);
  await road.picture('settings');

  const answer = cloud.fault({ kind: 'delay', operation: 'GetProfile', milliseconds: 1500 });
  // With no operation named, this fault is not bound to one request. The delay on `GetProfile`
  // keeps the progress bar up long enough to be seen before the error.
  const mend = cloud.fault({ kind: 'unreachable' });
  await row(page, 'Account Profile').click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await road.picture('settings-profile-loading');
  await expect(page.getByText('Error fetching profile data.')).toBeVisible();
  await road.picture('settings-profile-failed');
  mend();
  answer();
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(page.getByText('Personal Information')).toBeVisible();
  await road.picture('settings-profile');

  await page.getByText('edit', { exact: true }).click();
  await page.getByLabel('Phone Number').fill('71355');
  await page.getByText('Save', { exact: true }).click();
  await expect(page.getByText('Please enter a valid phone number')).toBeVisible();
  await road.picture('settings-profile-invalid');
  await page.getByLabel('Phone Number').fill('');
  // The field formats this as "+1 (781) 555-0177". Home and five ArrowRight pass "+1 (7", two
  // Delete take away "81", and "1" and "3" make the area code 713. If formatting threw the caret
  // to the end, the digits would land there instead.
  await page.getByLabel('Phone Number').fill('7815550177');
  // The area code is corrected, and the rest stays: "+1 (7|81) ...".
  for (const key of ['Home', ...Array<string>(5).fill('ArrowRight'), 'Delete', 'Delete', '1', '3']) {
    await page.keyboard.press(key);
  }
  const reconnect = cloud.fault({ kind: 'unreachable', operation: 'UpdateProfile' });
  await page.getByText('Save', { exact: true }).click();
  const alert = page.getByRole('alertdialog');
  await expect(alert.getByText('Network request failed')).toBeVisible();
  await road.picture('settings-profile-unsaved');
  // Cancel closes the alert but must keep the typed number, which is then saved without being
  // entered again.
  await alert.getByText('Cancel').click();
  reconnect();
  await expect(page.getByLabel('Phone Number')).toHaveValue('+1 (713) 555-0177');
  await page.getByText('Save', { exact: true }).click();
  await expect(page.getByText('+1 (713) 555-0177')).toBeVisible();

  const refuse = cloud.fault({ kind: 'error', operation: 'updateUserPreference' });
  const critical = page.getByRole('switch');
  await expect(critical).toBeChecked();
  // The refused change must be taken back: the switch has to show checked again, in step with the
  // cloud.
  await critical.click();
  await expect(page.getByText('Error while saving notification preference')).toBeVisible();
  await expect(critical).toBeChecked();
  await road.picture('settings-profile-refused');
  refuse();
  await critical.click();
  // Polled, since the click returns before the change has reached the cloud.
  await expect.poll(owner).toMatchObject({ send_email_critical: false });
  // On the user's other phone.
  cloud.state.users.update('user-owner', { send_email_critical: true });
  // The screen last saved `false` for the critical mails, while the cloud now holds `true`.
  // Changing the unit must not write the old value back, so a request carrying all preferences as
  // the screen knew them would fail here.
  await page.getByRole('radio', { name: '°C' }).click();
  await expect
    .poll(owner)
    .toMatchObject({ phone_number: '+1 (713) 555-0177', send_email_critical: true, temperature: 'celsius' });
  await expect(critical).toBeChecked();
  await road.picture('settings-profile-changed');

  const deleteAccount = async () => {
    await row(page, 'Delete Account').click();
    await alert.getByText('Delete', { exact: true }).click();
  };
  // The cloud's own wording must reach the user, and the account must still exist afterwards.
  cloud.fault({ kind: 'error', operation: 'DeleteAccount', once: true, message: 'You own open jobs' });
  await deleteAccount();
  await expect(page.getByText('You own open jobs')).toBeVisible();
  await road.picture('settings-deletion-refused');
  expect(owner()).toBeDefined();
  // The answer is lost this time, yet the user must be told of success and be signed out, with the
  // account gone from the cloud.
  cloud.fault({ kind: 'lostAnswer', operation: 'DeleteAccount', once: true });
  await deleteAccount();
  await expect(page.getByText('User deleted successfully!')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Sign in' })).toBeVisible();
  expect(owner()).toBeUndefined();
});

test('a technician finds an answer, and the customers in the order and with the statuses of their choice', async ({
  page,
  road,
  world: { cloud },
}) => {
  await page.setViewportSize(small);
  await road.open();
  await road.signIn('technician@northwind.example');
  await openSettings(page);
  await road.picture('settings-small');

  const mend = cloud.fault({ kind: 'unreachable', operation: 'GetFaqResults' });
  await row(page, 'Help').click();
  await expect(page.getByText('Error fetching FAQ data.')).toBeVisible();
  await road.picture('settings-help-failed');
  mend();
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(page.getByText('FAQ', { exact: true })).toBeVisible();
  await road.picture('settings-help');
  await page.getByRole('link').last().scrollIntoViewIfNeeded();
  await road.picture('settings-help-support');
  await page.getByRole('button', { name: /^The homeowner has replaced/ }).click();
  await expect(page.getByText('1. Connect the thermostat')).toBeVisible();
  await road.picture('settings-answer');
  // Once from the answer to the help screen, once more to the list of settings.
  await goBack(page);
  await goBack(page);

  await row(page, 'Customers').click();
  await expect(page.getByRole('radio', { name: 'Alphabetical Ascending' })).toBeChecked();
  await road.picture('settings-customers');
  await page.getByRole('radio', { name: 'Alphabetical Descending' }).click();
  await page.getByRole('switch', { name: 'Offline' }).click();
  await page.getByRole('switch', { name: 'Critical Error' }).click();
  await road.picture('settings-customers-chosen');
  // Listening starts before the tab is pressed, so the request cannot slip by. A request without a
  // body gives null, which `?? false` turns into no match.
  const query = page.waitForRequest((request) => request.postData()?.includes('getCustomers') ?? false);
  await page.getByRole('tab', { name: 'Customers' }).click();
  // "Alphabetical Descending" is sent as `DESC`. "Offline" was switched first, yet `Critical` must
  // lead: arrays are compared in order, so the filter may not follow the order of the clicks.
  expect((await query).postDataJSON().variables).toMatchObject({
    orderBy: 'DESC',
    filter: ['Critical', 'Offline'],
  });

  await openSettings(page);
  // The tab still shows the customers' choices, so one step back leads to the rows.
  await goBack(page);
  await row(page, 'Locations').click();
  await page.getByRole('switch', { name: 'Only My Customer' }).click();
  await road.picture('settings-locations');
  // The choice must outlive a reload, and the same screen must come back with it.
  await page.reload();
  await expect(page.getByRole('switch', { name: 'Only My Customer' })).toBeChecked();
});

test('an installer has the few rows and preferences that are theirs, and signs out without a network', async ({
  page,
  road,
  context,
  world: { cloud },
}) => {
  // Written before the app opens, so its first read already finds a user without first name and
  // phone number.
  cloud.state.users.update('user-installer', { brand: 'Orvik', first_name: null, phone_number: null });
  await road.open({ brand: 'Orvik' });
  await road.signIn('installer@northwind.example');
  await openSettings(page);
  await road.picture('settings-installer');

  // Holds the profile back for 1.5 seconds while the preferences come at once. After 300
  // milliseconds the units must still be hidden, then appear when the profile arrives.
  cloud.fault({ kind: 'delay', operation: 'GetProfile', milliseconds: 1_500, once: true });
  const preferences = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('GetNotificationPref')),
  );
  await row(page, 'Account Profile').click();
  await preferences;
  await page.waitForTimeout(300);
  await expect(page.getByText('Degree Units')).toBeHidden();
  await expect(page.getByText('Degree Units')).toBeVisible();
  // Checked after the units are visible, as a page still loading would have no switch either.
  await expect(page.getByRole('switch')).toBeHidden();
  await road.picture('settings-installer-profile');
  await goBack(page);
  // Signing out must reach the sign-in screen even when no request can get through.
  await context.setOffline(true);
  await row(page, 'Sign Out').click();
  await expect(page.getByRole('button', { name: 'Sign in' })).toBeVisible();
});
