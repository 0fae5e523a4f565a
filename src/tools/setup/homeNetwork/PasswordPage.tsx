/*
 * Collects the password and the advanced settings for one picked network and hands both to the
 * host through onTextChange. The fields start from what chosenNetwork still holds, if that is for
 * the same network, and live in local state from then on. Two checks stand before the hand-over:
 * completeness disables the button, and the addresses are checked on the press.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/components/common/buttons/TextButton';
import { PasswordField } from '@/components/common/fields/PasswordField';
import { Icon } from '@/components/common/Icon';
import { Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { ListLoadingView } from '@/components/common/waiting/ListLoadingView';
import { Colors } from '@/constants/colors';
import { Images } from '@/constants/images';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { apModeNetworkInfo, type ManualNetworkSettings } from '../../local/thermostat';
import { advancedOptionsFields, areAddressesValid, ManualSettings } from '../network/ManualSettings';
import { chosenNetwork } from './chosenNetwork';

const Texts = StringConstants.Tools.WifiConfigure.PasswordConnect;

interface PasswordPageProps {
  routeName: string;
  networkName: string;
  secureNetwork: boolean;
  /** The host is sending what was entered. */
  loading: boolean;
  onTextChange: (password: string, settings: ManualNetworkSettings) => void;
}

/** The second page of the network's choice. It sends nothing itself. */
export function PasswordPage({
  routeName,
  networkName,
  secureNetwork,
  loading,
  onTextChange,
}: PasswordPageProps) {
  // Read on each render, but only the first one counts, as useState ignores its initial value
  // later.
  const kept = chosenNetwork.get();
  // The name must match: with "Home" kept and "Guest" picked, the password starts empty instead of
  // carrying over that of "Home".
  const refused = kept?.networkName === networkName ? kept : undefined;
  const [password, setPassword] = useState(refused?.password ?? '');
  const [settings, setSettings] = useState(refused?.advancedOptions ?? apModeNetworkInfo);
  // Chooses the wording only: on the way to NetworkConnected the host keeps the entry for later,
  // so the button says "save" rather than "connect".
  const isSentLater = routeName === Routes.WifiConfigure.NetworkConnected;
  // An open network needs no password. The advanced fields count only while dhcpEnabled is true;
  // then a single empty one keeps the button disabled.
  const isComplete =
    (!secureNetwork || password !== '') &&
    (!settings.dhcpEnabled || advancedOptionsFields.every(({ edits }) => settings[edits] !== ''));

  return (
    <View style={styles.page}>
      <Text accessibilityRole="header" numberOfLines={2} style={styles.network}>
        {networkName}
      </Text>
      {secureNetwork ? (
        <>
          <Text>{isSentLater ? Texts.Description : Texts.Description1}</Text>
          <PasswordField
            placeholder={Texts.PasswordPlaceholder}
            value={password}
            onChangeText={setPassword}
            autoComplete="off"
          />
        </>
      ) : (
        <UnsecuredNetworkWarning />
      )}
      <ManualSettings settings={settings} onChange={setSettings} />
      <TextButton
        text={isSentLater ? Texts.Save : Texts.Connect}
        disabled={!isComplete || loading}
        onPress={() => {
          // With addresses that don't pass, the press hands nothing over. An open network gets ''
          // even if a password was kept under the same name from before.
          if (areAddressesValid(settings)) onTextChange(secureNetwork ? password : '', settings);
        }}
      />
      {loading && <ListLoadingView text="Sending the network to the thermostat..." />}
    </View>
  );
}

/**
 * Takes the place of the password field for an open network. The button below stays usable, so
 * this informs and doesn't block.
 */
const UnsecuredNetworkWarning = () => (
  <>
    <View style={styles.warning}>
      <Icon name={Images.ionIcon.warning} size={35} color={Colors.errorRed} />
      <Text accessibilityRole="header" style={styles.heading}>
        {Texts.Title}
      </Text>
    </View>
    <Text>
      This wifi network is not secured with a password. Connecting could present a security risk by exposing
      your network traffic to others.
    </Text>
    <Text>{Texts.Confirmation}</Text>
  </>
);

const styles = StyleSheet.create({
  page: { gap: Spacing.s, padding: 15 },
  network: { fontSize: 20, fontWeight: 'bold' },
  warning: { flexDirection: 'row', alignItems: 'center', gap: Spacing.m },
  heading: { fontWeight: 'bold' },
});
