import type { PartialDatamap } from './record';
import { typedDatamap } from './whole';

/**
 * The datamap that a thermostat or the cloud has answered with. One that has just started answers with nothing or with a
 * few keys, which would read as default settings; no whole one lacks the unit of its temperatures.
 */
export function answeredDatamap(answer: unknown): PartialDatamap {
  const datamap = typeof answer === 'object' && answer !== null ? typedDatamap(answer) : {};
  if (datamap.units === undefined) throw new Error('The answer is no whole datamap');
  return datamap;
}
