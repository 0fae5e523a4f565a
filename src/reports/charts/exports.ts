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

async function share(path: string, name: string, metricName: string): Promise<void> {
  const { dismissed } = await files.share({
    title: texts.shareTitle,
    subject: texts.shareSubject(metricName),
    path,
    name,
  });
  console.log(dismissed ? 'The export was not shared' : 'The export was shared');
}

const unfinished = (failure: unknown) => console.log('The export ended early', failure);

/** Writes the readings and alerts on show as a spreadsheet and offers to share it. */
export async function sharePerformanceReport_Excel(record: SpreadsheetExport): Promise<void> {
  const { metricName, filename, excelData, alertsData, chartId, preferCelsius } = record;
  const rows = spreadsheetRows(excelData, alertsData, chartSettings(chartId, preferCelsius));
  const name = `${filename}.xlsx`;
  const path = files.pathOf(name);
  try {
    await files.write(path, workbook(metricName, rows));
    await share(path, name, metricName);
  } catch (failure) {
    unfinished(failure);
  }
}

/** Gives a picture of the chart its name and offers to share it. */
export async function sharePerformanceReport_Image({
  imageData,
  filename,
  metricName,
}: ChartExport & { imageData?: string }): Promise<void> {
  if (!imageData) return feedback.alert(StringConstants.Alert.Title.Error, texts.noImage);
  try {
    await share(imageData, `${filename}.png`, metricName);
  } catch (failure) {
    unfinished(failure);
  }
}
