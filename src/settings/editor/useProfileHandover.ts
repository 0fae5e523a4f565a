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
import { resetCopyDatamap, setDatamap, type PartialDatamap } from '@/datamap';
import { getEquipmentModelIds, renameDuplicateProfile } from '@/profiles/profileParameters';
import type { SystemProfileEditParams } from '@/profiles/routes';
import { AppStore, useAppDispatch } from '@/store';
import { leaveTools } from '@/tools/leaveTools';
import { disconnectFromThermostat, setThermostatProperties } from '@/tools/local/thermostat';
import { showToast } from '@/utils/common';
import { useInCloudCommissioning } from '../editing';
import { checkIfSettingsEdited, finalDatamap, isAppliedToThermostat } from './profileChanges';

const { Loader, NavigationTitle, ResponseStatus, Tools } = StringConstants;

interface Handover {
  navigation: NavigationProp<Record<string, object | undefined>>;
  params: SystemProfileEditParams;
  /** The user goes on with the profile and may come back to the editor. */
  onLeft: () => void;
}

type ShownAlert = Omit<AlertProps, 'visible'>;

/** What becomes of the edited settings: on to a thermostat, on to their name and their saving, or back. */
export function useProfileHandover({ navigation, params, onLeft }: Handover) {
  const dispatch = useAppDispatch();
  const inCloudCommissioning = useInCloudCommissioning();
  const [atFirst] = useState(() => AppStore.getState().systemProfile);
  const [alert, setAlert] = useState<ShownAlert>();
  const [loadingText, setLoadingText] = useState<string>();
  const { settings, title, profileDetails, equipment_models = [] } = params;

  const changes = () => AppStore.getState().systemProfile.copyDatamap;
  const isEdited = () => checkIfSettingsEdited(profileDetails.name, atFirst.copyDatamap, changes());

  const close = () => setAlert(undefined);
  const ask = (data: AlertData, onPressPositive: () => void, onPressNegative: () => void = close) =>
    setAlert({ ...data, onPressPositive, onPressNegative });

  const leave = () => {
    if (!isEdited()) return navigation.goBack();
    ask(applyProfileBackOptionAlertData, () => {
      close();
      if (!inCloudCommissioning) {
        dispatch(setDatamap(atFirst.datamap));
        dispatch(resetCopyDatamap());
      }
      navigation.goBack();
    });
  };

  const nameAndSave = (details: Partial<SystemProfileEditParams>, datamap: PartialDatamap) => {
    navigation.navigate(Routes.SystemProfileSetup.NameSaveProfile, {
      ...params,
      equipment_models,
      ...details,
      settings: datamap,
      originalSettings: settings,
    });
    onLeft();
  };

  const openTasks = () =>
    navigation.navigate(Routes.CloudCommissioningJobs.JobTasks, undefined, { pop: true });

  const succeed = (datamap: PartialDatamap) => {
    const isKnownEquipment = Boolean(getEquipmentModelIds(equipment_models, false)?.length);
    if (!isEdited() || !isKnownEquipment) {
      return ask(systemProfileUploadSuccessfulAlertData, () => {
        close();
        if (inCloudCommissioning) return openTasks();
        navigation.navigate(Routes.HalvernInstaller.ProfileApplied, { disconnectHotspot: true });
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
      if (inCloudCommissioning) return openTasks();
      // The thermostat may have left its access point already.
      disconnectFromThermostat().catch(() => undefined);
      leaveTools(navigation);
    });
  };

  const send = async (datamap: PartialDatamap): Promise<boolean> => {
    // Without the list of writable keys nothing would be sent, and reported as sent.
    if (Object.keys(datamap).length === 0) return false;
    if (!inCloudCommissioning) {
      return (await setThermostatProperties(datamap)).status === ResponseStatus.Success;
    }
    const { data } = await GraphqlExecutor.execute(
      UPDATE_THERMOSTAT_DATAMAP,
      {
        job_thermostat_id: AppStore.getState().job.currentTask.id ?? '',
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
    if (!inCloudCommissioning && !isAppliedToThermostat(title)) {
      const datamap = finalDatamap(settings, changes());
      if (Object.keys(datamap).length === 0) return showToast(Tools.SaveProfile.ProfileSaveError);
      return nameAndSave({}, datamap);
    }
    setLoadingText(inCloudCommissioning ? Loader.UpdateThermostat : Loader.Loading);
    try {
      const datamap = finalDatamap(settings, changes());
      if (await send(datamap)) succeed(datamap);
      else throw new Error('The thermostat has not taken the settings');
    } catch {
      ask(inCloudCommissioning ? systemProfileUploadFailedAlertData : failedToUploadAlertData, close);
    } finally {
      setLoadingText(undefined);
    }
  };

  return { alert, loadingText, leave, proceed };
}
