import { Platform } from 'react-native';
import {
  PERMISSIONS,
  check,
  checkNotifications,
  request,
  requestNotifications,
} from 'react-native-permissions';
import type { Permissions } from './types';

export type * from './types';

const location =
  Platform.OS === 'ios' ? PERMISSIONS.IOS.LOCATION_WHEN_IN_USE : PERMISSIONS.ANDROID.ACCESS_FINE_LOCATION;

export const permissions: Permissions = {
  check: async (permission) =>
    permission === 'location' ? check(location) : (await checkNotifications()).status,
  request: async (permission, rationale) =>
    permission === 'location'
      ? request(location, rationale)
      : (await requestNotifications(['alert', 'badge', 'sound'], rationale)).status,
};
