/** Starts the app from its first screen again. */
export const restart = (): void => window.location.assign('/');
