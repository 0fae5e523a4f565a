import { AppState } from 'react-native';

/** For `useSyncExternalStore`: tells whenever the app comes to the front or leaves it. */
export const listenToAppState = (onChange: () => void): (() => void) => {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
};
