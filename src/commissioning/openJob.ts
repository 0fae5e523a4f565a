import { openFlow, type FlowParams } from '@/flow';
import { setCurrentJob } from '@/flow/job';
import type { Job } from '@/store/jobRecords';

/** Begins the work on a job, and gives the parameters of its list of tasks. */
export const openJob = (job: Job): FlowParams => openFlow('job', setCurrentJob(job));
