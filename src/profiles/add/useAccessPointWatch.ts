import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { useNetworkState } from '@/platform/network';
import { isApModeConnected } from '@/tools/local/thermostat';

/** A phone that changes its network is on none for a moment. */
const SETTLING = 2_000;

/** Calls `onLost` when the phone is found off the thermostat's access point: at first, and after each change. */
export function useAccessPointWatch(isOn: boolean, onLost: () => void): void {
  const { isConnected, type } = useNetworkState();
  const [appState, setAppState] = useState<string>('active');
  useEffect(() => {
    const subscription = AppState.addEventListener('change', setAppState);
    return () => subscription.remove();
  }, []);

  useEffect(() => {
    if (!isOn || appState !== 'active') return;
    let isOver = false;
    const timer = setTimeout(async () => {
      if (!(await isApModeConnected()) && !isOver) onLost();
    }, SETTLING);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isOn, appState, isConnected, type, onLost]);
}
