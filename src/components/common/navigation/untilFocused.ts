interface Screen {
  isFocused(): boolean;
  addListener(event: 'focus', listener: () => void): () => void;
}

/**
 * Goes on at once, or when the user is back at the screen. For what an answer leads to: a notice may have opened another
 * screen meanwhile, which must not be taken away. A screen that was left never goes on.
 */
export function whenFocused(screen: Screen, goOn: () => void): void {
  if (screen.isFocused()) return goOn();
  const stop = screen.addListener('focus', () => {
    stop();
    if (screen.isFocused()) goOn();
  });
}

export const untilFocused = (screen: Screen): Promise<void> =>
  new Promise((resolve) => whenFocused(screen, resolve));
