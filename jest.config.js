const {getAndroidPreset, getIOSPreset, getWebPreset} = require('jest-expo/config')

// Logic runs in node, screens in jsdom. Both go through the browser's files.
const esm = [
  'expo',
  '@expo',
  'expo-.*',
  '@expo-google-fonts',
  'graphql',
  'react-native',
  'react-native-.*',
  '@react-native',
  '@react-native-.*',
  '@react-navigation',
  '@gorhom',
  '@shopify',
  'ky',
  'jotai',
  'i18next',
  'hono',
  '@hono',
].join('|')

// Packages are found without a list of their hundred thousand files.
const roots = ['apps', 'core', 'design-system', 'e2e', 'feature', 'platform', 'sandbox', 'scripts', 'start'].map(
  folder => `<rootDir>/${folder}`,
)

const [babelJest, options] = Object.values(getWebPreset().transform).find(Array.isArray)

const shared = {
  preset: 'jest-expo/web',
  rootDir: __dirname,
  roots,
  transform: {'\\.[jt]sx?$': ['<rootDir>/scripts/jest/compileOnce.js', {babelJest, ...options}]},
  transformIgnorePatterns: [`/node_modules/(?!(${esm})(/|$))`],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/$1',
    '^@(zv|kvt)/(.*)$': '<rootDir>/apps/$1/src/$2',
    '\\.(css|woff2)$': '<rootDir>/scripts/jest/empty.js',
    '^react-native$': 'react-native-web',
  },
  setupFiles: ['<rootDir>/scripts/jest/globals.js'],
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/e2e/'],
}

// The phones' own bundles in node, from the app's first line on. Only what is native is made up.
const phone = (phoneOS, {haste, moduleFileExtensions, moduleNameMapper, transform}) => ({
  displayName: phoneOS,
  rootDir: __dirname,
  roots,
  cacheDirectory: '<rootDir>/.cache/jest',
  globals: {phoneOS},
  haste,
  moduleFileExtensions,
  moduleNameMapper: {...moduleNameMapper, '^@/(.*)$': '<rootDir>/$1', '^@(zv|kvt)/(.*)$': '<rootDir>/apps/$1/src/$2'},
  resolver: '<rootDir>/scripts/phone/resolver.js',
  testEnvironment: '<rootDir>/scripts/phone/environment.js',
  setupFilesAfterEnv: ['<rootDir>/scripts/phone/native.js'],
  testMatch: ['**/*.phone.ts'],
  globalSetup: '<rootDir>/scripts/phone/bundle.mjs',
  transform: {
    '/scripts/phone/|\\.phone\\.ts$|/expo-modules-core/build/(polyfill|uuid)/': Object.values(transform).find(Array.isArray),
    '\\.[jt]sx?$': '<rootDir>/scripts/phone/bundled.js',
  },
  transformIgnorePatterns: ['/scripts/phone/\\w+\\.js$', '/node_modules/(@babel|@jest|jest-[^/]+|yoga-layout)/'],
})

module.exports = {
  // Ends what hangs. No test is meant to wait for it, and a busy machine may be ten times slower.
  testTimeout: 60_000,
  projects: [
    phone('ios', getIOSPreset()),
    phone('android', getAndroidPreset()),
    {...shared, displayName: 'logic', testEnvironment: '<rootDir>/scripts/jest/environment.js', testMatch: ['**/*.test.ts']},
    {
      ...shared,
      displayName: 'screens',
      testEnvironment: 'jsdom',
      testMatch: ['**/*.test.tsx'],
      setupFiles: [...shared.setupFiles, '@shopify/flash-list/jestSetup'],
      setupFilesAfterEnv: ['<rootDir>/scripts/jest/patience.js'],
    },
  ],
}
