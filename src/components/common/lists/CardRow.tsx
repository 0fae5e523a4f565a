import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Spacing } from '../layout';

/** Texts of several lines in a card, with room for a button at the end, and the line below them. */
export function CardRow({ children }: { children: ReactNode }) {
  return <View style={useThemeAwareObject(createStyles).row}>{children}</View>;
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.s,
      paddingLeft: 15,
      paddingRight: Spacing.xs,
      paddingVertical: Spacing.m,
      borderBottomWidth: 1,
      borderBottomColor: colors.stroke.divider,
    },
  });
