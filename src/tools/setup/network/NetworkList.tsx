import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  localNetworkPermissionDeniedAlertData,
  noNetworkFoundAlertData,
  thermostatNotAPAlertData,
  unsecureNetworkAlertData,
} from '@/components/common/alerts/catalogue';
import { AlertType, type AlertData } from '@/components/common/alerts/types';
import { Spacing } from '@/components/common/layout';
import { useIsShown } from '@/components/common/navigation/useIsShown';
import { Text } from '@/components/common/Text';
import { ErrorState } from '@/components/common/waiting/ContentState';
import { ListLoadingView } from '@/components/common/waiting/ListLoadingView';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { SetupScreenProps, ThermostatSetupStack } from '@/routes/thermostatSetup';
import { otherNetworkAlertData } from '../../local/otherNetwork';
import {
  getWifiScanResults,
  isOffAccessPoint,
  isOnOtherNetwork,
  type WifiScanEntry,
} from '../../local/thermostat';
import { SetupAlert } from '../SetupAlert';
import { SetupPage } from '../SetupPage';
import { usePause } from '../usePause';
import { NetworkRows } from './NetworkRows';
import { networksOf, scanNetworks } from './scan';

const { Alert, Errors, Tools } = StringConstants;

/** The networks that the thermostat sees, or the alert that says why there are none. */
async function look(accessPoint?: string): Promise<WifiScanEntry[] | AlertData> {
  // iOS lets no request through before the user has allowed the local network.
  const first = await getWifiScanResults(accessPoint).catch(() => undefined);
  if (await isOffAccessPoint()) return thermostatNotAPAlertData;
  if (accessPoint && (await isOnOtherNetwork(accessPoint))) return otherNetworkAlertData(accessPoint);
  if (!first) return localNetworkPermissionDeniedAlertData;
  return networksOf(first) ?? (await scanNetworks(accessPoint)) ?? noNetworkFoundAlertData;
}

/** Asks which of the networks that the thermostat sees is the home's. */
export function NetworkList({
  navigation,
  route: { params },
}: SetupScreenProps<ThermostatSetupStack['NetworkList']>) {
  const { previousScreen, accessPoint } = params;
  const [isScanning, setScanning] = useState(true);
  const [networks, setNetworks] = useState<WifiScanEntry[]>();
  const [chosen, setChosen] = useState<WifiScanEntry>();
  const [alert, setAlert] = useState<AlertData>();
  const isShown = useIsShown();
  const pause = usePause();

  const scan = useCallback(async () => {
    setScanning(true);
    const found = await look(accessPoint);
    if (!isShown.current) return;
    setScanning(false);
    setNetworks(Array.isArray(found) ? found : undefined);
    setAlert(Array.isArray(found) ? undefined : found);
  }, [accessPoint, isShown]);
  useEffect(() => void scan(), [scan]);

  const leave = () => {
    if (previousScreen === Routes.ThermostatSetup.ProfileUploadComplete) navigation.goBack();
    else navigation.getParent()?.goBack();
  };
  const open = ({ ap, secure }: WifiScanEntry) =>
    navigation.navigate(Routes.WifiConfigure.PasswordConnect, { wifiAp: ap, secure, accessPoint });
  const choose = (network: WifiScanEntry) => {
    setChosen(network);
    if (network.secure) open(network);
    else setAlert(unsecureNetworkAlertData);
  };
  const accept = ({ title }: AlertData) => {
    if (title === unsecureNetworkAlertData.title && chosen) open(chosen);
    if (title === noNetworkFoundAlertData.title) void scan();
  };

  return (
    <SetupPage
      title={Tools.SetupThermostat.SelectWifi.Title}
      navigation={navigation}
      onLeave={leave}
      closes
      contentStyle={styles.content}
      alert={
        <SetupAlert
          alert={alert}
          onClose={() => setAlert(undefined)}
          onAccept={accept}
          onAction={
            alert?.alertType === AlertType.localNetworkServices ? () => void pause(500).then(scan) : undefined
          }
        />
      }
    >
      <Text style={styles.description}>{Tools.WifiConfigure.NetworkList.Description}</Text>
      {isScanning ? (
        <ListLoadingView text="searching" textCustomStyle={styles.searching} />
      ) : networks ? (
        <View>
          <NetworkRows networks={networks} onPress={choose} />
        </View>
      ) : (
        <ErrorState
          text={Errors.FetchWiFiListError}
          actionText={Alert.ButtonTitle.ScanAgain}
          onAction={() => void scan()}
        />
      )}
    </SetupPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 0, paddingBottom: 120 },
  description: { paddingHorizontal: 15, paddingBottom: Spacing.s },
  searching: { marginLeft: 15 },
});
