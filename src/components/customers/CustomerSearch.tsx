import { FlatList, StyleSheet } from 'react-native';
import { useThemeAwareObject, type Theme } from '@/theme';
import { SearchField } from '../common/fields/SearchField';
import { HeaderShell } from '../common/headers/HeaderShell';
import { ListRow } from '../common/lists/ListRow';
import { SearchOutcome } from '../common/lists/SearchOutcome';
import { useSearch } from '../common/reading/useSearch';
import { ModalShell } from '../common/sheets/ModalShell';
import { customerContact, customerName, findCustomers, type FoundCustomer } from './customers';

interface CustomerSearchProps {
  visible: boolean;
  /** Hides the sheet; the text and the results stay for the next time. */
  onHide: () => void;
  /** The field's clear control was pressed. */
  onClear: () => void;
  onChoose: (customer: FoundCustomer) => void;
}

/** The sheet in which a header's search finds a customer of the organisation. */
export function CustomerSearch({ visible, onHide, onClear, onChoose }: CustomerSearchProps) {
  const styles = useThemeAwareObject(createStyles);
  const search = useSearch(findCustomers);
  const close = () => {
    search.setQuery('');
    onHide();
  };

  const header = (
    <HeaderShell color={styles.ground.backgroundColor} signs="dark">
      <SearchField
        autoFocus
        value={search.query}
        onChangeText={search.setQuery}
        onClear={() => {
          search.setQuery('');
          onClear();
        }}
        onCancel={close}
      />
    </HeaderShell>
  );
  return (
    <ModalShell visible={visible} onRequestClose={onHide} header={header}>
      <FlatList
        data={search.results}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        renderItem={({ item }) => (
          <ListRow
            title={customerName(item)}
            subtitle={customerContact(item)}
            onPress={() => {
              close();
              onChoose(item);
            }}
          />
        )}
        ListFooterComponent={<SearchOutcome search={search} />}
      />
    </ModalShell>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    ground: { backgroundColor: colors.background.primary },
    list: { borderTopWidth: 1, borderTopColor: colors.stroke.divider },
  });
