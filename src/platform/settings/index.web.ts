import Constants from 'expo-constants';
import type { BuildSettings } from '../../../config/settings';

export type { BuildSettings };

const served = (globalThis as { servalineSettings?: Partial<BuildSettings> }).servalineSettings;

/** The page that serves the browser build may lay its own settings over those of the build. */
export const buildSettings = { ...Constants.expoConfig?.extra?.settings, ...served } as BuildSettings;
