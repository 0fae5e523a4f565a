import { MathUtils } from '@/utils/math';
import { amount, percent, setting, timeOfDay, toggle } from '../setting';

/** Profiles keep it as 0 and 1. */
export const LightBar = toggle('lightBarEnabled', { off: 0, on: 1 });

export const Brightness = amount('displayDefaultBrightness', MathUtils.fill(0, 100, 10), percent);

/** The display goes dark between two times of day. */
export const NightMode = toggle('nightModeEnabled');
export const NightModeStart = timeOfDay('nightModeStart');
export const NightModeStop = timeOfDay('nightModeStop');

/** Up to four digits. The thermostat keeps a number, so that leading zeros are lost. */
export const DisplayLockPin = setting<string>({
  get: ({ displayLockPIN }) => String(displayLockPIN),
  set: (_datamap, digits) => ({ displayLockPIN: Number.parseInt(digits, 10) || 0 }),
  options: () => [],
});
