const preset = require('jest-expo/jest-preset');

require('./scripts/simulatorSettings');

/** These packages ship modern modules, which Jest needs transformed. */
const transformed = ['react-redux', '@reduxjs/toolkit', 'immer', '@ua', '@launchdarkly'];

module.exports = {
  preset: 'jest-expo',
  transformIgnorePatterns: preset.transformIgnorePatterns.map(pattern =>
    pattern.replace('(?!', `(?!${transformed.join('|')}|`),
  ),
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // The pool client's variant for phones wants a native module; Metro leaves it out as well.
    '^\\./cryptoSecureRandomInt$':
      '<rootDir>/node_modules/amazon-cognito-identity-js/lib/utils/cryptoSecureRandomInt.js',
  },
  testEnvironment: '<rootDir>/tests/environment.js',
  reporters: ['<rootDir>/tests/quietReporter.js', 'default'],
  testMatch: ['<rootDir>/{src,simulator,scripts}/**/*.test.{ts,tsx,js}'],
  setupFilesAfterEnv: ['<rootDir>/tests/setup.ts'],
  // Screen tests start the app with the services behind it; a busy machine takes its time.
  testTimeout: 30_000,
};
