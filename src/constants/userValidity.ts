/** Whether somebody is signed in, and belongs to a valid organisation. */
export const UserValidityType = {
  Valid: 'valid',
  Invalid: 'invalid',
  NotLoggedIn: 'notLoggedIn',
  NotAuthenticated: 'notAutenticated',
} as const;
export type UserValidityType = (typeof UserValidityType)[keyof typeof UserValidityType];
