import { losesAnswer } from '@/platform/graphql';

/**
 * The answer to a change. When it got lost on the way, the cloud may have made the change all the same: what `find`
 * then finds of it stands for the answer.
 */
export async function answerOrFound<Answer>(
  change: Promise<Answer>,
  find: () => Promise<Answer | undefined>,
): Promise<Answer> {
  try {
    return await change;
  } catch (failure) {
    const found = losesAnswer(failure) ? await find().catch(() => undefined) : undefined;
    if (found === undefined) throw failure;
    return found;
  }
}
