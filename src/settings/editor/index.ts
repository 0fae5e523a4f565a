import type { ComponentType } from 'react';
import { lazyScreen } from '@/components/lazyScreen';
import { Routes } from '@/constants/routes';

const { SystemProfileSetup: Editors } = Routes.HalvernInstaller;
const screens = () => import('./screens');

/** The routes of the unitary settings editors, for every stack from which profiles are edited. */
export const settingsEditors = {
  [Routes.CloudCommissioningJobs.SystemProfileSetup.Settings]: lazyScreen(screens, 'SystemProfileSettings'),
  [Editors.SelectSetting]: lazyScreen(screens, 'SelectSetting'),
  [Editors.SelectSettingsList]: lazyScreen(screens, 'SelectSetting'),
  [Editors.ScrollablePicker]: lazyScreen(screens, 'ScrollablePicker'),
  [Editors.VerticalScrollablePicker]: lazyScreen(screens, 'VerticalScrollablePicker'),
  [Editors.MultiStagePicker]: lazyScreen(screens, 'MultiStagePicker'),
  [Editors.SchedulePicker]: lazyScreen(screens, 'SchedulePicker'),
  [Editors.QuietMode]: lazyScreen(screens, 'QuietMode'),
  [Editors.BackupDefrost]: lazyScreen(screens, 'BackupDefrost'),
  [Editors.CoolingBoostMode]: lazyScreen(screens, 'CoolingBoostMode'),
} as Record<string, ComponentType<object>>;

/** The editor of profiles for ductless equipment, on the one route "Settings". */
export const r33ProfileSettings = lazyScreen(
  () => import('./r33/R33ProfileSettings'),
  'R33ProfileSettings',
) as ComponentType<object>;
