import type { DatamapKey, PartialDatamap } from '@/datamap';
import { getWritableKeys } from './offline/profileStore';

/** The names that generated profiles bear. */
export const ApplyProfileType = {
  CurrentProfile: 'Current Profile',
  ClimateOptimized: 'Climate Optimized',
  Unitary: 'Unitary',
} as const;

export const parseSettings = (settings: string | object): PartialDatamap =>
  typeof settings === 'string' ? JSON.parse(settings) : settings;

/** Nothing where the text holds no settings: to go on from defaults would overwrite the profile. */
export function readSettings(settings: string | object): PartialDatamap | undefined {
  try {
    const parsed: unknown = parseSettings(settings);
    return typeof parsed === 'object' && parsed !== null && !Array.isArray(parsed) ? parsed : undefined;
  } catch {
    return undefined;
  }
}

/** What leaves the editor: the stored settings with the changes over them, as far as thermostats take them. */
export function finalDatamap(settings: string | object, changes: PartialDatamap): PartialDatamap {
  const merged = { ...parseSettings(settings), ...changes };
  const writable = getWritableKeys()
    .map(({ key_name }) => key_name as DatamapKey)
    .filter((key) => key in merged);
  return Object.fromEntries(writable.map((key) => [key, merged[key]]));
}

/** A climate-optimised profile opens with changes of its own; only those that the user adds count. */
export function checkIfSettingsEdited(
  profileName: string,
  atFirst: PartialDatamap,
  changes: PartialDatamap,
): boolean {
  const keys = Object.keys(changes) as DatamapKey[];
  if (!profileName.includes(ApplyProfileType.ClimateOptimized)) return keys.length > 0;
  const before = Object.keys(atFirst) as DatamapKey[];
  return keys.length !== before.length || before.some((key) => atFirst[key] !== changes[key]);
}
