// Logic runs in node, screens in jsdom. Both go through the browser's files.
const esm = [
  'expo',
  '@expo',
  'expo-.*',
  '@expo-google-fonts',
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
  'react-i18next',
  'hono',
  '@hono',
].join('|')

const shared = {
  preset: 'jest-expo/web',
  rootDir: __dirname,
  transformIgnorePatterns: [`/node_modules/(?!(${esm})(/|$))`],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/$1',
    '\\.(css|woff2)$': '<rootDir>/scripts/jest/empty.js',
    '^react-native$': 'react-native-web',
  },
  setupFiles: ['<rootDir>/scripts/jest/globals.js'],
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/e2e/'],
}

module.exports = {
  cacheDirectory: '<rootDir>/.cache/jest',
  projects: [
    {...shared, displayName: 'logic', testEnvironment: 'node', testMatch: ['**/*.test.ts']},
    {
      ...shared,
      displayName: 'screens',
      testEnvironment: 'jsdom',
      testMatch: ['**/*.test.tsx'],
      setupFiles: [...shared.setupFiles, '@shopify/flash-list/jestSetup'],
    },
  ],
}
