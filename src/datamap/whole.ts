import { initialState } from './defaults';
import { TemperatureUnit } from './enumerations';
import type { Datamap, DatamapKey, PartialDatamap } from './record';
import { forEachKey } from './record';

type Value = number | boolean | string;
type Values = Record<string, Value | undefined>;

const words = new Map<unknown, boolean>([
  ['true', true],
  ['false', false],
]);

/** Nothing for a value that the key cannot have. */
function inTypeOf(initial: Value, value: unknown): Value | undefined {
  if (value === null) return undefined;
  if (typeof initial === 'string') return String(value);
  const plain = words.get(value) ?? value;
  if (typeof plain === 'boolean' && typeof initial === 'boolean') return plain;
  // Switches are kept as 0 and 1 too, and stay so.
  const number = plain === '' ? NaN : Number(plain);
  return Number.isNaN(number) ? undefined : number;
}

/** A record as it was sent, in the types of its keys. Some thermostats send all as texts: then 10 and 2 degrees are 102. */
export function typedDatamap(record: object): PartialDatamap {
  const typed: Values = { ...record };
  for (const key of Object.keys(typed)) {
    const initial = initialState[key as DatamapKey];
    if (initial === undefined || typeof typed[key] === typeof initial) continue;
    const value = inTypeOf(initial, typed[key]);
    if (value === undefined) delete typed[key];
    else typed[key] = value;
  }
  return typed as PartialDatamap;
}

/** What stands for "no value", by the size of the value. */
export const noValues: ReadonlySet<unknown> = new Set([255, 32767, 65535, 4294967295]);

let highest: Map<string, number> | undefined;

/** A profile leaves a setting to the thermostat by a number that the setting itself cannot have. */
function isLeftOut(key: string, value: unknown): boolean {
  if (!noValues.has(value)) return false;
  if (!highest) {
    const found = new Map<string, number>();
    forEachKey((name, { range, marker }) => range && found.set(name, marker ?? range[1]));
    highest = found;
  }
  return Number(value) > (highest.get(key) ?? Infinity);
}

/** A record of a thermostat or a profile with every key, whatever its writer left out. */
export function wholeDatamap(record: object): Datamap {
  const typed = typedDatamap(record);
  const whole: Datamap = { ...initialState, ...typed };
  const leftOut = (Object.keys(typed) as DatamapKey[]).filter(
    (key) => whole[key] !== initialState[key] && isLeftOut(key, whole[key]),
  );
  for (const key of leftOut) Object.assign(whole, { [key]: initialState[key] });
  // Nothing can be shown in a unit that is not known.
  if (whole.units !== TemperatureUnit.Celsius) whole.units = TemperatureUnit.Fahrenheit;
  return whole;
}
