import { useCallback, useEffect, useRef, useState } from 'react';
import { LIST_JOB_TASKS } from '@/api/documents';
import { setCurrentJobTasks } from '@/store/job';
import { useFlow, useFlowSelector } from '@/tools/flow';
import { JobIsGone, readTasks } from '../taskRecords';
import { useInFront } from '../useInFront';
import { useOnline } from '../useOnline';

/**
 * The thermostats of the flow's job, read whenever the user comes to them and whenever the connection is back.
 * `onGone`, which must stay the same function, is called when the job has been deleted.
 */
export function useJobTasks(onGone: () => void) {
  const { dispatch } = useFlow();
  const isInFront = useInFront();
  const isOnline = useOnline();
  const jobId = useFlowSelector(({ job }) => job.currentJob.id);
  const tasks = useFlowSelector(({ job }) => job.currentJobTasks);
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
    /** Undefined until the list has been read. */
    tasks: reading === 'first' ? undefined : tasks,
    hasFailed: reading === 'failed',
    isOnline,
    load,
  };
}
