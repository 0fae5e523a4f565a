/*
 * Plays the setting up of a thermostat by phone: joining it to WiFi, choosing equipment and
 * sending it a profile. The phone's network is a value on `world.thermostat.phone`, and blocking
 * the cloud's address imitates the loss of the internet that comes with leaving home. Tests switch
 * between the two as they go, then compare the screens with what the thermostat recorded in
 * `joined`, `datamap`, `misled` and `betrayed`. Location is granted before the app opens, except
 * in the test about its absence.
 */
import type { Locator, Page } from '@playwright/test';
import type { PhoneNetwork } from '../dev/thermostat';
import type { World } from '../dev/world';
import { openScreen } from './openScreen';
import { expect, test } from './road';

/** Takes the phone to another network. Only the home's leads to the internet. */
async function changeNetwork(page: Page, { cloud, thermostat }: World, to: 'thermostat' | 'home' | 'none') {
  thermostat.phone.network = to;
  // Without a handler given, this removes all blocks on the address. They would otherwise pile up
  // with each change, and going home would leave the cloud out of reach.
  await page.unroute(`${cloud.url}/**`);
  // Requests to the cloud alone are aborted. Tests that set `phone.network` directly skip this and
  // leave the cloud as reachable as it was.
  if (to !== 'home') await page.route(`${cloud.url}/**`, (route) => route.abort());
}

/**
 * Three presses lead to a tool: the tab, the device, then the tool itself. The tool comes as a
 * pattern, so a caller can match the start of its name.
 */
async function openTool(page: Page, tool: RegExp) {
  await page.getByRole('tab', { name: 'Tools' }).click();
  await page.getByRole('button', { name: 'Axo Lite Smart' }).click();
  await page.getByRole('button', { name: tool }).click();
}

/** Screens below the open one stay in the page. */
const shown = (locator: Locator) => locator.filter({ visible: true }).last();
/**
 * The exact name keeps "Continue" or "Connect" from also matching longer labels, and `shown` picks
 * the button of the open screen when hidden ones below share its name.
 */
const press = (page: Page, name: string) => shown(page.getByRole('button', { name, exact: true })).click();

test('a thermostat goes to the home network, past a lost connection and a wrong password', async ({
  page,
  context,
  road,
  world,
}) => {
  // The app needs the location to tell which network the phone is on; a test further down shows
  // what happens without it.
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

  // Pressed while the phone has not joined the thermostat, so the error is expected and the
  // instructions stay open for another try.
  await press(page, 'Continue');
  await expect(page.getByText('Thermostat connection error')).toBeVisible();
  await road.picture('setup-4-not-joined');
  await press(page, 'OK');

  await changeNetwork(page, world, 'thermostat');
  await press(page, 'Continue');
  await expect(page.getByRole('button', { name: /^Workshop/ })).toBeVisible();
  await page.waitForTimeout(500);
  // The phone joins the next thermostat by itself.
  world.thermostat.phone.network = 'neighbour';
  await road.picture('setup-5-networks');
  await page.getByRole('button', { name: /^Workshop/ }).click();
  // Five characters are refused before anything is sent. "hothouse" has eight, the least a WPA
  // passphrase may have, and gets past this check.
  await page.getByLabel('password', { exact: true }).fill('short');
  await press(page, 'Connect');
  await road.picture('setup-6-short-password');
  await press(page, 'OK');
  await page.getByLabel('password', { exact: true }).fill('hothouse');
  await road.picture('setup-7-password');
  // The phone is on the neighbour's network by now. The app has to ask for the right thermostat by
  // name instead of handing over the password.
  await press(page, 'Connect');
  await expect(page.getByText(/Join THERMOSTAT_4F2A/)).toBeVisible();
  await press(page, 'OK');
  // Set directly, as the cloud is already blocked since the last `changeNetwork`.
  world.thermostat.phone.network = 'thermostat';
  await press(page, 'Connect');
  await expect(page.getByText('WiFi Not Connected')).toBeVisible();
  expect(world.thermostat.joined).toBeUndefined();
  // The password must not travel between screens in the address, where the browser's history would
  // keep it.
  expect(page.url()).not.toContain('hothouse');
  await road.picture('setup-8-refused');
  await press(page, 'OK');
  // The refused password must still be in the field, so that it can be corrected rather than
  // retyped. The locator is looked up at each use and serves the second round too.
  const password = page.getByLabel('password', { exact: true });
  await expect(password).toHaveValue('hothouse');

  // The thermostat is gone before it has answered, and the phone is on another network.
  world.thermostat.behaviour.joinsWithoutAnswer = true;
  await password.fill('coolhouse');
  await press(page, 'Connect');
  await expect(page.getByText('The thermostat is joining the network...')).toBeVisible();
  await road.picture('setup-8-joining');
  // Going back while the thermostat is joining must not lose the thread: the question about its
  // connection still has to come.
  await page.goBack();
  await expect(page.getByText('WiFi not connected?')).toBeVisible();
  await road.picture('setup-9-look-at-thermostat');
  await press(page, 'Retry Connection to WiFi');
  // The retry goes through the whole path again, and the phone first has to be brought back to the
  // thermostat's network.
  await changeNetwork(page, world, 'thermostat');
  await press(page, 'OK');
  await press(page, 'Continue');
  await expect(page.getByText(/^Read all these steps/)).toBeVisible();
  await press(page, 'Continue');
  await page.getByRole('button', { name: /^Workshop/ }).click();
  await password.fill('coolhouse');
  // Holds the answer back for a second, so that the step back below falls in the middle of the
  // sending. The flow must still end in "Done".
  world.thermostat.behaviour.delay = 1_000;
  await press(page, 'Connect');
  await page.goBack();
  await press(page, 'Done');
  await expect(page.getByText('Select a device to configure:')).toBeVisible();
  // Compares what the thermostat took, not what the screen says. "coolhouse" must have replaced
  // the password refused before.
  expect(world.thermostat.joined).toEqual({ ap: 'Workshop', psk: 'coolhouse' });
  // Checked at the end, so it covers the attempt made in the neighbour's reach as well.
  expect(world.thermostat.betrayed).toEqual([]);
});

test('without the location the phone cannot tell its network, and the way on is shown', async ({
  page,
  road,
  world,
}) => {
  // No permission is granted before this, unlike in the other tests; that is the condition being
  // tested.
  await road.open();
  await road.signIn();
  await openTool(page, /^Setup WiFi/);
  await changeNetwork(page, world, 'thermostat');
  await press(page, 'OK');
  // The phone is on the right network already, but the app cannot know it and shows the
  // instructions as if it were not.
  await press(page, 'Continue');
  await expect(page.getByText(/^Read all these steps/)).toBeVisible();
  await press(page, 'Continue');
  await expect(page.getByText(/^Enable location service access/)).toBeVisible();
  await road.picture('setup-10-no-location');
  // Each of the three closes one layer, and the list of tools must be found again underneath.
  await press(page, 'Cancel');
  await press(page, 'Back');
  await press(page, 'Close');
  await expect(page.getByRole('button', { name: /^Setup WiFi/ })).toBeVisible();
});

test('a profile cut off half-way by a restart is sent again', async ({ page, context, road, world }) => {
  await context.grantPermissions(['geolocation']);
  await road.open();
  // The last of what the phone needs without the internet.
  const profiles = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('query GetSystemProfiles')),
  );
  // Signing in sets off the request for the profiles, so the wait above had to be in place first.
  await road.signIn();
  // `waitForResponse` resolves before the body is in. The cloud is cut off shortly after, and a
  // body broken off then would leave the phone without profiles.
  await (await profiles).finished();
  await openTool(page, /^Apply Profile/);
  await press(page, 'OK');
  await press(page, 'Continue');
  await changeNetwork(page, world, 'thermostat');
  await press(page, 'Continue');
  await expect(page.getByText('Select models:')).toBeVisible();
  await road.picture('setup-11-equipment');
  // `road.picture` can be handed on by itself, as it does not use `this`.
  await selectEquipment(page, road.picture);
  // From here on another thermostat is in reach, which the phone knows too.
  world.thermostat.phone.network = 'neighbour';
  await press(page, 'Continue');
  const profile = page.getByRole('button', { name: /^Works with/ }).first();
  await expect(profile).toBeVisible();
  await road.picture('setup-13-profiles');
  await profile.click();
  await expect(page.getByRole('button', { name: 'Send to Thermostat' })).toBeVisible();
  await road.picture('setup-14-settings');

  // Changes the network, sends, and waits for the expected message. The message stays open, so the
  // caller must close it before sending again. The cloud stays blocked throughout, as
  // `changeNetwork` is not involved.
  const sendTo = async (network: PhoneNetwork, outcome: string | RegExp) => {
    world.thermostat.phone.network = network;
    await press(page, 'Send to Thermostat');
    await expect(page.getByText(outcome)).toBeVisible();
  };
  await sendTo('neighbour', /Join THERMOSTAT_4F2A/);
  await press(page, 'OK');
  // The thermostat restarts during the write, so the profile is not complete. The app must report
  // the failure and let the same settings be sent again.
  world.thermostat.behaviour.restartsAtWrite = true;
  await sendTo('thermostat', 'Failed to upload profile');
  await road.picture('setup-15-cut-off');
  await press(page, 'OK');
  await sendTo('neighbour', /Join THERMOSTAT_4F2A/);
  await press(page, 'OK');
  // With no network at all the advice differs from the one given in a neighbour's reach, where
  // joining the named thermostat is asked for.
  await sendTo('none', 'Thermostat May Not Be In WiFi Access Point Mode.');
  await press(page, 'OK');
  // Placed before the phone returns, so it speaks for the attempts above: none may have reached
  // the wrong thermostat.
  expect(world.thermostat.misled).toEqual([]);
  await changeNetwork(page, world, 'thermostat');
  // Half a second of delay leaves time to go back while the profile is being sent. That must not
  // break off the sending, and the success has to be shown all the same.
  world.thermostat.behaviour.delay = 500;
  await press(page, 'Send to Thermostat');
  await page.goBack();
  await road.picture('setup-16-sending');
  await expect(page.getByText('Profile Successfully Applied')).toBeVisible();
  await road.picture('setup-17-applied');
  // Compares two values and leaves the rest of the settings open.
  expect(world.thermostat.datamap).toMatchObject({
    dealerName: 'Northwind Comfort',
    equipmentCommunication: 2,
  });
  // Back from the success leads on to the closing screen, not to the settings that were just sent.
  await page.goBack();
  await expect(page.getByText('System profile has been successfully sent')).toBeVisible();
  await road.picture('setup-18-complete');
  world.thermostat.phone.network = 'neighbour';
  await press(page, 'Continue');
  await expect(page.getByText(/Join THERMOSTAT_4F2A/)).toBeVisible();
  await road.picture('setup-19-next-thermostat');
  await press(page, 'OK');
  // The phone joins while the list of networks is open, and "Scan Again" must pick that up without
  // starting the flow anew.
  world.thermostat.phone.network = 'thermostat';
  await press(page, 'Scan Again');
  await expect(page.getByRole('button', { name: /^Workshop/ })).toBeVisible();
  await press(page, 'Close');
  await press(page, 'Skip Connection to WiFi');
  await expect(page.getByText('Select a device to configure:')).toBeVisible();
  // Skipping also sends the thermostat a message. It is polled for, as the screen can move on
  // before it arrives.
  await expect.poll(() => world.thermostat.joined).toEqual({ ap: '', psk: '' });
  expect(world.thermostat.betrayed).toEqual([]);
});

/**
 * Chooses the first model and its first option for the outdoor unit, then for the indoor one. It
 * must start with the equipment screen open and ends there, with both units chosen.
 */
async function selectEquipment(page: Page, picture?: (name: string) => Promise<void>) {
  for (const side of ['outdoor unit', 'indoor unit']) {
    await page.getByRole('combobox', { name: side }).click();
    // Model names are told from other buttons by their form: three or more capitals followed by a
    // digit, as in "KVHB36". Hidden lists are filtered out first.
    await page
      .getByRole('button', { name: /^[A-Z]{3,}\d+/ })
      .filter({ visible: true })
      .first()
      .click();
    // The first word of the side names the picture: "outdoor unit" gives `setup-12-outdoor`.
    // Without a `picture` function the step is passed over.
    await picture?.(`setup-12-${side.split(' ')[0]}`);
    await page.getByRole('radio').first().click();
    await press(page, 'Select');
  }
}

test('profiles that the phone never had are fetched on the way, and the equipment stays selected', async ({
  page,
  context,
  road,
  world,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await context.grantPermissions(['geolocation']);
  // Set before signing in, when the app fetches the profiles, so the phone goes to the thermostat
  // without them.
  const mend = world.cloud.fault({ kind: 'unreachable', operation: 'GetSystemProfiles' });
  await road.open();
  await road.signIn();
  await openTool(page, /^Apply Profile/);
  await press(page, 'OK');
  await press(page, 'Continue');
  await changeNetwork(page, world, 'thermostat');
  await press(page, 'Continue');
  await selectEquipment(page);
  await press(page, 'Continue');
  await expect(page.getByText('Profiles Not On This Phone Yet')).toBeVisible();
  await road.picture('setup-40-no-profiles');
  await press(page, 'OK');
  // Must come before the phone is home again, or the new request for the profiles would fail like
  // the first.
  mend();
  await changeNetwork(page, world, 'home');
  // Nothing is pressed here: the app notices by itself that the thermostat is out of reach, and
  // below that it is back. The profiles must arrive in between.
  await expect(page.getByText('Thermostat May Not Be In WiFi Access Point Mode.')).toBeVisible();
  await changeNetwork(page, world, 'thermostat');
  await expect(page.getByText('Thermostat May Not Be In WiFi Access Point Mode.')).toBeHidden();
  // One press is enough to reach the profiles. The equipment is not chosen a second time, so the
  // earlier choice must have survived the change of networks.
  await press(page, 'Continue');
  await expect(page.getByRole('button', { name: /Standard/ })).toBeVisible();
});

test('a joined thermostat is asked for its equipment, and takes a profile for it', async ({
  page,
  context,
  road,
  world,
}) => {
  await context.grantPermissions(['geolocation']);
  await road.open();
  await road.signIn();
  await openTool(page, /^Apply Profile/);
  // Set directly, so the cloud remains reachable in this test.
  world.thermostat.phone.network = 'thermostat';
  await press(page, 'OK');
  await openScreen(shown(page.getByText('Continue', { exact: true })), 'FindInstalledEquipments');
  await expect(page.getByText('Searching for equipment')).toBeVisible();
  await road.picture('setup-41-searching');
  // Written after the search has been seen running. The thermostat had nothing to report until
  // now, and "Wait" must go on asking until the model turns up.
  Object.assign(world.thermostat.datamap, {
    ctOutdoorUnitType: 6,
    ctOutdoorModelNoCharacter1_15: 'KVHB36',
    ctOutdoorSerialNoCharacter1_15: '2107',
  });
  await press(page, 'Wait');
  await expect(page.getByText('KVHB36')).toBeVisible();
  await road.picture('setup-42-found');
  await press(page, 'Continue');
  await page.getByRole('button', { name: /Current Profile/ }).click();
  // Serves as the place from which the wheels are opened and, later, as the setting whose change
  // is looked for in the thermostat.
  const largeFont = page.getByRole('switch', { name: 'use large font' });
  await openScreen(largeFont, 'ScrollablePicker', { setting: 'HumidityData/target humidity' });
  await turnHumidityWheels(page);
  await road.picture('setup-27-wheels');
  await press(page, 'Back');
  await largeFont.click();
  // The phone changes its network by itself.
  for (const network of ['home', 'neighbour'] as const) {
    world.thermostat.phone.network = network;
    // Going offline and online again makes the browser fire its events for a changed connection,
    // as a phone does when it switches networks. The pause below gives the app time to react.
    await context.setOffline(true);
    await context.setOffline(false);
    await page.waitForTimeout(1000);
    // Neither the home network nor the neighbour's will do; both must lead to the request to join
    // the named thermostat.
    await press(page, 'Send to Thermostat');
    await expect(page.getByText(/Join THERMOSTAT_4F2A/)).toBeVisible();
    await road.picture('setup-43-not-joined');
    await press(page, 'OK');
  }
  expect(world.thermostat.misled).toEqual([]);
  world.thermostat.phone.network = 'thermostat';
  await press(page, 'Send to Thermostat');
  await expect(page.getByText('Profile Successfully Applied')).toBeVisible();
  await road.picture('setup-43-sent');
  // The switch turned on earlier must have reached the thermostat, through two refused attempts
  // and the visit to the wheels.
  expect(world.thermostat.datamap).toMatchObject({ ctFontSize: true });
  await press(page, 'OK');
  await press(page, 'Back to Tools');
  await expect(page.getByRole('tab', { name: 'Dashboard', selected: true })).toBeVisible();
  expect(world.thermostat.joined).toEqual({ ap: '', psk: '' });
});

/**
 * Tests that the two wheels keep their distance. The minimum is set to 30%, then the maximum is
 * scrolled to 35%; that would leave 5 points, so the minimum must give way to 25%, 10 points
 * below.
 */
async function turnHumidityWheels(page: Page) {
  const maximum = page.getByRole('slider', { name: 'maximum humidity' });
  const minimum = page.getByRole('slider', { name: 'minimum humidity' });
  await page.getByText('30%').click();
  await expect(minimum).toHaveAttribute('aria-valuetext', '30%');
  // Wheel events go to whatever lies under the mouse, so it must be over the maximum first.
  await maximum.hover();
  await page.mouse.wheel(0, -1000);
  await expect(maximum).toHaveAttribute('aria-valuetext', '35%');
  await expect(minimum).toHaveAttribute('aria-valuetext', '25%');
}

test('screens that no control opens', async ({ page, context, road, world }) => {
  await context.grantPermissions(['geolocation']);
  await road.open();
  await road.signIn();
  await page.getByRole('tab', { name: 'Tools' }).click();
  await expect(page.getByText('Select a device to configure:')).toBeVisible();
  // The anchor from which the screens below are opened by name.
  const tools = page.getByText('Select a device to configure:');
  await changeNetwork(page, world, 'thermostat');
  // Takes back the block `changeNetwork` has just laid: the phone is with the thermostat, yet the
  // cloud can be reached.
  await page.unroute(`${world.cloud.url}/**`);

  await openScreen(tools, 'GettingStartedScreen');
  await expect(page.getByText('Getting Started')).toBeVisible();
  await road.picture('setup-20-getting-started');

  await openScreen(tools, 'ConnectToWifi');
  await page.getByRole('button', { name: /^Network/ }).click();
  await page.getByRole('button', { name: /^Workshop/ }).click();
  await page.getByLabel('password', { exact: true }).fill('hothouse');
  await road.picture('setup-21-network-password');
  // Here the password is kept for later and not sent at once. The thermostat hears of it when
  // "Connect Thermostat to WiFi" is pressed.
  await press(page, 'Save');
  await expect(page.getByText('WiFi configured')).toBeVisible();
  await road.picture('setup-22-network-chosen');
  expect(page.url()).not.toContain('hothouse');
  await press(page, 'next');
  await page.getByRole('button', { name: 'Review Settings' }).click();
  await page.waitForTimeout(500);
  await road.picture('setup-23-review');
  await press(page, 'done');
  // `picture` does not wait for the screen to finish changing, so a fixed pause does.
  await page.waitForTimeout(2000);
  await road.picture('setup-24-finalise');
  // "hothouse" is the wrong password for this network, so the attempt must fail without the
  // thermostat joining anything.
  await press(page, 'Connect Thermostat to WiFi');
  await expect(page.getByText('WiFi Not Connected')).toBeVisible();
  expect(world.thermostat.joined).toBeUndefined();
  await press(page, 'OK');
  await expect(page.getByText('Select a home wifi network:')).toBeVisible();
  await page.getByRole('button', { name: /^Network/ }).click();
  await page.getByRole('button', { name: /^Workshop/ }).click();
  // After the failure the user chooses the network again, and the password typed before must be
  // filled in.
  await expect(page.getByLabel('password', { exact: true })).toHaveValue('hothouse');
  await road.picture('setup-25-choose-again');
  // Both screens are closed, so the next one opens from the list of tools again.
  await press(page, 'Back');
  await press(page, 'cancel');

  await openScreen(tools, 'SelectHomeWifi');
  await page.getByRole('button', { name: /^Corner Cafe/ }).click();
  // No password is typed for this network: the way leads straight from the choice to "Connect".
  await press(page, 'Continue');
  await road.picture('setup-26-open-network');
  await press(page, 'Connect');
  await press(page, 'Back to Tools');
  expect(world.thermostat.joined).toEqual({ ap: 'Corner Cafe', psk: '' });

  for (const [index, name] of [
    'SelectAddThermostatType',
    'ThermostatAddWays',
    'UpdateThermostatFirmware',
    'ThermostatSerialNumberHelp',
    'ThermostatAddWaysHalvern',
    'AccessingAdvancedFeatures',
  ].entries()) {
    // The screens are opened one after another without closing the last, so several "help"
    // headings can be in the page and `shown` takes the topmost. The index numbers the pictures,
    // from `setup-30-SelectAddThermostatType` to `setup-35-AccessingAdvancedFeatures`.
    await openScreen(tools, 'ModalStackNavigator', { inModal: true, screen: name });
    await expect(shown(page.getByRole('heading', { name: 'help' }))).toBeVisible();
    await road.picture(`setup-3${index}-${name}`);
  }
});
