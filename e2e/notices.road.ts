import type { World } from '../dev/world';
import { choose, inDialog, openCustomer, settled } from './customers';
import { button, openFaultNotice, openJobs, openNotice } from './jobs';
import { expect, test } from './road';

for (const brand of ['Tovrel', 'Orvik'] as const) {
  test(`a lockout takes the place of the ${brand} app`, async ({ page, road, world }) => {
    world.cloud.happen('noticePublished', {
      id: 'notice-lockout',
      popup_content: {
        title: null,
        message: null,
        footer_message: 'Questions? Your distributor will help.',
        button: { text: null, link: 'https://www.example.com/app' },
        image: { caption: 'The new icon', link: null },
      },
    });
    await road.open({ brand });
    await expect(page.getByText('Download the AmbrixCare app.')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Sign in' })).toBeHidden();
    await road.picture(`lockout-${brand.toLowerCase()}`);
  });

  test(`a banner announces a change of the ${brand} app and leads to its page`, async ({
    page,
    road,
    world,
  }) => {
    world.cloud.happen('noticePublished', { id: 'notice-rebranding' });
    await road.open({ brand });
    await road.signIn(brand === 'Orvik' ? 'orvik.owner@northwind.example' : undefined);
    await expect(page.getByText('Learn more...')).toBeVisible();
    await road.picture(`banner-${brand.toLowerCase()}`);
    await page.getByText('Learn more...').click();
    await expect(page.getByText('What you need to know:')).toBeVisible();
    await road.picture(`banner-details-${brand.toLowerCase()}`);
  });
}

test('an outdated app offers the update, and a too old one insists on it', async ({ page, road, world }) => {
  world.cloud.happen('versionPublished', { android_current_version: '1.4.0' });
  await road.open();
  await road.signIn();
  await expect(page.getByRole('heading', { name: 'New Version Available' })).toBeVisible();
  await road.picture('update-optional');
  await page.getByRole('button', { name: 'Skip' }).click();
  await expect(page.getByRole('heading', { name: 'New Version Available' })).toBeHidden();

  world.cloud.happen('versionPublished', { android_supported_version: '1.2.0' });
  haveNewsFor('owner@northwind.example', world);
  await page.reload();
  await expect(page.getByText('Upgrade to continue')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Skip' })).toBeHidden();
  await page.waitForTimeout(1_500);
  await page.getByRole('button', { name: 'Update' }).click({ trial: true });
  await road.picture('update-forced');
});

test("what's new shows once, and again from the settings", async ({ page, road, world }) => {
  haveNewsFor('owner@northwind.example', world);
  await road.open();
  await road.signIn();
  await expect(page.getByText('Automated Homeowner Invitations')).toBeVisible();
  await road.picture('whats-new');
  await page.getByRole('button', { name: 'Close' }).click();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Settings' })).toBeVisible();
  await page.waitForTimeout(1_500);
  await expect(page.getByText('Automated Homeowner Invitations')).toBeHidden();

  await page.getByRole('tab', { name: 'Settings' }).click();
  await page.getByRole('button', { name: "What's New" }).click();
  await expect(page.getByText('Automated Homeowner Invitations')).toBeVisible();
});

test('a notice closes the options of another customer, and opens beneath a question', async ({
  page,
  road,
  world,
}) => {
  await road.open();
  await road.signIn();
  await openCustomer(page, 'Marcus Bell');
  await page.getByRole('button', { name: 'More options', exact: true }).click();
  await settled(page, 'Delete Customer');
  await road.picture('options-before-notice');
  await openFaultNotice(page, world);
  await expect(page.getByText('Delete Customer', { exact: true })).toBeHidden();

  await openCustomer(page, 'Marcus Bell');
  await choose(page, 'Delete Customer');
  await openNotice(page, { jobId: 'job-2' });
  await expect(page.getByRole('heading', { name: '3318 Yupon St' })).toBeVisible();
  await inDialog(page, 'Cancel').click();
});

test('a notice asks once before it takes a half-made system away', async ({ page, road }) => {
  await road.open();
  await road.signIn();
  await openCustomer(page, 'Marcus Bell');
  await button(page, 'Add System').click();
  await button(page, 'New Location').click();
  await page.getByLabel('City').fill('Katy');
  await openNotice(page, { jobId: 'job-2' });
  await inDialog(page, 'Cancel').click();
  await expect(page.getByLabel('City')).toHaveValue('Katy');
  await openNotice(page, { jobId: 'job-2' });
  await inDialog(page, 'Leave').click();
  await expect(page.getByRole('heading', { name: '3318 Yupon St' })).toBeVisible();
  await expect(page.getByLabel('City')).toBeHidden();
});

test('the notice of another job neither keeps an added thermostat open nor takes what was entered', async ({
  page,
  road,
  world,
}) => {
  const { cloud } = world;
  await road.open();
  await road.signIn();
  await openJobs(page);
  await page.getByText('1204 Heights Blvd').click();
  await button(page, 'Add thermostat to job').click();
  await page.getByLabel('enter ID or serial number').fill('QRX_LATE_DECLINES_SEARCHES_7');
  cloud.fault({ kind: 'delay', operation: 'addJobThermostat', milliseconds: 2_000, once: true });
  await button(page, 'Add Thermostat').click();
  await openNotice(page, { jobId: 'job-2' });
  await expect(page.getByRole('heading', { name: '3318 Yupon St' })).toBeVisible();
  await expect.poll(() => cloud.state.jobThermostats.where('job_id', 'job-1')).toHaveLength(2);
  await page.waitForTimeout(500);
  await expect(page.getByRole('heading', { name: '3318 Yupon St' })).toBeVisible();
  await button(page, 'Back').last().click();
  await expect(page.getByText('QRX_LATE_DECLINES_SEARCHES_7')).toBeVisible();
  await expect(page.getByRole('heading', { name: '1204 Heights Blvd' })).toBeVisible();

  await button(page, 'Add thermostat to job').click();
  await page.getByLabel('enter ID or serial number').fill('UNSENT');
  await openNotice(page, { jobId: 'job-2' });
  await expect(page.getByRole('heading', { name: '3318 Yupon St' })).toBeVisible();
  await button(page, 'Back').last().click();
  await expect(page.getByLabel('enter ID or serial number')).toHaveValue('UNSENT');
});

function haveNewsFor(email: string, { cloud: { state } }: World) {
  for (const { id } of state.users.where('email', email)) state.users.update(id, { seenUpdates: [] });
}
