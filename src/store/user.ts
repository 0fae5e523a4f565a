import type { GetUserPreferenceQuery } from '@/api/documents/schema.generated';

export type UserPreference = Partial<NonNullable<GetUserPreferenceQuery['getUserPreference']>>;

/** The signed-in user: the preference, the identity provider's tokens and the identity token's claims. Signed out, it is empty. */
export interface LoggedInUser {
  userPreference?: UserPreference | null;
  accessToken?: string;
  idToken?: string;
  refreshToken?: string;
  email?: string;
  exp?: number;
  [claim: string]: unknown;
}

export type UserAction = { type: 'SET_LOGGED_IN_USER'; payload: LoggedInUser };

const initialState: LoggedInUser = { user: {} };

export function userReducer(state = initialState, action: UserAction): LoggedInUser {
  return action.type === 'SET_LOGGED_IN_USER' ? action.payload : state;
}
