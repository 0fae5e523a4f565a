import { ScreenSaver as ScreenSaverCode } from '../../enumerations';
import { choice, toggle } from '../setting';

export const LargeFont = toggle('ctFontSize');
export const LightBar = toggle('lightBarEnabled');

export const ScreenSaver = choice<ScreenSaverCode>('screenSaverMode', [
  [ScreenSaverCode.Off, 'off'],
  [ScreenSaverCode.BlankScreen, 'blank screen'],
  [ScreenSaverCode.AnalogClock, 'analog clock'],
  [ScreenSaverCode.DigitalClock, 'digital clock'],
]);
