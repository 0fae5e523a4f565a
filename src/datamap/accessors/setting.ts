/**
 * The one shape of every accessor, and the builders that make them.
 *
 * A `Setting` reads one setting from a datamap, lists its choices, words a value for display and turns a choice
 * into the keys to write. It never changes the datamap it is given: the caller lays the result of `set` over its
 * own. Any setting can therefore drive any settings row.
 *
 * Most settings are one line of a table, made by a builder below:
 *
 *   export const ScreenSaver = choice('screenSaverMode', [[0, 'off'], [1, 'blank screen']]);
 *   export const LightBar = toggle('lightBarEnabled');
 *   export const HumidityOffset = amount('humOffset', MathUtils.fill(-15, 15), percent);
 *
 * A member that differs goes into the last argument: `{ supported: (datamap) => … }`.
 */
import { formatDateToTime, formatDegreeUnits } from '@/utils/formats';
import type { PlainTime } from '@/utils/math';
import { MathUtils, TemperatureUnit } from '@/utils/math';
import { DatamapDefaults } from '../defaults';
import { TemperatureUnit as UnitCode } from '../enumerations';
import type { Datamap, DatamapKey, KeyOf, PartialDatamap } from '../record';
import { noValues } from '../whole';
import type { Range } from './range';

/** What the thermostat or its equipment reports. */
export interface Reading<Value> {
  /** The value in the user's unit; nothing while the datamap holds no usable one. */
  get(datamap: Datamap): Value | undefined;
  /** The whole text to show, with its unit. */
  format(datamap: Datamap, value: Value | undefined): string;
  /** Whether this thermostat and its equipment have it. */
  supported(datamap: Datamap): boolean;
}

export interface Setting<Value> extends Reading<Value> {
  /** The keys to write, whether or not they change. Fails for a value that the setting cannot take. */
  set(datamap: Datamap, value: Value): PartialDatamap;
  /** What may be chosen, in display order. Empty for free text. */
  options(datamap: Datamap): readonly Value[];
  /** The most letters of a free text. */
  longest?: number;

  /** A second line that explains an option. */
  description?(datamap: Datamap, value: Value): string | undefined;
  /** An option that is shown but cannot be chosen now. */
  disabled?(datamap: Datamap, value: Value): boolean;

  /** A switch of its own beside the value. */
  enabled?(datamap: Datamap): boolean;
  setEnabled?(datamap: Datamap, on: boolean): PartialDatamap;
}

type Members<Value> = Pick<Setting<Value>, 'get' | 'set' | 'options'> & Partial<Setting<Value>>;

/** Shown where there is no value to show. */
export const NO_VALUE = '--';

export function setting<Value>(members: Members<Value>): Setting<Value> {
  return {
    format: (_datamap, value) => (value === undefined ? NO_VALUE : String(value)),
    supported: () => true,
    ...members,
  };
}

const write = (key: DatamapKey, value: number | boolean | string): PartialDatamap => ({ [key]: value });

const isNoValue = (value: unknown) => value === undefined || noValues.has(value);

/** A key that starts with the marker of a large value may hold a smaller one as a value: 255 W are 255 W. */
const isValue = (key: KeyOf<number>, value: number) =>
  isNoValue(DatamapDefaults[key]) && value < DatamapDefaults[key];

export const isReported = (datamap: Datamap, key: KeyOf<number>) =>
  !isNoValue(datamap[key]) || isValue(key, datamap[key]);

/** A coded value: the codes that the record stores, with their words, in display order. */
export function choice<Code extends number>(
  key: KeyOf<number>,
  entries: readonly (readonly [code: Code, label: string])[],
  members: Partial<Setting<Code>> = {},
): Setting<Code> {
  const labels = new Map<number | undefined, string>(entries);
  const codes = entries.map(([code]) => code);
  return setting<Code>({
    get: (datamap) => codes.find((code) => code === datamap[key]),
    set(_datamap, code) {
      if (!labels.has(code)) throw new RangeError(`Unknown ${key} value`);
      return write(key, code);
    },
    options: () => codes,
    format: (_datamap, code) => labels.get(code) ?? NO_VALUE,
    supported: (datamap) => isReported(datamap, key),
    ...members,
  });
}

/** A coded value as the thermostat reports it. */
export function state<Code extends number>(
  key: KeyOf<number>,
  entries: readonly (readonly [code: Code, label: string])[],
): Reading<Code> {
  const { get, format, supported } = choice(key, entries);
  return { get, format, supported };
}

/** A choice whose options come with an explanation. */
export function describedChoice(
  key: KeyOf<number>,
  entries: readonly (readonly [code: number, label: string, description: string])[],
) {
  const descriptions = new Map(entries.map(([code, , description]) => [code, description]));
  return {
    ...choice(
      key,
      entries.map(([code, label]) => [code, label] as const),
    ),
    description: (_datamap: Datamap, code: number) => descriptions.get(code),
  };
}

/** A number that is stored as the user sees it. */
export function amount(
  key: KeyOf<number>,
  options: readonly number[],
  format: Setting<number>['format'],
  members: Partial<Setting<number>> = {},
): Setting<number> {
  return setting({
    get: (datamap) => (isReported(datamap, key) ? datamap[key] : undefined),
    set: (_datamap, value) => write(key, value),
    options: () => options,
    format,
    supported: (datamap) => isReported(datamap, key),
    ...members,
  });
}

/** A value that is stored as its place in the list of options, counted from 1. */
export function place(
  key: KeyOf<number>,
  options: readonly number[],
  format: Setting<number>['format'],
  members: Partial<Setting<number>> = {},
): Setting<number> {
  return amount(key, options, format, {
    get: (datamap) => options[datamap[key] - 1],
    set(_datamap, value) {
      if (!options.includes(value)) throw new RangeError(`Unknown ${key} value`);
      return write(key, options.indexOf(value) + 1);
    },
    ...members,
  });
}

/** A difference of temperatures: stored in Celsius, offered in the steps of the user's unit. */
export function interval(
  key: KeyOf<number>,
  options: Setting<number>['options'],
  members: Partial<Setting<number>> = {},
): Setting<number> {
  return setting({
    get: (datamap) =>
      TemperatureUnit.snapToPrecision(datamap, TemperatureUnit.intervalCelsiusToUser(datamap, datamap[key])),
    set: (datamap, value) => write(key, TemperatureUnit.intervalUserToCelsius(datamap, value)),
    options,
    format: degrees,
    ...members,
  });
}

/** A number as the equipment reports it. */
export function reading(
  key: KeyOf<number>,
  format: Setting<number>['format'],
  convert: (datamap: Datamap, value: number) => number = (_datamap, value) => value,
): Reading<number> {
  const supported = (datamap: Datamap) => isReported(datamap, key);
  return {
    get: (datamap) => (supported(datamap) ? convert(datamap, datamap[key]) : undefined),
    format,
    supported,
  };
}

type SwitchKey = KeyOf<boolean | number>;

/** On or off. Some switches are stored as numbers of their own: `toggle(key, { off: 1, on: 2 })`. */
export function toggle(
  key: SwitchKey,
  stored: { off: boolean | number; on: boolean | number } = { off: false, on: true },
  members: Partial<Setting<boolean>> = {},
): Setting<boolean> {
  return setting<boolean>({
    // Records hold 1 for true where another writer was at work.
    get: (datamap) => Number(datamap[key]) === Number(stored.on),
    set: (_datamap, on) => write(key, on ? stored.on : stored.off),
    options: () => [false, true],
    format: (_datamap, on) => (on ? 'on' : 'off'),
    ...members,
  });
}

/** A setting whose value has a switch of its own beside it. */
export function withSwitch<Value>(value: Setting<Value>, ...stored: Parameters<typeof toggle>) {
  const { get, set } = toggle(...stored);
  return { ...value, enabled: (datamap: Datamap) => get(datamap) === true, setEnabled: set };
}

export function freeText(key: KeyOf<string>, longest?: number): Setting<string> {
  return setting({
    get: (datamap) => datamap[key],
    set: (_datamap, value) => write(key, value),
    options: () => [],
    longest,
  });
}

/** The step in which times of day are kept and offered. */
export const MINUTES_PER_SLOT = 15;

const SLOTS_PER_DAY = 96;

/** A day may end at its 96th slot: midnight. */
export const timeOfSlot = (slot: number) =>
  MathUtils.deserializePlainTime((slot % SLOTS_PER_DAY) * MINUTES_PER_SLOT);
export const slotOfTime = (time: PlainTime) => MathUtils.serializePlainTime(time) / MINUTES_PER_SLOT;

const timesOfDay = MathUtils.fill(0, SLOTS_PER_DAY - 1).map(timeOfSlot);

/** A time of day on the quarter hour. */
export function timeOfDay(key: KeyOf<number>, members: Partial<Setting<PlainTime>> = {}): Setting<PlainTime> {
  return setting({
    get: (datamap) => timeOfSlot(datamap[key]),
    set: (_datamap, time) => write(key, Math.round(slotOfTime(time))),
    options: () => timesOfDay,
    format: (datamap, time) => (time ? formatDateToTime(time, Boolean(datamap.systemTime24)) : NO_VALUE),
    ...members,
  });
}

interface PairEnd extends Partial<Setting<number>> {
  /** The lowest and the highest value that may be chosen for this end. */
  between(datamap: Datamap): [lowest: number, highest: number];
}

export type End = 'low' | 'high';

interface Pair {
  range(datamap: Datamap): Range;
  write(datamap: Datamap, range: Range, chosen: End): PartialDatamap;
  step(datamap: Datamap): number;
  format: Setting<number>['format'];
  low: PairEnd;
  high: PairEnd;
}

/** Two numbers that keep their distance: choosing one moves the other when the two would come too close. */
export function pair({ range, write: store, step, format, ...ends }: Pair) {
  const end = (name: End) => {
    const { between, ...members } = ends[name];
    return setting<number>({
      get: (datamap) => range(datamap)[name],
      set(datamap, value) {
        const chosen = range(datamap);
        chosen[name] = MathUtils.clamp(value, ...between(datamap));
        return store(datamap, chosen, name);
      },
      options: (datamap) => MathUtils.fill(...between(datamap), step(datamap)),
      disabled(datamap, value) {
        const [lowest, highest] = between(datamap);
        return value < lowest || value > highest;
      },
      format,
      ...members,
    });
  };
  return { low: end('low'), high: end('high') };
}

/** What depends on the user's unit of temperature. */
export const byUnit = <Value>({ units }: Datamap, fahrenheit: Value, celsius: Value): Value =>
  units === UnitCode.Fahrenheit ? fahrenheit : celsius;

/** 72°F or 22.5°C. */
export const degrees: Setting<number>['format'] = (datamap, value) =>
  value === undefined ? NO_VALUE : `${value}${formatDegreeUnits(datamap.units)}`;

/** The words of a number: `unit(' sec')`. */
export const unit =
  (name: string): Setting<number>['format'] =>
  (_datamap, value) =>
    value === undefined ? NO_VALUE : `${value}${name}`;

export const percent = unit('%');
