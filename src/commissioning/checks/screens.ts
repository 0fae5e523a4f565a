import { lazyScreen } from '@/components/lazyScreen';
import type { CommissioningScreens } from '../routes';

/** The system test, and the verification of the refrigerant charge. */
export const checkScreens: CommissioningScreens = {
  SystemTestIndoorUnitDirection: lazyScreen(
    () => import('./systemTest/SystemTestIndoorDirection'),
    'SystemTestIndoorDirection',
  ),
  SystemTestInstructions: lazyScreen(
    () => import('./systemTest/SystemTestInstructions'),
    'SystemTestInstructions',
  ),
  AddChargeDetails: lazyScreen(() => import('./systemTest/AddChargeDetails'), 'AddChargeDetails'),
  AddRefrigerantWeight: lazyScreen(() => import('./systemTest/AddRefrigerantWeight'), 'AddRefrigerantWeight'),
  RunSystemTest: lazyScreen(() => import('./systemTest/RunSystemTest'), 'RunSystemTest'),
  ChargeModeIntro: lazyScreen(() => import('./charge/ChargeModeIntro'), 'ChargeModeIntro'),
  RunChargeMode: lazyScreen(() => import('./charge/RunChargeMode'), 'RunChargeMode'),
  ChargeModeHelpScreen: lazyScreen(() => import('./charge/ChargeModeHelpScreen'), 'ChargeModeHelpScreen'),
};
