import { useMemo } from 'react';
import { makeGone } from '@/api/lostAnswer';
import { CustomerService } from '@/api/services';
import { present } from '@/api/services/answers';
import { useAttempt } from '@/components/common/sending/useAttempt';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';
import { GraphqlFailure } from '@/platform/graphql';
import { isOpen, type InvitedList } from './useCustomerLists';

const { Alert, Loader, Toast } = StringConstants;
const service = new CustomerService();
const closedMeanwhile = 'This invitation has been answered or deleted meanwhile.';

async function resendInvitation(id: string): Promise<void> {
  const { data } = await service.resendCustomerInvitation(id);
  if (!data?.resendCustomerInvitation?.id) throw new Error('The cloud sent no invitation');
}

/** Whether an invitation was answered or taken back, as far as all of them can be read at once. */
async function isClosed(id: string): Promise<boolean> {
  const newest = { page: 1, pageSize: 100, sortBy: 'date', orderBy: 'DESC' } as const;
  const { items, totalPages } = present(await service.getInvitedCustomers(newest), Toast.DeleteInviteFailed);
  return totalPages <= 1 && !items.some((invitation) => invitation.id === id && isOpen(invitation));
}

/** The cloud deletes customers by the same request: whoever has accepted meanwhile must stay one. */
async function removeInvitation(id: string): Promise<void> {
  if (await isClosed(id)) throw new GraphqlFailure([{ message: closedMeanwhile }]);
  await makeGone(
    () => service.deleteCustomerRequest(id),
    () => isClosed(id),
  );
}

/** What can be done with an invitation, and the text to show while it is being done. */
export function useInvitations(list: InvitedList) {
  const { attempt: attemptSending, isBusy: isSending } = useAttempt();
  const { attempt: attemptRemoval, isBusy: isRemoving } = useAttempt();

  const actions = useMemo(() => {
    const resend = (id: string) =>
      attemptSending(() => resendInvitation(id), {
        done: Toast.CustomerInvited,
        failed: (failure) => failureMessage(failure, Toast.SendInvitationFailed),
        toastDelay: 100,
      });

    const remove = async (id: string) => {
      await attemptRemoval(() => removeInvitation(id), {
        done: Toast.InvitationDeleted,
        failed: (failure) => failureMessage(failure, Toast.DeleteInviteFailed),
        toastDelay: 0,
      });
      void list.renew();
    };

    const confirmRemoval = (id: string) =>
      feedback.alert(Alert.ButtonTitle.Delete, Alert.Message.DeleteWarning, [
        { text: Alert.ButtonTitle.Cancel, style: 'cancel' },
        { text: Alert.ButtonTitle.Ok, onPress: () => void remove(id) },
      ]);

    return { resend, confirmRemoval };
  }, [list, attemptSending, attemptRemoval]);

  return { ...actions, waitingText: isSending ? Loader.Sending : isRemoving ? Loader.Loading : undefined };
}
