import { act, renderHook } from '@testing-library/react-native';
import { verifyThermostatDefaultResponse } from '@/constants/jobs';
import { setCurrentJobTasks, setCurrentTask, setVerificationData } from '@/flow/job';
import { testFlow } from '@/flow/testing';
import { GraphqlFailure } from '@/platform/graphql';
import { fakeCloud } from '../testing';
import { useChargeStart } from './useChargeStart';

jest.mock('../../useInFront', () => ({ useInFront: () => true }));
jest.mock('../../useOnline', () => ({ useOnline: () => true }));

const before = { id: 'before', skip_status: false, status: { name: 'completed' } };
const ready = { ...verifyThermostatDefaultResponse, is_equipment_ready: true, is_equipment_supported: true };

test.each([
  ['a skip', 'skip', { skip_status: true, status: { name: 'completed' } }],
  ['a run', 'verify', { skip_status: false, status: { name: 'running' } }],
] as const)('%s whose answer got lost is looked for before it is called a failure', async (_, way, made) => {
  const cloud = fakeCloud();
  const ways = { onRun: jest.fn(), onSkipped: jest.fn() };
  const list = (run: object) => {
    cloud.answers.listJobTasks = [{ id: 'task', run_charges: [run] }];
  };
  cloud.answers.jobThermostatVerifyCharge = new GraphqlFailure([{ message: 'Network request failed' }]);
  const { result } = renderHook(
    () => useChargeStart(ways),
    testFlow(setVerificationData(ready), setCurrentTask({ id: 'task', run_charges: [before] })),
  );
  await act(async () => {});

  list(before);
  await act(async () => result.current[way]());
  expect(result.current.alert?.title).toBe('Network Error');

  list({ id: 'made', ...made });
  await act(async () => result.current[way]());
  expect(ways.onSkipped).toHaveBeenCalledTimes(way === 'skip' ? 1 : 0);
  expect(ways.onRun).toHaveBeenCalledTimes(way === 'skip' ? 0 : 1);
});

test.each([
  ['equipment that is not found yet', { is_equipment_ready: false }, 'completed'],
  ['equipment that cannot be checked', { is_equipment_supported: false }, 'completed'],
  ['a system test that still runs', {}, 'running'],
])('%s lets no charge be verified', async (_case, verification, name) => {
  const cloud = fakeCloud();
  const { result } = renderHook(
    () => useChargeStart({ onRun: jest.fn(), onSkipped: jest.fn() }),
    testFlow(
      setVerificationData({ ...ready, ...verification }),
      setCurrentTask({ id: 'task', system_tests: [{ id: 'test', status: { name } }] }),
    ),
  );
  await act(async () => {});
  await act(async () => result.current.verify());
  expect(result.current.alert).toBeDefined();
  expect(cloud.sentTo('jobThermostatVerifyCharge')).toEqual([]);
});

test('a run whose start is answered late belongs to its own thermostat', async () => {
  const cloud = fakeCloud();
  let answer = (_: object) => {};
  cloud.answers.jobThermostatVerifyCharge = new Promise<object>((resolve) => (answer = resolve));
  const next = { id: 'next', run_charges: [before] };
  const { flow, wrapper } = testFlow(
    setCurrentJobTasks([{ id: 'task' }, next]),
    setCurrentTask({ id: 'task' }),
    setVerificationData(ready),
  );
  const { result } = renderHook(() => useChargeStart({ onRun: jest.fn(), onSkipped: jest.fn() }), {
    wrapper,
  });
  await act(async () => {});
  await act(async () => result.current.verify());
  const made = { id: 'made', status: { name: 'running' } };
  await act(async () => {
    flow.dispatch(setCurrentTask(next));
    answer(made);
  });
  expect(flow.getState().job).toMatchObject({
    currentTask: next,
    currentJobTasks: [{ id: 'task', run_charges: [made] }, next],
  });
});

test.each([
  ['a run that goes on is taken up', true],
  ['a thermostat that is offline for a moment changes nothing', false],
])('%s', async (_, run_charge_is_runnig) => {
  const cloud = fakeCloud();
  cloud.answers.verifyThermostatStatus = {
    run_charge_is_runnig,
    is_thermostat_online: false,
    equipments: [],
  };
  const onRun = jest.fn();
  const { flow, wrapper } = testFlow(setVerificationData(ready), setCurrentTask({ id: 'task' }));
  renderHook(() => useChargeStart({ onRun, onSkipped: jest.fn() }), { wrapper });
  await act(async () => {});
  expect(cloud.sentTo('verifyThermostatStatus')).toEqual([
    { job_thermostat_id: 'task', step: 'run_charges' },
  ]);
  expect(onRun).toHaveBeenCalledTimes(run_charge_is_runnig ? 1 : 0);
  expect(flow.getState().job.thermostatVerification).toBe(ready);
});
