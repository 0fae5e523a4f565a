/** How far from the heating setpoint an aux heater turns on and off. */
import { formatDegreeUnits } from '@/utils/formats';
import { MathUtils, TemperatureUnit } from '@/utils/math';
import type { Datamap, KeyOf } from '../../record';
import { Range } from '../range';
import type { End } from '../setting';
import { NO_VALUE, pair } from '../setting';

interface Differential {
  key: KeyOf<number>;
  /** In Celsius, by the code that is stored. */
  celsius: readonly number[];
}

type Differentials = Record<End, Differential>;

const asPrimary: Differentials = {
  low: { key: 'AuxHeaterControlTonPrimaryAux', celsius: [-0.5, -1] },
  high: { key: 'AuxHeaterControlToffPrimaryAux', celsius: [0.5] },
};

const asSecondary: Differentials = {
  low: { key: 'AuxHeaterControlTonSecondaryAux', celsius: [-1.5, -2, -2.5, -3, -3.5, -4] },
  high: { key: 'AuxHeaterControlToffSecondaryAux', celsius: [0.5, 0, -0.5, -1, -1.5, -2] },
};

export const isAuxHeatPrimary = ({ AuxHeaterControl }: Datamap) => Boolean(AuxHeaterControl);

const inUse = (datamap: Datamap) => (isAuxHeatPrimary(datamap) ? asPrimary : asSecondary);

const valuesOf = (datamap: Datamap, end: End) =>
  inUse(datamap)[end].celsius.map((celsius) => TemperatureUnit.intervalCelsiusToUser(datamap, celsius));

/** Two codes may stand for one Fahrenheit value; the first is stored. */
const written = (datamap: Datamap, end: End, value: number) => {
  const values = valuesOf(datamap, end);
  return { [inUse(datamap)[end].key]: values.indexOf(MathUtils.snap(value, values) ?? 0) };
};

const current = (datamap: Datamap, end: End) => {
  const values = valuesOf(datamap, end);
  return values[datamap[inUse(datamap)[end].key]] ?? values[0] ?? 0;
};

const member = (end: End) => ({
  between(datamap: Datamap): [number, number] {
    const values = valuesOf(datamap, end);
    return [Math.min(...values), Math.max(...values)];
  },
  options: (datamap: Datamap) => MathUtils.unique(valuesOf(datamap, end)).sort(MathUtils.sortAscending),
});

interface Rule {
  leastDistance(datamap: Datamap): number;
  /** Whether the end that was not chosen is written even when it stays. */
  writesBoth: boolean;
}

/** The low end turns the heater on, the high end turns it off. */
export const turnOnAndOff = ({ leastDistance, writesBoth }: Rule) =>
  pair({
    range: (datamap) =>
      new Range(current(datamap, 'low'), current(datamap, 'high'), {
        deltaMin: leastDistance(datamap),
        min: Math.min(...valuesOf(datamap, 'low')),
        max: Math.max(...valuesOf(datamap, 'high')),
      }),
    write(datamap, range, chosen) {
      const partner = chosen === 'low' ? 'high' : 'low';
      const partnerMoved = range[partner] !== current(datamap, partner);
      return {
        ...written(datamap, chosen, range[chosen]),
        ...((writesBoth || partnerMoved) && written(datamap, partner, range[partner])),
      };
    },
    step: TemperatureUnit.temperaturePrecision,
    format: (datamap, value) =>
      value === undefined
        ? NO_VALUE
        : value.toFixed(TemperatureUnit.fractionDigits(datamap)) + formatDegreeUnits(datamap.units),
    low: member('low'),
    high: member('high'),
  });
