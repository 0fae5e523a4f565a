import { lazyScreen } from '@/components/lazyScreen';
import type { CommissioningScreens } from '../routes';

/** The stops on the way from a task to the first screen of its step. */
export const verificationScreens: CommissioningScreens = {
  ConnectThermostat: lazyScreen(() => import('./ConnectThermostatCloud'), 'ConnectThermostatCloud'),
  RequestAccess: lazyScreen(() => import('./RequestAccess'), 'RequestAccess'),
  EditZoneBoard: lazyScreen(() => import('./EditZoneBoard'), 'EditZoneBoard'),
};
