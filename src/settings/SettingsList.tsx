/*
 * Draws the sections of a settings screen as one flat list of headings and rows. The sections, the
 * datamap and the search text are turned into lines, and a press on a row goes either to the
 * editing as a change or to the caller, who opens an editor. The list holds no values itself: a
 * change comes back as a new datamap, from which the lines are made again.
 */
import { useCallback, useMemo } from 'react';
import { StyleSheet, type FlatListProps } from 'react-native';
import { column } from '@/components/common/layout';
import { LongList } from '@/components/common/lists/LongList';
import { Text } from '@/components/common/Text';
import { EmptyState } from '@/components/common/waiting/ContentState';
import { useThemeAwareObject, type Theme } from '@/theme';
import { changeOfRow, type SettingsEditing } from './editing';
import type { SettingItem } from './items';
import { screenLines, type ScreenLine, type SettingsSection } from './sectionLayout';
import { SettingsRowView } from './SettingsRowView';

interface SettingsListProps extends Pick<FlatListProps<ScreenLine>, 'ListFooterComponent'> {
  sections: readonly SettingsSection[];
  editing: SettingsEditing;
  /**
   * Is also quoted in the message for an empty list. Without a search, an empty list shows no
   * message.
   */
  search?: string;
  /** Opens the editor of a row that has one. */
  onOpen: (item: SettingItem) => void;
}

/** The sections of a settings screen with their rows. Switches and ticked rows change the setting at once. */
export function SettingsList({ sections, editing, search, onOpen, ...props }: SettingsListProps) {
  const styles = useThemeAwareObject(createStyles);
  const { datamap, place, apply } = editing;
  // Depends on the parts of `editing` that lines are made from, so a new `apply` alone doesn't lay
  // them out again.
  const lines = useMemo(
    () => screenLines(sections, { datamap, place, search }),
    [sections, datamap, place, search],
  );
  // Keeps its identity between drawings, which the memoized rows rely on. `change` is a function
  // that is not run here: `apply` runs it on a datamap.
  const press = useCallback(
    (item: SettingItem) => {
      const change = changeOfRow(item);
      if (change) apply(change);
      else onOpen(item);
    },
    [apply, onOpen],
  );
  return (
    <LongList
      search={search}
      data={lines}
      extraData={editing}
      keyExtractor={({ kind, id }) => `${kind} ${id}`}
      renderItem={({ item: line }) =>
        line.kind === 'item' ? (
          <SettingsRowView item={line.item} editing={editing} onPress={press} />
        ) : (
          <Text accessibilityRole="header" style={line.kind === 'section' ? styles.section : styles.group}>
            {line.title}
          </Text>
        )
      }
      ListEmptyComponent={search ? <EmptyState text={`No setting matches "${search}".`} /> : null}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
      {...props}
    />
  );
}

/**
 * `as const` keeps 'bold' a literal type; as a plain string it would not fit a text style.
 */
const header = { fontSize: 16, fontWeight: 'bold', marginLeft: 15 } as const;

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    list: { flex: 1, backgroundColor: colors.background.screen },
    content: { ...column, paddingBottom: 15 },
    section: { ...header, marginVertical: 15, color: colors.text.title },
    group: { ...header, marginVertical: 10, color: colors.text.secondary },
  });
