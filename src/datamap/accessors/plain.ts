import type { Datamap, DatamapKey, Expand } from '../record';
import { expand } from '../record';

/** A point in time, kept as seconds since 1970. */
export const instant = (seconds: number) => new Date(seconds * 1000);

type Getters<Key extends DatamapKey> = {
  [Name in Key as `get${Capitalize<Name>}`]: (datamap: Datamap) => Datamap[Name];
};
type Setters<Key extends DatamapKey> = {
  [Name in Key as `set${Capitalize<Name>}`]: (value: Datamap[Name]) => Pick<Datamap, Name>;
};

function forEachName(names: readonly string[], visit: (key: DatamapKey, capitalised: string) => void) {
  for (const name of names) {
    expand(name, (key) => visit(key as DatamapKey, key.charAt(0).toUpperCase() + key.slice(1)));
  }
}

/** One getter a key, giving it as stored: `getDealerAccess` for `dealerAccess`. */
export function getters<Name extends string>(...names: Name[]) {
  const made: Record<string, unknown> = {};
  forEachName(names, (key, name) => {
    made[`get${name}`] = (datamap: Datamap) => datamap[key];
  });
  return made as Getters<Expand<Name> & DatamapKey>;
}

/** One setter a key, writing the value as it comes. */
export function setters<Name extends string>(...names: Name[]) {
  const made: Record<string, unknown> = {};
  forEachName(names, (key, name) => {
    made[`set${name}`] = (value: unknown) => ({ [key]: value });
  });
  return made as Setters<Expand<Name> & DatamapKey>;
}
