import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { column, Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { useThemeAwareObject, type Theme } from '@/theme';

interface StepPageProps {
  heading: string;
  /** Names what the content below it is, such as "Existing Location:". */
  label?: string;
  children: ReactNode;
}

/** What all steps of the wizard share: their heading, and the content below it. */
export function StepPage({ heading, label, children }: StepPageProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.page}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={styles.headingText}>
          {heading}
        </Text>
      </View>
      {label !== undefined && <Text style={styles.label}>{label}</Text>}
      {children}
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { flex: 1 },
    heading: { borderBottomWidth: 1, borderBottomColor: colors.stroke.divider },
    headingText: {
      ...column,
      paddingHorizontal: 15,
      paddingVertical: Spacing.m,
      fontSize: 22,
      fontWeight: 'bold',
    },
    label: {
      ...column,
      paddingHorizontal: 15,
      paddingTop: Spacing.m,
      paddingBottom: Spacing.xs,
      color: colors.text.secondary,
      fontSize: 15,
    },
  });
