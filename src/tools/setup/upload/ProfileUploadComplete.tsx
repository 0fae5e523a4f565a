import { StackActions } from '@react-navigation/native';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { TextButton } from '@/components/common/buttons/TextButton';
import { Text } from '@/components/common/Text';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { SetupScreenProps } from '@/routes/thermostatSetup';
import { ThermostatProtocolTypes } from '../../local/protocols';
import { isApModeConnected } from '../../local/thermostat';
import { endAccessPoint } from '../attempts';
import { SetupPage } from '../SetupPage';

const { SystemProfile, ConnectToWifi, ThermostatConnect } = StringConstants.Tools.SetupThermostat;
const {
  ModalStackNavigator,
  ConnectToThermostatHotspot,
  ProfileUploadComplete: OwnRoute,
} = Routes.ThermostatSetup;

/** The thermostat has its profile; its home network is next. */
export function ProfileUploadComplete({
  navigation,
  route: { params },
}: SetupScreenProps<{ accessPoint: string }>) {
  const { accessPoint } = params;
  const handleContinuePress = async () => {
    const isJoined = await isApModeConnected();
    if (!navigation.isFocused()) return;
    navigation.navigate(ModalStackNavigator, {
      inModal: true,
      initial: true,
      screen: isJoined ? Routes.WifiConfigure.NetworkList : ConnectToThermostatHotspot,
      params: {
        previousScreen: isJoined ? OwnRoute : '',
        protocol: ThermostatProtocolTypes.R33,
        accessPoint,
      },
    });
  };
  const handleSkipConnection = () => {
    navigation.dispatch(StackActions.popToTop());
    void endAccessPoint(accessPoint);
  };

  return (
    <SetupPage
      title={StringConstants.Screen.ConnectToHomeWifi}
      navigation={navigation}
      foot={<ButtonCTA text={ThermostatConnect.ContinueButton} onPress={() => void handleContinuePress()} />}
    >
      <Text>{SystemProfile.UploadCompleteDescription1}</Text>
      <Text>{SystemProfile.UploadCompleteDescription2}</Text>
      <Text>{SystemProfile.UploadCompleteDescription3}</Text>
      <TextButton text={ConnectToWifi.SkipTitle.trim()} onPress={handleSkipConnection} />
    </SetupPage>
  );
}
