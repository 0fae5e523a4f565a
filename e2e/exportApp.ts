import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import path from 'node:path';
import { writeBrowserFiles } from '../config/browserFiles';

export const chromium = process.env.CHROMIUM ?? '/usr/bin/chromium';

export const exportedApp = process.env.SERVALINE_EXPORT ?? path.join(__dirname, '../dist/browser');

/** One browser build serves every brand and every world: the page that carries it brings the settings. */
export default function exportApp() {
  if (!existsSync(chromium)) {
    throw new Error(`There is no Chromium at ${chromium}. Install it, or name its path in CHROMIUM.`);
  }
  if (process.env.SERVALINE_KEEP_EXPORT) return;
  process.loadEnvFile(path.join(__dirname, '../.env.example'));
  writeBrowserFiles();
  execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', exportedApp], {
    stdio: ['ignore', 'ignore', 'inherit'],
  });
}
