import { lazyScreen } from '@/components/lazyScreen';
import type { CommissioningScreens } from '../routes';

/** The jobs themselves, from the list to the reports. */
export const jobScreens: CommissioningScreens = {
  JobList: lazyScreen(() => import('./JobList'), 'JobList'),
  AddLocation: lazyScreen(() => import('./location/AddLocation'), 'AddLocation'),
  JobComplete: lazyScreen(() => import('./JobComplete'), 'JobComplete'),
  CommissioningReportScreen: lazyScreen(
    () => import('./report/CommissioningReportScreen'),
    'CommissioningReportScreen',
  ),
};
