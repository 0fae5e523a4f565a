import {
  at,
  box,
  disc,
  line,
  solid,
  type Art,
  type Group,
  type Picture,
  type Tones,
} from '../../src/constants/images/art';
import { Palette } from '../../src/constants/palette';

/** 48 by 48 each: a T whose bar is a wave of air, and an O that is a dial. */
const marks = {
  Tovrel: 'M6 19c6-9 12-9 18-2s12 7 18-2M24 18v23',
  Orvik: 'M28.8 8.2a16.5 16.5 0 1 0 11 11M24 24 37 11',
};

export type Brand = keyof typeof marks;

/** The mark in the middle of a square. */
export const brandMark = (brand: Brand, side: number, share = 0.62): Group => {
  const scale = (share * side) / 48;
  const corner = side / 2 - 24 * scale;
  return at(corner, corner, [line(marks[brand], 'paper', 5 * scale)], scale);
};

/** Letters of one weight on a line at 20, small ones 20 high. */
const letters: Record<string, { width: number; d: string }> = {
  T: { width: 22, d: 'M0-9h22M11-9v29' },
  O: { width: 29, d: disc(14.5, 5.5, 14.5) },
  o: { width: 20, d: disc(10, 10, 10) },
  v: { width: 18, d: 'M0 0l9 20 9-20' },
  r: { width: 10, d: 'M0 0v20M0 10a10 10 0 0 1 10-10' },
  e: { width: 20, d: 'M0 10h20a10 10 0 1 0-3 7.1' },
  l: { width: 0, d: 'M0-10v30' },
  i: { width: 0, d: 'M0 0v20M0-9v.1' },
  k: { width: 13, d: 'M0-10v30M13 0 .5 11.5M5 7.5l8.5 12.5' },
};

const LETTER_GAP = 8.5;

function word(text: string): { art: Art; width: number } {
  let x = 0;
  const art = [...text].map((letter) => {
    const { width, d } = letters[letter] ?? { width: 0, d: '' };
    const placed = at(x, 0, [line(d, 'paper', 4)]);
    x += width + LETTER_GAP;
    return placed;
  });
  return { art, width: x - LETTER_GAP };
}

export function logo(brand: Brand): Picture {
  const { art, width } = word(brand);
  return { width: Math.ceil(width) + 68, height: 48, art: [line(marks[brand], 'paper', 5), at(60, 17, art)] };
}

/** The ground of everything that comes before sign-in: dark enough for white text, calm in its middle. */
export const loginBackgrounds: Record<Brand, Picture> = {
  Tovrel: {
    width: 414,
    height: 896,
    art: [
      solid(box(0, 0, 414, 896), 'ink'),
      solid('M0 150C110 60 230 90 300 150S400 200 414 190V0H0z', 'shade'),
      solid('M0 90C90 20 190 40 270 90S390 130 414 120V0H0z', 'mist'),
      solid('M0 700c90-80 180-70 250-10s130 50 164 20v186H0z', 'shade'),
      solid('M0 780c100-80 190-60 260 0s120 40 154 10v106H0z', 'mist'),
    ],
  },
  Orvik: {
    width: 414,
    height: 896,
    art: [
      solid(box(0, 0, 414, 896), 'ink'),
      solid(disc(400, 30, 250), 'shade'),
      solid(disc(400, 30, 165), 'mist'),
      solid(disc(400, 30, 80), 'ink'),
      solid(disc(20, 880, 250), 'shade'),
      solid(disc(20, 880, 165), 'mist'),
      solid(disc(20, 880, 80), 'ink'),
    ],
  },
};

/** The brand's colour and two steps of it, for grounds. */
export const grounds: Record<Brand, Partial<Tones>> = {
  Tovrel: { ink: Palette.BISCAY, shade: '#1B4C6E', mist: '#1F5A81' },
  Orvik: { ink: Palette.SANGRIA, shade: '#8A0800', mist: '#780700' },
};

/** An app icon on its brand's ground. */
export const appIcon = (brand: Brand): Picture => ({
  width: 108,
  height: 108,
  art: [
    solid(box(0, 0, 108, 108), 'ink'),
    ...(brand === 'Tovrel'
      ? [
          solid('M0 74c26-20 44-16 62-4s34 10 46-2v40H0z', 'shade'),
          solid('M0 92c26-18 44-14 62-3s34 9 46-1v20H0z', 'mist'),
        ]
      : [solid(disc(108, 108, 66), 'shade'), solid(disc(108, 108, 36), 'mist')]),
    brandMark(brand, 108),
  ],
});

/** The mark alone, small enough for the shapes that phones cut icons to. */
export const iconLayer = (brand: Brand): Picture => ({
  width: 108,
  height: 108,
  art: [brandMark(brand, 108, 0.44)],
});
