/*
 * Runs verify against a fake cloud and looks at what it leaves in the flow's state and in storage.
 * One test covers gaps in the answer, the other a locally kept draft that meets the task's own
 * test values.
 */
import { KeyValueStorage } from '@/api/storage';
import { defaultOrientation } from '@/constants/jobs';
import { setCurrentTask } from '@/flow/job';
import { testFlow } from '@/flow/testing';
import { keepDraft } from '../checks/systemTest/draft';
import { currentTest } from '../checks/systemTest/testValues';
import { fakeCloud } from '../checks/testing';
import { verify } from './requests';

const cloud = fakeCloud();
const { flow } = testFlow();
/**
 * The signal is new for each run and never aborted, as verify fails on an aborted one.
 */
const run = () => verify(flow, 'JobTasks', new AbortController().signal);

test('parts that the cloud leaves out are laid over by what is not known', async () => {
  // Has a missing flag, parts that are null as a whole, and a part with one null field: each must
  // fall back to its default, while the 12 stays.
  cloud.answers.verifyThermostatStatus = {
    is_thermostat_online: true,
    equipments: null,
    system_test_values: null,
    run_charge_values: { added_charge: 12, message: null },
  };
  flow.dispatch(setCurrentTask({ id: 'task' }));
  await run();
  expect(flow.getState().job).toMatchObject({
    orientation: defaultOrientation,
    thermostatVerification: {
      is_thermostat_online: true,
      is_equipment_ready: false,
      equipments: [],
      run_charge_values: { added_charge: 12, message: 'N/A', recommended_charge: 'N/A' },
    },
  });
});

test("what was entered on this phone does not replace a colleague's newer test", async () => {
  const test = { id: 'test', updated_at: 'monday', weight: '10' };
  const enter = (system_tests: object[]) =>
    flow.dispatch(setCurrentTask({ id: 'task', system_tests } as never));
  // An empty object still counts as an answer, so verify gets as far as recalling the draft.
  cloud.answers.verifyThermostatStatus = {};
  enter([{ ...test, weight: '24' }]);
  keepDraft(flow);
  // The same updated_at as in the draft, so the draft's 24 is laid over this 10.
  enter([test]);
  await run();
  expect(currentTest(flow.getState().job.currentTask).weight).toBe('24');

  // With another updated_at the task's 10 stands, and the draft is deleted from storage.
  enter([{ ...test, updated_at: 'tuesday' }]);
  await run();
  expect(currentTest(flow.getState().job.currentTask).weight).toBe('10');
  expect(await KeyValueStorage.getItem('system-test-of-task')).toBeNull();
});
