/*
 * Puts together the editor of one settings row from what its item declares. A switch may stand
 * above the choices and hide them while it is off. A single value shows its options directly,
 * while several values become rows that each open a list in a sheet. Everything is read from the
 * datamap in `editing` and written through its `apply`, so the parts stay in step without copies
 * of their own.
 */
import { useState, type ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/common/buttons/Touchable';
import { TextField } from '@/components/common/fields/TextField';
import { column, Spacing } from '@/components/common/layout';
import { BottomSheet } from '@/components/common/sheets/BottomSheet';
import { Text } from '@/components/common/Text';
import { wp } from '@/constants/sizes';
import { StringConstants } from '@/constants/strings';
import type { Datamap } from '@/datamap';
import { useThemeAwareObject, type Theme } from '@/theme';
import type { SettingsEditing } from '../editing';
import { resolve, valuesOf, type SettingItem, type SettingValue } from '../items';
import { valueText } from '../shownValue';
import { TextChevronCard } from '../TextChevronCard';
import { OptionsList } from './OptionsList';

interface SettingEditorProps {
  item: SettingItem;
  editing: SettingsEditing;
}

/** Everything that is chosen for one row: its switch, its choices, and what explains them. */
export function SettingEditor({ item, editing }: SettingEditorProps) {
  const { datamap, apply } = editing;
  const { enabling, typed } = item;
  // Only a switch with an `offText` hides the choices. Without one, they stay open even while the
  // switch is off.
  const isOff = enabling?.offText !== undefined && !enabling.switch.get(datamap);
  // Belongs to both layouts below, and is the whole editor while the setting is off.
  const header = (
    <>
      {enabling && (
        <TextChevronCard
          fieldName={enabling.label}
          switchRequired
          isEnabled={enabling.switch.get(datamap)}
          onValueChange={() => apply((now) => enabling.switch.set(now, !enabling.switch.get(now)))}
        />
      )}
      {!isOff && <Explanation text={resolve(item.header, datamap)} />}
    </>
  );
  if (isOff) return header;

  const footer = <Explanation text={resolve(item.footer, datamap)} />;
  const values = valuesOf(item, datamap);
  const [only] = values;
  // An item without values comes here, too: it shows its header and footer with no rows between.
  if (!only || values.length > 1) return <ValueLists {...{ item, editing, values, header, footer }} />;

  // True while the option that asks for a name is the stored one. The name field then takes the
  // place of the footer, and goes again when another option is chosen.
  const takesName = typed && only.setting.get(datamap) === typed.choice;
  return (
    <OptionsList
      setting={only.setting}
      editing={editing}
      header={header}
      footer={takesName ? <TypedName name={typed.name} editing={editing} /> : footer}
    />
  );
}

/** Whether the editor may be left: a setting that takes a typed name needs one. */
export const isComplete = ({ typed, values }: SettingItem, datamap: Datamap): boolean =>
  !typed || values[0]?.setting.get(datamap) !== typed.choice || Boolean(typed.name.get(datamap)?.trim());

/**
 * Draws nothing for a missing or empty text, so its padding leaves no gap.
 */
function Explanation({ text }: { text?: string }) {
  const styles = useThemeAwareObject(createStyles);
  return text ? <Text style={styles.explanation}>{text}</Text> : null;
}

interface TypedNameProps {
  /**
   * Taken from the item's own type, so that it follows any change there. `NonNullable` is needed
   * because `typed` is optional.
   */
  name: NonNullable<SettingItem['typed']>['name'];
  editing: SettingsEditing;
}

/**
 * The text shown is the stored one, with an empty field while there is none. An empty name can
 * thus be stored for a while; `isComplete` is what tells that it won't do.
 */
function TypedName({ name, editing: { datamap, apply } }: TypedNameProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.name}>
      <Text>{StringConstants.Tools.ProfileSettings.OtherName}</Text>
      {/* Each letter is kept at once: the screen may be left without another touch. */}
      <TextField
        placeholder={StringConstants.TextInputPlaceholders.Name}
        value={name.get(datamap) ?? ''}
        maxLength={name.longest}
        onChangeText={(text) => apply((now) => name.set(now, text))}
      />
    </View>
  );
}

interface ValueListsProps extends SettingEditorProps {
  values: readonly SettingValue[];
  header: ReactElement;
  footer: ReactElement;
}

/** Values that are chosen together: each opens its own list. Choosing one may move another. */
function ValueLists({ item, editing, values, header, footer }: ValueListsProps) {
  const styles = useThemeAwareObject(createStyles);
  // The value whose list is open, or undefined while the sheet is closed. Choosing an option
  // leaves it as it is, so the sheet stays open until it is closed by hand.
  const [opened, setOpened] = useState<SettingValue>();
  // The row texts and the open list both read this datamap, so a value that moves along with
  // another shows its new text at once.
  const { datamap } = editing;
  return (
    <ScrollView style={styles.fill} contentContainerStyle={styles.column}>
      {header}
      {values.map((value) => (
        <Touchable key={value.title} onPress={() => setOpened(value)}>
          <TextChevronCard
            fieldName={value.title}
            selectedOption={valueText(item, value, datamap)}
            chevronRequired
          />
        </Touchable>
      ))}
      {footer}
      <BottomSheet visible={opened !== undefined} title={opened?.title} onClose={() => setOpened(undefined)}>
        {opened && <OptionsList setting={opened.setting} editing={editing} />}
      </BottomSheet>
    </ScrollView>
  );
}

/**
 * `fill` gives the scrolling area the height of its parent, while `column` is set on the content
 * inside it.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    fill: { flex: 1, backgroundColor: colors.background.screen },
    column,
    explanation: { fontSize: 16, paddingHorizontal: wp(15), paddingVertical: wp(10) },
    name: { gap: Spacing.s, padding: wp(15) },
  });
