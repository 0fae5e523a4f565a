/*
 * Finds the route that edits a settings row and navigates there with the flow's id and the row's
 * id, from which the editor looks up the rest.
 */
import { Routes } from '@/constants/routes';
import type { SettingScreenProps } from '@/routes/settings';
import { SelectSettingsViewType, type SettingItem } from '../items';

const { SelectSetting, SchedulePicker, BackupDefrost } = Routes.HalvernInstaller.SystemProfileSetup;

/**
 * Partial, since a view type may have no screen here.
 */
const editors: Partial<Record<SelectSettingsViewType, string>> = {
  [SelectSettingsViewType.FlatList]: SelectSetting,
  [SelectSettingsViewType.MultiSelectFlatList]: SelectSetting,
  [SelectSettingsViewType.SchedulePicker]: SchedulePicker,
  [SelectSettingsViewType.FlatListWithPicker]: BackupDefrost,
};

/** Opens the screen on which a row is edited. */
export function openEditor(
  navigation: SettingScreenProps['navigation'],
  flow: string,
  item: SettingItem,
): void {
  // A route of the row's own wins over the one for its view type. With neither, the press does
  // nothing.
  const route = item.route ?? editors[item.modalType];
  if (route) navigation.navigate(route, { flow, setting: item.id });
}
