/** What the equipment reports of itself. Where a value's scale is not known, the number is shown alone. */
import { TemperatureUnit } from '@/utils/math';
import type { Datamap, KeyOf } from '../../record';
import type { Reading } from '../setting';
import { degrees, isReported, reading, toggle, unit } from '../setting';

export const plain = (key: KeyOf<number>) => reading(key, unit(''));

/** A difference of temperatures, reported in tenths of a degree Fahrenheit. */
export const difference = (key: KeyOf<number>) =>
  reading(key, degrees, (datamap, tenths) =>
    TemperatureUnit.snapToPrecision(datamap, TemperatureUnit.intervalFahrenheitToUser(datamap, tenths / 10)),
  );

/** Whether a unit does something now, from the demand that it serves. */
export const activity = (key: KeyOf<number>): Reading<boolean> => ({
  get: (datamap) => (isReported(datamap, key) ? datamap[key] > 0 : undefined),
  format: (_datamap, active) => (active ? 'active' : 'not active'),
  supported: (datamap) => isReported(datamap, key),
});

/** Whether one of the thermostat's aux outputs is on now. */
export function output(key: KeyOf<boolean>): Reading<boolean> {
  const { get, format, supported } = toggle(key);
  return { get, format, supported };
}

/** The first of several readings that the equipment reports. */
export function firstReported<Value>(...readings: [Reading<Value>, ...Reading<Value>[]]): Reading<Value> {
  const source = (datamap: Datamap) => readings.find(({ supported }) => supported(datamap)) ?? readings[0];
  return {
    get: (datamap) => source(datamap).get(datamap),
    format: (datamap, value) => source(datamap).format(datamap, value),
    supported: (datamap) => source(datamap).supported(datamap),
  };
}
