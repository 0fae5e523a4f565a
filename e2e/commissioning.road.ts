import type { Page } from '@playwright/test';
import path from 'node:path';
import { settled } from './customers';
import { button, openFaultNotice, openJobs, openNotice } from './jobs';
import { expect, test } from './road';

/** The cloud does what it is asked for, but the phone never hears of it. */
async function loseAnswerTo(page: Page, operation: string) {
  await page.route('**/graphql', async (route) => {
    if (!route.request().postData()?.includes(operation)) return route.fallback();
    await route.fetch();
    await route.abort();
    await page.unroute('**/graphql');
  });
}

/** Completes once the next live connection carries pushes. */
async function listening(page: Page) {
  const socket = await page.waitForEvent('websocket');
  const isStart = ({ payload }: { payload: string | Buffer }) => String(payload).includes('start_ack');
  await socket.waitForEvent('framereceived', isStart);
}

test('a whole job, from an empty address to a tested, charged and reported system', async ({
  page,
  road,
  world,
}) => {
  test.setTimeout(300_000);
  const { clock, state, happen } = world.cloud;
  const pass = (seconds: number) => clock.advance(seconds * 1000);
  const thermostat = () => state.jobThermostats.where('job_id', state.jobs.all().at(-1)?.id ?? '')[0];
  let pictures = 0;
  /** At the design's size, and on a small phone. */
  const picture = async (name: string) => {
    const title = `job-${String(++pictures).padStart(2, '0')}-${name}`;
    await road.picture(title);
    await page.setViewportSize({ width: 360, height: 640 });
    await road.picture(`${title}-small`);
    await page.setViewportSize({ width: 414, height: 736 });
  };
  const openJob = () =>
    button(page, /8 Greenway Plaza/)
      .first()
      .click();
  /** The battery dies, and the job is opened again. */
  const closeAndReopen = async () => {
    await page.reload();
    await openJob();
  };

  clock.run(0);
  await road.open();
  await road.signIn();
  await openJobs(page);
  await expect(button(page, /1204 Heights Blvd/).first()).toBeVisible();
  await picture('list');

  await button(page, 'Add').click();
  await expect(button(page, 'Continue')).toBeDisabled();
  await page.getByLabel('address').pressSequentially('8 gree');
  await button(page, /8 Greenway Plaza/).click();
  await expect(page.getByLabel('city')).toHaveValue('Houston');
  await picture('address');
  await loseAnswerTo(page, 'createJob');
  await button(page, 'Continue').dblclick();
  await expect(page.getByText('Scan the bar code found on the box.')).toBeVisible();
  expect(state.jobs.where('address_1', '8 Greenway Plaza')).toHaveLength(1);
  await picture('empty');

  await button(page, 'Add thermostat to job').click();
  await button(page, 'Scan Label').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose a picture of the label').click();
  await (await chooser).setFiles(path.join(__dirname, 'labels', 'lateThermostat.png'));
  await expect(page.getByLabel('enter ID or serial number')).toHaveValue('QRX_LATE_DECLINES_SEARCHES_7');
  await picture('label');
  await button(page, 'Add Thermostat').dblclick();
  await expect(page.getByText('QRX_LATE_DECLINES_SEARCHES_7')).toBeVisible();
  expect(state.jobThermostats.all()).toHaveLength(5);
  await picture('added');

  const applyProfile = () => button(page, 'apply system profile').click();
  await button(page, 'apply system profile').dblclick();
  await expect(page.getByText('Begin setup on thermostat')).toBeVisible();
  await picture('connect');
  await button(page, 'Continue').click();
  await expect(page.getByText(/^Since \d/)).toBeVisible();
  await picture('connecting');
  await closeAndReopen();
  const connection = listening(page);
  await applyProfile();
  await expect(page.getByText('Waiting to connect to cloud')).toBeVisible();
  await connection;
  pass(25);

  await expect(page.getByText('Waiting for remote access')).toBeVisible();
  await expect.poll(() => thermostat()?.remote_access_status).toBe('Waiting');
  await expect(page.getByText('requesting Access..')).toBeHidden();
  await picture('access');
  await closeAndReopen();
  const nextConnection = listening(page);
  await applyProfile();
  await expect(page.getByText('Waiting for remote access')).toBeVisible();
  await nextConnection;
  pass(8);
  await expect(page.getByText(/the customer decline/)).toBeVisible();
  expect(thermostat()?.requests).toBe(1);
  await picture('declined');
  await button(page, 'Cancel').last().click();
  await applyProfile();
  await expect.poll(() => thermostat()?.remote_access_status).toBe('Waiting');
  await expect(page.getByText('requesting Access..')).toBeHidden();
  pass(8);

  await expect(page.getByText('Searching for equipment')).toBeVisible();
  await picture('equipment-missing');
  await button(page, 'Wait').click();
  await expect(page.getByText(/^Since \d/)).toBeVisible();
  await picture('equipment-searching');
  await closeAndReopen();
  await applyProfile();
  await expect(page.getByText(/^Since \d/)).toBeVisible();
  pass(24);
  await expect(page.getByText('KVHB36')).toBeVisible();
  await picture('equipment');
  await button(page, 'Continue').click();
  await page.getByText('Standard', { exact: true }).click();
  await picture('profile');
  await button(page, /send to thermostat/i).click();
  await expect(page.getByText('Profile Successfully Applied')).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByText('profile : Standard')).toBeVisible();
  await picture('profile-applied');

  happen('courseChosen', { id: thermostat()?.id ?? '', course: 'ready fails' });
  await button(page, 'run system test').click();
  await expect(button(page, 'Continue')).toBeDisabled();
  await page.getByText('horizontal left').click();
  await picture('orientation');
  await button(page, 'Continue').click();
  await picture('instructions');
  await button(page, 'Calculate').click();
  const length = page.getByLabel('total line set length:');
  await length.pressSequentially('101');
  await expect(page.getByText('Length can not exceed 100 feet')).toBeVisible();
  await picture('line-set');
  await length.fill('45');
  await page.getByRole('combobox', { name: 'suction line diameter:' }).click();
  const wide = page.getByRole('radio', { name: '1-1/8 inches' });
  await expect(wide).toBeInViewport({ ratio: 1 });
  await wide.click();
  await button(page, 'Calculate').dblclick();
  await expect(page.getByText('18 oz.')).toBeVisible();
  const weight = page.getByLabel('How much weight did you add?');
  await weight.fill('18');
  await button(page, 'Recalculate').click();
  await expect(length).toHaveValue('45');
  await length.fill('40');
  await button(page, 'Calculate').click();
  await expect(page.getByText('15 oz.')).toBeVisible();
  await expect(weight).toHaveValue('18');
  await picture('weight');
  await closeAndReopen();
  await button(page, 'run system test').click();
  await button(page, 'Continue').click();
  await button(page, 'Calculate').click();
  await expect(length).toHaveValue('40');
  await button(page, 'Calculate').click();
  await expect(weight).toHaveValue('18');
  await button(page, 'Continue').click();
  await picture('test');
  await button(page, 'Run Test').dblclick();
  await expect(page.getByText('test running', { exact: true })).toBeVisible();
  await picture('test-running');
  expect(state.systemTests.where('job_thermostat_id', thermostat()?.id ?? '')).toMatchObject([
    { total_line_set: '40', suction_diameter: '1-1/8', weight: '18', orientation: 'HORIZONTAL_LEFT' },
  ]);
  await closeAndReopen();
  await button(page, 'system test running').click();
  await expect(page.getByText('test running', { exact: true })).toBeVisible();
  pass(45);
  await expect(page.getByText('System test is failed with error.')).toBeVisible();
  await picture('test-failed');
  await button(page, 'Continue').click();

  await button(page, 'system test failed').click();
  await button(page, 'Continue').click();
  await button(page, 'Calculate').click();
  await expect(length).toHaveValue('40');
  await button(page, 'Calculate').click();
  await button(page, 'Continue').click();
  await button(page, 'Run Test').click();
  await expect(page.getByText('test running', { exact: true })).toBeVisible();
  pass(45);
  await expect(page.getByText('Passed System Test')).toBeVisible();
  await picture('test-passed');
  await button(page, 'Continue').click();

  happen('courseChosen', { id: thermostat()?.id ?? '', course: 'ready' });
  await button(page, 'verify charge').click();
  await expect(page.getByText('-3 oz.')).toBeVisible();
  await expect(page.getByText('loading...')).toBeHidden();
  await picture('charge');
  await button(page, 'Verify').dblclick();
  await expect(page.getByText('running for 0 minutes (max 120 min.)')).toBeVisible();
  expect(state.verifyCharges.where('job_thermostat_id', thermostat()?.id ?? '')).toHaveLength(1);
  pass(18);
  await expect(page.getByText('do not add refrigerant')).toBeVisible();
  await picture('charge-running');
  await button(page, 'help').click();
  await picture('charge-help');
  pass(3);
  await page.goBack();
  await expect(page.getByText('8.6ºF')).toBeVisible();
  await button(page, 'Stop Verification').click();
  await picture('charge-stop');
  await button(page, 'No').click();
  await closeAndReopen();
  await button(page, 'verifying charge').click();
  await expect(button(page, 'Continue')).toBeDisabled();
  pass(12);
  await expect(page.getByText('Generating Report')).toBeVisible();
  await picture('charge-report');
  await button(page, 'Continue').last().click();
  await picture('charge-settled');
  await button(page, 'Continue').dblclick();
  await expect(page.getByText('charge verified')).toBeVisible();
  await picture('charge-verified');

  world.cloud.fault({ kind: 'error', operation: 'getReportSignedUrl', once: true });
  await button(page, 'View report').click();
  await expect(page.getByText('Something went wrong, Please try again.')).toBeVisible();
  await picture('report-missing');
  await button(page, 'OK').click();
  await page.goBack();
  await button(page, 'View report').click();
  await expect(page.getByText('1 of 3')).toBeVisible();
  await button(page, 'Next page').click();
  await picture('report');
  await button(page, 'Homeowner').click();
  await expect(page.getByText('1 of 1')).toBeVisible();
  const shared = page.waitForEvent('download');
  await button(page, 'Share Report').click();
  expect((await shared).suggestedFilename()).toBe('Homeowner_Report_8 Greenway Plaza.pdf');
  await page.goBack();

  await loseAnswerTo(page, 'completeJob');
  await button(page, 'Complete Job').click();
  await button(page, 'Add to Portal').click();
  await picture('invitation-missing');
  await page.getByLabel('First name').fill('Ada');
  await page.getByLabel('Last name').fill('Dean');
  await page.getByLabel('Email', { exact: true }).fill('ada.dean@home.example');
  await picture('invitation');
  await loseAnswerTo(page, 'completeJobInviteCustomer');
  await button(page, 'Add to Portal').dblclick();
  await expect(page.getByText('My jobs')).toBeVisible();
  await expect(button(page, /8 Greenway Plaza completed/)).toBeVisible();
  await picture('completed');
  expect(state.invitations.where('email', 'ada.dean@home.example')).toHaveLength(1);
});

test('a zoned pair on a small phone, with a colleague at the same job', async ({ page, road, world }) => {
  const { happen, state } = world.cloud;
  await page.setViewportSize({ width: 360, height: 640 });
  await road.open();
  await road.signIn('installer@northwind.example');
  await openJobs(page);

  await button(page, /: 3318 Yupon St/).click();
  await road.picture('zoned-1-job');
  await (await settled(page, 'Edit Job')).click();
  await expect(page.getByLabel('zip code')).not.toHaveValue('');
  await page.getByLabel('address').fill('3320 Yupon St');
  await button(page, 'Save').click();
  await button(page, /3320 Yupon St/)
    .first()
    .click();
  await expect(button(page, 'apply system profile')).toHaveCount(2);
  await expect(button(page, 'run system test')).toHaveCount(1);
  await road.picture('zoned-2-tasks');

  await button(page, 'Add thermostat to job').click();
  await page.getByLabel('enter ID or serial number').fill('qrx_ready_zone2_204513');
  await button(page, 'Add Thermostat').click();
  await expect(page.getByText('Thermostat ID present')).toBeVisible();
  await road.picture('zoned-3-present');
  await button(page, 'OK').click();
  await page.goBack();
  await button(page, 'Leave').click();

  // The second zone has no equipment of its own to look for.
  const applySecond = () => button(page, 'apply system profile').last().click();
  await applySecond();
  await page.getByText('Current Profile').click();
  await road.picture('zoned-4-profile');
  await button(page, /send to thermostat/i).click();
  await button(page, 'OK').click();
  await expect(page.getByText(/^profile : /)).toBeVisible();

  const options = () => button(page, /^More options/).last();
  await options().click();
  const zoneSettings = await settled(page, 'Edit DIZ Zone Settings');
  await road.picture('zoned-5-options');
  await zoneSettings.click();
  await page.getByRole('switch', { name: 'zone 1' }).click();
  await road.picture('zoned-6-settings');
  await loseAnswerTo(page, 'updateJobThermostat');
  await button(page, 'Save').click();
  await expect(button(page, 'run system test')).toHaveCount(2);

  state.jobThermostats.update('job-thermostat-2-2', { zones: { is_zone_board: false, is_zone_1: false } });
  await button(page, 'run system test').last().click();
  await expect(page.getByRole('switch', { name: 'connected to a DIZ zone board' })).not.toBeChecked();
  await road.picture('zoned-7-differ');
  await button(page, 'Yes').click();
  await expect(page.getByText('What is the indoor unit orientation?')).toBeVisible();
  // Further taps, felt while the step opened.
  await page.getByText('run system test').last().dispatchEvent('click');
  await page
    .getByLabel(/^More options/)
    .last()
    .dispatchEvent('click');
  await page.goBack();
  await expect(button(page, 'run system test')).toHaveCount(2);

  happen('courseChosen', { id: 'job-thermostat-2-2', course: 'unsupported' });
  await button(page, 'run system test').last().click();
  await expect(page.getByText('Equipment Not Supported')).toBeVisible();
  await road.picture('zoned-8-unsupported');
  await loseAnswerTo(page, 'deleteJobThermostat');
  await button(page, 'OK').click();
  await expect(button(page, 'run system test')).toHaveCount(1);
  expect(state.jobThermostats.get('job-thermostat-2-2')).toBeUndefined();

  happen('jobThermostatOffline', { id: 'job-thermostat-2-1' });
  await button(page, 'run system test').click();
  await button(page, 'Continue').click();
  await expect(page.getByText('Waiting to connect to cloud')).toBeVisible();
  await button(page, 'Cancel').click();
  state.jobs.remove('job-2');
  await button(page, 'Back').last().click();
  await expect(button(page, /Yupon St/)).toHaveCount(0);

  await button(page, /: 1204 Heights Blvd/).click();
  await (await settled(page, 'Delete Job')).click();
  await road.picture('zoned-9-delete');
  await button(page, 'Yes').click();
  await expect(button(page, /1204 Heights Blvd/)).toHaveCount(0);
});

test('a step goes on with its own thermostat after the notice of another job', async ({
  page,
  road,
  world,
}) => {
  const { state } = world.cloud;
  await road.open();
  await road.signIn();
  await openJobs(page);
  await page.getByText('1204 Heights Blvd').click();
  await button(page, 'run system test').click();
  await page.getByText('horizontal left').click();
  await button(page, 'Continue').click();
  await expect(button(page, 'Calculate')).toBeVisible();

  await openFaultNotice(page, world);
  await openNotice(page, { jobId: 'job-2' });
  await button(page, 'run system test').click();
  await page.getByText('vertical upflow').filter({ visible: true }).click();
  // Past the other job's tasks.
  for (const _ of [1, 2]) await button(page, 'Back').last().click();

  await button(page, 'Calculate').click();
  await page.getByLabel('total line set length:').fill('45');
  await button(page, 'Calculate').click();
  await page.getByLabel('How much weight did you add?').fill('18');
  await button(page, 'Continue').click();
  await button(page, 'Run Test').click();
  await expect(page.getByText('test running', { exact: true })).toBeVisible();
  expect(state.systemTests.all().filter(({ weight }) => weight === '18')).toMatchObject([
    { job_thermostat_id: 'job-thermostat-1-1', orientation: 'HORIZONTAL_LEFT' },
  ]);
});

test('the homeowner can be invited though "Back" is pressed and a notice opened while the job is completed', async ({
  page,
  road,
  world,
}) => {
  await road.open();
  await road.signIn();
  await openJobs(page);
  await page.getByText('1204 Heights Blvd').click();
  world.cloud.fault({ kind: 'delay', operation: 'completeJob', milliseconds: 3000 });
  await button(page, 'Complete Job').click();
  await button(page, 'Back').last().click();
  await page.getByRole('alertdialog').getByText('Cancel').click();
  await openNotice(page, { jobId: 'job-2' });
  await expect(page.getByRole('heading', { name: '3318 Yupon St' })).toBeVisible();
  await button(page, 'Back').last().click();
  await expect(button(page, 'Add to Portal')).toBeVisible();
});

test('a thermostat that a colleague has removed goes when it is touched', async ({ page, road, world }) => {
  await road.open();
  await road.signIn();
  await openJobs(page);
  await page.getByText('3318 Yupon St').click();
  const removed = page.getByText(/QRX_READY_ZONE2/);
  await expect(removed).toBeVisible();
  world.cloud.state.jobThermostats.remove('job-thermostat-2-2');
  await removed.click();
  await expect(removed).toBeHidden();
});

test('a wait can be left by the header', async ({ page, road, world }) => {
  await road.open();
  await road.signIn();
  world.cloud.fault({ kind: 'delay', operation: 'listJobs', milliseconds: 60_000 });
  await openJobs(page);
  await expect(page.getByText('loading jobs..')).toBeVisible();
  await button(page, 'Back').click();
  await expect(button(page, /^Cloud Commissioning/)).toBeVisible();
});
