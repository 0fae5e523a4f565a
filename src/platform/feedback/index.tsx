import { Alert, Platform, ToastAndroid } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { Toast, addToast, useCurrentToast } from './Toast';
import type { Feedback } from './types';

export type * from './types';

export const feedback: Feedback = {
  toast(message, duration = 'short') {
    if (Platform.OS !== 'android') return addToast(message, duration);
    ToastAndroid.show(message, duration === 'long' ? ToastAndroid.LONG : ToastAndroid.SHORT);
  },
  alert: (title, message, buttons, options) => Alert.alert(title, message, buttons, options),
};

/** The app root mounts it once. iOS has no toasts of its own: it shows them here, above every modal. */
export function FeedbackHost() {
  const toast = useCurrentToast();
  if (!toast) return null;
  return (
    <FullWindowOverlay>
      <Toast message={toast.message} />
    </FullWindowOverlay>
  );
}
