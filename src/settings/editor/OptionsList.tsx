import { memo, useState, type ReactElement } from 'react';
import { Dimensions, FlatList, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/common/buttons/Touchable';
import { Icon } from '@/components/common/Icon';
import { column, Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import type { Setting } from '@/datamap/accessors';
import { useThemeAwareObject, type Theme } from '@/theme';
import type { SettingsEditing } from '../editing';

interface OptionRowProps {
  text: string;
  description?: string;
  isCurrent: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function OptionRow({ text, description, isCurrent, disabled = false, onPress }: OptionRowProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="radio"
      accessibilityLabel={description ? `${text}. ${description}` : text}
      aria-checked={isCurrent}
      style={styles.option}
    >
      <View style={styles.texts}>
        <Text style={[styles.text, disabled && styles.disabled]}>{text}</Text>
        {description && <Text style={[styles.description, disabled && styles.disabled]}>{description}</Text>}
      </View>
      {isCurrent && <Icon name="check" size={20} color={styles.tick.color} />}
    </Touchable>
  );
}

interface SettingOptionProps {
  setting: Setting<unknown>;
  option: unknown;
  editing: SettingsEditing;
}

/** One choice of a setting, with a tick while it is the current one. A press chooses it. */
export function SettingOption({ setting, option, editing: { datamap, apply } }: SettingOptionProps) {
  const current = setting.get(datamap);
  const text = setting.format(datamap, option);
  return (
    <StableOption
      setting={setting}
      option={option}
      apply={apply}
      text={text}
      description={setting.description?.(datamap, option)}
      // A stored value may lie beside its option and still read the same.
      isCurrent={current !== undefined && text === setting.format(datamap, current)}
      disabled={setting.disabled?.(datamap, option)}
    />
  );
}

type StableOptionProps = Omit<SettingOptionProps, 'editing'> &
  Omit<OptionRowProps, 'onPress'> &
  Pick<SettingsEditing, 'apply'>;

/** Of a choice, and of a list that grows while it is scrolled, only the rows that change are drawn again. */
const StableOption = memo(function StableOption({ setting, option, apply, ...row }: StableOptionProps) {
  return <OptionRow {...row} onPress={() => apply((datamap) => setting.set(datamap, option))} />;
});

const OPTION_HEIGHT = 50;

const layoutOf = (_options: unknown, index: number) => ({
  length: OPTION_HEIGHT,
  offset: OPTION_HEIGHT * index,
  index,
});

/** A long list opens on the current choice, with so many others above it. */
const ROWS_ABOVE = 3;

interface OptionsListProps {
  setting: Setting<unknown>;
  editing: SettingsEditing;
  /** Stands above the options. A long list scrolls below it, a short one with it. */
  header?: ReactElement | null;
  /** Stands below the options and scrolls with them. */
  footer?: ReactElement | null;
}

/** The choices of one value. */
export function OptionsList({ setting, editing, header, footer }: OptionsListProps) {
  const styles = useThemeAwareObject(createStyles);
  const options = setting.options(editing.datamap);
  // Options with descriptions are few, and of different heights.
  const isLong = !setting.description && options.length * OPTION_HEIGHT > Dimensions.get('window').height;
  const [opensAt] = useState(() =>
    // A list that can't be scrolled would never draw the options above.
    isLong ? Math.max(0, options.indexOf(setting.get(editing.datamap)) - ROWS_ABOVE) : 0,
  );
  const list = (
    <FlatList
      data={options}
      {...(opensAt > 0 && { getItemLayout: layoutOf, initialScrollIndex: opensAt })}
      extraData={editing}
      keyExtractor={String}
      renderItem={({ item: option }) => <SettingOption setting={setting} option={option} editing={editing} />}
      ListHeaderComponent={isLong ? null : header}
      ListFooterComponent={footer}
      initialNumToRender={14}
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
  if (!isLong || !header) return list;
  return (
    <View style={styles.list}>
      <View style={column}>{header}</View>
      {list}
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    // Not `flex: 1`: a phone would give it no height in a sheet that is as high as its content.
    list: { flexGrow: 1, flexShrink: 1, backgroundColor: colors.background.screen },
    content: { ...column, paddingBottom: Spacing.xl },
    option: {
      minHeight: OPTION_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.m,
      paddingHorizontal: 15,
      paddingVertical: Spacing.s,
      backgroundColor: colors.background.primary,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.stroke.divider,
    },
    texts: { flex: 1 },
    text: { fontSize: 16 },
    description: { color: colors.text.secondary, fontSize: 15 },
    disabled: { color: colors.disabled.text },
    tick: { color: colors.icon.dark },
  });
