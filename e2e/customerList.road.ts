import type { Page } from '@playwright/test';
import { openCustomers } from './customers';
import { expect, test } from './road';

const row = (page: Page, name: string) => page.getByRole('button', { name });
const rows = (page: Page) => page.getByRole('button', { name: /OK|Error|Reminder|Offline|Access|Attention/ });
const refresh = (page: Page) => page.getByRole('button', { name: 'Refresh' });

test('a customer is found by search, and what others change arrives in the list', async ({
  page,
  road,
  world: { cloud },
}) => {
  await road.open();
  await road.signIn();
  await openCustomers(page);
  await expect(row(page, 'Ruth Abernathy')).toBeVisible();
  await road.picture('customers');
  await page.getByRole('button', { name: 'Search' }).click();
  const mend = cloud.fault({ kind: 'unreachable', operation: 'getCustomers' });
  await page.getByRole('search').fill('hart');
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByText('Network request failed')).toBeVisible();
  await road.picture('customers-search-failed');
  mend();
  await refresh(page).last().click();
  const found = sheet.getByRole('button', { name: 'Amelia Hart' });
  await expect(found).toBeVisible();
  await road.picture('customers-search');
  await found.click();
  await expect(row(page, 'Ruth Abernathy')).toBeHidden();
  await road.picture('customers-found');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(row(page, 'Ruth Abernathy')).toBeVisible();
  await expect.poll(() => cloud.subscriptionCount).toBe(9);

  const ruth = cloud.state.customers.all().find(({ last_name }) => last_name === 'Abernathy');
  // The streams of the screen before may still count.
  await expect(async () => {
    await cloud.runAs(
      'technician@northwind.example',
      'mutation ($customer: UpdateCustomerInput!) { updateCustomer(customer: $customer) { id } }',
      { customer: { id: ruth?.id, first_name: 'Ruthie', last_name: 'Abernathy-Cole' } },
    );
    await expect(row(page, 'Ruthie Abernathy-Cole')).toBeVisible({ timeout: 2_000 });
  }).toPass();
  await road.picture('customers-changed');

  cloud.happen('invitationAccepted', { id: 'invitation-1' });
  await refresh(page).click();
  await expect(refresh(page)).toBeHidden();
  await page.mouse.move(200, 400);
  // The list that is read anew begins at its start.
  await expect(async () => {
    await page.mouse.wheel(0, 5_000);
    await expect(row(page, 'Ava Thornton')).toBeVisible({ timeout: 1_000 });
  }).toPass();

  for (let visit = 0; visit < 5; visit++) {
    await page.getByRole('tab', { name: 'Tools' }).click();
    await openCustomers(page);
  }
  await expect.poll(() => cloud.subscriptionCount).toBe(9);
});

test('a homeowner is invited, and an invitation sent again and taken back', async ({
  page,
  road,
  world: { cloud },
}) => {
  await road.open();
  await road.signIn();
  await openCustomers(page);
  await page.getByRole('tab', { name: 'Invited Customers' }).click();
  await expect(page.getByText('eva.lindholm@example.com')).toBeVisible();
  await road.picture('invitations');

  await page.getByRole('button', { name: 'Invite Customer' }).click();
  const address = page.getByLabel('enter email address');
  const send = page.getByRole('button', { name: 'Send Invitation' });
  for (const [typed, message] of [
    ['eva.lindholm@example', 'Please enter a valid email address!'],
    ['eva.lindholm@example.com', 'eva.lindholm@example.com has already been invited'],
  ] as const) {
    await address.fill(typed);
    await send.click();
    await expect(page.getByText(message)).toBeVisible();
    await road.picture(`invite-${message.startsWith('Please') ? 'invalid' : 'refused'}`);
  }
  cloud.fault({ kind: 'lostAnswer', operation: 'inviteCustomers' });
  await address.fill(' Hugo.Bright@example.com ');
  await send.click();
  await expect(send).toBeHidden();
  await expect(page.getByText('Hugo.Bright@example.com')).toBeVisible();
  await expect(page.getByText('Customer Invited Successfully.')).toBeVisible();

  await page.getByRole('button', { name: 'Resend' }).nth(2).click();
  await expect(page.getByText('Customer Invited Successfully.')).toBeVisible();
  await page.getByRole('button', { name: 'Delete Hugo.Bright@example.com' }).click();
  await expect(page.getByText('Are you sure you want to delete ?')).toBeVisible();
  await road.picture('invitation-delete');
  cloud.fault({ kind: 'lostAnswer', operation: 'deleteCustomer' });
  await page.getByRole('button', { name: 'Ok' }).click();
  await expect(page.getByText('Invitation deleted')).toBeVisible();
  await expect(page.getByText('Hugo.Bright@example.com')).toBeHidden();
  await road.picture('invitation-deleted');

  const [accepted] = cloud.state.invitations.where('email', 'eva.lindholm@example.com');
  cloud.happen('invitationAccepted', { id: accepted?.id });
  await page.getByRole('button', { name: 'Delete eva.lindholm@example.com' }).click();
  await page.getByRole('button', { name: 'Ok' }).click();
  await expect(page.getByText('This invitation has been answered or deleted meanwhile.')).toBeVisible();
  await expect(page.getByText('eva.lindholm@example.com')).toBeHidden();
});

test('an empty, a failed and an offline list say so', async ({ page, context, road, world: { cloud } }) => {
  const mend = cloud.fault({
    kind: 'error',
    operation: 'getCustomers',
    message: 'The list is being repaired.',
  });
  await road.open();
  await road.signIn();
  await openCustomers(page);
  await expect(page.getByText('The list is being repaired.')).toBeVisible();
  await road.picture('customers-failed');

  mend();
  cloud.state.customers.all().forEach(({ id }) => cloud.state.customers.remove(id));
  await refresh(page).click();
  await expect(page.getByText('No customers to display').first()).toBeVisible();
  await road.picture('customers-empty');

  await context.setOffline(true);
  await expect(page.getByText('Please make sure you have a stable internet connection')).not.toHaveCount(0);
  await road.picture('customers-offline');
  cloud.seedCustomers(2);
  await context.setOffline(false);
  await expect(row(page, 'Adele A. Ackerman')).toBeVisible();
});

test('five thousand customers scroll without gaps and keep their place', async ({ page, road, world }) => {
  world.cloud.seedCustomers(5_000);
  await road.open();
  await road.signIn();
  await openCustomers(page);
  await expect(row(page, 'Adele B. Ackerman')).toBeVisible();
  await page.mouse.move(200, 400);
  for (let turn = 0; turn < 40; turn++) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(30);
    expect((await shownNames(page)).length).toBeGreaterThanOrEqual(10);
  }
  await road.picture('customers-scrolling');

  const shown = await shownNames(page);
  const read: number[] = [];
  page.on('response', async (response) => {
    if (response.request().postData()?.includes('GetCustomers')) read.push((await response.body()).length);
  });
  await row(page, shown[5] ?? '').click();
  await expect(page.getByText('Assigned Techs')).toBeVisible();
  await page.goBack();
  await expect.poll(() => shownNames(page)).toEqual(shown);
  expect(await rows(page).count()).toBeLessThan(50);
  // Whoever comes back waits for the rows around the place only.
  await expect.poll(() => read.length).toBeGreaterThan(0);
  await page.waitForTimeout(1_000);
  expect(read.reduce((sum, size) => sum + size)).toBeLessThan(20_000);
  await expect.poll(() => shownNames(page)).toEqual(shown);

  // A customer who left above the place doesn't move it.
  await row(page, shown[5] ?? '').click();
  await expect(page.getByText('Assigned Techs')).toBeVisible();
  const { state } = world.cloud;
  const here = state.customers.all().find((each) => `${each.first_name} ${each.last_name}` === shown[2]);
  state.customers.remove(here?.id ?? '');
  await page.goBack();
  await expect.poll(() => shownNames(page)).toEqual(expect.arrayContaining(shown.slice(3, 8)));
  await expect(row(page, shown[2] ?? '')).toBeHidden();
});

/** Whose rows lie at least partly between the tabs above and below the list, from the top. */
const shownNames = (page: Page) =>
  rows(page).evaluateAll((all: HTMLElement[]) =>
    all
      .map((each) => ({
        name: each.innerText.split('\n')[0] ?? '',
        ...each.getBoundingClientRect().toJSON(),
      }))
      .filter(({ top, bottom }) => bottom > 110 && top < 680)
      .sort((one, other) => one.top - other.top)
      .map(({ name }) => name),
  );

test('the list on a narrow phone of the other brand', async ({ page, road, world: { cloud } }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  const [first] = cloud.state.customers.all();
  if (first)
    cloud.state.customers.update(first.id, {
      first_name: 'Maximiliana-Theodora',
      last_name: 'Aabernathy-Featherstone',
    });
  await road.open({ brand: 'Orvik' });
  await road.signIn('orvik.owner@northwind.example');
  await openCustomers(page);
  await expect(row(page, 'Maximiliana')).toBeVisible();
  await road.picture('customers-narrow');
  await page.getByRole('tab', { name: 'Invited Customers' }).click();
  await road.picture('invitations-narrow');
  await page.getByRole('button', { name: 'Invite Customer' }).click();
  await expect(page.getByLabel('enter email address')).toBeVisible();
  await road.picture('invite-narrow');
});
