import type { Page } from '@playwright/test';
import type { World } from '../dev/world';
import { expect, test } from './road';

/** Takes the phone to another network. Only the home's leads to the internet. */
async function changeNetwork(page: Page, { cloud, thermostat }: World, to: 'thermostat' | 'home' | 'none') {
  thermostat.phone.network = to;
  await page.unroute(`${cloud.url}/**`);
  if (to !== 'home') await page.route(`${cloud.url}/**`, (route) => route.abort());
}

async function openTool(page: Page, tool: RegExp) {
  await page.getByRole('tab', { name: 'Tools' }).click();
  await page.getByRole('button', { name: 'Axo Lite Smart' }).click();
  await page.getByRole('button', { name: tool }).click();
}

const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();

test('a thermostat goes to the home network, past a lost connection and a wrong password', async ({
  page,
  context,
  road,
  world,
}) => {
  await context.grantPermissions(['geolocation']);
  await road.open();
  await road.signIn();
  await openTool(page, /^Setup WiFi/);
  await expect(page.getByText('For best connection to thermostat')).toBeVisible();
  await road.picture('setup-1-tip');
  await press(page, 'OK');
  await road.picture('setup-2-thermostat');
  await press(page, 'Continue');
  await road.picture('setup-3-instructions');

  await press(page, 'Continue');
  await expect(page.getByText('Thermostat connection error')).toBeVisible();
  await road.picture('setup-4-not-joined');
  await press(page, 'OK');

  await changeNetwork(page, world, 'thermostat');
  await press(page, 'Continue');
  await expect(page.getByRole('button', { name: /^Workshop/ })).toBeVisible();
  await page.waitForTimeout(500);
  await road.picture('setup-5-networks');
  await page.getByRole('button', { name: /^Workshop/ }).click();
  await page.getByLabel('password', { exact: true }).fill('short');
  await press(page, 'Connect');
  await road.picture('setup-6-short-password');
  await press(page, 'OK');
  await page.getByLabel('password', { exact: true }).fill('hothouse');
  await road.picture('setup-7-password');
  await press(page, 'Connect');
  await page.waitForTimeout(300);
  await road.picture('setup-8-joining');

  await expect(page.getByText('WiFi not connected?')).toBeVisible();
  expect(world.thermostat.joined).toBeUndefined();
  expect(page.url()).not.toContain('hothouse');
  await road.picture('setup-9-look-at-thermostat');
  await press(page, 'Retry Connection to WiFi');
  await press(page, 'OK');
  await press(page, 'Continue');
  await press(page, 'Continue');
  await page.getByRole('button', { name: /^Workshop/ }).click();
  await page.getByLabel('password', { exact: true }).fill('coolhouse');
  await press(page, 'Connect');
  await press(page, 'Done');
  await expect(page.getByText('Select a device to configure:')).toBeVisible();
  expect(world.thermostat.joined).toEqual({ ap: 'Workshop', psk: 'coolhouse' });
});
