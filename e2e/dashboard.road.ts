import type { Page } from '@playwright/test';
import { Role } from '../dev/cloud/engine/family';
import { expect, test } from './road';

const widget = (page: Page, title: string) => page.getByRole('heading', { name: title, exact: true });
const titles = (page: Page) => page.getByRole('heading').allTextContents();
const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();

/** Shows the widgets below the fold too. */
async function wholePicture(page: Page, picture: (name: string) => Promise<void>, name: string) {
  const size = page.viewportSize() ?? { width: 414, height: 736 };
  await page.setViewportSize({ width: size.width, height: 1_700 });
  await page.waitForTimeout(200);
  await picture(name);
  await page.setViewportSize(size);
}

test('an owner sees the numbers change and follows them to their records', async ({
  page,
  road,
  world: { cloud },
}) => {
  await road.open();
  await road.signIn();
  await expect(page.getByText('41active customers')).toBeVisible();
  await road.picture('dashboard-owner');
  await wholePicture(page, road.picture, 'dashboard-owner-whole');

  cloud.happen('invitationAccepted', { id: 'invitation-1' });
  await expect(page.getByText('42active customers')).toBeVisible();
  cloud.happen('memberJoined', { name: 'Nora New', role: Role.Technician });
  await expect(page.getByText('6technicians')).toBeVisible();

  const fault = page.getByRole('button', { name: /High pressure switch/ }).first();
  await fault.click();
  await expect(page.getByText('Possible Causes')).toBeVisible();
  await road.picture('dashboard-fault');
  for (const below of ['Alert', 'Assigned Techs', 'Active Customers']) {
    await page.getByRole('button', { name: 'Back' }).last().click();
    await expect(page.getByText(below, { exact: true }).last()).toBeVisible();
  }

  await openTab(page, 'Dashboard');
  await page.getByRole('button', { name: /invited customers/ }).click();
  await expect(page.getByRole('button', { name: 'Resend' }).first()).toBeVisible();
  await openTab(page, 'Dashboard');
  await page.getByRole('button', { name: 'Invite Customer' }).click();
  await expect(page.getByLabel('enter email address')).toBeVisible();
});

test('each widget waits, fails and is empty by itself', async ({ page, road, world: { cloud } }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  const operations = [
    'getDashboardSystemAccess',
    'getDashboardCriticalFaults',
    'getDashboardActiveReminders',
    'getDashboardSystemHealth',
    'getCustomerCount',
    'getUserCount',
  ];
  const hurry = operations.map((operation) => cloud.fault({ kind: 'delay', operation, milliseconds: 4_000 }));
  await road.open();
  await road.signIn();
  await expect(widget(page, 'System Access')).toBeVisible();
  await wholePicture(page, road.picture, 'dashboard-loading');
  await expect(page.getByText('adjust settings')).toBeVisible();
  hurry.forEach((mend) => mend());

  const mends = operations.map((operation) => cloud.fault({ kind: 'error', operation }));
  await page.reload();
  await expect(page.getByText('Something went wrong')).toHaveCount(6);
  await wholePicture(page, road.picture, 'dashboard-failed');
  mends.slice(1).forEach((mend) => mend());
  await page.getByRole('button', { name: 'Refresh' }).nth(1).click();
  await expect(page.getByText('Something went wrong')).toHaveCount(5);
  await expect(page.getByRole('button', { name: /High pressure switch/ })).toHaveCount(3);
  mends[0]?.();

  const { state } = cloud;
  for (const table of [state.faults, state.reminders, state.systems, state.customers, state.invitations]) {
    table.all().forEach(({ id }) => table.remove(id));
  }
  await page.reload();
  for (const text of [
    'No Active Alerts',
    'No Active Reminders',
    'No data is available',
    '0active customer',
  ]) {
    await expect(page.getByText(text)).toBeVisible();
  }
  await wholePicture(page, road.picture, 'dashboard-empty');
});

test('the user leaves a widget out, adds another and drags them into order', async ({
  page,
  road,
  world: { cloud },
}) => {
  const owner = cloud.state.users.all().find(({ email }) => email === 'owner@northwind.example');
  cloud.state.users.update(owner?.id ?? '', {
    dashboards: ['widget-access', 'widget-health', 'widget-customers', 'widget-members'],
  });
  await road.open();
  await road.signIn();
  await openTab(page, 'Settings');
  await page.getByRole('button', { name: 'Dashboard' }).click();
  await expect(page.getByText('More Widgets')).toBeVisible();
  await road.picture('dashboard-customise');

  cloud.fault({ kind: 'lostAnswer', operation: 'updateDashboardPreference', once: true });
  await page.getByRole('button', { name: 'Remove Team Members' }).click();
  await expect(page.getByRole('button', { name: 'Add Team Members' })).toBeVisible();
  await page.getByRole('button', { name: 'Add Alerts' }).click();
  await expect(page.getByRole('button', { name: 'Remove Alerts' })).toBeVisible();

  const handle = await page.getByRole('slider', { name: 'Move Alerts' }).boundingBox();
  const first = await page.getByRole('slider', { name: 'Move System Access' }).boundingBox();
  if (!handle || !first) throw new Error('The rows have no handles');
  await page.mouse.move(handle.x + 20, handle.y + 20);
  await page.mouse.down();
  await page.mouse.move(handle.x + 20, first.y + 50, { steps: 8 });
  await road.picture('dashboard-customise-dragging');
  await page.mouse.move(handle.x + 20, first.y + 10, { steps: 4 });
  await page.mouse.up();

  await expect
    .poll(() => cloud.state.users.get(owner?.id ?? '')?.dashboards)
    .toEqual(['widget-faults', 'widget-access', 'widget-health', 'widget-customers']);
  await openTab(page, 'Dashboard');
  await expect
    .poll(() => titles(page))
    .toEqual(['Dashboard', 'Alerts', 'System Access', 'System Health', 'Customers']);
});

test('others see what is theirs', async ({ page, road, world: { cloud } }) => {
  await road.open();
  await road.signIn('technician@northwind.example');
  await expect(page.getByText('active customers')).toBeVisible();
  await expect(widget(page, 'Team Members')).toBeHidden();
  await wholePicture(page, road.picture, 'dashboard-technician');

  for (const { id } of cloud.state.users.all()) cloud.state.users.update(id, { allowed_platforms: ['web'] });
  await page.reload();
  await expect(page.getByText('More features are available with Tovrel Axo Cloud Services')).toBeVisible();
  await road.picture('dashboard-without-mobile');
});

test('the news follow the cloud', async ({ page, road, world: { cloud } }) => {
  await road.open();
  await road.signIn();
  await expect(widget(page, 'System Access')).toBeVisible();
  // No control leads there yet.
  await page.goto(new URL('/Settings/NewsScreen', page.url()).href);
  await expect(widget(page, 'Thermostat firmware 3.2.20 is out')).toBeVisible();
  await road.picture('news');

  cloud.happen('newsWritten', { title: '100% more news', description: '<p>Hello</p>' });
  await expect(widget(page, '100% more news')).toBeVisible();
  cloud.happen('newsWithdrawn', { id: 'news-2' });
  await expect(widget(page, 'Thermostat firmware 3.2.20 is out')).toBeHidden();
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 5_000);
  await expect(widget(page, 'Thank you for a good first year')).toBeVisible();
});
