import { StyleSheet, View } from 'react-native';
import { EmptyState } from './common/ContentState';

/** Holds the place of what a later version brings. */
export function NotAvailableYet({ what }: { what: string }) {
  return (
    <View style={styles.area}>
      <EmptyState text={`${what} is not available yet.`} />
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, justifyContent: 'center' } });
