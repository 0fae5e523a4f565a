import { StyleSheet } from 'react-native';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../Icon';
import { TOUCH_SIZE } from '../layout';
import { Text } from '../Text';
import { FieldFrame } from './FieldFrame';

interface ChoiceFieldProps {
  /** Names the field; shown in it while nothing is chosen. */
  placeholder: string;
  /** Names the field above its value, where the placeholder is an order such as "Select State". */
  caption?: string;
  value?: string;
  /** Down for a list that opens over the form, right for a page of its own. */
  icon: 'chevron-down' | 'chevron-right';
  /** Opens what the value is chosen from. */
  onPress: () => void;
  disabled?: boolean;
  expanded?: boolean;
  error?: string;
}

/** An entry of a form that is chosen elsewhere instead of typed. */
export function ChoiceField({
  placeholder,
  caption = placeholder,
  value,
  icon,
  onPress,
  disabled = false,
  expanded = false,
  error,
}: ChoiceFieldProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <FieldFrame caption={value ? caption : ''} error={error} focused={expanded}>
      <Touchable
        accessibilityRole="combobox"
        accessibilityLabel={placeholder}
        accessibilityValue={{ text: value }}
        aria-expanded={expanded}
        disabled={disabled}
        onPress={onPress}
        style={styles.row}
      >
        <Text
          numberOfLines={2}
          style={[styles.value, !value && styles.placeholder, disabled && styles.disabled]}
        >
          {value || placeholder}
        </Text>
        {!disabled && <Icon name={icon} size={22} color={styles.icon.color} />}
      </Touchable>
    </FieldFrame>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { minHeight: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center' },
    value: { flex: 1, color: colors.text.dark },
    // Names the field, so it must be readable in the sun.
    placeholder: { color: colors.text.secondary },
    disabled: { color: colors.disabled.text },
    icon: { color: colors.icon.secondary },
  });
