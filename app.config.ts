import 'tsx/cjs'; // lets this file import its TypeScript neighbours
import { readdirSync } from 'node:fs';
import path from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { readBuildSettings } from './config/settings';
import { withLocalClearText } from './config/withLocalClearText';
import { withThermostatPages } from './config/withThermostatPages';
import { withVisibleApps } from './config/withVisibleApps';
import { withoutDataCopies } from './config/withoutDataCopies';
import { withoutPushLocation } from './config/withoutPushLocation';

const brands = {
  Tovrel: {
    displayName: 'Tovrel Dealer Services',
    bundleIdentifier: 'com.tovrel.axo.dealer',
    scheme: 'servaline',
    colour: '#18405D',
  },
  Orvik: {
    displayName: 'Orvik Dealer Services',
    bundleIdentifier: 'com.orvik.cloud.service',
    scheme: 'axoorvik',
    colour: '#9C0900',
  },
} as const;

/** A phone knows them from the start; the browser build fetches them. */
const typefaces = [
  ...readdirSync(path.join(__dirname, 'src/assets/fonts'))
    .filter((file) => file.endsWith('.ttf'))
    .map((file) => `./src/assets/fonts/${file}`),
  './node_modules/dseg/fonts/DSEG14-Classic/DSEG14Classic-Regular.ttf',
];

const usage = {
  camera: 'The camera reads the labels of thermostats and equipment.',
  location: 'Your location finds the address of a job and the Wi-Fi network that your phone is on.',
  localNetwork: 'The app talks to the thermostat that you set up over its own Wi-Fi.',
  // Never shown: the store wants it because a library of the app could read movements.
  motion: 'The app does not read your movements.',
};

export default (): ExpoConfig => {
  const settings = readBuildSettings(process.env);
  const brand = brands[settings.brand];
  const pictures = `./src/assets/app/${settings.brand}`;
  const thermostatHost = new URL(settings.thermostatAddress).hostname;
  const config: ExpoConfig = {
    name: brand.displayName,
    slug: 'servaline',
    version: '1.0.0',
    orientation: 'default',
    scheme: brand.scheme,
    userInterfaceStyle: 'light',
    icon: `${pictures}/icon.png`,
    ios: {
      bundleIdentifier: brand.bundleIdentifier,
      supportsTablet: true,
      requireFullScreen: true, // beside other apps an iPad turns the app as it likes
      entitlements: {
        'aps-environment': 'development', // signing for the store turns it into production
        'com.apple.developer.networking.wifi-info': true,
        'com.apple.developer.networking.HotspotConfiguration': true,
      },
      infoPlist: {
        NSCameraUsageDescription: usage.camera,
        NSLocationWhenInUseUsageDescription: usage.location,
        NSLocalNetworkUsageDescription: usage.localNetwork,
        NSAppTransportSecurity: {
          NSAllowsArbitraryLoads: false,
          // Before iOS 17 an exception for an address has no effect.
          NSAllowsLocalNetworking: true,
          NSExceptionDomains: { [thermostatHost]: { NSExceptionAllowsInsecureHTTPLoads: true } },
        },
        LSApplicationQueriesSchemes: ['tel', 'telprompt', 'mailto', 'sms', 'maps', 'itms-apps', 'App-Prefs'],
      },
    },
    android: {
      package: brand.bundleIdentifier,
      // Another phone could not read the credentials, and would send old changes of profiles once more.
      allowBackup: false,
      adaptiveIcon: {
        foregroundImage: `${pictures}/layer.png`,
        monochromeImage: `${pictures}/layer.png`,
        backgroundColor: brand.colour,
      },
      permissions: [
        'android.permission.INTERNET',
        'android.permission.ACCESS_NETWORK_STATE',
        'android.permission.ACCESS_WIFI_STATE',
        'android.permission.CHANGE_WIFI_STATE',
        'android.permission.CHANGE_NETWORK_STATE',
        'android.permission.ACCESS_FINE_LOCATION',
        'android.permission.CAMERA',
        'android.permission.POST_NOTIFICATIONS',
      ],
      // Libraries ask for them, for what the app doesn't do.
      blockedPermissions: [
        'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
        'android.permission.READ_EXTERNAL_STORAGE',
        'android.permission.SYSTEM_ALERT_WINDOW',
        'android.permission.USE_BIOMETRIC',
        'android.permission.USE_FINGERPRINT',
        'android.permission.WRITE_EXTERNAL_STORAGE',
      ],
    },
    web: { bundler: 'metro', output: 'single', favicon: `${pictures}/icon.png` },
    plugins: [
      // Built with Xcode 27 or newer, the app would not start without.
      ['expo-build-properties', { ios: { enableSceneSupport: true } }],
      [
        'expo-camera',
        { cameraPermission: usage.camera, microphonePermission: false, recordAudioAndroid: false },
      ],
      [
        'expo-location',
        {
          locationWhenInUsePermission: usage.location,
          locationAlwaysPermission: false,
          locationAlwaysAndWhenInUsePermission: false,
          motionUsagePermission: usage.motion,
        },
      ],
      ['expo-font', { fonts: typefaces }],
      [
        'expo-splash-screen',
        { image: `${pictures}/layer.png`, imageWidth: 260, backgroundColor: brand.colour },
      ],
      'expo-sqlite',
      'expo-web-browser',
      [
        'react-native-maps',
        { androidGoogleMapsApiKey: settings.mapsKey, iosGoogleMapsApiKey: settings.mapsKey },
      ],
    ],
    extra: { settings },
  };
  return withoutPushLocation(
    withoutDataCopies(withVisibleApps(withThermostatPages(withLocalClearText(config, thermostatHost)))),
  ) as ExpoConfig;
};
