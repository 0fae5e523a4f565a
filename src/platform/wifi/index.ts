import { hasServicesEnabledAsync } from 'expo-location';
import { Platform } from 'react-native';
import WifiManager from 'react-native-wifi-reborn';
import type { Wifi } from './types';

export type * from './types';

/** Android doesn't give the network's name without the position, and doesn't say so. */
async function currentNameOnAndroid(): Promise<string> {
  try {
    return await WifiManager.getCurrentWifiSSID();
  } catch (failure) {
    const isMissing = (failure as { code?: string }).code === 'locationPermissionMissing';
    if (isMissing) throw Object.assign(new Error(), { code: 'locationPermissionDenied' });
    if (!(await hasServicesEnabledAsync())) throw Object.assign(new Error(), { code: 'locationServicesOff' });
    throw failure;
  }
}

const forceWifi = (isForced: boolean) =>
  WifiManager.forceWifiUsageWithOptions(isForced, { noInternet: true }).catch(() => undefined);

/** Without any Wi-Fi Android never says that it has taken it. */
const PATIENCE = 1_000;

let exchangesUnderWay = 0;

export const wifi: Wifi = {
  currentName: () => (Platform.OS === 'android' ? currentNameOnAndroid() : WifiManager.getCurrentWifiSSID()),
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

  async withoutInternet(exchange) {
    // Android would send it over the mobile network.
    if (Platform.OS !== 'android') return exchange();
    exchangesUnderWay += 1;
    const taken = forceWifi(true).then(() => {
      // The whole app stays on the Wi-Fi until it is let go, also when it came late.
      if (exchangesUnderWay === 0) return forceWifi(false);
    });
    try {
      await Promise.race([taken, new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
      return await exchange();
    } finally {
      exchangesUnderWay -= 1;
      if (exchangesUnderWay === 0) await forceWifi(false);
    }
  },
};
