process.loadEnvFile(`${__dirname}/.env.example`);

module.exports = {
  preset: 'jest-expo',
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
  testMatch: ['<rootDir>/{src,dev,config}/**/*.test.{ts,tsx}'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transformIgnorePatterns: [
    'node_modules/(?!(?:jest-)?react-native|@react-native|@react-navigation|expo|@expo|@shopify/flash-list|react-redux|@reduxjs|immer|uuid|dseg)',
  ],
};
