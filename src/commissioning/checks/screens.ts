import type { CommissioningScreens } from '../routes';

/** The system test, and the verification of the refrigerant charge. */
export const checkScreens: CommissioningScreens = {};
