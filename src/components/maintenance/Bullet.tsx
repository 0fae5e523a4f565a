import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';

export function Bullet({ children }: { children: ReactNode }) {
  return (
    <View style={styles.row}>
      <Text style={styles.text}>•</Text>
      <Text style={[styles.text, styles.wrapping]}>{children}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginTop: 10 },
  text: { fontSize: 16, lineHeight: 22 },
  wrapping: { flex: 1 },
});
