import { MathUtils, TemperatureUnit } from '@/utils/math';
import { Control, Language, Protocol, ScheduleOverride } from '../../enumerations';
import type { Datamap, KeyOf, PartialDatamap } from '../../record';
import { Range } from '../range';
import { byUnit, degrees, interval, pair, reading } from '../setting';
import { getControl } from './control';

const { fill } = MathUtils;
const { deserializeSetpoint, intervalCelsiusToUser, intervalUserToCelsius } = TemperatureUnit;
const { temperatureCelsiusToUser, temperaturePrecision, temperatureUserToCelsius } = TemperatureUnit;

/** The number alone, as the thermostat's language writes it: 22.0 or 22,0 in Celsius, 72 in Fahrenheit. */
export function formatTemperature(datamap: Datamap, value: number): string {
  const text = value.toFixed(TemperatureUnit.fractionDigits(datamap));
  return datamap.language === Language.French ? text.replace('.', ',') : text;
}

interface Limits {
  minHeat: number;
  maxHeat: number;
  minCool: number;
  maxCool: number;
}

/** What each equipment protocol allows, in Celsius. */
const celsiusLimits: Record<Protocol, Limits> = {
  [Protocol.CT]: { minHeat: 10, maxHeat: 32, minCool: 10, maxCool: 32 },
  [Protocol.Q5Q6]: { minHeat: 16, maxHeat: 31.1, minCool: 16.7, maxCool: 32 },
  [Protocol.R33]: { minHeat: 13.9, maxHeat: 30, minCool: 17.8, maxCool: 32 },
};

/** Limits move inwards to the steps of the user's unit. */
const lowest = (datamap: Datamap, ...values: number[]) =>
  MathUtils.ceil(Math.max(...values), temperaturePrecision(datamap));
const highest = (datamap: Datamap, ...values: number[]) =>
  MathUtils.floor(Math.min(...values), temperaturePrecision(datamap));

/** The setpoints that the equipment's protocol allows, in the user's unit. */
export function getProtocolLimits(datamap: Datamap): Limits {
  const limits = celsiusLimits[datamap.equipmentCommunication as Protocol] ?? celsiusLimits[Protocol.CT];
  const toUser = (celsius: number) => temperatureCelsiusToUser(datamap, celsius);
  return {
    minHeat: lowest(datamap, toUser(limits.minHeat)),
    maxHeat: highest(datamap, toUser(limits.maxHeat)),
    minCool: lowest(datamap, toUser(limits.minCool)),
    maxCool: highest(datamap, toUser(limits.maxCool)),
  };
}

const getDeadband = (datamap: Datamap) =>
  TemperatureUnit.snapToPrecision(datamap, intervalCelsiusToUser(datamap, datamap.tempDeltaMin));

/** The setpoints that may be chosen: within the protocol's limits and the installer's, a deadband apart. */
export function getSetpointLimits(datamap: Datamap): Limits {
  const protocol = getProtocolLimits(datamap);
  const deadband = getDeadband(datamap);
  const min = temperatureCelsiusToUser(datamap, datamap.tempSPMin);
  const max = temperatureCelsiusToUser(datamap, datamap.tempSPMax);
  return {
    minHeat: lowest(datamap, min, protocol.minHeat),
    maxHeat: highest(datamap, max - deadband, protocol.maxCool - deadband, protocol.maxHeat),
    minCool: lowest(datamap, min + deadband, protocol.minCool, protocol.minHeat + deadband),
    maxCool: highest(datamap, max, protocol.maxCool),
  };
}

type SetpointKey = KeyOf<number>;
type Pair = readonly [heat: SetpointKey, cool: SetpointKey];

const home: Pair = ['hspHome', 'cspHome'];
const away: Pair = ['hspAway', 'cspAway'];
const scheduled: Pair = ['hspSched', 'cspSched'];
const fixed: Pair = ['adrStaticHeat', 'adrStaticCool'];
const furthest: Pair = ['adrEventHeatMin', 'adrEventCoolMax'];

const inForce = (datamap: Datamap): Pair =>
  ({ [Control.Adjust]: home, [Control.Away]: away, [Control.Schedule]: scheduled })[getControl(datamap)];

/** A heating and a cooling setpoint that stay a deadband apart. */
function setpoints(
  source: (datamap: Datamap) => Pair,
  [heatKey, coolKey]: Pair,
  alongside: (datamap: Datamap) => PartialDatamap = () => ({}),
) {
  const { low, high } = pair({
    range(datamap) {
      const [heat, cool] = source(datamap);
      const { minHeat, maxCool } = getSetpointLimits(datamap);
      return new Range(
        deserializeSetpoint(datamap, datamap[heat]),
        deserializeSetpoint(datamap, datamap[cool]),
        { deltaMin: getDeadband(datamap), min: minHeat, max: maxCool },
      );
    },
    write: (datamap, range) => ({
      [heatKey]: temperatureUserToCelsius(datamap, range.low),
      [coolKey]: temperatureUserToCelsius(datamap, range.high),
      ...alongside(datamap),
    }),
    step: temperaturePrecision,
    format: degrees,
    low: {
      between(datamap) {
        const { minHeat, maxHeat } = getSetpointLimits(datamap);
        return [minHeat, maxHeat];
      },
    },
    high: {
      between(datamap) {
        const { minCool, maxCool } = getSetpointLimits(datamap);
        return [minCool, maxCool];
      },
    },
  });
  return { Heat: low, Cool: high };
}

export const SetpointsHome = setpoints(() => home, home);
export const SetpointsAway = setpoints(() => away, away);
export const SetpointsScheduled = setpoints(() => scheduled, scheduled);

/** The pair in force. Changing it is a manual change: it ends away and pauses the schedule. */
export const SetpointsActive = setpoints(inForce, home, ({ geofencingAway, schedEnabled }) => ({
  ...(geofencingAway && { geofencingAway: false }),
  ...(schedEnabled && { schedOverride: ScheduleOverride.Adjust }),
}));

/** While the utility asks to save energy: the setpoints to keep, or how far those in force may move. */
export const DemandResponseFixedSetpoint = setpoints(() => fixed, fixed);
export const DemandResponseEventSetpoint = setpoints(() => furthest, furthest);

/** The limits offered leave room for the least deadband. Under a larger one the outermost cannot be chosen. */
const leastRoom = (datamap: Datamap) => byUnit(datamap, 2, 1);

const userLimits = pair({
  range(datamap) {
    const { minHeat, maxCool } = getSetpointLimits(datamap);
    const protocol = getProtocolLimits(datamap);
    const limits = { deltaMin: getDeadband(datamap), min: protocol.minHeat, max: protocol.maxCool };
    return new Range(minHeat, maxCool, limits);
  },
  write: (datamap, { low, high }) => ({
    tempSPMin: temperatureUserToCelsius(datamap, low),
    tempSPMax: temperatureUserToCelsius(datamap, high),
  }),
  step: temperaturePrecision,
  format: degrees,
  low: {
    between(datamap) {
      const { minHeat, maxCool } = getProtocolLimits(datamap);
      return [minHeat, maxCool - getDeadband(datamap)];
    },
    options(datamap) {
      const { minHeat, maxHeat } = getProtocolLimits(datamap);
      return fill(minHeat, maxHeat - leastRoom(datamap), temperaturePrecision(datamap));
    },
  },
  high: {
    between(datamap) {
      const { minHeat, maxCool } = getProtocolLimits(datamap);
      return [minHeat + getDeadband(datamap), maxCool];
    },
    options(datamap) {
      const { minCool, maxCool } = getProtocolLimits(datamap);
      return fill(minCool + leastRoom(datamap), maxCool, temperaturePrecision(datamap));
    },
  },
});

/** The lowest heating and the highest cooling setpoint that the thermostat's user may choose. */
export const SetpointLimits = { MinHeat: userLimits.low, MaxCool: userLimits.high };

/** The largest deadband that leaves a heating and a cooling setpoint within the limits. */
function largestDeadband(datamap: Datamap) {
  const { minHeat, maxCool } = getSetpointLimits(datamap);
  const between = [intervalCelsiusToUser(datamap, 1), intervalCelsiusToUser(datamap, 5)] as const;
  return MathUtils.clamp(maxCool - minHeat, ...between);
}

/** How far cooling may go below its setpoint to dehumidify stays 1 °C below the deadband. */
const overcoolAndDeadband = pair({
  range: (datamap) =>
    new Range(intervalCelsiusToUser(datamap, datamap.overcoolAmount), getDeadband(datamap), {
      deltaMin: intervalCelsiusToUser(datamap, 1),
      min: 0,
      max: intervalCelsiusToUser(datamap, 5),
    }),
  write: (datamap, { low, high }) => ({
    overcoolAmount: Math.min(intervalUserToCelsius(datamap, low), 2),
    tempDeltaMin: intervalUserToCelsius(datamap, high),
  }),
  step: temperaturePrecision,
  format: degrees,
  low: {
    between(datamap) {
      const belowDeadband = largestDeadband(datamap) - intervalCelsiusToUser(datamap, 1);
      return [0, Math.min(intervalCelsiusToUser(datamap, 3), belowDeadband)];
    },
    options(datamap) {
      const step = temperaturePrecision(datamap);
      return fill(0, intervalCelsiusToUser(datamap, 2) - step, step);
    },
  },
  high: {
    between: (datamap) => [intervalCelsiusToUser(datamap, 1), largestDeadband(datamap)],
    options: (datamap) =>
      fill(
        intervalCelsiusToUser(datamap, 1),
        intervalCelsiusToUser(datamap, 5),
        temperaturePrecision(datamap),
      ),
  },
});

export const OvercoolAmount = overcoolAndDeadband.low;
export const TemperatureDeadband = overcoolAndDeadband.high;

/** Added to the indoor temperature that the thermostat shows. */
export const TemperatureOffset = interval('tempOffset', (datamap) => {
  const end = byUnit(datamap, 7, 3.5);
  return fill(-end, end, temperaturePrecision(datamap));
});

/** What the thermostat's own sensor measures, and what it makes of it. */
export const TemperatureMeasured = reading('sensorRawTemperature', degrees, deserializeSetpoint);
export const TemperatureCalibrated = reading('TstatCalculatedTemp', degrees, deserializeSetpoint);

export const TemperatureIndoor = reading('tempIndoor', degrees, deserializeSetpoint);
export const TemperatureOutdoor = reading('tempOutdoor', degrees, deserializeSetpoint);
