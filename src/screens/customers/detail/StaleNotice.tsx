import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { TextButton } from '@/components/common/TextButton';
import { Spacing } from '@/components/common/layout';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';

interface StaleNoticeProps {
  reason: string;
  onRefresh: () => void;
}

/** Stands above what was read before, when it could not be read again. */
export function StaleNotice({ reason, onRefresh }: StaleNoticeProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.notice} accessibilityLiveRegion="polite">
      <Text style={styles.reason}>{reason}</Text>
      <TextButton text={StringConstants.ActionSheetOptionsTitle.Refresh} onPress={onRefresh} />
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    notice: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.m,
      paddingHorizontal: 15,
      paddingVertical: Spacing.xs,
      backgroundColor: colors.background.banner.error,
    },
    reason: { flex: 1, color: colors.text.dark, fontSize: 15 },
  });
