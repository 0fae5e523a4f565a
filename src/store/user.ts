import type { AllowedPlatforms } from '@/constants/enumerations';

export interface UserPreference {
  isvalid?: boolean | null;
  role_id?: number | null;
  organization_id?: string | null;
  user_id?: string | null;
  brand?: string | null;
  allowed_platforms?: AllowedPlatforms[] | null;
}

/** The signed-in user: the preference, the identity provider's tokens and the identity token's claims. Signed out, it is empty. */
export interface LoggedInUser {
  userPreference?: UserPreference;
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
