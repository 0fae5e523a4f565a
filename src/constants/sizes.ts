import { Dimensions } from 'react-native';

export const BASE_SCREEN_DESIGN_WIDTH = 414;
export const BASE_SCREEN_DESIGN_HEIGHT = 736;
export const MAX_FONTSIZE_MAX_MULTIPLIER = 1.3;

/** Every phone lies below this; a tablet shows more of a screen instead of a blown-up one. */
const LARGEST_SCALE = 1.4;

const scale = (size: number, raw: boolean, screen: number, designScreen: number): number =>
  raw ? (size / 100) * screen : size * Math.min(screen / designScreen, LARGEST_SCALE);

/** A size along the design screen's width on this screen; with `raw`, a percentage of the screen's width. */
export const wp = (size: number, raw = false): number =>
  scale(size, raw, Dimensions.get('window').width, BASE_SCREEN_DESIGN_WIDTH);

/** The same along the height. */
export const hp = (size: number, raw = false): number =>
  scale(size, raw, Dimensions.get('window').height, BASE_SCREEN_DESIGN_HEIGHT);
