interface Sheet {
  leave: () => void;
}

/** All that lies over the screens, the newest last. */
const sheets = new Set<Sheet>();
let awaiting: (() => void) | undefined;
let lastEnd = -Infinity;

/** For how long a sheet that was closed may still be sliding away. */
const FAREWELL = 600;

/** Whether something that opens by itself would be in the way. An iPhone would not show it at all. */
export const isSheetInFront = (): boolean => sheets.size > 0 || performance.now() - lastEnd < FAREWELL;

function proceed(): void {
  const newest = [...sheets].at(-1);
  if (newest) return newest.leave();
  const open = awaiting;
  awaiting = undefined;
  open?.();
}

/** Counts a sheet as open. `leave` closes it whole, or asks whether it may. Gives what ends it. */
export function addSheet(leave: () => void): () => void {
  const sheet = { leave };
  sheets.add(sheet);
  return () => {
    if (!sheets.delete(sheet)) return;
    lastEnd = performance.now();
    // A screen that goes takes all its sheets with it.
    if (awaiting) setTimeout(() => awaiting && proceed(), 0);
  };
}

/** Opens something that would lie beneath the sheets, or take their screen away, once they have all been left. */
export function openPastSheets(open: () => void): void {
  awaiting = open;
  proceed();
}

/** The user would rather stay at a sheet: what was to open disturbs no more. */
export function stayAtSheets(): void {
  awaiting = undefined;
}
