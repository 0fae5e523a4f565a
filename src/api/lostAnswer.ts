import { mayBeMade } from '@/platform/graphql';

/**
 * The answer to a change. When it got lost on the way, or came in part, the cloud may have made the change all the
 * same: what `find` then finds of it stands for the answer.
 */
export async function answerOrFound<Answer>(
  change: Promise<Answer>,
  find: () => Promise<Answer | undefined>,
): Promise<Answer> {
  try {
    return await change;
  } catch (failure) {
    const found = mayBeMade(failure) ? await find().catch(() => undefined) : undefined;
    if (found === undefined) throw failure;
    return found;
  }
}

interface Making<Input, Made> {
  make(input: Input): Promise<Made>;
  find(input: Input): Promise<Made | undefined>;
  /** Brings what an earlier attempt has made to what is wanted now. */
  change?(made: Made, input: Input): Promise<Made>;
}

/**
 * Gives what makes one record, however often it is tried: after a lost answer the record is looked for, at once and again
 * before the next attempt, so that it is not made twice.
 */
export function makerOfOne<Input, Made>({ make, find, change }: Making<Input, Made>) {
  let inDoubt: Input | undefined;
  let made: Made | undefined;
  return async (input: Input): Promise<Made> => {
    if (inDoubt) made = await find(inDoubt);
    inDoubt = undefined;
    if (made) return change ? change(made, input) : made;
    try {
      return await answerOrFound(make(input), () => find(input));
    } catch (failure) {
      if (mayBeMade(failure)) inDoubt = input;
      throw failure;
    }
  };
}

/** Deletes a record. When only the answer got lost, it may be gone all the same. */
export const makeGone = (remove: () => Promise<unknown>, isGone: () => Promise<boolean>): Promise<unknown> =>
  answerOrFound(remove(), async () => (await isGone()) || undefined);
