import { act, renderHook } from '@testing-library/react-native';
import { KeyValueStorage } from '@/api/storage';
import { verifyThermostatDefaultResponse } from '@/constants/jobs';
import { setCurrentTask, setVerificationData } from '@/flow/job';
import { testFlow } from '@/flow/testing';
import { GraphqlFailure } from '@/platform/graphql';
import { fakeCloud } from '../testing';
import { keepDraft } from './draft';
import { useSystemTest } from './useSystemTest';

let mockInFront = true;
jest.mock('../../useInFront', () => ({ useInFront: () => mockInFront }));
jest.mock('../../useOnline', () => ({ useOnline: () => true }));

const run = (name: string, id = 'test') => ({ id, status: { name } });
const task = (given: object = {}) => ({
  id: 'task',
  online_status: true,
  remote_access_status: 'FullAccess',
  ...given,
});

let cloud: ReturnType<typeof fakeCloud>;
const settle = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
async function open({ isRunning = false } = {}) {
  const onSkipped = jest.fn();
  const { flow, wrapper } = testFlow(
    setVerificationData({ ...verifyThermostatDefaultResponse, system_test_is_runnig: isRunning }),
    setCurrentTask({ id: 'task', system_tests: [run('running')] }),
  );
  const hook = renderHook(() => useSystemTest(onSkipped), { wrapper });
  await settle();
  return { ...hook, flow, onSkipped };
}

beforeEach(() => {
  jest.useFakeTimers();
  mockInFront = true;
  cloud = fakeCloud();
  cloud.answers.listJobTasks = [task()];
});

test.each([
  ['completed', 'Passed System Test'],
  ['failed', 'System Test Failed'],
  ['stopped', 'System Test Stopped'],
])('a test that ended as %s is told only to whom it ran for', async (status, title) => {
  cloud.answers.listJobTasks = [task({ system_tests: [run(status, 'before')] })];
  const { result } = await open();
  expect(result.current.alert).toBeUndefined();

  cloud.answers.jobThermostatRunTest = run('running');
  cloud.answers.listJobTasks = [task({ system_tests: [run('running')] })];
  await act(async () => void Promise.all([result.current.start(false), result.current.start(false)]));
  await settle();
  expect(cloud.sentTo('jobThermostatRunTest')).toHaveLength(1);
  expect(result.current.alert).toBeUndefined();
  await cloud.push('onSystemTest test', run(status));
  // What happens to the thermostat afterwards doesn't hide how its test went.
  cloud.answers.listJobTasks = [task({ online_status: false })];
  await settle(20_000);
  expect(result.current.alert?.title).toBe(title);
});

test('how an earlier test ended says nothing of the one that was just started', async () => {
  const { result } = await open();
  cloud.answers.jobThermostatRunTest = run('running');
  cloud.answers.listJobTasks = [task({ system_tests: [run('completed', 'before')] })];
  await act(() => result.current.start(false));
  await settle(20_000);
  expect(result.current).toMatchObject({ running: { id: 'test' }, alert: undefined });

  cloud.answers.listJobTasks = [task({ system_tests: [run('failed'), run('completed', 'before')] })];
  await settle(20_000);
  expect(result.current.alert?.title).toBe('System Test Failed');
});

test('a phone that slept hears nothing, and knows the outcome when it wakes', async () => {
  cloud.answers.listJobTasks = [task({ system_tests: [run('running')] })];
  const { result, rerender } = await open({ isRunning: true });
  expect(cloud.streams()).toEqual(['onJobThermostatUpdateStatus task', 'onSystemTest test']);

  mockInFront = false;
  rerender({});
  expect(cloud.streams()).toEqual([]);
  const read = cloud.sentTo('listJobTasks').length;
  await settle(60_000);
  expect(cloud.sentTo('listJobTasks')).toHaveLength(read);

  cloud.answers.listJobTasks = [task({ system_tests: [run('failed')] })];
  mockInFront = true;
  rerender({});
  await settle();
  expect(result.current.alert?.title).toBe('System Test Failed');
});

test('a thermostat that the cloud cannot tell of goes on with its test', async () => {
  const { result } = await open({ isRunning: true });
  cloud.answers.listJobTasks = [null];
  await settle(20_000);
  expect(result.current.alert).toBeUndefined();
});

test.each([
  [{ online_status: false }, 'Thermostat has gone offline'],
  [{ remote_access_status: 'Waiting' }, 'Thermostat Remote Access'],
])('a thermostat with %j ends the work, whether it is read or pushed', async (change, title) => {
  const { result, unmount } = await open({ isRunning: true });
  await cloud.push('onJobThermostatUpdateStatus task', task(change));
  expect(result.current).toMatchObject({ running: undefined, alert: { title } });
  unmount();

  cloud.answers.listJobTasks = [task(change)];
  expect((await open()).result.current.alert?.title).toBe(title);
});

test.each([
  ['a run that is refused', false, null, 'Equipment not supported'],
  ['a skip that is refused', true, null, 'Error'],
  ['a failure', false, new Error('Thermostat is offline.'), 'Error'],
  ['a skip', true, run('completed'), undefined],
])('%s', async (_, isSkip, answer, title) => {
  cloud.answers.jobThermostatRunTest = answer;
  const { result, onSkipped } = await open();
  await act(() => result.current.start(isSkip));
  expect(result.current.alert?.title).toBe(title);
  expect(onSkipped).toHaveBeenCalledTimes(title ? 0 : 1);
  expect(cloud.streams()).toEqual(['onJobThermostatUpdateStatus task']);
});

const lost = () => new GraphqlFailure([{ message: 'Network request failed' }]);

test.each([
  ['a run', false],
  ['a skip', true],
])('%s whose answer got lost is looked for before it is called a failure', async (_, isSkip) => {
  cloud.answers.jobThermostatRunTest = lost();
  const { result, onSkipped } = await open();
  await act(() => result.current.start(isSkip));
  expect(result.current.alert?.title).toBe('Error');

  // A colleague has done the other of the two meanwhile.
  const done = (isSkipped: boolean) => ({
    ...run(isSkipped ? 'completed' : 'running', 'new'),
    skip_status: isSkipped,
  });
  cloud.answers.listJobTasks = [task({ system_tests: [done(!isSkip)] })];
  await act(() => result.current.start(isSkip));
  expect(result.current).toMatchObject({ running: undefined, alert: { title: 'Error' } });

  cloud.answers.listJobTasks = [task({ system_tests: [done(isSkip)] })];
  await act(() => result.current.start(isSkip));
  expect(onSkipped).toHaveBeenCalledTimes(isSkip ? 1 : 0);
  expect(result.current.running?.id).toBe(isSkip ? undefined : 'new');
});

test('a start that is answered late leaves the next thermostat alone', async () => {
  let answer = (_: object) => {};
  cloud.answers.jobThermostatRunTest = new Promise<object>((resolve) => (answer = resolve));
  const { result, unmount, flow } = await open();
  await act(async () => void result.current.start(false));
  unmount();
  flow.dispatch(setCurrentTask({ id: 'next', system_tests: [{ id: 'test', weight: '24' }] }));
  keepDraft(flow);
  answer(run('running'));
  await settle();
  expect(await KeyValueStorage.getItem('system-test-of-next')).toContain('24');
});
