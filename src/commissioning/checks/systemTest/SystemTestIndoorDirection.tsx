import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/components/common/alerts/Alert';
import { genericFailureAlertData } from '@/components/common/alerts/catalogue';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { ListRow } from '@/components/common/lists/ListRow';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { SvgIcon } from '@/components/common/SvgIcon';
import { IndoorUnitOrientation } from '@/constants/enumerations';
import { indoorUnitOrientations } from '@/constants/jobs';
import { getIndoorOrientation, getIndoorOrientationImage } from '@/constants/orientation';
import { StringConstants } from '@/constants/strings';
import { useFlow, useFlowSelector } from '@/flow';
import { setCurrentIndoorOrientation } from '@/flow/job';
import type { CommissioningScreenProps } from '@/routes/commissioning';
import { CheckPage } from '../CheckPage';
import { keepDraft } from './draft';

const Texts = StringConstants.TesmorInstaller.SystemTest;
const directions = indoorUnitOrientations.filter(({ value }) => value !== IndoorUnitOrientation.Unknown);

/** Asks how the indoor unit lies; the verification of the thermostat may have told already. */
export function SystemTestIndoorDirection({
  navigation,
}: CommissioningScreenProps<'SystemTestIndoorUnitDirection'>) {
  const flow = useFlow();
  const orientation = useFlowSelector(({ job }) => job.orientation);
  const equipments = useFlowSelector(({ job }) => job.thermostatVerification.equipments);
  const [hasFailed, setFailed] = useState(false);
  const isKnown = directions.some(({ value }) => value === orientation);

  const choose = (direction: IndoorUnitOrientation) => {
    flow.dispatch(setCurrentIndoorOrientation(direction));
    keepDraft(flow);
  };
  const leave = () => navigation.popTo('JobTasks', { flow: flow.id });
  useBackAction(leave);

  return (
    <CheckPage
      header={<NewNavBar Title={Texts.RunSystemTestHeading} backOption={leave} />}
      title={Texts.SystemTestIndoorDirection.Title}
      buttons={
        <ButtonCTA
          text={Texts.SystemTestContinueButton}
          disabled={!isKnown}
          onPress={() =>
            equipments.length
              ? navigation.navigate('SystemTestInstructions', { flow: flow.id })
              : setFailed(true)
          }
        />
      }
      covers={<Alert {...genericFailureAlertData} visible={hasFailed} smallAlert onPressPositive={leave} />}
    >
      <SvgIcon Image={getIndoorOrientationImage(orientation)} style={styles.picture} />
      <View>
        {directions.map(({ value }) => (
          <ListRow
            key={value}
            title={getIndoorOrientation(value)}
            selected={value === orientation}
            onPress={() => choose(value)}
          />
        ))}
      </View>
    </CheckPage>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 150 },
});
