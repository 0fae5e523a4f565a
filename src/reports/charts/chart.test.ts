import { valueRange, valueTicks } from './axes';
import { chartSettings } from './chartSettings';
import { linePath, nearestValue, thinned } from './lines';
import { ChartIdType } from './types';

const { Temperature, Humdity, HeatCoolDemand, Airflow } = ChartIdType;

const lineOf = (...values: (number | null)[]) => values.map((value, timestamp) => ({ timestamp, value }));
const readings = (...values: (number | null)[]) => [{ metric_name: 'any', metric_values: lineOf(...values) }];
const labels = (chartId: number, values: (number | null)[], isFitted: boolean, preferCelsius = true) => {
  const settings = chartSettings(chartId, preferCelsius);
  return valueTicks(valueRange(readings(...values), settings, isFitted), settings, isFitted)
    .map(({ label }) => label)
    .filter(Boolean);
};

test.each([
  ['fitted in Celsius', Temperature, [20, null, 25], true, true, '15 °C', '30 °C'],
  ['fitted in Fahrenheit', Temperature, [20, 25], true, false, '63 °F', '82 °F'],
  ['never beyond what is possible', Humdity, [2, 99], true, true, '0%', '100%'],
  ['whole without any value', Temperature, [null], true, true, '-40 °C', '60 °C'],
  ['whole when asked for', Airflow, [700], false, true, '0', '2600'],
])('the value axis is %s', (_name, chartId, values, isFitted, preferCelsius, low, high) => {
  const shown = labels(chartId, values, isFitted, preferCelsius);
  expect([shown[0], shown.at(-1)]).toEqual([low, high]);
});

test('a percentage is labelled in quarters', () => {
  expect(labels(HeatCoolDemand, [10], false)).toEqual(['0%', '25%', '50%', '75%', '100%']);
});

const scales = { toX: (time: number) => time * 10, toY: (value: number) => value };

test('a line breaks where nothing was reported, and a lone value can still be seen', () => {
  const line = lineOf(1, 2, null, 3, null);
  expect(linePath(line, scales, false)).toBe('M0.0 1.0L10.0 2.0M28.0 3.0h4');
  expect(linePath(line, scales, true)).toBe('M0.0 1.0H10.0V2.0H20.0M28.0 3.0h4H40.0');
});

test('a year of readings shrinks to the width of the screen and keeps its peaks and gaps', () => {
  const year = Array.from({ length: 105_120 }, (_, timestamp) => ({
    timestamp,
    value: timestamp === 50_000 ? 99 : timestamp > 80_000 && timestamp < 90_000 ? null : Math.sin(timestamp),
  }));
  const kept = thinned(year, (time) => Math.floor((time / year.length) * 350));
  expect(kept.length).toBeLessThanOrEqual(4 * 350);
  expect(kept).toContainEqual({ timestamp: 50_000, value: 99 });
  expect(kept.filter(({ value }) => value === null).length).toBeGreaterThan(0);
  expect(kept.map(({ timestamp }) => timestamp)).toEqual(
    kept.map(({ timestamp }) => timestamp).toSorted((one, other) => one - other),
  );
});

test('the cursor reads the nearest value, and half-way the earlier one', () => {
  const line = [0, 10, 20].map((timestamp) => ({ timestamp, value: timestamp }));
  expect([-5, 4, 5, 6, 15, 99].map((time) => nearestValue(line, time)?.value)).toEqual([0, 0, 0, 10, 10, 20]);
  expect(nearestValue([], 5)).toBeUndefined();
});
