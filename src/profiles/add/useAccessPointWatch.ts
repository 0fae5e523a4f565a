import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { useNetworkState } from '@/platform/network';
import { isApModeConnected } from '@/tools/local/thermostat';

/** A phone that changes its network is on none for a moment. */
const SETTLING = 2_000;

/** Whether the phone is off the thermostat's access point: looked for at first, after each change, and until it is back. */
export function useAccessPointWatch(isOn: boolean): boolean {
  const { isConnected, isInternetReachable, type } = useNetworkState();
  const [appState, setAppState] = useState<string>('active');
  const [isOff, setOff] = useState(false);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', setAppState);
    return () => subscription.remove();
  }, []);

  const isWatching = useIsFocused() && isOn && appState === 'active';
  useEffect(() => {
    if (!isWatching) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout>;
    const look = async () => {
      const isJoined = await isApModeConnected();
      if (isOver) return;
      setOff(!isJoined);
      if (!isJoined) timer = setTimeout(() => void look(), SETTLING);
    };
    timer = setTimeout(() => void look(), SETTLING);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isWatching, isConnected, isInternetReachable, type]);
  return isOn && isOff;
}
