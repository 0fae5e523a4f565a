import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UPDATE_THERMOSTAT_DATAMAP } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { StringConstants } from '@/constants/strings';
import { CommissionStatus, setCopyDatamap, setDatamap, type PartialDatamap } from '@/datamap';
import { useFlow, useFlowSelector } from '@/flow';
import type { CommissioningScreenProps } from '@/routes/commissioning';
import { showToast } from '@/utils/common';
import { customProfile, ThermostatAccessLevel } from './access';
import { changesInTurn } from './changesInTurn';
import { ThermostatScreen } from './ThermostatScreen';

async function updateThermostatAPI(job_thermostat_id: string, changes: PartialDatamap) {
  try {
    const { data } = await GraphqlExecutor.execute(
      UPDATE_THERMOSTAT_DATAMAP,
      {
        job_thermostat_id,
        data: JSON.stringify(changes),
        name: customProfile,
        saveProfile: false,
      },
      { keepErrors: true },
    );
    if (!data?.updateThermostatDatamap) throw new Error('The thermostat has not taken the change');
  } catch (failure) {
    showToast(StringConstants.Errors.SomethingWentWrong);
    throw failure;
  }
}

/** The own screen of a job's thermostat. What is changed there is kept with the job at once. */
export function ThermostatRemoteControl({ navigation, route }: CommissioningScreenProps<'RemoteControl'>) {
  const { dispatch } = useFlow();
  const datamap = useFlowSelector(({ systemProfile }) => systemProfile.datamap);
  const { thermostatId, thermostatAccessLevel = ThermostatAccessLevel.Full } = route.params;
  const [save] = useState(() =>
    changesInTurn(thermostatId, (changes) => updateThermostatAPI(thermostatId, changes)),
  );

  const updateDatamap = async (changes: PartialDatamap) => {
    await save(changes);
    // No push tells of it, and what was refused must not show.
    dispatch(setDatamap(changes));
    dispatch(setCopyDatamap(changes));
  };

  const isCommissioned = datamap.commissionStatus === CommissionStatus.Commissioned;
  const toggleCommissioned = () => {
    const { Commissioned, Commissioning } = CommissionStatus;
    const commissionStatus = isCommissioned ? Commissioning : Commissioned;
    updateDatamap({ commissionStatus }).catch(() => undefined);
  };

  return (
    <View style={styles.screen}>
      <NewNavBar Title="remote control" navigation={navigation} isModalScreen />
      <ThermostatScreen
        thermostatId={thermostatId}
        dataMap={datamap}
        accessLevel={thermostatAccessLevel}
        isCommissioned={isCommissioned}
        toggleCommissioned={toggleCommissioned}
        // The list of the job's tasks asks for access.
        accessButtonHandler={() => navigation.goBack()}
        updateDatamap={updateDatamap}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
