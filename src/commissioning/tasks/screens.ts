import { flowScreen } from '@/flow';
import type { CommissioningScreens } from '@/routes/commissioning';

/** The thermostats of a job. */
export const taskScreens: CommissioningScreens = {
  JobTasks: flowScreen(() => import('./JobTasks'), 'JobTasks'),
  BarCodeScanner: flowScreen(() => import('./BarCodeScanner'), 'BarCodeScanner'),
  RemoteControl: flowScreen(
    () => import('@/remoteControl/ThermostatRemoteControl'),
    'ThermostatRemoteControl',
  ),
};
