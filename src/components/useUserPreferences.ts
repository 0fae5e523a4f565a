import type { UserPreferenceDataInput } from '@/api/documents/schema.generated';
import { GET_NOTIFICATION_PREF } from '@/api/documents/users';
import { GraphqlExecutor } from '@/api/executor';
import { useAppSelector } from '@/store';
import { keptAnswer } from './common/reading/keptAnswer';
import { useReadingOf } from './common/reading/useReading';

export const readPreferences = async (_userId?: string): Promise<UserPreferenceDataInput> =>
  (await GraphqlExecutor.execute(GET_NOTIFICATION_PREF)).data?.getUserPreference?.user_preferences ?? {};

const keptPreferences = keptAnswer<UserPreferenceDataInput, string>();

/** What the signed-in user has chosen for the notices and the unit of temperatures. */
export const useUserPreferences = () =>
  useReadingOf(
    useAppSelector(({ user }) => user.userPreference?.user_id ?? undefined),
    readPreferences,
    keptPreferences,
  );
