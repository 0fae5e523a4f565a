import { readSheet } from 'read-excel-file/node';
import readWorkbook from 'read-excel-file/node';
import { chartSettings } from './chartSettings';
import { workbook } from './spreadsheet';
import { spreadsheetRows } from './spreadsheetRows';
import { ChartIdType, type ThermostatAlert } from './types';

const at = (time: string) => Date.parse(`2026-05-01T${time}Z`);
const now = at('12:00:00');

const series = (metric_name: string, ...values: [time: string, value: number | null][]) => ({
  metric_name,
  metric_values: values.map(([time, value]) => ({ timestamp: at(time), value })),
});

const alert = (time: string, changes: object = {}) =>
  ({
    reported_at: new Date(at(time)).toISOString(),
    code: '31',
    name: 'Heat Pump',
    header: 'High pressure',
    status: { name: 'critical', priority: 1 },
    ...changes,
  }) as ThermostatAlert;

const rowsOf = (
  readings: ReturnType<typeof series>[],
  alerts: ThermostatAlert[] = [],
  chartId = 1,
  celsius = true,
) => [...spreadsheetRows(readings, alerts, chartSettings(chartId, celsius), now)];

/** The times of the rows with one of their columns. */
const column = (rows: ReturnType<typeof rowsOf>, name: string) =>
  rows.map((row) => [String(row['GMT Date Time']).slice(11, 16), row[name]]);

test('readings of one second share a row, and none is in the future', () => {
  const rows = rowsOf([
    series('cspActive', ['10:00:00.200', 21.5], ['10:00:01', -2.5], ['12:00:01', 20]),
    series('hspActive', ['10:00:00.900', null]),
  ]);
  expect(rows).toHaveLength(2);
  expect(rows[0]).toMatchObject({
    'GMT Date Time': '05/01/2026 10:00:00 AM',
    'Cooling Setpoint (°C)': 22,
    'Heating Setpoint (°C)': null,
    'Alert Code': '',
  });
  expect(rows[1]?.['Cooling Setpoint (°C)']).toBe(-2);
  expect(rowsOf([series('my_own metric', ['10:00:00', 21.5])], [], 1, false)[0]).toHaveProperty(
    ['My Own Metric (°F)'],
    71,
  );
});

test('alerts stand among the readings in the order of time', () => {
  const temperatures = [series('tempIndoor', ['10:00:00', 20], ['10:15:00', 21])];
  const alerts = ['11:00:30', '09:00:00', '10:15:42', '10:15:10'].map((time, index) =>
    alert(time, { code: String(index) }),
  );
  const codes = [
    ['09:00', '1'],
    ['10:00', ''],
    ['10:15', '3'],
    ['10:15', '2'],
    ['11:00', '0'],
  ];
  expect(column(rowsOf(temperatures, alerts), 'Alert Code')).toEqual(codes);
  expect(column(rowsOf(temperatures, alerts), 'Indoor Temp (°C)').map(([, value]) => value)).toEqual([
    20, 20, 20, 21, 21,
  ]);
  const demands = rowsOf(temperatures, alerts, ChartIdType.HeatCoolDemand);
  expect(column(demands, 'Indoor Temp (%)').map(([, value]) => value)).toEqual([null, 20, null, 21, null]);
});

test('alerts are worded for people', () => {
  const custom = alert('10:00:00', { code: 'LOC', name: 'Custom', status: { name: 'needsAttention' } });
  expect(rowsOf([], [custom])[0]).toMatchObject({
    'Alert Level': 'Needs Attention',
    'Alert Code': '',
    'Alert Name': 'Outdoor Unit',
  });
  expect(rowsOf([], [alert('10:00:00')])[0]).toMatchObject({
    'Alert Level': 'Critical',
    'Alert Priority': 1,
  });
});

test('a spreadsheet program reads what was written', async () => {
  const rows = [
    { Name: 'Müller & <Söhne> "°C"\u0007', Value: 21.5, Empty: null, Text: '' },
    { Name: '007', Value: -2, Late: 5 },
  ];
  const file = Buffer.from(await workbook('Heat/Cool Demand: a name that is [much] too long', rows as never));
  expect(await readSheet(file)).toEqual([
    ['Name', 'Value', 'Empty', 'Text', 'Late'],
    ['Müller & <Söhne> "°C"', 21.5, null, null, null],
    ['007', -2, null, null, 5],
  ]);
  const [{ sheet } = { sheet: '' }] = await readWorkbook(file);
  expect(sheet).toBe('Heat Cool Demand  a name that i');
});
