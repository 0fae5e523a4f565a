import type { SystemProfile } from './tables';

export type ProfileContent = Pick<SystemProfile, 'name' | 'description' | 'settings'>;

/** No setting is called "name" or "description". */
const valuesOf = ({ name, description, settings }: ProfileContent): Record<string, unknown> => ({
  name,
  description: description ?? '',
  ...JSON.parse(settings),
});

/** The names of all that differs between a profile before and after a change, beside those known to differ already. */
export function changedIn(before: ProfileContent, after: ProfileContent, known: string | null): string {
  const [old, values] = [valuesOf(before), valuesOf(after)];
  const changed = Object.keys(values).filter((name) => values[name] !== old[name]);
  return JSON.stringify([...new Set([...JSON.parse(known ?? '[]'), ...changed])]);
}

function overOne(mine: SystemProfile, changed: string, theirs: ProfileContent): ProfileContent {
  const values = valuesOf(mine);
  const own = (JSON.parse(changed) as string[]).map((name) => [name, values[name]]);
  const { name, description, ...settings } = { ...valuesOf(theirs), ...Object.fromEntries(own) };
  return { name, description, settings: JSON.stringify(settings) };
}

/** The profiles that others have too, as they have left them, with what was changed on this phone over it. */
export function overTheirs(
  mine: readonly SystemProfile[],
  theirs: readonly SystemProfile[],
): ({ id: string } & ProfileContent)[] {
  const byId = new Map(theirs.map((profile) => [profile.id, profile]));
  return mine.flatMap((own) => {
    const other = byId.get(own.id);
    if (!other || !own.changed) return [];
    try {
      return { id: own.id, ...overOne(own, own.changed, other) };
    } catch {
      // Settings that cannot be read are worth replacing.
      return [];
    }
  });
}
