import { ScrollView, StyleSheet, View } from 'react-native';
import { Alert } from '@/components/common/alerts/Alert';
import { UpdateZoneBoardFailedAlertData } from '@/components/common/alerts/catalogue';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { ScreenFoot } from '@/components/common/buttons/ScreenFoot';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { column, Spacing } from '@/components/common/layout';
import { whenFocused } from '@/components/common/navigation/untilFocused';
import { Text } from '@/components/common/Text';
import { FailureNotice } from '@/components/common/waiting/FailureNotice';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { StringConstants } from '@/constants/strings';
import type { CommissioningScreenProps } from '@/routes/commissioning';
import { useVerification } from './useVerification';
import { useZoneBoard } from './useZoneBoard';
import { VerificationNotices } from './VerificationNotices';
import { ZoneSwitches, type Zones } from './ZoneSwitches';

const { Title, description } = StringConstants.TesmorInstaller.zoneBoard;

/** Edits the zone settings of the current task's thermostat, or settles which hold when they differ from the job's. */
export function EditZoneBoard({ navigation, route }: CommissioningScreenProps<'EditZoneBoard'>) {
  const isOnTheWay = route.params?.isVerificationFlow === true;
  const verification = useVerification('EditZoneBoard');
  const board = useZoneBoard(isOnTheWay);

  const save = async (zones: Zones) => {
    if (!(await board.save(zones))) return;
    if (isOnTheWay) verification.send('zonesSaved');
    else whenFocused(navigation, navigation.goBack);
  };
  const refuse = () => (isOnTheWay ? void save(board.recorded) : navigation.goBack());

  return (
    <View style={styles.screen}>
      <NewNavBar Title={Title.toLowerCase()} navigation={navigation} isModalScreen={!isOnTheWay} />
      <View style={styles.screen}>
        {board.checkAgain && (
          <FailureNotice reason={StringConstants.Errors.InternetError} onRefresh={board.checkAgain} />
        )}
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={styles.description}>{description}</Text>
          <ZoneSwitches zones={board.zones} onChange={board.choose} disabled={!board.isReachable} />
        </ScrollView>
        {board.isReachable && (
          <ScreenFoot>
            <ButtonCTA text={isOnTheWay ? 'No' : 'Cancel'} action="negative" onPress={refuse} />
            <ButtonCTA text={isOnTheWay ? 'Yes' : 'Save'} onPress={() => void save(board.zones)} />
          </ScreenFoot>
        )}
        <LoadingComponent spinner={board.isBusy} />
        <VerificationNotices {...verification} />
        <Alert
          {...UpdateZoneBoardFailedAlertData}
          visible={board.hasFailed}
          onPressPositive={board.closeAlert}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { ...column, paddingBottom: Spacing.xl },
  description: { paddingHorizontal: 15, paddingVertical: Spacing.l },
});
