import Feather from '@expo/vector-icons/Feather';
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useSyncExternalStore, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PagedList } from '@/api/PagedList';
import { StringConstants } from '@/constants/strings';
import { useTheme } from '@/theme';
import { EmptyState, ErrorState, LoadingState } from './ContentState';
import { failureMessage } from './failureMessage';
import { Spacing } from './layout';
import { LoadingComponent } from './LoadingComponent';
import { RefreshButton } from './RefreshButton';
import { RestingWhenCovered } from './RestingWhenCovered';
import { TextButton } from './TextButton';

interface PagedListViewProps<Item extends { id: string }, Query extends object> {
  list: PagedList<Item, Query>;
  rows: Item[];
  /** Keep it the same between drawings, and the row memoised: only changed rows draw again then. */
  renderItem: ({ item }: { item: Item }) => ReactElement;
  emptyText: string;
  /** Stands above it in place of the plain sign. */
  emptyPicture?: ReactNode;
  /** Without a network an empty list says so and awaits nothing. */
  offline?: boolean;
}

/** How far from its end, in screens, the next page is asked for: it is there before the thumb. */
const READ_AHEAD = 2;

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
  const { waiting, failure, hasMore, changed } = useSyncExternalStore(list.subscribe, list.getState);
  const { colors } = useTheme().theme;
  const view = useRef<FlashListRef<Item>>(null);

  useEffect(() => {
    if (waiting === 'covered') view.current?.scrollToOffset({ offset: 0, animated: true });
  }, [waiting]);

  const absence = () => {
    if (offline) {
      const picture = <Feather name="wifi-off" size={40} color={colors.icon.inactive} />;
      return <EmptyState text={StringConstants.Errors.InternetError} picture={picture} />;
    }
    if (waiting) return <LoadingState />;
    if (!failure) return <EmptyState text={emptyText} picture={emptyPicture} />;
    return (
      <ErrorState
        text={failureMessage(failure)}
        actionText={Refresh}
        onAction={() => void list.refresh('first')}
      />
    );
  };
  const foot = () => {
    if (waiting) return hasMore ? <LoadingState /> : null;
    if (!failure || !hasMore) return null;
    return <TextButton text={Refresh} onPress={() => void list.next()} style={styles.again} />;
  };

  return (
    <View style={styles.area}>
      <RestingWhenCovered>
        <FlashList
          ref={view}
          data={rows}
          keyExtractor={({ id }) => id}
          renderItem={renderItem}
          onEndReached={() => void list.next()}
          onEndReachedThreshold={READ_AHEAD}
          refreshing={waiting === 'pulled'}
          onRefresh={() => void list.refresh('pulled')}
          contentContainerStyle={rows.length === 0 ? styles.centred : undefined}
          ListEmptyComponent={absence()}
          ListFooterComponent={rows.length > 0 ? foot() : null}
        />
      </RestingWhenCovered>
      {changed && rows.length > 0 && <RefreshButton onPress={() => void list.refresh('covered')} />}
      <LoadingComponent spinner={waiting === 'covered' && !offline} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  centred: { flexGrow: 1, justifyContent: 'center' },
  again: { alignSelf: 'center', paddingHorizontal: Spacing.xl },
});
