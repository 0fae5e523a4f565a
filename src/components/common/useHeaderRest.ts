import { useEffect, useSyncExternalStore } from 'react';

/** Longer than a sheet needs to slide away, and than the pause within a double tap. */
const REST = 400;

const headers = new Set<() => void>();
let isResting = false;
let end: ReturnType<typeof setTimeout> | undefined;

function setResting(resting: boolean) {
  isResting = resting;
  headers.forEach((redraw) => redraw());
}

function rest() {
  clearTimeout(end);
  end = setTimeout(() => setResting(false), REST);
  setResting(true);
}

const subscribe = (redraw: () => void) => {
  headers.add(redraw);
  return () => {
    headers.delete(redraw);
    if (headers.size > 0) return;
    clearTimeout(end);
    isResting = false;
  };
};

/**
 * Whether a sheet's header should ignore touches, because another page or another sheet has just come into the place
 * of what the user was looking at: the second tap of a double tap must not act on it.
 */
export function useHeaderRest(isOpen: boolean, page?: string): boolean {
  useEffect(() => (isOpen ? rest : undefined), [isOpen, page]);
  return useSyncExternalStore(subscribe, () => isResting);
}
