/*
 * Shows the settings of one profile as a searchable list and leads on to saving or sending them.
 * The outer component takes the profile from the flow and mounts the inner one once there is one,
 * so the inner hooks can rely on it. Rows come from the equipment models and the datamap of the
 * editing hook; a pressed row goes to openEditor together with the flow's id. Leaving and going on
 * both run through useProfileHandover, whose alert and loading text are drawn over the list.
 */
import type { NavigationProp } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/components/common/alerts/Alert';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { ScreenFoot } from '@/components/common/buttons/ScreenFoot';
import { SearchField } from '@/components/common/fields/SearchField';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { column, Spacing } from '@/components/common/layout';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { Text } from '@/components/common/Text';
import { ErrorBoundary } from '@/components/common/waiting/ErrorBoundary';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { Palette } from '@/constants/colors';
import { StringConstants } from '@/constants/strings';
import { useFlow, useFlowSelector } from '@/flow';
import type { SystemProfileEditParams } from '@/routes/profiles';
import type { SettingScreenProps } from '@/routes/settings';
import { useThemeAwareObject, type Theme } from '@/theme';
import { useProfileEditing } from '../editing';
import type { SettingItem } from '../items';
import { SettingsComponents, getHiddenSections, outdoorUnitOf } from '../sections';
import { SettingsList } from '../SettingsList';
import { openEditor } from './openEditor';
import { useProfileHandover } from './useProfileHandover';

const { ActionSheetOptionsTitle, Tools } = StringConstants;

interface SystemProfileSettingsProps {
  navigation: NavigationProp<Record<string, object | undefined>>;
}

/** The settings of a unitary profile, before it is saved or sent to a thermostat. Who opens it has put them into the flow. */
export function SystemProfileSettings(props: SystemProfileSettingsProps) {
  // While the flow holds no edited profile this is empty and nothing is drawn inside the boundary.
  const profile = useFlowSelector(({ handed }) => handed.edited);
  return <ErrorBoundary>{profile && <Settings {...props} profile={profile} />}</ErrorBoundary>;
}

function Settings({
  navigation,
  profile,
}: SystemProfileSettingsProps & { profile: SystemProfileEditParams }) {
  const styles = useThemeAwareObject(createStyles);
  const { equipment_models, title, profileDetails } = profile;
  // The target picks the foot of the screen: 'library' gets Cancel and Continue, any other target
  // a single button that sends to the thermostat. Both ways forward call the same proceed.
  const { id: flow, target } = useFlow();
  const outdoorUnit = outdoorUnitOf(equipment_models);
  const editing = useProfileEditing({ outdoorUnit });
  // Kept here because the field above writes it and the list below filters by it.
  const [search, setSearch] = useState('');
  // The spinner turns whenever loadingText is not undefined, so an empty text would still show it.
  const { alert, loadingText, leave, proceed } = useProfileHandover({
    navigation,
    profile,
    onLeft: () => setSearch(''),
  });
  // The system's way back, the arrow in the bar and Cancel share one leave, so none of them can
  // skip what the handover does on leaving.
  useBackAction(leave);

  // A choice in the zoning section must not take sections away under the finger.
  const [hidden] = useState(() => getHiddenSections(editing.datamap, equipment_models));
  // As hidden keeps its identity, typing in the search field does not build the sections again.
  const sections = useMemo(() => SettingsComponents(hidden), [hidden]);
  // The cast bridges the loosely typed navigation of this screen and the one openEditor expects.
  // The flow's id has to go along, since the editor is a separate route.
  const open = useCallback(
    (item: SettingItem) => openEditor(navigation as SettingScreenProps['navigation'], flow, item),
    [navigation, flow],
  );
  return (
    <View style={styles.screen}>
      <NewNavBar Title={title.toLowerCase()} backOption={leave} />
      <View style={styles.column}>
        <Text numberOfLines={1} style={styles.name}>
          {profileDetails.name}
        </Text>
        <SearchField value={search} onChangeText={setSearch} />
      </View>
      <SettingsList sections={sections} editing={editing} search={search} onOpen={open} />
      <ScreenFoot>
        {target !== 'library' ? (
          <ButtonCTA text={Tools.SetupThermostat.SystemProfile.SendToThermostat} onPress={proceed} />
        ) : (
          <>
            <ButtonCTA
              text={ActionSheetOptionsTitle.Cancel}
              onPress={leave}
              action="negative"
              customStyle={styles.cancel}
            />
            <ButtonCTA text={Tools.SetupThermostat.ThermostatConnect.ContinueButton} onPress={proceed} />
          </>
        )}
      </ScreenFoot>
      <LoadingComponent spinner={loadingText !== undefined} loadingText={loadingText} />
      {alert && <Alert smallAlert visible {...alert} />}
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.screen },
    column,
    name: {
      marginTop: Spacing.m,
      paddingHorizontal: 15,
      color: colors.text.title,
      fontSize: 17,
      fontWeight: 'bold',
    },
    cancel: { backgroundColor: Palette.DUSTY_GRAY },
  });
