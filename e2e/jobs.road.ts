import { button, openJobs } from './jobs';
import { expect, test } from './road';

test('a job at a new address, moved to another one and deleted', async ({ page, road, world }) => {
  const { state } = world.cloud;
  const addresses = () => state.jobs.all().map(({ address_1 }) => address_1);
  await road.open();
  await road.signIn('installer@northwind.example');
  await openJobs(page);
  await expect(button(page, /^December|1204 Heights Blvd/).first()).toBeVisible();
  await road.picture('jobs-1-list');

  await button(page, 'Add').click();
  await expect(button(page, 'Continue')).toBeDisabled();
  await page.getByLabel('address').pressSequentially('8 gree');
  await button(page, /8 Greenway Plaza/).click();
  await expect(page.getByLabel('city')).toHaveValue('Houston');
  await road.picture('jobs-2-address');

  // The cloud makes the job, but the phone never hears of it.
  await page.route('**/graphql', async (route) => {
    if (!route.request().postData()?.includes('createJob')) return route.fallback();
    await route.fetch();
    await route.abort();
  });
  await button(page, 'Continue').dblclick();
  await expect(page.getByText('Tasks', { exact: true })).toBeVisible();
  expect(addresses().filter((address) => address === '8 Greenway Plaza')).toHaveLength(1);
  await road.picture('jobs-3-tasks');
  await page.goBack();

  await button(page, /: 8 Greenway Plaza/).click();
  await road.picture('jobs-4-options');
  await page.getByText('Edit Job').click();
  await expect(page.getByLabel('zip code')).toHaveValue('77008');
  await page.getByLabel('address').fill('2929 Buffalo Speedway');
  await button(page, 'Save').click();
  await expect(button(page, /: 2929 Buffalo Speedway/)).toBeVisible();

  await button(page, /: 2929 Buffalo Speedway/).click();
  await page.getByText('Delete Job').click();
  await expect(page.getByText('Are you sure you want to delete this job?')).toBeVisible();
  await expect(page.getByText('View Tasks')).toBeHidden();
  await road.picture('jobs-5-delete');
  await button(page, 'Yes').click();
  await expect(button(page, /: 2929 Buffalo Speedway/)).toBeHidden();
  expect(addresses()).toHaveLength(3);
});

test('the reports read, the job completed and its homeowner invited', async ({ page, road, world }) => {
  world.cloud.state.jobs.update('job-3', { status: { id: 'step-pending', name: 'pending', priority: 1 } });
  await road.open();
  await road.signIn('installer@northwind.example');
  await openJobs(page);
  await page.getByText('905 Cottage Oak Ln').click();
  await button(page, 'View report').click();
  await expect(page.getByText('1 of 3')).toBeVisible();
  await button(page, 'Next page').click();
  await road.picture('jobs-6-report');
  await button(page, 'Homeowner').click();
  await expect(page.getByText('1 of 1')).toBeVisible();
  const shared = page.waitForEvent('download');
  await button(page, 'Share Report').click();
  expect((await shared).suggestedFilename()).toBe('Homeowner_Report_905 Cottage Oak Ln.pdf');
  await page.goBack();

  await button(page, 'Complete Job').click();
  await button(page, 'Add to Portal').click();
  await road.picture('jobs-7-missing');
  await page.getByLabel('First name').fill('Ada');
  await page.getByLabel('Last name').fill('Dean');
  await page.getByLabel('Email', { exact: true }).fill('ada.dean@home.example');
  await road.picture('jobs-8-invitation');
  await button(page, 'Add to Portal').dblclick();
  await expect(page.getByText('My jobs')).toBeVisible();
  const { state } = world.cloud;
  expect(state.jobs.get('job-3')?.status.name).toBe('completed');
  expect(state.invitations.where('email', 'ada.dean@home.example')).toHaveLength(1);
});
