import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

/**
 * Repeats a reading while its screen has the focus. The period starts again with every new `callback`: an arrow
 * function that is written in place counts from the latest drawing, so a fresh answer stands for its whole period.
 */
export function useIntervalFetch(intervalMs: number, callback: () => void): void {
  useFocusEffect(
    useCallback(() => {
      const timer = setInterval(callback, intervalMs);
      return () => clearInterval(timer);
    }, [intervalMs, callback]),
  );
}
