/** Utilities ask to save energy, by signal or by price. Two functions of the thermostat answer, each with its own keys. */
import { MathUtils, TemperatureUnit } from '@/utils/math';
import { DemandResponseStatus as Status } from '../../enumerations';
import type { Datamap, KeyOf } from '../../record';
import { instant } from '../plain';
import { amount, interval, reading, state, toggle, unit, withSwitch } from '../setting';

export const DemandResponse = toggle('adrEnabled');

const event = state<Status>('adrStatus', [
  [Status.Inactive, 'inactive'],
  [Status.StandardOffset, 'setpoints moved'],
  [Status.StandardFixed, 'fixed setpoints'],
  [Status.PriceOffset, 'setpoints moved by price'],
  [Status.PriceFixed, 'fixed setpoints by price'],
  [Status.Pending, 'pending'],
  [Status.PendingPrice, 'waiting for a higher price'],
  [Status.PendingPriceOffset, 'waiting for a higher price'],
  [Status.PendingPriceFixed, 'waiting for a higher price'],
]);

/** The event in progress, or the last one. */
export const DemandResponseEvent = {
  ...event,
  id: ({ adrEventId }: Datamap) => adrEventId,
  start: ({ adrActualStart }: Datamap) => instant(adrActualStart),
  stop: ({ adrActualStop }: Datamap) => instant(adrActualStop),
};

const offset = (key: KeyOf<number>, smallest: number, largest: number) =>
  interval(key, (datamap) =>
    MathUtils.unique(
      MathUtils.fill(smallest, largest, 0.5).map((celsius) =>
        TemperatureUnit.intervalCelsiusToUser(datamap, celsius),
      ),
    ),
  );

/** How far an event moves the setpoints. */
export const DemandResponseOffset = {
  Heat: offset('adrOffsetHeat', -4, -0.5),
  Cool: offset('adrOffsetCool', 0.5, 4),
};

const plain = unit('');

/** Prices are in the utility's own scale. */
export const DemandResponsePrice = {
  Current: reading('adrPrice', plain),
  Trigger: withSwitch(amount('adrPriceTrigger', [], plain), 'adrPriceTriggerEnabled'),
};

export const PowerDemand = toggle('OpenADRenabled');
export const PowerDemandStatus = reading('OpenADRoperationalState', plain);
export const PowerDemandSignal = reading('OpenADReventLevel', plain);
export const PowerDemandTarget = reading('OpenADReventMaxEnergy', plain);
