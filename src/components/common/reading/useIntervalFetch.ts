import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useNewest } from './useNewest';

/** Repeats a reading while its screen has the focus. The period counts from the focus, however often the caller is drawn. */
export function useIntervalFetch(intervalMs: number, callback: () => void): void {
  const newest = useNewest(callback);
  useFocusEffect(
    useCallback(() => {
      const timer = setInterval(() => newest.current(), intervalMs);
      return () => clearInterval(timer);
    }, [intervalMs, newest]),
  );
}
