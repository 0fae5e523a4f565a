import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { column, Spacing, TOUCH_SIZE } from '../layout';
import { Text } from '../Text';

interface SectionHeaderProps {
  title: string;
  /** At the far end: a `TextButton` or an `IconButton`. */
  children?: ReactNode;
}

/** The heading of one section of a screen. */
export function SectionHeader({ title, children }: SectionHeaderProps) {
  return (
    <View style={styles.row}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...column,
    minHeight: TOUCH_SIZE,
    flexDirection: 'row',
    // Where the phone writes large.
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    columnGap: Spacing.m,
    paddingHorizontal: 15,
    marginTop: Spacing.s,
  },
  title: { flexGrow: 1, flexShrink: 1, fontSize: 22, fontWeight: 'bold' },
});
