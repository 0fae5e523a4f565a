import { flowScreen } from '@/flow';
import type { CommissioningScreens } from '@/routes/commissioning';

/** The stops on the way from a task to its step, and the first screen of the profile step. */
export const verificationScreens: CommissioningScreens = {
  ConnectThermostat: flowScreen(() => import('./ConnectThermostatCloud'), 'ConnectThermostatCloud'),
  RequestAccess: flowScreen(() => import('./RequestAccess'), 'RequestAccess'),
  EditZoneBoard: flowScreen(() => import('./EditZoneBoard'), 'EditZoneBoard'),
  FindInstalledEquipments: flowScreen(() => import('../equipment/FindInstalledEquipments'), 'EquipmentOfJob'),
  ApplySystemProfile: flowScreen(
    () => import('@/profiles/apply/ApplySystemProfile'),
    'ApplySystemProfile',
  ) as CommissioningScreens['ApplySystemProfile'],
  NameSaveProfile: flowScreen(
    () => import('@/profiles/save/NameSaveProfile'),
    'NameSaveProfile',
  ) as CommissioningScreens['NameSaveProfile'],
};
