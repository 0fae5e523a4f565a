import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

const root = path.join(__dirname, '..');
const builds = [
  { SERVALINE_BRAND: 'Tovrel', SERVALINE_ENVIRONMENT: 'Production', bundle: 'com.tovrel.axo.dealer' },
  { SERVALINE_BRAND: 'Orvik', SERVALINE_ENVIRONMENT: 'OrvikProduction', bundle: 'com.orvik.cloud.service' },
];

/** The native projects of both brands generate, away from the working tree, and carry their brand's identity. */
for (const { bundle, ...environment } of builds) {
  const folder = mkdtempSync(path.join(tmpdir(), 'native-project-'));
  try {
    for (const entry of [
      'app.config.ts',
      'config',
      'package.json',
      'index.ts',
      'tsconfig.json',
      'src/assets',
    ]) {
      cpSync(path.join(root, entry), path.join(folder, entry), { recursive: true });
    }
    symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'));
    execFileSync('npx', ['expo', 'prebuild', '--no-install'], {
      cwd: folder,
      env: { ...process.env, ...environment, CI: '1' },
      stdio: 'pipe',
    });
    const gradle = readFileSync(path.join(folder, 'android/app/build.gradle'), 'utf8');
    if (!gradle.includes(`applicationId '${bundle}'`)) throw new Error(`Android does not carry ${bundle}`);
    const manifest = readFileSync(path.join(folder, 'android/app/src/main/AndroidManifest.xml'), 'utf8');
    if (!manifest.includes('network_security_config'))
      throw new Error('Clear text is not limited on Android');
    console.log(`${environment.SERVALINE_BRAND}: generated`);
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}
