import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Icon } from '../Icon';
import { ROW_HEIGHT, TOUCH_SIZE } from '../layout';
import type { Reading } from '../reading/useReading';
import { EmptyState, LoadingState } from '../waiting/ContentState';
import { ReadingView } from '../waiting/ReadingView';
import { Spinner } from '../waiting/Spinner';
import { Card } from './Card';
import { Pager } from './Pager';

interface Page<Item> {
  items: Item[];
  totalPages: number;
}

interface PagedSectionProps<Item> {
  /** The pages by their numbers, from 1 on. */
  pages: Reading<Page<Item>, number>;
  /** Draws one row with its line; it needs a `key`. */
  renderItem: (item: Item) => ReactNode;
  /** That there is nothing, which is good news here. */
  emptyText: string;
  failureText: string;
  /** How many rows a full page has: their room is kept while they are awaited. */
  pageSize?: number;
}

/** A card with a few rows at a time of what needs attention. */
export function PagedSection<Item>(props: PagedSectionProps<Item>) {
  return (
    <Card>
      <PagedRows {...props} />
    </Card>
  );
}

/** The same for a card that holds more than the rows. */
export function PagedRows<Item>({
  pages,
  renderItem,
  emptyText,
  failureText,
  pageSize = 0,
}: PagedSectionProps<Item>) {
  const styles = useThemeAwareObject(createStyles);
  const { shown, awaited, load } = pages;
  // The list has become shorter than the page that was shown.
  const lastPage =
    shown && shown.key > 1 && shown.answer.items.length === 0
      ? Math.max(1, Math.min(shown.key - 1, shown.answer.totalPages))
      : undefined;
  useEffect(() => {
    if (lastPage) void load(lastPage);
  }, [lastPage, load]);

  return (
    <ReadingView
      reading={pages}
      failureText={failureText}
      expectedHeight={pageSize && pageSize * ROW_HEIGHT + TOUCH_SIZE}
    >
      {({ items, totalPages }, page) => {
        if (lastPage) return <LoadingState />;
        if (items.length === 0) {
          return (
            <EmptyState
              text={emptyText}
              picture={<Icon name="check-circle" size={60} color={styles.check.color} />}
            />
          );
        }
        const isTurning = awaited !== undefined && awaited.key !== page;
        return (
          <>
            <View style={isTurning && styles.leaving}>{items.map(renderItem)}</View>
            {isTurning && <Spinner size="large" style={StyleSheet.absoluteFill} />}
            <Pager
              page={page}
              totalPages={totalPages}
              disabled={isTurning}
              onTurn={(target) => void load(target)}
            />
          </>
        );
      }}
    </ReadingView>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    check: { color: colors.icon.checkMark },
    leaving: { opacity: 0.4 },
  });
