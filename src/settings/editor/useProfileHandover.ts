import type { NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { UPDATE_THERMOSTAT_DATAMAP } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import type { AlertProps } from '@/components/common/alerts/Alert';
import {
  applyProfileBackOptionAlertData,
  editedSystemProfileUploadSuccessfulAlertData,
  failedToUploadAlertData,
  systemProfileUploadFailedAlertData,
  systemProfileUploadSuccessfulAlertData,
} from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { openDatamap, type PartialDatamap } from '@/datamap';
import { hand, useFlow } from '@/flow';
import { leaveTools } from '@/flow/leaveTools';
import { checkIfSettingsEdited, finalDatamap } from '@/profiles/profileChanges';
import { getEquipmentModelIds, renameDuplicateProfile } from '@/profiles/profileParameters';
import type { SystemProfileEditParams } from '@/routes/profiles';
import { otherNetworkAlertData } from '@/tools/local/otherNetwork';
import {
  disconnectFromThermostat,
  isOnOtherNetwork,
  setThermostatProperties,
} from '@/tools/local/thermostat';
import { showToast } from '@/utils/common';

const { Loader, NavigationTitle, ResponseStatus, Tools } = StringConstants;

interface Handover {
  navigation: NavigationProp<Record<string, object | undefined>>;
  profile: SystemProfileEditParams;
  /** The user goes on with the profile and may come back to the editor. */
  onLeft: () => void;
}

type ShownAlert = Omit<AlertProps, 'visible'>;

/** What becomes of the edited settings: on to a thermostat, on to their name and their saving, or back. */
export function useProfileHandover({ navigation, profile, onLeft }: Handover) {
  const { id: flow, target, getState, dispatch } = useFlow();
  const isJob = target === 'job';
  const { accessPoint } = getState().handed;
  const [atFirst] = useState(() => getState().systemProfile);
  const [alert, setAlert] = useState<ShownAlert>();
  const [loadingText, setLoadingText] = useState<string>();
  const { settings, profileDetails, equipment_models = [] } = profile;

  const changes = () => getState().systemProfile.copyDatamap;
  const isEdited = () => checkIfSettingsEdited(profileDetails.name, atFirst.copyDatamap, changes());

  const close = () => setAlert(undefined);
  const ask = (data: AlertData, onPressPositive: () => void, onPressNegative: () => void = close) =>
    setAlert({ ...data, onPressPositive, onPressNegative });
  /** Whoever goes back has read what the alert says; a question is then answered with no. */
  const answer = ({ negativeButtonText, onPressPositive, onPressNegative }: ShownAlert) =>
    (negativeButtonText ? onPressNegative : onPressPositive)?.();

  const leave = () => {
    // What is being sent arrives all the same, so its outcome has to be told.
    if (loadingText) return;
    if (alert) return answer(alert);
    if (!isEdited()) return navigation.goBack();
    ask(applyProfileBackOptionAlertData, () => {
      close();
      if (!isJob) dispatch(openDatamap(atFirst.datamap));
      navigation.goBack();
    });
  };

  const nameAndSave = (details: Partial<SystemProfileEditParams>, datamap: PartialDatamap) => {
    const unnamed = { ...profile, ...details, settings: datamap, originalSettings: settings };
    dispatch(hand({ unnamed }));
    navigation.navigate(Routes.SystemProfileSetup.NameSaveProfile, { flow });
    onLeft();
  };

  const openTasks = () =>
    navigation.navigate(Routes.CloudCommissioningJobs.JobTasks, { flow }, { pop: true });

  const succeed = (datamap: PartialDatamap) => {
    const isKnownEquipment = Boolean(getEquipmentModelIds(equipment_models, false)?.length);
    if (!isEdited() || !isKnownEquipment) {
      return ask(systemProfileUploadSuccessfulAlertData, () => {
        close();
        if (isJob) return openTasks();
        navigation.navigate(Routes.HalvernInstaller.ProfileApplied, { disconnectHotspot: true, accessPoint });
        onLeft();
      });
    }
    const save = () => {
      close();
      const name = renameDuplicateProfile(profileDetails.name);
      const details = { title: NavigationTitle.SystemProfile, profileDetails: { ...profileDetails, name } };
      nameAndSave(details, datamap);
    };
    ask(editedSystemProfileUploadSuccessfulAlertData, save, () => {
      close();
      if (isJob) return openTasks();
      // The thermostat may have left its access point already.
      disconnectFromThermostat(accessPoint).catch(() => undefined);
      leaveTools(navigation);
    });
  };

  const send = async (datamap: PartialDatamap): Promise<boolean> => {
    // Without the list of writable keys nothing would be sent, and reported as sent.
    if (Object.keys(datamap).length === 0) return false;
    if (!isJob) {
      return (await setThermostatProperties(datamap, accessPoint)).status === ResponseStatus.Success;
    }
    const { data } = await GraphqlExecutor.execute(
      UPDATE_THERMOSTAT_DATAMAP,
      {
        job_thermostat_id: getState().job.currentTask.id ?? '',
        data: JSON.stringify(datamap),
        name: profileDetails.name,
        saveProfile: true,
      },
      { keepErrors: true },
    );
    return Boolean(data?.updateThermostatDatamap);
  };

  const proceed = async () => {
    if (loadingText) return;
    if (target === 'library') {
      const datamap = finalDatamap(settings, changes());
      if (Object.keys(datamap).length === 0) return showToast(Tools.SaveProfile.ProfileSaveError);
      return nameAndSave({}, datamap);
    }
    setLoadingText(isJob ? Loader.UpdateThermostat : Loader.Loading);
    try {
      if (accessPoint && (await isOnOtherNetwork(accessPoint))) {
        return ask(otherNetworkAlertData(accessPoint), close);
      }
      const datamap = finalDatamap(settings, changes());
      if (await send(datamap)) succeed(datamap);
      else throw new Error('The thermostat has not taken the settings');
    } catch {
      ask(isJob ? systemProfileUploadFailedAlertData : failedToUploadAlertData, close);
    } finally {
      setLoadingText(undefined);
    }
  };

  return { alert, loadingText, leave, proceed };
}
