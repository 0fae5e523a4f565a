import type { PermissionStatus, Permissions } from './types';

export type * from './types';

const statuses: Record<PermissionState, PermissionStatus> = {
  granted: 'granted',
  denied: 'blocked',
  prompt: 'denied',
};

const checkLocation = async () =>
  statuses[(await navigator.permissions.query({ name: 'geolocation' })).state];

/** A browser asks for the position when it is first read. There are no push notices in a browser. */
export const permissions: Permissions = {
  check: async (permission) => (permission === 'location' ? checkLocation() : 'unavailable'),
  async request(permission) {
    if (permission !== 'location') return 'unavailable';
    await new Promise<void>((resolve) =>
      navigator.geolocation.getCurrentPosition(
        () => resolve(),
        () => resolve(),
        // Counts once the user has answered. Where the device is doesn't matter here.
        { timeout: 1 },
      ),
    );
    return checkLocation();
  },
};
