/** The aux heater of a profile. Profiles keep its switches as 0 and 1. */
import { MathUtils, TemperatureUnit } from '@/utils/math';
import type { Datamap, KeyOf } from '../../record';
import * as AuxHeatSource from '../equipment/auxHeatSource';
import { hasHeatPump } from '../equipment/capabilities';
import { isAuxHeatPrimary, turnOnAndOff } from '../equipment/differentials';
import { portSwitch } from '../equipment/ports';
import { Range } from '../range';
import { byUnit, degrees, pair, toggle, withSwitch } from '../setting';

const asNumber = { off: 0, on: 1 };

/** Ductless equipment has its heater on the first port, if on any. */
export const Connected = portSwitch(AuxHeatSource.Connection);

/** On, the aux heater heats first; off, the heat pump. */
export const AuxHeatFirst = toggle('AuxHeaterControl', asNumber, {
  format: (_datamap, auxHeat) => (auxHeat ? 'aux heat' : 'heat pump'),
});

const step = (datamap: Datamap) => byUnit(datamap, 5, 2.5);

type Bounds = (datamap: Datamap) => [lowest: number, highest: number];

const heatPumpBounds: Bounds = (datamap) => byUnit(datamap, [-20, 65], [-27.5, 17.5]);
const auxHeatBounds: Bounds = (datamap) => byUnit(datamap, [-10, 75], [-22.5, 22.5]);

/** The stored temperature as the nearest of those offered. */
function nearest(datamap: Datamap, key: KeyOf<number>, bounds: Bounds) {
  const temperature = TemperatureUnit.deserializeSetpoint(datamap, datamap[key]);
  return MathUtils.snap(temperature, MathUtils.fill(...bounds(datamap), step(datamap))) ?? temperature;
}

const lockouts = pair({
  range: (datamap) =>
    new Range(
      nearest(datamap, 'AuxHeaterHeatPumpLockout', heatPumpBounds),
      nearest(datamap, 'AuxHeaterLockout', auxHeatBounds),
      { deltaMin: TemperatureUnit.intervalFahrenheitToUser(datamap, 10) },
    ),
  write: (datamap, { low, high }) => ({
    AuxHeaterHeatPumpLockout: TemperatureUnit.temperatureUserToCelsius(datamap, low),
    AuxHeaterLockout: TemperatureUnit.temperatureUserToCelsius(datamap, high),
  }),
  step,
  format: degrees,
  low: { between: heatPumpBounds, supported: hasHeatPump },
  // Only once the heat pump was chosen here: a datamap that was never edited holds false.
  high: { between: auxHeatBounds, supported: ({ AuxHeaterControl }) => AuxHeaterControl === 0 },
});

/** The heat pump does not run below this outdoor temperature. */
export const HeatPumpLockout = withSwitch(lockouts.low, 'AuxHeaterHeatPumpLockoutEnable', asNumber);
/** The aux heater does not run above this outdoor temperature. */
export const AuxHeatLockout = withSwitch(lockouts.high, 'AuxHeaterLockoutEnable', asNumber);

/** Offered from the smallest difference to the largest. */
export const SetpointDifferential = {
  ...AuxHeatSource.SetpointDifferential,
  options: () => [0, 1, 2, 3, 4],
};

/** Always followed, and further apart than those of other equipment while the heat pump heats first. */
const differentials = turnOnAndOff({
  leastDistance: (datamap) => (isAuxHeatPrimary(datamap) ? 0 : byUnit(datamap, 3, 2)),
  writesBoth: true,
});

export const TemperatureOn = { ...differentials.low, format: degrees };
export const TemperatureOff = { ...differentials.high, format: degrees };
