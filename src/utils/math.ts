/** Brings a value to a multiple of a step, keeping decimal steps clean: 0.35 by 0.1 gives 0.4. */
function roundToStep(rounding: (value: number) => number, value: number, step: number): number {
  const scale = Number.isInteger(step) ? 1 : 10 ** countFractionDigits(step);
  const wholeStep = Math.round(step * scale);
  // Adding zero turns -0 into 0, which would otherwise be shown and stored as "-0".
  return (rounding((value * scale) / wholeStep) * wholeStep) / scale + 0;
}

const round = (value: number, step = 1) => roundToStep(Math.round, value, step);
const ceil = (value: number, step = 1) => roundToStep(Math.ceil, value, step);
const floor = (value: number, step = 1) => roundToStep(Math.floor, value, step);

function countFractionDigits(value: number): number {
  if (!Number.isFinite(value)) return 0;
  let digits = 0;
  // Numbers too small for a short decimal form would never end the search.
  for (let factor = 1; digits < 20 && Math.round(value * factor) / factor !== value; factor *= 10)
    digits += 1;
  return digits;
}

const intervalCelsiusToFahrenheit = (interval: number) => round(interval * 1.8);
const intervalFahrenheitToCelsius = (interval: number) => round(interval / 1.8, 0.1);
const temperatureCelsiusToFahrenheit = (celsius: number) => intervalCelsiusToFahrenheit(celsius) + 32;
const temperatureFahrenheitToCelsius = (fahrenheit: number) => intervalFahrenheitToCelsius(fahrenheit - 32);

/** Readings are converted for display without rounding; settings go through TemperatureUnit. */
export const toFahrenheit = (celsius: number) => celsius * 1.8 + 32;
export const toCelsius = (fahrenheit: number) => (fahrenheit - 32) / 1.8;

/** Every value from start up to end. The step must be above 0. */
function fill(start: number, end: number, step = 1): number[] {
  const values: number[] = [];
  for (let value = start; value <= end; value += step) values.push(value);
  return values;
}

/** The entry nearest to the value; of two equally near ones the earlier. */
function snap(value: number, list: readonly number[]): number | undefined {
  let nearest = list[0];
  for (const entry of list) {
    if (nearest === undefined || Math.abs(entry - value) < Math.abs(nearest - value)) nearest = entry;
  }
  return nearest;
}

/** The list without repeats; the last of equal entries stays. */
function unique<T>(list: readonly T[], equal: (a: T, b: T) => boolean = Object.is): T[] {
  return list.filter((entry, index) => !list.slice(index + 1).some((later) => equal(entry, later)));
}

const sortAscending = (a: number, b: number) => a - b;
const sortDescending = (a: number, b: number) => b - a;

const hexString = (value: number, width = 2): string | undefined =>
  Number.isNaN(value) ? undefined : value.toString(16).toUpperCase().padStart(width, '0');

export type Duration = { hours: number; minutes: number };
export type PlainTime = { hour: number; minute: number };

function splitHours(total: number): [hours: number, minutes: number] {
  const hours = floor(total / 60);
  return [hours, total - hours * 60];
}

function deserializeDuration(total: number): Duration {
  const [hours, minutes] = splitHours(total);
  return { hours, minutes };
}

function deserializePlainTime(total: number): PlainTime {
  const [hour, minute] = splitHours(total);
  return { hour, minute };
}

const serializeDuration = ({ hours = 0, minutes = 0 }: Partial<Duration>) => hours * 60 + minutes;
const serializePlainTime = ({ hour, minute }: PlainTime) => hour * 60 + minute;

const clamp = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));
const lerp = (a: number, b: number, t: number) => (1 - t) * a + b * t;
const invlerp = (a: number, b: number, value: number) => (value - a) / (b - a);

/** The fields of the changed record whose value differs from the base record's. */
function diff<T extends object>(base: Partial<T>, changed: T): Partial<T> {
  const entries = Object.entries(changed).filter(([key, value]) => value !== base[key as keyof T]);
  return Object.fromEntries(entries) as Partial<T>;
}

const identity = <T>(value: T): T => value;
const noop = (): void => undefined;
const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Thermostats fill an unset equipment text with replacement characters. */
const parseNullEquipmentString = (text: string) => (/^\uFFFD*$/.test(text) ? '' : text);

/** Runs the operation once the calls have paused, with the arguments of the latest. */
function debounce<A extends unknown[]>(operation: (...args: A) => void, waitMs = 250) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let run: (() => void) | undefined;

  const cancel = () => {
    clearTimeout(timer);
    run = undefined;
  };
  const flush = () => {
    const waiting = run;
    cancel();
    waiting?.();
  };
  const debounced = (...args: A) => {
    cancel();
    run = () => operation(...args);
    timer = setTimeout(flush, waitMs);
  };
  return Object.assign(debounced, { cancel, flush });
}

/** Runs the operation at most once in the given time and drops the calls between. */
function throttle<A extends unknown[]>(operation: (...args: A) => void, waitMs = 250) {
  let lastRun = -Infinity;
  return (...args: A) => {
    const now = Date.now();
    if (now - lastRun < waitMs) return;
    lastRun = now;
    operation(...args);
  };
}

export const MathUtils = {
  round,
  ceil,
  floor,
  countFractionDigits,
  intervalCelsiusToFahrenheit,
  intervalFahrenheitToCelsius,
  temperatureCelsiusToFahrenheit,
  temperatureFahrenheitToCelsius,
  fill,
  snap,
  unique,
  sortAscending,
  sortDescending,
  hexString,
  serializeDuration,
  deserializeDuration,
  serializePlainTime,
  deserializePlainTime,
  clamp,
  lerp,
  invlerp,
  diff,
  identity,
  noop,
  wait,
  parseNullEquipmentString,
  debounce,
  throttle,
};

/** The datamap, as far as the user's temperature unit is concerned. */
type UnitHolder = { units?: unknown };
export type TemperatureUnitId = 'fahrenheit' | 'celsius';

const units = [
  { id: 'fahrenheit', precision: 1, fractionDigits: 0 },
  { id: 'celsius', precision: 0.5, fractionDigits: 1 },
] as const;

/** The unit's place in the table is its value in the datamap. */
function unitOf(datamap: UnitHolder) {
  const unit = units.find((_unit, value) => value === datamap.units);
  if (!unit) throw new Error('Unknown temperature unit');
  return unit;
}

type Conversion = (value: number) => number;

/** A conversion that depends on the unit which the user sees. */
const byUnit =
  (conversions: Record<TemperatureUnitId, Conversion>) =>
  (datamap: UnitHolder, value: number): number =>
    conversions[unitOf(datamap).id](value) + 0;

const snapToPrecision = (datamap: UnitHolder, value: number) => round(value, unitOf(datamap).precision);

const temperatureCelsiusToUser = byUnit({ fahrenheit: temperatureCelsiusToFahrenheit, celsius: identity });

export const TemperatureUnit = {
  FAHRENHEIT: 'fahrenheit',
  CELSIUS: 'celsius',

  get: (datamap: UnitHolder): TemperatureUnitId => unitOf(datamap).id,
  set(unitId: TemperatureUnitId): { units: number } {
    const value = units.findIndex((unit) => unit.id === unitId);
    if (value < 0) throw new Error('Unknown temperature unit');
    return { units: value };
  },
  options: (): TemperatureUnitId[] => units.map((unit) => unit.id),
  format: (unitId: string): TemperatureUnitId | undefined => units.find((unit) => unit.id === unitId)?.id,

  temperaturePrecision: (datamap: UnitHolder): number => unitOf(datamap).precision,
  fractionDigits: (datamap: UnitHolder): number => unitOf(datamap).fractionDigits,
  snapToPrecision,
  deserializeSetpoint: (datamap: UnitHolder, celsius: number) =>
    snapToPrecision(datamap, temperatureCelsiusToUser(datamap, celsius)),

  temperatureCelsiusToUser,
  temperatureFahrenheitToUser: byUnit({ fahrenheit: identity, celsius: temperatureFahrenheitToCelsius }),
  temperatureUserToCelsius: byUnit({ fahrenheit: temperatureFahrenheitToCelsius, celsius: identity }),
  temperatureUserToFahrenheit: byUnit({ fahrenheit: identity, celsius: temperatureCelsiusToFahrenheit }),
  intervalCelsiusToUser: byUnit({ fahrenheit: intervalCelsiusToFahrenheit, celsius: identity }),
  intervalFahrenheitToUser: byUnit({ fahrenheit: identity, celsius: intervalFahrenheitToCelsius }),
  intervalUserToCelsius: byUnit({ fahrenheit: intervalFahrenheitToCelsius, celsius: identity }),
  intervalUserToFahrenheit: byUnit({ fahrenheit: identity, celsius: intervalCelsiusToFahrenheit }),
} as const;
