import type { Page } from '@playwright/test';
import type { PartialDatamap } from '../src/datamap';
import { openCustomer } from './customers';
import { openScreen } from './openScreen';
import { expect, test } from './road';

const id = 'thermostat-1-1-1';

const thermostat = (page: Page) => page.frameLocator('iframe[title="Thermostat"]');
const inside = (page: Page, name: string | RegExp) => thermostat(page).getByRole('button', { name });
const radio = (page: Page, name: string) => thermostat(page).getByRole('radio', { name, exact: true });

async function openThermostat(page: Page) {
  await openCustomer(page, 'Amelia Hart');
  await page
    .getByRole('button', { name: /^Main floor/ })
    .last()
    .click();
  await page.getByRole('button', { name: /Main floor.*°/ }).click();
}

test('a thermostat is used through the cloud', async ({ page, road, world }) => {
  const { cloud } = world;
  const stored = () => cloud.state.thermostats.get(id)?.datamap as PartialDatamap;
  cloud.state.thermostats.update(id, { access_level: 'Full' });
  cloud.happen('thermostatChanged', { id, datamap: { mode: 3, hspHome: 20, cspHome: 24, units: 1 } });
  await road.open();
  await road.signIn();
  await openThermostat(page);
  await expect(thermostat(page).getByText('20.0°')).toBeVisible();
  const hasTypeface = () => document.fonts.check('20px App');
  await expect.poll(() => thermostat(page).locator('body').evaluate(hasTypeface)).toBe(true);
  await road.picture('remote-1-standard');

  // The thermostat takes its time, and the next press counts from the one before all the same.
  cloud.state.thermostats.update(id, { echoTime: 10_000 });
  const warmer = inside(page, 'Heat to: warmer');
  for (let press = 0; press < 3; press += 1) await warmer.click();
  await page.waitForTimeout(5_000);
  expect(stored().hspHome).toBe(20);
  await warmer.click();
  await expect(thermostat(page).getByText('22.0°', { exact: true }).last()).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: /Main floor.*°/ }).click();
  await expect(thermostat(page).getByText('22.0°', { exact: true }).last()).toBeVisible();
  expect(stored().hspHome).not.toBe(22);
  await expect.poll(() => stored().hspHome, { timeout: 20_000 }).toBe(22);
  cloud.state.thermostats.update(id, { echoTime: 0 });

  // The house answers, and somebody turns the thermostat by hand.
  cloud.happen('thermostatChanged', { id, datamap: { tempIndoor: 19, equipmentStatus: 3 } });
  await expect(thermostat(page).getByText('Heating')).toBeVisible();
  await road.picture('remote-2-heating');

  await inside(page, /^Schedule/).click();
  await road.picture('remote-3-schedule');
  await radio(page, 'Follow the schedule').click();
  await expect(inside(page, 'Schedule On')).toBeVisible();

  await page.getByRole('button', { name: 'Enter Setup' }).click();
  await expect(thermostat(page).getByText('Deadband')).toBeVisible();
  await road.picture('remote-4-setup');
  await inside(page, /^Deadband/).click();
  await road.picture('remote-5-deadband');
  await radio(page, '3°C').click();
  await expect.poll(() => stored().tempDeltaMin).toBe(3);
  await page.getByRole('button', { name: 'Exit Setup' }).click();

  const mend = cloud.fault({ kind: 'unreachable', operation: 'updateThermostatSettings' });
  await radio(page, 'Off').click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(radio(page, 'Auto')).toBeChecked();
  await road.picture('remote-6-refused');
  mend();

  // The access ends, and no word of it arrives.
  cloud.state.thermostats.update(id, { access_level: 'View' });
  await radio(page, 'Off').click();
  await expect(page.getByText('You can view this thermostat.')).toBeVisible();
  await expect(radio(page, 'Auto')).toBeChecked();
});

test('without a network a thermostat is old and cannot be changed, until it is read again', async ({
  page,
  context,
  road,
  world,
}) => {
  const { cloud } = world;
  cloud.state.thermostats.update(id, { access_level: 'Full' });
  await road.open();
  await road.signIn();
  await openThermostat(page);
  await expect(radio(page, 'Off')).toBeEnabled();
  await context.setOffline(true);
  await expect(page.getByText('What it shows may be old.')).toBeVisible();
  await expect(page.getByText('You can view and edit this thermostat.')).toBeHidden();
  await expect(radio(page, 'Off')).toBeDisabled();
  await road.picture('remote-16-old');
  cloud.happen('thermostatChanged', { id, datamap: { mode: 0 } });
  await context.setOffline(false);
  await expect(page.getByText('You can view and edit this thermostat.')).toBeVisible();
  await expect(radio(page, 'Off')).toBeChecked();
});

test('a thermostat that may only be looked at, and ones that may not', async ({ page, road, world }) => {
  const { cloud } = world;
  await page.setViewportSize({ width: 360, height: 640 });
  // Names at the top of the list are on the screen at once.
  cloud.state.thermostats.update(id, { access_level: 'View' });
  await road.open();
  await road.signIn();
  await openThermostat(page);
  await expect(radio(page, 'Off')).toBeDisabled();
  await road.picture('remote-7-view');
  await page.getByRole('button', { name: 'Enter Setup' }).click();
  await expect(inside(page, /^Deadband/)).toBeDisabled();
  await road.picture('remote-8-view-setup');
  cloud.happen('accessChanged', { id, access_level: 'Noaccess' });
  await expect(page.getByText('You have no access to this thermostat.')).toBeVisible();
  await road.picture('remote-9-no-access');
  cloud.happen('thermostatOffline', { id });
  await expect(page.getByText('This thermostat cannot be reached.')).toBeVisible();
  await road.picture('remote-10-offline');
  cloud.happen('accessChanged', { id, access_level: 'Full' });
  cloud.happen('thermostatOnline', { id });
  await expect(inside(page, /^Fan/)).toBeEnabled();
  await road.picture('remote-11-small');
});

test("a job's thermostat is used, and one on its own network", async ({ page, context, road, world }) => {
  const job = () =>
    JSON.parse(world.cloud.state.jobThermostats.get('job-thermostat-1-1')?.datamap ?? '') as PartialDatamap;
  await context.grantPermissions(['geolocation']);
  await road.open();
  await road.signIn('installer@northwind.example');
  await page.getByRole('tab', { name: 'Tools' }).click();
  await page.getByRole('button', { name: 'Axo+ Smart' }).click();
  await page.getByRole('button', { name: /^Cloud Commissioning/ }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByText('1204 Heights Blvd').click();
  await page
    .getByRole('button', { name: /^Touch \|/ })
    .first()
    .click();
  await expect(thermostat(page).getByText('Deadband')).toBeVisible();
  await road.picture('remote-12-job-setup');
  await page.getByRole('button', { name: 'Exit Setup' }).click();
  await expect(page.getByRole('button', { name: 'Enter Setup' })).toBeVisible();
  await expect.poll(() => job().commissionStatus).toBe(1);
  await radio(page, 'Cool').click();
  await expect.poll(() => job().mode).toBe(2);
  await road.picture('remote-13-job');
  const mend = world.cloud.fault({ kind: 'unreachable', operation: 'updateThermostatDatamap' });
  await radio(page, 'Heat').click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(radio(page, 'Cool')).toBeChecked();
  mend();

  Object.assign(world.thermostat.datamap, { commissionStatus: 1, modeLimit: 1, mode: 1 });
  await page.getByRole('button', { name: 'Close' }).click();
  await openScreen(page.getByText('Select a device to configure:'), 'FinalizeSetup');
  await page.getByRole('button', { name: 'Review Settings' }).click();
  await expect(page.getByText('Loading....')).toBeVisible();
  // The phone joins the thermostat by itself.
  world.thermostat.phone.network = 'thermostat';
  await expect(inside(page, 'Heat to: warmer')).toBeVisible();
  await road.picture('remote-14-review');
  // A sheet that has only just opened takes no touches, and its web page can't tell.
  await expect(async () => {
    await radio(page, 'Off').click();
    await expect(radio(page, 'Off')).toBeChecked({ timeout: 500 });
  }).toPass();
  await expect.poll(() => world.thermostat.datamap.mode).toBe(0);

  world.thermostat.phone.network = 'home';
  await radio(page, 'Heat').click();
  await expect(page.getByText('Error setting the property')).toBeVisible();
  await expect(radio(page, 'Off')).toBeChecked();
  await road.picture('remote-15-out-of-reach');
});
