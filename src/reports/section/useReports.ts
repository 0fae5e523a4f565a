import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';
import type { GetReportsQuery } from '@/api/documents/schema.generated';
import { makeGone } from '@/api/lostAnswer';
import { ownRows, PagedList } from '@/api/PagedList';
import { ReportService } from '@/api/services';
import { useNetworkState } from '@/platform/network';

export type Report = NonNullable<GetReportsQuery['getReports']>['items'][number];

const PAGE_SIZE = 7;

function createList(system_id: string) {
  const query = { system_id, orderBy: 'DESC', sortBy: 'created_at' } as const;
  const rows = ownRows<Report>();
  const list = new PagedList({
    query,
    pageSize: PAGE_SIZE,
    read: ReportService.getReports,
    rows,
  });
  const refresh = () => list.refresh(rows.get().length > 0 ? 'pulled' : 'first');
  /** Whether the cloud's list, as far as it can be read at once, lacks a report. */
  const isGone = async (id: string) => {
    const { items, count } = await ReportService.getReports({ ...query, page: 1, pageSize: 100 });
    return items.length === count && !items.some((report) => report.id === id);
  };
  return {
    list,
    rows: rows.get,
    refresh,
    remove: async (id: string) => {
      await makeGone(
        () => ReportService.deleteReport(id),
        () => isGone(id),
      );
      rows.set(rows.get().filter((row) => row.id !== id));
      // The cloud's pages have moved up.
      void refresh();
    },
  };
}

/** The reports of a system, newest first, read anew with each visit to their screen, pull and return of the network. */
export function useReports(systemId: string, pulls: number) {
  const [{ list, rows, refresh, remove }] = useState(() => createList(systemId));
  const { waiting, failure, hasMore } = useSyncExternalStore(list.subscribe, list.getState);
  const isFocused = useIsFocused();
  const isConnected = useNetworkState().isConnected !== false;
  useEffect(() => {
    // Without a network an empty list says so, and a filled one stays as it is.
    if (isFocused && (isConnected || rows().length === 0)) void refresh();
  }, [isFocused, isConnected, pulls, refresh, rows]);
  useEffect(() => () => list.close(), [list]);
  return {
    reports: rows(),
    isLoading: waiting !== undefined,
    isLoadingMore: hasMore && waiting === 'next',
    failure,
    readOn: () => void list.next(),
    refresh,
    remove,
  };
}
