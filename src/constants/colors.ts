import { Platform } from 'react-native';
import { Palette } from './palette';

export { Palette };

/** The track of a switch that is off, as the platform's own switches show it. */
export const switchTrackOff = Platform.OS === 'ios' ? Palette.MISCHKA : Palette.SPUN_PEARL;

export const Colors = Object.freeze({
  textInputColor: Palette.BLACK,
  chartText: Palette.EMPEROR,
  errorRed: Palette.RED,
  primaryTextColor: Palette.EMPEROR,
  dividerBackground: Palette.ALTO_01,
  primaryButtonColor: Palette.ASTRONAUT_BLUE,
});
