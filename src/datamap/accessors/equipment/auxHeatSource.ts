/** A heater on one of the thermostat's aux terminals. */
import { MathUtils, TemperatureUnit } from '@/utils/math';
import { CirculationSpeed as SpeedCode, Protocol } from '../../enumerations';
import type { Datamap, KeyOf } from '../../record';
import { tenths } from '../range';
import { amount, choice, degrees, toggle, unit, withSwitch } from '../setting';
import * as AirHandler from './airHandler';
import { hasHeatPump } from './capabilities';
import { isAuxHeatPrimary, turnOnAndOff } from './differentials';
import * as Furnace from './furnace';
import { auxHeatOptions, heatPumpKeys, heatPumpOptions, lockout, LOCKOUT_GAP } from './lockouts';
import { AuxPorts, portConnection } from './ports';
import { output } from './readings';
import * as ZoneBoard from './zoneBoard';

const { intervalCelsiusToUser } = TemperatureUnit;

export const supported = (datamap: Datamap) =>
  datamap.equipmentCommunication === Protocol.CT ? !ZoneBoard.isSecondary(datamap) : datamap.ctSystemCapHeat;

export const Connection = portConnection('AuxHeaterConnection');
export const Status = output('AuxHeaterStatus');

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

/** The heater's port together with the heat pump lockout, which comes into force with the heater and ends with it. */
export const ConnectionWithLockout: typeof Connection = {
  ...Connection,
  set(datamap, port) {
    const connected = port !== AuxPorts.NOT_CONNECTED;
    return {
      ...(connected !== HeatPumpLockout.enabled(datamap) && HeatPumpLockout.setEnabled(datamap, connected)),
      ...Connection.set(datamap, port),
    };
  },
};

/** How far below the setpoint the other source joins in: the codes 0 to 4 are -1 to -5 °C. */
export const SetpointDifferential = choice(
  'AuxHeaterSetPointGap',
  [4, 3, 2, 1, 0].map((code) => [code, ''] as const),
  {
    format: (datamap, code) =>
      degrees(datamap, code === undefined ? code : intervalCelsiusToUser(datamap, -code - 1)),
    supported: (datamap) => isAuxHeatPrimary(datamap) && hasHeatPump(datamap),
  },
);

const differentials = turnOnAndOff({
  // At least one step apart.
  leastDistance: TemperatureUnit.temperaturePrecision,
  writesBoth: false,
});

/** Whether the heater follows the two differentials below; as the primary source it always does. */
export const TemperatureOnOff = toggle('AuxHeaterTonToffEnable', undefined, {
  supported: (datamap) => !isAuxHeatPrimary(datamap),
});

const followsDifferentials = (datamap: Datamap) =>
  isAuxHeatPrimary(datamap) || TemperatureOnOff.get(datamap) === true;

export const TemperatureOn = { ...differentials.low, supported: followsDifferentials };
export const TemperatureOff = { ...differentials.high, supported: followsDifferentials };

/** The indoor unit's fan, which spreads the heater's warmth. Ductless units say whether theirs can be controlled. */
const hasIndoorFan = (datamap: Datamap) =>
  datamap.equipmentCommunication === Protocol.CT
    ? AirHandler.connected(datamap) || Furnace.connected(datamap)
    : datamap.Q5Q6R33FanControlExists;

export const FanEnabled = toggle('AuxHeaterIndoorFanEnable', { off: 0, on: 1 }, { supported: hasIndoorFan });

const fanRuns = (datamap: Datamap) => hasIndoorFan(datamap) && FanEnabled.get(datamap) === true;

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
