import { MathUtils } from '@/utils/math';
import { Range } from '../range';
import { amount, pair, percent, reading } from '../setting';

const LOWEST = 25;
const HIGHEST = 75;

const setpoints = pair({
  range: ({ humSP, dehumSP, humDeltaMin }) =>
    new Range(humSP, dehumSP, { deltaMin: humDeltaMin, min: LOWEST, max: HIGHEST }),
  write: (_datamap, { low, high }) => ({ humSP: low, dehumSP: high }),
  step: () => 5,
  format: percent,
  low: { between: ({ humDeltaMin }) => [LOWEST, HIGHEST - humDeltaMin] },
  high: { between: ({ humDeltaMin }) => [LOWEST + humDeltaMin, HIGHEST] },
});

export const SetpointsHumidity = { Humidification: setpoints.low, Dehumidification: setpoints.high };

/** Added to the indoor humidity that the thermostat shows. */
export const HumidityOffset = amount('humOffset', MathUtils.fill(-15, 15), percent);

export const HumidityCalibrated = reading('TstatCalculatedHum', percent);
export const HumidityIndoor = reading('humIndoor', percent);
export const HumidityOutdoor = reading('humOutdoor', percent);
