/*
 * Scans for networks through the thermostat and hands the picked one to the host through onPress.
 * One scan runs on mount, and the same function serves the retry in the alert and in the error
 * state. One state value drives the drawing: loading, error or the list.
 */
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useIsShown } from '@/components/common/navigation/useIsShown';
import { ErrorState } from '@/components/common/waiting/ContentState';
import { ListLoadingView } from '@/components/common/waiting/ListLoadingView';
import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';
import { getWifiSSID } from '@/utils/wifi';
import type { WifiScanEntry } from '../../local/thermostat';
import { NetworkRows } from '../network/NetworkRows';
import { scanNetworks } from '../network/scan';
import { StepText } from './StepPage';

const { Alert, Errors, Tools } = StringConstants;
const { ButtonTitle, Message, Title } = Alert;

interface NetworkPageProps {
  findAccessPoint: () => Promise<string | undefined>;
  onPress: (ap: string, secure: boolean) => void;
}

/** The first page of the network's choice: what the thermostat sees. */
export function NetworkPage({ findAccessPoint, onPress }: NetworkPageProps) {
  // One value for three cases, so a list and an error can't be shown together. An empty array is a
  // finished scan, not a failure.
  const [networks, setNetworks] = useState<WifiScanEntry[] | 'awaited' | 'failed'>('awaited');
  const isShown = useIsShown();

  // Without a joined network the scan is skipped and undefined stands for failure. After the
  // waits, a page that is no longer shown neither changes state nor alerts. The alert comes only
  // when the phone was joined and the scan still gave nothing; otherwise the error state has to
  // do.
  const scan = useCallback(async () => {
    setNetworks('awaited');
    const isJoined = await getWifiSSID();
    const found = isJoined ? await scanNetworks(await findAccessPoint()) : undefined;
    if (!isShown.current) return;
    setNetworks(found ?? 'failed');
    if (!isJoined || found) return;
    feedback.alert(Title.NoNetwork, Message.CheckLocalNetworkRouterConnectivity, [
      { text: ButtonTitle.ScanAgain, style: 'cancel', onPress: () => void scan() },
      { text: ButtonTitle.Cancel, style: 'destructive' },
    ]);
  }, [findAccessPoint, isShown]);
  // "void" keeps the promise from being returned as a cleanup. A findAccessPoint with a new
  // identity on each render would scan again and again, so callers must keep it stable.
  useEffect(() => void scan(), [scan]);

  // A secure network goes on at once, while an open one needs a "Continue" first and is passed on
  // with secure = false.
  const choose = ({ ap, secure }: WifiScanEntry) => {
    if (secure) return onPress(ap, true);
    feedback.alert(Title.UnsecuredNetwork, Message.UnsecuredWifiConnectDescription, [
      { text: ButtonTitle.Continue, onPress: () => onPress(ap, false) },
      { text: ButtonTitle.Cancel, style: 'cancel' },
    ]);
  };

  if (networks === 'awaited') return <ListLoadingView text="searching" />;
  if (networks === 'failed') {
    return (
      <ErrorState
        text={Errors.FetchWiFiListError}
        actionText={ButtonTitle.ScanAgain}
        onAction={() => void scan()}
      />
    );
  }
  return (
    <View style={{ gap: 12 }}>
      <StepText>{Tools.WifiConfigure.NetworkList.Description}</StepText>
      <View>
        <NetworkRows networks={networks} onPress={choose} />
      </View>
    </View>
  );
}
