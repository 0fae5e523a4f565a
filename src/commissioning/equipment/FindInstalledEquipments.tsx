/*
 * Connects two sources of equipment to the same page and leads on to the choice of a profile. For
 * a job, the units in the flow are turned into families and the result is stored in that flow. For
 * a joined access point, useLocalEquipment runs the search, its stage decides between page and
 * alerts, and a new flow is opened with the result. On the second path, leaving also disconnects
 * the phone from the thermostat.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/components/common/alerts/Alert';
import {
  equipmentSetupNotReadyAlertData,
  thermostatNotAPAlertData,
} from '@/components/common/alerts/catalogue';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { StringConstants } from '@/constants/strings';
import { hand, openFlow, useFlow, useFlowSelector } from '@/flow';
import type { CommissioningScreenProps, InstalledEquipment } from '@/routes/commissioning';
import { disconnectFromThermostat } from '@/tools/local/thermostat';
import { sinceWhen } from '../sinceWhen';
import { familiesOf } from './cloudEquipment';
import { EquipmentPage } from './EquipmentPage';
import { useLocalEquipment } from './useLocalEquipment';

const { Alert: AlertTexts, TesmorInstaller } = StringConstants;
const { ApplyProfiles } = TesmorInstaller;

type Props = CommissioningScreenProps<'FindInstalledEquipments'>;

/** Shows the equipment of a job's thermostat, which a profile is to be chosen for, as the cloud has found it. */
export function EquipmentOfJob({ navigation }: Props) {
  const { id: flow, dispatch } = useFlow();
  const units = useFlowSelector(({ job }) => job.thermostatVerification.equipments);
  const [equipment, setEquipment] = useState<InstalledEquipment[]>();
  // Looking up the families is asynchronous. The flag drops a result that arrives after the screen
  // has gone or the units have changed, so an older lookup can't overwrite a newer one.
  useEffect(() => {
    let isOver = false;
    void familiesOf(units).then((found) => {
      if (!isOver) setEquipment(found);
    });
    return () => {
      isOver = true;
    };
  }, [units]);

  return (
    <View style={styles.screen}>
      <NewNavBar Title={ApplyProfiles.FindInstalledEquipments} navigation={navigation} />
      <EquipmentPage
        equipment={equipment}
        onContinue={(found) => {
          // The equipment is put into the flow before the next screen opens on that same flow, so
          // it is there when that screen first reads it.
          dispatch(hand({ equipment: found }));
          navigation.navigate('ApplySystemProfile', { flow });
        }}
      />
    </View>
  );
}

/** The same for the thermostat whose access point the phone has joined, as it tells itself. */
export function EquipmentOfThermostat({ navigation }: Props) {
  const { search, accessPoint, wait, lookAgain } = useLocalEquipment();
  // The alert for equipment that isn't ready stays open while waiting; only its button and its
  // warning text change.
  const isWaiting = search.stage === 'waiting';
  // Null says that detection was skipped, which differs from a list of units. The access point
  // goes along in both cases.
  const chooseProfile = (equipment: InstalledEquipment[] | null) =>
    navigation.navigate('ApplySystemProfile', openFlow('joinedThermostat', hand({ equipment, accessPoint })));

  // Neither way out waits for this, and a failure is swallowed: the user gets away even if the
  // phone can't disconnect.
  const disconnect = () => void disconnectFromThermostat(accessPoint).catch(() => undefined);
  const leave = () => {
    disconnect();
    navigation.goBack();
  };
  // Unlike leave, which goes one screen back, this returns to the first screen of the stack.
  const giveUp = () => {
    disconnect();
    navigation.dispatch(StackActions.popToTop());
  };
  // The back action must take the same way as the button in the bar, or the phone would stay on
  // the thermostat's access point.
  useBackAction(leave);

  return (
    <View style={styles.screen}>
      <NewNavBar Title={ApplyProfiles.FindInstalledEquipments} backOption={leave} />
      <View style={styles.screen}>
        <EquipmentPage
          equipment={search.stage === 'found' ? search.equipment : undefined}
          onContinue={chooseProfile}
        />
        <Alert
          {...equipmentSetupNotReadyAlertData}
          visible={search.stage === 'notReady' || isWaiting}
          warningText={isWaiting ? sinceWhen(search.since) : undefined}
          positiveButtonLoading={isWaiting}
          onPressPositive={wait}
          onPressNegative={giveUp}
          actionButtonText={AlertTexts.ButtonTitle.SkipDetection}
          actionButtonPosition="bottom"
          onPressAction={() => chooseProfile(null)}
        />
        <Alert
          {...thermostatNotAPAlertData}
          visible={search.stage === 'notConnected'}
          onPressPositive={() => {
            // The search goes on when the user is back.
            lookAgain();
            navigation.navigate('ConnectToThermostatHotspot', { inModal: false });
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
