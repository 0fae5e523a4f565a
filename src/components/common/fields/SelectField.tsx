import { useState } from 'react';
import { StringConstants } from '@/constants/strings';
import { ListRow } from '../lists/ListRow';
import { LongList } from '../lists/LongList';
import { BottomSheet } from '../sheets/BottomSheet';
import { EmptyState } from '../waiting/ContentState';
import { ChoiceField } from './ChoiceField';
import { SearchField } from './SearchField';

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

/** A longer list is searched sooner than read. */
const MOST_WITHOUT_SEARCH = 12;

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
  const [query, setQuery] = useState('');
  const isSearched = options.length > MOST_WITHOUT_SEARCH;
  const matching = options.filter(({ name }) => name.toLowerCase().includes(query.trim().toLowerCase()));
  const close = () => {
    setOpen(false);
    setQuery('');
  };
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
      <BottomSheet visible={open} onClose={close} title={placeholder} tall={isSearched}>
        {isSearched && <SearchField value={query} onChangeText={setQuery} />}
        <LongList
          search={query}
          data={matching}
          keyboardShouldPersistTaps="handled"
          ListEmptyComponent={<EmptyState text={StringConstants.Errors.NoSearchResults} />}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <ListRow
              title={item.name}
              selected={item.id === selectedId}
              onPress={() => {
                close();
                onSelect(item);
              }}
            />
          )}
        />
      </BottomSheet>
    </>
  );
}
