import Constants from 'expo-constants';
import { buildSettings } from '../settings';
import type { PlatformName } from './index';

/** A page has no bundle identity of its own: it takes the one of the brand that it is built or served for. */
export const device = {
  /** The cloud knows phones only; the browser build stands for one of them. */
  platform: (): PlatformName => 'android',
  bundleIdentifier: (): string =>
    buildSettings.brand === 'Orvik' ? 'com.orvik.cloud.service' : 'com.tovrel.axo.dealer',
  appVersion: (): string => Constants.expoConfig?.version ?? '',
};
