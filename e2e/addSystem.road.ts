import type { Page } from '@playwright/test';
import { expect, test } from './road';

const next = (page: Page) => page.getByRole('button', { name: 'Next', exact: true }).click();

async function openWizard(page: Page, customer: string) {
  await page.getByRole('tab', { name: 'Customers' }).click();
  await page.getByRole('button', { name: customer }).click();
  await page.getByRole('button', { name: 'Add System' }).click();
}

test('a system at a new address, with a thermostat and equipment', async ({ page, road, world }) => {
  await road.open();
  await road.signIn();
  await openWizard(page, 'Amelia Hart');
  await expect(page.getByText('1204 Heights Blvd').last()).toBeVisible();
  await road.picture('wizard-location');

  await page.getByRole('button', { name: 'New Location' }).click();
  await page.getByLabel('Address line 1').pressSequentially('8 gree');
  await road.picture('wizard-address-search');
  await page.getByRole('button', { name: '8 Greenway Plaza' }).click();
  await expect(page.getByLabel('City')).toHaveValue('Houston');
  await page.getByLabel('Address line 2').fill('Suite 300');
  await road.picture('wizard-address');
  await next(page);

  await next(page);
  await expect(page.getByText('System Name is required.')).toBeVisible();
  await road.picture('wizard-name-missing');
  await page.getByLabel('System Name').fill('Server room');
  await next(page);

  await road.picture('wizard-thermostats-none');
  await page.getByRole('button', { name: 'Add Thermostat' }).click();
  await page.getByLabel('Thermostat ID').fill('AX-00-9001');
  await page.getByLabel('Serial Number').fill('T9001');
  await page.getByRole('button', { name: 'Add', exact: true }).last().click();
  await expect(page.getByText('AX-00-9001')).toBeVisible();
  await road.picture('wizard-thermostats');
  await next(page);

  await expect(page.getByText('KVHA36-Heat Pump')).toBeVisible();
  await road.picture('wizard-equipment');
  await page.getByRole('button', { name: 'Finalize System' }).click();
  await expect(page.getByText('System created successfully')).toBeVisible();
  await road.picture('wizard-created');

  const system = world.cloud.state.systems.all().find(({ name }) => name === 'Server room');
  expect(world.cloud.state.locations.get(system?.location_id ?? '')).toMatchObject({
    address_1: '8 Greenway Plaza',
    address_2: 'Suite 300',
    city: 'Houston',
  });
});
