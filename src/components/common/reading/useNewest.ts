import { useLayoutEffect, useRef, type RefObject } from 'react';

/**
 * What the last drawing had, for what runs later: a timer, an answer, a press. It does not have to start anew whenever
 * that changes.
 */
export function useNewest<Value>(value: Value): Readonly<RefObject<Value>> {
  const newest = useRef(value);
  useLayoutEffect(() => {
    newest.current = value;
  });
  return newest;
}
