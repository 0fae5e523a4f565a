import { UNSET_EQUIPMENT_TEXT } from '../../defaults';
import type { Datamap } from '../../record';
import { amount, choice, isReported, percent, place, reading, unit } from '../setting';
import { fanSpeed, humidificationModes } from './accessories';
import { airflowTrims, blowerOffDelays, blowerOnDelays } from './airflow';
import { furnaceModels } from './modelNumbers';
import { activity } from './readings';

/** The stage count by which a furnace says that it modulates. */
const MODULATING = 15;

export const connected = (datamap: Datamap) => isReported(datamap, 'ctIFCUnitType');

/** Nothing when the furnace does not tell its model. */
export const modelName = ({ ctIFCModelNoCharacter1_15: name }: Datamap) =>
  name === UNSET_EQUIPMENT_TEXT ? undefined : name;

const isModel = (pattern: RegExp) => (datamap: Datamap) => pattern.test(modelName(datamap) ?? '');

export const isTovrel = isModel(furnaceModels.tovrel);
export const isULNFurnace = isModel(furnaceModels.ultraLowNox);
export const isTovrelBrandedR410aFurnace = isModel(furnaceModels.tovrelR410a);
export const isOrvikBrandedR410aFurnace = isModel(furnaceModels.orvikR410a);
export const isHalvernBrandedR410aFurnace = isModel(furnaceModels.halvernR410a);

export const isQavQ = (datamap: Datamap) => furnaceModels.qavQ.test(modelName(datamap)?.trim() ?? '');

export const isR32 = (datamap: Datamap) => !['C', 'M'].includes(modelName(datamap)?.charAt(1) ?? '');

export const modulating = ({ ctIFCNoofGasHeatStages }: Datamap) => ctIFCNoofGasHeatStages === MODULATING;

export const AuxAlarm = choice('ctIFCAUXAlarm', [
  [0, 'off'],
  [1, 'on'],
]);

export const GasHeatAirflowTrim = place('ctIFCGasHeatTrimFactorPercent', airflowTrims, percent);

/** The blower's tap for heating. */
export const HeatCfmTaps = choice('ctIFCHeatAirflowProfile', [
  [1, 'low'],
  [2, 'medium low'],
  [3, 'medium'],
  [4, 'medium high'],
  [5, 'high'],
]);

export const GasHeatAirflowOnDelay = amount('ctIFCGasHeatOnDelay', blowerOnDelays, unit(' sec'));
export const GasHeatAirflowOffDelay = amount('ctIFCGasHeatOffDelay', blowerOffDelays, unit(' sec'));

export const GasHeatActive = activity('ctIFCCurrentHeatActualStatus');
export const GasHeatRequestedDemand = reading('ctIFCHeatRequestedDemandPercent', percent);

export const HumidificationMode = choice('ctModIFCHumidificationMode', humidificationModes, {
  supported: connected,
});

export const HumidificationFanSpeed = fanSpeed('ctIFCHumidityFanSpeed');
