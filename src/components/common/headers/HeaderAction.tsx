import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { wp } from '@/constants/sizes';
import { useTheme } from '@/theme';
import { Touchable } from '../buttons/Touchable';
import { TOUCH_SIZE } from '../layout';
import { Text } from '../Text';

interface HeaderActionProps {
  onPress?: () => void;
  /** What screen readers say when the control shows no text. */
  label?: string;
  disabled?: boolean;
  /** A text that keeps its size whatever the phone's text-size setting. */
  fixedSize?: boolean;
  children: ReactNode;
}

/** One control of a header: a text or an icon with room for a gloved finger. */
export function HeaderAction({ onPress, label, disabled, fixedSize, children }: HeaderActionProps) {
  const { colors } = useTheme().theme;
  const color = disabled ? colors.button.enabled : colors.text.light;
  return (
    <Touchable onPress={onPress} accessibilityLabel={label} disabled={disabled} style={styles.target}>
      {typeof children === 'string' ? (
        <Text numberOfLines={1} allowFontScaling={!fixedSize} style={[styles.text, { color }]}>
          {children}
        </Text>
      ) : (
        children
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  target: {
    minWidth: TOUCH_SIZE,
    minHeight: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Ends where the content below the header ends.
  text: { paddingHorizontal: wp(11), fontSize: 18 },
});
