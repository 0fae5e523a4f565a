/** Notifications: only Android 13 and newer has this question. On iOS the push service asks it. */
export type Permission = 'location' | 'notifications';

/**
 * Unavailable: the phone lacks the service or has it switched off. Blocked: only the settings can allow it.
 * Limited: the app may know roughly where it is, which isn't enough to learn the name of the network.
 */
export type PermissionStatus = 'unavailable' | 'blocked' | 'denied' | 'granted' | 'limited';

/** What Android shows before it asks again after a refusal. */
export interface Rationale {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative: string;
}

/** The position counts while the app is in use only. */
export interface Permissions {
  check(permission: Permission): Promise<PermissionStatus>;
  request(permission: Permission, rationale?: Rationale): Promise<PermissionStatus>;
}
