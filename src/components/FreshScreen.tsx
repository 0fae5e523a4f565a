import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTouchRest } from './common/useTouchRest';

/** Keeps touches from a screen that has only just come to the front. */
export function FreshScreen({ children }: { children: ReactNode }) {
  const pointerEvents = useTouchRest(useIsFocused());
  return (
    <View style={styles.screen} pointerEvents={pointerEvents}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
