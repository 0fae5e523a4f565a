import { useRef } from 'react';
import type { View } from 'react-native';
import { useAttempt } from '@/components/common/sending/useAttempt';
import { capture } from '@/platform/capture';
import { useAppSelector } from '@/store';
import { drawn } from './breath';
import type { ChartWindow } from './chartWindow';
import { exportName } from './exportName';
import { sharePerformanceReport_Excel, sharePerformanceReport_Image } from './exports';
import type { MetricSeries, ThermostatAlert } from './types';

interface ExportedChart {
  chartId: number;
  /** As the cloud names it. */
  chartName?: string;
  /** As the user reads it. */
  metricName: string;
  window: ChartWindow;
  readings: MetricSeries[];
  obtainAlerts: () => Promise<readonly ThermostatAlert[]>;
  preferCelsius: boolean;
}

/** Gives the chart on show to other apps, as a picture or as a spreadsheet. */
export function useChartExport(chart: ExportedChart, failureText: string) {
  const { chartId, chartName, metricName, window, readings, obtainAlerts, preferCelsius } = chart;
  const picture = useRef<View>(null);
  const customer = useAppSelector((state) => state.customers.customer.data);
  const system = useAppSelector((state) => state.system.data);
  const filename = exportName({ customer, system, chartName, window });
  const { isBusy, attempt } = useAttempt();
  const start = (work: () => Promise<void>) =>
    void attempt(() => drawn().then(work), { failed: () => failureText });

  return {
    /** For the view that the picture shows. */
    picture,
    isExporting: isBusy,
    downloadPicture: () =>
      start(async () => {
        try {
          const imageData = picture.current ? await capture(picture.current) : undefined;
          sharePerformanceReport_Image({ metricName, imageData, filename });
        } catch {
          console.log('No picture could be taken');
        }
      }),
    downloadSpreadsheet: () =>
      start(async () =>
        sharePerformanceReport_Excel({
          metricName,
          filename,
          excelData: readings,
          alertsData: await obtainAlerts(),
          chartId,
          preferCelsius,
        }),
      ),
  };
}
