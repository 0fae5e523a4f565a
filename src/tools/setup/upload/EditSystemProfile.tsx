import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertType, type AlertData } from '@/components/common/alerts/types';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { askBeforeLoss } from '@/components/common/sheets/askBeforeLoss';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { PartialDatamap } from '@/datamap';
import { parseSettings } from '@/profiles/profileChanges';
import type { SetupScreenProps } from '@/routes/thermostatSetup';
import { R33ProfileSettings } from '@/settings/editor/r33/R33ProfileSettings';
import { SetupAlert } from '../SetupAlert';
import type { EditSystemProfileParams } from './routes';
import { useProfileUpload } from './useProfileUpload';

const { Loader, Screen, Tools } = StringConstants;

/** Shows a profile's settings, takes changes for this one thermostat, and sends them. */
export function EditSystemProfile({
  navigation,
  route: { params },
}: SetupScreenProps<EditSystemProfileParams>) {
  const { systemProfileData: profile } = params;
  /** What the editor reported last. */
  const changed = useRef<PartialDatamap>(undefined);
  const hasUnsent = useRef(false);
  const { accessPoint, isSending, outcome, upload, closeOutcome } = useProfileUpload(
    params,
    params.accessPoint,
  );
  const accept = ({ alertType }: AlertData) => {
    if (alertType !== AlertType.systemProfileUpload) return;
    hasUnsent.current = false;
    navigation.navigate(Routes.ThermostatSetup.ProfileUploadComplete, { accessPoint });
  };
  const leave = () => {
    // What is being sent arrives all the same, so its outcome has to be told.
    if (isSending) return;
    if (!outcome) return askBeforeLoss(hasUnsent.current, navigation.goBack);
    closeOutcome();
    accept(outcome);
  };
  useBackAction(leave);

  return (
    <View style={styles.screen}>
      <NewNavBar Title={Screen.ApplySystemProfile} backOption={leave} />
      <View style={styles.screen}>
        <R33ProfileSettings
          inModal
          editingProfile
          selectedProfile={profile}
          buttonText={Tools.SetupThermostat.SystemProfile.SendToThermostat}
          onSelect={(settings) => {
            changed.current = settings;
            hasUnsent.current = true;
          }}
          onCtaButtonPress={() => void upload(changed.current ?? parseSettings(profile.settings))}
        />
        <LoadingComponent spinner={isSending} loadingText={Loader.UpdateThermostat} />
      </View>
      <SetupAlert
        alert={outcome}
        smallAlert={outcome?.alertType === AlertType.systemProfileUpload}
        onClose={closeOutcome}
        onAccept={accept}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
