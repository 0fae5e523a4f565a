import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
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
  /** The identity provider's session. */
  sid?: string;
  [claim: string]: unknown;
}

const initialState: LoggedInUser = { user: {} };

const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    /** The empty record signs the user out. */
    setLoggedInUser: (_state, { payload }: PayloadAction<LoggedInUser>) => payload,
  },
});

export const { setLoggedInUser } = userSlice.actions;
export default userSlice.reducer;
