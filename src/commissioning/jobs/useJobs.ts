import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { DELETE_JOB, LIST_JOBS } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import {
  deleteJobFailedAlertData,
  failedToFetchJobsAlertData,
  networkErrorAlertData,
} from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import type { Job } from '@/store/jobRecords';
import { useOnline } from '../useOnline';

const readJobs = async (signal?: AbortSignal): Promise<Job[] | undefined> =>
  (await GraphqlExecutor.execute(LIST_JOBS, {}, { keepErrors: true, signal })).data?.listJobs?.items;

type Work = 'loading' | 'deleting';

/** The organisation's jobs, read whenever the screen comes to the front and whenever the connection comes back. */
export function useJobs() {
  const isFocused = useIsFocused();
  const isOnline = useOnline();
  const [jobs, setJobs] = useState<readonly Job[]>([]);
  const [work, setWork] = useState<Work>();
  const [alert, setAlert] = useState<AlertData>();
  const underWay = useRef<AbortController>(undefined);

  const load = useCallback(async () => {
    underWay.current?.abort();
    const { signal } = (underWay.current = new AbortController());
    setAlert(undefined);
    setWork('loading');
    const items = await readJobs(signal).catch(() => undefined);
    if (signal.aborted) return;
    setWork(undefined);
    if (items) setJobs(items);
    else setAlert(failedToFetchJobsAlertData);
  }, []);

  useEffect(() => {
    if (!isFocused || isOnline === undefined) return;
    if (isOnline) {
      void load();
      return () => underWay.current?.abort();
    }
    setWork(undefined);
    setJobs([]);
    setAlert(networkErrorAlertData);
  }, [isFocused, isOnline, load]);

  const remove = async (id: string) => {
    if (work === 'deleting') return;
    if (!isOnline) return setAlert(networkErrorAlertData);
    setAlert(undefined);
    setWork('deleting');
    const answer = await GraphqlExecutor.execute(DELETE_JOB, { id }, { keepErrors: true }).catch(
      () => undefined,
    );
    // The answer may have got lost, or a colleague was faster.
    const isGone =
      answer?.data?.deleteJob || (await readJobs().catch(() => undefined))?.every((job) => job.id !== id);
    setWork(undefined);
    if (isGone) setJobs((current) => current.filter((job) => job.id !== id));
    else setAlert(deleteJobFailedAlertData);
  };

  const refresh = () => (isOnline ? void load() : setAlert(networkErrorAlertData));
  return { jobs, work: isFocused ? work : undefined, alert, setAlert, refresh, remove };
}
