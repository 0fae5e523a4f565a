import { useCallback, type RefObject } from 'react';
import type { CustomerSubscriptions } from '@/api/live';
import { selected } from '@/api/live/selection';
import { makeGone } from '@/api/lostAnswer';
import { CustomerService, LocationService } from '@/api/services';
import { useAttempt } from '@/components/common/sending/useAttempt';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { CustomerUpdateTypes } from '@/constants/enumerations';
import { texts } from './texts';

const { toasts } = texts;
const service = new CustomerService();

interface Customer {
  load: () => Promise<void>;
  live: Pick<CustomerSubscriptions, 'updateCustomerDetails'>;
}

const deleteCustomer = (id: string, email: string) =>
  makeGone(
    () => service.deleteCustomerRequest(id),
    async () => {
      const found = await service.getCustomers({ query: email, page: 1, pageSize: 10 });
      return found?.items.every((customer) => customer.id !== id) ?? false;
    },
  );

const deleteLocation = (id: string, customerId: string) =>
  makeGone(
    () => LocationService.deleteLocationRequest(id),
    async () => !(await service.getCustomer(customerId))?.locations?.some((location) => location.id === id),
  );

/** What is done to a customer as a whole. Own changes show at once; the cloud pushes them too. */
export function useCustomerActions(id: string, { load, live }: Customer, isOwnDeletion: RefObject<boolean>) {
  const { isBusy, attempt } = useAttempt();

  const reload = useCallback(() => attempt(load, { failed: failureMessage }), [attempt, load]);

  /** Lets the cloud fetch the customer's equipment anew. */
  const refresh = useCallback(
    () =>
      attempt(
        async () => {
          const { data } = await service.refreshCustomerDetails(id);
          if (!data) throw new Error('The cloud gave no answer');
          await load();
        },
        { failed: (failure) => failureMessage(failure, toasts.refreshFailed) },
      ),
    [attempt, id, load],
  );

  const remove = useCallback(async () => {
    isOwnDeletion.current = true;
    const email = selected.customer()?.email ?? '';
    const isDeleted = await attempt(() => deleteCustomer(id, email), {
      done: toasts.customerDeleted,
      failed: (failure) => failureMessage(failure, toasts.customerDeletionFailed),
    });
    isOwnDeletion.current = isDeleted;
    if (isDeleted) live.updateCustomerDetails({ id }, CustomerUpdateTypes.Delete);
  }, [attempt, id, live, isOwnDeletion]);

  const removeLocation = useCallback(
    async (locationId: string) => {
      const isDeleted = await attempt(() => deleteLocation(locationId, id), {
        done: toasts.locationDeleted,
        failed: () => toasts.locationDeletionFailed,
      });
      if (isDeleted) live.updateCustomerDetails({ id: locationId }, CustomerUpdateTypes.LocationDelete);
    },
    [attempt, id, live],
  );

  return { isBusy, attempt, reload, refresh, deleteCustomer: remove, deleteLocation: removeLocation };
}
