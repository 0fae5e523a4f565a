import { Dimensions } from 'react-native';

const BASE_SCREEN_DESIGN_WIDTH = 414;
export const BASE_SCREEN_DESIGN_HEIGHT = 736;
export const MAX_FONTSIZE_MAX_MULTIPLIER = 1.3;

// Pictures and the room around things follow the screen. Texts do not: they have the design's size on every screen, and
// grow with the phone's own text size alone.

/** Every phone held upright lies below this. */
const LARGEST_SCALE = 1.4;

/** The shorter side from which on a screen is a tablet's. */
const TABLET_WIDTH = 600;

function scale(size: number, raw: boolean, side: 'width' | 'height', designScreen: number): number {
  const screen = Dimensions.get('window');
  if (raw) return (size / 100) * screen[side];
  // Many styles are made once. The phone may lie on its side then, and is held upright later.
  const sides = [screen.width, screen.height] as const;
  const upright = { width: Math.min(...sides), height: Math.max(...sides) };
  // A tablet shows more of a screen, not a larger one: sizes that scale must match those that are fixed.
  if (upright.width >= TABLET_WIDTH) return size;
  return size * Math.min(upright[side] / designScreen, LARGEST_SCALE);
}

/** A size along the design screen's width on this screen; with `raw`, a percentage of the screen's width. */
export const wp = (size: number, raw = false): number => scale(size, raw, 'width', BASE_SCREEN_DESIGN_WIDTH);

/** The same along the height. */
export const hp = (size: number, raw = false): number =>
  scale(size, raw, 'height', BASE_SCREEN_DESIGN_HEIGHT);
