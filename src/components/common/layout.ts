import { PixelRatio } from 'react-native';
import { MAX_FONTSIZE_MAX_MULTIPLIER } from '@/constants/sizes';

/** Distances between and within the kit's pieces, in points. */
export const Spacing = { xs: 4, s: 8, m: 12, l: 16, xl: 24, xxl: 32 } as const;

export const Radius = { control: 8, card: 12, sheet: 16 } as const;

/** The smallest height and width of anything that is pressed: fingers in work gloves must hit it. */
export const TOUCH_SIZE = 44;

/** For a pressed icon at the end of a column: the icon ends there, the room for the finger reaches beyond. */
export const atColumnEnd = { marginRight: -10 } as const;

/** Every header is as high: nothing moves when one screen follows another. */
export const HEADER_HEIGHT = 56;

/** How far a line that must fit its place may shrink before it is cut off. */
export const SMALLEST_FIT = 0.65;

/** A row of a list has room for two lines of text, however large the phone writes them. */
export const ROW_HEIGHT = Math.ceil(
  17 + 43 * Math.min(Math.max(PixelRatio.getFontScale(), 1), MAX_FONTSIZE_MAX_MULTIPLIER),
);

/** The content of headers, lists, forms and dialogs grows no wider than this on tablets. */
export const READABLE_WIDTH = 640;

/** Keeps a piece of a screen in the one column that headers and content share on tablets. */
export const column = { width: '100%', maxWidth: READABLE_WIDTH, alignSelf: 'center' } as const;

/** The room around a control of this height within which a press still counts, up to the touch size. */
export const touchSlop = (height: number): number => Math.max(0, (TOUCH_SIZE - height) / 2);
