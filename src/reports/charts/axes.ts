import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import type { ChartSettings, Scale } from './chartSettings';
import type { ChartWindow } from './chartWindow';
import { ChartType, type MetricSeries } from './types';

export type Range = readonly [low: number, high: number];

export interface Tick {
  at: number;
  /** Empty where there is a line alone. */
  label: string;
}

/** What the value axis shows: everything that is possible or, fitted, what the readings need. */
export function valueRange(readings: MetricSeries[], settings: ChartSettings, isFitted: boolean): Range {
  const [low, high] = settings.full;
  let lowest = high;
  let highest = low;
  for (const { metric_values } of readings) {
    for (const { value } of metric_values) {
      if (value === null) continue;
      if (value < lowest) lowest = value;
      if (value > highest) highest = value;
    }
  }
  const hasNothingBetween = lowest === high || highest === low;
  if (!isFitted || hasNothingBetween) return settings.full;
  return [Math.max(lowest - settings.margin, low), Math.min(highest + settings.margin, high)];
}

const fittedScale: Scale = { steps: 10, labelEvery: 2 };

export function valueTicks([low, high]: Range, settings: ChartSettings, isFitted: boolean): Tick[] {
  const { steps, labelEvery } = isFitted ? fittedScale : settings.fullScale;
  return Array.from({ length: steps + 1 }, (_, position) => {
    const at = low + ((high - low) * position) / steps;
    return { at, label: position % labelEvery === 0 ? settings.formatValue(at) : '' };
  });
}

const getHour = (date: Date): string => format(date, 'h');
const getDay = (date: Date): string => format(date, 'd');
const getMonth = (date: Date): string => format(date, 'MMM');
export const getWeekDay = (date: Date): string => format(date, 'EEE');

const HOUR = 3_600_000;
/** What a label needs with some air around it. */
const LABEL_WIDTH = 26;

/** The time axis's labels: hours of a day, as close as the width allows, or the days of a week. */
export function timeTicks({ view, start, end }: ChartWindow, width: number): Tick[] {
  const ticks: Tick[] = [];
  if (view === ChartType.week) {
    for (let date = start; date <= end; date = addDays(date, 1)) {
      ticks.push({ at: date.getTime(), label: date.getDate() === 1 ? getMonth(date) : getDay(date) });
    }
    return ticks;
  }
  const hourWidth = (width * HOUR) / (end.getTime() - start.getTime());
  const every = [1, 2, 3, 4, 6].find((hours) => hours * hourWidth >= LABEL_WIDTH) ?? 12;
  for (let at = start.getTime(); at <= end.getTime(); at += HOUR) {
    const date = new Date(at);
    const hour = date.getHours();
    if (hour % every === 0) ticks.push({ at, label: hour === 0 ? getWeekDay(date) : getHour(date) });
  }
  return ticks;
}
