import type { Analytics } from './types';

/** The use of phones is counted, not that of the browser build. */
export const analytics: Analytics = { enableCollection: () => undefined, logEvent: () => undefined };
