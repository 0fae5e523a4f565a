import { useCallback, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useNetworkState } from '@/platform/network';
import type { Answered, KeptAnswer } from './keptAnswer';
import { useNewest } from './useNewest';

/** What a reading shows. Whoever draws it needs no more than this. */
export type Reading<Answer, Key = void> = Pick<
  ReturnType<typeof useReading<Answer, Key>>,
  'shown' | 'failed' | 'awaited' | 'load' | 'retry'
>;

type Read<Answer, Key> = (key: Key, signal: AbortSignal) => Promise<Answer>;

const hearNothing = () => () => {};

/**
 * Reads something for a screen as often as the screen asks for it: a record, or one page after the other by its `key`.
 * The last answer stays until the next one is there, only the newest reading counts, and what failed is read again once
 * the phone is back on a network. Another `read` alone causes no reading: what it depends on belongs into the `key`.
 */
export function useReading<Answer, Key = void>(read: Read<Answer, Key>, kept?: KeptAnswer<Answer, Key>) {
  const [own, setOwn] = useState<Answered<Answer, Key>>();
  const [show] = useState(() => kept?.holder() ?? setOwn);
  const held = useSyncExternalStore(kept?.listen ?? hearNothing, () => kept?.get());
  const [failed, setFailed] = useState<{ key: Key; reason: unknown }>();
  const [awaited, setAwaited] = useState<{ key: Key }>();
  const underWay = useRef<AbortController>(undefined);
  const newestRead = useNewest(read);

  /** Drops what is still awaited. */
  const stop = useCallback(() => {
    underWay.current?.abort();
    setAwaited(undefined);
  }, []);
  const isClosed = useRef(false);
  useEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
      underWay.current?.abort();
    };
  }, []);

  const load = useCallback(
    async (key: Key): Promise<void> => {
      // Whoever waited for something else first may come after the screen was left.
      if (isClosed.current) return;
      underWay.current?.abort();
      const { signal } = (underWay.current = new AbortController());
      setAwaited({ key });
      try {
        const answer = await newestRead.current(key, signal);
        if (signal.aborted) return;
        show({ key, answer });
        setFailed(undefined);
      } catch (reason) {
        if (signal.aborted) return;
        setFailed({ key, reason });
      }
      setAwaited(undefined);
    },
    [newestRead, show],
  );

  /** Takes an answer that came by another way, such as a push or the user's own change. */
  const accept = useCallback(
    (key: Key, answer: Answer) => {
      stop();
      show({ key, answer });
      setFailed(undefined);
    },
    [stop, show],
  );

  const { isConnected } = useNetworkState();
  const lastFailed = useNewest(failed);
  const retry = useCallback(() => {
    if (lastFailed.current) void load(lastFailed.current.key);
  }, [load, lastFailed]);
  useEffect(() => {
    if (isConnected) retry();
  }, [isConnected, retry]);

  return { shown: kept ? held : own, failed, awaited, load, retry, accept, stop };
}

/**
 * The same for what belongs to one key at a time, such as the states of a country: it is read at once and with each new
 * key, nothing of another key is shown, and a failure goes with the next try. Without a key nobody is asked.
 */
export function useReadingOf<Answer, Key extends string | number>(
  key: Key | undefined,
  read: Read<Answer, Key>,
  kept?: KeptAnswer<Answer, Key>,
) {
  const { load, stop, ...reading } = useReading(read, kept);
  useEffect(() => {
    if (key === undefined) stop();
    else void load(key);
  }, [key, load, stop]);

  const ofKey = <Entry extends { key: Key }>(entry?: Entry) => (entry?.key === key ? entry : undefined);
  const shown = ofKey(reading.shown);
  const failed = ofKey(reading.failed);
  // The first drawing comes before the reading starts.
  const isDue = key !== undefined && !shown && !failed;
  const awaited = ofKey(reading.awaited) ?? (isDue ? { key } : undefined);
  return { ...reading, load, shown, failed: awaited ? undefined : failed, awaited };
}
