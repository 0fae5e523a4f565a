import { OrientationLock, lockAsync } from 'expo-screen-orientation';

export const screenOrientation = {
  /** Keeps the app upright however the phone is held. */
  async lockToPortrait(): Promise<void> {
    await lockAsync(OrientationLock.PORTRAIT_UP);
  },
};
