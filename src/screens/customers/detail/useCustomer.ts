import { useCallback, useEffect, useRef, useState } from 'react';
import { CustomerSubscriptions, SystemSubscriptions } from '@/api/live';
import { replaceCustomer, selected } from '@/api/live/selection';
import { CustomerService } from '@/api/services';
import { useDrawnFocusEffect } from '@/components/common/reading/useDrawnFocusEffect';
import { useReading } from '@/components/common/reading/useReading';
import { failureMessage } from '@/components/common/waiting/failureMessage';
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

/** Puts the customer into the store, which pushed changes are merged into too. */
async function readCustomer(id: string, signal: AbortSignal): Promise<void> {
  const before = selected.customer();
  const answer = await service.getCustomer(id);
  if (signal.aborted) return;
  // What was saved or pushed meanwhile may be newer than the answer.
  const current = selected.customer();
  if (current?.id === id && current !== before) return readCustomer(id, signal);
  const locations = removeDuplicatesById(answer?.locations ?? []);
  replaceCustomer(current ?? nobody, answer ? { ...answer, locations } : nobody);
}

/** The customer of an open screen, read at each focus and kept current while the screen is open. */
export function useCustomer(id: string) {
  // The store may still hold, or hold again, the customer of another screen.
  const held = useAppSelector(({ customers }) => {
    const data = customers.customer.data ?? nobody;
    return data.id && data.id !== id ? undefined : data;
  });
  const { shown, failed, load: loadCustomer } = useReading(readCustomer);
  const load = useCallback(() => loadCustomer(id), [loadCustomer, id]);
  const live = useLiveUpdates(id);
  useDrawnFocusEffect(useCallback(() => void load(), [load]));

  const current = held && isWhole(held) ? held : undefined;
  const lastShown = useRef(current);
  if (current) lastShown.current = current;
  const hasSettled = Boolean(shown ?? failed);
  const isGone = hasSettled && held !== undefined && !current && (held.id !== undefined || !failed);
  return {
    /** The last that was known of it, once it is gone. */
    customer: isGone ? lastShown.current : current,
    error: failed ? failureMessage(failed.reason) : '',
    /** Why it can't be shown: a deletion leaves the identifiers alone. */
    absence: isGone ? absenceOf(held) : undefined,
    load,
    live,
  };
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

  useDrawnFocusEffect(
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
