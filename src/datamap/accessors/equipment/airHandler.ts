import { MathUtils } from '@/utils/math';
import type { Datamap } from '../../record';
import { amount, choice, isReported, place, percent, toggle } from '../setting';
import { fanSpeeds, humidificationModes } from './accessories';
import { airflowTrims } from './airflow';
import { activity, plain } from './readings';

export const connected = (datamap: Datamap) => isReported(datamap, 'ctAHUnitType');

/** Nothing when the unit does not tell its model. */
export const modelName = ({ ctAHModelNoCharacter1_15: name }: Datamap) =>
  MathUtils.parseNullEquipmentString(name).trim() || undefined;

export const AuxAlarm = choice('ctAHAUXAlarm', [
  [0, 'off'],
  [1, 'on'],
]);

const kitSizes = [3, 5, 6, 8, 10, 15, 20, 25];

export const HeaterKitSize = choice('ctAHElectricHeatKitSize', [
  [0, 'none'],
  ...kitSizes.map((size) => [size, `${size} kW`] as const),
]);

/** For a kit that does not report its size. */
export const HeaterKitInstalled = toggle('ctAHnonMZLQNHeaterKitExists', undefined, {
  supported: (datamap) => connected(datamap) && !HeaterKitSize.supported(datamap),
});

export const ElectricHeatAirflowTrim = place('ctAHElectricHeatTrim', airflowTrims, percent);

export const ElectricHeatActive = activity('ctAHHeatCurrentDemandStatus');
export const ElectricHeatRequestedDemand = plain('ctAHHeatRequestedDemand');

const HUMIDIFIER = 1;
const ENABLE_WITH_BLOWER = 2;
const NONE = 3;

/** What the relay of the air handler switches. */
export const HumidifierRelay = {
  HUMIDIFIER,
  ENABLE_WITH_BLOWER,
  NONE,
  ...choice('ctAHAccessorySetting', [
    [HUMIDIFIER, 'humidifier'],
    [ENABLE_WITH_BLOWER, 'enable with blower'],
    [NONE, 'none'],
  ]),
};

export const HumidificationMode = choice('ctAHHumidificationSetting', humidificationModes);

export const HumidificationFanSpeed = amount('ctAHHumidificationFanSpeedPercent', fanSpeeds, percent);
