import type { ReactNode } from 'react';

/** A phone keeps the size and the place of what another screen covers: there is nothing to do. */
export const RestingWhenCovered = ({ children }: { children: ReactNode }) => children;
