/** @jest-environment ./config/newYorkEnvironment.ts */
import { timeTicks } from './axes';
import { from, inView, newer, older, today } from './chartWindow';
import { ChartType } from './types';

const { day, week } = ChartType;
/** Local midnight, or another local time. */
const at = (date: string, time = '00:00') => new Date(`${date}T${time}`);
const earliest = at('2025-01-01', '09:30');
const now = at('2025-11-20', '15:00');
const windowOf = (start: string, view: ChartType = day) =>
  from(at(start), { ...today(now), view }, earliest, now);
const shown = (window = today(now)) =>
  [window.start, window.end].map((date) => date.toLocaleString('sv').replace(' 00:00:00', ''));

test('steps go from day to day also when the clocks change', () => {
  const changed = windowOf('2025-11-02');
  expect(changed.end.getTime() - changed.start.getTime()).toBe(25 * 3_600_000);
  expect(shown(newer(windowOf('2025-11-01'), now))).toEqual(['2025-11-02', '2025-11-03']);
  expect(shown(newer(changed, now))).toEqual(['2025-11-03', '2025-11-04']);
  expect(shown(older(windowOf('2025-11-03'), earliest))).toEqual(['2025-11-02', '2025-11-03']);
  expect(shown(older(windowOf('2025-11-08', week), earliest))).toEqual(['2025-11-01', '2025-11-08']);
  expect(shown(windowOf('2025-03-09'))).toEqual(['2025-03-09', '2025-03-10']);
});

test('steps end at today and at the first readings', () => {
  expect(newer(today(now), now)).toBeUndefined();
  expect(older(windowOf('2025-01-02'), earliest)).toBeDefined();
  expect(older(windowOf('2025-01-01'), earliest)).toBeUndefined();
  for (const refused of ['2024-12-31', '2025-11-21']) {
    expect(from(at(refused), today(now), earliest, now)).toEqual(today(now));
  }
});

test.each([
  ['today', today(now), week, ['2025-11-14', '2025-11-21']],
  ['a day of the last week', windowOf('2025-11-14'), week, ['2025-11-14', '2025-11-21']],
  ['an earlier day', windowOf('2025-11-01'), week, ['2025-11-01', '2025-11-08']],
  ['a week', windowOf('2025-11-01', week), day, ['2025-11-01', '2025-11-02']],
])('%s keeps its place in the other view', (_name, window, view, expected) => {
  expect(shown(inView(view, window, now))).toEqual(expected);
});

test('hours are labelled by the clock, as densely as there is room', () => {
  const labels = (start: string, width: number, view?: ChartType) =>
    timeTicks(windowOf(start, view), width).map(({ label }) => label);
  expect(labels('2025-11-20', 300)).toEqual(['Thu', '3', '6', '9', '12', '3', '6', '9', 'Fri']);
  // One o'clock comes twice.
  expect(labels('2025-11-02', 700).slice(0, 5)).toEqual(['Sun', '1', '1', '2', '3']);
  expect(labels('2025-10-28', 320, week)).toEqual(['28', '29', '30', '31', 'Nov', '2', '3', '4']);
});
