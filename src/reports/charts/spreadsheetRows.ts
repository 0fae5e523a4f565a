import { format } from 'date-fns/format';
import { startOfMinute } from 'date-fns/startOfMinute';
import { cloudDate } from '@/utils/cloudDate';
import type { ChartSettings } from './chartSettings';
import { getMetricName } from './metrics';
import type { MetricSeries, ThermostatAlert } from './types';

export type Cell = string | number | null;
/** The cells of a row under the names of their columns. */
export type SheetRow = Record<string, Cell>;

interface Row {
  time: number;
  values: Record<string, number | null>;
  alert?: SheetRow;
}

const SECOND = 1000;

const capitalized = (text: string) => text.replace(/(^|\s)\S/g, (letter) => letter.toUpperCase());

/** A row for each second in which something was read, oldest first. */
function readingRows(readings: MetricSeries[], { unit, toCell }: ChartSettings, now: number): Row[] {
  const rows = new Map<number, Row>();
  for (const { metric_name, metric_values } of readings) {
    const name = getMetricName(metric_name, 'ExcelSheet').replaceAll('_', ' ');
    const column = `${capitalized(name)} (${unit})`;
    for (const { timestamp, value } of metric_values) {
      const time = Math.floor(timestamp / SECOND) * SECOND;
      const row = rows.get(time) ?? { time, values: {} };
      row.values[column] = value === null ? null : toCell(value);
      rows.set(time, row);
    }
  }
  return [...rows.values()]
    .sort((one, other) => one.time - other.time)
    .filter(({ time }, index) => index === 0 || time <= now);
}

/** Alerts count by the minute, as readings do. */
function alertRow({ reported_at, code, name, header, status }: ThermostatAlert): Row {
  const needsAttention = status.name === 'needsAttention';
  return {
    time: startOfMinute(cloudDate(reported_at)).getTime(),
    values: {},
    alert: {
      'Alert Level': needsAttention ? 'Needs Attention' : capitalized(status.name),
      'Alert Priority': status.priority ?? '',
      'Alert Code': code === 'LOC' ? '' : (code ?? ''),
      'Alert Header': header ?? '',
      'Alert Name': needsAttention && name === 'Custom' ? 'Outdoor Unit' : (name ?? ''),
    },
  };
}

/** Each alert joins the readings of its minute; those without any get a row of their own in their place. */
function withAlerts(rows: Row[], alerts: Row[], repeatsValues: boolean): Row[] {
  const placed: Row[] = [];
  const waiting = [...alerts];
  const placeAlone = (alert: Row, template?: Row) => {
    const values = Object.entries(template?.values ?? {});
    placed.push({
      ...alert,
      values: Object.fromEntries(values.map(([column, value]) => [column, repeatsValues ? value : null])),
    });
  };
  const takeWhile = (isDue: (alert: Row) => boolean) => {
    const end = waiting.findIndex((alert) => !isDue(alert));
    return waiting.splice(0, end < 0 ? waiting.length : end);
  };
  for (const row of rows) {
    for (const alert of takeWhile(({ time }) => time < row.time)) placeAlone(alert, placed.at(-1) ?? row);
    const [own, ...others] = takeWhile(({ time }) => time === row.time);
    for (const alert of others) placeAlone(alert, placed.at(-1) ?? row);
    placed.push({ ...row, alert: own?.alert });
  }
  for (const alert of waiting) placeAlone(alert, placed.at(-1));
  return placed;
}

const noAlert = {
  'Alert Level': '',
  'Alert Priority': '',
  'Alert Code': '',
  'Alert Header': '',
  'Alert Name': '',
};

/** As in 05/01/2026 03:05:00 PM. */
function utcText(time: number): string {
  const [year, month, day, hour = '', minute, second] = new Date(time).toISOString().split(/[-T:.]/);
  const clockHour = String(Number(hour) % 12 || 12).padStart(2, '0');
  return `${month}/${day}/${year} ${clockHour}:${minute}:${second} ${Number(hour) < 12 ? 'AM' : 'PM'}`;
}

/** The readings of a chart up to now, with the alerts of the same days among them. */
export function* spreadsheetRows(
  readings: MetricSeries[],
  alerts: readonly ThermostatAlert[],
  settings: ChartSettings,
  now = Date.now(),
): Generator<SheetRow> {
  const rows = readingRows(readings, settings, now);
  const timed = alerts.map(alertRow).sort((one, other) => one.time - other.time);
  // A temperature stays about the same until the alert; a demand or an airflow may have ended with it.
  const placed = withAlerts(rows, timed, !settings.isStepped);
  for (const { time, values, alert = noAlert } of placed) {
    yield {
      'GMT Date Time': utcText(time),
      Date: format(time, 'M/d/yyyy'),
      Time: format(time, 'hh:mm a'),
      ...values,
      ...alert,
    };
  }
}
