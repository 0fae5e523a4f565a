import { memo } from 'react';
import { Touchable } from '@/components/common/Touchable';
import type { SettingsEditing } from './editing';
import { SelectSettingsViewType, type SettingItem } from './items';
import { isOn, shownValue } from './shownValue';
import { TextChevronCard } from './TextChevronCard';

interface SettingsRowViewProps {
  item: SettingItem;
  editing: SettingsEditing;
  onRowPress: (item: SettingItem) => void;
  onTogglePress: (item: SettingItem) => void;
}

/** One row of a settings screen. Of a change, only the rows whose value it touches are drawn again. */
export function SettingsRowView({ item, editing, onRowPress, onTogglePress }: SettingsRowViewProps) {
  const { datamap, place } = editing;
  const { Toggle, Select } = SelectSettingsViewType;
  const hasState = item.modalType === Toggle || item.modalType === Select;
  return (
    <Row
      item={item}
      value={hasState ? isOn(item, datamap) : shownValue(item, datamap)}
      clickable={item.clickable(datamap)}
      locked={item.locked(datamap, place)}
      onRowPress={onRowPress}
      onTogglePress={onTogglePress}
    />
  );
}

interface RowProps extends Omit<SettingsRowViewProps, 'editing'> {
  value: string | boolean;
  clickable: boolean;
  locked: boolean;
}

const Row = memo(function Row({ item, value, clickable, locked, onRowPress, onTogglePress }: RowProps) {
  const { title, modalType } = item;
  if (modalType === SelectSettingsViewType.Toggle) {
    return (
      <TextChevronCard
        fieldName={title}
        switchRequired
        isEnabled={value === true}
        locked={locked}
        onValueChange={() => onTogglePress(item)}
      />
    );
  }
  const isChoice = modalType === SelectSettingsViewType.Select;
  const card = isChoice ? (
    <TextChevronCard fieldName={title} selectRequired isEnabled={value === true} />
  ) : (
    <TextChevronCard fieldName={title} selectedOption={String(value)} chevronRequired={clickable} />
  );
  if (!clickable) return card;
  return (
    <Touchable
      onPress={() => onRowPress(item)}
      accessibilityRole={isChoice ? 'radio' : 'button'}
      aria-checked={isChoice ? value === true : undefined}
    >
      {card}
    </Touchable>
  );
});
