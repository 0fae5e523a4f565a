/*
 * Draws the rows of a paged list through `EvenRows` and picks what stands below them or in their
 * place from the list's state. Reports from `EvenRows` become calls of `look` and `next`, while
 * pulling, the button above the rows and the retry after a failure all call `refresh`, each with
 * its own word for the cause. The promises of these calls are dropped: what the view shows of
 * waiting and failure comes from the subscribed state.
 */
import { useEffect, useRef, useSyncExternalStore, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PagedList } from '@/api/PagedList';
import { StringConstants } from '@/constants/strings';
import { useTheme } from '@/theme';
import { RefreshButton } from '../buttons/RefreshButton';
import { TextButton } from '../buttons/TextButton';
import { Icon } from '../Icon';
import { Spacing } from '../layout';
import { EmptyState, ErrorState, LoadingState } from '../waiting/ContentState';
import { failureMessage } from '../waiting/failureMessage';
import { LoadingComponent } from '../waiting/LoadingComponent';
import { EvenRows } from './EvenRows';

interface PagedListViewProps<Item extends { id: string }, Query extends object> {
  list: PagedList<Item, Query>;
  /**
   * Whether the list counts as empty is judged by the number of these alone, not by the state of
   * `list`.
   */
  rows: Item[];
  /** Draws a row of `ROW_HEIGHT`. Keep it the same between drawings: only changed rows draw again then. */
  renderItem: ({ item }: { item: Item }) => ReactElement;
  emptyText: string;
  /** Stands above it in place of the plain sign. */
  emptyPicture?: ReactNode;
  /** Without a network an empty list says so and awaits nothing. */
  offline?: boolean;
}

const { Refresh } = StringConstants.ActionSheetOptionsTitle;

/** The rows of a paged list with everything around them: waiting, failure, emptiness, pulling and "refresh". */
export function PagedListView<Item extends { id: string }, Query extends object>({
  list,
  rows,
  renderItem,
  emptyText,
  emptyPicture,
  offline = false,
}: PagedListViewProps<Item, Query>) {
  // Both functions are handed over detached, so they must work without `this`. `getState` must
  // return the same object until something changes, or React would draw without end.
  const { waiting, failure, hasMore, changed } = useSyncExternalStore(list.subscribe, list.getState);
  const { colors } = useTheme().theme;
  const view = useRef<{ scrollToTop: () => void }>(null);

  // Goes to the top when a covered refresh begins, not when it ends, so the move happens while the
  // spinner is asked for.
  useEffect(() => {
    if (waiting === 'covered') view.current?.scrollToTop();
  }, [waiting]);

  // The order decides: offline wins over waiting, and waiting over a failure, so a retry shows the
  // loading sign even if the state still holds the last failure.
  const absence = () => {
    if (offline) {
      const picture = <Icon name="wifi-off" size={40} color={colors.icon.inactive} />;
      return <EmptyState text={StringConstants.Errors.InternetError} picture={picture} />;
    }
    if (waiting) return <LoadingState />;
    if (!failure) return <EmptyState text={emptyText} picture={emptyPicture} />;
    return <ErrorState text={failureMessage(failure)} onAction={() => void list.refresh('first')} />;
  };
  // `EvenRows` does not repeat `onEndReached` while the place stays near the end and the length is
  // the same. After a failed page this button is therefore the way to ask again without scrolling.
  const foot = () => {
    if (waiting) return hasMore ? <LoadingState /> : null;
    if (!failure || !hasMore) return null;
    return <TextButton text={Refresh} onPress={() => void list.next()} style={styles.again} />;
  };

  return (
    <View style={styles.area}>
      <EvenRows
        ref={view}
        rows={rows}
        renderItem={renderItem}
        onLook={(first, last) => list.look(first, last)}
        onEndReached={() => void list.next()}
        refreshing={waiting === 'pulled'}
        onRefresh={() => void list.refresh('pulled')}
      >
        {rows.length === 0 ? absence() : foot()}
      </EvenRows>
      {changed && rows.length > 0 && <RefreshButton onPress={() => void list.refresh('covered')} />}
      <LoadingComponent spinner={waiting === 'covered' && !offline} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  again: { alignSelf: 'center', paddingHorizontal: Spacing.xl },
});
