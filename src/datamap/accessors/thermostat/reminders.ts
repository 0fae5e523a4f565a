import { MathUtils } from '@/utils/math';
import type { Datamap, KeyOf } from '../../record';
import { amount, NO_VALUE } from '../setting';

const DAYS_PER_MONTH = 30.5;

/** The months offered, as the thermostat counts them in days; 0 turns the reminder off. */
const intervals = [0, 1, 2, 3, 4, 6, 12].map((months) => MathUtils.floor(months * DAYS_PER_MONTH));

function formatInterval(_datamap: Datamap, days: number | undefined): string {
  if (days === undefined) return NO_VALUE;
  if (days === 0) return 'off';
  if (!intervals.includes(days)) return `${days} days`;
  const months = MathUtils.round(days / DAYS_PER_MONTH);
  return `${months} ${months === 1 ? 'month' : 'months'}`;
}

const reminder = (key: KeyOf<number>, supported: (datamap: Datamap) => boolean) =>
  amount(key, intervals, formatInterval, { get: (datamap) => datamap[key], supported });

export const ReminderDehumidificationFilter = reminder(
  'alertDehumFilterDaysLimit',
  ({ ctDehumidifierConnection }) => ctDehumidifierConnection > 0,
);
export const ReminderHumidifierPad = reminder(
  'alertHumPadDaysLimit',
  ({ ctHumidifierConnection }) => ctHumidifierConnection > 0,
);
export const ReminderMediaFilter = reminder(
  'alertMediaAirFilterDaysLimit',
  ({ NumMediafilters }) => NumMediafilters > 0,
);
export const ReminderElectronicFilter = reminder(
  'alertElectronicAirFilterDaysLimit',
  ({ NumElectronicfilters }) => NumElectronicfilters > 0,
);
export const ReminderHEPAFilter = reminder(
  'alertHEPAAirFilterDaysLimit',
  ({ NumHEPAfilters }) => NumHEPAfilters > 0,
);
export const ReminderUVBulbs = reminder('alertUVDaysLimit', ({ NumUVBulbs }) => NumUVBulbs > 0);
export const ReminderService = reminder('alertServiceDaysLimit', () => true);
