import { reloadAppAsync } from 'expo';

/** Starts the app from its first screen again. */
export const restart = (): void => void reloadAppAsync('An error that the app cannot mend');
