import { useEffect, useRef, useSyncExternalStore } from 'react';

/** Longer than a sheet needs to slide away, and than the pause within a double tap. */
const REST = 400;

const headers = new Set<() => void>();
let isResting = false;
let changes = 0;
let end: ReturnType<typeof setTimeout> | undefined;

function setResting(resting: boolean) {
  isResting = resting;
  headers.forEach((redraw) => redraw());
}

function rest() {
  changes += 1;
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
 * Lets a sheet's header rest when another page or another sheet has just come into the place of what the user was
 * looking at: neither the second tap of a double tap nor a finger that still lies there must act on it.
 */
export function useHeaderRest(isOpen: boolean, page?: string) {
  useEffect(() => (isOpen ? rest : undefined), [isOpen, page]);
  const isDisabled = useSyncExternalStore(subscribe, () => isResting);
  /** None while the header rests: such a touch counts for nothing, however late the finger is lifted. */
  const changesAtTouch = useRef<number | 'none'>(undefined);
  const noteTouch = () => {
    changesAtTouch.current = isResting ? 'none' : changes;
  };
  return {
    /** For the view around the controls. A phone tells of touches, a browser of the mouse too. */
    touches: { onTouchStart: noteTouch, onPointerDown: noteTouch },
    /** The properties of a control that runs the action. */
    control: (action?: () => void) => ({
      disabled: !action || isDisabled,
      onPress: () => {
        // A screen reader presses without a touch.
        const isMeant = (changesAtTouch.current ?? changes) === changes;
        changesAtTouch.current = undefined;
        if (isMeant) action?.();
      },
    }),
  };
}

/**
 * The properties of a control that leads back from a screen. The screen beneath has its own in the same place, where
 * the second tap of a double tap falls: all of them rest after each press.
 */
export function useBackControl(action?: () => void) {
  const isDisabled = useSyncExternalStore(subscribe, () => isResting);
  return {
    disabled: isDisabled,
    onPress: () => {
      rest();
      action?.();
    },
  };
}
