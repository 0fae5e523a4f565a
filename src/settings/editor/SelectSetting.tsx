/*
 * Hosts the editor of one setting under a title bar and decides whether the screen may be left.
 * Since changes are stored as they are made, leaving only checks that a typed name isn't missing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AboveKeyboard } from '@/components/common/fields/AboveKeyboard';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { ErrorBoundary } from '@/components/common/waiting/ErrorBoundary';
import { StringConstants } from '@/constants/strings';
import type { SettingScreenProps } from '@/routes/settings';
import { showToast } from '@/utils/common';
import { useProfileEditing } from '../editing';
import { settingItem } from '../sections';
import { SettingEditor, isComplete } from './SettingEditor';

/** Edits one row of a profile. What is chosen counts at once; there is nothing to save. */
export function SelectSetting({ navigation, route }: SettingScreenProps) {
  const editing = useProfileEditing();
  // State that is never set: it keeps the datamap of the first drawing for comparison.
  const [atFirst] = useState(editing.datamap);
  const item = settingItem(route.params.setting);
  const leave = () => {
    // Compares identity, not content. A name that was missing before the screen opened doesn't
    // hold back someone who changed nothing.
    const isUntouched = editing.datamap === atFirst;
    if (!item || isUntouched || isComplete(item, editing.datamap)) navigation.goBack();
    else showToast(StringConstants.Errors.InvalidDeviceName);
  };
  // Only settings with a typed name pass a handler. The hook must run before the return below,
  // hence the `?.`.
  useBackAction(item?.typed && leave);
  if (!item) return null;
  return (
    <View style={styles.screen}>
      <NewNavBar Title={item.displayTitle} backOption={leave} />
      <ErrorBoundary>
        <AboveKeyboard style={styles.screen}>
          <SettingEditor item={item} editing={editing} />
        </AboveKeyboard>
      </ErrorBoundary>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
