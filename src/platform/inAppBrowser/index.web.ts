import type { InAppBrowser } from './index';

/** The app is in a browser already: pages open beside it, as links do. */
export const inAppBrowser: InAppBrowser = {
  isAvailable: () => false,
  open: () => Promise.reject(new Error('There is no browser within the browser')),
};
