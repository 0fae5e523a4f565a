import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { UserPreferenceDataInput } from '@/api/documents/schema.generated';
import { GET_NOTIFICATION_PREF, UPDATE_NOTIFICATION_PREF } from '@/api/documents/users';
import { graphqlClient } from '@/platform/graphql';
import { AppStore } from '@/store';
import { setLoggedInUser } from '@/store/user';
import { useAccount } from './useAccount';

jest.mock('@/api/auth', () => ({ AuthService: {} }));

test('a preference is changed among those that were chosen on another phone meanwhile', async () => {
  let stored: UserPreferenceDataInput = { temperature: 'fahrenheit', send_email_critical: false };
  jest.spyOn(graphqlClient, 'query').mockImplementation((async ({
    document,
    variables,
  }: {
    document: unknown;
    variables: unknown;
  }) => {
    if (document === UPDATE_NOTIFICATION_PREF) {
      stored = (variables as { preferences: UserPreferenceDataInput }).preferences;
    }
    const answer = document === GET_NOTIFICATION_PREF ? { user_preferences: stored } : { id: 'ada' };
    return { data: { getUserPreference: answer, getProfile: answer, updateUserPreference: 'done' } };
  }) as never);
  AppStore.dispatch(setLoggedInUser({ userPreference: { user_id: 'ada' } }));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={AppStore}>{children}</Provider>;
  const { result } = renderHook(useAccount, { wrapper });
  await act(async () => {});
  stored = { ...stored, send_email_critical: true };
  await act(async () => result.current.changePreferences({ temperature: 'celsius' }));
  expect(stored).toEqual({ temperature: 'celsius', send_email_critical: true });
  expect(result.current.preferences).toEqual(stored);
});
