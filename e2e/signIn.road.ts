import { expect, test } from './road';

const welcome = 'Welcome to Tovrel Axo Cloud Services';

test('a user signs in, sees the tabs and signs out', async ({ page, road }) => {
  await road.open();
  await expect(page.getByText(welcome)).toBeVisible();
  await road.picture('sign-in');
  await road.signIn();

  for (const tab of ['Dashboard', 'Customers', 'Locations', 'Tools', 'Settings']) {
    await page.getByRole('tab', { name: tab }).click();
    await road.picture(`tab-${tab.toLowerCase()}`);
  }

  await page.getByRole('button', { name: 'Sign Out' }).click();
  await expect(page.getByText(welcome)).toBeVisible();
  await page.reload();
  await expect(page.getByText(welcome)).toBeVisible();
});

test('an expired token is refreshed at the next start', async ({ page, road }) => {
  await road.open();
  await road.signIn();
  await expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible();

  await page.clock.setSystemTime(Date.now() + 11 * 3_600_000);
  const refresh = page.waitForRequest(
    (request) => request.postData()?.includes('grant_type=refresh_token') ?? false,
  );
  await page.reload();
  await refresh;
  await expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible();
});

test('a refused synchronisation keeps the user at the sign-in, who can try again', async ({
  page,
  road,
  world,
}) => {
  const mend = world.cloud.fault({ kind: 'error', operation: 'getEquipmentModels' });
  await road.open();
  await road.signIn();
  await expect(
    page.getByText('Please make sure you have a stable internet connection and try again.'),
  ).toBeVisible();
  await road.picture('sign-in-refused');

  mend();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible();
});

test('a sign-in that expires in the middle of the work is renewed, and what was typed is saved', async ({
  page,
  road,
  world,
}) => {
  await road.open();
  await road.signIn();
  await page.getByRole('tab', { name: 'Customers' }).click();
  await page.getByRole('button', { name: 'Amelia Hart' }).click();
  await page.getByRole('button', { name: 'More options', exact: true }).click();
  await page.getByText('Edit Customer', { exact: true }).click();
  await page.getByLabel('First Name').fill('Emilia');
  const refuse = () => world.cloud.fault({ kind: 'unauthorized', operation: 'updateCustomer', once: true });
  refuse();
  world.identity.fault({ kind: 'error', operation: '/token', once: true });
  const overloaded = page.waitForResponse((response) => response.status() === 503);
  await page.getByText('Save', { exact: true }).click();
  await overloaded;
  await expect(page.getByText('Network request failed')).toBeVisible();
  await road.picture('sign-in-not-renewed');
  refuse();
  await page.getByText('Save', { exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Emilia Hart' })).toBeVisible();
});

test('a silent identity provider can be left, asked again, and signed out without', async ({
  page,
  road,
  world,
}) => {
  const silence = `${world.identity.issuer}/**`;
  await page.route(silence, () => {});
  await road.open();
  await page.getByRole('button', { name: 'Sign in' }).click();
  const cancel = page.getByRole('button', { name: 'Cancel' });
  await expect(cancel).toBeVisible();
  await road.picture('sign-in-slow');
  await cancel.click();
  await road.picture('sign-in-left');

  await page.unroute(silence);
  await road.signIn();
  await page.getByRole('tab', { name: 'Settings' }).click();
  await page.route(silence, () => {});
  await page.getByRole('button', { name: 'Sign Out' }).click();
  await expect(page.getByText(welcome)).toBeVisible();
});

const roles = [
  [
    'owner',
    'owner@northwind.example',
    'Tovrel',
    ['Dashboard', 'Customers', 'Locations', 'Tools', 'Settings'],
  ],
  [
    'technician',
    'technician@northwind.example',
    'Tovrel',
    ['Dashboard', 'Customers', 'Locations', 'Tools', 'Settings'],
  ],
  ['installer', 'installer@northwind.example', 'Tovrel', ['Tools', 'Settings']],
  ['without-organisation', 'lost@nowhere.example', 'Tovrel', ['Dashboard', 'Tools', 'Settings']],
  [
    'orvik-owner',
    'orvik.owner@northwind.example',
    'Orvik',
    ['Dashboard', 'Customers', 'Locations', 'Tools', 'Settings'],
  ],
  ['orvik-user-in-tovrel', 'orvik.owner@northwind.example', 'Tovrel', ['Dashboard']],
  ['tovrel-user-in-orvik', 'owner@northwind.example', 'Orvik', ['Dashboard']],
] as const;

for (const [name, email, brand, tabs] of roles) {
  test(`tabs: ${name}`, async ({ page, road }) => {
    await road.open({ brand });
    await road.picture(`sign-in-${brand.toLowerCase()}`);
    await road.signIn(email);
    await expect(page.getByRole('tab').first()).toBeVisible();
    const shown = await page
      .getByRole('tab')
      .evaluateAll((all) => all.map((tab) => tab.getAttribute('aria-label')));
    expect(shown).toEqual(tabs);
    await road.picture(`tabs-${name}`);
  });
}
