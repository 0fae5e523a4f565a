import type { Datamap, PartialDatamap } from './record';

/**
 * The datamap with some keys replaced, without a copy of the thousands of others. Only for reading: spreading it or
 * turning it into JSON gives the replaced keys alone.
 */
export const layOver = (datamap: Readonly<Datamap>, changes: PartialDatamap): Datamap =>
  Object.setPrototypeOf({ ...changes }, datamap);
