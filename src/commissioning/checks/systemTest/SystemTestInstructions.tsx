import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Alert } from '@/components/common/alerts/Alert';
import {
  genericFailureAlertData,
  networkErrorAlertData,
  trimChartCalculationNotAvailableAlertData,
} from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { Text } from '@/components/common/Text';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { StringConstants } from '@/constants/strings';
import { hand, useFlow, useFlowSelector } from '@/flow';
import { setCurrentTask } from '@/flow/job';
import type { CommissioningScreenProps } from '@/routes/commissioning';
import { CheckPage } from '../CheckPage';
import { withTestValues } from './testValues';
import { trimChartOf } from './trimChart';

const Texts = StringConstants.TesmorInstaller.SystemTest;

const noLineSet = {
  total_line_set: 0,
  liquid_line_diameter: 0,
  suction_diameter: 0,
  required_trim_charge: 0,
  weight: 0,
};

/** Leads to the charge by line set length, or past it where the trim chart doesn't know the equipment. */
export function SystemTestInstructions({ navigation }: CommissioningScreenProps<'SystemTestInstructions'>) {
  const { id: flow, dispatch } = useFlow();
  const verification = useFlowSelector(({ job }) => job.thermostatVerification);
  const task = useFlowSelector(({ job }) => job.currentTask);
  const [isBusy, setBusy] = useState(false);
  const [alert, setAlert] = useState<AlertData>();

  const calculate = async () => {
    if (!verification.equipments.length) return setAlert(genericFailureAlertData);
    setBusy(true);
    // A chart that can't be read is not one without rows: that would pass for a test without refrigerant.
    const trimChart = await trimChartOf(verification).catch(() => undefined);
    setBusy(false);
    if (!trimChart) return setAlert(networkErrorAlertData);
    if (!trimChart.length) return setAlert(trimChartCalculationNotAvailableAlertData);
    if (!navigation.isFocused()) return;
    dispatch(hand({ trimChart }));
    navigation.navigate('AddChargeDetails', { flow });
  };

  const closeAlert = () => {
    setAlert(undefined);
    if (alert === networkErrorAlertData) return;
    if (alert === genericFailureAlertData) return navigation.goBack();
    dispatch(setCurrentTask(withTestValues(task, noLineSet)));
    navigation.navigate('RunSystemTest', { flow });
  };

  return (
    <CheckPage
      header={<NewNavBar Title={Texts.RunSystemTestHeading} navigation={navigation} />}
      title={Texts.SystemTestInstructions.Title}
      buttons={<ButtonCTA text={Texts.Calculate} onPress={() => void calculate()} />}
      covers={
        <>
          <LoadingComponent spinner={isBusy} />
          {alert && <Alert {...alert} visible onPressPositive={closeAlert} />}
        </>
      }
    >
      <Text>{Texts.SystemTestInstructions.Description}</Text>
      <Text style={styles.note}>{Texts.SystemTestInstructions.Note}</Text>
    </CheckPage>
  );
}

const styles = StyleSheet.create({
  note: { fontStyle: 'italic' },
});
