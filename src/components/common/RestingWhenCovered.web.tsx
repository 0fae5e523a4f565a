import { useIsFocused } from '@react-navigation/native';
import { Activity, type ReactNode } from 'react';

/**
 * A browser gives a covered screen no room at all. A list that went on measuring there would take its rows for empty,
 * draw every one of them and lose its place.
 */
export function RestingWhenCovered({ children }: { children: ReactNode }) {
  return <Activity mode={useIsFocused() ? 'visible' : 'hidden'}>{children}</Activity>;
}
