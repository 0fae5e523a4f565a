/*
 * Leads from the list of networks to the password and then either keeps the choice for a later
 * step or sends it to the thermostat. The state "network" picks the page: undefined draws the
 * list, a value draws the password page. The pages are drawn in place with wifiConfigure, or else
 * in a sheet that a row opens. Both end in enterPassword, where routeName decides between keeping
 * and sending.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { FormScrollView } from '@/components/common/fields/FormScrollView';
import { Icon } from '@/components/common/Icon';
import { ListRow } from '@/components/common/lists/ListRow';
import { askBeforeLoss } from '@/components/common/sheets/askBeforeLoss';
import { ModalComponent } from '@/components/common/sheets/ModalComponent';
import { Text } from '@/components/common/Text';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';
import { stayAtSheets } from '@/platform/openSheets';
import type { SetupNavigation } from '@/routes/thermostatSetup';
import { useTheme } from '@/theme';
import { getWifiSSID } from '@/utils/wifi';
import { getWifiScanResults, type ManualNetworkSettings } from '../../local/thermostat';
import { joinHomeNetwork, notJoinedAlertData, notSentAlertData } from '../attempts';
import { chosenNetwork } from './chosenNetwork';
import { NetworkPage } from './NetworkPage';
import { PasswordPage } from './PasswordPage';

const { NavigationBarTitle, Tools } = StringConstants;
const Texts = Tools.SetupThermostat.SelectWifi;
const { NetworkConnected } = Routes.WifiConfigure;

interface SelectWifiProps {
  navigation: SetupNavigation;
  /** Where the way goes on. "NetworkConnected" sends the network later; for others it is sent here. */
  routeName: typeof NetworkConnected | typeof Routes.WifiConfigure.FinalizeStep;
  /** Tells the network of the thermostat that is set up, once the phone has joined it. */
  findAccessPoint: () => Promise<string | undefined>;
  /** Draws the pages in place, not in a sheet that a row opens. */
  wifiConfigure?: boolean;
}

/** Asks for the home network and then for its password. */
export function SelectWifi({
  navigation,
  routeName,
  findAccessPoint,
  wifiConfigure = false,
}: SelectWifiProps) {
  const { colors } = useTheme().theme;
  const [isOpen, setOpen] = useState(false);
  // Going back clears it, which unmounts the password page and drops what was typed there.
  const [network, setNetwork] = useState<{ ap: string; secure: boolean }>();
  // True only while joinHomeNetwork runs. It disables the button and keeps the sheet from being
  // left in the meantime.
  const [isSending, setSending] = useState(false);

  useEffect(() => {
    // The pages look for themselves. Before they open, iOS may have to ask for the local network.
    if (wifiConfigure) return;
    // Only the request itself matters here, so its result is dropped and a rejection is swallowed
    // instead of surfacing as unhandled.
    void getWifiSSID().then((isJoined) => {
      if (isJoined) getWifiScanResults().catch(() => undefined);
    });
  }, [wifiConfigure]);

  // Finishes the choice. Nothing happens without a picked network, during a sending or while the
  // phone reports no joined network. The access point is looked up at this moment, so it belongs
  // to the network that the phone is on now.
  const enterPassword = async (password: string, advancedOptions: ManualNetworkSettings) => {
    if (!network || isSending || !(await getWifiSSID())) return;
    Keyboard.dismiss();
    const accessPoint = await findAccessPoint();
    const chosen = { networkName: network.ap, password, advancedOptions, accessPoint };
    if (routeName === NetworkConnected) {
      // Kept before the navigation, because the route gets only the name and the access point. The
      // password has to be found in chosenNetwork later.
      chosenNetwork.keep(chosen);
      setOpen(false);
      // Back to the list for the next opening. Picking the same network again fills the fields
      // from what was kept.
      setNetwork(undefined);
      return navigation.navigate(routeName, { networkName: network.ap, accessPoint });
    }
    setSending(true);
    // The callback reports whether the screen has lost focus, and is asked as a function because
    // that can change during the sending.
    const outcome = await joinHomeNetwork(chosen, () => !navigation.isFocused());
    setSending(false);
    // After the user has gone elsewhere, neither an alert nor a navigation may follow from here.
    if (!navigation.isFocused()) return;
    // The sheet stays open on these two outcomes and the password page stays mounted, so the entry
    // can be corrected and sent again. Any other outcome closes the sheet and goes on.
    if (outcome === 'refused' || outcome === 'unsent') {
      stayAtSheets();
      const { title, description } =
        outcome === 'refused' ? notJoinedAlertData : notSentAlertData(accessPoint);
      return feedback.alert(title, description);
    }
    setOpen(false);
    navigation.navigate(routeName);
  };

  const page = network ? (
    <PasswordPage
      routeName={routeName}
      networkName={network.ap}
      secureNetwork={network.secure}
      loading={isSending}
      onTextChange={(password, settings) => void enterPassword(password, settings)}
    />
  ) : (
    <NetworkPage findAccessPoint={findAccessPoint} onPress={(ap, secure) => setNetwork({ ap, secure })} />
  );
  // In place there is no row, sheet or back action, so isOpen has no effect on what is drawn.
  if (wifiConfigure) return page;
  return (
    <>
      <ListRow
        title={Texts.Network}
        onPress={() => setOpen(true)}
        trailing={
          <>
            <Text>{Texts.Disconnected}</Text>
            <Icon name="chevron-thin-right" size={16} color={colors.icon.secondary} />
          </>
        }
      />
      <ModalComponent
        visibility={isOpen}
        title={Texts.Network}
        page={network ? 'password' : 'networks'}
        backActionText={network ? NavigationBarTitle.Back : NavigationBarTitle.Cancel}
        backAction={() => (network ? setNetwork(undefined) : setOpen(false))}
        leaveAction={() => isSending || askBeforeLoss(network !== undefined, () => setOpen(false))}
      >
        <FormScrollView contentContainerStyle={{ paddingHorizontal: 0 }}>{page}</FormScrollView>
      </ModalComponent>
    </>
  );
}
