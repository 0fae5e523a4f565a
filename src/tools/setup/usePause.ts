import { useCallback, useEffect, useRef } from 'react';

/** Waits that end with their screen: once it is gone, what would have followed never happens. */
export function usePause(): (milliseconds: number) => Promise<void> {
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => {
    const { current } = timers;
    return () => current.forEach(clearTimeout);
  }, []);
  return useCallback(
    (milliseconds) =>
      new Promise((resolve) => {
        timers.current.add(setTimeout(resolve, milliseconds));
      }),
    [],
  );
}
