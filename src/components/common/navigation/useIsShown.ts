import { useEffect, useRef, type RefObject } from 'react';

/**
 * Whether the component is still on the screen, for what follows an awaited answer: a form that was closed by hand,
 * and perhaps opened again, must not be closed by the answer to what was sent before.
 */
export function useIsShown(): RefObject<boolean> {
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return isShown;
}
