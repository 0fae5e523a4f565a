/*
 * Renders a search entry whose text lives with the caller: it comes in as a value and each edit
 * goes back through a callback. Remaining props are spread after the defaults but before the
 * value, the change handler and the style, so a caller can replace the placeholder or the return
 * key but not the binding or the look. Cancel only calls its handler; emptying the text is left to
 * the caller.
 */
import type { Ref } from 'react';
import { StyleSheet, View, type TextInput, type TextInputProps } from 'react-native';
import { MAX_FONTSIZE_MAX_MULTIPLIER } from '@/constants/sizes';
import { StringConstants } from '@/constants/strings';
import { CommonStyles, useThemeAwareObject, type Theme } from '@/theme';
import { IconButton } from '../buttons/IconButton';
import { TextButton } from '../buttons/TextButton';
import { Icon } from '../Icon';
import { kitLabels } from '../kitLabels';
import { Spacing, TOUCH_SIZE } from '../layout';
import { withFace } from '../Text';
import { Input } from './Input';

interface SearchFieldProps extends TextInputProps {
  /**
   * Required here although TextInputProps leaves it optional: the clear button is drawn whenever
   * this differs from the empty string, and undefined would differ too.
   */
  value: string;
  onChangeText: (text: string) => void;
  /** The clear control; without it the text is emptied through `onChangeText`. */
  onClear?: () => void;
  /** Shows "Cancel" beside the field. */
  onCancel?: () => void;
  /**
   * SearchField doesn't take it out, so it goes on to Input among the remaining props.
   */
  ref?: Ref<TextInput>;
}

/** The search entry above a list. */
export function SearchField({ value, onChangeText, onClear, onCancel, ...props }: SearchFieldProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.row}>
      <View style={[CommonStyles.searchBarInputContainer, styles.field]}>
        <Icon name="search" size={20} color={styles.icon.color} />
        <Input
          accessibilityRole="search"
          accessibilityLabel={StringConstants.TextInputPlaceholders.Search}
          placeholder={StringConstants.TextInputPlaceholders.Search}
          placeholderTextColor={styles.placeholder.color}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          maxFontSizeMultiplier={MAX_FONTSIZE_MAX_MULTIPLIER}
          {...props}
          value={value}
          onChangeText={onChangeText}
          style={[CommonStyles.searchBarInput, styles.input]}
        />
        {value !== '' && (
          <IconButton label={kitLabels.clear} onPress={onClear ?? (() => onChangeText(''))}>
            <Icon name="x-circle" size={20} color={styles.icon.color} />
          </IconButton>
        )}
      </View>
      {onCancel && <TextButton text={StringConstants.Alert.ButtonTitle.Cancel} onPress={onCancel} />}
    </View>
  );
}

/**
 * The icon and placeholder entries are never applied as styles; only their color is read, for
 * props that take a plain color.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.m,
      paddingHorizontal: 15,
      paddingVertical: Spacing.s,
    },
    field: {
      flex: 1,
      minHeight: TOUCH_SIZE,
      flexDirection: 'row',
      alignItems: 'center',
      paddingLeft: Spacing.m,
      overflow: 'hidden',
    },
    input: {
      ...withFace({}),
      flex: 1,
      minWidth: 0,
      paddingHorizontal: Spacing.s,
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    icon: { color: colors.icon.secondary },
    // Names the field, so it must be readable in the sun.
    placeholder: { color: colors.text.secondary },
  });
