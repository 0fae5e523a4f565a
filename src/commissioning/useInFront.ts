import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { listenToAppState } from '@/components/common/reading/listenToAppState';

/** Whether the user has the screen before them: no other one covers it, and the app isn't in the background. */
export function useInFront(): boolean {
  const isAway = useSyncExternalStore(listenToAppState, () => AppState.currentState === 'background');
  return useIsFocused() && !isAway;
}
