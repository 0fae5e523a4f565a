import { lazyScreen } from '@/components/lazyScreen';
import type { CommissioningScreens } from '../routes';

/** The thermostats of a job. */
export const taskScreens: CommissioningScreens = {
  JobTasks: lazyScreen(() => import('./JobTasks'), 'JobTasks'),
  BarCodeScanner: lazyScreen(() => import('./BarCodeScanner'), 'BarCodeScanner'),
  RemoteControl: lazyScreen(
    () => import('../remoteControl/ThermostatRemoteControl'),
    'ThermostatRemoteControl',
  ),
};
