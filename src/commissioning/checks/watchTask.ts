import { ON_JOB_THERMOSTAT_UPDATE_STATUS } from '@/api/documents';
import { getGraphqlOperation } from '@/api/executor';
import {
  genericFailureAlertData,
  thermostatOfflineTestAlertData,
  thermostatRemoteAccessFailedAlertData,
} from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { RemoteAccessResponse } from '@/constants/enumerations';
import type { Flow } from '@/flow';
import { type GraphqlDocument } from '@/platform/graphql';
import { repeat } from '../repeat';
import { readTask, type TaskListDocument } from '../taskRecords';

interface Thermostat {
  online_status: boolean | null;
  remote_access_status: string | null;
}

interface Watched<Task, Push> {
  /** Gives the tasks with the runs that matter here. */
  document: TaskListDocument<Task>;
  /** Called with the current task each time it is read while the thermostat is in reach. */
  onTask: (task: Task) => void;
  /** The run that is followed live, if one is known. */
  run: {
    document: GraphqlDocument<Push, { id: string | number }>;
    id?: string;
    onPush: (push: Push) => void;
  };
  /** The cloud doesn't answer: what is known may be old. Gives the way to ask at once, or none when it answers again. */
  onSilence: (askNow?: () => void) => void;
  /** The thermostat is out of reach, or no longer in the job: the work on it is over. */
  onLoss: (alert: AlertData) => void;
}

/** Live updates tell of every change, unless one got lost on the way. */
const READING_PERIOD = 20_000;
/** On a bad network an answer may be awaited for a minute. */
const PATIENCE = 5_000;

function lossOf(thermostat?: Thermostat): AlertData | undefined {
  if (!thermostat) return genericFailureAlertData;
  if (thermostat.online_status === false) return thermostatOfflineTestAlertData;
  if (thermostat.remote_access_status !== RemoteAccessResponse.FullAccess)
    return thermostatRemoteAccessFailedAlertData;
  return undefined;
}

/** Reads the flow's task at once and now and then, and follows its thermostat and its run live, until the returned function is called. */
export function watchTask<Task extends Thermostat & { id: string }, Push>(
  flow: Flow,
  { document, onTask, run, onSilence, onLoss }: Watched<Task, Push>,
): () => void {
  const id = flow.getState().job.currentTask.id ?? '';
  let pushes = 0;
  const reading = repeat(
    async (signal) => {
      const pushesBefore = pushes;
      const tellSilence = () => onSilence(reading.now);
      const timer = setTimeout(tellSilence, PATIENCE);
      const task = await readTask(flow, id, document, signal)
        .catch((failure: unknown) => {
          if (!signal.aborted) tellSilence();
          throw failure;
        })
        .finally(() => clearTimeout(timer));
      if (signal.aborted) return;
      onSilence();
      const loss = lossOf(task);
      if (loss) onLoss(loss);
      // What was pushed meanwhile is newer.
      else if (task && pushes === pushesBefore) onTask(task);
    },
    { first: 0, every: READING_PERIOD },
  );
  const subscription = getGraphqlOperation(ON_JOB_THERMOSTAT_UPDATE_STATUS, { id }).subscribe({
    next: ({ value }) => {
      const thermostat = value.data?.onJobThermostatUpdateStatus;
      // A push may lack the access: only a reading can tell it then.
      if (thermostat?.remote_access_status === null) return reading.now();
      const loss = thermostat && lossOf(thermostat);
      if (loss) onLoss(loss);
    },
    gap: reading.now,
  });
  const runSubscription = run.id
    ? getGraphqlOperation(run.document, { id: run.id }).subscribe({
        next: ({ value }) => {
          if (!value.data) return;
          pushes += 1;
          run.onPush(value.data);
        },
      })
    : undefined;
  return () => {
    subscription.unsubscribe();
    runSubscription?.unsubscribe();
    reading.end();
  };
}
