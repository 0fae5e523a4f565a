import { useMemo, useState } from 'react';
import { CustomerService } from '@/api/services';
import { failureMessage } from '@/components/common/failureMessage';
import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';
import { showToast } from '@/utils/common';
import type { InvitedList } from './useCustomerLists';

const { Alert, Loader, Toast } = StringConstants;
const service = new CustomerService();

/** What can be done with an invitation, and the text to show while it is being done. */
export function useInvitations(list: InvitedList) {
  const [waitingText, setWaitingText] = useState<string>();

  const actions = useMemo(() => {
    const during = async (text: string, work: () => Promise<void>) => {
      setWaitingText(text);
      await work();
      setWaitingText(undefined);
    };

    const resend = (id: string) =>
      during(Loader.Sending, async () => {
        try {
          const { data } = await service.resendCustomerInvitation(id);
          const isSent = Boolean(data?.resendCustomerInvitation?.id);
          showToast(isSent ? Toast.CustomerInvited : Toast.SendInvitationFailed, 100);
        } catch (failure) {
          showToast(failureMessage(failure, Toast.SendInvitationFailed), 100);
        }
      });

    const remove = (id: string) =>
      during(Loader.Loading, async () => {
        try {
          await service.deleteCustomerRequest(id);
          showToast(Toast.InvitationDeleted);
          void list.renew();
        } catch (failure) {
          showToast(failureMessage(failure, Toast.DeleteInviteFailed));
        }
      });

    const confirmRemoval = (id: string) =>
      feedback.alert(Alert.ButtonTitle.Delete, Alert.Message.DeleteWarning, [
        { text: Alert.ButtonTitle.Cancel, style: 'cancel' },
        { text: Alert.ButtonTitle.Ok, onPress: () => void remove(id) },
      ]);

    return { resend, confirmRemoval };
  }, [list]);

  return { ...actions, waitingText };
}
