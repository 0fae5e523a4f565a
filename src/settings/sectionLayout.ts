import type { Datamap } from '@/datamap';
import type { EditingPlace, SettingItem, SettingLine } from './items';
import { isFound } from './shownValue';

/** Rows under one sub-header, or directly under their section's header. */
export interface SettingsGroup {
  title?: string;
  items: readonly SettingItem[];
  visible(place: EditingPlace): boolean;
}

export interface SettingsSection {
  name: string;
  title?: string | ((place: EditingPlace) => string);
  groups: readonly SettingsGroup[];
  /** Whether this thermostat can have the section. */
  supported(datamap: Datamap): boolean;
  /** The header stands also above no rows. */
  keepsHeader: boolean;
}

export function group(
  name: string,
  lines: readonly SettingLine[],
  details: Partial<Omit<SettingsGroup, 'items'>> = {},
): SettingsGroup {
  const items = lines.map((line) => ({ ...line, id: `${name}/${line.title}` }));
  return { items, visible: () => true, ...details };
}

export const section = (
  name: string,
  title: SettingsSection['title'],
  groups: readonly SettingsGroup[],
  details: Partial<SettingsSection> = {},
): SettingsSection => ({ name, title, groups, supported: () => true, keepsHeader: false, ...details });

export const itemsOf = (sections: readonly SettingsSection[]): SettingItem[] =>
  sections.flatMap(({ groups }) => groups.flatMap(({ items }) => items));

export type ScreenLine =
  { kind: 'section' | 'group'; id: string; title: string } | { kind: 'item'; id: string; item: SettingItem };

interface Shown {
  datamap: Datamap;
  place: EditingPlace;
  search?: string;
}

/** The lines of a settings screen from top to bottom. A section or a group without rows has no header either. */
export function screenLines(
  sections: readonly SettingsSection[],
  { datamap, place, search }: Shown,
): ScreenLine[] {
  return sections.flatMap(({ name, title, groups, supported, keepsHeader }) => {
    if (!supported(datamap)) return [];
    const rows = groups.flatMap((group, index): ScreenLine[] => {
      const items = group.items.filter(
        (item) => item.visible(datamap, place) && (!search || isFound(item, datamap, search)),
      );
      if (items.length === 0 || !group.visible(place)) return [];
      const header = group.title
        ? [{ kind: 'group' as const, id: `${name}/${index}`, title: group.title }]
        : [];
      return [...header, ...items.map((item) => ({ kind: 'item' as const, id: item.id, item }))];
    });
    if (rows.length === 0 && (search || !keepsHeader)) return [];
    const text = typeof title === 'function' ? title(place) : title;
    return [...(text ? [{ kind: 'section' as const, id: name, title: text }] : []), ...rows];
  });
}
