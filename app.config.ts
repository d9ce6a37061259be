import type {ExpoConfig} from 'expo/config'
import {withAndroidManifest, withAppBuildGradle} from 'expo/config-plugins'
import {buildConfigOf} from './platform/build-config/buildConfigs.ts'
import {privacyManifest} from './platform/build-config/collectedData.ts'
import {siteLinksOf} from './platform/build-config/siteLinks.ts'
import {storeSettingsOf} from './platform/build-config/storeSettings.ts'

// What a build is comes from the environment: `BUILD_PROFILE=my npm start` starts the Malaysian app.
const build = buildConfigOf(process.env)
const store = storeSettingsOf(process.env)
const app =
  build.BUILD_PROFILE === 'kvt'
    ? {id: 'com.example.kelmora', brand: './apps/kvt/brand', colour: '#0C59BC'}
    : {id: `com.example.zorvani.${build.BUILD_PROFILE}`, brand: './apps/zv/brand', colour: '#E03C31'}
const androidPackage = build.GOOGLE_PLAY_ID ?? app.id

/** Phones believe that a site's links are the app's only when the site itself names the app. */
const sites = siteLinksOf(build)

/** Links of the app's own kind. Kelmora's earlier ones are still around. */
const schemes = [build.DEEPLINK_SCHEME, ...(build.BUILD_PROFILE === 'kvt' ? ['duvederez-uzizevev'] : [])]

/** By these a page where people sign in leads back to the app. iPhones do without. */
const answerSchemes = [androidPackage, ...(build.FACEBOOK_APP_ID ? [`fb${build.FACEBOOK_APP_ID}`] : [])]

/** Other apps that this one opens. A phone tells whether one is there only to who has named it here. */
const neighbours = ['whatsapp', 'line', 'tel', 'sms', 'mailto']

const opensLinks = {action: 'VIEW', category: ['BROWSABLE', 'DEFAULT']}

const config: ExpoConfig = {
  name: build.APP_NAME,
  slug: build.APP_NAME.toLowerCase(),
  version: store.version,
  orientation: 'portrait',
  // Only Kelmora has a dark theme.
  userInterfaceStyle: build.BUILD_PROFILE === 'kvt' ? 'automatic' : 'light',
  scheme: schemes,
  icon: `${app.brand}/icon.png`,
  ios: {
    bundleIdentifier: store.bundleId ?? app.id,
    buildNumber: String(store.buildNumber),
    appleTeamId: store.teamId,
    associatedDomains: [...new Set(sites.map(({host}) => `applinks:${host}`))],
    infoPlist: {
      LSApplicationQueriesSchemes: [...neighbours, 'itms-apps'],
      // Pages of the site may ask for a picture, and packages could.
      NSPhotoLibraryUsageDescription: 'Photos that you choose are used where you add them, such as in your profile.',
      NSCameraUsageDescription: 'The camera takes photos that you add, such as for your profile.',
      // An app that doesn't name them can't be turned later on, either.
      UISupportedInterfaceOrientations: ['Portrait', 'LandscapeLeft', 'LandscapeRight'].map(side => `UIInterfaceOrientation${side}`),
      // What the device stores is encrypted by a package, not by the phone alone.
      ...(store.encryption && {ITSAppUsesNonExemptEncryption: store.encryption !== 'exempt'}),
      ...(store.encryption && store.encryption !== 'exempt' && {ITSEncryptionExportComplianceCode: store.encryption}),
    },
    privacyManifests: privacyManifest,
  },
  android: {
    package: androidPackage,
    versionCode: store.buildNumber,
    adaptiveIcon: {
      foregroundImage: `${app.brand}/foreground.png`,
      monochromeImage: `${app.brand}/foreground.png`,
      backgroundColor: app.colour,
    },
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    // Every new project asks for these.
    blockedPermissions: ['READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE', 'SYSTEM_ALERT_WINDOW', 'VIBRATE'].map(
      name => `android.permission.${name}`,
    ),
    intentFilters: [
      {...opensLinks, autoVerify: true, data: sites.flatMap(({host, pages}) => pages.map(page => ({scheme: 'https', host, ...page})))},
      {...opensLinks, data: answerSchemes.map(scheme => ({scheme}))},
    ],
  },
  web: {bundler: 'metro', output: 'single', name: build.APP_NAME},
  locales:
    build.COUNTRY === 'th'
      ? {
          th: {
            ios: {
              NSLocationWhenInUseUsageDescription: 'ใช้ตำแหน่งเพื่อแสดงอสังหาฯ ใกล้คุณ',
              NSPhotoLibraryUsageDescription: 'ใช้เฉพาะรูปที่เลือก เช่น สำหรับโปรไฟล์',
              NSCameraUsageDescription: 'ใช้กล้องถ่ายรูปที่จะเพิ่ม เช่น สำหรับโปรไฟล์',
            },
          },
        }
      : undefined,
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
    'expo-apple-authentication',
    ['expo-screen-orientation', {initialOrientation: 'PORTRAIT_UP'}],
    'expo-video',
    ['expo-splash-screen', {image: `${app.brand}/launch.png`, imageWidth: 120, backgroundColor: '#ffffff'}],
    [
      'react-native-maps',
      {
        // Android has no other map, and without any key that one ends the app. A wrong one may leave it grey.
        androidGoogleMapsApiKey: build.GOOGLE_MAPS_API_ANDROID ?? 'none',
        iosGoogleMapsApiKey: build.GOOGLE_MAPS_API_IOS,
      },
    ],
  ],
  // Code that several screens share comes with the first of them, not with the first page.
  experiments: {chunking: {mode: 'granular'}},
  extra: {build},
}

/** Google Play takes no build that is signed as every new project is. The key's password stays in the environment. */
const signing = `
android {
    signingConfigs {
        store {
            storeFile file(System.getenv('ANDROID_KEY_FILE'))
            storePassword System.getenv('ANDROID_KEY_PASSWORD')
            keyAlias System.getenv('ANDROID_KEY_ALIAS')
            keyPassword System.getenv('ANDROID_KEY_PASSWORD')
        }
    }
    buildTypes {
        release {
            signingConfig signingConfigs.store
        }
    }
}
`

const withNeighbours = withAndroidManifest(config, project => {
  const intent = [...neighbours, 'market'].map(scheme => ({
    action: [{$: {'android:name': 'android.intent.action.VIEW'}}],
    data: [{$: {'android:scheme': scheme}}],
  }))
  project.modResults.manifest.queries.push({intent})
  return project
})

export default withAppBuildGradle(withNeighbours, project => {
  if (store.isSigned) project.modResults.contents += signing
  return project
})
