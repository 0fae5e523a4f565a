import { act, renderHook } from '@testing-library/react-native';
import { setCurrentTask } from '@/flow/job';
import { testFlow } from '@/flow/testing';
import { GraphqlFailure } from '@/platform/graphql';
import { fakeCloud } from '../testing';
import { useChargeRun } from './useChargeRun';

jest.mock('../../useInFront', () => ({ useInFront: () => true }));
jest.mock('../../useOnline', () => ({ useOnline: () => true }));

const started = { id: 'run', status: { name: 'running' }, recommended_charge: 32 };
const measured = { ...started, charge_status: 6, message: 'Stable', comp_speed: 100, outdoor_temp: 84 };
const stopped = { ...measured, status: { name: 'stopped' } };

let cloud: ReturnType<typeof fakeCloud>;
const settle = () => act(() => jest.advanceTimersByTimeAsync(0));
const give = (run_charges: object[]) => {
  cloud.answers.listJobTasks = [
    { id: 'task', online_status: true, remote_access_status: 'FullAccess', run_charges },
  ];
};
async function open(run_charges = [started]) {
  const leave = jest.fn();
  const hook = renderHook(() => useChargeRun(leave), testFlow(setCurrentTask({ id: 'task', run_charges })));
  await settle();
  return { ...hook, leave };
}

beforeEach(() => {
  jest.useFakeTimers();
  cloud = fakeCloud();
  give([started]);
});

test('a report is told of once for each run, also when the screen is opened again', async () => {
  const withReport = { ...measured, id: 'reported', is_report_generated: true };
  give([withReport]);
  const { result, unmount } = await open([]);
  expect(result.current.alert?.title).toBe('Generating Report');
  unmount();
  expect((await open([])).result.current).toMatchObject({ alert: undefined, run: withReport });
});

test.each([
  [stopped, 'Charge verification stopped'],
  [{ ...stopped, message: 'System Test Failed' }, 'Charge Verification Stopped'],
  // Before anything was measured.
  [{ id: 'run', status: { name: 'stopped' } }, 'Charge verification stopped'],
])('a run that stops at the thermostat is told: %j', async (record, title) => {
  const { result } = await open();
  await cloud.push('onRunCharge run', record);
  expect(result.current.alert?.title).toBe(title);
});

test('a run is ended once, and its own end is no news', async () => {
  const { result, leave } = await open();
  let answer = () => {};
  cloud.answers.completeVerifyCharge = new Promise<object>((resolve) => {
    answer = () => resolve(stopped);
  });
  await act(async () => {
    void result.current.end('stop');
    void result.current.end('stop');
  });
  await cloud.push('onRunCharge run', stopped);
  expect(result.current).toMatchObject({ isEnding: true, alert: undefined });
  await act(async () => answer());
  await settle();
  expect(leave).toHaveBeenCalledTimes(1);
  expect(cloud.sentTo('completeVerifyCharge')).toEqual([
    { input: { id: 'run', job_thermostat_id: 'task', verify_charge_status: 'stop' } },
  ]);
});

test.each([
  ['an error', new Error('Timed out')],
  ['no run', null],
])('a run that could not be ended, to which the cloud answers with %s, is followed on', async (_, answer) => {
  const { result, leave } = await open();
  cloud.answers.completeVerifyCharge = answer;
  await act(() => result.current.end('stop'));
  expect(result.current.alert?.title).toBe('Charge verification failed to stop');
  expect(leave).not.toHaveBeenCalled();
  await cloud.push('onRunCharge run', { ...measured, recommended_charge: undefined, outdoor_temp: 85 });
  expect(result.current.run).toMatchObject({ outdoor_temp: 85 });
});

test('what was read before a push came is older than the push', async () => {
  let answer = () => {};
  const reading = new Promise((resolve) => {
    answer = () =>
      resolve([
        { id: 'task', online_status: true, remote_access_status: 'FullAccess', run_charges: [measured] },
      ]);
  });
  cloud.answers.listJobTasks = reading;
  const { result } = await open();
  await cloud.push('onRunCharge run', { ...measured, outdoor_temp: 90 });
  await act(async () => answer());
  await settle();
  expect(result.current.run).toMatchObject({ outdoor_temp: 90 });
});

test('nothing is shown or told of an earlier run', async () => {
  const before = { ...stopped, id: 'before' };
  let answer = () => {};
  cloud.answers.listJobTasks = new Promise((resolve) => {
    answer = () =>
      resolve([
        {
          id: 'task',
          online_status: true,
          remote_access_status: 'FullAccess',
          run_charges: [started, before],
        },
      ]);
  });
  // A colleague has started the new one since the task was read.
  const { result } = await open([before]);
  expect(result.current.run).toBeUndefined();
  await act(async () => answer());
  await settle();
  expect(result.current.run).toEqual(started);

  give([before]);
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(result.current).toMatchObject({ run: started, alert: undefined });
});

test.each([
  ['cannot be reached', new Error('Network request failed')],
  ['lets its answer wait', new Promise(() => {})],
])('a cloud that %s is told of until it answers again', async (_, silence) => {
  const { result } = await open();
  cloud.answers.listJobTasks = silence;
  await act(() => jest.advanceTimersByTimeAsync(25_000));
  expect(result.current.askNow).toBeDefined();
  give([measured]);
  act(() => result.current.askNow?.());
  await settle();
  expect(result.current).toMatchObject({ askNow: undefined, run: measured });
});

test('a thermostat of which a push tells too little is read again', async () => {
  const { result } = await open();
  const push = { online_status: true, remote_access_status: null };
  await cloud.push('onJobThermostatUpdateStatus task', push);
  await settle();
  expect(result.current.alert).toBeUndefined();

  cloud.answers.listJobTasks = [{ id: 'task', online_status: true, remote_access_status: 'NoAccess' }];
  await cloud.push('onJobThermostatUpdateStatus task', push);
  await settle();
  expect(result.current.alert?.title).toBe('Thermostat Remote Access');
});

test('without a run there is nothing to see', async () => {
  give([]);
  expect((await open([])).leave).toHaveBeenCalled();
});

test('a run that ended though the answer got lost, or on another phone, leads back to the tasks', async () => {
  const accepted = { ...measured, status: { name: 'completed' } };
  const here = await open();
  cloud.answers.completeVerifyCharge = new GraphqlFailure([{ message: 'Network request failed' }]);
  await act(() => here.result.current.end('complete'));
  expect(here.result.current.alert?.title).toBe('Network Error');
  expect(here.leave).not.toHaveBeenCalled();
  give([accepted]);
  await act(() => here.result.current.end('complete'));
  expect(here.leave).toHaveBeenCalledTimes(1);
  here.unmount();

  give([started]);
  const there = await open();
  await cloud.push('onRunCharge run', accepted);
  expect(there.leave).toHaveBeenCalledTimes(1);
  expect(there.result.current.alert).toBeUndefined();
});

test('a push that tells nothing of what is measured changes nothing', async () => {
  give([measured]);
  const { result } = await open();
  await cloud.push('onRunCharge run', {
    ...measured,
    message: null,
    comp_speed: 0,
    is_report_generated: true,
  });
  expect(result.current).toMatchObject({ run: measured, alert: undefined });
});
