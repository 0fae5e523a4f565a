import { useCallback } from 'react';
import type { CustomerSubscriptions } from '@/api/live';
import { CustomerService, LocationService } from '@/api/services';
import { failureMessage } from '@/components/common/failureMessage';
import { CustomerUpdateTypes } from '@/constants/enumerations';
import { texts } from './texts';
import { useAttempt } from '@/components/common/useAttempt';

const { toasts } = texts;
const service = new CustomerService();

interface Customer {
  load: () => Promise<void>;
  live: Pick<CustomerSubscriptions, 'updateCustomerDetails'>;
}

/** What is done to a customer as a whole. Own changes show at once; the cloud pushes them too. */
export function useCustomerActions(id: string, { load, live }: Customer) {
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

  const deleteCustomer = useCallback(async () => {
    const isDeleted = await attempt(() => service.deleteCustomerRequest(id), {
      done: toasts.customerDeleted,
      failed: (failure) => failureMessage(failure, toasts.customerDeletionFailed),
    });
    if (isDeleted) live.updateCustomerDetails({ id }, CustomerUpdateTypes.Delete);
  }, [attempt, id, live]);

  const deleteLocation = useCallback(
    async (locationId: string) => {
      const isDeleted = await attempt(() => LocationService.deleteLocationRequest(locationId), {
        done: toasts.locationDeleted,
        failed: () => toasts.locationDeletionFailed,
      });
      if (isDeleted) live.updateCustomerDetails({ id: locationId }, CustomerUpdateTypes.LocationDelete);
    },
    [attempt, live],
  );

  return { isBusy, reload, refresh, deleteCustomer, deleteLocation };
}
