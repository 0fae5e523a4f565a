import type { PlainTime } from '@/utils/math';
import { MathUtils, TemperatureUnit } from '@/utils/math';
import type { ScheduleEventAction } from '../../enumerations';
import { ScheduleOverride } from '../../enumerations';
import type { Datamap, Day, PartialDatamap } from '../../record';
import { instant } from '../plain';
import { choice, slotOfTime, timeOfSlot, toggle } from '../setting';

export const ScheduleEnabled = toggle('schedEnabled');

/** How long a manual change interrupts the schedule, in minutes. */
export const ScheduleOverrideDuration = choice('schedOverrideDuration', [
  [0, 'until next event'],
  [60, '1 hour'],
  [120, '2 hours'],
  [240, '4 hours'],
  [480, '8 hours'],
]);

export const resumeSchedule = (): PartialDatamap => ({
  geofencingAway: false,
  schedOverride: ScheduleOverride.Off,
});

export const getScheduleResumeTime = ({ schedResumeTime }: Datamap) => instant(schedResumeTime);

/** Setpoints are in the user's unit. */
export interface ScheduleEvent {
  time: PlainTime;
  label: string;
  action: ScheduleEventAction;
  csp: number;
  hsp: number;
}

const parts = [1, 2, 3, 4, 5, 6] as const;

const LOWEST_SETPOINT = 10;
const HIGHEST_SETPOINT = 32;

export const getMaxScheduleEventsPerDay = ({ statModel }: Datamap) =>
  statModel === 'MINI' ? 4 : parts.length;

export const getScheduleEventsForDay = (datamap: Datamap, day: Day): ScheduleEvent[] =>
  parts
    .map((part) => `sched${day}Part${part}` as const)
    .filter((event) => datamap[`${event}Enabled`])
    .map((event) => ({
      time: timeOfSlot(datamap[`${event}Time`]),
      label: datamap[`${event}Label`],
      action: datamap[`${event}Action`],
      csp: TemperatureUnit.temperatureCelsiusToUser(datamap, datamap[`${event}csp`]),
      hsp: TemperatureUnit.temperatureCelsiusToUser(datamap, datamap[`${event}hsp`]),
    }));

/** Writes all six events of the day, in the order of their times; those left over are cleared. */
export function setScheduleEventsForDay(
  datamap: Datamap,
  day: Day,
  events: readonly ScheduleEvent[],
): PartialDatamap {
  const most = getMaxScheduleEventsPerDay(datamap);
  if (events.length > most) throw new Error(`Cannot add more than ${most} events per day.`);

  const sorted = [...events].sort((a, b) => slotOfTime(a.time) - slotOfTime(b.time));
  sorted.forEach(({ time }, index) => {
    const next = sorted[index + 1];
    if (next && slotOfTime(next.time) === slotOfTime(time)) {
      throw new Error(`Multiple events at ${time.hour}:${time.minute}`);
    }
  });

  const toCelsius = (value: number) =>
    MathUtils.clamp(
      TemperatureUnit.temperatureUserToCelsius(datamap, value),
      LOWEST_SETPOINT,
      HIGHEST_SETPOINT,
    );
  const changes = parts.map((part, index): PartialDatamap => {
    const event = sorted[index];
    const key = `sched${day}Part${part}` as const;
    return {
      [`${key}Enabled`]: event !== undefined,
      [`${key}Label`]: event?.label ?? '',
      [`${key}Time`]: event ? slotOfTime(event.time) : 0,
      [`${key}Action`]: event?.action ?? 0,
      [`${key}csp`]: event ? toCelsius(event.csp) : 22,
      [`${key}hsp`]: event ? toCelsius(event.hsp) : 20,
    };
  });
  return Object.assign({}, ...changes);
}
