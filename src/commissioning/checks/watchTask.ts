import { ON_JOB_THERMOSTAT_UPDATE_STATUS } from '@/api/documents';
import {
  thermostatOfflineTestAlertData,
  thermostatRemoteAccessFailedAlertData,
} from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { RemoteAccessResponse } from '@/constants/enumerations';
import { graphqlClient, type GraphqlDocument } from '@/platform/graphql';
import { AppStore } from '@/store';
import { repeat } from '../repeat';

interface Thermostat {
  online_status: boolean | null;
  remote_access_status: string | null;
}

interface Watched<Task> {
  /** Lists the tasks of a job with the runs that matter here. */
  document: GraphqlDocument<{ listJobTasks: Task[] | null }, { job_id: string | number }>;
  /** Called with the current task each time it is read while the thermostat is in reach. */
  onTask: (task: Task) => void;
  /** The thermostat is out of reach: the work on it is over. */
  onLoss: (alert: AlertData) => void;
}

/** Live updates tell of every change, unless one got lost on the way. */
const READING_PERIOD = 20_000;

function lossOf({ online_status, remote_access_status }: Thermostat): AlertData | undefined {
  if (online_status === false) return thermostatOfflineTestAlertData;
  if (remote_access_status !== RemoteAccessResponse.FullAccess) return thermostatRemoteAccessFailedAlertData;
  return undefined;
}

/** Reads the current task at once and now and then, and follows its thermostat live, until the returned function is called. */
export function watchTask<Task extends Thermostat & { id: string }>({
  document,
  onTask,
  onLoss,
}: Watched<Task>): () => void {
  const { currentJob, currentTask } = AppStore.getState().job;
  const id = currentTask.id ?? '';
  const reading = repeat(
    async (signal) => {
      const variables = { job_id: currentJob.id };
      const { data } = await graphqlClient.query({ document, variables, signal });
      const task = data?.listJobTasks?.find((each) => each.id === id);
      if (!task || signal.aborted) return;
      const loss = lossOf(task);
      if (loss) onLoss(loss);
      else onTask(task);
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
