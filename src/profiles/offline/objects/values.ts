import type { SqlValue } from '@/platform/database';
import type { Field } from './declarations';

const columnTypes = {
  text: 'TEXT',
  boolean: 'INTEGER',
  integer: 'INTEGER',
  real: 'REAL',
  reference: 'TEXT',
  list: 'TEXT',
};

const accepts: Record<string, (value: unknown) => boolean> = {
  text: (value) => typeof value === 'string',
  boolean: (value) => typeof value === 'boolean',
  integer: (value) => Number.isSafeInteger(value),
  real: (value) => Number.isFinite(value),
};

/** The column's type, whether it may be empty, and what it holds when a new record lacks it. */
export function columnDefinition(field: Field): string {
  const value = field.kind === 'list' ? '[]' : field.default;
  return [
    columnTypes[field.kind],
    field.optional ? '' : ' NOT NULL',
    value === undefined ? '' : ` DEFAULT ${typeof value === 'boolean' ? Number(value) : `'${value}'`}`,
  ].join('');
}

/** A plain value as its column keeps it. */
export function toColumn({ kind, optional }: Field, value: unknown): SqlValue {
  if (value === null && optional) return null;
  if (!accepts[kind]?.(value))
    throw new TypeError(`expected ${kind}, got ${value === null ? null : typeof value}`);
  if (kind === 'boolean') return Number(value);
  return kind === 'real' ? Math.fround(value as number) : (value as SqlValue);
}
