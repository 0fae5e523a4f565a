import { useCallback, useEffect, useRef } from 'react';
import { useDrawnFocusEffect } from '@/components/common/reading/useDrawnFocusEffect';
import { useIntervalFetch } from '@/components/common/reading/useIntervalFetch';
import { useNewest } from '@/components/common/reading/useNewest';
import { useReading } from '@/components/common/reading/useReading';
import { WIDGET_API_FETCH_INTERVAL } from '@/constants/timeouts';
import { useNetworkState } from '@/platform/network';
import type { SystemRecord } from '@/store/records';

/**
 * The pages of what a system reports. Nothing is pushed when an entry comes or goes, so they are read again with each
 * change of the system, every two minutes, and whenever the user comes back or pulls. Without a network the section
 * says so: what it shows may no longer be true.
 */
export function useSystemPages<Page>(
  read: (page: number) => Promise<Page>,
  system: SystemRecord,
  pulls: number,
) {
  const pages = useReading(read);
  const { load } = pages;
  const newest = useNewest(pages);

  const readFor = useRef<SystemRecord>(undefined);
  const hasAny = pages.shown !== undefined;
  useEffect(() => {
    const { shown, awaited } = newest.current;
    // A system that changes faster than a slow network answers would never show any.
    if ((awaited && !shown) || readFor.current === system) return;
    const timer = setTimeout(() => {
      readFor.current = system;
      void load(1);
    });
    return () => clearTimeout(timer);
  }, [load, newest, system, hasAny]);
  useIntervalFetch(WIDGET_API_FETCH_INTERVAL, () => void load(1));

  const loadAgain = useCallback(() => {
    const last = newest.current.shown ?? newest.current.failed;
    if (last) void load(last.key);
  }, [load, newest]);
  const isOffline = useNetworkState().isConnected === false;
  useEffect(loadAgain, [loadAgain, isOffline, pulls]);
  useDrawnFocusEffect(loadAgain);
  return pages;
}
