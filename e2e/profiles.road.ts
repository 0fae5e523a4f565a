import type { Locator, Page } from '@playwright/test';
import { openFaultNotice, openNotice } from './jobs';
import { expect, test } from './road';

/** Screens below the open one stay in the page. */
const shown = (locator: Locator) => locator.filter({ visible: true }).last();
const button = (page: Page, name: string | RegExp) => shown(page.getByRole('button', { name }));
const option = (page: Page, name: string) => shown(page.getByRole('radio', { name, exact: true }));
const back = (page: Page) => button(page, 'Back').click();

async function openLibrary(page: Page, device = 'Axo+ Smart') {
  await page.getByRole('tab', { name: 'Tools' }).click();
  await page.getByRole('button', { name: device }).click();
  await page.getByRole('button', { name: /^System Profiles/ }).click();
}

async function edit(page: Page, name: string) {
  await shown(page.getByRole('search')).fill(name);
  await page.getByRole('button', { name: `More options: ${name}`, exact: true }).click();
  // The sheet takes no touch while it rises.
  await page.getByText('Edit Profile').click({ delay: 400 });
  await expect(page.getByText('edit profile', { exact: true })).toBeVisible();
}

async function openSetting(page: Page, name: string) {
  await shown(page.getByRole('search')).fill(name);
  await button(page, new RegExp(`^${name}`)).click();
}

const saved = (page: Page) => expect(page.getByText('system profiles', { exact: true })).toBeVisible();

for (const [size, viewport] of Object.entries({
  '': { width: 414, height: 736 },
  '-small': { width: 360, height: 640 },
})) {
  test(`a stored profile is changed with every kind of editor${size}`, async ({ page, road, world }) => {
    await page.setViewportSize(viewport);
    await road.open();
    await road.signIn();
    await page.getByRole('tab', { name: 'Tools' }).click();
    await expect(page.getByText('Select a device to configure:')).toBeVisible();
    await road.picture(`tools${size}`);
    await page.getByRole('button', { name: 'Axo+ Smart' }).click();
    await road.picture(`tools-menu${size}`);
    await page.getByRole('button', { name: /^System Profiles/ }).click();
    await expect(page.getByText('Bungalow, quiet nights', { exact: true })).toBeVisible();
    await road.picture(`profiles${size}`);
    await edit(page, 'Bungalow, quiet nights');
    await road.picture(`profile-settings${size}`);

    await openSetting(page, 'language');
    await option(page, 'français').click();
    await road.picture(`profile-list${size}`);
    await back(page);

    await openSetting(page, 'min/max setpoints');
    await button(page, /^maximum setpoints/).click();
    await option(page, '80°F').click();
    await road.picture(`profile-two-lists${size}`);
    await button(page, 'Close').click();
    await back(page);

    await openSetting(page, 'supplemental heat lockout');
    await option(page, '70°F').click();
    await back(page);
    await openSetting(page, 'supplemental heat lockout');
    await expect(option(page, '70°F')).toBeInViewport();
    await expect(page.getByText(/won't run above this outdoor temperature/)).toBeInViewport();
    await road.picture(`profile-lockout${size}`);
    await back(page);

    await openSetting(page, 'device name');
    await option(page, 'other').click();
    await shown(page.getByPlaceholder('Name')).fill('Attic');
    await road.picture(`profile-device-name${size}`);
    await back(page);

    await openSetting(page, 'backup defrost heat');
    await option(page, 'below temperature').click();
    await option(page, '40°F').click();
    await road.picture(`profile-defrost${size}`);
    await back(page);

    const search = shown(page.getByRole('search'));
    await search.fill('large font');
    await page.getByRole('switch', { name: 'use large font' }).click();
    await search.fill('on a schedule');
    await option(page, 'on a schedule').click();
    await openSetting(page, 'schedule');
    await shown(page.getByText('7', { exact: true })).click();
    await expect(page.getByRole('slider', { name: 'to, hour' })).toHaveAttribute('aria-valuetext', '7');
    await road.picture(`profile-schedule${size}`);
    // What was touched counts, also while the wheels still turn.
    await shown(page.getByText('9', { exact: true })).click();
    await shown(page.getByText('AM', { exact: true })).click();
    await back(page);
    await search.fill('');

    await button(page, 'Continue').click();
    await shown(page.getByPlaceholder('Description')).fill('For the house by the lake');
    await road.picture(`profile-name${size}`);
    await button(page, /^Save$/).click();
    await saved(page);
    await expect(page.getByText('Profile updated successfully!')).toBeVisible();
    await road.picture(`profile-saved${size}`);

    await edit(page, 'Bungalow, quiet nights');
    const rows = {
      'device name': 'Attic',
      language: 'français',
      'min/max setpoints': '50°F/80°F',
      'backup defrost heat': '40°F',
      schedule: '9:00 AM',
    };
    for (const [name, value] of Object.entries(rows)) {
      await shown(page.getByRole('search')).fill(name);
      await expect(button(page, new RegExp(`^${name}`))).toContainText(value);
    }
    await shown(page.getByRole('search')).fill('large font');
    await expect(page.getByRole('switch', { name: 'use large font' })).toBeChecked();
    const inCloud = world.cloud.state.systemProfiles
      .all()
      .find(({ description }) => description === 'For the house by the lake');
    expect(JSON.parse(inCloud?.settings ?? '{}')).toMatchObject({ deviceNameCustom: 'Attic' });
  });
}

test('a new profile made without a network reaches the cloud once it is back', async ({
  page,
  road,
  world,
  context,
}) => {
  await road.open();
  // A phone has the code of every screen; a browser fetches it quietly.
  const code = Promise.all(
    [/AddSystemProfile/, /NameSaveProfile/, /\/screens-/].map((part) => page.waitForResponse(part)),
  );
  const equipment = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('query GetEquipmentSettings')),
  );
  await road.signIn();
  await openLibrary(page);
  await expect(page.getByText('Bungalow, quiet nights', { exact: true })).toBeVisible();
  await Promise.all([code, (await equipment).finished()]);
  await context.setOffline(true);
  await button(page, 'Add').click();
  await road.picture('new-profile');
  await page.getByRole('combobox', { name: 'outdoor unit' }).click();
  const search = shown(page.getByRole('search'));
  await search.fill('k');
  const unit = (model: string) => page.getByRole('radio', { name: model });
  await unit('KVHA18').hover();
  await page.mouse.wheel(0, 3_000);
  await expect(unit('KVHA18')).not.toBeInViewport();
  await search.fill('kv');
  await expect(unit('KVHA18')).toBeInViewport();
  await search.fill('KVHA36');
  await page.getByRole('radio', { name: 'KVHA36' }).click();
  await road.picture('new-profile-family');
  await button(page, 'Select').click();
  await page.getByRole('combobox', { name: 'indoor unit' }).click();
  await shown(page.getByRole('radio')).click();
  await button(page, 'Select').click();
  await button(page, 'Continue').click();
  await expect(page.getByText('New Profile', { exact: true })).toBeVisible();
  await road.picture('new-profile-settings');
  await button(page, 'Continue').click();

  const name = shown(page.getByPlaceholder('Name'));
  await name.fill('Cabin');
  await back(page);
  await expect(shown(page.getByText('Cabin', { exact: true }))).toBeVisible();
  await button(page, 'Continue').click();
  await road.picture('new-profile-name');
  await button(page, 'Save').dblclick();
  await saved(page);
  await expect(page.getByText('Cabin', { exact: true })).toHaveCount(1);

  await edit(page, 'Cabin');
  await button(page, 'Continue').click();
  await shown(page.getByPlaceholder('Name')).fill('Cabin in the woods');
  await button(page, /^Save$/).click();
  await saved(page);
  await road.picture('new-profile-waiting');

  const sent = () =>
    world.cloud.state.systemProfiles.all().filter(({ name: each }) => each.startsWith('Cabin'));
  expect(sent()).toEqual([]);
  await context.setOffline(false);
  await expect
    .poll(sent, { timeout: 60_000 })
    .toMatchObject([{ name: 'Cabin in the woods', type: 'custom' }]);
  await expect(page.getByText('Cabin in the woods', { exact: true })).toHaveCount(1);
});

test('a change that the cloud refuses or never answers waits on the phone', async ({ page, road, world }) => {
  await road.open();
  await road.signIn();
  await openLibrary(page);
  await edit(page, 'Loft, quiet nights');
  await button(page, 'Continue').click();
  world.cloud.fault({ kind: 'error', operation: 'updateSystemProfile', once: true, message: 'Out of order' });
  await shown(page.getByPlaceholder('Name')).fill('Loft one');
  await button(page, /^Save$/).click();
  await saved(page);
  await expect(page.getByText('Loft one', { exact: true })).toBeVisible();
  const names = () => world.cloud.state.systemProfiles.all().map(({ name }) => name);
  await expect.poll(names).toContain('Loft one');

  await edit(page, 'Loft one');
  await button(page, 'Continue').click();
  const heal = world.cloud.fault({ kind: 'unreachable' });
  await shown(page.getByPlaceholder('Name')).fill('Loft two');
  await button(page, /^Save$/).click();
  await expect(page.getByText('Loft two', { exact: true })).toBeVisible();
  await road.picture('profile-connection-lost');
  expect(names()).not.toContain('Loft two');
  heal();
  await back(page);
  await page.getByRole('button', { name: /^System Profiles/ }).click();
  await expect.poll(names).toContain('Loft two');
});

test('what two tabs have changed without the cloud is kept, and sent by the one that stays', async ({
  page,
  road,
  world,
  context,
}) => {
  const heal = world.cloud.fault({ kind: 'unreachable', operation: 'updateSystemProfile' });
  await road.open();
  await road.signIn();
  await openLibrary(page);
  const second = await context.newPage();
  await second.goto(new URL('/', page.url()).href);
  await second.getByRole('button', { name: 'Sign in' }).click();
  await openLibrary(second);
  for (const [tab, before, after] of [
    [page, 'Loft, quiet nights', 'Loft of the first'],
    [second, 'Bungalow, quiet nights', 'Bungalow of the second'],
  ] as const) {
    await edit(tab, before);
    await button(tab, 'Continue').click();
    await shown(tab.getByPlaceholder('Name')).fill(after);
    await button(tab, /^Save$/).click();
    await expect(tab.getByText(after, { exact: true })).toBeVisible();
  }
  await second.close();
  heal();
  await page.reload();
  await expect
    .poll(() => world.cloud.state.systemProfiles.all().map(({ name }) => name))
    .toEqual(expect.arrayContaining(['Loft of the first', 'Bungalow of the second']));
});

test('a copy of a profile for ductless equipment, and a new one', async ({ page, road, world }) => {
  await road.open();
  await road.signIn();
  await openLibrary(page, 'Axo Lite Smart');
  await shown(page.getByRole('search')).fill('standard');
  await expect(page.getByText('Standard', { exact: true })).toBeVisible();
  await road.picture('ductless-profiles');
  const stored = world.cloud.state.systemProfiles
    .all()
    .find((each) => each.thermostat_protocol_id === 'protocol-r33' && each.type === 'custom');
  const name = stored?.name ?? '';
  await edit(page, name);
  await page.getByRole('switch', { name: 'use light bar' }).click();
  await button(page, 'Continue').click();
  await button(page, 'Save As...').click();
  await road.picture('ductless-copy');
  await button(page, 'Save').click();
  await saved(page);
  const named = (wanted: string) =>
    world.cloud.state.systemProfiles.all().filter((each) => each.name === wanted);
  await expect.poll(() => named(`${name} (1)`)).toHaveLength(1);
  expect(named(name)).toEqual([stored]);

  await button(page, 'Add').click();
  await page.getByRole('combobox', { name: 'outdoor unit' }).click();
  await shown(page.getByRole('radio')).click();
  await button(page, 'Select').click();
  await page.getByRole('combobox', { name: 'indoor unit' }).click();
  await shown(page.getByRole('radio')).click();
  await button(page, 'Select').click();
  await button(page, 'Continue').click();
  await road.picture('ductless-settings');
  await button(page, 'Continue').click();
  await button(page, 'Save').click();
  await saved(page);
  await expect.poll(() => named('New Profile')).toHaveLength(1);
});

test('a thermostat of a job gets the settings for its climate, changed and kept as a profile', async ({
  page,
  context,
  road,
  world,
}) => {
  await road.open();
  await road.signIn('installer@northwind.example');
  await expect(page.getByText('Select a device to configure:')).toBeVisible();
  await openNotice(page, { jobId: 'job-1' });
  await button(page, 'apply system profile').click();
  const isFound = page.getByText('find installed equipment');
  await expect(isFound).toBeVisible();
  await button(page, 'Continue').click();

  await expect(page.getByText('Current Profile', { exact: true })).toBeVisible();
  await context.setOffline(true);
  await page.waitForTimeout(500);
  await expect(page.getByText(/Failed to fetch/)).toBeHidden();
  await context.setOffline(false);
  await road.picture('apply-profile');
  await button(page, /Climate Optimized/).click();
  await page.getByRole('switch', { name: 'use large font' }).click();
  await road.picture('apply-profile-settings');
  const heal = world.cloud.fault({ kind: 'unreachable', operation: 'updateThermostatDatamap' });
  await button(page, 'Send to Thermostat').click();
  await expect(page.getByText('Profile Upload Failed')).toBeVisible();
  await road.picture('apply-profile-failed');
  heal();
  await page.goBack();
  await expect(page.getByText('Profile Upload Failed')).toBeHidden();
  world.cloud.fault({ kind: 'delay', operation: 'updateThermostatDatamap', once: true, milliseconds: 1_000 });
  await button(page, 'Send to Thermostat').click();
  await page.goBack();
  await expect(page.getByText('Profile Successfully Applied')).toBeVisible();
  await road.picture('apply-profile-done');
  await button(page, 'Save').click();
  await shown(page.getByPlaceholder('Name')).fill('Heights');
  // The answer comes while the user is at another job.
  world.cloud.fault({ kind: 'delay', operation: 'updateThermostatDatamap', once: true, milliseconds: 3_000 });
  const sent = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('updateThermostatDatamap')),
  );
  await button(page, 'Save').click();
  await openNotice(page, { jobId: 'job-2' });
  const otherJob = page.getByText('3318 Yupon St').filter({ visible: true });
  await expect(otherJob).toBeVisible();
  await (await sent).finished();
  await page.waitForTimeout(500);
  await expect(otherJob).toBeVisible();
  await back(page);
  await expect(
    shown(page.getByText('Tasks', { exact: true }).or(page.getByText('1204 Heights Blvd'))),
  ).toBeVisible();
  await road.picture('apply-profile-tasks');
  await expect
    .poll(() => world.cloud.state.systemProfiles.all().filter(({ name }) => name === 'Heights'))
    .toHaveLength(1);
});

test('a job that is opened in between takes no settings of a profile', async ({ page, road, world }) => {
  const { state } = world.cloud;
  const [job] = state.jobs.all();
  const sent: string[] = [];
  page.on('request', (request) => {
    const body = request.postData() ?? '';
    if (/updateThermostatDatamap|verifyThermostatStatus/.test(body)) sent.push(body);
  });
  await road.open();
  await road.signIn();
  await openLibrary(page);
  await edit(page, 'Bungalow, quiet nights');
  await page.getByRole('switch', { name: 'use large font' }).click();

  await openFaultNotice(page, world);
  await openNotice(page, { jobId: job?.id });
  await expect(shown(page.getByText(job?.address_1 ?? ''))).toBeVisible();
  await back(page);
  await back(page);
  await button(page, 'Continue').click();
  await expect(shown(page.getByPlaceholder('Name'))).toHaveValue('Bungalow, quiet nights');
  await button(page, /^Save$/).click();
  await saved(page);
  expect(sent).toEqual([]);
});
