import type { SqlValue } from '@/platform/database';
import type { Field, Table } from './declarations';

type Text<Key> = Key & string;

/** A field, or a field of the rows that a reference or list refers to: `thermostat_protocol.id`. */
type Path<Row> = {
  [Name in Text<keyof Row>]: NonNullable<Row[Name]> extends (infer Element)[]
    ? `${Name}.${Text<keyof Element>}`
    : NonNullable<Row[Name]> extends object
      ? `${Name}.${Text<keyof NonNullable<Row[Name]>>}`
      : Name;
}[Text<keyof Row>];

/** A path into a list holds when some row of the list satisfies it. No value equals an empty field. */
export type Condition<Row> =
  | readonly [Path<Row>, '=' | '!=', string | boolean]
  /** Letter case is ignored. */
  | readonly [Path<Row>, 'begins with', string];

const comparisons = {
  '=': (column: string) => `${column} = ?`,
  '!=': (column: string) => `${column} IS NOT ?`,
  'begins with': (column: string) => `${column} LIKE ? ESCAPE '\\'`,
};

export const quoted = (name: string): string => `"${name}"`;

export function fieldOf(table: Table, name: string): Field {
  const field = table.fields[name];
  if (!field) throw new Error(`${table.name} has no field ${name}.`);
  return field;
}

function conditionSql(table: Table, path: string, comparison: keyof typeof comparisons): string {
  const [name = '', inner] = path.split('.');
  const { kind, of } = fieldOf(table, name);
  const column = `${quoted(table.name)}.${quoted(name)}`;
  if (!of || inner === undefined) return comparisons[comparison](column);
  fieldOf(of, inner);
  const keys = kind === 'list' ? `(SELECT value FROM json_each(${column}))` : `(${column})`;
  const test = comparisons[comparison](quoted(inner));
  return `EXISTS (SELECT 1 FROM ${quoted(of.name)} WHERE ${quoted(of.primaryKey ?? '')} IN ${keys} AND ${test})`;
}

function parameter(comparison: string, value: string | boolean): SqlValue {
  if (typeof value === 'boolean') return Number(value);
  return comparison === 'begins with' ? `${value.replace(/[\\%_]/g, '\\$&')}%` : value;
}

/** The WHERE clause of conditions that must all hold, with their values as its parameters. */
export function whereClause<Row>(
  table: Table,
  conditions: readonly Condition<Row>[],
): { sql: string; values: SqlValue[] } {
  const tests = conditions.map(([path, comparison]) => conditionSql(table, path, comparison));
  return {
    sql: tests.length ? ` WHERE ${tests.join(' AND ')}` : '',
    values: conditions.map(([, comparison, value]) => parameter(comparison, value)),
  };
}
