import { useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { localNetworkPermissionDeniedAlertData } from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { useIsShown } from '@/components/common/navigation/useIsShown';
import { Text } from '@/components/common/Text';
import { EmptyState, ErrorState } from '@/components/common/waiting/ContentState';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { SystemProfileCard } from '@/profiles/SystemProfileCard';
import type { ProfileUploadParams } from '@/routes/profiles';
import type { SetupScreenProps } from '@/routes/thermostatSetup';
import { CommonStyles } from '@/theme';
import { truncateText } from '@/utils/text';
import { getWifiScanResults } from '../../local/thermostat';
import { SetupAlert } from '../SetupAlert';
import { SetupPage } from '../SetupPage';
import { offeredProfiles, type OfferedProfile } from './offeredProfiles';
import type { EditSystemProfileParams } from './routes';

const Texts = StringConstants.Tools.SetupThermostat.SystemProfile;
const MIN_TEXT_TRUNCATE_LIMIT = 15;

/** Offers the profiles that fit the equipment on site. */
export function UploadSystemProfile({
  navigation,
  route: { params },
}: SetupScreenProps<ProfileUploadParams>) {
  const [profiles, setProfiles] = useState<OfferedProfile[] | 'awaited' | 'failed'>('awaited');
  const [alert, setAlert] = useState<AlertData>();
  const isShown = useIsShown();

  useEffect(() => {
    // The list is of the time at which the screen opened.
    if (profiles !== 'awaited') return;
    // The database would hold up the screen.
    const timer = setTimeout(
      () => void offeredProfiles(params).then(setProfiles, () => setProfiles('failed')),
    );
    return () => clearTimeout(timer);
  }, [profiles, params]);

  useEffect(() => {
    // The first request to the thermostat makes iOS ask whether the app may reach it.
    getWifiScanResults().catch(() => {
      if (Platform.OS === 'ios' && isShown.current) setAlert(localNetworkPermissionDeniedAlertData);
    });
  }, [isShown]);

  const open = ({ id, name, description, settings, updated_at }: OfferedProfile) => {
    const choice: EditSystemProfileParams = {
      systemProfileData: { id, name, description, settings, updated_at },
      accessPoint: params.accessPoint,
      equipmentType: params.equipmentType,
      outdoorFamilyName: params.outdoorFamilyName,
      outdoorUnitSelectedModel: params.outdoorUnitSelectedModel,
      indoorFamilyName: params.indoorFamilyName,
      indoorUnitSelectedModel: params.indoorUnitSelectedModel,
      indoorSelectedUnit: params.indoorSelectedUnit,
      inModal: false,
    };
    navigation.navigate(Routes.ThermostatSetup.EditSystemProfile, choice);
  };

  const offered = Array.isArray(profiles) ? profiles : undefined;
  const families = [params.outdoorFamilyName, params.indoorFamilyName]
    .map((prefix) => truncateText(prefix, MIN_TEXT_TRUNCATE_LIMIT))
    .join(' + ');
  return (
    <SetupPage
      title={StringConstants.Screen.ApplySystemProfile}
      navigation={navigation}
      waitingFor={profiles === 'awaited' ? StringConstants.Loader.Loading : undefined}
      contentStyle={styles.content}
      alert={<SetupAlert alert={alert} onClose={() => setAlert(undefined)} />}
    >
      <View style={CommonStyles.containerPaddingHorizontal}>
        <Text accessibilityRole="header" style={CommonStyles.title}>
          {Texts.Title}
        </Text>
        <Text style={CommonStyles.description}>{Texts.BasicDescription}</Text>
      </View>
      {profiles === 'failed' && (
        <ErrorState
          text={StringConstants.Errors.FailedToFetchProfiles}
          onAction={() => setProfiles('awaited')}
        />
      )}
      {offered?.length === 0 && <EmptyState text="No profiles to show from selected equipments" />}
      <View>
        {offered?.map((profile) => (
          <SystemProfileCard
            key={profile.id}
            profile={profile}
            equipment={`Works with - ${families}`}
            onPress={open}
          />
        ))}
      </View>
    </SetupPage>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 0, paddingTop: 0 } });
