import { useCallback, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useNetworkState } from '../network';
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

let signIn = 0;

// The next user must not see this one's answers.
Cache.onSignInChange(() => {
  signIn += 1;
  answers.clear();
  readers.forEach((read) => read());
});

interface Settled {
  key: string;
  failure?: GraphqlFailure;
}

/**
 * Reads a query for a screen: the last answer of this run at once, then the cloud's.
 * What failed is read again once the phone is back on a network. Every answer is a new `data` record, also when
 * nothing changed. Give `skip` until the variables are known.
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
  const [openedIn] = useState(() => signIn);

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

  /** Puts what a change has made of the answer in its place; an answer on its way is older. */
  const replace = useCallback(
    (changed: Result) => {
      // The change may have been saved after its user had signed out.
      if (openedIn !== signIn) return;
      underWay.current?.abort();
      remember(key, changed);
      setSettled({ key });
    },
    [key, openedIn],
  );

  const current = settled?.key === key ? settled : undefined;
  const hasFailed = useRef(false);
  hasFailed.current = current?.failure !== undefined;
  const { isConnected } = useNetworkState();
  useEffect(() => {
    if (isConnected && hasFailed.current) void refetch();
  }, [isConnected, refetch]);

  return { data, failure: current?.failure, loading: !skip && !current, refetch, replace };
}
