import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { TOUCH_SIZE } from '../layout';
import { Touchable } from './Touchable';

interface IconButtonProps {
  /** What screen readers say. */
  label: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The icon. */
  children: ReactNode;
}

/** An icon that is pressed, with room for a gloved finger around it. */
export function IconButton({ label, onPress, disabled, style, children }: IconButtonProps) {
  return (
    <Touchable
      accessibilityLabel={label}
      onPress={onPress}
      disabled={disabled}
      style={[styles.target, disabled && styles.disabled, style]}
    >
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  target: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
});
