import { useSyncExternalStore } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';
import { AlertDialog, type AlertEntry } from './AlertDialog';
import { cancelFirst } from './cancelFirst';
import { createQueue } from './queue';
import { Toast, showToast, useCurrentToast } from './Toast';
import type { Feedback } from './types';

export type * from './types';

const alerts = createQueue<AlertEntry>();

export const feedback: Feedback = {
  toast: showToast,
  alert: (title, message, buttons, options) =>
    alerts.add({
      title,
      message,
      buttons: buttons?.length ? cancelFirst(buttons) : [{ text: 'OK' }],
      cancelable: options?.cancelable ?? false,
    }),
};

/** The app root mounts it once. A browser's own alert stops the page, so it has one drawn on the page. */
export function FeedbackHost() {
  const toast = useCurrentToast();
  const open = useSyncExternalStore(alerts.subscribe, alerts.current);
  return (
    <>
      {open.map((alert, index) => (
        <AlertDialog key={index} alert={alert} onClose={() => alerts.remove(alert)} />
      ))}
      {toast &&
        createPortal(
          <View style={styles.above}>
            <Toast message={toast.message} />
          </View>,
          document.body,
        )}
    </>
  );
}

const styles = StyleSheet.create({
  // Modals lie at 9999.
  above: {
    ...StyleSheet.absoluteFill,
    position: 'fixed' as 'absolute',
    zIndex: 10000,
    pointerEvents: 'none',
  },
});
