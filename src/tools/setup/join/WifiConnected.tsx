import { StackActions } from '@react-navigation/native';
import { Image, StyleSheet } from 'react-native';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { TextButton } from '@/components/common/buttons/TextButton';
import { Text } from '@/components/common/Text';
import { Images } from '@/constants/images';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { SetupScreenProps, ThermostatSetupStack } from '@/routes/thermostatSetup';
import { ThermostatProtocolTypes } from '../../local/protocols';
import { SetupPage } from '../SetupPage';

const Texts = StringConstants.Tools.SetupThermostat.WifiConnected;

/** How to see on the thermostat whether it has joined the home network, and what to do when it hasn't. */
export function WifiConnected({
  navigation,
  route: { params },
}: SetupScreenProps<ThermostatSetupStack['WifiConnected']>) {
  const isAfterProfile = params.previousScreen === Routes.HalvernInstaller.ProfileApplied;
  const owner = navigation.getParent();
  const finish = () => owner?.dispatch(StackActions.popToTop());
  const retry = () => {
    finish();
    owner?.dispatch(
      StackActions.push(Routes.ThermostatSetup.ModalStackNavigator, {
        inModal: true,
        screen: Routes.ThermostatSetup.ConnectToThermostatHotspot,
        initial: true,
        protocol: ThermostatProtocolTypes.R33,
        accessPoint: params.accessPoint,
      }),
    );
  };

  return (
    <SetupPage
      title={StringConstants.Screen.ConnectToHomeWifi}
      navigation={navigation}
      onLeave={isAfterProfile ? undefined : finish}
      closes
      backMode={!isAfterProfile}
      foot={<ButtonCTA text={Texts.Done} onPress={finish} />}
    >
      <Text>{Texts.Description}</Text>
      <Image source={Images.setup_thermostat.step_5} resizeMode="contain" style={styles.picture} />
      <Text accessibilityRole="header" style={styles.heading}>
        {Texts.NotConnectedTitle}
      </Text>
      <Text>{Texts.NotConnectedDescription}</Text>
      <TextButton text={Texts.RetryConnection} onPress={retry} />
    </SetupPage>
  );
}

const styles = StyleSheet.create({
  picture: { width: 150, height: 150, alignSelf: 'center' },
  heading: { fontWeight: 'bold' },
});
