import type {ExpoConfig} from 'expo/config'
import {buildConfigOf} from './platform/build-config/buildConfigs.ts'

// What a build is comes from the environment: `BUILD_PROFILE=my npm start` starts the Malaysian app.
const build = buildConfigOf(process.env)
const kelmora = build.BUILD_PROFILE === 'kvt'

const config: ExpoConfig = {
  name: kelmora ? 'Kelmora' : 'Zorvani',
  slug: kelmora ? 'kelmora' : 'zorvani',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  scheme: build.DEEPLINK_SCHEME,
  ios: {bundleIdentifier: kelmora ? 'com.example.kelmora' : `com.example.zorvani.${build.BUILD_PROFILE}`},
  android: {package: kelmora ? 'com.example.kelmora' : `com.example.zorvani.${build.BUILD_PROFILE}`},
  web: {bundler: 'metro', output: 'single'},
  plugins: ['expo-font', ['expo-sqlite', {useSQLCipher: true}], 'expo-secure-store', 'expo-location', 'expo-video'],
  // Code that several screens share comes with the first of them, not with the first page.
  experiments: {chunking: {mode: 'granular'}},
  extra: {build},
}

export default config
