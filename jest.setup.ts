import type { readBuildSettings } from './config/settings';

jest.mock('@/platform/settings', () => ({
  buildSettings: jest
    .requireActual<{ readBuildSettings: typeof readBuildSettings }>('./config/settings')
    .readBuildSettings(process.env),
}));

jest.mock('@/platform/device', () => ({
  device: {
    bundleIdentifier: jest.fn(() => 'com.tovrel.axo.dealer'),
    appVersion: jest.fn(() => '1.0.0'),
    platform: jest.fn(() => 'android'),
  },
}));

jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock.js'),
);

jest.mock('@/platform/database');

jest.mock('@/platform/randomId', () => ({
  randomUUID: jest.requireActual<{ randomUUID: () => string }>('node:crypto').randomUUID,
}));

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// Icon fonts are there at once; else every icon draws again after the test has looked.
jest.mock('expo-font', () => ({
  ...jest.requireActual<object>('expo-font'),
  isLoaded: () => true,
}));
