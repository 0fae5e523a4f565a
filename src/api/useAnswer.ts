import { useEffect, useState } from 'react';

interface Settled<Answer> {
  key: string;
  attempt: number;
  answer?: Answer;
  failure?: unknown;
}

/**
 * Reads something for a screen by a key, such as the states of a country by its id. An answer that arrives after
 * the key has changed is dropped; an empty key asks nobody. `read` must be the same function at each drawing.
 */
export function useAnswer<Answer>(key: string, read: (key: string) => Promise<Answer>) {
  const [attempt, setAttempt] = useState(0);
  const [latest, setLatest] = useState<Settled<Answer>>();

  useEffect(() => {
    if (!key) return;
    let isCurrent = true;
    const settle = (outcome: { answer: Answer } | { failure: unknown }) => {
      if (isCurrent) setLatest({ key, attempt, ...outcome });
    };
    read(key).then(
      (answer) => settle({ answer }),
      (failure: unknown) => settle({ failure }),
    );
    return () => {
      isCurrent = false;
    };
  }, [key, attempt, read]);

  const settled = latest?.key === key && latest.attempt === attempt ? latest : undefined;
  return {
    answer: settled?.answer,
    failure: settled?.failure,
    isLoading: key !== '' && !settled,
    retry: () => setAttempt(attempt + 1),
  };
}
