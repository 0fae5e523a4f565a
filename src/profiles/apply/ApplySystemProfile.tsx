/*
 * Lists the profiles that useApplicableProfiles offers and turns a pressed card into the settings
 * that the editor opens with. The hook brings the profiles, the thermostat's current values and
 * the load state; choose checks that what it needs is here, prepares the profile, writes the
 * result to the flow and then navigates with the flow's id. Local state holds just what the alerts
 * and the spinner show, so a new attempt to load starts from the hook's load. A failed preparation
 * ends in a toast and leaves the user on this screen.
 */
import type { NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/components/common/alerts/Alert';
import { failedToFetchProfilesAlertData } from '@/components/common/alerts/catalogue';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { column, Spacing } from '@/components/common/layout';
import { LongList } from '@/components/common/lists/LongList';
import { Text } from '@/components/common/Text';
import { EmptyState, ErrorState, LoadingState } from '@/components/common/waiting/ContentState';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { setCopyDatamap } from '@/datamap';
import { hand, useFlow, useFlowSelector } from '@/flow';
import type { SystemProfileEditParams } from '@/routes/profiles';
import { SystemProfileApiType } from '@/tools/local/protocols';
import { showToast } from '@/utils/common';
import { climateChanges } from '../generation/generateSystemProfile';
import { bringProfileSources, hasProfileSources, missingProfilesAlertData } from '../generation/sources';
import { startEditing } from '../openEditor';
import { SystemProfileCard } from '../SystemProfileCard';
import { CLIMATE_PROFILE, prepareProfile, type ApplicableProfile } from './applicableProfiles';
import { useApplicableProfiles } from './useApplicableProfiles';

const { Errors, Screen, TesmorInstaller, Tools } = StringConstants;
const { SystemProfile: Texts } = Tools.SetupThermostat;

interface ApplySystemProfileProps {
  navigation: NavigationProp<Record<string, object | undefined>>;
}

/** Offers the settings that can be put on the thermostat being set up. */
export function ApplySystemProfile({ navigation }: ApplySystemProfileProps) {
  const { id: flow, dispatch } = useFlow();
  // Null and an empty list differ: with null the user is offered at most the current profile, with
  // an empty list no stored profile is left out for its equipment.
  const equipmentList = useFlowSelector(({ handed }) => handed.equipment);
  const { profiles, current, state, isJob, isOnline, load } = useApplicableProfiles(equipmentList);
  // Hides the alert of a failed load once it was closed, as the state itself stays 'failed' until
  // the next attempt.
  const [dismissed, setDismissed] = useState(false);
  // Set when a card is pressed while the thermostat's values are absent. Stored profiles come from
  // the phone, so they can be on the list although the reading failed.
  const [isRefused, setRefused] = useState(false);
  // Undefined means that nothing is awaited or lacking; 'awaited' shows the spinner and 'missing'
  // the alert.
  const [sources, setSources] = useState<'awaited' | 'missing'>();

  // Without the reset, a second failure after a closed alert would raise no alert in a job.
  const retry = () => {
    setDismissed(false);
    load();
  };
  // One alert serves both a failed load and a refused press, so closing it settles both flags.
  // isRefused below is still the value of this render, so it tells which of the two was closed; a
  // mere failure is not loaded again from here.
  const closeAlert = () => {
    setDismissed(true);
    setRefused(false);
    // The thermostat may answer by now.
    if (isRefused) load();
  };

  const choose = async (profile: ApplicableProfile) => {
    // A stored profile is made ready with the thermostat's own values.
    if (!current) return setRefused(true);
    // A default profile is overlaid with the equipment and brand settings stored on the phone;
    // other types are prepared without them and skip this step.
    if (profile.type === SystemProfileApiType.default && !hasProfileSources()) {
      setSources('awaited');
      const areHere = await bringProfileSources(isOnline);
      setSources(areHere ? undefined : 'missing');
      // The fetch can take a while, and a user who has left the screen meanwhile must not be
      // pulled into the editor. The spinner is already off by then.
      if (!areHere || !navigation.isFocused()) return;
    }
    try {
      // Comes before the first dispatch: if the profile's settings are not valid JSON, this throws
      // and the flow stays as it was.
      const { settings, equipment_models } = prepareProfile(profile, equipmentList, current.datamap);
      dispatch(startEditing(settings));
      // The changes are computed from the thermostat's datamap, not from the prepared settings,
      // which already contain them. With humSP 40 on the thermostat and 33 in the zone, the copy
      // gets humSP 33.
      if (profile.id === CLIMATE_PROFILE && current.climateZone) {
        dispatch(setCopyDatamap(climateChanges(current.datamap, current.climateZone)));
      }
      // Can be absent, hence the empty strings below.
      const protocol = profile.thermostat_protocol;
      const edited: SystemProfileEditParams = {
        id: profile.id,
        settings: JSON.stringify(settings),
        equipment_models,
        thermostat_protocol: {
          ...protocol,
          id: protocol?.id ?? '',
          name: protocol?.name ?? '',
          original_name: protocol?.name ?? '',
        },
        thermostat_model: profile.thermostat_model ?? undefined,
        title: Screen.ApplySystemProfile,
        profileDetails: { name: profile.name, description: profile.description ?? '' },
        profile_type: profile.type,
      };
      // The route carries no more than the flow's id, so the edited profile has to be in the flow
      // before the navigation.
      dispatch(hand({ edited }));
      navigation.navigate(Routes.CloudCommissioningJobs.SystemProfileSetup.Settings, { flow });
    } catch {
      showToast(Errors.SomethingWentWrong);
    }
  };

  return (
    <View style={styles.screen}>
      <NewNavBar Title={Screen.ApplySystemProfile} navigation={navigation} />
      <View style={styles.screen}>
        <LongList
          data={state === 'loading' ? [] : profiles}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <SystemProfileCard profile={item} onPress={(chosen) => void choose(chosen)} />
          )}
          ListHeaderComponent={
            <View style={styles.heading}>
              <Text accessibilityRole="header" style={styles.title}>
                {Texts.Title}
              </Text>
              {state !== 'loading' && <Text>{TesmorInstaller.ApplyProfiles.SearchingDescription}</Text>}
            </View>
          }
          ListEmptyComponent={
            state === 'loading' ? (
              <LoadingState />
            ) : state === 'failed' ? (
              <ErrorState text="Failed to fetch profiles, please try again." onAction={retry} />
            ) : (
              <EmptyState text={Texts.NoProfiles} />
            )
          }
          refreshing={false}
          onRefresh={retry}
          style={styles.screen}
          contentContainerStyle={styles.content}
        />
        <LoadingComponent spinner={sources === 'awaited'} />
      </View>
      <Alert
        {...missingProfilesAlertData}
        visible={sources === 'missing'}
        onPressPositive={() => setSources(undefined)}
      />
      <Alert
        {...failedToFetchProfilesAlertData}
        smallAlert
        visible={isRefused || (isJob && state === 'failed' && !dismissed)}
        onPressPositive={closeAlert}
      />
    </View>
  );
}

/**
 * flexGrow on the content lets an empty or short list fill the height, while a long one can still
 * grow and scroll.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { ...column, flexGrow: 1, paddingBottom: Spacing.xl },
  heading: { gap: Spacing.s, padding: 15 },
  title: { fontSize: 20, fontWeight: 'bold' },
});
