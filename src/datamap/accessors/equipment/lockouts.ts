/** The outdoor temperatures at which the heat pump and the aux heat stop. */
import { MathUtils, TemperatureUnit } from '@/utils/math';
import type { Datamap, PartialDatamap } from '../../record';
import { Range, tenths } from '../range';
import type { Setting } from '../setting';
import { byUnit, degrees, setting, withSwitch } from '../setting';
import { isDualFuel } from './capabilities';

/** The aux heat must stop at least this much, in Celsius, above the heat pump: 10 °F. */
export const LOCKOUT_GAP = MathUtils.intervalFahrenheitToCelsius(10);

const offered = (fahrenheit: readonly number[], celsius: readonly number[]) => (datamap: Datamap) =>
  byUnit(datamap, fahrenheit, celsius);

export const auxHeatOptions = offered(MathUtils.fill(-10, 75, 5), MathUtils.fill(-22.5, 22.5, 2.5));
export const heatPumpOptions = offered(MathUtils.fill(-40, 65, 5), MathUtils.fill(-40, 17.5, 2.5));

interface Lockout {
  options: Setting<number>['options'];
  /** The stored temperature, in Celsius. */
  read(datamap: Datamap): number;
  /** The keys for a temperature in Celsius. */
  write(datamap: Datamap, celsius: number): PartialDatamap;
  supported?(datamap: Datamap): boolean;
}

/** An outdoor temperature, shown as the nearest option. */
export const lockout = ({ options, read, write, ...members }: Lockout) =>
  setting<number>({
    get: (datamap) =>
      MathUtils.snap(TemperatureUnit.deserializeSetpoint(datamap, read(datamap)), options(datamap)),
    set: (datamap, value) => write(datamap, TemperatureUnit.temperatureUserToCelsius(datamap, value)),
    options,
    format: degrees,
    ...members,
  });

/** The outdoor unit's own pair of lockouts. */
const outdoorRange = ({ heatPumpLockoutTemp, auxHeatLockoutTemp }: Datamap) =>
  new Range(heatPumpLockoutTemp, auxHeatLockoutTemp, { deltaMin: LOCKOUT_GAP });

export const heatPumpKeys = (celsius: number): PartialDatamap => ({
  heatPumpLockoutTemp: celsius,
  AuxHeaterHeatPumpLockout: celsius,
});
const auxHeatKeys = (celsius: number): PartialDatamap => ({
  auxHeatLockoutTemp: celsius,
  AuxHeaterLockout: celsius,
});

const supported = (datamap: Datamap) => !isDualFuel(datamap);

export const AuxHeatLockout = lockout({
  options: auxHeatOptions,
  read: ({ heatPumpLockoutTemp, auxHeatLockoutTemp }) =>
    Math.max(tenths(heatPumpLockoutTemp + LOCKOUT_GAP), auxHeatLockoutTemp),
  write(datamap, celsius) {
    const range = outdoorRange(datamap);
    range.high = celsius;
    const pushed = range.low < datamap.heatPumpLockoutTemp;
    return { ...auxHeatKeys(range.high), ...(pushed && heatPumpKeys(range.low)) };
  },
  supported,
});

export const HeatPumpLockout = lockout({
  options: heatPumpOptions,
  read: ({ heatPumpLockoutTemp, auxHeatLockoutTemp }) =>
    Math.min(tenths(auxHeatLockoutTemp - LOCKOUT_GAP), heatPumpLockoutTemp),
  write(datamap, celsius) {
    const range = outdoorRange(datamap);
    range.low = celsius;
    const pushed = range.high > datamap.auxHeatLockoutTemp;
    return { ...heatPumpKeys(range.low), ...(pushed && auxHeatKeys(range.high)) };
  },
  supported,
});

/**
 * On dual fuel the heat pump runs above this temperature and the furnace below it. The switch puts efficiency first:
 * the furnace stays off above the balance point.
 */
export const BalancePoint = withSwitch(
  lockout({
    options: offered(MathUtils.fill(-10, 65, 5), MathUtils.fill(-22.5, 17.5, 2.5)),
    read: ({ auxHeatLockoutTemp }) => auxHeatLockoutTemp,
    write: (_datamap, celsius) => ({ heatPumpLockoutTemp: celsius, auxHeatLockoutTemp: celsius }),
    supported: isDualFuel,
  }),
  'ctDualFuelFurnaceLockoutEnable',
);
