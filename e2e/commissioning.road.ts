import path from 'node:path';
import { button, openJobs } from './jobs';
import { expect, test } from './road';

test('a new thermostat from its label to its profile, with everything in the way', async ({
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
  await button(page, 'Continue').click();
  await page.getByText('Standard', { exact: true }).click();
  await button(page, /send to thermostat/i).click();
  await expect(page.getByText('Profile Successfully Applied')).toBeVisible();
  await road.picture('commissioning-12-applied');
  await button(page, 'OK').click();
  await expect(page.getByText('profile : Standard')).toBeVisible();
  await road.picture('commissioning-13-tasks');
  await page.goBack();
  await expect(page.getByText('My jobs')).toBeVisible();
});

test('a zoned pair on a small phone: options, settings that differ, and a thermostat that must go', async ({
  page,
  road,
  world,
}) => {
  const { happen, state } = world.cloud;
  await page.setViewportSize({ width: 360, height: 640 });
  await road.open();
  await road.signIn('installer@northwind.example');
  await openJobs(page);
  await button(page, /3318 Yupon St/)
    .first()
    .click();
  await expect(button(page, 'apply system profile')).toHaveCount(2);
  await expect(button(page, 'run system test')).toHaveCount(1);
  await road.picture('zoned-1-tasks');

  const options = () => button(page, /^More options/).last();
  await options().click();
  await expect(page.getByText('Edit DIZ Zone Settings')).toBeVisible();
  await road.picture('zoned-2-options');
  await page.getByText('Edit DIZ Zone Settings').click();
  await page.getByRole('switch', { name: 'zone 1' }).click();
  await road.picture('zoned-3-settings');
  await button(page, 'Save').click();
  await expect(button(page, 'run system test')).toHaveCount(2);

  state.jobThermostats.update('job-thermostat-2-2', { zones: { is_zone_board: false, is_zone_1: false } });
  await button(page, 'apply system profile').last().click();
  await expect(page.getByRole('switch', { name: 'connected to a DIZ zone board' })).not.toBeChecked();
  await road.picture('zoned-4-differ');
  await button(page, 'Yes').click();
  await expect(page.getByText('KVHB36')).toBeVisible();
  await page.goBack();

  happen('courseChosen', { id: 'job-thermostat-2-2', course: 'unsupported' });
  await button(page, 'apply system profile').last().click();
  await expect(page.getByText('Equipment Not Supported')).toBeVisible();
  await road.picture('zoned-5-unsupported');
  await button(page, 'OK').click();
  await expect(button(page, 'apply system profile')).toHaveCount(1);
  expect(state.jobThermostats.get('job-thermostat-2-2')).toBeUndefined();

  await options().click();
  await page.getByText('Remove Thermostat from Job').click();
  await button(page, 'Yes').click();
  await expect(page.getByText('Scan the bar code found on the box.')).toBeVisible();
  await road.picture('zoned-6-empty');
  await button(page, "Don't have the box?").or(page.getByText("Don't have the box?")).first().click();
  await expect(page.getByText('What type of thermostat are you adding?')).toBeVisible();
});
