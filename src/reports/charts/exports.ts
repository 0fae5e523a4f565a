import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';
import { files } from '@/platform/files';
import { chartSettings } from './chartSettings';
import { workbook } from './spreadsheet';
import { spreadsheetRows } from './spreadsheetRows';
import { texts } from './texts';
import type { MetricSeries, ThermostatAlert } from './types';

interface ChartExport {
  /** The chart's name. */
  metricName: string;
  /** Without extension. */
  filename: string;
}

interface SpreadsheetExport extends ChartExport {
  excelData: MetricSeries[];
  alertsData: readonly ThermostatAlert[];
  chartId: number;
  preferCelsius: boolean;
}

const unfinished = (failure: unknown) => console.log('The export ended early', failure);

/** Nobody waits for what the user does with the file. */
function share(path: string, name: string, metricName: string): void {
  files
    .share({ title: texts.shareTitle, subject: texts.shareSubject(metricName), path, name })
    .then(({ dismissed }) => console.log(dismissed ? 'The export was not shared' : 'The export was shared'))
    .catch(unfinished);
}

/** Writes the readings and alerts on show as a spreadsheet and offers to share it. */
export async function sharePerformanceReport_Excel(record: SpreadsheetExport): Promise<void> {
  const { metricName, filename, excelData, alertsData, chartId, preferCelsius } = record;
  const rows = spreadsheetRows(excelData, alertsData, chartSettings(chartId, preferCelsius));
  const name = `${filename}.xlsx`;
  const path = files.pathOf(name);
  try {
    await files.write(path, await workbook(metricName, rows));
    share(path, name, metricName);
  } catch (failure) {
    unfinished(failure);
  }
}

/** Gives a picture of the chart its name and offers to share it. */
export function sharePerformanceReport_Image({
  imageData,
  filename,
  metricName,
}: ChartExport & { imageData?: string }): void {
  if (!imageData) return feedback.alert(StringConstants.Alert.Title.Error, texts.noImage);
  share(imageData, `${filename}.png`, metricName);
}
