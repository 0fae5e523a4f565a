import { permissions } from '../permissions';
import { buildSettings } from '../settings';
import type { Wifi } from './types';

export type * from './types';

const refuse = () =>
  Promise.reject(Object.assign(new Error('A browser cannot choose the network'), { code: 'unavailable' }));

/**
 * A browser doesn't know the name of its network. The thermostat of the developer's machine does, and has a page on
 * which it is changed; elsewhere there is no network with a name.
 */
export const wifi: Wifi = {
  async currentName() {
    if ((await permissions.check('location')) === 'blocked') {
      throw Object.assign(new Error(), { code: 'locationPermissionDenied' });
    }
    try {
      const answer = await fetch(`${buildSettings.thermostatAddress}/phone`, {
        signal: AbortSignal.timeout(2000),
      });
      return ((await answer.json()) as { network: string }).network;
    } catch {
      return '';
    }
  },
  isEnabled: async () => navigator.onLine,
  leave: async () => false,
  join: refuse,
  joinByPrefix: refuse,
  withoutInternet: (exchange) => exchange(),
};
