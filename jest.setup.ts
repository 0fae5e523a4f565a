import type * as TestingLibrary from '@testing-library/react-native';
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

// Tests press what has just opened at once.
jest.mock('@/components/common/buttons/useTouchRest', () => ({ useTouchRest: () => 'auto' }));

// On a busy machine a second, the library's own limit, is soon over: what a test waits for decides, not the clock.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual<typeof TestingLibrary>('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 20_000 });
  return library;
});
