interface Screen {
  isFocused(): boolean;
  addListener(event: 'focus', listener: () => void): () => void;
}

/**
 * Completes once the user has the screen before them. To await before an answer leads on: a notice may have opened
 * another screen meanwhile, which must not be taken away. A screen that was left never goes on.
 */
export const untilFocused = (screen: Screen): Promise<void> =>
  new Promise((resolve) => {
    if (screen.isFocused()) return resolve();
    const stop = screen.addListener('focus', () => {
      stop();
      resolve();
    });
  });
