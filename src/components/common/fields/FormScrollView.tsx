import { ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';
import { column, Spacing } from '../layout';
import { AboveKeyboard } from './AboveKeyboard';

/** The scrolling page of a form: the field being typed in stays above the keyboard, and buttons work at once. */
export function FormScrollView({ contentContainerStyle, ...props }: ScrollViewProps) {
  return (
    <AboveKeyboard style={styles.page}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        {...props}
        contentContainerStyle={[styles.content, contentContainerStyle]}
      />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    ...column,
    paddingHorizontal: 15,
    paddingVertical: Spacing.l,
  },
});
