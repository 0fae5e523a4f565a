import { format } from 'date-fns/format';
import type { ChartWindow } from './chartWindow';
import { ChartType } from './types';

interface Exported {
  customer?: { first_name?: string | null; last_name?: string | null };
  system?: { name?: string | null };
  chartName?: string;
  window: ChartWindow;
}

/** Tells whose chart of which days a file holds. */
export function exportName({ customer, system, chartName, window: { view, start, end } }: Exported): string {
  const isDay = view === ChartType.day;
  const dates = (isDay ? [start] : [start, end]).map((date) => format(date, 'MM-dd-yyyy')).join(' to ');
  const parts = [customer?.first_name, customer?.last_name, system?.name, chartName];
  return [...parts.map((part) => part ?? ''), isDay ? 'day' : 'week', dates].join('-');
}
