import type { ProfileKey } from './profile';
import { initialDatamapState } from './profile';
import type { DatamapKey } from './record';

/** Settings rows that stand for a group of keys. */
type RowName =
  | 'AuxHeaterPrimaryHeatSource'
  | 'AuxHeaterTOnToff'
  | 'AuxHeatLockout'
  | 'auxHumidificationFanSpeed'
  | 'balancePoint'
  | 'coolAirflowTrim'
  | 'gasHeatAirflowTrim'
  | 'targetHumidity';

type Names<Name extends string> = { readonly [Key in Name]: Key };

/** Datamap keys and settings rows by name; every entry is its own name. */
export const DatamapKeys = new Proxy({}, { get: (_, name) => name }) as Names<DatamapKey | RowName>;

const unnamed = [
  'humDeltaMin',
  'ctSystemCapCool',
  'ctSystemCapHeat',
  'schedWedPart2Time',
  'schedWedPart4Action',
  'schedFriPart2Action',
  'schedSatPart1Action',
  'schedSatPart3Enabled',
  'schedSatPart4Enabled',
] as const;

type ProfileName = Exclude<ProfileKey, (typeof unnamed)[number]> | 'screenSaverMode';

const profileNames = new Set([...Object.keys(initialDatamapState), 'screenSaverMode']);
for (const name of unnamed) profileNames.delete(name);

/** The keys of the profile settings by name. */
export const ProfileDatamapKeys = Object.fromEntries(
  [...profileNames].map((name) => [name, name]),
) as Names<ProfileName>;
