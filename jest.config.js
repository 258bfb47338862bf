const { watchPlugins: _, ...app } = require('jest-expo/web/jest-preset');

const moduleNameMapper = { '^@/(.*)$': '<rootDir>/src/$1', '^@service/(.*)$': '<rootDir>/service/$1' };

/** Logic, stores and hooks run on the browser side of `src/platform`; the service runs in plain Node. */
module.exports = {
  // The first test of a file loads what it draws. On a busy machine that takes its time.
  testTimeout: 30_000,
  projects: [
    {
      ...app,
      displayName: 'app',
      roots: ['<rootDir>/src'],
      moduleNameMapper: {
        ...app.moduleNameMapper,
        ...moduleNameMapper,
        '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
      },
      setupFiles: [...(app.setupFiles ?? []), '<rootDir>/scripts/jest.browser.ts'],
    },
    {
      displayName: 'service',
      testEnvironment: 'node',
      roots: ['<rootDir>/service', '<rootDir>/scripts'],
      moduleNameMapper,
      // Packages that come as modules only, which Jest can't load as they are.
      transformIgnorePatterns: ['/node_modules/(?!content-disposition/)'],
    },
  ],
};
