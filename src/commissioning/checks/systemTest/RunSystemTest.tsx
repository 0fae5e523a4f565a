import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { whenFocused } from '@/components/common/navigation/untilFocused';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { SvgIcon } from '@/components/common/SvgIcon';
import { Text } from '@/components/common/Text';
import { ListLoadingView } from '@/components/common/waiting/ListLoadingView';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { Images } from '@/constants/images';
import { StringConstants } from '@/constants/strings';
import { useFlow, useFlowSelector } from '@/flow';
import type { CommissioningScreenProps } from '@/routes/commissioning';
import { useThemeAwareObject, type Theme } from '@/theme';
import { cloudDate } from '@/utils/cloudDate';
import { isR32RefrigerantConnected } from '@/utils/common';
import { capitalizeFirstLetter } from '@/utils/text';
import { sinceWhen } from '../../sinceWhen';
import { CheckNotice } from '../CheckNotice';
import { CheckPage } from '../CheckPage';
import { useSystemTest } from './useSystemTest';

const Texts = StringConstants.TesmorInstaller.SystemTest;

/** Runs the system test on the thermostat. Whoever leaves meanwhile finds it on the task list. */
export function RunSystemTest({ navigation }: CommissioningScreenProps<'RunSystemTest'>) {
  const styles = useThemeAwareObject(createStyles);
  const { id: flow } = useFlow();
  const openTasks = () => {
    whenFocused(navigation, () => navigation.popTo('JobTasks', { flow }));
  };
  const { running, askNow, busyText, alert, closeAlert, start } = useSystemTest(openTasks);
  const state = useFlowSelector(({ job: { thermostatVerification } }) =>
    isR32RefrigerantConnected(thermostatVerification.equipments)
      ? thermostatVerification.system_test_values.system_state
      : undefined,
  );

  const leave = () => (running ? openTasks() : navigation.goBack());
  useBackAction(leave);

  return (
    <CheckPage
      header={<NewNavBar Title={Texts.RunSystemTestHeading} backOption={leave} />}
      askNow={askNow}
      title={Texts.RunSystemTest.Title}
      buttons={
        running ? undefined : (
          <>
            <ButtonCTA text={Texts.Skip} action="negative" onPress={() => void start(true)} />
            <ButtonCTA text={Texts.RunTest} onPress={() => void start(false)} />
          </>
        )
      }
      covers={
        <>
          <LoadingComponent spinner={busyText !== undefined} loadingText={busyText} />
          <CheckNotice alert={alert} onClose={closeAlert} onLeave={openTasks} />
        </>
      }
    >
      <Text>{Texts.RunSystemTest.Description}</Text>
      <SvgIcon Image={Images.SVGs.TesmorInstaller.SystemTest.ServiceValve} style={styles.picture} />
      <Text>{Texts.RunSystemTest.TimeTaken}</Text>
      {state ? (
        <View>
          <Text style={styles.heading}>{Texts.RunSystemTest.Status}</Text>
          <Text>{capitalizeFirstLetter(state)}</Text>
        </View>
      ) : null}
      {running && (
        <View>
          <ListLoadingView text={Texts.TestRunning} />
          {running.created_at && (
            <Text style={styles.since}>{sinceWhen(cloudDate(running.created_at).getTime())}</Text>
          )}
        </View>
      )}
    </CheckPage>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    picture: { width: '100%', height: 160 },
    heading: { fontWeight: 'bold' },
    since: { marginTop: 8, color: colors.text.secondary, fontSize: 15 },
  });
