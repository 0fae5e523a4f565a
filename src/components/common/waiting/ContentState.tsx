import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';
import { ButtonCTA } from '../buttons/ButtonCTA';
import { Icon } from '../Icon';
import { column, Spacing } from '../layout';
import { NewsArea } from '../NewsArea';
import { Text } from '../Text';
import { Spinner } from './Spinner';

interface MessageProps {
  text: string;
  /** Stands above the text in place of the plain sign. */
  picture?: ReactNode;
  /** What the user can do about it. */
  actionText?: string;
  onAction?: () => void;
}

/** Stands where a list or a section has nothing to show. */
export function EmptyState({ text, picture, actionText, onAction }: MessageProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.area}>
      {picture ?? <Icon name="inbox" size={40} color={styles.emptyIcon.color} />}
      <Text style={styles.text}>{text}</Text>
      {actionText && onAction && (
        <ButtonCTA text={actionText} onPress={onAction} customStyle={styles.button} />
      )}
    </View>
  );
}

/** Stands in place of what could not be read; its action is called "Refresh" unless it has another name. */
export function ErrorState({
  text,
  actionText = StringConstants.ActionSheetOptionsTitle.Refresh,
  onAction,
}: Omit<MessageProps, 'picture'>) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <NewsArea news={text}>
      <EmptyState
        text={text}
        actionText={actionText}
        onAction={onAction}
        picture={<Icon name="alert-circle" size={40} color={styles.errorIcon.color} />}
      />
    </NewsArea>
  );
}

/** Stands where content is awaited: a section's only line, or the foot of a list that is reading on. */
export function LoadingState() {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.area}>
      <Spinner size="large" />
    </View>
  );
}

interface AwaitedPageProps {
  /** Why it could not be read. */
  failure?: string;
  onRefresh: () => void;
}

/** Fills a screen that has nothing to show yet. */
export function AwaitedPage({ failure, onRefresh }: AwaitedPageProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.page}>
      {failure ? <ErrorState text={failure} onAction={onRefresh} /> : <LoadingState />}
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    area: {
      ...column,
      minHeight: 90,
      alignItems: 'center',
      justifyContent: 'center',
      gap: Spacing.l,
      padding: Spacing.xl,
    },
    page: { flex: 1, justifyContent: 'center' },
    text: { textAlign: 'center' },
    button: { width: 200 },
    emptyIcon: { color: colors.icon.inactive },
    errorIcon: { color: colors.text.error },
  });
