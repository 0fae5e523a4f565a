/*
 * Sends an address to the cloud as a change to a job or as a new job, and throws when the answer
 * holds no job. For a new one the known jobs are read first, then `makerOfOne` gets its three
 * steps: create, find by address, and change by id.
 */
import { CREATE_JOB, EDIT_JOB, LIST_JOBS } from '@/api/documents';
import type { CreateJobInput, UpdateJobInput } from '@/api/documents/schema.generated';
import { GraphqlExecutor } from '@/api/executor';
import { makerOfOne } from '@/api/lostAnswer';
import type { Job } from '@/store/jobRecords';
import { knownJobs } from '../useJobs';

interface Attempt {
  input: CreateJobInput;
  /** The jobs that were there before. */
  known: readonly Job[];
}

async function findJob({ input, known }: Attempt): Promise<Job | undefined> {
  const { data } = await GraphqlExecutor.execute(LIST_JOBS);
  // A missing and an empty second line count as equal, so null in the list matches '' in the form.
  return data?.listJobs?.items.find(
    ({ id, address_1, address_2 }) =>
      address_1 === input.address_1 &&
      (address_2 ?? '') === (input.address_2 ?? '') &&
      !known.some((other) => other.id === id),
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
  // Read after the creation, this list would hold the new job, and `findJob` would pass it over.
  return async (input) => create({ input, known: await knownJobs() });
}
