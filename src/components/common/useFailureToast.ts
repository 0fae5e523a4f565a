import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { showToast } from '@/utils/common';

/** Tells of a new failure, unless another screen has come to the front: its user would take it for that one's. */
export function useFailureToast<Failure>(
  failure: Failure | undefined,
  textOf: (failure: Failure) => string,
  delayMs = 0,
): void {
  const navigation = useNavigation();
  const tell = useRef(textOf);
  tell.current = textOf;
  useEffect(() => {
    if (failure === undefined) return;
    const timer = setTimeout(() => navigation.isFocused() && showToast(tell.current(failure)), delayMs);
    return () => clearTimeout(timer);
  }, [failure, navigation, delayMs]);
}
