import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useThemeAwareObject, type Theme } from '@/theme';
import { useHiddenHeight } from './AboveKeyboard';
import { column, Spacing } from './layout';

/** The buttons that lead on from a screen, side by side below its scrolling content. */
export function ScreenFoot({ children }: { children: ReactNode }) {
  const styles = useThemeAwareObject(createStyles);
  const { hidden, ...measured } = useHiddenHeight();
  return (
    <View {...measured} style={[styles.ground, { paddingBottom: hidden }]}>
      <SafeAreaView edges={hidden > 0 ? [] : ['bottom']}>
        <View style={styles.buttons}>{children}</View>
      </SafeAreaView>
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    ground: { backgroundColor: colors.background.tab },
    buttons: {
      ...column,
      flexDirection: 'row',
      justifyContent: 'center',
      gap: Spacing.m,
      paddingHorizontal: 15,
      paddingVertical: Spacing.l,
    },
  });
