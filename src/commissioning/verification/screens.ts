import type { CommissioningScreens } from '../routes';

/** What leads from a task to the first screen of its step. */
export const verificationScreens: CommissioningScreens = {};
