import type { SystemSubscriptions } from '@/api/live';
import { SystemService } from '@/api/services';
import { present } from '@/api/services/answers';
import type { Attempt } from '@/components/common/useAttempt';
import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';

const { Alert, Toast } = StringConstants;

/** What is done to a system as a whole. Own changes show at once; the cloud pushes them too. */
export function useSystemActions(
  id: string,
  live: Pick<SystemSubscriptions, 'updateSystemDetails'>,
  attempt: Attempt,
) {
  const rename = (name: string): Promise<boolean> =>
    attempt(
      async () => {
        const { data } = await SystemService.updateSystem(id, name);
        live.updateSystemDetails(present(data?.updateSystem, Toast.UpdateSystemFailed), 'update');
      },
      { done: Toast.UpdateSystemSucceeded, failed: () => Toast.UpdateSystemFailed },
    );

  const remove = () =>
    attempt(
      async () => {
        await SystemService.removeSystem(id);
        live.updateSystemDetails({ id }, 'delete');
      },
      { done: Toast.DeleteSystemSucceeded, failed: () => Toast.DeleteSystemFailed },
    );

  const confirmRemoval = () =>
    feedback.alert(Alert.Title.Warning, Alert.Message.DeleteSystem, [
      { text: Alert.ButtonTitle.Delete, style: 'destructive', onPress: () => void remove() },
      { text: Alert.ButtonTitle.Cancel, style: 'cancel' },
    ]);

  return { rename, confirmRemoval };
}
