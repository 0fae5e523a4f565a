/*
 * Holds the screens by which a thermostat gets its home network, in two ways. ConnectToWifi lets
 * the network be chosen or skipped, and NetworkConnected shows the choice before FinalizeSetup;
 * the password waits in chosenNetwork and is not among the route parameters. SelectHomeWifi sends
 * the network right away and goes on to FinalizeStep. What travels between the screens is the
 * name, the access point and a FinalizeType.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { ListRow } from '@/components/common/lists/ListRow';
import { Text } from '@/components/common/Text';
import { Images } from '@/constants/images';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { SetupScreenProps } from '@/routes/thermostatSetup';
import { CommonStyles, useTheme } from '@/theme';
import { chosenNetwork } from './chosenNetwork';
import { FinalizeType } from './finalizeType';
import { SelectWifi } from './SelectWifi';
import { LinkRow, StepPage, StepText } from './StepPage';
import { useFirstAccessPoint } from './useFirstAccessPoint';

const { SetupThermostat, WifiConfigure, WifiSetup } = StringConstants.Tools;
const Texts = SetupThermostat.ConnectToWifi;
/**
 * Renamed because components called FinalizeStep and NetworkConnected are declared below.
 */
const { FinalizeStep: FinalizeStepRoute, NetworkConnected: NetworkConnectedRoute } = Routes.WifiConfigure;

/** Asks for the home network, or goes on without one. */
export function ConnectToWifi({
  navigation,
  route: { params },
}: SetupScreenProps<{ systemProfileData?: object } | undefined>) {
  const findAccessPoint = useFirstAccessPoint();
  // Returns forget as the cleanup, so the kept password goes when this screen unmounts. While a
  // later screen lies on top of it in the stack it stays mounted, and the choice survives until it
  // is needed. forget doesn't use "this", so it can be passed bare.
  useEffect(() => chosenNetwork.forget, []);
  // Looking up the access point takes time. If the user has left the screen by then, the
  // navigation is dropped so that it can't pull them away from where they are. params may be
  // undefined, hence the optional access.
  const skip = async () => {
    const accessPoint = await findAccessPoint();
    if (!navigation.isFocused()) return;
    navigation.navigate(Routes.ThermostatSetup.FinalizeSetup, {
      type: FinalizeType.Skip,
      systemProfileData: params?.systemProfileData,
      accessPoint,
    });
  };
  return (
    <StepPage navigation={navigation} title={WifiSetup.Configure}>
      <StepText>{Texts.Description}</StepText>
      <View>
        <Text
          accessibilityRole="header"
          style={[CommonStyles.title, CommonStyles.containerPaddingHorizontal]}
        >
          {Texts.SelectWifiTitle}
        </Text>
        <SelectWifi
          navigation={navigation}
          routeName={NetworkConnectedRoute}
          findAccessPoint={findAccessPoint}
        />
      </View>
      <StepText>{Texts.SkipDescription}</StepText>
      <LinkRow text={Texts.SkipTitle.trim()} onPress={() => void skip()} />
    </StepPage>
  );
}

/** The network that the thermostat will be given. */
export function NetworkConnected({
  navigation,
  route: { params },
}: SetupScreenProps<{ networkName: string; accessPoint?: string }>) {
  // The tick uses the colour of a switched-on track, so it follows the theme.
  const { colors } = useTheme().theme;
  // Hands on the access point found when the network was chosen, without looking it up again. The
  // password is left out on purpose of the parameters; chosenNetwork has it.
  const proceed = () =>
    navigation.navigate(Routes.ThermostatSetup.FinalizeSetup, {
      type: FinalizeType.Finalize,
      networkName: params.networkName,
      accessPoint: params.accessPoint,
    });
  return (
    <StepPage navigation={navigation} title={WifiSetup.Configure} onNext={proceed}>
      <StepText>{WifiConfigure.NetworkConnected.Decsription}</StepText>
      <View>
        <ListRow
          title={WifiConfigure.NetworkConnected.NetworkName}
          trailing={
            <Text numberOfLines={1} style={styles.network}>
              {params.networkName}
            </Text>
          }
        />
        <ListRow
          title={WifiConfigure.NetworkConnected.WifiConfiguredCheck}
          trailing={<Icon name={Images.ionIcon.tickmark} size={25} color={colors.switch.trackOn} />}
        />
      </View>
    </StepPage>
  );
}

/** Asks for the home network and sends it at once. */
export const SelectHomeWifi = ({ navigation }: SetupScreenProps) => (
  <StepPage navigation={navigation}>
    <SelectWifi
      navigation={navigation}
      routeName={FinalizeStepRoute}
      findAccessPoint={useFirstAccessPoint()}
      wifiConfigure
    />
  </StepPage>
);

/** The thermostat has its home network. */
export function FinalizeStep({ navigation }: SetupScreenProps) {
  // Goes back to the first screen of the stack rather than one step, so the finished sending can't
  // be reached again by going back. The header's back and the link below share it.
  const finish = () => navigation.dispatch(StackActions.popToTop());
  return (
    <StepPage navigation={navigation} title={WifiSetup.Configure} onLeave={finish}>
      <StepText>{SetupThermostat.FinalizeSetup.Description2}</StepText>
      <Image source={Images.setup_thermostat.step_5} resizeMode="contain" style={styles.picture} />
      <LinkRow text={WifiSetup.BackToTools} onPress={finish} />
    </StepPage>
  );
}

/**
 * The name may shrink and takes at most 60% of the row, so a long one is cut to a line and leaves
 * room for the row's title.
 */
const styles = StyleSheet.create({
  network: { flexShrink: 1, maxWidth: '60%' },
  picture: { width: 150, height: 150, alignSelf: 'center' },
});
