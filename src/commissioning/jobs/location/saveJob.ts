import { CREATE_JOB, EDIT_JOB, LIST_JOBS } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { makerOfOne } from '@/api/lostAnswer';
import type { CreateJobInput, UpdateJobInput } from '@/api/documents/schema.generated';
import type { Job } from '@/store/jobRecords';
import { cloudDate } from '@/utils/cloudDate';

interface Attempt {
  input: CreateJobInput;
  startedAt: number;
}

/** How far the phone's clock and the cloud's may differ, in milliseconds. */
const CLOCK_DIFFERENCE = 300_000;

async function findJob({ input, startedAt }: Attempt): Promise<Job | undefined> {
  const { data } = await GraphqlExecutor.execute(LIST_JOBS);
  return data?.listJobs?.items.find(
    ({ address_1, address_2, created_at }) =>
      address_1 === input.address_1 &&
      (address_2 ?? '') === (input.address_2 ?? '') &&
      cloudDate(created_at).getTime() >= startedAt - CLOCK_DIFFERENCE,
  );
}

export async function updateJob(input: UpdateJobInput): Promise<Job> {
  const { data } = await GraphqlExecutor.execute(EDIT_JOB, { input });
  if (!data?.updateJob) throw new Error('The cloud has not changed the job');
  return data.updateJob;
}

async function createJob({ input }: Attempt): Promise<Job> {
  const { data } = await GraphqlExecutor.execute(CREATE_JOB, { input });
  if (!data?.createJob) throw new Error('The cloud has made no job');
  return data.createJob;
}

/** Gives what creates one job. */
export function jobCreator(): (input: CreateJobInput) => Promise<Job> {
  const create = makerOfOne<Attempt, Job>({
    make: createJob,
    find: findJob,
    change: ({ id }, { input }) => updateJob({ ...input, id }),
  });
  return (input) => create({ input, startedAt: Date.now() });
}
