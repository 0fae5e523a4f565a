/** Renders the app's bitmaps from its drawings: `npx tsx scripts/pictures.ts`. */
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import sharp from 'sharp';
import {
  brandTones,
  LINE_WEIGHT,
  transformOf,
  type Art,
  type Picture,
  type Tones,
} from '../src/constants/images/art';
import { icons } from '../src/constants/images/icons';

const folder = path.join(__dirname, '../src/assets/images');

const elements = (art: Art, tones: Tones, scale = 1): string =>
  art
    .map((part) =>
      'art' in part
        ? `<g transform="${transformOf(part)}">${elements(part.art, tones, scale * part.scale)}</g>`
        : `<path d="${part.d}" fill="${part.fill ? tones[part.fill] : 'none'}" fill-rule="evenodd" ` +
          `stroke="${part.line ? tones[part.line] : 'none'}" stroke-width="${(part.weight ?? LINE_WEIGHT) / scale}"/>`,
    )
    .join('');

const svg = ({ width, height, art }: Picture, tones: Tones): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}" ` +
  `stroke-linecap="round" stroke-linejoin="round">${elements(art, tones)}</svg>`;

interface Bitmap {
  picture: Picture;
  /** The widest that the app shows it, in layout units. */
  width: number;
  brand?: keyof typeof brandTones;
  tones?: Partial<Tones>;
}

const PIXELS_PER_UNIT = 3;

const bitmaps: Record<string, Bitmap> = Object.fromEntries(
  Object.entries(icons).map(([name, picture]) => [name, { picture, width: 32 }]),
);

async function render(name: string, { picture, width, brand = 'Tovrel', tones }: Bitmap): Promise<void> {
  const pixels = width * PIXELS_PER_UNIT;
  await sharp(Buffer.from(svg(picture, { ...brandTones[brand], ...tones })), {
    density: (72 * pixels) / picture.width,
  })
    .resize({ width: pixels })
    .png({ palette: true, compressionLevel: 9, effort: 10 })
    .toFile(path.join(folder, `${name}.png`));
}

async function main(): Promise<void> {
  mkdirSync(folder, { recursive: true });
  for (const [name, bitmap] of Object.entries(bitmaps)) await render(name, bitmap);
}

void main();
