import { buildSettings } from '../settings';
import type { Wifi } from './types';

export type * from './types';

const refuse = () =>
  Promise.reject(Object.assign(new Error('A browser cannot choose the network'), { code: 'unavailable' }));

/**
 * A browser doesn't know the name of its network. What the app asks of it is whether a thermostat's access
 * point is at the other end, and that shows in whether the thermostat answers at its local address.
 */
export const wifi: Wifi = {
  async currentName() {
    try {
      await fetch(`${buildSettings.thermostatAddress}/datamap?d=units`, {
        signal: AbortSignal.timeout(2000),
      });
      return 'THERMOSTAT';
    } catch {
      return '';
    }
  },
  isEnabled: async () => navigator.onLine,
  leave: async () => false,
  join: refuse,
  joinByPrefix: refuse,
};
