export type Permission = 'location' | 'notifications';

/** Unavailable: the phone lacks the service or has it switched off. Blocked: only the settings can allow it. */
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
