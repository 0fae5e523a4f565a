import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { Spacing } from '@/components/common/layout';
import { SvgIcon } from '@/components/common/SvgIcon';
import { Text } from '@/components/common/Text';
import { Images } from '@/constants/images';
import { StringConstants } from '@/constants/strings';
import { useFlow, useFlowSelector } from '@/flow';
import { setCurrentTask } from '@/flow/job';
import type { CommissioningScreenProps } from '@/routes/commissioning';
import { CheckPage } from '../CheckPage';
import { TextCardView } from '../TextCardView';
import { AmountField } from './AmountField';
import { keepDraft } from './draft';
import { currentTest, withTestValues } from './testValues';

const { SystemTest: Texts, TextInputValidation } = StringConstants.TesmorInstaller;
const { Oz, Weight } = StringConstants.TextInputPlaceholders;

/** Tells how much refrigerant the line set needs, and takes how much was added. */
export function AddRefrigerantWeight({ navigation }: CommissioningScreenProps<'AddRefrigerantWeight'>) {
  const flow = useFlow();
  const task = useFlowSelector(({ job }) => job.currentTask);
  const weight = String(currentTest(task).weight ?? '');
  const [error, setError] = useState<string>();
  useEffect(() => keepDraft(flow), [flow, task]);

  const change = (digits: string) => {
    setError(undefined);
    flow.dispatch(setCurrentTask(withTestValues(task, { weight: digits })));
  };
  const proceed = () => {
    if (weight === '') return setError(TextInputValidation.RequiredRefWeight);
    navigation.navigate('RunSystemTest', { flow: flow.id });
  };
  const recalculate = () => navigation.navigate('AddChargeDetails', { flow: flow.id });

  return (
    <CheckPage
      header={<NewNavBar Title={Texts.RunSystemTestHeading} navigation={navigation} />}
      title={Texts.SystemTestInstructions.Title}
    >
      <TextCardView
        headerText={Texts.AddRefrigerantDetails.RequiredTrimCharge}
        tailText={`${currentTest(task).required_trim_charge ?? 0} ${Oz}`}
      />
      <Text>{Texts.AddRefrigerantDetails.Description}</Text>
      <AmountField
        caption={Texts.AddRefrigerantDetails.HowMuchWeight}
        placeholder={Weight}
        unit={Oz}
        value={weight}
        onChange={change}
        error={error}
      />
      <SvgIcon Image={Images.SVGs.TesmorInstaller.SystemTest.RefrigerantTank} style={styles.picture} />
      <View style={styles.buttons}>
        <ButtonCTA text={Texts.Recalculate} action="negative" onPress={recalculate} />
        <ButtonCTA text={Texts.Continue} disabled={error !== undefined} onPress={proceed} />
      </View>
    </CheckPage>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 130 },
  buttons: { flexDirection: 'row', gap: Spacing.m },
});
