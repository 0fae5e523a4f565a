interface Sheet {
  close: () => void;
}

const sheets: Sheet[] = [];
let awaiting: (() => void) | undefined;
let lastEnd = -Infinity;

/** For how long a sheet that was closed may still be sliding away. */
const FAREWELL = 600;

/** Whether something that opens by itself would be in the way. An iPhone would not show it at all. */
export const isSheetInFront = (): boolean => sheets.length > 0 || performance.now() - lastEnd < FAREWELL;

function proceed(): void {
  const newest = sheets.at(-1);
  if (newest) return newest.close();
  const open = awaiting;
  awaiting = undefined;
  open?.();
}

/** Counts a sheet as open. Gives what ends it. */
export function addSheet(close: () => void): () => void {
  const sheet = { close };
  sheets.push(sheet);
  return () => {
    sheets.splice(sheets.indexOf(sheet), 1);
    lastEnd = performance.now();
    // A screen that goes takes all its sheets with it.
    if (awaiting) setTimeout(() => awaiting && proceed(), 0);
  };
}

/**
 * Opens something that would lie beneath the sheets, or take their screen away with all that was entered. They are
 * asked to close as by the back key; one that the user would rather finish is waited for.
 */
export function openPastSheets(open: () => void): void {
  awaiting = open;
  proceed();
}
