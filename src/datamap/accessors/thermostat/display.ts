import { MathUtils } from '@/utils/math';
import { ScreenSaver as ScreenSaverCode } from '../../enumerations';
import { amount, choice, percent, setting, timeOfDay, toggle } from '../setting';

export const LargeFont = toggle('ctFontSize');
export const LightBar = toggle('lightBarEnabled');

export const ScreenSaver = choice<ScreenSaverCode>('screenSaverMode', [
  [ScreenSaverCode.Off, 'off'],
  [ScreenSaverCode.BlankScreen, 'blank screen'],
  [ScreenSaverCode.AnalogClock, 'analog clock'],
  [ScreenSaverCode.DigitalClock, 'digital clock'],
]);

export const Brightness = amount('displayDefaultBrightness', MathUtils.fill(0, 100, 10), percent);

/** The display goes dark between two times of day. */
export const NightMode = toggle('nightModeEnabled');
export const NightModeStart = timeOfDay('nightModeStart');
export const NightModeStop = timeOfDay('nightModeStop');

/** Up to four digits. The thermostat keeps a number, so that leading zeros are lost. */
export const Lock = setting<string>({
  get: ({ displayLockPIN }) => String(displayLockPIN),
  set: (_datamap, digits) => ({ displayLockPIN: Number.parseInt(digits, 10) || 0 }),
  options: () => [],
});

/** Ticks while the dial turns. */
export const Sound = toggle('soundEnabled');
