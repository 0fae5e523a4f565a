import { lazyScreen } from '@/components/common/navigation/lazyScreen';
import { flowScreen } from '@/flow';
import type { CommissioningScreens } from '@/routes/commissioning';

/** The system test, and the verification of the refrigerant charge. */
export const checkScreens: CommissioningScreens = {
  SystemTestIndoorUnitDirection: flowScreen(
    () => import('./systemTest/SystemTestIndoorDirection'),
    'SystemTestIndoorDirection',
  ),
  SystemTestInstructions: flowScreen(
    () => import('./systemTest/SystemTestInstructions'),
    'SystemTestInstructions',
  ),
  AddChargeDetails: flowScreen(() => import('./systemTest/AddChargeDetails'), 'AddChargeDetails'),
  AddRefrigerantWeight: flowScreen(() => import('./systemTest/AddRefrigerantWeight'), 'AddRefrigerantWeight'),
  RunSystemTest: flowScreen(() => import('./systemTest/RunSystemTest'), 'RunSystemTest'),
  ChargeModeIntro: flowScreen(() => import('./charge/ChargeModeIntro'), 'ChargeModeIntro'),
  RunChargeMode: flowScreen(() => import('./charge/RunChargeMode'), 'RunChargeMode'),
  ChargeModeHelpScreen: lazyScreen(() => import('./charge/ChargeModeHelpScreen'), 'ChargeModeHelpScreen'),
};
