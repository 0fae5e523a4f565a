import { LIST_JOB_TASKS } from '@/api/documents';
import { graphqlClient } from '@/platform/graphql';
import { AppStore } from '@/store';
import { setCurrentJobTasks, setCurrentTask } from '@/store/job';
import type { JobTask } from '@/store/jobRecords';

/** The thermostats of a job as the cloud has them; fails when it doesn't tell. */
export async function readTasks(job_id: string, signal?: AbortSignal): Promise<JobTask[]> {
  const { data } = await graphqlClient.query({
    document: LIST_JOB_TASKS,
    variables: { job_id },
    keepErrors: true,
    signal,
  });
  if (!data?.listJobTasks) throw new Error('No list of tasks');
  return data.listJobTasks as JobTask[];
}

/** Puts a changed copy in the place of a task, in the job's list and, if it is the one worked on, there too. */
export function changeTask(id: string, change: (task: Partial<JobTask>) => Partial<JobTask>): void {
  const { currentJobTasks, currentTask } = AppStore.getState().job;
  const changed = (task: Partial<JobTask>) => (task.id === id ? change(task) : task);
  AppStore.dispatch(setCurrentJobTasks(currentJobTasks.map(changed)));
  if (currentTask.id === id) AppStore.dispatch(setCurrentTask(change(currentTask)));
}
