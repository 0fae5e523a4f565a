import { useEffect, useState, useSyncExternalStore } from 'react';
import { listenToAppState } from '@/components/common/reading/listenToAppState';
import { useReading } from '@/components/common/reading/useReading';
import { cloudDate } from '@/utils/cloudDate';
import { from, inView, newer, older, today, type ChartWindow } from './chartWindow';
import { PerformanceService } from './PerformanceService';
import { readSeries } from './readings';
import { ChartIdType, type ChartType, type MetricSeries, type PerformanceCategory } from './types';

const CHARTED_CATEGORY = 'System Performance';

interface Request {
  chartId: number;
  window: ChartWindow;
  /** What the chart keeps when the cloud has nothing newer. */
  held: MetricSeries[];
}

const noReadings: MetricSeries[] = [];

const rangeOf = ({ start, end }: ChartWindow) => [start.toISOString(), end.toISOString()] as const;

/** Which chart of a thermostat is looked at, for which days, and what was read for it. */
export function usePerformance(
  thermostatId: string,
  organizationId: string,
  offered?: readonly PerformanceCategory[] | null,
) {
  const [categories] = useState(() => (offered ?? []).filter(({ name }) => name === CHARTED_CATEGORY));
  const [chartId, setChartId] = useState<number>(
    categories[0]?.performance_metrics[0]?.id ?? ChartIdType.Temperature,
  );
  const [window, setWindow] = useState(() => today(new Date()));
  // A phone that has slept over midnight has a newer day to offer.
  useSyncExternalStore(listenToAppState, () => new Date().toDateString());

  const readAlerts = (window: ChartWindow) => PerformanceService.getAlerts(thermostatId, ...rangeOf(window));
  const readingsReading = useReading(async ({ chartId, window, held }: Request) => {
    const [startRange, endRange] = rangeOf(window);
    const request = { thermostatId, chartId, organization_id: organizationId, startRange, endRange };
    return (await readSeries(request)) ?? held;
  });
  const alertsReading = useReading(readAlerts);
  const rangeReading = useReading(async () => {
    const { start_date } = await PerformanceService.getThermostatMetricRange(thermostatId);
    return start_date ? cloudDate(start_date) : undefined;
  });
  const { load: loadReadings } = readingsReading;
  const { load: loadAlerts } = alertsReading;
  const { load: loadRange } = rangeReading;

  useEffect(() => void loadRange(), [loadRange]);
  useEffect(() => void loadAlerts(window), [loadAlerts, window]);
  useEffect(() => void loadReadings({ chartId, window, held: noReadings }), [loadReadings, chartId, window]);

  // What was read for another chart or other days must not stand under this one's name.
  const isCurrent = (reading?: { key: Request }) =>
    reading?.key.chartId === chartId && reading.key.window === window;
  const { shown, failed, awaited } = readingsReading;
  const readings = isCurrent(shown) && shown ? shown.answer : noReadings;
  const hasFailed = isCurrent(failed);
  const alerts = alertsReading.shown?.key === window ? alertsReading.shown.answer : undefined;

  const earliest = rangeReading.shown?.answer;
  const minDate = earliest ?? window.start;
  const next = newer(window, new Date());
  const previous = older(window, minDate);

  return {
    categories,
    chartId,
    onChangeChart: setChartId,
    window,
    minDate,
    onViewNewer: next && (() => setWindow(next)),
    onViewOlder: previous && (() => setWindow(previous)),
    onDatePickerChange: (date: Date) => setWindow(from(date, window, minDate, new Date())),
    onChangeView: (view: ChartType) => setWindow(inView(view, window, new Date())),
    readings,
    /** Waits for those of the days shown. */
    obtainAlerts: async () => alerts ?? readAlerts(window),
    isLoading: awaited !== undefined || (!isCurrent(shown) && !hasFailed),
    hasFailed: hasFailed || (rangeReading.failed !== undefined && !earliest),
    onChartReload: () => {
      if (!earliest) void loadRange();
      void loadReadings({ chartId, window, held: readings });
    },
  };
}
