import { useCallback, useState } from 'react';
import { DEFAULT_TOAST_TIMEOUT } from '@/constants/timeouts';
import { showToast } from '@/utils/common';

interface Outcome {
  /** What to say when it went well. */
  done?: string;
  failed: (failure: unknown) => string;
  /** How to say that it failed: with a toast, unless the user must not miss it. */
  warn?: (text: string, delayMs: number) => void;
  /** How long to wait with the message, in milliseconds. */
  toastDelay?: number;
}

/** Runs requests one may wait for, and tells the user how they went. Show a spinner while `isBusy`. */
export function useAttempt() {
  const [underWay, setUnderWay] = useState(0);
  /** Completes with whether it went well. */
  const attempt = useCallback(
    async (
      work: () => Promise<unknown>,
      { done, failed, warn = showToast, toastDelay = DEFAULT_TOAST_TIMEOUT }: Outcome,
    ): Promise<boolean> => {
      setUnderWay((count) => count + 1);
      try {
        await work();
        if (done) showToast(done, toastDelay);
        return true;
      } catch (failure) {
        warn(failed(failure), toastDelay);
        return false;
      } finally {
        setUnderWay((count) => count - 1);
      }
    },
    [],
  );
  return { isBusy: underWay > 0, attempt };
}

export type Attempt = ReturnType<typeof useAttempt>['attempt'];
