import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { SelectField } from '@/components/common/fields/SelectField';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { askBeforeLoss } from '@/components/common/sheets/askBeforeLoss';
import { SvgIcon } from '@/components/common/SvgIcon';
import { Text } from '@/components/common/Text';
import { Images } from '@/constants/images';
import { StringConstants } from '@/constants/strings';
import { useFlow, useFlowSelector } from '@/flow';
import { setCurrentTask } from '@/flow/job';
import type { CommissioningScreenProps } from '@/routes/commissioning';
import { CheckPage } from '../CheckPage';
import { AmountField } from './AmountField';
import { currentTest, withTestValues } from './testValues';
import { calculateTrimCharge, validateLineLength } from './trimCharge';

const { SystemTest: Texts } = StringConstants.TesmorInstaller;
const { Feet, Length } = StringConstants.TextInputPlaceholders;

/** Zero, as a number or a text, stands for what was never entered. */
const entered = (value?: string | number | null) => (Number(value ?? 0) === 0 ? undefined : String(value));

/** The pipes that the chart knows, and the one that was chosen before. */
const pipesOf = (known: string[], chosen: string) =>
  [...new Set([...known, chosen])].map((id) => ({ id, name: `${id} inches` }));

/** Takes the length and the diameters of the line set, and gives the refrigerant that it needs. */
export function AddChargeDetails({ navigation }: CommissioningScreenProps<'AddChargeDetails'>) {
  const flow = useFlow();
  const chart = useFlowSelector(({ handed }) => handed.trimChart);
  const task = useFlowSelector(({ job }) => job.currentTask);
  const { equipments, equipment_tonnage } = useFlowSelector(({ job }) => job.thermostatVerification);

  const [line, setLine] = useState(() => {
    const test = currentTest(task);
    return {
      length: entered(test.total_line_set) ?? '',
      liquid: entered(test.liquid_line_diameter) ?? chart[0]?.liquid_pipe ?? '',
      suction: entered(test.suction_diameter) ?? chart[0]?.vapor_pipe ?? '',
    };
  });
  const [isChanged, setChanged] = useState(false);
  const change = (changes: Partial<typeof line>) => {
    setLine({ ...line, ...changes });
    setChanged(true);
  };

  const lineSet = {
    lineLength: Number(line.length),
    liquidPipeDiameter: line.liquid,
    suctionPipeDiameter: line.suction,
  };
  const validity = validateLineLength({
    ...lineSet,
    efficiencyType: chart[0]?.efficiency_type,
    tonnage: equipment_tonnage,
  });
  const error = isChanged && !validity.isValid ? validity.error : undefined;

  const calculate = () => {
    const values = {
      total_line_set: line.length,
      liquid_line_diameter: line.liquid,
      suction_diameter: line.suction,
      required_trim_charge: calculateTrimCharge(chart, lineSet, equipments),
    };
    flow.dispatch(setCurrentTask(withTestValues(task, values)));
    // It lies beneath when the charge is calculated again.
    navigation.popTo('AddRefrigerantWeight', { flow: flow.id });
  };

  useBackAction(isChanged ? () => askBeforeLoss(true, navigation.goBack) : undefined);

  return (
    <CheckPage header={<NewNavBar Title={Texts.CalculateCharge} navigation={navigation} isModalScreen />}>
      <SvgIcon Image={Images.SVGs.TesmorInstaller.SystemTest.LineLengthHouse} style={styles.picture} />
      <Text>{Texts.AddChargeDetails.Description}</Text>
      <View>
        <AmountField
          caption={Texts.AddChargeDetails.TotalLineSetLength}
          placeholder={Length}
          unit={Feet}
          value={line.length}
          onChange={(length) => change({ length: entered(length) ?? '' })}
          error={error}
        />
        <SelectField
          placeholder={Texts.AddChargeDetails.LiquidLineDiameter}
          options={pipesOf(
            chart.map(({ liquid_pipe }) => liquid_pipe),
            line.liquid,
          )}
          selectedId={line.liquid}
          onSelect={({ id }) => change({ liquid: id })}
        />
        <SelectField
          placeholder={Texts.AddChargeDetails.SuctionLineDiameter}
          options={pipesOf(
            chart.map(({ vapor_pipe }) => vapor_pipe),
            line.suction,
          )}
          selectedId={line.suction}
          onSelect={({ id }) => change({ suction: id })}
        />
      </View>
      <ButtonCTA
        text={Texts.Calculate}
        disabled={error !== undefined || lineSet.lineLength === 0}
        onPress={calculate}
      />
    </CheckPage>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 130 },
});
