import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { SearchField } from '@/components/common/fields/SearchField';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { column, Spacing } from '@/components/common/layout';
import { ListRow } from '@/components/common/lists/ListRow';
import { LongList } from '@/components/common/lists/LongList';
import { NewModalComponent } from '@/components/common/sheets/NewModalComponent';
import { useOptionSheet } from '@/components/common/sheets/useOptionSheet';
import { Text } from '@/components/common/Text';
import { EmptyState, ErrorState, LoadingState } from '@/components/common/waiting/ContentState';
import { ErrorBoundary } from '@/components/common/waiting/ErrorBoundary';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';
import type { ToolsScreenProps } from '@/routes/tools';
import { SystemProfileApiType } from '@/tools/local/protocols';
import { getEquipmentNames } from '@/utils/records';
import type { SystemProfile } from '../offline/tables';
import { openProfileEditor } from '../openEditor';
import { getProtocolOptions, protocolNamed, protocolOption } from '../protocols';
import { SystemProfileCard } from '../SystemProfileCard';
import { matches, useProfiles } from './useProfiles';

const { Alert, NavigationTitle, Tools } = StringConstants;
const { SystemProfile: Texts } = Tools.SetupThermostat;

export function SystemProfiles(props: ToolsScreenProps<'SystemProfiles'>) {
  return (
    <ErrorBoundary>
      <Library {...props} />
    </ErrorBoundary>
  );
}

/** The organisation's profiles for one kind of equipment, on the phone and in the cloud. */
function Library({ navigation, route: { params } }: ToolsScreenProps<'SystemProfiles'>) {
  const showOptions = useOptionSheet();
  const [protocol, setProtocol] = useState(() => protocolNamed(params.protocol));
  const { loaded, state, load, remove } = useProfiles(protocol);
  const [search, setSearch] = useState('');
  const [isPulled, setPulled] = useState(false);
  const [isChoosing, setChoosing] = useState(false);
  const [details, setDetails] = useState<SystemProfile>();

  useEffect(() => {
    // A saved profile leads back to its own protocol.
    setProtocol(protocolNamed(params.protocol));
  }, [params]);

  useFocusEffect(useCallback(() => () => setSearch(''), []));

  const pull = async () => {
    setPulled(true);
    await load();
    setPulled(false);
  };

  const create = () => navigation.navigate(Routes.AddSystemProfile, { protocol: protocol.original_name });

  const edit = (profile: SystemProfile) => {
    setDetails(undefined);
    openProfileEditor(navigation, {
      id: profile.id,
      settings: profile.settings,
      equipment_models: profile.equipment_models,
      thermostat_model: profile.thermostat_model ?? undefined,
      thermostat_protocol: protocol,
      title: NavigationTitle.EditProfile,
      profileDetails: { name: profile.name, description: profile.description ?? '' },
      profile_type: profile.type,
    });
  };

  const confirmRemoval = (profile: SystemProfile) =>
    feedback.alert(`Delete Profile ${profile.name}`, 'Are you sure you want to delete this profile?', [
      { text: Alert.ButtonTitle.Cancel, style: 'cancel' },
      {
        text: 'Ok',
        onPress: () => {
          setSearch('');
          void remove(profile);
        },
      },
    ]);

  const offerActions = (profile: SystemProfile) => {
    const view = { text: 'View Profile Details', onPress: () => setDetails(profile) };
    showOptions(
      profile.type === SystemProfileApiType.default
        ? [view, { text: 'New Profile Based on Standard Settings', onPress: create }]
        : [
            view,
            { text: 'Edit Profile', onPress: () => edit(profile) },
            { text: 'Delete Profile', destructive: true, onPress: () => confirmRemoval(profile) },
          ],
      profile.name,
    );
  };

  const absence = () => {
    if (state === 'loading') return <LoadingState />;
    if (state === 'loaded') return <EmptyState text={Texts.NoProfiles} />;
    const text = 'Failed to fetch profiles, please try again.';
    return <ErrorState text={text} onAction={load} />;
  };
  const shown = search ? loaded.filter((profile) => matches(profile, search)) : loaded;
  return (
    <View style={styles.screen}>
      <NewNavBar
        Title={Tools.SystemProfiles.toLowerCase()}
        navigation={navigation}
        onPressActionIcon={create}
      />
      <View style={styles.column}>
        <SearchField value={search} onChangeText={setSearch} />
        <ListRow
          title={protocol.name || Texts.EquipmentType.EquipmentType}
          opens
          onPress={() => setChoosing(true)}
        />
      </View>
      <LongList
        search={search}
        data={shown}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <SystemProfileCard profile={item} onPressIcon={offerActions} />}
        ListEmptyComponent={absence()}
        refreshing={isPulled}
        onRefresh={search ? undefined : pull}
        style={styles.content}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={[styles.column, styles.list]}
      />
      <NewModalComponent
        visibility={isChoosing}
        title={Texts.EquipmentType.EquipmentType}
        backActionText="back"
        backAction={() => setChoosing(false)}
      >
        {getProtocolOptions().map((option) => (
          <ListRow
            key={option.id}
            title={option.name}
            selected={option.id === protocol.id}
            onPress={() => {
              setProtocol(option);
              setChoosing(false);
            }}
          />
        ))}
      </NewModalComponent>
      <NewModalComponent
        visibility={details !== undefined}
        title={Texts.ProfileDetails}
        backAction={() => setDetails(undefined)}
      >
        {details && <ProfileDetails profile={details} onEdit={() => edit(details)} />}
      </NewModalComponent>
    </View>
  );
}

function ProfileDetails({ profile, onEdit }: { profile: SystemProfile; onEdit: () => void }) {
  const { name, description, thermostat_protocol, equipment_models, type } = profile;
  return (
    <View style={[styles.column, styles.details]}>
      <Text style={styles.name}>{name}</Text>
      {Boolean(description) && <Text>{description}</Text>}
      {thermostat_protocol?.name && <Text>For {protocolOption(thermostat_protocol).name}</Text>}
      <Text>Works with - {getEquipmentNames(equipment_models)}</Text>
      {type === SystemProfileApiType.custom && (
        <ButtonCTA text={NavigationTitle.EditProfile} onPress={onEdit} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flex: 1 },
  column,
  list: { flexGrow: 1, paddingBottom: Spacing.xl },
  details: { gap: Spacing.m, padding: Spacing.l },
  name: { fontWeight: 'bold' },
});
