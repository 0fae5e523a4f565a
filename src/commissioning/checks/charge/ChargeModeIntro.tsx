import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { whenFocused } from '@/components/common/navigation/untilFocused';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { SvgIcon } from '@/components/common/SvgIcon';
import { Text } from '@/components/common/Text';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { Images } from '@/constants/images';
import { StringConstants } from '@/constants/strings';
import { useFlow, useFlowSelector } from '@/flow';
import type { CommissioningScreenProps } from '@/routes/commissioning';
import { isR32RefrigerantConnected } from '@/utils/common';
import { CheckNotice } from '../CheckNotice';
import { CheckPage } from '../CheckPage';
import { TextCardView } from '../TextCardView';
import { weightText } from './chargeRun';
import { useChargeStart } from './useChargeStart';

const Texts = StringConstants.TesmorInstaller.ChargeMode;
const { InfoHeadDesc, InfoTailDesc, InfoTailDescR32, Note } = Texts.ChargeModeDescription;

/** Tells how much refrigerant is recommended, and starts the verification of the charge. */
export function ChargeModeIntro({ navigation }: CommissioningScreenProps<'ChargeModeIntro'>) {
  const { id: flow } = useFlow();
  const { run_charge_values, equipments } = useFlowSelector(({ job }) => job.thermostatVerification);
  const { recommended_charge, added_charge, additional_charge_needed } = run_charge_values;

  const leave = () => {
    whenFocused(navigation, () => navigation.popTo('JobTasks', { flow }));
  };
  useBackAction(leave);
  const { isBusy, alert, closeAlert, verify, skip } = useChargeStart({
    onRun: () => {
      if (navigation.isFocused()) navigation.navigate('RunChargeMode', { flow });
    },
    onSkipped: leave,
  });

  return (
    <CheckPage
      header={<NewNavBar Title={Texts.ChargeModeHeader} backOption={leave} />}
      title={Texts.RunChargeMode}
      buttons={
        <>
          <ButtonCTA text={Texts.Button.Skip} action="negative" onPress={skip} />
          <ButtonCTA text={Texts.Button.RunChargeMode} onPress={verify} />
        </>
      }
      covers={
        <>
          <LoadingComponent spinner={isBusy} />
          <CheckNotice alert={alert} onClose={closeAlert} onLeave={leave} />
        </>
      }
    >
      <View>
        <TextCardView
          headerText={Texts.RecommendedCharge}
          tailText={weightText(recommended_charge)}
          borderBottom={false}
        />
        <TextCardView headerText={Texts.Added} tailText={weightText(added_charge)} borderBottom={false} />
        <TextCardView
          headerText={
            parseFloat(String(additional_charge_needed)) < 0
              ? Texts.OverRecommendedCharge
              : Texts.AdditionalChargeNeeded
          }
          headerBold
          tailText={weightText(additional_charge_needed)}
        />
      </View>
      <Text>{InfoHeadDesc}</Text>
      <SvgIcon Image={Images.SVGs.TesmorInstaller.SystemTest.RefrigerantTank} style={styles.picture} />
      <Text>{isR32RefrigerantConnected(equipments) ? InfoTailDescR32 : InfoTailDesc}</Text>
      <Text style={styles.note}>{Note}</Text>
    </CheckPage>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 130 },
  note: { fontStyle: 'italic' },
});
