import { Palette } from '../palette';

/**
 * Pictures are data: shapes on a grid whose unit is a layout unit at the picture's usual size, drawn with one
 * line weight. The app draws them with react-native-svg; a script renders the bitmaps from the same data.
 */
export const LINE_WEIGHT = 2;

/** The colour of a shape: by its part in the picture, so that a brand or a caller can set it. */
export interface Tones {
  /** An icon's one colour: the caller's. */
  tint: string;
  /** Outlines of things. */
  ink: string;
  /** What the picture is about. */
  accent: string;
  /** The accent on a dark screen. */
  lit: string;
  pale: string;
  paper: string;
  mist: string;
  shade: string;
  good: string;
  warn: string;
  bad: string;
  warm: string;
  cool: string;
}
export type Tone = keyof Tones;

export interface Shape {
  d: string;
  fill?: Tone;
  line?: Tone;
  weight?: number;
}

/** Shapes moved, turned (degrees) or scaled as one; lines keep their weight. */
export interface Group {
  art: Art;
  x: number;
  y: number;
  scale: number;
  turn: number;
}

export type Art = readonly (Shape | Group)[];

export interface Picture {
  width: number;
  height: number;
  art: Art;
}

const shared = {
  paper: Palette.WHITE,
  mist: '#EDF1F4',
  shade: Palette.MIST,
  good: Palette.APPLE,
  warn: Palette.SELECTIVE_YELLOW,
  bad: Palette.RED_SOLID,
  warm: Palette.RED_ORANGE,
  cool: Palette.AZURE_RADIANCE_3,
};

export const brandTones = {
  Tovrel: {
    ...shared,
    tint: Palette.ASTRONAUT_BLUE,
    ink: Palette.BISCAY,
    accent: Palette.CERULEAN,
    lit: Palette.CERULEAN,
    pale: Palette.TROPICAL_BLUE,
  },
  Orvik: {
    ...shared,
    tint: Palette.CONGRESS_BLUE,
    ink: Palette.TUNA,
    accent: Palette.SANGRIA,
    lit: Palette.RED_ORANGE,
    pale: '#F6DCD8',
  },
} satisfies Record<string, Tones>;

const round = (value: number): number => Math.round(value * 100) / 100;

export const box = (x: number, y: number, width: number, height: number, radius = 0): string => {
  const r = Math.min(radius, width / 2, height / 2);
  const corner = (dx: number, dy: number) => (r ? `a${r} ${r} 0 0 1 ${dx} ${dy}` : '');
  return (
    `M${round(x + r)} ${round(y)}h${round(width - 2 * r)}${corner(r, r)}v${round(height - 2 * r)}` +
    `${corner(-r, r)}h${round(2 * r - width)}${corner(-r, -r)}v${round(2 * r - height)}${corner(r, -r)}z`
  );
};

export const disc = (x: number, y: number, r: number): string =>
  `M${round(x - r)} ${round(y)}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0z`;

export const at = (x: number, y: number, art: Art, scale = 1, turn = 0): Group => ({
  art,
  x,
  y,
  scale,
  turn,
});

export const transformOf = ({ x, y, scale, turn }: Group): string =>
  `translate(${x} ${y}) rotate(${turn}) scale(${scale})`;

export const line = (d: string, tone: Tone = 'tint', weight?: number): Shape => ({ d, line: tone, weight });

export const solid = (d: string, tone: Tone = 'tint'): Shape => ({ d, fill: tone });

export const outlined = (d: string, fill: Tone = 'paper', tone: Tone = 'ink'): Shape => ({
  d,
  fill,
  line: tone,
});
