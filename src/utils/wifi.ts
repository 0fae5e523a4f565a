import { Platform } from 'react-native';
import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';
import { permissions } from '@/platform/permissions';
import { buildSettings } from '@/platform/settings';
import { openSystemSettings } from '@/platform/systemSettings';
import { wifi } from '@/platform/wifi';
import { MathUtils } from './math';

const { ResponseStatus } = StringConstants;

/** Every thermostat's own network has this word in its name. */
const accessPointName = 'THERMOSTAT';

export const LocationStatus = {
  ServicesOff: 'locationServicesOff',
  AccessNotAllowed: 'locationAccessNotAllowed',
} as const;
export type LocationStatus = (typeof LocationStatus)[keyof typeof LocationStatus];

type Status<Word extends string = string> = { status: Word };

const codeOf = (failure: unknown) => String((failure as { code?: unknown } | undefined)?.code);

const isOnAccessPoint = async () => (await wifi.currentName()).includes(accessPointName);

/** Whether the phone is on a thermostat's access point; says how to join it when it is not. */
export async function getWifiSSID(): Promise<boolean> {
  if (await isOnAccessPoint().catch(() => false)) return true;
  feedback.alert(
    'Thermostat is not in WiFi access point mode',
    `To continue you will need to go to your mobile app WiFi settings. \n\n Select THERMOSTAT_XXXX and enter ${buildSettings.accessPointPassword} as the password.`,
    [{ text: 'OK' }, { text: 'Open Settings', onPress: () => void openSystemSettings('wifi') }],
  );
  return false;
}

/** "connected" or "notConnected", or the platform's word for why the network's name can't be read. */
export async function getWifiSSIDWithoutAlert(): Promise<Status> {
  try {
    return { status: (await isOnAccessPoint()) ? ResponseStatus.Connected : ResponseStatus.NotConnected };
  } catch (failure) {
    return { status: codeOf(failure) };
  }
}

export async function checkWifiEnabled(): Promise<Status> {
  return { status: (await wifi.isEnabled()) ? ResponseStatus.Enabled : ResponseStatus.Disabled };
}

export const disconnectCurrentWifi = (): Promise<boolean> => wifi.leave();

async function join(attempt: Promise<void>): Promise<Status> {
  try {
    await attempt;
    return { status: ResponseStatus.Success };
  } catch (failure) {
    return { status: codeOf(failure) };
  }
}

/** Joins a thermostat's access point: the named one on Android, any one in reach on iOS. */
export async function connectToNetwork(timeoutSeconds = 30, ssid = ''): Promise<Status | undefined> {
  const password = buildSettings.accessPointPassword;
  const expected: string[] = [ResponseStatus.Success, ResponseStatus.UserDenied];
  const outcome = ({ status }: Status) =>
    expected.includes(status) ? { status } : { status: ResponseStatus.UnableToConnect };

  if (Platform.OS === 'android') return outcome(await join(wifi.join(ssid, password)));
  if (Platform.OS !== 'ios') return undefined;

  // iOS often fails at first, until the phone has found the network.
  let timeLeft = timeoutSeconds * 1000;
  const deadline = Date.now() + timeLeft;
  while (timeLeft > 0) {
    timeLeft = deadline - Date.now();
    const result = await join(wifi.joinByPrefix(accessPointName, password));
    if (result.status !== ResponseStatus.UnableToConnect) return outcome(result);
    await MathUtils.wait(500);
  }
  return { status: ResponseStatus.UnableToConnect };
}

/**
 * Reads the permission without asking for it. The very first attempt (no flag stored yet) may go on without
 * an alert, because the user is asked when the network's name is read.
 */
export async function checkIOSLocationPermissions(
  onAlert: (status: LocationStatus) => void,
  firstTimeFlag: string | null,
): Promise<Status> {
  const permission = await permissions.check('location');
  if (permission === 'unavailable') {
    onAlert(LocationStatus.ServicesOff);
    return { status: LocationStatus.ServicesOff };
  }
  if (permission === 'blocked') {
    if (firstTimeFlag !== null) onAlert(LocationStatus.AccessNotAllowed);
    return { status: LocationStatus.AccessNotAllowed };
  }
  return { status: ResponseStatus.PermissionGranted };
}
