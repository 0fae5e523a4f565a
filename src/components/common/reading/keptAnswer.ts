import { Cache } from '@/platform/graphql';

export interface Answered<Answer, Key> {
  key: Key;
  answer: Answer;
}

/**
 * The last answer of this run, which all readings that are given it share: a screen has it at once, and a change on one
 * screen shows on all. The next user does not see it.
 */
export function keptAnswer<Answer, Key = void>() {
  let signIn = {};
  let held: Answered<Answer, Key> | undefined;
  const listeners = new Set<() => void>();
  const hold = (next?: Answered<Answer, Key>) => {
    held = next;
    listeners.forEach((listener) => listener());
  };
  Cache.onSignInChange(() => {
    signIn = {};
    hold();
  });
  return {
    get: () => held,
    listen: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Gives what takes answers as long as the present user is signed in: a late one may be about an earlier user. */
    holder: () => {
      const openedIn = signIn;
      return (next: Answered<Answer, Key>) => {
        if (openedIn === signIn) hold(next);
      };
    },
  };
}

export type KeptAnswer<Answer, Key> = ReturnType<typeof keptAnswer<Answer, Key>>;
