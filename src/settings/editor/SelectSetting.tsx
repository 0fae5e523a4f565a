import { StyleSheet, View } from 'react-native';
import { NewNavBar } from '@/components/common/NewNavBar';
import { StringConstants } from '@/constants/strings';
import { showToast } from '@/utils/common';
import { useProfileEditing } from '../editing';
import { settingItem } from '../sections/index';
import { SettingEditor, isComplete } from './SettingEditor';
import type { SettingScreenProps } from './routes';

/** Edits one row of a profile. What is chosen counts at once; there is nothing to save. */
export function SelectSetting({ navigation, route }: SettingScreenProps) {
  const editing = useProfileEditing();
  const item = settingItem(route.params.setting);
  if (!item) return null;
  const leave = () => {
    if (isComplete(item, editing.datamap)) navigation.goBack();
    else showToast(StringConstants.Errors.InvalidDeviceName);
  };
  return (
    <View style={styles.screen}>
      <NewNavBar Title={item.displayTitle} backOption={leave} />
      <SettingEditor item={item} editing={editing} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
