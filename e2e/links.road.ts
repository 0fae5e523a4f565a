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
    'Alert History': ['FaultHistory?SystemId=system-1-1-1&customerId=customer-1'],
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
