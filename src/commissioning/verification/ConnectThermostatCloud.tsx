import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { ScreenFoot } from '@/components/common/buttons/ScreenFoot';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { Images } from '@/constants/images';
import { StringConstants } from '@/constants/strings';
import type { CommissioningScreenProps } from '@/routes/commissioning';
import { StopPage } from './StopPage';
import { useVerification } from './useVerification';
import { VerificationNotices } from './VerificationNotices';

const { TesmorInstaller, Alert } = StringConstants;
const { BeginSetUp, WaitingToConnect } = TesmorInstaller.cloudCommissioning;
const { begin_setup, waiting_setup } = Images.connectThermostatCloud;
const WAITING = 'Waiting to connect to cloud';

/** Helps to bring a thermostat online, and goes on as soon as it is. */
export function ConnectThermostatCloud({ navigation }: CommissioningScreenProps<'ConnectThermostat'>) {
  const verification = useVerification('ConnectThermostat');
  const { stage, since, send } = verification;
  return (
    <View style={styles.screen}>
      <NewNavBar Title={TesmorInstaller.connectThermostat.toLowerCase()} navigation={navigation} />
      <View style={styles.screen}>
        {stage === 'instructing' ? (
          <StopPage title={BeginSetUp.Header} description={BeginSetUp.Description} picture={begin_setup}>
            <ScreenFoot>
              <ButtonCTA text={Alert.ButtonTitle.Continue} onPress={() => send('confirmed')} />
            </ScreenFoot>
          </StopPage>
        ) : (
          <StopPage
            title={WaitingToConnect.Header}
            description={WaitingToConnect.Description}
            picture={waiting_setup}
            awaited={stage === 'awaitingConnection' ? { text: WAITING, since } : undefined}
          >
            <ScreenFoot>
              <ButtonCTA
                text={Alert.ButtonTitle.Cancel}
                action="negative"
                onPress={() => send('cancelled')}
              />
            </ScreenFoot>
          </StopPage>
        )}
        <VerificationNotices {...verification} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
