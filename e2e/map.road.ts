import type { Page } from '@playwright/test';
import { expect, test } from './road';

const openMap = (page: Page) => page.getByRole('tab', { name: 'Locations' }).click();
const pin = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const groups = (page: Page) => page.getByRole('button', { name: /^\d+ locations$/ });

const markers = (page: Page) => page.locator('canvas ~ [role=button]');

/** The map has come to rest when its markers stand still. */
async function rest(page: Page) {
  let before: string | undefined;
  await expect
    .poll(
      async () => {
        const now = await markers(page).evaluateAll((all) =>
          all.map((each) => (each as HTMLElement).style.transform).join(),
        );
        const isSame = now === before;
        before = now;
        return isSame;
      },
      { intervals: [300] },
    )
    .toBe(true);
}

test('from a group of pins to a system and back', async ({ page, context, road, world: { cloud } }) => {
  // Two flats of one house, which no map can draw apart.
  const [flat, neighbour] = cloud.state.locations.all().filter(({ city }) => city === 'Katy');
  const { latitude, longitude, address_1 } = flat!;
  cloud.state.locations.update(flat!.id, { address_2: 'Apartment 4' });
  cloud.state.locations.update(neighbour!.id, { latitude, longitude, address_1, address_2: 'Apartment 5' });

  await road.open();
  await road.signIn();
  await openMap(page);
  await pin(page, '4 locations').click();
  await rest(page);
  await road.picture('map-group');

  await pin(page, '2 locations').click();
  await expect(page.getByRole('heading', { name: '2 locations' })).toBeVisible();
  await road.picture('map-one-spot');
  await page.getByRole('button', { name: /Apartment 4/ }).click();
  await road.picture('map-card');
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Get Directions' })).toBeHidden();
  await pin(page, '2 locations').click();
  await page.getByRole('button', { name: /Apartment 4/ }).click();

  await context.route('https://www.google.com/**', (route) => route.fulfill({ body: '' }));
  const [directions] = await Promise.all([
    context.waitForEvent('page'),
    page.getByRole('button', { name: 'Get Directions' }).click(),
  ]);
  expect(decodeURIComponent(directions.url())).toContain(`destination=${latitude},${longitude}`);
  await directions.close();

  await page.getByRole('button', { name: 'Main floor' }).click();
  await expect(page.getByRole('heading', { name: 'Main floor' })).toBeVisible();
  await road.picture('map-system');
  const back = page.getByRole('button', { name: 'Back', exact: true });
  await back.last().click();
  await expect(page.getByText('Assigned Techs')).toBeVisible();
  await back.last().click();
  await expect(page.getByRole('tab', { name: 'Active Customers' })).toBeVisible();
  await openMap(page);
  await expect(page.getByRole('heading', { name: 'Locations' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Get Directions' })).toBeHidden();
  await road.picture('map-again');
});

test('an empty, a failed and an offline map', async ({ page, context, road, world: { cloud } }) => {
  const slow = cloud.fault({ kind: 'delay', operation: 'getLocations', milliseconds: 4000 });
  await road.open();
  await road.signIn();
  await openMap(page);
  await expect(page.getByText('Loading...')).toBeVisible();
  await page.waitForTimeout(1000);
  await road.picture('map-loading');
  await expect(groups(page)).not.toHaveCount(0);
  slow();

  await context.setOffline(true);
  await page.getByRole('tab', { name: 'Dashboard' }).click();
  await openMap(page);
  await expect(page.getByText('Please make sure you have a stable internet connection')).toBeVisible();
  await expect(groups(page)).not.toHaveCount(0);
  await road.picture('map-offline');
  await context.setOffline(false);
  await expect(page.getByText('Please make sure you have a stable internet connection')).toBeHidden();

  const mend = cloud.fault({
    kind: 'error',
    operation: 'getLocations',
    message: 'The map is being repaired.',
  });
  await page.getByRole('tab', { name: 'Dashboard' }).click();
  await openMap(page);
  await expect(page.getByText('The map is being repaired.')).toBeVisible();
  await road.picture('map-failed');
  mend();
  cloud.state.locations.all().forEach(({ id }) => cloud.state.locations.remove(id));
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(groups(page)).toHaveCount(0);
  await road.picture('map-empty');
});

test('five thousand locations move under the finger', async ({ page, road, world }) => {
  world.cloud.seedCustomers(5_000);
  await page.setViewportSize({ width: 360, height: 640 });
  await road.open({ brand: 'Orvik' });
  await road.signIn('orvik.owner@northwind.example');
  await openMap(page);
  await expect(groups(page)).not.toHaveCount(0);
  await rest(page);
  await road.picture('map-large');

  const galveston = page.getByRole('button', { name: '719 locations' });
  const before = await galveston.boundingBox();
  await page.mouse.move(200, 500);
  await page.mouse.down();
  await page.mouse.move(180, 480);
  await page.mouse.move(120, 380, { steps: 10 });
  await page.mouse.up();
  await rest(page);
  const after = await galveston.boundingBox();
  expect(after!.x - before!.x).toBeCloseTo(-80, 0);
  expect(after!.y - before!.y).toBeCloseTo(-120, 0);

  await galveston.click();
  await rest(page);
  await road.picture('map-large-near');
  // Thousands of markers would not move with the finger.
  expect(await markers(page).count()).toBeLessThan(200);
  await page.mouse.move(180, 300);
  await page.mouse.wheel(0, 2_100);
  await expect(page.getByRole('button', { name: /^\d{4} locations$/ })).toHaveCount(1);
  await rest(page);
  await road.picture('map-large-far');
});
