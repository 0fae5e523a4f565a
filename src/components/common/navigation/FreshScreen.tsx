import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertHost } from '../alerts/AlertHost';
import { useTouchRest } from '../buttons/useTouchRest';

/** Keeps touches from a screen that has only just come to the front. */
export function FreshScreen({ children }: { children: ReactNode }) {
  const pointerEvents = useTouchRest(useIsFocused());
  return (
    // A view that came and went with its rest would take the keyboard from the field within it.
    <View collapsable={false} style={styles.screen} pointerEvents={pointerEvents}>
      <AlertHost>{children}</AlertHost>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
