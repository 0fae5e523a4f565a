import { addDays } from 'date-fns/addDays';
import { differenceInDays } from 'date-fns/differenceInDays';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import { ChartType } from './types';

/*
 * What a chart shows: whole days of the calendar, from one local midnight to another. Days are counted, never
 * milliseconds: those on which the clocks change are shorter or longer.
 */

export interface ChartWindow {
  view: ChartType;
  start: Date;
  end: Date;
}

const days: Record<ChartType, number> = { [ChartType.day]: 1, [ChartType.week]: 7 };

const nextMidnight = (from: Date): Date => startOfDay(addDays(from, 1));

const startingOn = (date: Date, view: ChartType): ChartWindow => ({
  view,
  start: startOfDay(date),
  end: startOfDay(addDays(date, days[view])),
});

const endingOn = (end: Date, view: ChartType): ChartWindow => startingOn(subDays(end, days[view]), view);

export const today = (now: Date): ChartWindow => startingOn(now, ChartType.day);

/** The window after this one; nothing when this one reaches the end of today. */
export const newer = ({ view, end }: ChartWindow, now: Date): ChartWindow | undefined =>
  end < nextMidnight(now) ? startingOn(end, view) : undefined;

/** The window before this one; nothing when there are no earlier readings. */
export const older = ({ view, start }: ChartWindow, earliest: Date): ChartWindow | undefined =>
  start > earliest ? endingOn(start, view) : undefined;

/** The window that begins on a day; the same window when that day has no readings or is shown already. */
export function from(date: Date, window: ChartWindow, earliest: Date, now: Date): ChartWindow {
  const isOffered = date >= startOfDay(earliest) && date < nextMidnight(now);
  const moved = startingOn(date, window.view);
  return isOffered && moved.start.getTime() !== window.start.getTime() ? moved : window;
}

/** A week opens on its first day, a day on the week that it begins, or on the last seven days if that is not over. */
export function inView(view: ChartType, window: ChartWindow, now: Date): ChartWindow {
  if (view === window.view) return window;
  const isOver = differenceInDays(now, window.start) >= days[view];
  return view === ChartType.day || isOver
    ? startingOn(window.start, view)
    : endingOn(nextMidnight(now), view);
}
