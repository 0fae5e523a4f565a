import { initialState } from './defaults';
import { TemperatureUnit } from './enumerations';
import type { Datamap, DatamapKey } from './record';
import { forEachKey } from './record';

type Value = number | boolean | string;

const words = new Map<unknown, boolean>([
  ['true', true],
  ['false', false],
]);

/** Some thermostats send numbers and switches as texts: then 10 and 2 degrees would be 102. */
function inTypeOf(initial: Value, value: unknown): Value {
  if (value === null) return initial;
  if (typeof initial === 'string') return String(value);
  const plain = words.get(value) ?? value;
  if (typeof plain === 'boolean' && typeof initial === 'boolean') return plain;
  // Switches are kept as 0 and 1 too, and stay so.
  const number = plain === '' ? NaN : Number(plain);
  return Number.isNaN(number) ? initial : number;
}

/** What stands for "no value", by the size of the value. */
export const noValues: ReadonlySet<unknown> = new Set([255, 32767, 65535, 4294967295]);

let highest: Map<string, number> | undefined;

/** A profile leaves a setting to the thermostat by a number that the setting itself cannot have. */
function isLeftOut(key: string, value: Value): boolean {
  if (!noValues.has(value)) return false;
  if (!highest) {
    const found = new Map<string, number>();
    forEachKey((name, { range, marker }) => range && found.set(name, marker ?? range[1]));
    highest = found;
  }
  return Number(value) > (highest.get(key) ?? Infinity);
}

/** A record of a thermostat or a profile with every key, whatever its writer left out or wrote in another type. */
export function wholeDatamap(record: object): Datamap {
  const whole: Record<string, unknown> = { ...initialState, ...record };
  for (const key of Object.keys(record)) {
    const initial = initialState[key as DatamapKey];
    const sent = whole[key];
    // Of thousands of keys few need more than a look.
    if (initial === undefined || sent === initial) continue;
    if (typeof sent === typeof initial && !noValues.has(sent)) continue;
    const value = inTypeOf(initial, sent);
    whole[key] = isLeftOut(key, value) ? initial : value;
  }
  // Nothing can be shown in a unit that is not known.
  if (whole.units !== TemperatureUnit.Celsius) whole.units = TemperatureUnit.Fahrenheit;
  return whole as unknown as Datamap;
}
