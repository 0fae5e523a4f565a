import { useEffect, useSyncExternalStore } from 'react';
import { AccessibilityInfo, StyleSheet, Text, View } from 'react-native';
import { FontFamily } from '@/constants/fonts';
import { createQueue } from './queue';
import type { ToastDuration } from './types';

interface ToastEntry {
  message: string;
  duration: ToastDuration;
}

/** As long as Android shows its own. */
export const shownFor: Record<ToastDuration, number> = { short: 2000, long: 3500 };

const toasts = createQueue<ToastEntry>();

/** News replaces what was news before: an old failure must not outlast the success after it. */
export const showToast = (message: string, duration: ToastDuration = 'short') =>
  toasts.replace({ message, duration });

/** The newest toast, until its time is over. */
export function useCurrentToast(): ToastEntry | undefined {
  const toast = useSyncExternalStore(toasts.subscribe, toasts.current)[0];
  useEffect(() => {
    if (!toast) return;
    AccessibilityInfo.announceForAccessibility?.(toast.message);
    const timer = setTimeout(() => toasts.remove(toast), shownFor[toast.duration]);
    return () => clearTimeout(timer);
  }, [toast]);
  return toast;
}

export function Toast({ message }: { message: string }) {
  return (
    <View style={styles.place}>
      <View style={styles.toast} role="status" aria-live="polite">
        <Text style={styles.text} maxFontSizeMultiplier={1.3}>
          {message}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 24,
    right: 24,
    bottom: 104,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  toast: {
    maxWidth: 480,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 24,
    backgroundColor: '#2E3133',
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.25)',
  },
  text: {
    color: '#FFFFFF',
    fontFamily: FontFamily.Roman,
    fontSize: 15,
    lineHeight: 21,
    textAlign: 'center',
  },
});
