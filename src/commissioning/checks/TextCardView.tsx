import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { useThemeAwareObject, type Theme } from '@/theme';

interface TextCardViewProps {
  headerText: string;
  headerBold?: boolean;
  tailText: string;
  borderTop?: boolean;
  borderBottom?: boolean;
}

/** A value with its name, between rules. */
export function TextCardView({
  headerText,
  headerBold = false,
  tailText,
  borderTop = true,
  borderBottom = true,
}: TextCardViewProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View accessible style={[styles.row, borderTop && styles.ruleAbove, borderBottom && styles.ruleBelow]}>
      <Text style={[styles.name, headerBold && styles.bold]}>{headerText}</Text>
      <Text style={styles.value}>{tailText}</Text>
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: {
      minHeight: 48,
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.m,
      paddingVertical: Spacing.s,
      borderColor: colors.stroke.divider,
    },
    ruleAbove: { borderTopWidth: 1 },
    ruleBelow: { borderBottomWidth: 1 },
    name: { flex: 1 },
    bold: { fontWeight: 'bold' },
    value: { fontSize: 20, fontWeight: 'bold' },
  });
