import { useEffect } from 'react';
import { ON_RUN_CHARGE, RUN_TEST_SUBSCRIPTION } from '@/api/documents';
import { getGraphqlOperation } from '@/api/executor';
import { listen } from '@/api/live/listen';
import { useFlow, type Flow } from '@/flow';
import type { JobTask, StepStatus } from '@/store/jobRecords';
import { changeTask } from '../taskRecords';
import { useInFront } from '../useInFront';
import { TaskStatus } from './steps';

type RunList = 'system_tests' | 'run_charges';

const runningId = (task: Partial<JobTask>, list: RunList) => {
  const run = task[list]?.[0];
  return run?.status?.name === TaskStatus.Running ? run.id : undefined;
};

/** Writes how a run has ended into its task; what it measures meanwhile doesn't matter here. */
function end(flow: Flow, taskId: string, list: RunList, status?: StepStatus | null) {
  if (!status || status.name === TaskStatus.Running) return;
  changeTask(flow, taskId, (task) => {
    const [run, ...others] = task[list] ?? [];
    return run ? { ...task, [list]: [{ ...run, status }, ...others] } : task;
  });
}

/** Follows the test and the verification that run on a thermostat while the user sees its card. */
export function useRunningSteps(task: Partial<JobTask>, onGap: () => void): void {
  const flow = useFlow();
  const isInFront = useInFront();
  const taskId = task.id ?? '';
  const test = isInFront ? runningId(task, 'system_tests') : undefined;
  const charge = isInFront ? runningId(task, 'run_charges') : undefined;

  useEffect(() => {
    if (test === undefined) return;
    const subscription = listen(
      getGraphqlOperation(RUN_TEST_SUBSCRIPTION, { id: test }),
      'onSystemTest',
      ({ status }) => end(flow, taskId, 'system_tests', status),
      { gap: onGap },
    );
    return () => subscription.unsubscribe();
  }, [flow, taskId, test, onGap]);

  useEffect(() => {
    if (charge === undefined) return;
    const subscription = listen(
      getGraphqlOperation(ON_RUN_CHARGE, { id: charge }),
      'onRunCharge',
      ({ status }) => end(flow, taskId, 'run_charges', status),
      { gap: onGap },
    );
    return () => subscription.unsubscribe();
  }, [flow, taskId, charge, onGap]);
}
