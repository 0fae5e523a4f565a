import { execFileSync } from 'node:child_process';
import path from 'node:path';
import { writeBrowserFiles } from '../config/browserFiles';

export const exportedApp = process.env.SERVALINE_EXPORT ?? path.join(__dirname, '../dist/browser');

/** One browser build serves every brand and every world: the page that carries it brings the settings. */
export default function exportApp() {
  if (process.env.SERVALINE_KEEP_EXPORT) return;
  process.loadEnvFile(path.join(__dirname, '../.env.example'));
  writeBrowserFiles();
  execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', exportedApp], {
    stdio: ['ignore', 'ignore', 'inherit'],
  });
}
