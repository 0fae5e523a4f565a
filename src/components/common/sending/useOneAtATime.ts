import { useCallback, useRef, useState } from 'react';

/** Does one thing at a time: what a second tap asks for meanwhile is not begun. */
export function useOneAtATime() {
  const isUnderWay = useRef(false);
  const [isBusy, setBusy] = useState(false);
  const run = useCallback(async <Outcome>(work: () => Promise<Outcome>): Promise<Outcome | undefined> => {
    if (isUnderWay.current) return undefined;
    isUnderWay.current = true;
    setBusy(true);
    try {
      return await work();
    } finally {
      isUnderWay.current = false;
      setBusy(false);
    }
  }, []);
  return { isBusy, run };
}
