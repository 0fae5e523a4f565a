import { lazyScreen } from '@/components/common/navigation/lazyScreen';
import { flowScreen } from '@/flow';
import type { CommissioningScreens } from '@/routes/commissioning';

/** The jobs themselves, from the list to the reports. */
export const jobScreens: CommissioningScreens = {
  JobList: lazyScreen(() => import('./JobList'), 'JobList'),
  AddLocation: lazyScreen(() => import('./location/AddLocation'), 'AddLocation'),
  JobComplete: flowScreen(() => import('./JobComplete'), 'JobComplete'),
  CommissioningReportScreen: flowScreen(
    () => import('./report/CommissioningReportScreen'),
    'CommissioningReportScreen',
  ),
};
