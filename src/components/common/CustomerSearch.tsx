import { FlatList, StyleSheet } from 'react-native';
import { CustomerService } from '@/api/services/customers';
import type { CustomerRecord } from '@/store/records';
import { useThemeAwareObject, type Theme } from '@/theme';
import { HeaderShell } from './HeaderShell';
import { ListRow } from './ListRow';
import { ModalShell } from './ModalShell';
import { SearchField } from './SearchField';
import { SearchOutcome } from './SearchOutcome';
import { useSearch } from './useSearch';

export type FoundCustomer = Pick<CustomerRecord, 'id' | 'first_name' | 'last_name'>;

interface CustomerSearchProps {
  visible: boolean;
  /** Hides the sheet; the text and the results stay for the next time. */
  onHide: () => void;
  /** The field's clear control was pressed. */
  onClear: () => void;
  onChoose: (customer: FoundCustomer) => void;
}

const customerService = new CustomerService();

/** The first customers whose name or e-mail address matches. */
export const findCustomers = async (query: string) => {
  const page = await customerService.getCustomers({
    pageSize: 10,
    page: 1,
    query,
    sortBy: 'name',
    orderBy: 'ASC',
  });
  return page?.count ? page.items : [];
};

export const customerName = ({ first_name, last_name }: FoundCustomer): string =>
  `${first_name ?? ''} ${last_name ?? ''}`;

/** Tells customers of one name apart. */
export const customerContact = ({
  email,
  phone_number,
  locations,
}: Awaited<ReturnType<typeof findCustomers>>[number]) =>
  email || phone_number || locations?.[0]?.address_1 || '';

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
