import { StyleSheet, View, type TextInputProps } from 'react-native';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Radius, Spacing } from '../layout';
import { Text } from '../Text';
import { Input } from './Input';

interface CodeFieldProps extends Pick<TextInputProps, 'editable' | 'onSubmitEditing'> {
  /** What screen readers say. */
  label: string;
  length: number;
  value: string;
  onChange: (digits: string) => void;
}

/** Digits that somebody reads out, each in a box of its own. */
export function CodeField({ label, length, value, onChange, ...props }: CodeFieldProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.row}>
      {Array.from({ length }, (_, place) => (
        <View key={place} aria-hidden style={[styles.box, place === value.length && styles.next]}>
          <Text maxFontSizeMultiplier={1.2} style={styles.digit}>
            {value[place]}
          </Text>
        </View>
      ))}
      {/* One field takes them all, so that they can be deleted, pasted and read out as usual. */}
      <Input
        accessibilityLabel={label}
        value={value}
        onChangeText={(text) => onChange(text.replace(/\D/g, '').slice(0, length))}
        keyboardType="phone-pad"
        autoComplete="off"
        autoFocus
        caretHidden
        {...props}
        style={styles.field}
      />
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: Spacing.s },
    box: {
      flex: 1,
      height: 52,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: Radius.control,
      borderWidth: 2,
      borderColor: colors.background.otpInput,
      backgroundColor: colors.background.otpInput,
    },
    next: { borderColor: colors.border.cellFocused },
    digit: { color: colors.text.dark, fontSize: 24, fontWeight: '500' },
    // iOS lets touches pass through what is wholly transparent: a code could not be corrected.
    field: { ...StyleSheet.absoluteFill, opacity: 0.02 },
  });
