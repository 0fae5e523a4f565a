import { useCallback, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import type { GraphqlFailure } from './failure';
import { query } from './query';
import { Cache } from './tokenCache';
import type { GraphqlDocument, GraphqlRequest } from './types';

const answers = new Map<string, unknown>();
const readers = new Set<() => void>();

const remember = (key: string, answer: unknown) => {
  answers.set(key, answer);
  readers.forEach((read) => read());
};

const listen = (read: () => void) => {
  readers.add(read);
  return () => void readers.delete(read);
};

// The next user must not see this one's answers.
Cache.onSignInChange(() => {
  answers.clear();
  readers.forEach((read) => read());
});

interface Settled {
  key: string;
  failure?: GraphqlFailure;
}

/**
 * Reads a query for a screen: the last answer of this run at once, then the cloud's.
 * Every answer is a new `data` record, also when nothing changed. Give `skip` until the variables are known.
 */
export function useGraphqlQuery<Result, Variables>(
  document: GraphqlDocument<Result, Variables>,
  variables?: Variables,
  { skip = false }: { skip?: boolean } = {},
) {
  const given = JSON.stringify(variables);
  const key = `${document}${given}`;
  const data = useSyncExternalStore(listen, () => answers.get(key) as Result | null | undefined);
  const [settled, setSettled] = useState<Settled>();
  const underWay = useRef<AbortController>(undefined);

  const refetch = useCallback(async () => {
    underWay.current?.abort();
    const { signal } = (underWay.current = new AbortController());
    const request = { document, variables: given && JSON.parse(given), signal };
    setSettled(undefined);
    try {
      const answer = await query(request as GraphqlRequest<Result, Variables>);
      if (signal.aborted) return;
      remember(key, answer.data);
      setSettled({ key });
    } catch (failure) {
      if (!signal.aborted) setSettled({ key, failure: failure as GraphqlFailure });
    }
  }, [document, given, key]);

  useEffect(() => {
    if (!skip) void refetch();
    return () => underWay.current?.abort();
  }, [refetch, skip]);

  const current = settled?.key === key ? settled : undefined;
  return { data, failure: current?.failure, loading: !skip && !current, refetch };
}
