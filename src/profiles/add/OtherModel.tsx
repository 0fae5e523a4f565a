/*
 * A form for a model missing from the list: a typed model number and one kind of unit. Both are
 * needed before Select is enabled. The result has the same shape as a listed choice, so the
 * receiver of `onSelect` needs no special case, but its ids come from the kind of unit and do not
 * identify the model.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { ScreenFoot } from '@/components/common/buttons/ScreenFoot';
import { FormScrollView } from '@/components/common/fields/FormScrollView';
import { TextField } from '@/components/common/fields/TextField';
import { column, Spacing } from '@/components/common/layout';
import { ListRow } from '@/components/common/lists/ListRow';
import { useSheetBackAction } from '@/components/common/navigation/useBackAction';
import { askBeforeLoss } from '@/components/common/sheets/askBeforeLoss';
import { Text } from '@/components/common/Text';
import { StringConstants } from '@/constants/strings';
import type { ModelSelection } from '@/routes/profiles';
import { UPPERCASE_AND_DIGITS } from '@/utils/validation';
import { getEquipmentUnitTypes, type EquipmentSide } from './unitTypes';

const { Alert, TextInputPlaceholders, Tools } = StringConstants;

interface OtherModelProps {
  side: EquipmentSide;
  /**
   * The typed text becomes both the title and the model number. For example, 'ABC12' as a heat
   * pump gives model and subModel the id '1' and the name 'heat pump'.
   */
  onSelect: (selection: ModelSelection) => void;
  /**
   * Returns to the list of families, where the earlier selection is still held; what was typed
   * here is dropped.
   */
  onBack: () => void;
}

/** Takes a model that is not listed, with the kind of unit that it is. */
export function OtherModel({ side, onSelect, onBack }: OtherModelProps) {
  const [model, setModel] = useState('');
  const [unit, setUnit] = useState<ReturnType<typeof getEquipmentUnitTypes>[number]>();
  // Only typed text counts as something to lose; a kind of unit that was merely selected does not.
  useSheetBackAction(true, onBack, () => askBeforeLoss(model !== '', onBack));

  const type = (text: string) => {
    // Separators are removed before the check, so a number copied as 'AB C_12' is accepted as
    // 'ABC12'.
    const typed = text.replace(/[\s_]/g, '');
    // Text that fails is ignored as a whole. The field is controlled by `model`, so it goes on
    // showing the last accepted value.
    if (UPPERCASE_AND_DIGITS.test(typed)) setModel(typed);
  };
  return (
    <View style={styles.form}>
      <FormScrollView contentContainerStyle={styles.content}>
        <View style={styles.model}>
          <Text accessibilityRole="header" style={styles.heading}>
            {Tools.SelectEquipment.OtherOption}
          </Text>
          <TextField
            placeholder={TextInputPlaceholders.EnterModel}
            value={model}
            onChangeText={type}
            autoCapitalize="characters"
            maxLength={64}
          />
          <Text accessibilityRole="header" style={styles.heading}>
            {Tools.SelectEquipment.SelectUnitType}
          </Text>
        </View>
        {getEquipmentUnitTypes(side).map((option) => (
          <ListRow
            key={option.id}
            title={option.name}
            selected={option.id === unit?.id}
            onPress={() => setUnit(option)}
          />
        ))}
      </FormScrollView>
      <ScreenFoot>
        <ButtonCTA
          text={Alert.ButtonTitle.Select}
          disabled={!model || !unit}
          onPress={() =>
            unit &&
            onSelect({
              model: { ...unit, title: model },
              subModel: { id: unit.id, name: unit.name, model_number: model },
            })
          }
        />
      </ScreenFoot>
    </View>
  );
}

/**
 * The content has no side padding of its own, which leaves the rows their full width; the block
 * with the headings and the field brings its own 15.
 */
const styles = StyleSheet.create({
  form: { flex: 1 },
  content: { paddingHorizontal: 0 },
  model: { ...column, gap: Spacing.m, paddingHorizontal: 15, paddingBottom: Spacing.s },
  heading: { fontWeight: 'bold' },
});
