import { AppStore } from '@/store';
import type { UserPreference } from '@/store/user';
import type { SystemProfile } from './tables';

/**
 * Whom a change made on this phone belongs to, kept in its `organization_id`: the organisation or,
 * for a user without one, the user. The database outlives a sign-out, so the next user may be another.
 */
export const ownerOf = (preference: UserPreference | null | undefined): string =>
  preference?.organization_id || `user:${preference?.user_id ?? ''}`;

export const signedInOwner = (): string => ownerOf(AppStore.getState().user.userPreference);

export const belongsTo = (
  owner: string,
  { type, organization_id }: Pick<SystemProfile, 'type' | 'organization_id'>,
): boolean => type === 'default' || !organization_id || organization_id === owner;
