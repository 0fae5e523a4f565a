import { addresses } from './addresses';
import type { Launchers } from './types';

/** The browser gives these addresses to an app and keeps the page. */
const hand = async (url: string): Promise<void> => window.location.assign(url);

export const launchers: Launchers = {
  call: (phoneNumber) => hand(addresses.call(phoneNumber)),
  text: (phoneNumber) => hand(addresses.text(phoneNumber)),
  mail: (address) => hand(addresses.mail(address)),
  directions: async (destination) => {
    const map = 'https://www.google.com/maps/dir/?api=1&destination=';
    window.open(map + encodeURIComponent(destination), '_blank', 'noopener');
  },
};
