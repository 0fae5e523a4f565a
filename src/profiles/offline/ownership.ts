import { AppStore } from '@/store';
import type { UserPreference } from '@/store/user';
import type { SystemProfile } from './tables';

/**
 * Whom the changes made on this phone belong to: the user's organisation, if any, then the user alone.
 * The database outlives a sign-out, so the next user may be another.
 */
export type Owners = readonly [string, ...string[]];

export function ownersOf(preference: UserPreference | null | undefined): Owners {
  const user = `user:${preference?.user_id ?? ''}`;
  return preference?.organization_id ? [preference.organization_id, user] : [user];
}

export const signedInOwners = (): Owners => ownersOf(AppStore.getState().user.userPreference);

/** A profile's `organization_id` names its owner. */
export const belongsTo = (
  owners: Owners,
  { type, organization_id }: Pick<SystemProfile, 'type' | 'organization_id'>,
): boolean => type === 'default' || !organization_id || owners.includes(organization_id);
