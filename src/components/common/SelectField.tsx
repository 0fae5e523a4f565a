import Feather from '@expo/vector-icons/Feather';
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useThemeAwareObject, type Theme } from '@/theme';
import { BottomSheet } from './BottomSheet';
import { FieldFrame } from './FieldFrame';
import { TOUCH_SIZE } from './layout';
import { ListRow } from './ListRow';
import { Text } from './Text';
import { Touchable } from './Touchable';

export interface SelectOption {
  id: string;
  name: string;
}

interface SelectFieldProps<Option extends SelectOption> {
  /** Names the field; shown in it while nothing is chosen. */
  placeholder: string;
  options: readonly Option[];
  selectedId?: string;
  onSelect: (option: Option) => void;
  disabled?: boolean;
  error?: string;
}

/** A choice from a list, such as a country: it opens the list in a sheet, and a choice closes it. */
export function SelectField<Option extends SelectOption>({
  placeholder,
  options,
  selectedId,
  onSelect,
  disabled = false,
  error,
}: SelectFieldProps<Option>) {
  const styles = useThemeAwareObject(createStyles);
  const [open, setOpen] = useState(false);
  const selected = options.find(({ id }) => id === selectedId);
  return (
    <>
      <FieldFrame caption={selected ? placeholder : ''} error={error} focused={open}>
        <Touchable
          accessibilityRole="combobox"
          accessibilityLabel={placeholder}
          accessibilityValue={{ text: selected?.name }}
          accessibilityState={{ disabled, expanded: open }}
          disabled={disabled}
          onPress={() => setOpen(true)}
          style={styles.row}
        >
          <Text
            numberOfLines={1}
            style={[styles.value, !selected && styles.placeholder, disabled && styles.disabled]}
          >
            {selected?.name ?? placeholder}
          </Text>
          <Feather
            name="chevron-down"
            size={22}
            color={disabled ? styles.disabledIcon.color : styles.icon.color}
          />
        </Touchable>
      </FieldFrame>
      <BottomSheet visible={open} onClose={() => setOpen(false)} title={placeholder}>
        <FlatList
          data={options}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <ListRow
              title={item.name}
              selected={item.id === selectedId}
              onPress={() => {
                setOpen(false);
                onSelect(item);
              }}
            />
          )}
        />
      </BottomSheet>
    </>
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
    disabledIcon: { color: colors.disabled.icon },
  });
