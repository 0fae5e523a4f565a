import { buildSync } from 'esbuild';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { fontOfCharacters } from './fontFile';

/** Where the app looks for the pages, in the files that are packaged with it. */
export const PAGES_FOLDER = 'builds';

const root = path.join(__dirname, '..');
const source = path.join(root, 'src/remoteControl/page');

/** The folders of the thermostats' firmwares, by the generation of messages that they speak. */
const folders = {
  universal: ['universal/v3.6.16', 'universal/v3.7.16'],
  legacy: ['v137', 'v148', 'v156', 'v156.1', 'v162', 'v170', 'v171'],
};

const bundle = (file: string) =>
  buildSync({
    absWorkingDir: root,
    entryPoints: [path.join(source, file)],
    bundle: true,
    minify: true,
    write: false,
    format: 'iife',
    target: ['chrome87', 'safari15'],
  }).outputFiles[0]?.text ?? '';

/** The letters, digits and signs of the pages' texts. */
const characters = `${String.fromCharCode(...Array.from({ length: 95 }, (_, index) => 32 + index))}°–·…’`;

/** The app's typeface, under the name that the style uses. */
const typeface = Object.entries({ 300: '45Light', 400: '55Roman', 500: '65Medium' })
  .map(([weight, face]) => {
    const file = readFileSync(path.join(root, `src/assets/fonts/HaasGrotDispApp-${face}.ttf`));
    const data = fontOfCharacters(file, characters).toString('base64');
    return `@font-face{font-family:App;font-weight:${weight};src:url(data:font/ttf;base64,${data})}`;
  })
  .join('');

/** One file: a page that is opened from the phone's files may not load others. */
const pageOf = (entry: string) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <title>Thermostat</title>
    <style>${typeface}${bundle('style.css')}</style>
  </head>
  <body>
    <script>${bundle(entry).replaceAll('</script', '<\\/script')}</script>
  </body>
</html>
`;

/** Makes the pages that stand for the thermostats' own screens. */
export function writeThermostatPages(target: string): void {
  for (const [protocol, names] of Object.entries(folders)) {
    const page = pageOf(`${protocol}.ts`);
    for (const name of names) {
      const folder = path.join(target, PAGES_FOLDER, name);
      mkdirSync(folder, { recursive: true });
      writeFileSync(path.join(folder, 'index.html'), page);
    }
  }
}
