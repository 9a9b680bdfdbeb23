// Tests talk to a real demo back end; the framework's own fetch has no native half here.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const aliases = {
  '^@/(.*)$': '<rootDir>/src/$1',
  '^@assets/(.*)$': '<rootDir>/platformAssets/$1',
};
// Packages that only come as modules of the language, which tests can't load as they are.
const MODULES_ONLY = 'intl-messageformat|@formatjs';
const { transformIgnorePatterns } = require('jest-expo/jest-preset');

const shared = {
  rootDir: __dirname,
  setupFilesAfterEnv: ['<rootDir>/scripts/jestSetup.ts'],
  moduleNameMapper: aliases,
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${MODULES_ONLY}|`),
  ),
  modulePathIgnorePatterns: ['<rootDir>/dist/', '<rootDir>/.cache/'],
};

// Two worlds: what runs on phones, and files named `.web.test` for what only the browser build has.
module.exports = {
  // A busy machine takes longer than the usual half second to clear away a worker that has ended.
  workerGracefulExitTimeout: 10_000,
  projects: [
    {
      ...shared,
      displayName: 'app',
      setupFilesAfterEnv: [...shared.setupFilesAfterEnv, '<rootDir>/src/platform/jestSetup.ts'],
      preset: 'jest-expo',
      testMatch: ['<rootDir>/src/**/*.test.ts?(x)'],
      testPathIgnorePatterns: ['\\.web\\.test\\.'],
    },
    {
      ...shared,
      displayName: 'web',
      preset: 'jest-expo/web',
      testMatch: ['<rootDir>/src/**/*.web.test.ts?(x)'],
    },
  ],
};
