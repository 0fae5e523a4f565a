import type { Page } from '@playwright/test';
import { button, openJobs } from './jobs';
import { expect, test } from './road';

const openJob = (page: Page) =>
  button(page, /1204 Heights Blvd/)
    .first()
    .click();

test('a system test that fails and is repeated, and the charge verified', async ({ page, road, world }) => {
  const { clock, state, happen } = world.cloud;
  const pass = (seconds: number) => clock.advance(seconds * 1000);
  /** At the design's size, and on a small phone. */
  const pictures = async (name: string) => {
    await road.picture(`tests-${name}`);
    await page.setViewportSize({ width: 360, height: 640 });
    await road.picture(`tests-${name}-small`);
    await page.setViewportSize({ width: 414, height: 736 });
  };
  clock.run(0);
  happen('courseChosen', { id: 'job-thermostat-1-1', course: 'ready fails' });
  await road.open();
  await road.signIn('installer@northwind.example');
  await openJobs(page);
  await openJob(page);

  await button(page, 'run system test').click();
  await expect(button(page, 'Continue')).toBeDisabled();
  await page.getByText('horizontal left').click();
  await pictures('1-orientation');
  await button(page, 'Continue').click();
  await pictures('2-instructions');
  await button(page, 'Calculate').click();
  const length = page.getByLabel('total line set length:');
  await length.pressSequentially('101');
  await expect(page.getByText('Length can not exceed 100 feet')).toBeVisible();
  await pictures('3-line-set');
  await length.fill('45');
  await page.getByRole('combobox', { name: 'suction line diameter:' }).click();
  const wide = page.getByRole('radio', { name: '1-1/8 inches' });
  await expect(wide).toBeInViewport({ ratio: 1 });
  await road.picture('tests-4-diameters');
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
  await pictures('5-weight');
  await button(page, 'Continue').click();
  await pictures('6-run');
  await button(page, 'Run Test').dblclick();
  await expect(page.getByText('test running', { exact: true })).toBeVisible();
  await pictures('7-running');
  expect(state.systemTests.where('job_thermostat_id', 'job-thermostat-1-1')).toMatchObject([
    { total_line_set: '40', suction_diameter: '1-1/8', weight: '18', orientation: 'HORIZONTAL_LEFT' },
  ]);

  // The battery dies, and the test is taken up where it stands.
  await page.reload();
  await openJob(page);
  await button(page, 'system test running').click();
  await expect(page.getByText('test running', { exact: true })).toBeVisible();
  pass(45);
  await expect(page.getByText('System test is failed with error.')).toBeVisible();
  await pictures('8-failed');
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
  await button(page, 'Continue').click();

  happen('courseChosen', { id: 'job-thermostat-1-1', course: 'ready' });
  await button(page, 'verify charge').click();
  await expect(page.getByText('-3 oz.')).toBeVisible();
  await expect(page.getByText('loading...')).toBeHidden();
  await pictures('9-charge');
  await button(page, 'Verify').dblclick();
  await expect(page.getByText('running for 0 minutes (max 120 min.)')).toBeVisible();
  await pictures('10-charge-started');
  expect(state.verifyCharges.where('job_thermostat_id', 'job-thermostat-1-1')).toHaveLength(1);
  pass(18);
  await expect(page.getByText('do not add refrigerant')).toBeVisible();
  await pictures('11-charge-running');
  await button(page, 'help').click();
  await pictures('12-help');
  pass(3);
  await page.goBack();
  await expect(page.getByText('8.6ºF')).toBeVisible();
  await button(page, 'Stop Verification').click();
  await pictures('13-stop');
  await button(page, 'No').click();

  await page.reload();
  await openJob(page);
  await button(page, 'verifying charge').click();
  await expect(button(page, 'Continue')).toBeDisabled();
  pass(12);
  await expect(page.getByText('charge is stable')).toBeVisible();
  await expect(page.getByText('Generating Report')).toBeVisible();
  await pictures('14-report');
  await button(page, 'Continue').last().click();
  await pictures('15-settled');
  await button(page, 'Continue').dblclick();
  await expect(page.getByText('charge verified')).toBeVisible();
  await road.picture('tests-16-verified');
  expect(state.verifyCharges.all().at(-1)?.status.name).toBe('completed');
});
