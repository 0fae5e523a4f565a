import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { addSheet } from '@/platform/openSheets';

/** Lets what opens by itself, such as the screens of a notice, wait until the screen's question is answered. */
export function useQuestion(isOpen: boolean): void {
  const isAsking = useIsFocused() && isOpen;
  useEffect(() => (isAsking ? addSheet(() => undefined) : undefined), [isAsking]);
}
