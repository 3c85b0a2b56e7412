const { watchPlugins, ...preset } = require('jest-expo/android/jest-preset')

if (/[()[\]!]/.test(__dirname)) {
  throw `The fast tests can't run in a folder with brackets or "!" in its path. Move the project from ${__dirname}`
}

const shared = {
  moduleNameMapper: { ...preset.moduleNameMapper, '^@/(.*)$': '<rootDir>/src/$1' },
  // Packages may come as modules only, which jest can't load as they are: all but its own tools are translated.
  transformIgnorePatterns: preset.transformIgnorePatterns.slice(1),
}

module.exports = {
  watchPlugins,
  // The first test of a file may have to wait until its modules are translated.
  testTimeout: 60_000,
  projects: [
    {
      ...preset,
      ...shared,
      displayName: 'app',
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
      setupFiles: [...preset.setupFiles, '<rootDir>/src/testing/setup.ts'],
    },
    {
      ...shared,
      displayName: 'sandbox',
      testEnvironment: 'node',
      transform: preset.transform,
      testMatch: ['<rootDir>/sandbox/**/*.test.ts'],
    },
  ],
}
