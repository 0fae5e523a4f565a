import { AppStore } from '@/store';

/** Makes this organisation's user the signed-in one. */
export const signInTo = (organization_id: string | null, user_id = 'user'): void => {
  AppStore.dispatch({
    type: 'SET_LOGGED_IN_USER',
    payload: { userPreference: { organization_id, user_id } },
  });
};
