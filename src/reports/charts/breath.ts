/** How long work may hold up the screen, in milliseconds: a press is still answered at once. */
const LONGEST_STRETCH = 30;

/** Lets the screen be drawn, so that the user sees that the work has begun. */
export const drawn = (): Promise<void> =>
  new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

/** For long work to await often: it pauses for drawing and touches whenever the work has gone on for long enough. */
export function createBreath(): () => Promise<void> | undefined {
  let since = performance.now();
  return () => {
    if (performance.now() - since < LONGEST_STRETCH) return undefined;
    return new Promise((resolve) =>
      setTimeout(() => {
        since = performance.now();
        resolve();
      }),
    );
  };
}
