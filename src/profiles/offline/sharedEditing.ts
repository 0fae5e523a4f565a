import { SyncActions } from './changes';
import type { SystemProfile } from './tables';

export type ProfileContent = Pick<SystemProfile, 'name' | 'description' | 'settings'>;

/** No setting is called "name" or "description". */
const valuesOf = ({ name, description, settings }: ProfileContent): Record<string, unknown> => ({
  name,
  description: description ?? '',
  ...JSON.parse(settings),
});

const differences = (before: ProfileContent, after: ProfileContent): string[] => {
  const [old, values] = [valuesOf(before), valuesOf(after)];
  return Object.keys(values).filter((name) => values[name] !== old[name]);
};

const namesIn = (changed?: string | null): string[] => JSON.parse(changed ?? '[]');

/** The names of all that differs between a profile before and after a change, beside those known to differ already. */
export const changedIn = (before: ProfileContent, after: ProfileContent, known?: string | null): string =>
  JSON.stringify([...new Set([...namesIn(known), ...differences(before, after)])]);

function overTheirs(mine: SystemProfile, theirs: ProfileContent): ProfileContent {
  const values = valuesOf(mine);
  const own = namesIn(mine.changed).map((name) => [name, values[name]]);
  const { name, description, ...settings } = { ...valuesOf(theirs), ...Object.fromEntries(own) };
  return { name, description, settings: JSON.stringify(settings) };
}

/** What becomes of a change that waits, now that the cloud's profile is known. */
function joined(mine: SystemProfile, theirs: SystemProfile): Partial<SystemProfile>[] {
  const { id, action, changed } = mine;
  if (action !== SyncActions.Delete) return changed ? [{ id, ...overTheirs(mine, theirs) }] : [];
  const own = namesIn(changed);
  // Whoever deleted it did not know what others have made of it since.
  const isInUse = differences(mine, theirs).some((name) => !own.includes(name));
  return isInUse ? [{ ...theirs, changed: null, action: SyncActions.NoAction }] : [];
}

/** Joins the changes that wait on this phone with those that others have made in the same profiles. */
export function joinChanges(
  waiting: readonly SystemProfile[],
  theirs: readonly SystemProfile[],
): Partial<SystemProfile>[] {
  const byId = new Map(theirs.map((profile) => [profile.id, profile]));
  return waiting.flatMap((mine) => {
    const other = byId.get(mine.id);
    try {
      return other ? joined(mine, other) : [];
    } catch {
      // Settings that cannot be read are worth replacing.
      return [];
    }
  });
}
