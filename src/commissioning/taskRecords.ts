import { DELETE_JOB_THERMOSTAT, GET_RUN_TEST_VALUES } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { answerOrFound } from '@/api/lostAnswer';
import type { Flow } from '@/flow';
import { setCurrentJobTasks, setCurrentTask } from '@/flow/job';
import { type GraphqlDocument, withoutNullItems } from '@/platform/graphql';
import type { JobTask, StepStatus } from '@/store/jobRecords';
import { TaskStatus } from './tasks/steps';

/** Lists the tasks of a job with as much of each as its reader needs. */
export type TaskListDocument<Task> = GraphqlDocument<
  { listJobTasks: Task[] | null },
  { job_id: string | number }
>;

/** Null stands for a thermostat that the cloud could not tell of. */
async function askForTasks<Task>(
  document: TaskListDocument<Task>,
  job_id: string,
  signal?: AbortSignal,
): Promise<(Task | null)[]> {
  const { data, errors } = await GraphqlExecutor.execute(document, { job_id }, { keepErrors: true, signal });
  if (!data?.listJobTasks && errors?.length) throw new Error('No list of tasks');
  return data?.listJobTasks ?? [];
}

/** The thermostats of a job as the cloud has them; fails when it doesn't tell. */
export const readTasks = async <Task>(...asked: Parameters<typeof askForTasks<Task>>): Promise<Task[]> =>
  withoutNullItems(await askForTasks(...asked)) as Task[];

/** A task of the flow's job as the cloud has it; undefined once it is gone. */
export async function readTask<Task extends { id: string }>(
  { getState }: Flow,
  id: string | undefined,
  document: TaskListDocument<Task>,
  signal?: AbortSignal,
): Promise<Task | undefined> {
  const tasks = await askForTasks(document, getState().job.currentJob.id, signal);
  const task = tasks.find((each) => each?.id === id);
  if (!task && tasks.includes(null)) throw new Error('No whole list of tasks');
  return withoutNullItems(task) ?? undefined;
}

interface Run {
  id: string;
  status?: StepStatus | null;
  skip_status?: boolean | null;
}

/** Whether a run is what the start of a step, of which the answer got lost, was to bring. */
export const isBegun = ({ status, skip_status }: Run, isSkip: boolean): boolean =>
  isSkip ? skip_status === true && status?.name === TaskStatus.Complete : status?.name === TaskStatus.Running;

/** What a step's runs say to whoever follows one: that one goes on, or how theirs has ended, but not how another has. */
export function followRun<Step extends Run>(
  runs: readonly Step[] | null | undefined,
  id: string | undefined,
): Step | undefined {
  const present = runs?.[0];
  if (!id || present?.status?.name === TaskStatus.Running) return present;
  return runs?.find((run) => run.id === id);
}

/** Puts a changed copy in the place of a task, in the job's list and, if it is the one worked on, there too. */
export function changeTask(
  { getState, dispatch }: Flow,
  id: string,
  change: (task: Partial<JobTask>) => Partial<JobTask>,
): void {
  const { currentJobTasks, currentTask } = getState().job;
  const changed = (task: Partial<JobTask>) => (task.id === id ? change(task) : task);
  dispatch(setCurrentJobTasks(currentJobTasks.map(changed)));
  if (currentTask.id === id) dispatch(setCurrentTask(change(currentTask)));
}

/** Takes the current task's thermostat out of its job; completes with whether it is out. */
export async function removeCurrentTask(flow: Flow): Promise<boolean> {
  const { id = '' } = flow.getState().job.currentTask;
  const isOut = await answerOrFound(
    GraphqlExecutor.execute(DELETE_JOB_THERMOSTAT, { id }).then(({ data }) => data?.deleteJobThermostat),
    async () => !(await readTask(flow, id, GET_RUN_TEST_VALUES)),
  ).catch(() => false);
  if (!isOut) return false;
  const { currentJobTasks } = flow.getState().job;
  flow.dispatch(setCurrentJobTasks(currentJobTasks.filter((task) => task.id !== id)));
  return true;
}
