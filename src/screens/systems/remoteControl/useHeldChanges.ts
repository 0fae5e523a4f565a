import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { PartialDatamap } from '@/datamap';

/** A thermostat's answer to a change comes back by way of the cloud. */
const ECHO_TIME = 3_000;

/**
 * Lays changes that are still on their way over the stored datamap, which does not have them yet. Those that were
 * not taken go, and the stored values show again.
 */
export function useHeldChanges(dataMap: PartialDatamap | undefined) {
  const [held, setHeld] = useState<PartialDatamap>({});
  const newest = useRef<Promise<unknown>>(undefined);
  const echo = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(echo.current), []);

  const hold = useCallback((changes: PartialDatamap, saving: Promise<unknown>) => {
    newest.current = saving;
    clearTimeout(echo.current);
    setHeld((before) => ({ ...before, ...changes }));
    // A new record in any case: the page shows its own change until it is told otherwise.
    const release = () => setHeld({});
    saving.then(
      () => {
        if (newest.current !== saving) return;
        clearTimeout(echo.current);
        echo.current = setTimeout(release, ECHO_TIME);
      },
      () => newest.current === saving && release(),
    );
  }, []);

  const shown = useMemo(() => dataMap && { ...dataMap, ...held }, [dataMap, held]);
  return { shown, hold };
}
