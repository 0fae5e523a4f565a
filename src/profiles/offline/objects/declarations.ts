/** The tables of an object database as data; the types of their records follow from them. */
export interface Field<Value = unknown> {
  readonly kind: 'text' | 'boolean' | 'integer' | 'real' | 'reference' | 'list';
  readonly optional?: boolean;
  readonly default?: string | boolean;
  /** The table that a reference or a list refers to. */
  readonly of?: Table;
  /** Never set: it carries the type of the field's value. */
  readonly value?: Value;
}

export interface Table<Name extends string = string, Fields = Record<string, Field>> {
  readonly name: Name;
  readonly primaryKey?: string;
  readonly fields: Fields;
}

type ValueOf<Declared> = Declared extends Field<infer Value> ? Value : never;
export type RecordOf<Declared> =
  Declared extends Table<string, infer Fields> ? { [Name in keyof Fields]: ValueOf<Fields[Name]> } : never;

export const text: Field<string> = { kind: 'text' };
export const boolean: Field<boolean> = { kind: 'boolean' };
export const integer: Field<number> = { kind: 'integer' };
/** A single-precision number. */
export const real: Field<number> = { kind: 'real' };

export const optional = <Value>(field: Field<Value>): Field<Value | null> => ({ ...field, optional: true });

export const withDefault = <Value extends string | boolean>(
  field: Field<Value>,
  value: Value,
): Field<Value> => ({ ...field, default: value });

/** One row of another table, or none. */
export const reference = <Target extends Table>(of: Target): Field<RecordOf<Target> | null> => ({
  kind: 'reference',
  optional: true,
  of,
});

export const listOf = <Target extends Table>(of: Target): Field<RecordOf<Target>[]> => ({ kind: 'list', of });

export const table = <Name extends string, Fields extends Record<string, Field>>(
  name: Name,
  primaryKey: (keyof Fields & string) | undefined,
  fields: Fields,
): Table<Name, Fields> => ({ name, primaryKey, fields });
