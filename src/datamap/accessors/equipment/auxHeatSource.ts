/** A heater on one of the thermostat's aux terminals. */
import { formatDegreeUnits } from '@/utils/common';
import { MathUtils, TemperatureUnit } from '@/utils/math';
import { CirculationSpeed as SpeedCode, Protocol } from '../../enumerations';
import type { Datamap, KeyOf } from '../../record';
import { Range } from '../range';
import { amount, byUnit, choice, degrees, NO_VALUE, pair, toggle, unit, withSwitch } from '../setting';
import { hasHeatPump } from './capabilities';
import { auxHeatOptions, heatPumpKeys, heatPumpOptions, lockout, LOCKOUT_GAP, tenths } from './lockouts';
import { portConnection } from './ports';
import * as ZoneBoard from './zoneBoard';

const { intervalCelsiusToUser } = TemperatureUnit;

export const supported = (datamap: Datamap) =>
  datamap.equipmentCommunication === Protocol.CT ? !ZoneBoard.isSecondary(datamap) : datamap.ctSystemCapHeat;

export const Connection = portConnection('AuxHeaterConnection');

const HEAT_PUMP = false;
const AUX_HEAT = true;

/** Which source heats first. */
export const PrimaryHeatSource = {
  HEAT_PUMP,
  AUX_HEAT,
  ...toggle('AuxHeaterControl', undefined, {
    format: (_datamap, source) => (source === AUX_HEAT ? 'aux heat' : 'heat pump'),
  }),
  disabled: (datamap: Datamap, source: boolean) => source === HEAT_PUMP && !hasHeatPump(datamap),
};

const isAuxHeatPrimary = ({ AuxHeaterControl }: Datamap) => Boolean(AuxHeaterControl);

/** The lockouts move the outdoor unit's own where the two heat sources would come too close. */
export const AuxHeatLockout = withSwitch(
  lockout({
    options: auxHeatOptions,
    read: ({ heatPumpLockoutTemp, AuxHeaterLockout }) =>
      Math.max(heatPumpLockoutTemp + LOCKOUT_GAP, AuxHeaterLockout),
    write({ heatPumpLockoutTemp, auxHeatLockoutTemp, AuxHeaterHeatPumpLockout }, celsius) {
      const below = tenths(celsius - LOCKOUT_GAP);
      const pushed = heatPumpLockoutTemp > below;
      return {
        AuxHeaterLockout: celsius,
        ...(pushed && { heatPumpLockoutTemp: below }),
        ...(pushed && auxHeatLockoutTemp < celsius && { auxHeatLockoutTemp: celsius }),
        ...(AuxHeaterHeatPumpLockout > below && { AuxHeaterHeatPumpLockout: below }),
      };
    },
    // The number 0 of the profile editor does not count.
    supported: ({ AuxHeaterControl }) => AuxHeaterControl === false,
  }),
  'AuxHeaterLockoutEnable',
);

export const HeatPumpLockout = withSwitch(
  lockout({
    options: heatPumpOptions,
    read: ({ AuxHeaterHeatPumpLockout }) => AuxHeaterHeatPumpLockout,
    write({ auxHeatLockoutTemp, AuxHeaterLockout }, celsius) {
      const above = tenths(celsius + LOCKOUT_GAP);
      return {
        ...heatPumpKeys(celsius),
        ...(auxHeatLockoutTemp < above && { auxHeatLockoutTemp: above }),
        ...(AuxHeaterLockout < above && { AuxHeaterLockout: above }),
      };
    },
    supported: hasHeatPump,
  }),
  'AuxHeaterHeatPumpLockoutEnable',
);

/** How far below the setpoint the other source joins in: the codes 0 to 4 are -1 to -5 °C. */
export const SetpointDifferential = choice(
  'AuxHeaterSetPointGap',
  [4, 3, 2, 1, 0].map((code) => [code, ''] as const),
  {
    format: (datamap, code = 0) => degrees(datamap, intervalCelsiusToUser(datamap, -code - 1)),
    supported: (datamap) => isAuxHeatPrimary(datamap) && hasHeatPump(datamap),
  },
);

/** How far from the setpoint the heater turns on and off, in Celsius by the code that is stored. */
const differentials = {
  primary: {
    onKey: 'AuxHeaterControlTonPrimaryAux',
    offKey: 'AuxHeaterControlToffPrimaryAux',
    on: [-0.5, -1],
    off: [0.5],
  },
  secondary: {
    onKey: 'AuxHeaterControlTonSecondaryAux',
    offKey: 'AuxHeaterControlToffSecondaryAux',
    on: [-1.5, -2, -2.5, -3, -3.5, -4],
    off: [0.5, 0, -0.5, -1, -1.5, -2],
  },
} satisfies Record<string, { onKey: KeyOf<number>; offKey: KeyOf<number>; on: number[]; off: number[] }>;

const inUse = (datamap: Datamap) =>
  isAuxHeatPrimary(datamap) ? differentials.primary : differentials.secondary;

const offsets = (datamap: Datamap, end: 'on' | 'off') =>
  inUse(datamap)[end].map((celsius) => intervalCelsiusToUser(datamap, celsius));

const bounds = (datamap: Datamap, end: 'on' | 'off'): [number, number] => {
  const values = offsets(datamap, end);
  return [Math.min(...values), Math.max(...values)];
};

const choices = (datamap: Datamap, end: 'on' | 'off') =>
  MathUtils.unique(offsets(datamap, end)).sort(MathUtils.sortAscending);

/** Two codes may stand for one Fahrenheit value; the first is stored. */
const codeOf = (datamap: Datamap, end: 'on' | 'off', value: number) => {
  const values = offsets(datamap, end);
  return values.indexOf(MathUtils.snap(value, values) ?? 0);
};

const leastDistance = (datamap: Datamap) => (isAuxHeatPrimary(datamap) ? 0 : byUnit(datamap, 3, 2));

const turnOnAndOff = pair({
  range(datamap) {
    const { onKey, offKey } = inUse(datamap);
    const [on, off] = [offsets(datamap, 'on'), offsets(datamap, 'off')];
    return new Range(on[datamap[onKey]] ?? on[0] ?? 0, off[datamap[offKey]] ?? off[0] ?? 0, {
      deltaMin: leastDistance(datamap),
      min: Math.min(...on),
      max: Math.max(...off),
    });
  },
  write(datamap, { low, high }) {
    const { onKey, offKey } = inUse(datamap);
    return { [onKey]: codeOf(datamap, 'on', low), [offKey]: codeOf(datamap, 'off', high) };
  },
  step: TemperatureUnit.temperaturePrecision,
  format: (datamap, value) =>
    value === undefined
      ? NO_VALUE
      : value.toFixed(TemperatureUnit.fractionDigits(datamap)) + formatDegreeUnits(datamap.units),
  low: { between: (datamap) => bounds(datamap, 'on'), options: (datamap) => choices(datamap, 'on') },
  high: { between: (datamap) => bounds(datamap, 'off'), options: (datamap) => choices(datamap, 'off') },
});

/** Whether the heater follows the two differentials below; as the primary source it always does. */
export const TemperatureOnOff = toggle('AuxHeaterTonToffEnable', undefined, {
  supported: (datamap) => !isAuxHeatPrimary(datamap),
});

const followsDifferentials = (datamap: Datamap) =>
  isAuxHeatPrimary(datamap) || TemperatureOnOff.get(datamap) === true;

export const TemperatureOn = { ...turnOnAndOff.low, supported: followsDifferentials };
export const TemperatureOff = { ...turnOnAndOff.high, supported: followsDifferentials };

/** Communicating equipment runs its own fan with the heater; a ductless unit's fan is chosen here. */
const isDuctless = ({ equipmentCommunication }: Datamap) => equipmentCommunication !== Protocol.CT;

export const FanEnabled = toggle('AuxHeaterIndoorFanEnable', { off: 0, on: 1 }, { supported: isDuctless });

const fanRuns = (datamap: Datamap) => isDuctless(datamap) && FanEnabled.get(datamap) === true;

export const FanSpeed = choice<SpeedCode>(
  'AuxHeaterIndoorFanSpeed',
  [
    [SpeedCode.Low, 'low'],
    [SpeedCode.Medium, 'medium'],
    [SpeedCode.High, 'high'],
  ],
  { supported: fanRuns },
);

const fanDelay = (key: KeyOf<number>) =>
  amount(key, MathUtils.fill(0, 5), unit(' min'), { supported: fanRuns });

export const FanOnDelay = fanDelay('AuxHeaterIndoorFanOnDelay');
export const FanOffDelay = fanDelay('AuxHeaterIndoorFanOffDelay');
