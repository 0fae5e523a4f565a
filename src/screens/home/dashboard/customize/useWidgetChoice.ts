import { useEffect } from 'react';
import { answerOrFound } from '@/api/lostAnswer';
import { UserPreferenceService } from '@/api/services';
import { useReading } from '@/components/common/reading/useReading';
import { useAttempt } from '@/components/common/sending/useAttempt';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { useAppSelector } from '@/store';
import { inTurn } from '@/utils/inTurn';
import { type ChoiceChange, sortWidgets } from './widgetChoice';

/** The user's widgets, of which every change is saved at once and shown when the cloud has taken it. */
export function useWidgetChoice() {
  const role = useAppSelector(({ user }) => user.userPreference?.role_id);
  const read = async () => {
    const [preference, offered] = await Promise.all([
      UserPreferenceService.getUserDashboardPreference(),
      UserPreferenceService.getDashboardWidgets(),
    ]);
    return sortWidgets(preference ?? [], offered ?? [], role);
  };
  const reading = useReading(read);
  const { load, accept } = reading;
  useEffect(() => void load(), [load]);

  const { isBusy, attempt } = useAttempt();
  /** The cloud takes the whole list: what was chosen on another phone must stay. */
  const save = (change: ChoiceChange) =>
    attempt(
      () =>
        inTurn('dashboard', async () => {
          const choice = change(await read());
          const ids = choice.included.map(({ id }) => id);
          const isSaved = await answerOrFound(
            UserPreferenceService.updateUserDashboardPreference(ids),
            async () => {
              const stored = await UserPreferenceService.getUserDashboardPreference();
              return stored?.map(({ id }) => id).join() === ids.join() || undefined;
            },
          );
          if (isSaved) accept(undefined, choice);
        }),
      { failed: failureMessage, toastDelay: 0 },
    );
  return { reading, isBusy, save };
}
