import type { Locator, Page } from '@playwright/test';
import path from 'node:path';
import { openCustomer } from './customers';
import { expect, test } from './road';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const next = (page: Page) => button(page, 'Next').click();

async function scan(page: Page, label: 'thermostat' | 'furnace') {
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose a picture of the label').click();
  await (await chooser).setFiles(path.join(__dirname, 'labels', `${label}.jpg`));
}

/** As a finger does it: Playwright's own has no touch that moves. */
async function swipeLeft(page: Page, row: Locator) {
  const { x, y } = (await row.boundingBox())!;
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: x + 100, y });
  for (const way of [20, 40, 60, 80]) await touch('touchMove', { x: x + 100 - way, y });
  await touch('touchEnd');
}

test('a system at a new address, with thermostats and equipment from their labels', async ({
  page,
  road,
  world,
}) => {
  await road.open();
  await road.signIn();
  await openCustomer(page, 'Amelia Hart');
  await button(page, 'Add System').click();
  await expect(page.getByRole('radio', { name: '1204 Heights Blvd' })).toBeVisible();
  await road.picture('wizard-location');

  await button(page, 'New Location').click();
  await page.getByLabel('Address line 1').pressSequentially('8 gree');
  const place = page.getByRole('button', { name: '8 Greenway Plaza' });
  await expect(place).toBeVisible();
  await road.picture('wizard-address-search');
  // The browser's back does what "Back" does, and keeps what was typed.
  await page.goBack();
  await expect(page.getByRole('radio', { name: '1204 Heights Blvd' })).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Leave without saving?')).toBeVisible();
  await road.picture('wizard-leave');
  await button(page, 'Cancel').click();
  await button(page, 'New Location').click();
  await page.getByLabel('Address line 1').fill('8 green');
  await place.click();
  await expect(page.getByLabel('City')).toHaveValue('Houston');
  await page.getByLabel('Address line 2').fill('Suite 300');
  await road.picture('wizard-address');
  await next(page);

  await next(page);
  await expect(page.getByText('System Name is required.')).toBeVisible();
  await road.picture('wizard-name-missing');
  await page.getByLabel('System Name').fill('Server room');
  // The second click must not pass the next step.
  await button(page, 'Next').dblclick();
  await expect(page.getByText('None Selected')).toBeVisible();
  await road.picture('wizard-thermostats-none');

  await button(page, 'Add Thermostat').click();
  await expect(page.getByText('Axo Lite Smart Thermostat')).toBeVisible();
  await button(page, 'Add').click();
  await expect(page.getByText('Thermostat ID is required.')).toBeVisible();
  await road.picture('wizard-thermostat-errors');
  await button(page, 'Scan Label').click();
  await road.picture('wizard-scanner');
  await scan(page, 'furnace');
  await expect(page.getByText('No valid segments found on QR code')).toBeVisible();
  await road.picture('wizard-scanner-refused');
  await button(page, 'Ok').click();
  await scan(page, 'thermostat');
  await expect(page.getByLabel('Thermostat ID')).toHaveValue('QRX204518');
  await expect(page.getByLabel('Serial Number')).toHaveValue('T20451800731');
  await road.picture('wizard-thermostat-scanned');
  await button(page, 'Add').click();
  await expect(page.getByText('QRX204518')).toBeVisible();

  await button(page, 'Add Thermostat').click();
  await page.getByLabel('Thermostat ID').fill('QRX204518');
  await page.getByLabel('Serial Number').fill('T1');
  await button(page, 'Add').click();
  await expect(page.getByText('Thermostat with this ID already exists!')).toBeVisible();
  await page.getByLabel('Thermostat ID').fill('QRX204519');
  const mend = world.cloud.fault({ kind: 'error', operation: 'getThermostatInformation' });
  await button(page, 'Add').click();
  await expect(page.getByText('Something failed in the cloud.')).toBeVisible();
  await road.picture('wizard-thermostat-failed');
  mend();
  await button(page, 'Add').click();
  await expect(page.getByText('QRX204519')).toBeVisible();
  await road.picture('wizard-thermostats');
  await next(page);

  await expect(page.getByText('KVHA36-Heat Pump')).toHaveCount(2);
  await road.picture('wizard-equipment');
  await button(page, 'Add Equipment').click();
  await button(page, 'Add').click();
  await expect(page.getByText('Model is required.')).toBeVisible();
  await road.picture('wizard-equipment-form');
  await page.getByRole('combobox').click();
  await page.getByRole('search').last().fill('furn fgb6');
  await expect(page.getByText('KVHA36', { exact: true })).toBeHidden();
  await road.picture('wizard-equipment-models');
  await page.getByText('KFGB60').click();
  await button(page, 'Scan Label').click();
  await scan(page, 'furnace');
  await expect(page.getByLabel('Serial Number')).toHaveValue('F7730042216');
  await road.picture('wizard-equipment-scanned');
  await button(page, 'Add').click();
  await expect(page.getByText('KFGB60-Furnace')).toBeVisible();
  await swipeLeft(page, page.getByText('KFGB60-Furnace'));
  await expect(page.getByText('Delete', { exact: true }).last()).toBeInViewport({ ratio: 1 });
  await road.picture('wizard-equipment-swiped');

  await button(page, 'Finalize System').click();
  await expect(page.getByText('System created successfully')).toBeVisible();
  await road.picture('wizard-created');

  const { systems, locations, thermostats, equipment } = world.cloud.state;
  const [system] = systems.where('name', 'Server room');
  expect(locations.get(system?.location_id ?? '')).toMatchObject({
    address_1: '8 Greenway Plaza',
    address_2: 'Suite 300',
    city: 'Houston',
  });
  expect(thermostats.where('system_id', system?.id ?? '')).toHaveLength(2);
  expect(equipment.where('system_id', system?.id ?? '')).toHaveLength(5);
});
