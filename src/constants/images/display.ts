import { line, type Shape, type Tone } from './art';

type Segment = readonly [fromX: number, fromY: number, toX: number, toY: number];

/** The strokes of a fourteen-segment cell, 2 wide and 4 high. */
const segments: Record<string, Segment> = {
  a: [0, 0, 2, 0],
  b: [2, 0, 2, 2],
  c: [2, 2, 2, 4],
  d: [0, 4, 2, 4],
  e: [0, 2, 0, 4],
  f: [0, 0, 0, 2],
  g: [0, 2, 1, 2],
  h: [1, 2, 2, 2],
  i: [0, 0, 1, 2],
  j: [2, 0, 1, 2],
  k: [0, 4, 1, 2],
  l: [2, 4, 1, 2],
  m: [1, 0, 1, 2],
  n: [1, 2, 1, 4],
};

const characters: Record<string, string> = {
  '0': 'abcdef',
  '1': 'bc',
  '2': 'abghed',
  '3': 'abghcd',
  '4': 'fghbc',
  '5': 'afghcd',
  '6': 'afghcde',
  '7': 'abc',
  '8': 'abcdefgh',
  '9': 'abcdfgh',
  A: 'abcefgh',
  C: 'adef',
  D: 'abcdmn',
  E: 'adefgh',
  F: 'aefg',
  I: 'admn',
  L: 'def',
  M: 'bcefij',
  O: 'abcdef',
  P: 'abefgh',
  Q: 'abcdefl',
  R: 'abefghl',
  S: 'afghcd',
  T: 'amn',
  U: 'bcdef',
  V: 'efjk',
  W: 'bcefkl',
  X: 'ijkl',
  '-': 'gh',
  ' ': '',
};

const strokesOf = (character: string): string => {
  const strokes = characters[character];
  if (strokes === undefined) throw new Error(`The display has no "${character}"`);
  return strokes;
};

const CELL = 3.3;

/** What a thermostat's own display says, from its left upper corner. */
export function display(
  text: string,
  x: number,
  y: number,
  height: number,
  tone: Tone,
  weight?: number,
): Shape {
  const unit = height / 4;
  const point = (cell: number, across: number, down: number) =>
    `${+(x + (cell * CELL + across) * unit).toFixed(2)} ${+(y + down * unit).toFixed(2)}`;
  const strokes = [...text].flatMap((character, cell) =>
    [...strokesOf(character)].map((name) => {
      const [fromX, fromY, toX, toY] = segments[name] ?? [0, 0, 0, 0];
      return `M${point(cell, fromX, fromY)}L${point(cell, toX, toY)}`;
    }),
  );
  return line(strokes.join(''), tone, weight);
}
