import Constants from 'expo-constants';
import type { BuildSettings } from '../../../config/settings';

export type { BuildSettings };

/** What the build was given from outside: addresses, client identifiers and keys. */
export const buildSettings = Constants.expoConfig?.extra?.settings as BuildSettings;
