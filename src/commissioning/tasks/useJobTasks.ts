import { useEffect } from 'react';
import { LIST_JOB_TASKS } from '@/api/documents';
import { useReading } from '@/components/common/reading/useReading';
import { useFlow, useFlowSelector } from '@/flow';
import { setCurrentJobTasks } from '@/flow/job';
import { readTasks } from '../taskRecords';
import { useInFront } from '../useInFront';
import { useOnline } from '../useOnline';

/** The thermostats of the flow's job, read whenever the user comes to them and whenever the connection is back. */
export function useJobTasks() {
  const { dispatch } = useFlow();
  const isInFront = useInFront();
  const isOnline = useOnline();
  const jobId = useFlowSelector(({ job }) => job.currentJob.id);
  const tasks = useFlowSelector(({ job }) => job.currentJobTasks);

  const { shown, failed, awaited, load, stop } = useReading(async (_: void, signal: AbortSignal) => {
    const read = await readTasks(LIST_JOB_TASKS, jobId, signal);
    if (!signal.aborted) dispatch(setCurrentJobTasks(read));
  });
  useEffect(() => {
    if (!isInFront || !isOnline) return;
    void load();
    return stop;
  }, [isInFront, isOnline, load, stop]);

  return {
    /** Undefined until the list has been read. */
    tasks: shown && tasks,
    hasFailed: failed !== undefined && !awaited,
    isOnline,
    load,
  };
}
