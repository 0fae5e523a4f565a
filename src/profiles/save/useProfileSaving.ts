import { StackActions, type NavigationProp } from '@react-navigation/native';
import { useRef } from 'react';
import { UPDATE_THERMOSTAT_DATAMAP } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { untilFocused } from '@/components/common/navigation/untilFocused';
import { useOneAtATime } from '@/components/common/sending/useOneAtATime';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { profileSettings, type PartialDatamap } from '@/datamap';
import { useFlow } from '@/flow';
import { randomUUID } from '@/platform/randomId';
import { parseSettings } from '@/profiles/profileChanges';
import type { NameSaveProfileParams } from '@/routes/profiles';
import { SystemProfileApiType, ThermostatProtocolTypes } from '@/tools/local/protocols';
import { showToast } from '@/utils/common';
import { SyncActions } from '../offline/changes';
import { SyncStatus } from '../offline/syncStatus';
import type { Model } from '../offline/tables';
import type { ProfileToSave } from '../profileParameters';
import { useProfileSync } from '../useProfileSync';

const { SaveProfile } = StringConstants.Tools;

interface Named {
  name: string;
  description: string;
  /** Changes the profile that was opened, in place of making one. */
  isUpdate: boolean;
}

function profileOf(params: NameSaveProfileParams, settings: PartialDatamap, id: string, named: Named) {
  const { thermostat_protocol, thermostat_model, equipment_models = [] } = params;
  return {
    id,
    name: named.name,
    description: named.description,
    thermostat_protocol: { id: thermostat_protocol.id, name: thermostat_protocol.original_name },
    thermostat_protocol_id: thermostat_protocol.id,
    thermostat_model,
    settings: JSON.stringify({ ...parseSettings(params.originalSettings), ...settings }),
    type: SystemProfileApiType.custom,
    equipment_models: equipment_models.filter((model) => model.id) as Model[],
    updated_at: new Date().toISOString(),
  } as ProfileToSave;
}

/** Stores the profile and ends the way by which the user came to it. */
export function useProfileSaving(
  navigation: NavigationProp<Record<string, object | undefined>>,
  params: NameSaveProfileParams,
) {
  const flow = useFlow();
  const { save: store } = useProfileSync();
  const { isBusy, run } = useOneAtATime();
  /** A second save, after the thermostat refused the settings, changes the profile that the first one made. */
  const made = useRef<string>(undefined);

  const goOn = async (settings: PartialDatamap, name: string, isNew: boolean) => {
    if (flow.target === 'job') {
      const { data } = await GraphqlExecutor.execute(
        UPDATE_THERMOSTAT_DATAMAP,
        { job_thermostat_id: flow.getState().job.currentTask.id ?? '', data: JSON.stringify(settings), name },
        { keepErrors: true },
      );
      if (!data?.updateThermostatDatamap) throw new Error('The thermostat has not taken the settings');
      await untilFocused(navigation);
      navigation.dispatch(StackActions.popTo(Routes.CloudCommissioningJobs.JobTasks, { flow: flow.id }));
    } else if (flow.target === 'joinedThermostat') {
      navigation.navigate(Routes.HalvernInstaller.ProfileApplied, {
        disconnectHotspot: true,
        accessPoint: flow.getState().handed.accessPoint,
      });
    } else {
      const protocol = params.thermostat_protocol.original_name;
      navigation.dispatch(StackActions.popTo(Routes.SystemProfiles, { protocol }));
    }
    showToast(isNew ? SaveProfile.ProfileCreationSuccessText : SaveProfile.ProfileUpdationSuccessText, 2000);
  };

  const save = async (named: Named) => {
    const isR33 = params.thermostat_protocol.original_name === ThermostatProtocolTypes.R33;
    const settings = isR33 ? profileSettings(parseSettings(params.settings)) : parseSettings(params.settings);
    // Without its capacity an R33 system would be set up as another one.
    if (isR33 && settings.ctSystemCapCool === undefined) return showToast(SaveProfile.ProfileSaveError);

    try {
      const id = named.isUpdate ? params.id : (made.current ?? randomUUID());
      const profile = profileOf(params, settings, id, named);
      const action = named.isUpdate || made.current ? SyncActions.Edit : SyncActions.Add;
      if ((await store(profile, action)) !== SyncStatus.SuccessSync) {
        return showToast(SaveProfile.ProfileSaveError, 2000);
      }
      if (!named.isUpdate) made.current = profile.id;
      await goOn(settings, named.name, !named.isUpdate);
    } catch {
      showToast(SaveProfile.ProfileSaveError, 100);
    }
  };

  return { isBusy, save: (named: Named) => run(() => save(named)) };
}
