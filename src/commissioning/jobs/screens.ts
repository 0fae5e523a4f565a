import { lazyScreen } from '@/components/lazyScreen';
import type { CommissioningScreens } from '../routes';

/** The jobs themselves, from the list to the reports. */
export const jobScreens: CommissioningScreens = {
  JobList: lazyScreen(() => import('./JobList'), 'JobList'),
};
