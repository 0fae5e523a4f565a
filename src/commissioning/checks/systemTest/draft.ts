import { KeyValueStorage } from '@/api/storage';
import type { IndoorUnitOrientation } from '@/constants/enumerations';
import type { Flow } from '@/flow';
import { setCurrentIndoorOrientation, setCurrentTask } from '@/flow/job';
import type { JobTask, SystemTestRun } from '@/store/jobRecords';
import { readStored } from '../../stored';
import { currentTest, withTestValues } from './testValues';

interface Draft {
  /** The test that it was entered upon: a colleague may have made a newer one since. */
  upon: ReturnType<typeof versionOf>;
  values: Partial<SystemTestRun>;
  orientation: IndoorUnitOrientation;
}

const versionOf = ({ id, updated_at }: Partial<SystemTestRun>) => ({
  id: id || null,
  updated_at: updated_at ?? null,
});

const keyOf = ({ id }: Partial<JobTask>) => `system-test-of-${id}`;

/** Keeps what was entered for the test of the flow's task: the cloud gets it only when the test is run. */
export function keepDraft(flow: Flow): void {
  const { currentTask, orientation } = flow.getState().job;
  const test = currentTest(currentTask);
  const { total_line_set, liquid_line_diameter, suction_diameter, weight, required_trim_charge } = test;
  const values = { total_line_set, liquid_line_diameter, suction_diameter, weight, required_trim_charge };
  void KeyValueStorage.setItem(keyOf(currentTask), {
    upon: versionOf(test),
    values,
    orientation,
  } satisfies Draft);
}

export const forgetDraft = (task: Partial<JobTask>): void => void KeyValueStorage.deleteItem(keyOf(task));

/** Enters it again, unless the test was run or changed since. */
export async function recallDraft(flow: Flow): Promise<void> {
  const key = keyOf(flow.getState().job.currentTask);
  const draft = await readStored<Draft>(key);
  const { currentTask } = flow.getState().job;
  if (!draft || key !== keyOf(currentTask)) return;
  const { id, updated_at } = versionOf(currentTest(currentTask));
  if (draft.upon?.id !== id || draft.upon.updated_at !== updated_at) return forgetDraft(currentTask);
  flow.dispatch(setCurrentTask(withTestValues(currentTask, draft.values)));
  flow.dispatch(setCurrentIndoorOrientation(draft.orientation));
}
