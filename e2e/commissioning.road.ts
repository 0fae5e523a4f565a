import type { Page } from '@playwright/test';
import path from 'node:path';
import { expect, test } from './road';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });

async function openJobs(page: Page) {
  await page.getByRole('tab', { name: 'Tools' }).click();
  await button(page, 'Axo+ Smart').click();
  await button(page, /^Cloud Commissioning/).click();
  await button(page, 'OK').click();
}

test('a new thermostat from its label to its equipment, with everything in the way', async ({
  page,
  road,
  world,
}) => {
  const { clock, state } = world.cloud;
  const pass = (seconds: number) => clock.advance(seconds * 1000);
  await road.open();
  await road.signIn('installer@northwind.example');
  await openJobs(page);
  const openJob = () =>
    button(page, /1204 Heights Blvd/)
      .first()
      .click();
  await openJob();
  await expect(page.getByText('run system test')).toBeVisible();
  await road.picture('commissioning-1-tasks');

  await button(page, 'Add thermostat to job').click();
  await page.getByLabel('enter ID or serial number').fill('qrx_ready_204511');
  await button(page, 'Add Thermostat').click();
  await expect(page.getByText('Thermostat ID present')).toBeVisible();
  await road.picture('commissioning-2-present');
  await button(page, 'OK').click();

  await button(page, 'Scan Label').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose a picture of the label').click();
  await (await chooser).setFiles(path.join(__dirname, 'labels', 'lateThermostat.png'));
  await expect(page.getByLabel('enter ID or serial number')).toHaveValue('QRX_LATE_DECLINES_SEARCHES_7');
  await road.picture('commissioning-3-label');
  clock.run(0);
  await button(page, 'Add Thermostat').dblclick();
  await expect(page.getByText('QRX_LATE_DECLINES_SEARCHES_7')).toBeVisible();
  expect(state.jobThermostats.where('job_id', 'job-1')).toHaveLength(2);
  await road.picture('commissioning-4-added');

  const applyProfile = () => button(page, 'apply system profile').last();
  await applyProfile().dblclick();
  await expect(page.getByText('Begin setup on thermostat')).toBeVisible();
  await road.picture('commissioning-5-connect');
  await button(page, 'Continue').click();
  await expect(page.getByText(/^Since \d/)).toBeVisible();
  await road.picture('commissioning-6-connecting');

  // The battery dies, and the job is taken up where it stood.
  await page.reload();
  await openJob();
  await applyProfile().click();
  await button(page, 'Continue').click();
  await expect(page.getByText('Waiting to connect to cloud')).toBeVisible();
  pass(25);

  await expect(page.getByText('Waiting for remote access')).toBeVisible();
  await expect.poll(() => state.jobThermostats.all().at(-1)?.remote_access_status).toBe('Waiting');
  await road.picture('commissioning-7-access');
  pass(8);
  await expect(page.getByText(/the customer decline/)).toBeVisible();
  await road.picture('commissioning-8-declined');
  await button(page, 'Cancel').last().click();
  await applyProfile().click();
  await expect.poll(() => state.jobThermostats.all().at(-1)?.remote_access_status).toBe('Waiting');
  await expect(page.getByText('requesting Access..')).toBeHidden();
  pass(8);

  await expect(page.getByText('Searching for equipment')).toBeVisible();
  await road.picture('commissioning-9-missing');
  await button(page, 'Wait').click();
  await expect(page.getByText(/^Since \d/)).toBeVisible();
  await road.picture('commissioning-10-searching');
  pass(12);
  await expect(page.getByText(/^Since \d/)).toBeVisible();
  pass(12);
  await expect(page.getByText('KVHB36')).toBeVisible();
  await road.picture('commissioning-11-equipment');
  await page.goBack();
  await expect(button(page, 'Add thermostat to job')).toBeVisible();
});
