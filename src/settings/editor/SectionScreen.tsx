/*
 * Makes whole screens out of single sections, for settings that have further settings of their
 * own. Each screen edits the profile of the flow directly, and a row that needs an editor opens it
 * within the same flow.
 */
import { StyleSheet, View } from 'react-native';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { StringConstants } from '@/constants/strings';
import type { SettingScreenProps } from '@/routes/settings';
import { useProfileEditing } from '../editing';
import type { SettingsSection } from '../sectionLayout';
import { CoolingBoostModeSection, QuietModeSection } from '../sections/heatPump';
import { SettingsList } from '../SettingsList';
import { openEditor } from './openEditor';

const { SystemProfileSettings } = StringConstants;

/** A screen for settings that belong to one row of another. */
const sectionScreen = (title: string, section: SettingsSection) => {
  // Made once for each screen, outside the component: a new array on each drawing would make the
  // list lay out its lines again.
  const sections = [section];
  return function SectionScreen({ navigation, route }: SettingScreenProps) {
    const editing = useProfileEditing();
    return (
      <View style={styles.screen}>
        <NewNavBar Title={title} navigation={navigation} />
        <SettingsList
          sections={sections}
          editing={editing}
          onOpen={(item) => openEditor(navigation, route.params.flow, item)}
        />
      </View>
    );
  };
};

export const CoolingBoostMode = sectionScreen(
  SystemProfileSettings.CoolingBoostMode,
  CoolingBoostModeSection,
);
export const QuietMode = sectionScreen(SystemProfileSettings.QuietMode, QuietModeSection);

/**
 * May stand below the screens, as they read it only when they are drawn.
 */
const styles = StyleSheet.create({ screen: { flex: 1 } });
