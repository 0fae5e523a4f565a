import type { Page } from '@playwright/test';
import path from 'node:path';
import { expect, test } from './road';

const label = (name: string) => path.join(__dirname, 'labels', `${name}.jpg`);
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

async function scan(page: Page, picture: string) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose a picture of the label').click();
  await (await chooser).setFiles(label(picture));
}

test('a new system gets its thermostats and equipment from their labels', async ({ page, road, world }) => {
  await road.open();
  await road.signIn();
  await page.getByRole('tab', { name: 'Customers', exact: true }).click();
  await page.getByText('Amelia Hart').click();
  await button(page, 'Add System').click();
  await page.getByText('1204 Heights Blvd').last().click();
  await button(page, 'Next').click();
  await page.getByLabel('System Name').fill('Cellar');
  await button(page, 'Next').click();
  await road.picture('wizard-thermostats-empty');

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
  await road.picture('wizard-thermostat-listed');
  await page.getByLabel('Thermostat ID').fill('QRX204519');
  const mend = world.cloud.fault({ kind: 'error', operation: 'getThermostatInformation' });
  await button(page, 'Add').click();
  await expect(page.getByText('Something failed in the cloud.')).toBeVisible();
  await road.picture('wizard-thermostat-failed');
  mend();
  await button(page, 'Add').click();
  await expect(page.getByText('QRX204519')).toBeVisible();
  await road.picture('wizard-thermostats');

  await button(page, 'Next').click();
  await road.picture('wizard-equipment');
  await button(page, 'Add Equipment').click();
  await button(page, 'Add').click();
  await road.picture('wizard-equipment-form');
  await page.getByRole('combobox').click();
  await page.getByRole('search').last().fill('fgb6');
  await page.getByText('KFGB60').click();
  await road.picture('wizard-equipment-models');
  await button(page, 'Back').click();
  await button(page, 'Scan Label').click();
  await scan(page, 'furnace');
  await expect(page.getByLabel('Serial Number')).toHaveValue('F7730042216');
  await road.picture('wizard-equipment-scanned');
  await button(page, 'Add').click();
  await expect(page.getByText('KFGB60-Furnace')).toBeVisible();

  await button(page, 'Finalize System').click();
  await expect(page.getByText('System created successfully')).toBeVisible();
  const [system] = world.cloud.state.systems.where('name', 'Cellar');
  expect(world.cloud.state.thermostats.where('system_id', system?.id ?? '')).toHaveLength(2);
  expect(world.cloud.state.equipment.where('system_id', system?.id ?? '')).toHaveLength(5);
});
