/*
 * Keeps a paged list of published news for the component that uses it, and returns the rows
 * together with the loading state. While the screen has focus, live events for created, updated
 * and deleted items cause a reload if they bear on what is shown. Losing focus closes those
 * subscriptions but keeps the rows, so the next visit refreshes over them. A failure is also
 * reported as a toast.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { getNewsData, onNewsCreate, onNewsDelete, onNewsUpdate } from '@/api/documents';
import type { GetNewsDataQuery } from '@/api/documents/schema.generated';
import { GraphqlExecutor, getGraphqlOperation } from '@/api/executor';
import { close, listen } from '@/api/live/listen';
import { ownRows, PagedList } from '@/api/PagedList';
import { logged } from '@/api/services/answers';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { useFailureToast } from '@/components/common/waiting/useFailureToast';
import { DEFAULT_TOAST_TIMEOUT } from '@/constants/timeouts';

export type NewsItem = NonNullable<GetNewsDataQuery['getNewsList']>['items'][number];

const published = { filter: 'published', sortBy: 'Published' } as const;

function createList() {
  const rows = ownRows<NewsItem>();
  const list = new PagedList<NewsItem, typeof published>({
    query: published,
    pageSize: 5,
    read: async (query) => (await logged(GraphqlExecutor.execute(getNewsData, query))).data?.getNewsList,
    rows,
  });
  return { list, shown: rows.get };
}

/** The published news, read at each visit and again when what is shown has changed in the cloud. */
export function useNews() {
  // createList is passed uncalled, so later renders keep the same list and the effects below do
  // not start again on its account.
  const [{ list, shown }] = useState(createList);
  const state = useSyncExternalStore(list.subscribe, list.getState);
  const isFocused = useIsFocused();
  useEffect(() => () => list.close(), [list]);

  useEffect(() => {
    if (!isFocused) return;
    // The rows are asked for at the time of each event, not captured when the effect ran, so the
    // choice of refresh fits what is on view then.
    const reload = () => void list.refresh(shown().length ? 'covered' : 'first');
    // Needed for an item that is withdrawn: its update arrives with published false, yet it is
    // still on view and must go. An update to a draft that is not shown passes neither test and
    // costs no reload.
    const isShown = ({ id }: { id: string }) => shown().some((item) => item.id === id);
    const error = () => console.log('The news are no longer live');
    reload();
    const subscriptions = [
      listen(getGraphqlOperation(onNewsCreate, {}), 'onNewsCreate', (item) => item.published && reload(), {
        error,
        gap: reload,
      }),
      listen(
        getGraphqlOperation(onNewsUpdate, {}),
        'onNewsUpdate',
        (item) => (item.published || isShown(item)) && reload(),
        { error },
      ),
      listen(getGraphqlOperation(onNewsDelete, {}), 'onNewsDelete', (item) => isShown(item) && reload(), {
        error,
      }),
    ];
    // Runs when focus is lost, on unmount and before the effect runs again, so two sets of
    // subscriptions are not left open side by side.
    return () => close(subscriptions);
  }, [isFocused, list, shown]);

  const messageOf = (failure: unknown) => failureMessage(failure, 'Error fetching News data.');
  useFailureToast(state.failure, messageOf, DEFAULT_TOAST_TIMEOUT);
  return { list, rows: shown(), ...state };
}
