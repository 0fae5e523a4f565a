import { Platform } from 'react-native';
import { StringConstants } from '@/constants/strings';
import { keyValue } from '@/platform/keyValue';
import { permissions } from '@/platform/permissions';
import {
  LocationStatus,
  checkIOSLocationPermissions,
  checkWifiEnabled,
  getWifiSSIDWithoutAlert,
} from '@/utils/wifi';
import { ConnectNetworkAlerts, getWifiScanResults } from '../../local/thermostat';

const { ResponseStatus } = StringConstants;
const { FailedToScan, LocationAccessNotAllowed, LocationServiceOff, WifiServiceOff } = ConnectNetworkAlerts;

const FIRST_TIME_KEY = 'firstTimeThermostatConnect';
const LOCAL_NETWORK_KEY = 'IOS_LOCAL_NETWORK_CHECK_ASYNC_STORAGE_KEY';

/** A full phone stores nothing, and joins the thermostat all the same. */
const remember = (key: string, text: string) => keyValue.set(key, text).catch(() => undefined);

/** What keeps the phone from the thermostat's own network; nothing once it has joined it. */
export const findObstacle = (): Promise<ConnectNetworkAlerts | undefined> =>
  Platform.OS === 'ios' ? findObstacleOnIOS() : findObstacleOnAndroid();

async function findObstacleOnAndroid() {
  if ((await checkWifiEnabled()).status === ResponseStatus.Disabled) return WifiServiceOff;
  const permission = await permissions.request('location', {
    title: 'Location services are needed to connect to local networks.',
    message: 'This app needs location permission as this is required to scan for wifi networks.',
    buttonNegative: 'DENY',
    buttonPositive: 'ALLOW',
  });
  if (permission !== 'granted') return LocationAccessNotAllowed;
  const { status } = await getWifiSSIDWithoutAlert();
  if (status === ResponseStatus.Connected) return undefined;
  return status === LocationStatus.ServicesOff ? LocationServiceOff : FailedToScan;
}

async function findObstacleOnIOS() {
  const firstTime = await keyValue.get(FIRST_TIME_KEY);
  let obstacle: ConnectNetworkAlerts | undefined;
  await checkIOSLocationPermissions(() => (obstacle = LocationAccessNotAllowed), firstTime);
  if (obstacle) return obstacle;
  await remember(FIRST_TIME_KEY, 'false');
  const { status } = await getWifiSSIDWithoutAlert();
  return status === ResponseStatus.Connected ? undefined : FailedToScan;
}

/**
 * Whether iOS may be asking the user about the local network just now. The first request to the thermostat raises the
 * question, and nothing tells when it is answered.
 */
export async function isLocalNetworkInQuestion(): Promise<boolean> {
  if (Platform.OS !== 'ios') return false;
  const wasAsked = ((await keyValue.get(LOCAL_NETWORK_KEY)) ?? 'false') !== 'false';
  if (!wasAsked && (await getWifiScanResults().catch(() => undefined))?.status === 200) return false;
  await remember(LOCAL_NETWORK_KEY, 'true');
  return true;
}
