import { AppStore } from '@/store';
import { setLoggedInUser } from '@/store/user';

/** Makes this organisation's user the signed-in one. */
export const signInTo = (organization_id: string | null, user_id = 'user'): void => {
  AppStore.dispatch(setLoggedInUser({ userPreference: { organization_id, user_id } }));
};
