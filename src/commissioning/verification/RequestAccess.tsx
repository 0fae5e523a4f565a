/*
 * Shows the stop at which the homeowner has to allow access, and keeps no state of its own. The
 * hook supplies the stage, the start of the wait and the way to send signals; the page below the
 * header and the notices over it are both drawn from that one result, so they agree on the stage.
 */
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
const { Header, Description } = TesmorInstaller.cloudCommissioning.RequestAccess;
const WAITING = 'Waiting for remote access';

/** Asks the homeowner for access to the thermostat, and goes on as soon as it is allowed there. */
export function RequestAccess({ navigation }: CommissioningScreenProps<'RequestAccess'>) {
  const verification = useVerification('RequestAccess');
  const { stage, since, send } = verification;
  // The stage between these two, requestingAccess, has a loading notice instead. After a decline
  // the waiting text goes too, as nothing is awaited any more.
  const isWaiting = stage === 'beforeRequest' || stage === 'awaitingAccess';
  return (
    <View style={styles.screen}>
      <NewNavBar Title={TesmorInstaller.requestAccess.toLowerCase()} navigation={navigation} />
      <View style={styles.screen}>
        <StopPage
          title={Header}
          description={Description}
          picture={Images.connectThermostatCloud.waiting_remote}
          awaited={isWaiting ? { text: WAITING, since } : undefined}
        >
          <ScreenFoot>
            <ButtonCTA text={Alert.ButtonTitle.Cancel} action="negative" onPress={() => send('cancelled')} />
          </ScreenFoot>
        </StopPage>
        <VerificationNotices {...verification} />
      </View>
    </View>
  );
}

/**
 * Used twice: the outer view fills the display, the inner one what the header leaves.
 */
const styles = StyleSheet.create({ screen: { flex: 1 } });
