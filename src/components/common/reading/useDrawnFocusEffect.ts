import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

/**
 * The same as `useFocusEffect`, once the screen was drawn: for requests and subscriptions, which would hold it up. Give it the
 * same function at each drawing.
 */
export function useDrawnFocusEffect(effect: () => void | (() => void)): void {
  useFocusEffect(
    useCallback(() => {
      let end: void | (() => void);
      const timer = setTimeout(() => {
        end = effect();
      });
      return () => {
        clearTimeout(timer);
        end?.();
      };
    }, [effect]),
  );
}
