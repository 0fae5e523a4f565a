import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { connectThermostatAlertData } from '@/components/common/alerts/catalogue';
import { StepTextView } from '@/components/common/alerts/StepTextView';
import type { AlertData } from '@/components/common/alerts/types';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { Text } from '@/components/common/Text';
import { Images } from '@/constants/images';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { SetupScreenProps } from '@/routes/thermostatSetup';
import type { ThermostatFlowParams } from '@/routes/tools';
import { CommonStyles } from '@/theme';
import { SetupAlert } from '../SetupAlert';
import { SetupPage } from '../SetupPage';

const { Screen } = StringConstants;
const Texts = StringConstants.Tools.SetupThermostat.ThermostatConnect;
const { setup_thermostat: pictures } = Images;

/** How to put the thermostat into its access-point mode. */
export function ConnectToThermostatHotspot({
  navigation,
  route: { params },
}: SetupScreenProps<Partial<ThermostatFlowParams> | undefined>) {
  const { inModal = true, protocol, accessPoint } = params ?? {};
  const [alert, setAlert] = useState<AlertData | undefined>(connectThermostatAlertData);

  const proceed = () => {
    const instructions = Routes.ThermostatSetup.ConnectInstructions;
    if (!inModal) return navigation.navigate(instructions, { inModal, protocol, accessPoint });
    navigation.navigate(Routes.ThermostatSetup.ModalStackNavigator, {
      inModal,
      protocol,
      accessPoint,
      screen: instructions,
    });
  };

  return (
    <SetupPage
      title={inModal ? Screen.ConnectToHomeWifi : Screen.ConnectToThermostat}
      navigation={navigation}
      closes={inModal}
      foot={<ButtonCTA text={Texts.ContinueButton} onPress={proceed} />}
      alert={
        <SetupAlert alert={alert} image={Images.connectAlertWarning} onClose={() => setAlert(undefined)} />
      }
    >
      <Text accessibilityRole="header" style={CommonStyles.title}>
        {Texts.StepITitle}
      </Text>
      <Image source={pictures.step_1} resizeMode="contain" style={styles.picture} />
      <StepTextView pointNo={1} description={Texts.Point1} />
      <Image source={pictures.step_2} resizeMode="contain" style={styles.picture} />
      <StepTextView pointNo={2} description={Texts.Point2} />
      <StepTextView pointNo={3} description={Texts.Point3} />
    </SetupPage>
  );
}

const styles = StyleSheet.create({ picture: { width: 140, height: 110, alignSelf: 'center' } });
