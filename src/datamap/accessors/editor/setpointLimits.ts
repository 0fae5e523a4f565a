import { MathUtils, TemperatureUnit } from '@/utils/math';
import type { Datamap } from '../../record';
import type { Setting } from '../setting';
import { byUnit, degrees, setting } from '../setting';
import { getProtocolLimits } from '../thermostat/temperature';

/** What the record can hold, in Celsius. */
const LOWEST = 10;
const HIGHEST = 32.2;

/** Each limit is stored as chosen, without regard to the other. */
const limit = (
  key: 'tempSPMin' | 'tempSPMax',
  between: (datamap: Datamap) => [lowest: number, highest: number],
): Setting<number> => {
  const toUser = (datamap: Datamap, celsius: number) =>
    MathUtils.ceil(
      TemperatureUnit.temperatureCelsiusToUser(datamap, celsius),
      TemperatureUnit.temperaturePrecision(datamap),
    );
  return setting({
    get: (datamap) => toUser(datamap, datamap[key]),
    set: (datamap, value) => ({ [key]: TemperatureUnit.temperatureUserToCelsius(datamap, value) }),
    options(datamap) {
      const [lowest, highest] = between(datamap);
      return MathUtils.fill(
        Math.max(lowest, toUser(datamap, LOWEST)),
        Math.min(highest, TemperatureUnit.temperatureCelsiusToUser(datamap, HIGHEST)),
        TemperatureUnit.temperaturePrecision(datamap),
      );
    },
    format: degrees,
  });
};

export const MinSetpoint = limit('tempSPMin', (datamap) => {
  const { minHeat, maxHeat } = getProtocolLimits(datamap);
  return [minHeat - byUnit(datamap, 7, 4), maxHeat + byUnit(datamap, 2, 1)];
});

export const MaxSetpoint = limit('tempSPMax', (datamap) => {
  const { minCool, maxCool } = getProtocolLimits(datamap);
  return [minCool - byUnit(datamap, 12, 7), maxCool];
});
