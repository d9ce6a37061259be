import type {ExpoConfig} from 'expo/config'
import {withAndroidManifest} from 'expo/config-plugins'
import {addressOf} from './platform/build-config/addressOf.ts'
import {buildConfigOf} from './platform/build-config/buildConfigs.ts'

// What a build is comes from the environment: `BUILD_PROFILE=my npm start` starts the Malaysian app.
const build = buildConfigOf(process.env)
const app =
  build.BUILD_PROFILE === 'kvt'
    ? {name: 'Kelmora', id: 'com.example.kelmora', brand: './apps/kvt/brand', colour: '#0C59BC'}
    : {name: 'Zorvani', id: `com.example.zorvani.${build.BUILD_PROFILE}`, brand: './apps/zv/brand', colour: '#E03C31'}

/** The web sites whose links open in the app. A phone believes it only when the site itself names the app. */
const sites = [build.WEB_URL, ...['site', 'commercialSite'].map(name => addressOf(build, name, 'Production', build.COUNTRY))]
  .filter(address => address !== undefined)
  .map(address => new URL(address))

/** What of them the app can show. Of Kelmora's site all else stays with the browser, such as a guide for tenants at "/rental-guide". */
const pathsOf = ({pathname}: URL) =>
  build.BUILD_PROFILE === 'kvt'
    ? [
        ...['/sale', '/rent', '/great-property-deals'].map(path => ({path})),
        ...['/sale/', '/rent/', '/property/', '/new-property/', '/user/'].map(pathPrefix => ({pathPrefix})),
      ]
    : [{pathPrefix: pathname}]

/** Links of the app's own kind. Kelmora's earlier ones are still around. */
const schemes = [build.DEEPLINK_SCHEME, ...(build.BUILD_PROFILE === 'kvt' ? ['duvederez-uzizevev'] : [])]

/** Other apps that this one opens. A phone tells whether one is there only to who has named it here. */
const neighbours = ['whatsapp', 'line', 'tel', 'mailto']

const config: ExpoConfig = {
  name: app.name,
  slug: app.name.toLowerCase(),
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  scheme: schemes,
  icon: `${app.brand}/icon.png`,
  ios: {
    bundleIdentifier: app.id,
    associatedDomains: [...new Set(sites.map(({host}) => `applinks:${host}`))],
    infoPlist: {LSApplicationQueriesSchemes: [...neighbours, 'itms-apps']},
  },
  android: {
    package: app.id,
    adaptiveIcon: {
      foregroundImage: `${app.brand}/foreground.png`,
      monochromeImage: `${app.brand}/foreground.png`,
      backgroundColor: app.colour,
    },
    // Every new project asks for these.
    blockedPermissions: ['READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE', 'SYSTEM_ALERT_WINDOW', 'VIBRATE'].map(
      name => `android.permission.${name}`,
    ),
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: sites.flatMap(site => pathsOf(site).map(path => ({scheme: 'https', host: site.host, ...path}))),
      },
    ],
  },
  web: {bundler: 'metro', output: 'single'},
  locales: build.COUNTRY === 'th' ? {th: {ios: {NSLocationWhenInUseUsageDescription: 'ใช้ตำแหน่งเพื่อแสดงอสังหาฯ ใกล้คุณ'}}} : undefined,
  plugins: [
    'expo-font',
    ['expo-sqlite', {useSQLCipher: true}],
    ['expo-secure-store', {faceIDPermission: false}],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'Your location is used to show properties near you.',
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    'expo-video',
    ['expo-splash-screen', {image: `${app.brand}/launch.png`, imageWidth: 120, backgroundColor: '#ffffff'}],
    [
      'react-native-maps',
      {
        // Android has no other map, and without a key that one ends the app; with a wrong one it still draws the tiles that it is given.
        androidGoogleMapsApiKey: build.GOOGLE_MAPS_API_ANDROID ?? 'none',
        iosGoogleMapsApiKey: build.GOOGLE_MAPS_API_ANDROID,
      },
    ],
  ],
  // Code that several screens share comes with the first of them, not with the first page.
  experiments: {chunking: {mode: 'granular'}},
  extra: {build},
}

export default withAndroidManifest(config, project => {
  const intent = [...neighbours, 'market'].map(scheme => ({
    action: [{$: {'android:name': 'android.intent.action.VIEW'}}],
    data: [{$: {'android:scheme': scheme}}],
  }))
  project.modResults.manifest.queries.push({intent})
  return project
})
