import { AuthService } from '@/api/auth';
import type { GetProfileDataQuery, UserPreferenceDataInput } from '@/api/documents/schema.generated';
import { GET_PROFILE_DATA } from '@/api/documents/users';
import { GraphqlExecutor } from '@/api/executor';
import { answerOrFound, makeGone } from '@/api/lostAnswer';
import { AccountService } from '@/api/services/account';
import { present } from '@/api/services/answers';
import { keptAnswer } from '@/components/common/reading/keptAnswer';
import { useReadingOf } from '@/components/common/reading/useReading';
import { useAttempt } from '@/components/common/sending/useAttempt';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { readPreferences, useUserPreferences } from '@/components/useUserPreferences';
import { StringConstants } from '@/constants/strings';
import { DEFAULT_TOAST_ERROR_TIMEOUT, TOAST_API_RESPONSE_TIMEOUT } from '@/constants/timeouts';
import { feedback } from '@/platform/feedback';
import { useAppSelector } from '@/store';
import { inTurn } from '@/utils/inTurn';

export type Profile = NonNullable<GetProfileDataQuery['getProfile']>;

const { Alert, Preference, Toast } = StringConstants;

const warn = (text: string) =>
  feedback.alert(Alert.Title.Error, text, [{ text: Alert.ButtonTitle.Cancel, style: 'cancel' }]);

const findProfile = async () => (await GraphqlExecutor.execute(GET_PROFILE_DATA)).data?.getProfile;
const readProfile = async (_userId: string) => present(await findProfile(), Toast.ErrorFetchProfile);
const keptProfile = keptAnswer<Profile, string>();

const isPartOf = (changes: UserPreferenceDataInput, stored: UserPreferenceDataInput = {}) =>
  Object.entries(changes).every(([field, value]) => stored[field as keyof UserPreferenceDataInput] === value);

/** The signed-in user's own record and preferences, and what the user does to them. */
export function useAccount() {
  const userId = useAppSelector(({ user }) => user.userPreference?.user_id) ?? '';
  const profileReading = useReadingOf(userId, readProfile, keptProfile);
  const preferenceReading = useUserPreferences();
  const { isBusy, attempt } = useAttempt();

  const failure =
    (profileReading.failed && Toast.ErrorFetchProfile) ||
    (preferenceReading.failed && Preference.QueryFetchError) ||
    undefined;
  // What may be out of date is not there to be changed.
  const preferences = failure ? undefined : preferenceReading.shown?.answer;

  return {
    profile: profileReading.shown?.answer,
    preferences,
    failure,
    /** A part is on its way that the page has not had yet. */
    isAwaited: [profileReading, preferenceReading].some(({ shown, awaited }) => !shown && awaited),
    isBusy,

    reload() {
      profileReading.retry();
      preferenceReading.retry();
    },

    /** Completes with whether the cloud has taken the number. */
    savePhoneNumber: (phoneNumber: string) =>
      attempt(
        async () => {
          const changed = await answerOrFound(AccountService.updatePhoneNumber(phoneNumber), async () => {
            const found = await findProfile();
            return found?.phone_number === phoneNumber ? found : undefined;
          });
          profileReading.accept(userId, changed);
        },
        { failed: (reason) => failureMessage(reason, Alert.Message.InvalidPhone), warn },
      ),

    /** The change shows at once, and goes back when the cloud has not taken it. */
    changePreferences(changes: UserPreferenceDataInput) {
      const show = (shown: UserPreferenceDataInput = {}) => preferenceReading.accept(userId, shown);
      const save = async () => {
        let stored = preferences;
        try {
          // The cloud keeps them as one record: what was chosen on another phone must stay.
          stored = await readPreferences();
          const changed = { ...stored, ...changes };
          const saved = AccountService.updatePreferences(changed).then(() => changed);
          stored = await answerOrFound(saved, async () => {
            const found = await readPreferences();
            return isPartOf(changes, found) ? found : undefined;
          });
        } finally {
          // A screen that was opened meanwhile has read what was there before.
          show(stored);
        }
      };
      show({ ...preferences, ...changes });
      void attempt(() => inTurn('preferences', save), {
        failed: () => Preference.ToastMutationSaveError,
        toastDelay: DEFAULT_TOAST_ERROR_TIMEOUT,
      });
    },

    async deleteAccount(id: string) {
      const isDeleted = await attempt(
        () =>
          makeGone(
            () => AccountService.deleteAccount(id),
            async () => !(await findProfile()),
          ),
        {
          done: Toast.UserDeleted,
          failed: (reason) => failureMessage(reason, Toast.FailedToDeleteUser),
          toastDelay: TOAST_API_RESPONSE_TIMEOUT,
        },
      );
      if (isDeleted) await AuthService.leaveDeletedAccount(userId);
    },
  };
}
