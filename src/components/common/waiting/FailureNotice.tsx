import { StyleSheet, View } from 'react-native';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Touchable } from '../buttons/Touchable';
import { column, Spacing, TOUCH_SIZE } from '../layout';
import { NewsArea } from '../NewsArea';
import { Text } from '../Text';

interface FailureNoticeProps {
  reason: string;
  onRefresh: () => void;
}

/** Stands above content that can be used, though something could not be read or could not be read again. */
export function FailureNotice({ reason, onRefresh }: FailureNoticeProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <NewsArea news={reason} style={styles.notice}>
      <View style={styles.row}>
        <Text style={styles.reason}>{reason}</Text>
        <Touchable onPress={onRefresh} style={styles.refresh}>
          <Text style={styles.refreshText}>{StringConstants.ActionSheetOptionsTitle.Refresh}</Text>
        </Touchable>
      </View>
    </NewsArea>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    notice: { backgroundColor: colors.background.banner.error },
    row: {
      ...column,
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.m,
      paddingHorizontal: 15,
      paddingVertical: Spacing.xs,
    },
    refresh: { minWidth: TOUCH_SIZE, minHeight: TOUCH_SIZE, justifyContent: 'center' },
    refreshText: { color: colors.text.link, fontWeight: '500' },
    reason: { flex: 1, color: colors.text.dark, fontSize: 15 },
  });
