import type { ComponentType } from 'react';
import { Routes } from '@/constants/routes';
import { flowScreen } from '@/flow';

const { SystemProfileSetup: Editors } = Routes.HalvernInstaller;
const screens = () => import('./screens');

/** The routes of the unitary settings editors, for every stack from which profiles are edited. */
export const settingsEditors = {
  [Routes.CloudCommissioningJobs.SystemProfileSetup.Settings]: flowScreen(screens, 'SystemProfileSettings'),
  [Editors.SelectSetting]: flowScreen(screens, 'SelectSetting'),
  [Editors.SelectSettingsList]: flowScreen(screens, 'SelectSetting'),
  [Editors.ScrollablePicker]: flowScreen(screens, 'ScrollablePicker'),
  [Editors.VerticalScrollablePicker]: flowScreen(screens, 'VerticalScrollablePicker'),
  [Editors.MultiStagePicker]: flowScreen(screens, 'MultiStagePicker'),
  [Editors.SchedulePicker]: flowScreen(screens, 'SchedulePicker'),
  [Editors.QuietMode]: flowScreen(screens, 'QuietMode'),
  [Editors.BackupDefrost]: flowScreen(screens, 'BackupDefrost'),
  [Editors.CoolingBoostMode]: flowScreen(screens, 'CoolingBoostMode'),
} as Record<string, ComponentType<object>>;

/** The editor of profiles for ductless equipment, on the one route "Settings". */
export const r33ProfileSettings = flowScreen(
  () => import('./r33/R33ProfileScreen'),
  'R33ProfileScreen',
) as ComponentType<object>;
