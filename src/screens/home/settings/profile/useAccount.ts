import { AuthService } from '@/api/auth';
import { GET_NOTIFICATION_PREF, GET_PROFILE_DATA } from '@/api/documents/users';
import type { GetProfileDataQuery, UserPreferenceDataInput } from '@/api/documents/schema.generated';
import { AccountService } from '@/api/services/account';
import { failureMessage } from '@/components/common/failureMessage';
import { useAttempt } from '@/components/common/useAttempt';
import { StringConstants } from '@/constants/strings';
import { DEFAULT_TOAST_ERROR_TIMEOUT, TOAST_API_RESPONSE_TIMEOUT } from '@/constants/timeouts';
import { feedback } from '@/platform/feedback';
import { useGraphqlQuery } from '@/platform/graphql';

export type Profile = NonNullable<GetProfileDataQuery['getProfile']>;

const { Alert, Preference, Toast } = StringConstants;

const warn = (text: string) =>
  feedback.alert(Alert.Title.Error, text, [{ text: Alert.ButtonTitle.Cancel, style: 'cancel' }]);

/** The signed-in user's own record and preferences, and what the user does to them. */
export function useAccount() {
  const profileQuery = useGraphqlQuery(GET_PROFILE_DATA);
  const preferenceQuery = useGraphqlQuery(GET_NOTIFICATION_PREF);
  const { isBusy, attempt } = useAttempt();

  const profile = profileQuery.data?.getProfile ?? undefined;
  const lacksProfile = !profileQuery.loading && (!profile || profileQuery.failure !== undefined);
  const lacksPreferences =
    !preferenceQuery.loading && (!preferenceQuery.data || preferenceQuery.failure !== undefined);
  const failure =
    (lacksProfile && Toast.ErrorFetchProfile) ||
    (lacksPreferences && Preference.QueryFetchError) ||
    undefined;
  // They are saved as a whole: what may be out of date must not be sent back.
  const preferences: UserPreferenceDataInput | undefined =
    failure || !preferenceQuery.data
      ? undefined
      : (preferenceQuery.data.getUserPreference?.user_preferences ?? {});

  return {
    profile,
    preferences,
    failure,
    isReading: profileQuery.loading || preferenceQuery.loading,
    isBusy,

    reload() {
      if (lacksProfile) void profileQuery.refetch();
      if (lacksPreferences) void preferenceQuery.refetch();
    },

    /** Completes with whether the cloud has taken the number. */
    savePhoneNumber: (phoneNumber: string) =>
      attempt(
        async () => profileQuery.replace({ getProfile: await AccountService.updatePhoneNumber(phoneNumber) }),
        { failed: (reason) => failureMessage(reason, Alert.Message.InvalidPhone), warn },
      ),

    changePreferences(changes: UserPreferenceDataInput) {
      const changed = { ...preferences, ...changes };
      const show = () =>
        preferenceQuery.replace({
          getUserPreference: {
            user_preferences: { send_email_critical: null, temperature: null, ...changed },
          },
        });
      const save = async () => {
        await AccountService.updatePreferences(changed);
        // A screen that was opened meanwhile has read what was there before.
        show();
      };
      show();
      void attempt(save, {
        failed: () => Preference.ToastMutationSaveError,
        toastDelay: DEFAULT_TOAST_ERROR_TIMEOUT,
      });
    },

    async deleteAccount(id: string) {
      const isDeleted = await attempt(() => AccountService.deleteAccount(id), {
        done: Toast.UserDeleted,
        failed: (reason) => failureMessage(reason, Toast.FailedToDeleteUser),
        toastDelay: TOAST_API_RESPONSE_TIMEOUT,
      });
      if (isDeleted) AuthService.resetUserDetails();
    },
  };
}
