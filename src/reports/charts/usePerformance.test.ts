import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Cache, onRefusedToken } from '@/platform/graphql';
import { PerformanceService } from './PerformanceService';
import { usePerformance } from './usePerformance';

type Ask = typeof PerformanceService.getPerformanceChartReadings;
const ask = jest.fn<ReturnType<Ask>, Parameters<Ask>>();

const categories = [
  { id: 'a', name: 'Other', performance_metrics: [{ id: 9, name: 'Other' }] },
  { id: 'b', name: 'System Performance', performance_metrics: [{ id: 2, name: 'Humidity' }] },
];

const reply = (body: object, status = 200) => new Response(JSON.stringify(body), { status });
const series = (name: string) =>
  reply({
    success: true,
    data: [
      {
        metric_name: name,
        metric_values: [
          { timestamp: '2026-05-01T10:05:00Z', value: 3 },
          { timestamp: '2026-05-01T10:00:00Z', value: 1 },
          { timestamp: '2026-05-01T10:00:00Z', value: 2 },
          { timestamp: '2026-05-01T10:10:00Z', value: '21.5' },
          { timestamp: '2026-05-01T10:15:00Z', value: 'NaN' },
        ],
      },
    ],
  });

beforeEach(() => {
  ask.mockReset();
  PerformanceService.getPerformanceChartReadings = ask;
  PerformanceService.getAlerts = async () => [];
  PerformanceService.getThermostatMetricRange = async () => ({ start_date: '2020-01-01', end_date: null });
  Cache.setItem('federatedInfo', { token: 'first', refreshToken: 'refresh' });
});

const open = () => renderHook(() => usePerformance('thermostat', 'organization', categories)).result;
const names = ({ current }: ReturnType<typeof open>) =>
  current.readings.map(({ metric_name }) => metric_name);

test('a reply that comes after the chart was changed is not shown under its name', async () => {
  let answerLate = (_response: Response) => {};
  ask
    .mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)))
    .mockResolvedValueOnce(series('new'));
  const chart = open();
  expect(ask.mock.calls[0]?.[1]).toMatchObject({ chartId: 2, organization_id: 'organization' });
  act(() => chart.current.onChangeChart(3));
  await waitFor(() => expect(names(chart)).toEqual(['new']));
  expect(chart.current.readings[0]?.metric_values.map(({ value }) => value)).toEqual([1, 3, 21.5, null]);
  await act(async () => answerLate(series('late')));
  expect(names(chart)).toEqual(['new']);
});

test('readings stay when a refresh brings nothing, and go with the days that they were read for', async () => {
  ask.mockResolvedValueOnce(series('held')).mockImplementation(async () => reply({ success: false }));
  const chart = open();
  await waitFor(() => expect(names(chart)).toEqual(['held']));
  await act(async () => chart.current.onChartReload());
  expect(names(chart)).toEqual(['held']);
  await act(async () => chart.current.onViewOlder?.());
  expect(names(chart)).toEqual([]);
  expect(chart.current).toMatchObject({ isLoading: false, hasFailed: false });
});

test('a refused token is renewed; a refusal that stays is a failure, which a refresh mends', async () => {
  onRefusedToken(async () => ({ token: 'second', refreshToken: 'refresh' }));
  ask.mockImplementation(async () => reply({}, 401));
  const chart = open();
  await waitFor(() => expect(chart.current.hasFailed).toBe(true));
  expect(ask.mock.calls.map(([token]) => token)).toEqual(['first', 'second']);
  ask.mockImplementation(async () => series('mended'));
  await act(async () => chart.current.onChartReload());
  expect(names(chart)).toEqual(['mended']);
  expect(chart.current.hasFailed).toBe(false);
});

test('a spreadsheet waits for alerts that have not come yet', async () => {
  ask.mockImplementation(async () => series('held'));
  let arrive = () => {};
  const arrived = new Promise<void>((resolve) => (arrive = resolve));
  const alerts = [{ id: 'a' }] as Awaited<ReturnType<typeof PerformanceService.getAlerts>>;
  PerformanceService.getAlerts = async () => arrived.then(() => alerts);
  const chart = open();
  await waitFor(() => expect(names(chart)).toEqual(['held']));
  const obtained = chart.current.obtainAlerts();
  await act(async () => arrive());
  await expect(obtained).resolves.toEqual(alerts);
});

test('a chart that was left open overnight leads to the new day', async () => {
  ask.mockImplementation(async () => series('held'));
  const listen = jest.spyOn(AppState, 'addEventListener');
  const chart = open();
  await waitFor(() => expect(names(chart)).toEqual(['held']));
  expect(chart.current.onViewNewer).toBeUndefined();
  jest.useFakeTimers({ now: Date.now() + 24 * 3_600_000 });
  act(() => listen.mock.calls.forEach(([, tell]) => tell('active')));
  expect(chart.current.onViewNewer).toBeDefined();
  jest.useRealTimers();
});
