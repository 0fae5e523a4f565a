import { choose, inDialog, openSystem } from './customers';
import { expect, test } from './road';

const jobs = 'CloudCommissioningJobsNavigator';

/** Addresses of every tab's screens, with the heading that each leads to. */
const addresses = {
  Dashboard: { Dashboard: ['', 'Dashboard', 'LearnMore'] },
  Customers: {
    Customers: [
      '',
      'CustomerListing',
      'CustomerDetail?title=Call+900-5555',
      'SystemDetail?currentSystem=[object+Object]',
      'ThermostatDetail',
      'FaultHistory',
      'FaultDetails',
      'ModalStackNavigator/PasswordConnect?wifiAp=Home&secure=true',
      'CustomerInformation',
      'DealerInformation',
      'EquipmentInformation',
      'Notes?systemId=system-1&reportType=Homeowner',
      'Nowhere',
    ],
    'Amelia Hart': ['CustomerDetail?id=customer-1&title=Call+900-5555'],
    'Main floor': ['SystemDetail?currentSystem=system-1-1-1&customerId=customer-1'],
    'Alert History': ['FaultHistory?SystemId=system-1-1-1'],
  },
  Locations: { Locations: ['', 'Locations'] },
  ToolsScreen: {
    'Select a device to configure:': [
      '',
      'ToolsMenuScreen',
      'SystemProfiles',
      'AddSystemProfile',
      'NameSaveProfile',
      'Settings',
      'SystemProfileSetting?title=edit+profile',
      'SelectSetting?setting=1',
      'QuietMode',
      'GettingStartedScreen',
      'ConnectToThermostatHotspot',
      'UploadSystemProfile',
      'EditSystemProfile',
      'FinalizeSetup',
      'FindInstalledEquipments',
      'ApplySystemProfile',
      'ProfileApplied',
      'ModalStackNavigator/NetworkList',
      'LearnMore',
    ],
    'job list': [
      jobs,
      `${jobs}/JobTasks?address_1=Call+900-5555`,
      `${jobs}/RemoteControl?thermostatId=1`,
      `${jobs}/RunSystemTest`,
    ],
  },
  Settings: {
    Settings: ['', 'Settings', 'FaqDetailScreen?item=[object+Object]'],
    dashboard: ['CustomizeDashboard'],
    customers: ['CustomizeCustomerListing'],
    locations: ['CustomizeLocationDisplayScreen'],
    'account profile': ['Profile'],
    help: ['HelpScreen'],
    News: ['NewsScreen'],
    'Why does a system show “Offline”?': ['FaqDetailScreen?id=faq-2'],
  },
};

for (const [tab, screens] of Object.entries(addresses)) {
  test(`every address of ${tab} opens a screen to go on from`, async ({ page, road }) => {
    test.slow();
    await road.open();
    await road.signIn();
    await expect(page.getByRole('tab').first()).toBeVisible();
    const home = new URL(page.url()).origin;
    for (const [heading, paths] of Object.entries(screens)) {
      for (const path of paths) {
        await page.goto(`${home}/${tab}/${path}`);
        await expect
          .soft(page.getByRole('heading', { name: heading, exact: true }), path)
          .toBeVisible({ timeout: 8000 });
        await expect.soft(page.getByText('900-5555'), path).toHaveCount(0);
      }
      await page.reload();
      await expect.soft(page.getByRole('heading', { name: heading, exact: true }), 'reloaded').toBeVisible();
    }
  });
}

test('a double tap goes back once, and forward never to a report that was given up', async ({
  page,
  road,
}) => {
  await road.open();
  await road.signIn();
  await openSystem(page, 'Amelia Hart', 'Main floor');
  await page.getByRole('button', { name: 'View History' }).click();
  await expect(page.getByRole('heading', { name: 'Alert History' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().dblclick();
  await expect(page.getByRole('heading', { name: 'Alert History' })).toBeHidden();
  await page.waitForTimeout(500);
  await expect(page.getByRole('heading', { name: 'Main floor' })).toBeVisible();
  await choose(page, 'Homeowner Report', 'Generate Report');
  const step = page.getByRole('heading', { name: /Customer Information$/ });
  await expect(step).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await inDialog(page, 'Ok').click();
  await expect(step).toBeHidden();
  await page.goForward();
  await page.waitForTimeout(500);
  await expect(step).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Main floor' })).toBeVisible();
});
