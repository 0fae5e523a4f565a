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
import { scenes } from '../src/constants/images/scenes';
import { Palette } from '../src/constants/palette';
import { appIcon, grounds, iconLayer, loginBackgrounds, logo, type Brand } from './pictures/brands';
import { appSwitch, bitmapScenes, toolCards } from './pictures/scenes';

const assets = path.join(__dirname, '../src/assets');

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
  /** In pixels. */
  width: number;
  tones: Tones;
}

/** Three pixels for each layout unit that the app shows a picture at. */
const shownAt = (units: number, picture: Picture, tones: Tones = brandTones.Tovrel): Bitmap => ({
  picture,
  width: units * 3,
  tones,
});

const iconNames = [
  'arrowRight',
  'customers',
  'customersActive',
  'dashboard',
  'dashboardActive',
  'dragHandle',
  'email',
  'expand',
  'help',
  'information',
  'locations',
  'locationsActive',
  'message',
  'news',
  'padlock',
  'phone',
  'plus',
  'profile',
  'refresh',
  'search',
  'settings',
  'settingsActive',
  'shrink',
  'tools',
  'toolsActive',
] as const;

/** The scenes in a brand's colours, with the layout units that they are shown at. */
const brandScenes = {
  beginSetup: 280,
  connectAlertWarning: 200,
  restricted: 140,
  scanLabel: 120,
  stepAccessPoint: 180,
  stepFanButton: 180,
  stepWifiConnected: 180,
  stepWirelessSetup: 180,
  waitingForAccess: 280,
  waitingForCloud: 280,
} as const;

const bitmaps: Record<string, Bitmap> = {
  ...Object.fromEntries(iconNames.map((name) => [name, shownAt(32, icons[name])])),
  chevronDown: shownAt(24, icons.chevronDown, { ...brandTones.Tovrel, tint: Palette.MANATEE }),
  chevronUp: shownAt(24, icons.chevronUp, { ...brandTones.Tovrel, tint: Palette.MANATEE }),
  close: shownAt(24, icons.close, { ...brandTones.Tovrel, tint: Palette.WHITE }),

  axoLite: shownAt(96, scenes.axoLite),
  axoPlus: shownAt(96, scenes.axoPlus),
  axoTouch: shownAt(96, scenes.axoTouch),
  orvikSmart: shownAt(96, scenes.orvikSmart, brandTones.Orvik),

  offline: shownAt(87, bitmapScenes.offline, { ...brandTones.Tovrel, ink: Palette.BLACK }),
  scanFrame: shownAt(260, bitmapScenes.scanFrame),
};

const ofBrand = (brand: Brand): Record<string, Bitmap> => {
  const tones = brandTones[brand];
  const ground = { ...tones, ...grounds[brand] };
  return {
    [`images/appSwitch${brand}`]: shownAt(290, appSwitch(brand), ground),
    [`images/loginBackground${brand}`]: shownAt(414, loginBackgrounds[brand], ground),
    [`images/logo${brand}`]: shownAt(260, logo(brand), tones),
    ...Object.fromEntries(
      Object.entries(toolCards).map(([name, picture]) => [
        `images/${name}${brand}`,
        shownAt(50, picture, tones),
      ]),
    ),
    ...Object.fromEntries(
      Object.entries(brandScenes).map(([name, units]) => [
        `images/${name}${brand}`,
        shownAt(units, bitmapScenes[name as keyof typeof brandScenes], tones),
      ]),
    ),
    [`app/${brand}/icon`]: { picture: appIcon(brand), width: 1024, tones: ground },
    [`app/${brand}/layer`]: { picture: iconLayer(brand), width: 1024, tones },
  };
};

const files: Record<string, Bitmap> = {
  ...Object.fromEntries(Object.entries(bitmaps).map(([name, bitmap]) => [`images/${name}`, bitmap])),
  ...ofBrand('Tovrel'),
  ...ofBrand('Orvik'),
};

async function render(name: string, { picture, width, tones }: Bitmap): Promise<void> {
  const file = path.join(assets, `${name}.png`);
  mkdirSync(path.dirname(file), { recursive: true });
  await sharp(Buffer.from(svg(picture, tones)), { density: (72 * width) / picture.width })
    .resize({ width })
    .png({ palette: true, compressionLevel: 9, effort: 10 })
    .toFile(file);
}

async function main(): Promise<void> {
  for (const [name, bitmap] of Object.entries(files)) await render(name, bitmap);
}

void main();
