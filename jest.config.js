// Packages that ship modern modules and have to be translated for the test runner.
const translated = [
  '(jest-)?react-native',
  '@react-native',
  'expo',
  '@expo/.*',
  '@react-navigation/.*',
  '@gorhom/.*',
  '@connectrpc/.*',
  '@bufbuild/.*',
  'typed-redux-saga',
  'uuid',
  'idb-keyval',
  'pmtiles',
  'axios',
].join('|')

module.exports = {
  preset: 'jest-expo/web',
  testEnvironment: '<rootDir>/jest.environment.js',
  testTimeout: 30_000, // tests wait for what happens, however busy the machine is
  setupFiles: ['<rootDir>/jest.setup.js'],
  setupFilesAfterEnv: ['<rootDir>/jest.patience.js'],
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}', '<rootDir>/server/**/*.test.ts'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@server/(.*)$': '<rootDir>/server/$1' },
  transformIgnorePatterns: [`node_modules/(?!(${translated}))`],
}
