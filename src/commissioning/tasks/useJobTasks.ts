import { useCallback, useEffect, useRef, useState } from 'react';
import { LIST_JOB_TASKS } from '@/api/documents';
import { useAppDispatch, useAppSelector } from '@/store';
import { setCurrentJobTasks } from '@/store/job';
import { JobIsGone, readTasks } from '../taskRecords';
import { useInFront } from '../useInFront';
import { useOnline } from '../useOnline';

/**
 * The thermostats of the current job, read whenever the user comes to them and whenever the connection is back.
 * `onGone`, which must stay the same function, is called when the job has been deleted.
 */
export function useJobTasks(onGone: () => void) {
  const dispatch = useAppDispatch();
  const isInFront = useInFront();
  const isOnline = useOnline();
  const jobId = useAppSelector(({ job }) => job.currentJob.id);
  const tasks = useAppSelector(({ job }) => job.currentJobTasks);
  const [reading, setReading] = useState<'first' | 'again' | 'done' | 'failed'>('first');
  const underWay = useRef<AbortController>(undefined);

  const load = useCallback(async () => {
    underWay.current?.abort();
    const { signal } = (underWay.current = new AbortController());
    setReading((before) => (before === 'done' ? 'again' : before === 'failed' ? 'first' : before));
    const read = await readTasks(LIST_JOB_TASKS, jobId, signal).catch((failure: unknown) => {
      if (failure instanceof JobIsGone && !signal.aborted) onGone();
    });
    if (signal.aborted) return;
    dispatch(setCurrentJobTasks(read ?? []));
    setReading(read ? 'done' : 'failed');
  }, [dispatch, jobId, onGone]);

  useEffect(() => {
    if (!isInFront || !isOnline) return;
    void load();
    return () => underWay.current?.abort();
  }, [isInFront, isOnline, load]);

  return {
    /** Undefined until the list has been read: what the store holds may be of another job. */
    tasks: reading === 'first' ? undefined : tasks,
    hasFailed: reading === 'failed',
    isOnline,
    load,
  };
}
