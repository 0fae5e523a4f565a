import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** As long as the pause within a double tap can be. */
const REST = 300;

/**
 * Keeps touches from a screen that has only just come to the front. The second tap of a double tap on a customer's row
 * falls on the customer's phone number.
 */
export function FreshScreen({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => setReady(true), REST);
    return () => {
      clearTimeout(timer);
      setReady(false);
    };
  }, [isFocused]);
  return (
    <View style={styles.screen} pointerEvents={isReady ? 'auto' : 'box-only'}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
