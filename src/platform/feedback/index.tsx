import { Alert, Platform, ToastAndroid } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { addQuestion } from '../openSheets';
import { cancelFirst } from './cancelFirst';
import { Toast, showToast, shownFor, useCurrentToast } from './Toast';
import type { Feedback, ToastDuration } from './types';

export type * from './types';

let endOfToast = 0;
let nextToast: ReturnType<typeof setTimeout> | undefined;

/** Android lines its toasts up and takes none back. So only the newest is handed over once the last one has ended. */
function showAndroidToast(message: string, duration: ToastDuration) {
  clearTimeout(nextToast);
  nextToast = setTimeout(() => {
    endOfToast = performance.now() + shownFor[duration];
    ToastAndroid.show(message, duration === 'long' ? ToastAndroid.LONG : ToastAndroid.SHORT);
  }, endOfToast - performance.now());
}

export const feedback: Feedback = {
  toast: (message, duration = 'short') =>
    (Platform.OS === 'android' ? showAndroidToast : showToast)(message, duration),
  alert: (title, message, buttons = [{ text: 'OK' }], options) => {
    const end = addQuestion();
    const ending = buttons.map((button) => ({
      ...button,
      onPress: () => {
        end();
        button.onPress?.();
      },
    }));
    Alert.alert(title, message, cancelFirst(ending), { ...options, onDismiss: end });
  },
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
