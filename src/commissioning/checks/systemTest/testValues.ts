import type { JobTask, SystemTestRun } from '@/store/jobRecords';

type Task = Partial<JobTask>;

export const currentTest = (task: Task): Partial<SystemTestRun> => task.system_tests?.[0] ?? {};

/** A copy of the task with these values in its present system test. */
export function withTestValues(task: Task, values: Partial<SystemTestRun>): Task {
  const [test, ...others] = task.system_tests ?? [];
  return { ...task, system_tests: [{ id: '', ...test, ...values }, ...others] };
}
