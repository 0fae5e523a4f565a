import { Platform } from 'react-native';
import WifiManager from 'react-native-wifi-reborn';
import type { Wifi } from './types';

export type * from './types';

export const wifi: Wifi = {
  currentName: () => WifiManager.getCurrentWifiSSID(),
  isEnabled: () => WifiManager.isEnabled(),
  async leave() {
    if (Platform.OS === 'android') return WifiManager.disconnect();
    // iOS only forgets the network, and says nothing about when it leaves it.
    await WifiManager.disconnectFromSSID(await WifiManager.getCurrentWifiSSID());
    return false;
  },
  join: (ssid, password) =>
    WifiManager.connectToProtectedWifiSSID({ ssid, password, isWEP: false, isHidden: false }),
  joinByPrefix: (prefix, password) => WifiManager.connectToProtectedSSIDPrefix(prefix, password, false),
};
