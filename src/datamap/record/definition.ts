/**
 * How the datamap's keys are described.
 *
 * A family is a table of key names with what each may hold. A name may stand for many keys: `{1-6}` for the
 * numbers from 1 to 6, `{Day}` and the like for the words below. The comment above a key says what it means.
 *
 * Conventions of the whole record: temperatures are degrees Celsius, humidity whole percent, times of day
 * 15-minute slots (0 to 95), instants seconds since 1970 UTC. A marker outside the range says that there is no
 * value. Keys of the communicating equipment have no fixed range.
 */
const words = {
  Day: ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'],
  Weekday: ['Mon', 'Tue', 'Wed', 'Thu', 'Fri'],
  WeekendDay: ['Sat', 'Sun'],
  Reminder: [
    'MediaAirFilter',
    'HEPAAirFilter',
    'ElectronicAirFilter',
    'UV',
    'DehumFilter',
    'HumPad',
    'Ventilation',
    'Service',
  ],
  ReminderWithRuntime: [
    'MediaAirFilter',
    'HEPAAirFilter',
    'ElectronicAirFilter',
    'UV',
    'DehumFilter',
    'HumPad',
  ],
} as const;

export type Day = (typeof words.Day)[number];
export const days = words.Day;

/** Some writers store 0 and 1, others false and true; a value stays as it was written. */
export type LooseFlag = boolean | 0 | 1;

export interface Definition<Value = number | boolean | string> {
  readonly type: 'integer' | 'number' | 'boolean' | 'string';
  readonly default: Value;
  readonly range?: readonly [lowest: number, highest: number];
  /** Stands for "no value". */
  readonly marker?: number;
  readonly maxLength?: number;
  /** Maintained by the thermostat, its equipment or the cloud. */
  readonly readOnly?: boolean;
}

export type Family = Readonly<Record<string, Definition>>;

type Range = readonly [lowest: number, highest: number];

export const integer = (initial: number, range?: Range, marker?: number): Definition<number> => ({
  type: 'integer',
  default: initial,
  range,
  marker,
});

/** A number with one decimal place. */
export const decimal = (initial: number, range?: Range, marker?: number): Definition<number> => ({
  type: 'number',
  default: initial,
  range,
  marker,
});

export const flag = (initial = false): Definition<boolean> => ({ type: 'boolean', default: initial });

export const looseFlag = (initial: LooseFlag): Definition<LooseFlag> => ({
  type: 'boolean',
  default: initial,
});

export const text = (initial = '', maxLength?: number): Definition<string> => ({
  type: 'string',
  default: initial,
  maxLength,
});

export const readOnly = <Value>(definition: Definition<Value>): Definition<Value> => ({
  ...definition,
  readOnly: true,
});

type Copies<Prefix extends string, Source, Name extends keyof Source & string> = {
  readonly [Key in Name as `${Prefix}${Key}`]: Source[Key];
};

/** Keys that hold another unit's own value of these thermostat keys. */
export function copies<Prefix extends string, Source extends Family, Name extends keyof Source & string>(
  prefix: Prefix,
  source: Source,
  names: readonly Name[],
  access: Pick<Definition, 'readOnly'> = {},
) {
  return Object.fromEntries(names.map((name) => [prefix + name, { ...source[name], ...access }])) as Copies<
    Prefix,
    Source,
    Name
  >;
}

type Below<Limit extends number, Seen extends number[] = []> = Seen['length'] extends Limit
  ? Seen[number]
  : Below<Limit, [...Seen, Seen['length']]>;

type Fill<Slot extends string> = Slot extends keyof typeof words
  ? (typeof words)[Slot][number]
  : Slot extends `${infer First extends number}-${infer Last extends number}`
    ? Exclude<Below<Last>, Below<First>> | Last
    : never;

export type Expand<Name extends string> = Name extends `${infer Head}{${infer Slot}}${infer Tail}`
  ? `${Head}${Fill<Slot>}${Expand<Tail>}`
  : Name;

type Pattern = `${string}{${string}`;

/** The keys of a family with the type of their values. Plain names keep their comment in the editor. */
export type Values<Members extends Family> = {
  -readonly [Key in keyof Plain<Members>]: Members[Key]['default'];
} & {
  -readonly [Name in keyof Members & Pattern as Expand<Name>]: Members[Name]['default'];
};

type Plain<Members extends Family> = Pick<Members, Exclude<keyof Members, Pattern>>;

function fill(slot: string): readonly (string | number)[] {
  if (slot in words) return words[slot as keyof typeof words];
  const [first = 0, last = 0] = slot.split('-').map(Number);
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}

/** Visits every key that a name stands for. */
export function expand(name: string, visit: (key: string) => void): void {
  const open = name.indexOf('{');
  if (open < 0) return visit(name);
  const close = name.indexOf('}', open);
  const head = name.slice(0, open);
  const tail = name.slice(close + 1);
  for (const word of fill(name.slice(open + 1, close))) expand(head + word + tail, visit);
}

/** The same value for every key that a name stands for. */
export function each<Name extends string, Value>(name: Name, value: Value): Record<Expand<Name>, Value> {
  const values: Record<string, Value> = {};
  expand(name, (key) => {
    values[key] = value;
  });
  return values;
}
