import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readFileSync, readdirSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

const root = path.join(__dirname, '..');
const builds = [
  {
    environment: { SERVALINE_BRAND: 'Tovrel', SERVALINE_ENVIRONMENT: 'Production' },
    bundle: 'com.tovrel.axo.dealer',
    scheme: 'servaline',
  },
  {
    environment: { SERVALINE_BRAND: 'Orvik', SERVALINE_ENVIRONMENT: 'OrvikProduction' },
    bundle: 'com.orvik.cloud.service',
    scheme: 'axoorvik',
  },
];

/** What the apps may do and see, and nothing beyond. */
const permissions = [
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'ACCESS_NETWORK_STATE',
  'ACCESS_WIFI_STATE',
  'CAMERA',
  'CHANGE_NETWORK_STATE',
  'CHANGE_WIFI_STATE',
  'INTERNET',
  'POST_NOTIFICATIONS',
  'VIBRATE',
  'WAKE_LOCK', // push notices arrive while the phone sleeps
];
const thermostatPage = 'builds/universal/v3.7.16/index.html';
/** A style names a face by its file. */
const typefaces = [
  'DSEG14Classic-Regular.ttf',
  ...['45Light', '46LightItalic', '55Roman', '56Italic', '65Medium', '75Bold'].map(
    (face) => `HaasGrotDispApp-${face}.ttf`,
  ),
];
const purposes = ['Camera', 'LocalNetwork', 'LocationWhenInUse', 'Motion'];

const matches = (text: string, pattern: RegExp) => Array.from(text.matchAll(pattern), ([, found]) => found);

const packageFolders = [
  'modules',
  'node_modules',
  ...readdirSync(path.join(root, 'node_modules'))
    .filter((name) => name.startsWith('@'))
    .map((scope) => `node_modules/${scope}`),
];

/** What the libraries add to the app's own manifest when it is built. Those that come compiled are not seen here. */
const libraryManifests = packageFolders
  .flatMap((folder) => readdirSync(path.join(root, folder)).map((name) => path.join(root, folder, name)))
  .map((library) => path.join(library, 'android/src/main/AndroidManifest.xml'))
  .filter((file) => existsSync(file))
  .map((file) => readFileSync(file, 'utf8'));

/** Those that the built app has: what it or a library asks for, without what the app takes out. */
function mergedPermissions(manifest: string) {
  const asked = [manifest, ...libraryManifests].flatMap((text) =>
    matches(text, /<uses-permission[^>]*\sandroid:name="[\w.]+\.(\w+)"/g),
  );
  const removed = matches(manifest, /<uses-permission android:name="[\w.]+\.(\w+)" tools:node="remove"/g);
  return [...new Set(asked)].filter((name) => !removed.includes(name)).sort();
}

function generate(folder: string, environment: Record<string, string>) {
  for (const entry of ['app.config.ts', 'config', 'package.json', 'index.ts', 'tsconfig.json', 'src']) {
    cpSync(path.join(root, entry), path.join(folder, entry), { recursive: true });
  }
  symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'));
  execFileSync('npx', ['expo', 'prebuild', '--no-install'], {
    cwd: folder,
    env: { ...process.env, ...environment, CI: '1' },
    stdio: 'pipe',
  });
}

function readAndroid(folder: string) {
  const read = (file: string) => readFileSync(path.join(folder, 'android/app', file), 'utf8');
  const manifest = read('src/main/AndroidManifest.xml');
  const plainHttp = (sourceSet: string) => {
    const rules = read(`src/${sourceSet}/res/xml/network_security_config.xml`);
    return rules.includes('<base-config cleartextTrafficPermitted="true"')
      ? 'any host'
      : matches(rules, /<domain [^>]*>([^<]+)</g);
  };
  return {
    bundle: matches(read('build.gradle'), /applicationId '(.+)'/g),
    schemes: matches(manifest.replace(/<queries>.*<\/queries>/s, ''), /android:scheme="(.+?)"/g),
    findsStore: /<queries>.*android:scheme="market".*<\/queries>/s.test(manifest),
    permissions: mergedPermissions(manifest),
    allowsBackup: matches(manifest, /android:allowBackup="(.+?)"/g),
    keptFromNewPhone:
      manifest.includes('android:dataExtractionRules="@xml/data_extraction_rules"') &&
      matches(
        read('src/main/res/xml/data_extraction_rules.xml').replace(/^.*<device-transfer>/s, ''),
        /<exclude domain="(file|database|sharedpref)"/g,
      ),
    networkRules: matches(manifest, /android:networkSecurityConfig="(.+?)"/g),
    plainHttp: { released: plainHttp('main'), debug: plainHttp('debug') },
    mapsKey: matches(manifest, /android:name="com.google.android.geo.API_KEY" android:value="(.+?)"/g),
    hasThermostatPage: existsSync(path.join(folder, 'android/app/src/main/assets', thermostatPage)),
    typefaces: readdirSync(path.join(folder, 'android/app/src/main/assets/fonts')).sort(),
    hasPushLocation: !/^onesignal.disableLocation=true$/m.test(read('../gradle.properties')),
  };
}

function readIos(folder: string) {
  const ios = path.join(folder, 'ios');
  const target = readdirSync(ios).find((entry) => entry.endsWith('.xcodeproj'));
  assert(target, 'There is no iOS project');
  const info = readFileSync(path.join(ios, path.parse(target).name, 'Info.plist'), 'utf8');
  const project = readFileSync(path.join(ios, target, 'project.pbxproj'), 'utf8');
  const schemes = info.match(/<key>CFBundleURLSchemes<\/key>\s*<array>(.*?)<\/array>/s)?.[1] ?? '';
  return {
    schemes: matches(schemes, /<string>(.+)<\/string>/g),
    purposes: matches(info, /<key>NS(\w+)UsageDescription<\/key>/g),
    hasThermostatPage:
      existsSync(path.join(ios, thermostatPage)) &&
      /\/\* builds \*\/ = .*lastKnownFileType = folder;/.test(project) &&
      project.includes('builds in Resources'),
    typefaces: matches(info, /<string>([\w-]+\.ttf)<\/string>/g).sort(),
    mapsKey: matches(info, /<key>GMSApiKey<\/key>\s*<string>(.+)<\/string>/g),
    reachesLocalNetwork: /<key>NSAllowsLocalNetworking<\/key>\s*<true\/>/.test(info),
    hasPushLocation: !readFileSync(path.join(ios, 'Podfile'), 'utf8').startsWith(
      "ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'",
    ),
    startsByScenes: info.includes('<key>UIApplicationSceneManifest</key>'),
    keepsItsOrientation: /<key>UIRequiresFullScreen<\/key>\s*<true\/>/.test(info),
  };
}

/** No library stands in for the app's own native code: a build without it could set up no thermostat. */
for (const platform of ['android', 'apple']) {
  const linked = execFileSync('npx', [
    'expo-modules-autolinking',
    'resolve',
    '--json',
    '--platform',
    platform,
  ]);
  assert.match(
    linked.toString(),
    /"packageName":\s*"wifi"/,
    `The Wi-Fi module is not linked for ${platform}`,
  );
}

/** The native projects of both brands generate, away from the working tree, and ask for no more than they need. */
for (const { environment, bundle, scheme } of builds) {
  const folder = mkdtempSync(path.join(tmpdir(), 'native-project-'));
  try {
    generate(folder, environment);
    const { hostname } = new URL(process.env.SERVALINE_THERMOSTAT_ADDRESS ?? '');
    assert.deepEqual(readAndroid(folder), {
      bundle: [bundle],
      schemes: [scheme],
      findsStore: true,
      permissions,
      allowsBackup: ['false'],
      keptFromNewPhone: ['file', 'database', 'sharedpref'],
      networkRules: ['@xml/network_security_config'],
      plainHttp: { released: [hostname], debug: 'any host' },
      mapsKey: [process.env.SERVALINE_MAPS_KEY],
      hasThermostatPage: true,
      hasPushLocation: false,
      typefaces,
    });
    assert.deepEqual(readIos(folder), {
      schemes: [scheme, bundle],
      purposes,
      mapsKey: [process.env.SERVALINE_MAPS_KEY],
      hasThermostatPage: true,
      hasPushLocation: false,
      typefaces,
      reachesLocalNetwork: true,
      startsByScenes: true,
      keepsItsOrientation: true,
    });
    console.log(`${environment.SERVALINE_BRAND}: generated`);
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}
