import type { Page } from '@playwright/test';
import sharp from 'sharp';
import { readSheet } from 'read-excel-file/node';
import { openCustomer } from './customers';
import { expect, test } from './road';

const openChart = async (page: Page) => {
  await openCustomer(page, 'Amelia Hart');
  await page
    .getByRole('button', { name: /^Main floor/ })
    .last()
    .click();
  await page.getByRole('button', { name: 'View performance chart' }).click();
  await expect(page.getByRole('heading', { name: 'Performance Chart' })).toBeVisible();
};

/** A sheet's rows can be pressed once they have risen. */
const choose = async (page: Page, from: string, option: string) => {
  await page.getByLabel(from, { exact: true }).click();
  await page.waitForTimeout(400);
  await page.getByText(option, { exact: true }).last().click();
  await page.waitForTimeout(400);
};

const cursor = (page: Page) => page.getByTestId('chart-cursor');

/** Leaves the finger, here the mouse, on the chart. */
const pointAt = async (page: Page, place: number) => {
  const { x, y, width } = (await cursor(page).boundingBox())!;
  await page.mouse.move(x + width / 2, y + 100);
  await page.mouse.down();
  await page.mouse.move(x + 48 + (width - 64) * place, y + 100, { steps: 5 });
};

test('a week with an outage is moved, read and exported', async ({ page, road }) => {
  await road.open();
  await road.signIn();
  await openChart(page);
  await expect(cursor(page)).toBeVisible();
  await road.picture('chart-day');

  await choose(page, 'Time range', '1 week');
  await expect(cursor(page)).toBeVisible();
  await road.picture('chart-week');
  await pointAt(page, 0.4);
  const reading = page.getByTestId('chart-reading');
  await expect(reading.getByText(/^\d+ °F Indoor Temp$/)).toBeVisible();
  const choice = await page.getByLabel('Chart', { exact: true }).boundingBox();
  expect((await reading.boundingBox())!.y).toBeGreaterThanOrEqual(choice!.y + choice!.height);
  await road.picture('chart-cursor');
  await page.mouse.up();
  await expect(reading.getByText(/^\d+ °F Indoor Temp$/)).toBeHidden();

  const newer = page.getByRole('button', { name: 'Newer' });
  await expect(newer).toBeDisabled();
  await page.getByRole('button', { name: 'Older' }).click();
  await expect(newer).toBeEnabled();
  await expect(cursor(page)).toBeVisible();
  await road.picture('chart-older');
  await newer.click();
  await expect(cursor(page)).toBeVisible();

  for (const [metric, picture] of [
    ['Humidity', 'chart-humidity'],
    ['Heat/Cool Demand', 'chart-demand'],
    ['Airflow', 'chart-airflow'],
  ] as const) {
    await choose(page, 'Chart', metric);
    await expect(cursor(page)).toBeVisible();
    await pointAt(page, 0.2);
    await road.picture(picture);
    await page.mouse.up();
  }

  await page.getByRole('button', { name: 'Chart actions' }).click();
  await page.waitForTimeout(500);
  await road.picture('chart-actions');
  const spreadsheet = page.waitForEvent('download');
  await page.getByText('Download Excel File', { exact: true }).click();
  const file = await spreadsheet;
  expect(file.suggestedFilename()).toMatch(/^Amelia-Hart-Main floor-Airflow-week-[\d-]+ to [\d-]+\.xlsx$/);
  const rows = await readSheet(await file.path());
  expect(rows[0]).toContain('Air Handler Indoor Airflow (CFM)');

  await page.getByRole('button', { name: 'Chart actions' }).click();
  await page.waitForTimeout(500);
  const picture = page.waitForEvent('download');
  await page.getByText('Download Picture', { exact: true }).click();
  await (await picture).saveAs('e2e/pictures/chart-exported.png');
  expect((await sharp('e2e/pictures/chart-exported.png').metadata()).width).toBe(414);
});

test('a chart fills a phone or a tablet on its side, and shows the day that the calendar is asked for', async ({
  page,
  road,
}) => {
  await road.open();
  await road.signIn();
  await openChart(page);
  await page.getByRole('button', { name: 'Older' }).click();
  await page.getByRole('button', { name: 'Older' }).click();
  const date = page.getByRole('button', { name: /\w+ \d\d$/ });
  const shown = await date.textContent();
  await date.click();
  await page.waitForTimeout(400);
  await road.picture('chart-calendar');
  await page.getByRole('button', { name: 'Previous month' }).click();
  await page.getByRole('button', { name: / 28, / }).click();
  await expect(date).toHaveText(/ 28$/);
  await expect(date).not.toHaveText(shown ?? '');

  await page.getByRole('button', { name: 'Expand' }).click();
  await page.setViewportSize({ width: 736, height: 414 });
  await expect(cursor(page)).toBeVisible();
  await pointAt(page, 0.5);
  await road.picture('chart-full');
  await page.mouse.up();
  await page.setViewportSize({ width: 640, height: 360 });
  await road.picture('chart-full-small');
  await page.setViewportSize({ width: 1180, height: 820 });
  await expect.poll(async () => (await cursor(page).boundingBox())?.height).toBeGreaterThan(500);
  await road.picture('chart-full-tablet');
  await page.getByRole('button', { name: 'Shrink' }).click();
  await expect(page.getByRole('heading', { name: 'Performance Chart' })).toBeVisible();
});

test('on a small phone without readings, without luck and without a network', async ({
  page,
  road,
  context,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await road.open();
  await road.signIn();
  let answer = () => {};
  const answered = new Promise<void>((resolve) => (answer = resolve));
  const headers = { 'access-control-allow-origin': '*' };
  await page.route('**/performance-chart', async (route) => {
    if (route.request().method() !== 'POST') return route.continue();
    await answered;
    await route.fulfill({ json: { success: true, data: [] }, headers });
  });
  await openChart(page);
  await page.waitForTimeout(500);
  await road.picture('chart-loading');
  answer();
  await expect(page.getByText('No data is available')).toBeVisible();
  await road.picture('chart-empty');

  await page.unroute('**/performance-chart');
  await page.route('**/performance-chart', (route) => route.fulfill({ status: 500, json: {}, headers }), {
    times: 1,
  });
  await choose(page, 'Chart', 'Heat/Cool Demand');
  await expect(page.getByText('Unexpected Error Occurred!')).toBeVisible();
  await road.picture('chart-failed');
  await page.getByText('Refresh Data').click();
  await expect(cursor(page)).toBeVisible();
  await road.picture('chart-small');

  await context.setOffline(true);
  await page.getByRole('button', { name: 'Older' }).click();
  await expect(page.getByText(/Please make sure you have a stable internet connection/)).toBeVisible();
  await road.picture('chart-offline');
  await context.setOffline(false);
  await expect(cursor(page)).toBeVisible();
});
