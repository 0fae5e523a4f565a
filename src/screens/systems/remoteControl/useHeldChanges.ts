import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { DatamapKey, PartialDatamap } from '@/datamap';

/** The longest that a thermostat's answer to a change may take on its way back. */
export const ECHO_TIME = 30_000;

interface Held {
  value: unknown;
  /** Of its saving: a later one carries those before it along. */
  order: number;
  isTaken: boolean;
  /** The datamap has held another value since: only then is the same one an answer. */
  hasDiffered: boolean;
}

type HeldChanges = readonly (readonly [DatamapKey, Held])[];

/** Some writers store 0 and 1 for what others call false and true. */
export const isSameValue = (one: unknown, other: unknown): boolean =>
  one === other || (typeof one !== 'string' && typeof other !== 'string' && Number(one) === Number(other));

/** What the thermostat has still to answer, after a look at its datamap. */
function awaited(held: HeldChanges, dataMap: PartialDatamap): HeldChanges {
  const next = held.flatMap(([key, change]): HeldChanges => {
    const differs = !isSameValue(dataMap[key], change.value);
    if (!differs && change.isTaken && change.hasDiffered) return [];
    return [[key, differs && !change.hasDiffered ? { ...change, hasDiffered: true } : change]];
  });
  return next.length === held.length && next.every(([, change], index) => change === held[index]?.[1])
    ? held
    : next;
}

/**
 * Lays changes over the stored datamap until that shows them, so that the next one counts from them. Those that were
 * not taken go, and the stored values show again.
 */
export function useHeldChanges(dataMap: PartialDatamap | undefined) {
  const [held, setHeld] = useState<HeldChanges>([]);
  const orders = useRef(0);
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => {
    const { current } = timers;
    return () => current.forEach(clearTimeout);
  }, []);
  const stored = useRef(dataMap);
  stored.current = dataMap;

  const hold = useCallback((changes: PartialDatamap, saving: Promise<unknown>) => {
    const order = ++orders.current;
    const made = Object.entries(changes).map(([key, value]): HeldChanges[number] => [
      key as DatamapKey,
      { value, order, isTaken: false, hasDiffered: !isSameValue(stored.current?.[key as DatamapKey], value) },
    ]);
    setHeld((before) => [...before.filter(([key]) => !(key in changes)), ...made]);
    const isOfSaving = (change: Held) => change.order <= order && !change.isTaken;
    saving.then(
      () => {
        setHeld((before) =>
          before.map(([key, change]) => [key, isOfSaving(change) ? { ...change, isTaken: true } : change]),
        );
        const release = () =>
          setHeld((before) => before.filter(([, change]) => change.order > order || !change.isTaken));
        timers.current.add(setTimeout(release, ECHO_TIME));
      },
      // A new record in any case: the page shows its own change until it is told otherwise.
      () => setHeld((before) => before.filter(([, change]) => !isOfSaving(change))),
    );
  }, []);

  useEffect(() => {
    if (dataMap) setHeld((before) => awaited(before, dataMap));
  }, [dataMap, held]);

  const shown = useMemo(
    () => dataMap && { ...dataMap, ...Object.fromEntries(held.map(([key, { value }]) => [key, value])) },
    [dataMap, held],
  );
  return { shown, hold };
}
