import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type TextInput, type TextInputProps } from 'react-native';
import { MAX_FONTSIZE_MAX_MULTIPLIER } from '@/constants/sizes';
import { useThemeAwareObject, type Theme } from '@/theme';
import { TOUCH_SIZE } from '../layout';
import { withFace } from '../Text';
import { FieldFrame } from './FieldFrame';
import { Input } from './Input';

export interface TextFieldProps extends TextInputProps {
  /** Names the field: within it while it is empty, above its text afterwards. */
  placeholder: string;
  /** Stands above the text at all times, in place of the placeholder. */
  caption?: string;
  /** What is wrong with the text, shown under it. */
  error?: string;
  /** A control at the end of the field, such as an eye or a scanner. */
  accessory?: ReactNode;
  ref?: Ref<TextInput>;
}

/** A text entry of a form, without automatic capitals and corrections. */
export function TextField({
  placeholder,
  caption,
  error,
  accessory,
  editable = true,
  style,
  onFocus,
  onBlur,
  ...props
}: TextFieldProps) {
  const styles = useThemeAwareObject(createStyles);
  const [focused, setFocused] = useState(false);
  return (
    <FieldFrame caption={caption ?? (props.value ? placeholder : '')} error={error} focused={focused}>
      <View style={styles.row}>
        <Input
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          maxFontSizeMultiplier={MAX_FONTSIZE_MAX_MULTIPLIER}
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          placeholderTextColor={styles.placeholder.color}
          editable={editable}
          {...props}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[styles.input, !editable && styles.locked, style]}
        />
        {accessory}
      </View>
    </FieldFrame>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    input: {
      flex: 1,
      minWidth: 0,
      minHeight: TOUCH_SIZE,
      paddingVertical: 8,
      paddingHorizontal: 0,
      // The line below shows the focus.
      outlineStyle: 'solid',
      outlineWidth: 0,
      ...withFace({ color: colors.text.dark, fontSize: 17 }),
    },
    locked: { color: colors.text.gray },
    // Names the field, so it must be readable in the sun.
    placeholder: { color: colors.text.secondary },
  });
