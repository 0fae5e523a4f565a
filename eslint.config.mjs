import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript';
import importX from 'eslint-plugin-import-x';
import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

/** Libraries that speak to the phone or to an outside service: only src/platform may import them. */
const nativeLibraries = [
  'expo-*',
  '!expo-status-bar',
  '@react-native-async-storage/*',
  '@react-native-community/*',
  'react-native-keychain',
  'react-native-maps',
  'react-native-onesignal',
  'sql.js',
];

const layerPatterns = [
  { group: nativeLibraries, message: 'Go through src/platform.' },
  { group: ['**/dev/**', '**/e2e/**'], message: 'The developer world is never bundled into the app.' },
];

/** The bundle would hold all of these, also for one function. */
const wholeLibraries = [
  { name: 'date-fns', message: "Import each function by itself: 'date-fns/format'." },
  { name: 'zod', message: 'It checks the settings of a build. The app does without its half megabyte.' },
];

const throughExecutor = {
  regex: '^@/platform/graphql$',
  importNames: ['graphqlClient'],
  message: 'Ask the cloud through src/api/executor.',
};

/**
 * From the ground up. A folder imports from its own layer and from those before it. One that stands within another has a
 * layer of its own.
 */
const layers = [
  ['platform', 'constants'],
  ['theme', 'utils'],
  ['datamap', 'api/documents', 'api/executor.ts', 'api/organization.ts'],
  ['store'],
  ['api/services', 'api/live', 'api/auth.ts', 'api/PagedList.ts'],
  ['components'],
  ['tools/local', 'profiles/offline'],
  ['routes', 'flow'],
  ['remoteControl'],
  ['reports'],
  ['profiles'],
  ['settings'],
  ['screens/customers'],
  ['screens/systems'],
  ['screens/home'],
  ['commissioning'],
  ['tools'],
  ['app'],
];

/** What a layer must not import: the folders above it, save the parts of them that stand below it. */
const above = (layer) =>
  layers
    .slice(layer + 1)
    .flat()
    .map((folder) => ({
      from: `src/${folder}`,
      except: layers
        .slice(0, layer + 1)
        .flat()
        .filter((part) => part.startsWith(`${folder}/`))
        .map((part) => part.replace(folder, '.')),
    }));

export default tseslint.config(
  { ignores: ['node_modules', 'dist', 'android', 'ios', '**/*.generated.ts', '*.config.js'] },
  ...tseslint.configs.recommended,
  {
    files: ['**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { projectService: true, tsconfigRootDir: import.meta.dirname } },
    plugins: { 'import-x': importX, 'react-hooks': reactHooks },
    settings: {
      'import-x/resolver-next': [createTypeScriptImportResolver({ project: './tsconfig.json' })],
      'import-x/parsers': { '@typescript-eslint/parser': ['.ts', '.tsx'] },
    },
    rules: {
      'import-x/no-cycle': 'error',
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
      '@typescript-eslint/consistent-type-imports': 'error',
      '@typescript-eslint/no-floating-promises': 'error',
    },
  },
  {
    // Playwright's fixtures hand on their value through a function called `use`.
    files: ['e2e/**/*.ts'],
    rules: { 'react-hooks/rules-of-hooks': 'off' },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/platform/**', 'src/api/executor.ts', '**/*.test.{ts,tsx}', '**/testing.ts'],
    rules: {
      'no-restricted-imports': [
        'error',
        { patterns: [...layerPatterns, throughExecutor], paths: wholeLibraries },
      ],
    },
  },
  {
    // Without the kit's own, a text has neither the app's typeface nor its cap on enlargement.
    files: ['src/**/*.{ts,tsx}'],
    ignores: [
      'src/platform/**',
      'src/api/executor.ts',
      'src/components/common/**',
      '**/*.test.{ts,tsx}',
      '**/testing.ts',
    ],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          patterns: [...layerPatterns, throughExecutor],
          paths: [
            ...wholeLibraries,
            {
              name: 'react-native',
              importNames: ['Text', 'TextInput'],
              message: 'Take Text, TextField or SearchField from src/components/common.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['**/*.test.{ts,tsx}'],
    rules: {
      'import-x/no-restricted-paths': [
        'error',
        {
          zones: layers.flatMap((folders, layer) =>
            above(layer).map(({ from, except }) => ({
              target: folders.map((folder) => `src/${folder}`),
              from,
              except,
              message: 'Imports go one way: from features down to the foundation.',
            })),
          ),
        },
      ],
    },
  },
);
