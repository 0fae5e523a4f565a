import { lazyScreen } from '@/components/lazyScreen';
import type { CommissioningScreens } from '../routes';

/** The stops on the way from a task to its step, and the first screen of the profile step. */
export const verificationScreens: CommissioningScreens = {
  ConnectThermostat: lazyScreen(() => import('./ConnectThermostatCloud'), 'ConnectThermostatCloud'),
  RequestAccess: lazyScreen(() => import('./RequestAccess'), 'RequestAccess'),
  EditZoneBoard: lazyScreen(() => import('./EditZoneBoard'), 'EditZoneBoard'),
  FindInstalledEquipments: lazyScreen(
    () => import('../equipment/FindInstalledEquipments'),
    'FindInstalledEquipments',
  ),
  ApplySystemProfile: lazyScreen(
    () => import('@/profiles/apply/ApplySystemProfile'),
    'ApplySystemProfile',
  ) as CommissioningScreens['ApplySystemProfile'],
  NameSaveProfile: lazyScreen(
    () => import('@/profiles/save/NameSaveProfile'),
    'NameSaveProfile',
  ) as CommissioningScreens['NameSaveProfile'],
};
