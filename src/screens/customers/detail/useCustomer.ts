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
import { removeDuplicatesById } from '@/utils/records';

const service = new CustomerService();
const nobody: SelectedCustomer = {};

/** Without a name and an e-mail address a customer is not shown. */
const isWhole = (customer: SelectedCustomer): customer is CustomerRecord =>
  Boolean(customer.id && customer.first_name && customer.email);

const absenceOf = ({ email }: SelectedCustomer): 'deleted' | 'withoutEmail' | 'withoutName' => {
  if (email === undefined) return 'deleted';
  return email ? 'withoutName' : 'withoutEmail';
};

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

  const current = held && isWhole(held) ? held : undefined;
  const lastShown = useRef(current);
  if (current) lastShown.current = current;
  const isGone = hasSettled && held !== undefined && !current && (held.id !== undefined || error === '');
  return {
    /** The last that was known of it, once it is gone. */
    customer: isGone ? lastShown.current : current,
    error,
    /** Why it can't be shown: a deletion leaves the identifiers alone. */
    absence: isGone ? absenceOf(held) : undefined,
    load,
    live,
  };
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

  // What is shown on the screens above this one may be renamed or deleted.
  useEffect(() => {
    customers.addDeletionSubscriptions(id, organizationId);
    systems.addDeleteSystemSubscription(id);
    systems.updateSystemSubscription(id);
    return () => {
      customers.removeDeletionSubscriptions();
      systems.removeDeleteAndUpdateSystemSubscription();
    };
  }, [customers, systems, id, organizationId]);

  useFocusEffect(
    useCallback(() => {
      customers.addSubscriptions(id, organizationId);
      customers.addLocationSubscriptions(id);
      systems.addSubscriptions(id, organizationId);
      return () => {
        customers.removeSubscriptions();
        customers.removeLocationSubscriptions();
        systems.removeSubscriptions();
      };
    }, [customers, systems, id, organizationId]),
  );
  return customers;
}
