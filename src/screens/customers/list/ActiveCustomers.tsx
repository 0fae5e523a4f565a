import { memo, useCallback } from 'react';
import { ListRow } from '@/components/common/lists/ListRow';
import { PagedListView } from '@/components/common/lists/PagedListView';
import { customerName } from '@/components/customers/customers';
import { StringConstants } from '@/constants/strings';
import { useAppSelector } from '@/store';
import type { CustomerListItem } from '@/store/records';
import type { ActiveList } from './useCustomerLists';

interface ActiveCustomersProps {
  list: ActiveList;
  offline: boolean;
  onOpen: (customer: CustomerListItem) => void;
}

export function ActiveCustomers({ list, offline, onOpen }: ActiveCustomersProps) {
  const customers = useAppSelector((state) => state.customers.customerList);
  const renderItem = useCallback(
    ({ item }: { item: CustomerListItem }) => <CustomerRow customer={item} onOpen={onOpen} />,
    [onOpen],
  );
  return (
    <PagedListView
      list={list}
      rows={customers}
      renderItem={renderItem}
      emptyText={StringConstants.Errors.NoCustomerToDisplay}
      offline={offline}
    />
  );
}

interface CustomerRowProps {
  customer: CustomerListItem;
  onOpen: (customer: CustomerListItem) => void;
}

const CustomerRow = memo(function CustomerRow({ customer, onOpen }: CustomerRowProps) {
  return (
    <ListRow
      title={customerName(customer)}
      titleLines={2}
      status={customer.status.name}
      opens
      onPress={() => onOpen(customer)}
    />
  );
});
