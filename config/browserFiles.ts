import { copyFileSync, mkdirSync } from 'node:fs';
import path from 'node:path';
import { writeThermostatPages } from './thermostatPages';

const target = path.join(__dirname, '../public');

/** Makes what the browser build fetches as files: as modules, the map's outlines would hold up the screen. */
export function writeBrowserFiles(): void {
  writeThermostatPages(target);
  const outlines = path.join(target, 'outlines');
  mkdirSync(outlines, { recursive: true });
  copyFileSync(require.resolve('us-atlas/counties-10m.json'), path.join(outlines, 'states.json'));
  copyFileSync(require.resolve('world-atlas/countries-110m.json'), path.join(outlines, 'countries.json'));
}
