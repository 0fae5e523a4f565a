/*
 * Keeps a list of jobs in step with the cloud for the screen in front and removes single jobs from
 * it. Reads go through readJobs into the shared keptJobs, which knownJobs also consults, so jobs
 * fetched for the list can serve other callers without a second request. The hook starts a read
 * once the screen is focused and the connection is known to be up, and turns failures into one
 * alert at a time.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { DELETE_JOB, LIST_JOBS } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { answerOrFound } from '@/api/lostAnswer';
import {
  deleteJobFailedAlertData,
  failedToFetchJobsAlertData,
  networkErrorAlertData,
} from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { keptAnswer } from '@/components/common/reading/keptAnswer';
import { useReading } from '@/components/common/reading/useReading';
import type { Job } from '@/store/jobRecords';
import { useOnline } from '../useOnline';

/** Null stands for a job that the cloud could not tell of. */
async function askForJobs(signal?: AbortSignal): Promise<readonly (Job | null)[]> {
  const { data } = await GraphqlExecutor.execute(LIST_JOBS, {}, { keepErrors: true, signal });
  if (!data?.listJobs?.items) throw new Error('No list of jobs');
  return data.listJobs.items;
}

/**
 * The unused first parameter is the question that useReading passes along; accept gets undefined
 * in the same place.
 */
const readJobs = async (_?: void, signal?: AbortSignal): Promise<readonly Job[]> =>
  (await askForJobs(signal)).filter((job) => job !== null);

const none: readonly Job[] = [];
const keptJobs = keptAnswer<readonly Job[]>();

/** The organisation's jobs as the list has shown them last. They are read only if it never could. */
export const knownJobs = async (): Promise<readonly Job[]> => keptJobs.get()?.answer ?? readJobs();

/** The organisation's jobs, read whenever the screen comes to the front and whenever the connection comes back. */
export function useJobs() {
  const isFocused = useIsFocused();
  const isOnline = useOnline();
  const { shown, failed, awaited, load, accept, stop } = useReading(readJobs, keptJobs);
  const [isDeleting, setDeleting] = useState(false);
  const [alert, setAlert] = useState<AlertData>();
  // An undefined isOnline means the connection is not known yet, so jobs kept from before stay
  // visible; a definite false empties the list.
  const jobs = isOnline === false ? none : (shown?.answer ?? none);

  useEffect(() => {
    if (!isFocused || isOnline === undefined) return;
    setAlert(isOnline ? undefined : networkErrorAlertData);
    if (isOnline) void load();
    // Runs on blur, on unmount and before each new pass of the effect.
    return stop;
  }, [isFocused, isOnline, load, stop]);
  useEffect(() => {
    if (failed) setAlert(failedToFetchJobsAlertData);
  }, [failed]);

  const refresh = () => {
    setAlert(isOnline ? undefined : networkErrorAlertData);
    if (isOnline) void load();
  };

  const remove = async (id: string) => {
    if (isDeleting) return;
    if (!isOnline) return setAlert(networkErrorAlertData);
    setAlert(undefined);
    setDeleting(true);
    // If the answer got lost, the list decides. A null entry might be the very job, so for id 1
    // the list [null, 2] counts as not deleted, while [2, 3] counts as deleted.
    const isDeleted = await answerOrFound(
      GraphqlExecutor.execute(DELETE_JOB, { id }).then(({ data }) => data?.deleteJob),
      async () => (await askForJobs()).every((job) => job !== null && job.id !== id),
    ).catch(() => false);
    setDeleting(false);
    const others = jobs.filter((job) => job.id !== id);
    // Storing the shortened list spares another read and also updates what knownJobs gives.
    if (isDeleted) accept(undefined, others);
    else setAlert(deleteJobFailedAlertData);
  };

  const work = isDeleting ? 'deleting' : awaited && 'loading';
  return { jobs, work: isFocused ? work : undefined, alert, setAlert, refresh, remove };
}
