import { flowScreen } from '@/tools/flow';
import type { CommissioningScreens } from '../routes';

/** The thermostats of a job. */
export const taskScreens: CommissioningScreens = {
  JobTasks: flowScreen(() => import('./JobTasks'), 'JobTasks'),
  BarCodeScanner: flowScreen(() => import('./BarCodeScanner'), 'BarCodeScanner'),
  RemoteControl: flowScreen(
    () => import('../remoteControl/ThermostatRemoteControl'),
    'ThermostatRemoteControl',
  ),
};
