import { forEachKey } from '../../src/datamap/record';
import type { Definition } from '../../src/datamap/record/definition';
import type { DatamapRecord } from './index';

const definitions = new Map<string, Definition>();
forEachKey((key, definition) => definitions.set(key, definition));

const hasType = (value: unknown, { type }: Definition) => {
  if (type === 'integer') return Number.isInteger(value);
  // Some writers store 0 and 1.
  if (type === 'boolean') return value === 0 || value === 1 || typeof value === 'boolean';
  return typeof value === type;
};

const isInRange = (value: unknown, { range, marker }: Definition) =>
  !range || value === marker || (Number(value) >= range[0] && Number(value) <= range[1]);

const fits = (value: unknown, { maxLength = Infinity }: Definition) =>
  typeof value !== 'string' || value.length <= maxLength;

/** The keys of a write that the thermostat does not take: one of them spoils the whole write. */
export const refusedKeys = (datamap: DatamapRecord, changes: DatamapRecord): string[] =>
  Object.entries(changes)
    .filter(([key, value]) => {
      const definition = definitions.get(key);
      if (!(key in datamap) || !definition) return true;
      return !hasType(value, definition) || !isInRange(value, definition) || !fits(value, definition);
    })
    .map(([key]) => key);
