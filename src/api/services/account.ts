import type { UserPreferenceDataInput } from '@/api/documents/schema.generated';
import { DELETE_ACCOUNT, UPDATE_NOTIFICATION_PREF, UPDATE_PROFILE } from '@/api/documents/users';
import { GraphqlExecutor } from '@/api/executor';
import { StringConstants } from '@/constants/strings';
import { present } from './answers';

const { Failed } = StringConstants.ResponseStatus;

/** What the signed-in user changes of the own account. An answer without data is a failure. */
export const AccountService = {
  async updatePhoneNumber(phone_number: string) {
    const { data } = await GraphqlExecutor.execute(UPDATE_PROFILE, { user: { phone_number } });
    return present(data?.updateProfile, Failed);
  },

  /** The cloud keeps the preferences as one record: send them all. */
  async updatePreferences(preferences: UserPreferenceDataInput) {
    present((await GraphqlExecutor.execute(UPDATE_NOTIFICATION_PREF, { preferences })).data, Failed);
  },

  async deleteAccount(id: string) {
    const { data } = await GraphqlExecutor.execute(DELETE_ACCOUNT, { id });
    return present(data?.deleteUser, Failed);
  },
};
