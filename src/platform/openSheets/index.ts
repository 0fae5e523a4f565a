interface Sheet {
  close: () => void;
}

/** All that lies over the screens: sheets, options and questions. */
const sheets = new Set<Sheet>();
let awaiting: (() => void) | undefined;
/** The last that was asked to close. Whoever stays there is not asked again. */
let asked: Sheet | undefined;
let lastEnd = -Infinity;

/** For how long a sheet that was closed may still be sliding away. */
const FAREWELL = 600;

/** Whether something that opens by itself would be in the way. An iPhone would not show it at all. */
export const isSheetInFront = (): boolean => sheets.size > 0 || performance.now() - lastEnd < FAREWELL;

function proceed(): void {
  const newest = [...sheets].at(-1);
  if (newest) {
    if (newest === asked) return;
    asked = newest;
    return newest.close();
  }
  const open = awaiting;
  awaiting = undefined;
  open?.();
}

/** Counts a sheet as open. Gives what ends it. */
export function addSheet(close: () => void): () => void {
  const sheet = { close };
  sheets.add(sheet);
  return () => {
    if (!sheets.delete(sheet)) return;
    lastEnd = performance.now();
    // A screen that goes takes all its sheets with it.
    if (awaiting) setTimeout(() => awaiting && proceed(), 0);
  };
}

/** The same for a question, which only its answer closes. */
export const addQuestion = (): (() => void) => addSheet(() => undefined);

/**
 * Opens something that would lie beneath the sheets, or take their screen away with all that was entered. They are
 * asked to close as by the back key; one that the user would rather finish is waited for.
 */
export function openPastSheets(open: () => void): void {
  awaiting = open;
  asked = undefined;
  proceed();
}
