import * as Application from 'expo-application';
import { Platform } from 'react-native';

/** The platform's name as the cloud knows it. */
export type PlatformName = 'android' | 'ios';

export const device = {
  platform: (): PlatformName => (Platform.OS === 'ios' ? 'ios' : 'android'),
  bundleIdentifier: (): string => Application.applicationId ?? '',
  appVersion: (): string => Application.nativeApplicationVersion ?? '',
};
