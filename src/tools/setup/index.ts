import type { ComponentType } from 'react';
import { lazyScreen } from '@/components/common/navigation/lazyScreen';
import { Routes } from '@/constants/routes';
import { withOfflineData } from '@/profiles/withOfflineData';

const { ThermostatSetup, HalvernInstaller, WifiConfigure } = Routes;
const screens = () => import('./screens');

/** What slides up over the Tools tab and over the Customers tab. */
export const ThermostatSetupModal = withOfflineData(
  lazyScreen(screens, 'ModalStackNavigator') as ComponentType<object>,
);

/** The routes of the set-up on site within the Tools tab. */
export const setupScreens = {
  [ThermostatSetup.GettingStarted]: lazyScreen(screens, 'GettingStartedScreen'),
  [ThermostatSetup.ConnectToThermostatHotspot]: lazyScreen(screens, 'ConnectToThermostatHotspot'),
  [ThermostatSetup.ConnectInstructions]: lazyScreen(screens, 'ConnectInstructions'),
  [ThermostatSetup.UploadSystemProfile]: lazyScreen(screens, 'UploadSystemProfile'),
  [ThermostatSetup.EditSystemProfile]: lazyScreen(screens, 'EditSystemProfile'),
  [ThermostatSetup.ProfileUploadComplete]: lazyScreen(screens, 'ProfileUploadComplete'),
  [ThermostatSetup.ConnectToWifi]: lazyScreen(screens, 'ConnectToWifi'),
  [ThermostatSetup.FinalizeSetup]: lazyScreen(screens, 'FinalizeSetup'),
  [WifiConfigure.SelectHomeWifi]: lazyScreen(screens, 'SelectHomeWifi'),
  [WifiConfigure.NetworkConnected]: lazyScreen(screens, 'NetworkConnected'),
  [WifiConfigure.FinalizeStep]: lazyScreen(screens, 'FinalizeStep'),
  [HalvernInstaller.ProfileApplied]: lazyScreen(screens, 'ProfileApplied'),
} as Record<string, ComponentType<object>>;
