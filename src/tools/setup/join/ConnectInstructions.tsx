import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  failedToScanErrorAlertData,
  localNetworkPermissionDeniedAlertData,
  locationAccessNotAllowedAlertData,
  locationServicesOffAlertData,
  wifiServicesOffAlertData,
} from '@/components/common/alerts/catalogue';
import { StepTextView } from '@/components/common/alerts/StepTextView';
import type { AlertData } from '@/components/common/alerts/types';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { untilFocused } from '@/components/common/navigation/untilFocused';
import { useIsShown } from '@/components/common/navigation/useIsShown';
import { SvgIcon } from '@/components/common/SvgIcon';
import { Text } from '@/components/common/Text';
import { Images } from '@/constants/images';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { SetupScreenProps } from '@/routes/thermostatSetup';
import type { ThermostatFlowParams } from '@/routes/tools';
import { CommonStyles } from '@/theme';
import { showToast } from '@/utils/common';
import { otherNetworkAlertData } from '../../local/otherNetwork';
import { ThermostatProtocolTypes } from '../../local/protocols';
import { ConnectNetworkAlerts, joinedAccessPoint, setThermostatProperties } from '../../local/thermostat';
import { SetupAlert } from '../SetupAlert';
import { SetupPage } from '../SetupPage';
import { usePause } from '../usePause';
import { findObstacle, isLocalNetworkInQuestion } from './obstacles';

const { ResponseStatus, Screen } = StringConstants;
const Texts = StringConstants.Tools.SetupThermostat.ConnectInstructions;

const alerts: Record<ConnectNetworkAlerts, AlertData> = {
  [ConnectNetworkAlerts.FailedToScan]: failedToScanErrorAlertData,
  [ConnectNetworkAlerts.LocationServiceOff]: locationServicesOffAlertData,
  [ConnectNetworkAlerts.WifiServiceOff]: wifiServicesOffAlertData,
  [ConnectNetworkAlerts.LocationAccessNotAllowed]: locationAccessNotAllowedAlertData,
  [ConnectNetworkAlerts.WifiDisconnected]: failedToScanErrorAlertData,
};

const waits = {
  connection: 'Checking the connection...',
  permission: 'If your phone asks, allow the app to find devices on the local network...',
  dealerAccess: 'Preparing the thermostat...',
};
type Wait = keyof typeof waits;

/** The time that the user has to answer the phone's question. */
const ANSWERING_TIME = 10_000;

/** How to join the thermostat's own network in the phone's settings; goes on once the phone is there. */
export function ConnectInstructions({
  navigation,
  route: { params },
}: SetupScreenProps<Partial<ThermostatFlowParams> | undefined>) {
  const inModal = params?.inModal ?? true;
  const [wait, setWait] = useState<Wait>();
  const [alert, setAlert] = useState<AlertData>();
  const isShown = useIsShown();
  const isBusy = useRef(false);
  const pause = usePause();

  /** Gives the network of the thermostat that the phone has joined, or the alert that keeps the user here. */
  const connect = async (protocolName: string): Promise<string | AlertData> => {
    setWait('connection');
    const obstacle = await findObstacle();
    if (obstacle) return alerts[obstacle];
    const accessPoint = await joinedAccessPoint();
    if (!accessPoint) return failedToScanErrorAlertData;
    const meant = params?.accessPoint ?? accessPoint;
    if (accessPoint !== meant) return otherNetworkAlertData(meant);
    if (await isLocalNetworkInQuestion()) {
      setWait('permission');
      await pause(ANSWERING_TIME);
    }
    if (protocolName === ThermostatProtocolTypes.R33) return accessPoint;
    setWait('dealerAccess');
    const { status } = await setThermostatProperties({ dealerAccessResponseId: '' }, accessPoint);
    return status === ResponseStatus.Success ? accessPoint : localNetworkPermissionDeniedAlertData;
  };

  const proceed = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    const protocol = params?.protocol ?? ThermostatProtocolTypes.R33;
    const joined = await connect(protocol).catch(() => failedToScanErrorAlertData);
    await untilFocused(navigation);
    isBusy.current = false;
    if (!isShown.current) return;
    setWait(undefined);
    if (typeof joined !== 'string') return setAlert(joined);
    navigation.navigate(inModal ? Routes.WifiConfigure.NetworkList : Routes.AddSystemProfile, {
      protocol,
      accessPoint: joined,
    });
    showToast('Connected to thermostat hotspot', 100);
  };

  return (
    <SetupPage
      title={Screen.ConnectToThermostat}
      navigation={navigation}
      waitingFor={wait && waits[wait]}
      foot={<ButtonCTA text={Texts.Continue} onPress={() => void proceed()} />}
      alert={<SetupAlert alert={alert} onClose={() => setAlert(undefined)} />}
    >
      <View>
        <Text accessibilityRole="header" style={CommonStyles.title}>
          {Texts.Important}
        </Text>
        <Text style={CommonStyles.description}>{Texts.ReadAllSteps}</Text>
      </View>
      <StepTextView pointNo={1} description={Texts.Step1} />
      <Text accessibilityRole="header" style={CommonStyles.title}>
        {Texts.InMobileDevice}
      </Text>
      <View style={styles.picture}>
        <SvgIcon Image={Images.SVGs.setupThermostat.connectInstructions} width="100%" height="100%" />
      </View>
      <StepTextView pointNo={2} description={Texts.Step2.trimStart()} />
      <StepTextView pointNo={3} description={Texts.Step3} />
      <StepTextView pointNo={4} description={Texts.Step4} />
    </SetupPage>
  );
}

const styles = StyleSheet.create({ picture: { height: 180 } });
