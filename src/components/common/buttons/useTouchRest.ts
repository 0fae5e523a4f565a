import { useEffect, useState } from 'react';

/** As long as the pause within a double tap can be. */
const REST = 300;

/**
 * What a view may be touched by, for its `pointerEvents`. What has only just come under the user's finger rests: the
 * second tap of a double tap on a customer's row would fall on the customer's phone number.
 */
export function useTouchRest(isInFront: boolean): 'auto' | 'box-only' {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    if (!isInFront) return;
    const timer = setTimeout(() => setReady(true), REST);
    return () => {
      clearTimeout(timer);
      setReady(false);
    };
  }, [isInFront]);
  return isReady ? 'auto' : 'box-only';
}
