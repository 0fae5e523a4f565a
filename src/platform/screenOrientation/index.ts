import { OrientationLock, lockAsync } from 'expo-screen-orientation';

export const screenOrientation = {
  /** Keeps the app upright however the phone is held. */
  async lockToPortrait(): Promise<void> {
    await lockAsync(OrientationLock.PORTRAIT_UP);
  },
  /** For what needs the length of the screen, such as a chart. */
  async lockToLandscape(): Promise<void> {
    await lockAsync(OrientationLock.LANDSCAPE);
  },
};
