import { CREATE_JOB, EDIT_JOB, LIST_JOBS } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import type { CreateJobInput, UpdateJobInput } from '@/api/documents/schema.generated';
import { losesAnswer } from '@/platform/graphql';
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

/**
 * Gives what creates one job. When the answer to a creation is lost, the cloud may have done it all the same: the job
 * is looked for, at once and again before the next attempt, which then changes it in place of making a second one.
 */
export function jobCreator(): (input: CreateJobInput) => Promise<Job> {
  let inDoubt: Attempt | undefined;
  let made: string | undefined;
  return async (input) => {
    if (inDoubt) made = (await findJob(inDoubt))?.id;
    inDoubt = undefined;
    if (made) return updateJob({ ...input, id: made });
    const attempt = { input, startedAt: Date.now() };
    try {
      const { data } = await GraphqlExecutor.execute(CREATE_JOB, { input });
      if (!data?.createJob) throw new Error('The cloud has made no job');
      return data.createJob;
    } catch (failure) {
      if (!losesAnswer(failure)) throw failure;
      inDoubt = attempt;
      const created = await findJob(attempt).catch(() => undefined);
      if (!created) throw failure;
      return created;
    }
  };
}
