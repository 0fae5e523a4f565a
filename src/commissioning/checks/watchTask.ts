import { ON_JOB_THERMOSTAT_UPDATE_STATUS } from '@/api/documents';
import {
  genericFailureAlertData,
  thermostatOfflineTestAlertData,
  thermostatRemoteAccessFailedAlertData,
} from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { RemoteAccessResponse } from '@/constants/enumerations';
import { graphqlClient } from '@/platform/graphql';
import { AppStore } from '@/store';
import { repeat } from '../repeat';
import { readCurrentTask, type TaskListDocument } from '../taskRecords';

interface Thermostat {
  online_status: boolean | null;
  remote_access_status: string | null;
}

interface Watched<Task> {
  /** Gives the tasks with the runs that matter here. */
  document: TaskListDocument<Task>;
  /** Called with the current task each time it is read while the thermostat is in reach. */
  onTask: (task: Task) => void;
  /** The thermostat is out of reach, or no longer in the job: the work on it is over. */
  onLoss: (alert: AlertData) => void;
}

/** Live updates tell of every change, unless one got lost on the way. */
const READING_PERIOD = 20_000;

function lossOf(thermostat?: Thermostat): AlertData | undefined {
  if (!thermostat) return genericFailureAlertData;
  if (thermostat.online_status === false) return thermostatOfflineTestAlertData;
  if (thermostat.remote_access_status !== RemoteAccessResponse.FullAccess)
    return thermostatRemoteAccessFailedAlertData;
  return undefined;
}

/** Reads the current task at once and now and then, and follows its thermostat live, until the returned function is called. */
export function watchTask<Task extends Thermostat & { id: string }>({
  document,
  onTask,
  onLoss,
}: Watched<Task>): () => void {
  const id = AppStore.getState().job.currentTask.id ?? '';
  const reading = repeat(
    async (signal) => {
      const task = await readCurrentTask(document, signal);
      if (signal.aborted) return;
      const loss = lossOf(task);
      if (loss) onLoss(loss);
      else if (task) onTask(task);
    },
    { first: 0, every: READING_PERIOD },
  );
  const subscription = graphqlClient.stream(ON_JOB_THERMOSTAT_UPDATE_STATUS, { id }).subscribe({
    next: ({ value }) => {
      const thermostat = value.data?.onJobThermostatUpdateStatus;
      const loss = thermostat && lossOf(thermostat);
      if (loss) onLoss(loss);
    },
    gap: reading.now,
  });
  return () => {
    subscription.unsubscribe();
    reading.end();
  };
}
