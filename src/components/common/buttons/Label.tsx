import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Text } from '../Text';
import { Touchable } from './Touchable';

interface LabelProps<Id> {
  text: ReactNode;
  /** Handed to both press actions. */
  id?: Id;
  /** False makes the label pressable as a whole. */
  disabled?: boolean;
  onPress?: (id: Id | null) => void;
  activeOpacity?: number;
  fontSize?: number;
  numberOfLines?: number;
  maxFontSizeMultiplier?: number;
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Follows `text` in the same run. */
  trailingText?: string;
  trailingTextStyle?: StyleProp<TextStyle>;
  /** False makes the trailing text pressable by itself, also while the label is not. */
  onTrailingTextPressDisabled?: boolean;
  onTrailingTextPress?: (id: Id | null) => void;
}

/** A text that can be pressed as a whole, with an optional trailing text that can be pressed by itself. */
export function Label<Id = string>({
  text,
  id,
  disabled = true,
  onPress,
  activeOpacity = 0.5,
  fontSize = 17,
  numberOfLines,
  maxFontSizeMultiplier,
  style,
  containerStyle,
  trailingText,
  trailingTextStyle,
  onTrailingTextPressDisabled = true,
  onTrailingTextPress,
}: LabelProps<Id>) {
  const styles = useThemeAwareObject(createStyles);
  const trailingPressable = !onTrailingTextPressDisabled;
  const pressId = id ?? null;
  const run = (
    <Text
      numberOfLines={numberOfLines}
      {...(maxFontSizeMultiplier !== undefined && { maxFontSizeMultiplier })}
      style={[styles.text, { fontSize }, style]}
    >
      {text}
      {trailingText ? (
        <Text
          suppressHighlighting
          accessibilityRole={trailingPressable ? 'link' : undefined}
          onPress={trailingPressable ? () => onTrailingTextPress?.(pressId) : undefined}
          style={[styles.text, { fontSize }, trailingTextStyle]}
        >
          {trailingText}
        </Text>
      ) : null}
    </Text>
  );
  const rowStyle = [styles.row, containerStyle];
  if (disabled) return <View style={rowStyle}>{run}</View>;
  return (
    <Touchable activeOpacity={activeOpacity} onPress={() => onPress?.(pressId)} style={rowStyle}>
      {run}
    </Touchable>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'flex-start', alignItems: 'center' },
    text: { flexShrink: 1, color: colors.text.label, lineHeight: 22, letterSpacing: 0.48 },
  });
