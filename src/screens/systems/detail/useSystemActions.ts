import type { RefObject } from 'react';
import type { SystemSubscriptions } from '@/api/live';
import { selected } from '@/api/live/selection';
import { showAnswer } from '@/api/live/showAnswer';
import { makeGone } from '@/api/lostAnswer';
import { CustomerService, SystemService } from '@/api/services';
import type { Attempt } from '@/components/common/sending/useAttempt';
import { confirmDeletion } from '@/components/common/sheets/confirmDeletion';
import { StringConstants } from '@/constants/strings';

const { Alert, Toast } = StringConstants;

const deleteSystem = (id: string) => {
  const customerId = selected.system()?.customer_id ?? '';
  return makeGone(
    () => SystemService.removeSystem(id),
    async () => {
      const homes = (await new CustomerService().getCustomer(customerId))?.locations;
      return !homes?.some(({ systems }) => systems?.some((system) => system.id === id));
    },
  );
};

/** What is done to a system as a whole. Own changes show at once; the cloud pushes them too. */
export function useSystemActions(
  id: string,
  live: Pick<SystemSubscriptions, 'updateSystemDetails'>,
  attempt: Attempt,
  isOwnDeletion: RefObject<boolean>,
) {
  const rename = (name: string): Promise<boolean> =>
    attempt(
      () =>
        showAnswer(
          () => SystemService.updateSystem(id, name),
          (system) => live.updateSystemDetails(system, 'update'),
        ),
      { done: Toast.UpdateSystemSucceeded, failed: () => Toast.UpdateSystemFailed },
    );

  const remove = async () => {
    isOwnDeletion.current = true;
    isOwnDeletion.current = await attempt(
      async () => {
        await deleteSystem(id);
        live.updateSystemDetails({ id }, 'delete');
      },
      { done: Toast.DeleteSystemSucceeded, failed: () => Toast.DeleteSystemFailed },
    );
  };

  return { rename, confirmRemoval: () => confirmDeletion(Alert.Message.DeleteSystem, () => void remove()) };
}
