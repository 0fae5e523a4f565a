import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Spacing, TOUCH_SIZE } from '../layout';
import { Text } from '../Text';
import { Touchable } from './Touchable';

interface TextButtonProps {
  text: string;
  onPress: () => void;
  disabled?: boolean;
  /** For what deletes or ends something. */
  destructive?: boolean;
  /** Stands before the text. */
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A text in the colour of links that acts on a press, such as "New Location" under a list. */
export function TextButton({ text, onPress, disabled, destructive, icon, style }: TextButtonProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <Touchable onPress={onPress} disabled={disabled} style={[styles.target, style]}>
      {icon}
      <Text style={[styles.text, destructive && styles.destructive, disabled && styles.disabled]}>
        {text}
      </Text>
    </Touchable>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    target: {
      minWidth: TOUCH_SIZE,
      minHeight: TOUCH_SIZE,
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.s,
    },
    text: { flexShrink: 1, color: colors.text.pressable, fontSize: 17 },
    destructive: { color: colors.text.error },
    disabled: { color: colors.disabled.text },
  });
