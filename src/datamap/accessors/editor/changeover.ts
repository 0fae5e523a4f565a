import { MathUtils, TemperatureUnit } from '@/utils/math';
import { Protocol } from '../../enumerations';
import type { Datamap, KeyOf } from '../../record';
import { amount, interval, unit } from '../setting';

/** Ductless equipment that both cools and heats changes between the two by itself. */
export const supported = ({ equipmentCommunication, ctSystemCapCool, ctSystemCapHeat }: Datamap) =>
  equipmentCommunication !== Protocol.CT && ctSystemCapCool && ctSystemCapHeat;

const LARGEST_DIFFERENTIAL = 2;

const differential = (key: KeyOf<number>) =>
  interval(
    key,
    (datamap) =>
      MathUtils.fill(0.5, LARGEST_DIFFERENTIAL, 0.5).map((celsius) =>
        TemperatureUnit.intervalCelsiusToUser(datamap, celsius),
      ),
    {
      // 4 °F is a little more than the equipment takes.
      set: (datamap, value) => ({
        [key]: MathUtils.clamp(
          TemperatureUnit.intervalUserToCelsius(datamap, value),
          0,
          LARGEST_DIFFERENTIAL,
        ),
      }),
      supported,
    },
  );

/** How far the temperature must pass the setpoint before the changeover timer starts. */
export const StartTimerDifferential = differential('Q5Q6R33AutoChangeoverStartTimerDiff');
/** How far it must pass the setpoint to change over at once. */
export const ForcedDifferential = differential('Q5Q6R33ForcedAutoChangeoverDiff');

export const Timer = amount('Q5Q6R33HeatCoolChangeoverTimer', [15, 30, 45, 60], unit(' min'), {
  set: (_datamap, value) => ({ Q5Q6R33HeatCoolChangeoverTimer: MathUtils.clamp(value, 15, 60) }),
  supported,
});
