import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { CustomerSubscriptions, SystemSubscriptions } from '@/api/live';
import { replaceCustomer, selected } from '@/api/live/selection';
import { CustomerService } from '@/api/services';
import { failureMessage } from '@/components/common/failureMessage';
import { useNetworkState } from '@/platform/network';
import { useAppSelector } from '@/store';
import type { SelectedCustomer } from '@/store/customers';
import type { CustomerRecord } from '@/store/records';
import { fetchDeletedCustomerEventListerner } from '@/utils/common';
import { removeDuplicatesById } from '@/utils/records';

const service = new CustomerService();
const nobody: SelectedCustomer = {};

/** A customer lives as long as it has a name and an address: a deletion leaves the identifiers alone. */
const isWhole = (customer: SelectedCustomer): customer is CustomerRecord =>
  Boolean(customer.id && customer.first_name && customer.email);

/** The customer of an open screen, read at each focus and kept current while the screen is open. */
export function useCustomer(id: string) {
  // The store may still hold, or hold again, the customer of another screen.
  const held = useAppSelector(({ customers }) => {
    const data = customers.customer.data ?? nobody;
    return data.id && data.id !== id ? undefined : data;
  });
  const { error, hasSettled, load } = useReading(id);
  const live = useLiveUpdates(id);
  useFocusEffect(
    useCallback(() => {
      void load();
    }, [load]),
  );

  const { isConnected } = useNetworkState();
  const hasFailed = useRef(false);
  hasFailed.current = error !== '';
  useEffect(() => {
    if (isConnected && hasFailed.current) void load();
  }, [isConnected, load]);

  const customer = held && isWhole(held) ? held : undefined;
  const isDeleted = hasSettled && held !== undefined && !customer && (held.id !== undefined || error === '');
  return { customer, error, isDeleted, load, live };
}

/** Reads the customer into the store. Only the newest answer counts, and none once the screen is closed. */
function useReading(id: string) {
  const [error, setError] = useState('');
  const [hasSettled, setSettled] = useState(false);
  const newest = useRef(0);
  useEffect(
    () => () => {
      newest.current += 1;
    },
    [],
  );

  const load = useCallback(async () => {
    const reading = ++newest.current;
    try {
      const answer = await service.getCustomer(id);
      if (reading !== newest.current) return;
      const locations = removeDuplicatesById(answer?.locations ?? []);
      replaceCustomer(selected.customer() ?? nobody, answer ? { ...answer, locations } : nobody);
      setError('');
    } catch (failure) {
      if (reading !== newest.current) return;
      setError(failureMessage(failure));
    }
    setSettled(true);
  }, [id]);

  return { error, hasSettled, load };
}

/** Gives the merger of pushed changes, for changes that this screen makes itself. */
function useLiveUpdates(id: string): Pick<CustomerSubscriptions, 'updateCustomerDetails'> {
  const organizationId = useAppSelector(({ user }) => user.userPreference?.organization_id) ?? '';
  const [customers] = useState(() => new CustomerSubscriptions());
  const [systems] = useState(() => new SystemSubscriptions());

  // A system may be renamed or deleted on the screens above this one.
  useEffect(() => {
    systems.addDeleteSystemSubscription(id);
    systems.updateSystemSubscription(id);
    return () => systems.removeDeleteAndUpdateSystemSubscription();
  }, [systems, id]);

  useFocusEffect(
    useCallback(() => {
      customers.addSubscriptions(id, organizationId);
      customers.addLocationSubscriptions(id);
      systems.addSubscriptions(id, organizationId);
      const deletion = fetchDeletedCustomerEventListerner(id);
      return () => {
        customers.removeSubscriptions();
        customers.removeLocationSubscriptions();
        systems.removeSubscriptions();
        deletion.remove();
      };
    }, [customers, systems, id, organizationId]),
  );
  return customers;
}
