import type { Datamap } from '@/datamap';
import { SelectSettingsViewType, valuesOf, type SettingItem, type SettingValue } from './items';

/** The word of one value, as its row and its list show it. */
export function valueText(item: SettingItem, { setting }: SettingValue, datamap: Datamap): string {
  const value = setting.get(datamap);
  const { typed, unset } = item;
  if (typed && value === typed.choice) return typed.name.get(datamap) ?? '';
  return value === undefined ? unset : setting.format(datamap, value);
}

const valueTexts = (item: SettingItem, datamap: Datamap): string[] =>
  valuesOf(item, datamap).map((value) => valueText(item, value, datamap));

/** The whole value column of a row. */
export function shownValue(item: SettingItem, datamap: Datamap): string {
  const { enabling } = item;
  if (enabling?.offText !== undefined && !enabling.switch.get(datamap)) return enabling.offText;
  const texts = valueTexts(item, datamap);
  return texts.join(texts.length > 2 ? ', ' : item.delimiter);
}

/** Whether a switch is on, or the choice of a row is the current one. */
export function isOn({ values, modalType, choice }: SettingItem, datamap: Datamap): boolean {
  const value = values[0]?.setting.get(datamap);
  return modalType === SelectSettingsViewType.Select ? value === choice : value === true;
}

/** Whether a search finds the row: by its title, or by what it shows. Letter case counts. */
export function isFound(item: SettingItem, datamap: Datamap, search: string): boolean {
  if (item.title.includes(search)) return true;
  if (item.modalType === SelectSettingsViewType.Toggle) return false;
  const texts = valueTexts(item, datamap);
  // Of several values one must be named in full: "5" would find every row of temperatures.
  const isOneOfSeveral = item.modalType === SelectSettingsViewType.MultiSelectFlatList && texts.length > 1;
  return isOneOfSeveral ? texts.includes(search) : shownValue(item, datamap).includes(search);
}
