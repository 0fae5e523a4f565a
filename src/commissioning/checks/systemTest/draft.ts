import { KeyValueStorage } from '@/api/storage';
import type { IndoorUnitOrientation } from '@/constants/enumerations';
import { AppStore } from '@/store';
import { setCurrentIndoorOrientation, setCurrentTask } from '@/store/job';
import type { SystemTestRun } from '@/store/jobRecords';
import { readStored } from '../../stored';
import { currentTest, withTestValues } from './testValues';

interface Draft {
  values: Partial<SystemTestRun>;
  orientation: IndoorUnitOrientation;
}

const currentKey = () => `system-test-of-${AppStore.getState().job.currentTask.id}`;

/** Keeps what was entered for the current task's test: the cloud gets it only when the test is run. */
export function keepDraft(): void {
  const { currentTask, orientation } = AppStore.getState().job;
  const { total_line_set, liquid_line_diameter, suction_diameter, weight, required_trim_charge } =
    currentTest(currentTask);
  const values = { total_line_set, liquid_line_diameter, suction_diameter, weight, required_trim_charge };
  void KeyValueStorage.setItem(currentKey(), { values, orientation } satisfies Draft);
}

export const forgetDraft = (): void => void KeyValueStorage.deleteItem(currentKey());

/** Enters it again, if the test was not run since. */
export async function recallDraft(): Promise<void> {
  const draft = await readStored<Draft>(currentKey());
  if (!draft) return;
  const { currentTask } = AppStore.getState().job;
  AppStore.dispatch(setCurrentTask(withTestValues(currentTask, draft.values)));
  AppStore.dispatch(setCurrentIndoorOrientation(draft.orientation));
}
