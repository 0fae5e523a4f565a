/*
 * Holds a row of buttons at the bottom of a screen and pads it by as much as the keyboard covers.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useHiddenHeight } from '../fields/AboveKeyboard';
import { column, Spacing } from '../layout';

/** The buttons that lead on from a screen, side by side below its scrolling content. */
export function ScreenFoot({ children }: { children: ReactNode }) {
  const { hidden, ...measured } = useHiddenHeight();
  // The bottom inset counts only while nothing is hidden; above a keyboard it would add an empty
  // strip to the padding.
  return (
    <View {...measured} style={{ paddingBottom: hidden }}>
      <SafeAreaView edges={hidden > 0 ? [] : ['bottom']}>
        <View style={styles.buttons}>{children}</View>
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: {
    ...column,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: Spacing.m,
    paddingHorizontal: 15,
    paddingVertical: Spacing.l,
  },
});
