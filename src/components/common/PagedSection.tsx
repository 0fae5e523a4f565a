import Feather from '@expo/vector-icons/Feather';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Card } from './Card';
import { EmptyState, ErrorState, LoadingState } from './ContentState';
import { FailureNotice } from './FailureNotice';
import { Pager } from './Pager';
import { Spinner } from './Spinner';
import type { useReading } from './useReading';

interface Page<Item> {
  items: Item[];
  totalPages: number;
}

interface PagedSectionProps<Item> {
  /** The pages by their numbers, from 1 on. */
  pages: ReturnType<typeof useReading<Page<Item>, number>>;
  /** Draws one row with its line; it needs a `key`. */
  renderItem: (item: Item) => ReactNode;
  /** That there is nothing, which is good news here. */
  emptyText: string;
  failureText: string;
}

const { Refresh } = StringConstants.ActionSheetOptionsTitle;

/** A few rows at a time of what needs attention. What is shown stays usable while it is read anew. */
export function PagedSection<Item>({ pages, renderItem, emptyText, failureText }: PagedSectionProps<Item>) {
  const styles = useThemeAwareObject(createStyles);
  const { shown, failed, awaited, load } = pages;
  if (!shown) {
    const retry = () => void load(1);
    return (
      <Card>
        {failed && !awaited ? (
          <ErrorState text={failureText} actionText={Refresh} onAction={retry} />
        ) : (
          <LoadingState />
        )}
      </Card>
    );
  }
  const { answer, key: page } = shown;
  const isTurning = awaited !== undefined && awaited.key !== page;
  return (
    <Card>
      {failed && <FailureNotice reason={failureText} onRefresh={() => void load(failed.key)} />}
      {answer.items.length === 0 ? (
        <EmptyState
          text={emptyText}
          picture={<Feather name="check-circle" size={60} color={styles.check.color} />}
        />
      ) : (
        <>
          <View style={isTurning && styles.leaving}>{answer.items.map(renderItem)}</View>
          {isTurning && <Spinner size="large" style={StyleSheet.absoluteFill} />}
          <Pager
            page={page}
            totalPages={answer.totalPages}
            disabled={isTurning}
            onTurn={(target) => void load(target)}
          />
        </>
      )}
    </Card>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    check: { color: colors.icon.checkMark },
    leaving: { opacity: 0.4 },
  });
