import { Alert, AppState, Platform, ToastAndroid } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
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

/** Android drops an alert that is raised while the app is paused, and never calls back. */
function onceInFront(raise: () => void) {
  if (AppState.currentState !== 'background') return raise();
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    subscription.remove();
    raise();
  });
}

export const feedback: Feedback = {
  toast: (message, duration = 'short') =>
    (Platform.OS === 'android' ? showAndroidToast : showToast)(message, duration),
  alert: (title, message, buttons, options) =>
    onceInFront(() => Alert.alert(title, message, buttons && cancelFirst(buttons), options)),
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
