process.loadEnvFile(`${__dirname}/.env.example`);

const moduleNameMapper = { '^@/(.*)$': '<rootDir>/src/$1' };

module.exports = {
  // A screen's first test also pays for loading what it draws with: seconds alone, half a minute on a busy machine.
  testTimeout: 120_000,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo',
      // Jest 29 cannot write inline snapshots with Prettier 3.
      prettierPath: null,
      setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
      testMatch: ['<rootDir>/{src,config}/**/*.test.{ts,tsx}'],
      moduleNameMapper,
      transformIgnorePatterns: [
        'node_modules/(?!(?:jest-)?react-native|@react-native|@react-navigation|expo|@expo|react-redux|@reduxjs|immer|uuid|dseg)',
      ],
    },
    {
      // The outside world runs in Node as it is: with its own fetch, not the phone's.
      displayName: 'world',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/dev/**/*.test.ts'],
      moduleNameMapper,
    },
  ],
};
