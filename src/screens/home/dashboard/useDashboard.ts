import { useIsFocused } from '@react-navigation/native';
import { createContext, useContext, useEffect } from 'react';
import { useIntervalFetch } from '@/components/common/useIntervalFetch';
import type { Reading } from '@/components/common/useReading';
import { WIDGET_API_FETCH_INTERVAL } from '@/constants/timeouts';

interface SystemReference {
  customer_id: string;
  system_id: string;
}

interface Dashboard {
  /** How often the user has pulled to refresh. */
  pulls: number;
  openSystem: (reference: SystemReference, faultId?: string) => void;
  inviteCustomer: () => void;
}

/** What the dashboard does for its widgets. */
export const DashboardContext = createContext<Dashboard>({
  pulls: 0,
  openSystem: () => undefined,
  inviteCustomer: () => undefined,
});
export const useDashboard = () => useContext(DashboardContext);

/** Reads whenever the user comes to the dashboard or pulls it. */
export function useFreshReading(read: () => void): void {
  const { pulls } = useDashboard();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) read();
  }, [isFocused, pulls, read]);
}

/**
 * Reads what is shown again every two minutes. After a failure the user asks for it: a number that comes and goes
 * with a bad connection would say less than none.
 */
export function useRepeatedReading<Answer, Key>({ shown, failed, load }: Reading<Answer, Key>): void {
  useIntervalFetch(WIDGET_API_FETCH_INTERVAL, () => {
    if (shown && !failed) void load(shown.key);
  });
}
