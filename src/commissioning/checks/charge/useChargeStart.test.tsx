import { act, renderHook } from '@testing-library/react-native';
import { verifyThermostatDefaultResponse } from '@/constants/jobs';
import { GraphqlFailure } from '@/platform/graphql';
import { setCurrentTask, setVerificationData } from '@/store/job';
import { testFlow } from '@/flow/testing';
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
  // A colleague has tested again, with more refrigerant, since the verification was opened.
  cloud.answers.verifyThermostatStatus = { ...ready, run_charge_values: { added_charge: 20 } };
  cloud.answers.jobThermostatVerifyCharge = new GraphqlFailure([{ message: 'Network request failed' }]);
  const { result } = renderHook(
    () => useChargeStart(ways),
    testFlow(setVerificationData(ready), setCurrentTask({ id: 'task', run_charges: [before] })),
  );
  await act(async () => {});

  list(before);
  await act(async () => result.current[way]());
  expect(result.current.alert?.title).toBe('Network Error');
  expect(cloud.sentTo('jobThermostatVerifyCharge')).toMatchObject([{ input: { added_charge: 20 } }]);

  list({ id: 'made', ...made });
  await act(async () => result.current[way]());
  expect(ways.onSkipped).toHaveBeenCalledTimes(way === 'skip' ? 1 : 0);
  expect(ways.onRun).toHaveBeenCalledTimes(way === 'skip' ? 0 : 1);
});
