import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const listen = (onChange: () => void) => {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
};

/** Whether the user has the screen before them: no other one covers it, and the app isn't in the background. */
export function useInFront(): boolean {
  const isAway = useSyncExternalStore(listen, () => AppState.currentState === 'background');
  return useIsFocused() && !isAway;
}
