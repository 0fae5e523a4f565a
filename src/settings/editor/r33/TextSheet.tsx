import { useState } from 'react';
import { Keyboard, StyleSheet, type KeyboardTypeOptions } from 'react-native';
import { FormScrollView } from '@/components/common/fields/FormScrollView';
import { PhoneField } from '@/components/common/fields/PhoneField';
import { TextField } from '@/components/common/fields/TextField';
import { askBeforeLoss } from '@/components/common/sheets/askBeforeLoss';
import { ModalComponent } from '@/components/common/sheets/ModalComponent';
import { Text } from '@/components/common/Text';
import { hp } from '@/constants/sizes';
import { StringConstants } from '@/constants/strings';
import type { Datamap } from '@/datamap';
import { Thermostat } from '@/datamap/accessors';
import { useThemeAwareObject, type Theme } from '@/theme';
import { showToast } from '@/utils/common';
import type { SettingItem } from '../../items';

const { NavigationBarTitle, NavigationTitle } = StringConstants;
const { DealerInfo } = Thermostat;

/** A text that may be longer than this has a field of several lines. */
const LONGEST_LINE = 50;

/** The toast rises once the keyboard has left its place. */
const TOAST_DELAY_MS = 100;

const keyboards = new Map<unknown, KeyboardTypeOptions>([
  [DealerInfo.Email, 'email-address'],
  [DealerInfo.Website, 'url'],
]);

interface TextSheetProps {
  visible: boolean;
  item: SettingItem;
  datamap: Datamap;
  onBack: () => void;
  onSave: (text: string) => void;
}

/** Takes the text of a row once it passes the row's check. */
export function TextSheet({ visible, item, datamap, onBack, onSave }: TextSheetProps) {
  const styles = useThemeAwareObject(createStyles);
  const setting = item.values[0]?.setting;
  const [stored] = useState(() => String(setting?.get(datamap) ?? ''));
  const [text, setText] = useState(stored);
  const save = () => {
    const fault = item.check?.(text);
    if (fault === undefined) return onSave(text);
    Keyboard.dismiss();
    showToast(fault, TOAST_DELAY_MS);
  };
  const { charLength } = item;
  const placeholder = `Enter ${item.title}`;
  const isLong = charLength !== undefined && charLength > LONGEST_LINE;
  return (
    <ModalComponent
      visibility={visible}
      title={NavigationTitle.Settings}
      backAction={onBack}
      backKeyAction={() => askBeforeLoss(text !== stored, onBack)}
      nextAction={save}
      nextActionText={NavigationBarTitle.Save}
    >
      <FormScrollView>
        {setting === DealerInfo.Phone ? (
          <PhoneField
            autoFocus
            caption={item.displayTitle}
            placeholder={placeholder}
            value={text}
            onChangeText={setText}
          />
        ) : (
          <TextField
            autoFocus
            caption={item.displayTitle}
            placeholder={placeholder}
            value={text}
            onChangeText={setText}
            keyboardType={keyboards.get(setting)}
            enablesReturnKeyAutomatically
            maxLength={charLength ?? setting?.longest}
            multiline={isLong}
            style={isLong && styles.long}
          />
        )}
        {charLength !== undefined && <Text style={styles.counter}>{`${text.length} / ${charLength}`}</Text>}
      </FormScrollView>
    </ModalComponent>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    long: { height: hp(200), textAlignVertical: 'top' },
    counter: { color: colors.text.secondary, textAlign: 'right' },
  });
