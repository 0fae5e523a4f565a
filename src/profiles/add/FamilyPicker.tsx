/*
 * Shows the families of one side as a searchable list and reports the pick through `onSelect`.
 * Search text and opened family go through `familyLines`, which returns the flat rows that
 * `renderLine` draws. Without `asksModel` a press on a family selects it; with it, a press only
 * unfolds the family and the selection is made on a model row. The footer row then also leads to
 * `OtherModel`, which reports through the same callback. Nothing is reported before Select is
 * pressed.
 */
import { useMemo, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { ScreenFoot } from '@/components/common/buttons/ScreenFoot';
import { SearchField } from '@/components/common/fields/SearchField';
import { Icon } from '@/components/common/Icon';
import { column, Spacing } from '@/components/common/layout';
import { ListRow } from '@/components/common/lists/ListRow';
import { LongList } from '@/components/common/lists/LongList';
import { Text } from '@/components/common/Text';
import { EmptyState } from '@/components/common/waiting/ContentState';
import { StringConstants } from '@/constants/strings';
import type { FamilyOption, ModelSelection } from '@/routes/profiles';
import { useThemeAwareObject, type Theme } from '@/theme';
import type { ModelMember } from '../offline/tables';
import { familyLines, type FamilyLine } from './familyLines';
import { OtherModel } from './OtherModel';
import type { EquipmentSide } from './unitTypes';

interface FamilyPickerProps {
  side: EquipmentSide;
  families: readonly FamilyOption[];
  /** What was chosen before. */
  chosen?: ModelSelection;
  /** The installed model is wanted too; one that is not listed may be typed. */
  asksModel: boolean;
  /**
   * `subModel` is undefined when only a family was picked.
   */
  onSelect: (selection: ModelSelection) => void;
}

/** Picks an equipment family, and the model of it where the flow needs one. */
export function FamilyPicker({ side, families, chosen, asksModel, onSelect }: FamilyPickerProps) {
  const styles = useThemeAwareObject(createStyles);
  const [search, setSearch] = useState('');
  // Looked up by id in the given list, so an earlier choice that is not among these families
  // starts as no selection.
  const [family, setFamily] = useState(() => families.find(({ id }) => id === chosen?.model.id));
  // Relies on `family` from the line above, so a model is restored only together with its own
  // family.
  const [member, setMember] = useState<ModelMember | undefined>(() =>
    family?.data.find(({ id }) => id === chosen?.subModel?.id),
  );
  // Starts with the family chosen before, so that its selected model is in view at once. What is
  // opened and what is selected are separate from here on.
  const [openedId, setOpenedId] = useState(family?.id);
  const [isOther, setOther] = useState(false);
  const lines = useMemo(
    () => familyLines(families, search, asksModel ? openedId : undefined),
    [families, search, asksModel, openedId],
  );
  // Has to stay below the hooks, which must run in the same order on each render. The picker
  // itself stays mounted, so search and selection are still there after going back.
  if (isOther) return <OtherModel side={side} onSelect={onSelect} onBack={() => setOther(false)} />;

  const press = (pressed: FamilyOption) => {
    Keyboard.dismiss();
    // Pressing the opened family folds it, pressing another moves the opening there. `family` and
    // `member` are left alone, so looking around doesn't lose the chosen model.
    if (asksModel) return setOpenedId(pressed.id === openedId ? undefined : pressed.id);
    setFamily(pressed);
  };
  const renderLine = (line: FamilyLine) => {
    if (line.kind === 'heading') {
      return (
        <Text accessibilityRole="header" style={styles.heading}>
          {line.text.toLowerCase()}:
        </Text>
      );
    }
    const pressed = line.family;
    if (line.kind === 'member') {
      return (
        <ListRow
          title={line.member.model_number}
          leading={<View style={styles.indent} />}
          selected={line.member.id === member?.id}
          onPress={() => {
            // Both are set together, since Select reports them as a pair and the model must belong
            // to the family.
            setFamily(pressed);
            setMember(line.member);
          }}
        />
      );
    }
    if (!asksModel) {
      return (
        <ListRow title={pressed.title} selected={pressed.id === family?.id} onPress={() => press(pressed)} />
      );
    }
    const sign = pressed.id === openedId ? 'chevron-thin-up' : 'chevron-thin-down';
    return (
      <ListRow
        title={pressed.title}
        trailing={<Icon name={sign} size={20} color={styles.chevron.color} />}
        onPress={() => press(pressed)}
      />
    );
  };

  // The selection counts even when the search or a folded family hides its row. The check also
  // narrows `family` to a defined value for the Select button.
  const isComplete = family && (!asksModel || member);
  return (
    <View style={styles.picker}>
      <View style={column}>
        <SearchField value={search} onChangeText={setSearch} />
      </View>
      <LongList
        search={search}
        data={lines}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) => renderLine(item)}
        ListEmptyComponent={
          <EmptyState
            text={search ? `No model matches "${search}".` : 'There is no equipment to choose from.'}
          />
        }
        ListFooterComponent={
          asksModel ? (
            <ListRow
              title={StringConstants.Tools.SelectEquipment.OtherOption}
              opens
              onPress={() => setOther(true)}
            />
          ) : null
        }
        keyboardShouldPersistTaps="handled"
        style={styles.list}
      />
      {isComplete && (
        <ScreenFoot>
          <ButtonCTA
            text={StringConstants.Alert.ButtonTitle.Select}
            onPress={() => onSelect({ model: family, subModel: member })}
          />
        </ScreenFoot>
      )}
    </View>
  );
}

/**
 * `chevron` is not applied as a style; its color is read from here for the icon, which keeps it in
 * step with the theme.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    picker: { flex: 1 },
    list: { flex: 1 },
    heading: {
      ...column,
      paddingHorizontal: 15,
      paddingTop: Spacing.l,
      paddingBottom: Spacing.s,
      color: colors.text.title,
      fontWeight: 'bold',
    },
    indent: { width: Spacing.s },
    chevron: { color: colors.text.pressable },
  });
