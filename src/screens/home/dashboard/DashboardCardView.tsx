import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/common/layout';
import { Card } from '@/components/common/lists/Card';
import { Text } from '@/components/common/Text';
import { type Theme, useThemeAwareObject } from '@/theme';

interface DashboardCardViewProps {
  title: string;
  showDivider?: boolean;
  children: ReactNode;
}

/** The frame that the dashboard's cards share. */
export function DashboardCardView({ title, showDivider = true, children }: DashboardCardViewProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <Card>
      <View style={showDivider && styles.divided}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      </View>
      {children}
    </Card>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    divided: { borderBottomWidth: 1, borderBottomColor: colors.stroke.primary },
    title: { paddingHorizontal: 15, paddingVertical: Spacing.m, fontSize: 22, fontWeight: 'bold' },
  });
