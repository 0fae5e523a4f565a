import * as Application from 'expo-application';

export const device = {
  bundleIdentifier: (): string => Application.applicationId ?? '',
  appVersion: (): string => Application.nativeApplicationVersion ?? '',
};
