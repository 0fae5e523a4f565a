/*
 * Draws one settings row in two steps. The outer component reads the datamap and boils it down to
 * a value and two flags; the memoized inner one draws a switch, a tick or a text from them and
 * reports presses with the item.
 */
import { memo } from 'react';
import { Touchable } from '@/components/common/buttons/Touchable';
import type { SettingsEditing } from './editing';
import { SelectSettingsViewType, type SettingItem } from './items';
import { isOn, shownValue } from './shownValue';
import { TextChevronCard } from './TextChevronCard';

interface SettingsRowViewProps {
  item: SettingItem;
  editing: SettingsEditing;
  onPress: (item: SettingItem) => void;
}

/** One row of a settings screen. Of a change, only the rows whose value it touches are drawn again. */
export function SettingsRowView({ item, editing, onPress }: SettingsRowViewProps) {
  const { datamap, place } = editing;
  const { Toggle, Select } = SelectSettingsViewType;
  // Switches and choices carry a boolean, other rows the text of their value.
  const hasState = item.modalType === Toggle || item.modalType === Select;
  return (
    <Row
      item={item}
      value={hasState ? isOn(item, datamap) : shownValue(item, datamap)}
      clickable={item.clickable(datamap)}
      locked={item.locked(datamap, place)}
      onPress={onPress}
    />
  );
}

/**
 * `editing` is left out on purpose: it is a new object after each change of the datamap and would
 * make the memo useless.
 */
interface RowProps extends Omit<SettingsRowViewProps, 'editing'> {
  value: string | boolean;
  clickable: boolean;
  locked: boolean;
}

const Row = memo(function Row({ item, value, clickable, locked, onPress }: RowProps) {
  const { title, modalType } = item;
  // A switch takes its own presses, so it returns before `clickable` is looked at. `locked`
  // matters to this kind of row alone.
  if (modalType === SelectSettingsViewType.Toggle) {
    return (
      <TextChevronCard
        fieldName={title}
        switchRequired
        isEnabled={value === true}
        locked={locked}
        onValueChange={() => onPress(item)}
      />
    );
  }
  const isChoice = modalType === SelectSettingsViewType.Select;
  const card = isChoice ? (
    <TextChevronCard fieldName={title} selectRequired isEnabled={value === true} />
  ) : (
    <TextChevronCard fieldName={title} selectedOption={String(value)} chevronRequired={clickable} />
  );
  // Without the wrapper the card has neither a press nor a role.
  if (!clickable) return card;
  return (
    <Touchable
      onPress={() => onPress(item)}
      accessibilityRole={isChoice ? 'radio' : 'button'}
      aria-checked={isChoice ? value === true : undefined}
    >
      {card}
    </Touchable>
  );
});
