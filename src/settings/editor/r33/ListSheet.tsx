/*
 * Shows the editor of one row in a sheet with Back and Save. The sheet keeps no choice itself: the
 * editors inside work on the editing it is given, and its owner decides through onBack and onSave
 * what becomes of them. Rows of the type SectionList get two lists, all others the general
 * SettingEditor.
 */
import { StyleSheet, View } from 'react-native';
import { READABLE_WIDTH } from '@/components/common/layout';
import { ModalComponent } from '@/components/common/sheets/ModalComponent';
import { Text } from '@/components/common/Text';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';
import { showToast } from '@/utils/common';
import type { SettingsEditing } from '../../editing';
import { SelectSettingsViewType, type SettingItem } from '../../items';
import { SettingEditor, isComplete } from '../SettingEditor';
import { PairOfLists } from './PairOfLists';

const { Errors, NavigationBarTitle, NavigationTitle } = StringConstants;

interface ListSheetProps {
  visible: boolean;
  item: SettingItem;
  /**
   * Save judges the datamap of this editing, so it must be the same one that the editors below
   * change.
   */
  editing: SettingsEditing;
  onBack: () => void;
  onSave: () => void;
}

/** Chooses the value or the two values of a row. */
export function ListSheet({ visible, item, editing, onBack, onSave }: ListSheetProps) {
  const styles = useThemeAwareObject(createStyles);
  // An incomplete row is answered with a toast and onSave is not called, so the owner does not
  // hear of the attempt and the entry can be corrected.
  const save = () => {
    if (isComplete(item, editing.datamap)) onSave();
    else showToast(Errors.InvalidDeviceName);
  };
  return (
    <ModalComponent
      visibility={visible}
      title={NavigationTitle.Settings}
      backAction={onBack}
      nextAction={save}
      nextActionText={NavigationBarTitle.Save}
    >
      <View style={styles.body}>
        {item.displayTitle !== '' && (
          <Text accessibilityRole="header" style={styles.heading}>
            {item.displayTitle}
          </Text>
        )}
        {item.modalType === SelectSettingsViewType.SectionList ? (
          <PairOfLists item={item} editing={editing} />
        ) : (
          <SettingEditor item={item} editing={editing} />
        )}
      </View>
    </ModalComponent>
  );
}

/**
 * Full width up to the readable maximum and centred, so the heading does not stretch across a wide
 * screen.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    body: { flex: 1, backgroundColor: colors.background.screen },
    heading: {
      width: '100%',
      maxWidth: READABLE_WIDTH,
      alignSelf: 'center',
      padding: 15,
      color: colors.text.title,
      fontSize: 17,
      fontWeight: 'bold',
    },
  });
