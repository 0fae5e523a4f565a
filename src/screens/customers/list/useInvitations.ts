import { useMemo } from 'react';
import { CustomerService } from '@/api/services';
import { makeGone } from '@/api/lostAnswer';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { useAttempt } from '@/components/common/reading/useAttempt';
import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';
import type { InvitedList } from './useCustomerLists';

const { Alert, Loader, Toast } = StringConstants;
const service = new CustomerService();

async function resendInvitation(id: string): Promise<void> {
  const { data } = await service.resendCustomerInvitation(id);
  if (!data?.resendCustomerInvitation?.id) throw new Error('The cloud sent no invitation');
}

const removeInvitation = (id: string) =>
  makeGone(
    () => service.deleteCustomerRequest(id),
    async () => {
      const all = await service.getInvitedCustomers({
        page: 1,
        pageSize: 100,
        sortBy: 'date',
        orderBy: 'DESC',
      });
      return all?.totalPages === 1 && all.items.every((invitation) => invitation.id !== id);
    },
  );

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
      const isRemoved = await attemptRemoval(() => removeInvitation(id), {
        done: Toast.InvitationDeleted,
        failed: (failure) => failureMessage(failure, Toast.DeleteInviteFailed),
        toastDelay: 0,
      });
      if (isRemoved) void list.renew();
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
