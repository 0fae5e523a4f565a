import * as Location from 'expo-location';
import { PermissionsAndroid, Platform } from 'react-native';
import { feedback } from '../feedback';
import type { PermissionStatus, Permissions, Rationale } from './types';

export type * from './types';

function statusOf({ granted, canAskAgain, android, ios }: Location.LocationPermissionResponse) {
  if (granted) return android?.accuracy === 'coarse' || ios?.accuracy === 'reduced' ? 'limited' : 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

async function checkLocation(): Promise<PermissionStatus> {
  if (!(await Location.hasServicesEnabledAsync())) return 'unavailable';
  return statusOf(await Location.getForegroundPermissionsAsync());
}

const explain = ({ title, message, buttonNegative, buttonPositive }: Rationale) =>
  new Promise<boolean>((resolve) =>
    feedback.alert(
      title,
      message,
      [
        { text: buttonNegative, onPress: () => resolve(false) },
        { text: buttonPositive, onPress: () => resolve(true) },
      ],
      { cancelable: false },
    ),
  );

async function requestLocation(rationale?: Rationale): Promise<PermissionStatus> {
  const before = await Location.getForegroundPermissionsAsync();
  const status = statusOf(before);
  if (status === 'granted') return status;
  // Android takes a question that was closed without an answer, or "Ask every time", for blocked: asked anew it tells.
  const wasRefused = status !== 'blocked' && before.status !== Location.PermissionStatus.UNDETERMINED;
  if (wasRefused && rationale && !(await explain(rationale))) return status;
  // Asks for the rough position along with the precise one; of the latter alone some Androids take no notice.
  return statusOf(await Location.requestForegroundPermissionsAsync());
}

const { POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS;
const answers: Record<string, PermissionStatus> = { granted: 'granted', denied: 'denied' };

async function checkNotices(): Promise<PermissionStatus> {
  if (Platform.OS !== 'android' || Platform.Version < 33) return 'unavailable';
  return (await PermissionsAndroid.check(POST_NOTIFICATIONS)) ? 'granted' : 'denied';
}

export const permissions: Permissions = {
  check: (permission) => (permission === 'location' ? checkLocation() : checkNotices()),
  request: async (permission, rationale) =>
    permission === 'location'
      ? requestLocation(rationale)
      : (answers[await PermissionsAndroid.request(POST_NOTIFICATIONS)] ?? 'blocked'),
};
