import { useCallback, useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { useNewest } from '@/components/common/reading/useNewest';
import type { PartialDatamap } from '@/datamap';
import { heldChangesOf, HeldChanges } from './HeldChanges';

/**
 * Lays changes over the stored datamap until that shows them, so that the next one counts from them. Where they were
 * not taken, the stored values show again.
 */
export function useHeldChanges(dataMap: PartialDatamap | undefined, thermostatId?: string) {
  const [changes] = useState(() => (thermostatId ? heldChangesOf(thermostatId) : new HeldChanges()));
  const held = useSyncExternalStore(changes.listen, changes.get);
  const stored = useNewest(dataMap);
  const hold = useCallback(
    (made: PartialDatamap, saving: Promise<unknown>) => changes.hold(made, saving, stored.current),
    [changes, stored],
  );
  useEffect(() => {
    if (dataMap) changes.compareWith(dataMap);
  }, [changes, dataMap, held]);

  // A new record whenever something is held or let go: the page shows its own change until it is told otherwise.
  const shown = useMemo(
    () => dataMap && { ...dataMap, ...Object.fromEntries(held.map(([key, { value }]) => [key, value])) },
    [dataMap, held],
  );
  return { shown, hold };
}
