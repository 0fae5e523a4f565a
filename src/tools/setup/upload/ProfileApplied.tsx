import { useState } from 'react';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { untilFocused } from '@/components/common/navigation/untilFocused';
import { Text } from '@/components/common/Text';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { leaveTools } from '@/flow/leaveTools';
import type { SetupScreenProps } from '@/routes/thermostatSetup';
import type { ToolsStack } from '@/routes/tools';
import { isApModeConnected } from '../../local/thermostat';
import { endAccessPoint } from '../attempts';
import { SetupPage } from '../SetupPage';
import { usePause } from '../usePause';

const Texts = StringConstants.TesmorInstaller.ProfileApplied;
const { ProfileApplied: OwnRoute } = Routes.HalvernInstaller;
const { NetworkList, WifiConnected } = Routes.WifiConfigure;

/** The time that the phone takes to find its way back to a network with internet. */
const RETURN_TIME = 10_000;

/** The end of applying a profile: back to work, or on to the thermostat's home network. */
export function ProfileApplied({
  navigation,
  route: { params },
}: SetupScreenProps<ToolsStack['ProfileApplied']>) {
  const { disconnectHotspot, accessPoint } = params;
  const [isDisconnecting, setDisconnecting] = useState(false);
  const pause = usePause();

  const backToTools = async () => {
    if (disconnectHotspot) {
      setDisconnecting(true);
      if (await endAccessPoint(accessPoint)) await pause(RETURN_TIME);
    }
    await untilFocused(navigation);
    leaveTools(navigation);
  };
  const connectToWifi = async () => {
    const inModal = await isApModeConnected();
    if (!navigation.isFocused()) return;
    navigation.navigate(Routes.ThermostatSetup.ModalStackNavigator, {
      inModal,
      initial: true,
      screen: inModal ? NetworkList : WifiConnected,
      params: { previousScreen: OwnRoute, accessPoint },
    });
  };

  return (
    <SetupPage
      title={StringConstants.Screen.ApplySystemProfile}
      navigation={navigation}
      onLeave={navigation.goBack}
      waitingFor={isDisconnecting ? StringConstants.Loader.Disconnecting : undefined}
      foot={
        <>
          <ButtonCTA text={Texts.BackToTools} onPress={() => void backToTools()} />
          <ButtonCTA text={Texts.ConnectToWifi} onPress={() => void connectToWifi()} />
        </>
      }
    >
      <Text>{Texts.Description}</Text>
    </SetupPage>
  );
}
