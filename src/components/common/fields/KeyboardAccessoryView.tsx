import { InputAccessoryView, Keyboard, Platform, StyleSheet, View } from 'react-native';
import { useThemeAwareObject, type Theme } from '@/theme';
import { TextButton } from '../buttons/TextButton';

interface KeyboardAccessoryViewProps {
  /** Shown above the keyboard of every text field that names it as its `inputAccessoryViewID`. */
  uniqueId: string;
  onPress?: () => void;
}

/** The iOS keyboard has no key that closes it while several lines are typed. */
export function KeyboardAccessoryView({ uniqueId, onPress }: KeyboardAccessoryViewProps) {
  const styles = useThemeAwareObject(createStyles);
  if (Platform.OS !== 'ios') return null;
  return (
    <InputAccessoryView nativeID={uniqueId}>
      <View style={styles.bar}>
        <TextButton
          text="Done"
          onPress={() => {
            Keyboard.dismiss();
            onPress?.();
          }}
        />
      </View>
    </InputAccessoryView>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    bar: { alignItems: 'flex-end', paddingHorizontal: 15, backgroundColor: colors.background.primary },
  });
