import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { wifiPasswordMinimumLengthAlertData } from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { TextButton } from '@/components/common/buttons/TextButton';
import { PasswordField } from '@/components/common/fields/PasswordField';
import { Spacing } from '@/components/common/layout';
import { untilFocused } from '@/components/common/navigation/untilFocused';
import { useIsShown } from '@/components/common/navigation/useIsShown';
import { Text } from '@/components/common/Text';
import { termsOfUse } from '@/constants/externalContacts';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { links } from '@/platform/links';
import type { SetupScreenProps, ThermostatSetupStack } from '@/routes/thermostatSetup';
import { useThemeAwareObject, type Theme } from '@/theme';
import { apModeNetworkInfo } from '../../local/thermostat';
import { joinHomeNetwork, notJoinedAlertData, notSentAlertData } from '../attempts';
import { SetupAlert } from '../SetupAlert';
import { SetupPage } from '../SetupPage';
import { usePause } from '../usePause';
import { areAddressesValid, ManualSettings } from './ManualSettings';

const { Tools } = StringConstants;
const Texts = Tools.WifiConfigure.PasswordConnect;

const SHORTEST_PASSWORD = 8;

/** The time that a thermostat takes to join a network and to show it. */
const JOINING_TIME = 10_000;

const waits = {
  sending: 'Sending the network to the thermostat...',
  joining: 'The thermostat is joining the network...',
};

/** Takes the home network's password and hands both to the thermostat. */
export function PasswordConnect({
  navigation,
  route: { params },
}: SetupScreenProps<ThermostatSetupStack['PasswordConnect']>) {
  const styles = useThemeAwareObject(createStyles);
  const { wifiAp, secure, accessPoint } = params;
  const [password, setPassword] = useState('');
  const [settings, setSettings] = useState(apModeNetworkInfo);
  const [wait, setWait] = useState<keyof typeof waits>();
  const [alert, setAlert] = useState<AlertData>();
  const isShown = useIsShown();
  const pause = usePause();
  const endWait = useRef<() => void>(undefined);
  const isGivenUp = useRef(false);

  const connect = async () => {
    if (!areAddressesValid(settings)) return;
    Keyboard.dismiss();
    if (secure && password.trim().length < SHORTEST_PASSWORD) {
      return setAlert(wifiPasswordMinimumLengthAlertData);
    }
    setWait('sending');
    isGivenUp.current = false;
    const network = {
      networkName: wifiAp,
      password: secure ? password : '',
      advancedOptions: settings,
      accessPoint,
    };
    const outcome = await joinHomeNetwork(network, () => isGivenUp.current || !isShown.current);
    if (!isShown.current) return;
    if (outcome === 'refused' || outcome === 'unsent') {
      setWait(undefined);
      return setAlert(outcome === 'refused' ? notJoinedAlertData : notSentAlertData(accessPoint));
    }
    // Only the thermostat's display tells whether it could join: the next screen explains how.
    setWait('joining');
    await Promise.race([pause(JOINING_TIME), new Promise<void>((end) => (endWait.current = end))]);
    await untilFocused(navigation);
    navigation.navigate(Routes.WifiConfigure.WifiConnected, { accessPoint });
    setWait(undefined);
  };

  const leave = {
    // What is on its way may arrive, so the user stays until it is known; it is not sent once more.
    sending: () => (isGivenUp.current = true),
    // The thermostat has the network already: whoever will not wait still needs to know how to look.
    joining: () => endWait.current?.(),
  };

  return (
    <SetupPage
      title={Tools.SetupThermostat.SelectWifi.Title}
      navigation={navigation}
      onLeave={wait && leave[wait]}
      waitingFor={wait && waits[wait]}
      alert={<SetupAlert alert={alert} onClose={() => setAlert(undefined)} />}
    >
      <Text accessibilityRole="header" numberOfLines={2} style={styles.network}>
        {wifiAp}
      </Text>
      {secure && (
        <View style={styles.password}>
          <Text>{Texts.Description}</Text>
          <PasswordField
            placeholder={Texts.PasswordPlaceholder}
            value={password}
            onChangeText={setPassword}
            autoComplete="off"
          />
        </View>
      )}
      <ManualSettings settings={settings} onChange={setSettings} />
      <ButtonCTA text={Texts.Connect} onPress={() => void connect()} />
      <Text style={styles.terms}>{Texts.WifiAccessDesc}</Text>
      <TextButton text="View terms" onPress={() => void links.open(termsOfUse).catch(() => undefined)} />
    </SetupPage>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    network: { color: colors.text.title, fontSize: 20, fontWeight: 'bold' },
    password: { gap: Spacing.s },
    terms: { color: colors.text.secondary, fontSize: 15, lineHeight: 20 },
  });
