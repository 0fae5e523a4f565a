import { useState } from 'react';
import { FlatList } from 'react-native';
import { BottomSheet } from './BottomSheet';
import { ChoiceField } from './ChoiceField';
import { ListRow } from './ListRow';

export interface SelectOption {
  id: string;
  name: string;
}

interface SelectFieldProps<Option extends SelectOption> {
  /** Names the field; shown in it while nothing is chosen. */
  placeholder: string;
  /** Names the field above its value, where the placeholder is an order such as "Select State". */
  caption?: string;
  options: readonly Option[];
  selectedId?: string;
  onSelect: (option: Option) => void;
  disabled?: boolean;
  error?: string;
}

/** A choice from a list, such as a country: it opens the list in a sheet, and a choice closes it. */
export function SelectField<Option extends SelectOption>({
  placeholder,
  caption,
  options,
  selectedId,
  onSelect,
  disabled = false,
  error,
}: SelectFieldProps<Option>) {
  const [open, setOpen] = useState(false);
  const selected = options.find(({ id }) => id === selectedId);
  return (
    <>
      <ChoiceField
        placeholder={placeholder}
        caption={caption}
        value={selected?.name}
        icon="chevron-down"
        onPress={() => setOpen(true)}
        disabled={disabled}
        expanded={open}
        error={error}
      />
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
