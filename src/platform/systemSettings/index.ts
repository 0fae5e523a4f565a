import { Linking, Platform } from 'react-native';

export type SettingsPage = 'wifi' | 'location' | 'app';

const iosAddresses = { wifi: 'App-Prefs:WiFi', location: 'App-Prefs:Privacy&path=LOCATION' };
const androidIntents = {
  wifi: 'android.settings.WIFI_SETTINGS',
  location: 'android.settings.LOCATION_SOURCE_SETTINGS',
};

/** Opens a page of the phone's settings; "app" is the app's own. */
export async function openSystemSettings(page: SettingsPage): Promise<void> {
  if (page === 'app') await Linking.openSettings();
  else if (Platform.OS === 'ios') await Linking.openURL(iosAddresses[page]);
  else await Linking.sendIntent(androidIntents[page]);
}
