/*
 * Runs removeCurrentTask against a faked cloud and compares both its result and the flow's task
 * list with what the cloud said. The fresh task list matters only when the answer was lost:
 * declined and refused removals stay false although the list is empty, whereas a network failure
 * is settled by whether task 1 is still listed.
 */
import { setCurrentJobTasks, setCurrentTask } from '@/flow/job';
import { testFlow } from '@/flow/testing';
import { GraphqlFailure } from '@/platform/graphql';
import { fakeCloud } from './checks/testing';
import { removeCurrentTask } from './taskRecords';

test.each([
  ['confirmed', true, [{ id: '1' }], true],
  ['declined', false, [], false],
  ['refused', new GraphqlFailure([{ message: 'Not permitted' }]), [], false],
  ['lost on the way', new GraphqlFailure([{ message: 'Network request failed' }]), [], true],
  [
    'lost on the way in vain',
    new GraphqlFailure([{ message: 'Network request failed' }]),
    [{ id: '1' }],
    false,
  ],
])(
  'a removal that was %s takes the thermostat out of the job only when it is out',
  async (_case, answer, listed, isOut) => {
    Object.assign(fakeCloud().answers, { deleteJobThermostat: answer, listJobTasks: listed });
    const { flow } = testFlow(setCurrentTask({ id: '1' }), setCurrentJobTasks([{ id: '1' }]));
    expect(await removeCurrentTask(flow)).toBe(isOut);
    expect(flow.getState().job.currentJobTasks).toHaveLength(isOut ? 0 : 1);
  },
);
