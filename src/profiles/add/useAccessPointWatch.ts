import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { useNetworkState } from '@/platform/network';
import { isApModeConnected } from '@/tools/local/thermostat';

/** A phone that changes its network is on none for a moment. */
const SETTLING = 2_000;

/** Whether the phone is off the thermostat's access point. It looks at first, and after each change. */
export function useAccessPointWatch(isOn: boolean): boolean {
  const { isConnected, isInternetReachable, type } = useNetworkState();
  const [appState, setAppState] = useState<string>('active');
  const [isOff, setOff] = useState(false);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', setAppState);
    return () => subscription.remove();
  }, []);

  useEffect(() => {
    if (!isOn || appState !== 'active') return;
    let isOver = false;
    const timer = setTimeout(async () => {
      const isJoined = await isApModeConnected();
      if (!isOver) setOff(!isJoined);
    }, SETTLING);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isOn, appState, isConnected, isInternetReachable, type]);
  return isOn && isOff;
}
