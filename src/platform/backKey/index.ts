import { BackHandler } from 'react-native';

/** Takes the presses of the phone's back key: only the newest listener gets them. Gives what ends it. */
export function takeBackKey(listener: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    listener();
    return true;
  });
  return () => subscription.remove();
}
