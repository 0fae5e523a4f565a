import type { ReactNode } from 'react';
import { lazyComponent } from './lazyComponent';

export interface SwipeableRowProps {
  /** The text of the button that a swipe to the left reveals. */
  actionText: string;
  onAction: () => void;
  /** False: the row cannot be swiped. */
  enabled?: boolean;
  children: ReactNode;
}

const SwipeArea = lazyComponent(
  () => import('./SwipeArea'),
  'SwipeArea',
  ({ children }) => children,
);

/** A row with a destructive button behind it. Screen readers offer the same action without the swipe. */
export function SwipeableRow({ enabled = true, ...props }: SwipeableRowProps) {
  return enabled ? <SwipeArea {...props} /> : props.children;
}
