/*
 * Draws the options of a row's values as sections of a single list, under titles that stick while
 * scrolling. Options are read from the datamap on each render, so a choice in one section can
 * change both what the other offers and what it has selected.
 */
import { SectionList, StyleSheet } from 'react-native';
import { column, Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { useThemeAwareObject, type Theme } from '@/theme';
import type { SettingsEditing } from '../../editing';
import { resolve, type SettingItem } from '../../items';
import { SettingOption } from '../OptionsList';

interface PairOfListsProps {
  item: SettingItem;
  editing: SettingsEditing;
}

/** The choices of two values, one list below the other. Choosing in one may move the other. */
export function PairOfLists({ item, editing }: PairOfListsProps) {
  const styles = useThemeAwareObject(createStyles);
  const { datamap } = editing;
  const footer = resolve(item.footer, datamap);
  // Spreading the value into its section is what brings title and setting to the render functions.
  // extraData redraws rows when the editing changes, even where their options did not. Keys are
  // the options as text, so an option must not occur twice within one section.
  return (
    <SectionList
      sections={item.values.map((value) => ({ ...value, data: value.setting.options(datamap) }))}
      extraData={editing}
      keyExtractor={String}
      renderSectionHeader={({ section: { title } }) => (
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      )}
      renderItem={({ item: option, section: { setting } }) => (
        <SettingOption setting={setting} option={option} editing={editing} />
      )}
      ListFooterComponent={footer ? <Text style={styles.footer}>{footer}</Text> : null}
      stickySectionHeadersEnabled
      initialNumToRender={14}
      windowSize={5}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * The title needs a background of its own, because rows scroll beneath it while it sticks.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    list: { flex: 1, backgroundColor: colors.background.screen },
    content: { ...column, paddingBottom: Spacing.xl },
    title: {
      padding: 15,
      color: colors.text.secondary,
      backgroundColor: colors.background.screen,
      fontSize: 16,
    },
    footer: { padding: 15, color: colors.text.secondary, fontSize: 16 },
  });
