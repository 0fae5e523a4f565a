import { useCallback, useEffect, useRef, useState } from 'react';
import { useNetworkState } from '@/platform/network';

/** What a reading shows. Whoever draws it needs no more than this. */
export type Reading<Answer, Key> = Omit<ReturnType<typeof useReading<Answer, Key>>, 'accept'>;

/**
 * Reads something of the cloud as often as its screen asks for it: a record, or one page after the other by its `key`.
 * The last answer stays until the next one is there, only the newest reading counts, and what failed for want of a
 * network is read again once there is one. `read` must be the same function at each drawing.
 */
export function useReading<Answer, Key = void>(read: (key: Key) => Promise<Answer>) {
  const [shown, setShown] = useState<{ key: Key; answer: Answer }>();
  const [failed, setFailed] = useState<{ key: Key; reason: unknown }>();
  const [awaited, setAwaited] = useState<{ key: Key }>();
  const newest = useRef(0);
  useEffect(
    () => () => {
      newest.current += 1;
    },
    [],
  );

  const load = useCallback(
    async (key: Key): Promise<void> => {
      const reading = ++newest.current;
      const isOvertaken = () => reading !== newest.current;
      setAwaited({ key });
      try {
        const answer = await read(key);
        if (isOvertaken()) return;
        setShown({ key, answer });
        setFailed(undefined);
      } catch (reason) {
        if (isOvertaken()) return;
        setFailed({ key, reason });
      }
      setAwaited(undefined);
    },
    [read],
  );

  /** Takes an answer that came by another way, such as a push. */
  const accept = useCallback((key: Key, answer: Answer) => {
    newest.current += 1;
    setShown({ key, answer });
    setFailed(undefined);
    setAwaited(undefined);
  }, []);

  const { isConnected } = useNetworkState();
  const lastFailed = useRef(failed);
  lastFailed.current = failed;
  useEffect(() => {
    if (isConnected && lastFailed.current) void load(lastFailed.current.key);
  }, [isConnected, load]);

  return { shown, failed, awaited, load, accept };
}
