import { createContext, useCallback, useContext, useState } from 'react';
import { keepUnchanged } from '@/api/live/keepUnchanged';
import { useDrawnFocusEffect } from '@/components/common/reading/useDrawnFocusEffect';
import { useIntervalFetch } from '@/components/common/reading/useIntervalFetch';
import { useReading, type Reading } from '@/components/common/reading/useReading';
import { WIDGET_API_FETCH_INTERVAL } from '@/constants/timeouts';

interface SystemReference {
  customer_id: string;
  system_id: string;
}

interface Dashboard {
  /** Calls the listener when the user pulls to refresh. Gives what ends it. */
  onPull: (listener: () => void) => () => void;
  openSystem: (reference: SystemReference, faultId?: string) => void;
  inviteCustomer: () => void;
}

/** What the dashboard does for its widgets. It stays the same, so that they draw for their own numbers only. */
export const DashboardContext = createContext<Dashboard>({
  onPull: () => () => undefined,
  openSystem: () => undefined,
  inviteCustomer: () => undefined,
});
export const useDashboard = () => useContext(DashboardContext);

/** Reads whenever the user comes to the dashboard or pulls it: the first page, or the only one. */
export function useWidgetReading<Answer>(read: (page: number) => Promise<Answer>) {
  const { onPull } = useDashboard();
  const [readKept] = useState(() => keepingUnchanged(read));
  const reading = useReading(readKept);
  const { load } = reading;
  useDrawnFocusEffect(
    useCallback(() => {
      const reload = () => void load(1);
      reload();
      return onPull(reload);
    }, [load, onPull]),
  );
  return reading;
}

/** Most answers bring nothing new: what is the same need not be drawn again. */
function keepingUnchanged<Answer>(read: (page: number) => Promise<Answer>) {
  let last: Answer | undefined;
  return async (page: number): Promise<Answer> => (last = keepUnchanged(last, await read(page)));
}

/**
 * Reads what is shown again every two minutes. After a failure the user asks for it: a number that comes and goes
 * with a bad connection would say less than none.
 */
export function useRepeatedReading<Answer>({ shown, failed, load }: Reading<Answer, number>): void {
  useIntervalFetch(WIDGET_API_FETCH_INTERVAL, () => {
    if (shown && !failed) void load(shown.key);
  });
}
