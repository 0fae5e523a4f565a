import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/common/layout';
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
      <Text accessibilityRole="header" style={styles.heading}>
        {heading}
      </Text>
      {label !== undefined && <Text style={styles.label}>{label}</Text>}
      {children}
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { flex: 1 },
    heading: {
      paddingHorizontal: 15,
      paddingVertical: Spacing.m,
      borderBottomWidth: 1,
      borderBottomColor: colors.stroke.divider,
      fontSize: 22,
      fontWeight: 'bold',
    },
    label: { paddingHorizontal: 15, paddingTop: Spacing.m, color: colors.text.secondary, fontSize: 15 },
  });
