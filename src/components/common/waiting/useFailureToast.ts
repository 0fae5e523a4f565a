import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { showToast } from '@/utils/common';
import { useNewest } from '../reading/useNewest';

/** Tells of a new failure, unless another screen has come to the front: its user would take it for that one's. */
export function useFailureToast<Failure>(
  failure: Failure | undefined,
  textOf: (failure: Failure) => string,
  delayMs = 0,
): void {
  const navigation = useNavigation();
  const newestText = useNewest(textOf);
  useEffect(() => {
    if (failure === undefined) return;
    const timer = setTimeout(() => navigation.isFocused() && showToast(newestText.current(failure)), delayMs);
    return () => clearTimeout(timer);
  }, [failure, navigation, delayMs, newestText]);
}
