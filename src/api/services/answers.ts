import { GraphqlFailure } from '@/platform/graphql';

/** Completes with a field of an answer; an absent or refused one fails with the text. */
export function present<Value>(value: Value | null | undefined, failureText: string): NonNullable<Value> {
  if (!value) throw failureText;
  return value;
}

/** The same for lists that are never rightly empty. */
export function filled<Item>(items: Item[] | null | undefined, failureText: string): Item[] {
  if (!items?.length) throw failureText;
  return items;
}

/** Only the cloud's messages: a whole failure may carry what was sent. */
export function logFailure(failure: unknown): void {
  const messages = failure instanceof GraphqlFailure ? failure.errors.map(({ message }) => message) : [];
  console.log('Cloud request failed', ...messages);
}

/** Writes the failure of a request to the console and passes it on. */
export async function logged<Answer>(request: Promise<Answer>): Promise<Answer> {
  try {
    return await request;
  } catch (failure) {
    logFailure(failure);
    throw failure;
  }
}
