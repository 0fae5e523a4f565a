import { useSyncExternalStore } from 'react';

/** Asks once in a run, at the first call. Whoever draws after the answer has come has it at once; until then it is undefined. */
export function askOnce<Answer>(ask: () => Promise<Answer>) {
  let answer: Answer | undefined;
  let asked: Promise<void> | undefined;
  const start = () => {
    asked ??= ask().then((given) => {
      answer = given;
    });
    return asked;
  };
  const listen = (onAnswer: () => void) => {
    void start().then(onAnswer);
    return () => {};
  };
  return { ask: () => void start(), useAnswer: () => useSyncExternalStore(listen, () => answer) };
}
