// What the stores ask of a build. Developers set none of it.
import {type Env, recordIn, secureAddress, wrongAddresses, wrongOperatorSettings} from './wrongSettings.ts'

const systems = ['ios', 'android'] as const
type System = (typeof systems)[number]

const appId = /^(?!com\.example\.)[a-z]\w*(\.[\w-]+)+$/i

const json = {test: (text: string) => recordIn(text) !== undefined}

/** Whose release can't do without a setting, what it looks like, and what it is. */
const settings: Record<string, [System | 'both' | 'Zorvani' | 'nobody', {test(text: string): boolean}, string]> = {
  BUILD_PROFILE: ['both', /^(sg|my|th|kvt)$/, 'which product it is: sg, my, th or kvt'],
  APP_VERSION: ['both', /^\d+(\.\d+){1,2}$/, 'the version that people see, such as 1.4.0'],
  BUILD_NUMBER: ['both', /^[1-9]\d{0,8}$/, 'a whole number, higher than in every build before'],
  WEB_URL: ['both', secureAddress, 'the web site whose links the app opens, an address that begins with https://'],
  DEEPLINK_SCHEME: ['Zorvani', /^[a-z][a-z\d+.-]*$/, 'how links of the app’s own kind begin, such as "homes" for homes://'],
  SITE_PATHS: ['nobody', /^\/[^\s,]*( \/[^\s,]*)*$/, 'paths with a slash before and a blank between them'],
  SERVICE_ADDRESSES: ['nobody', json, 'where single services are, as JSON'],
  OPERATOR_SETTINGS: ['nobody', json, 'credentials, numbers and addresses of the operator, as JSON'],
  SEGMENT_ANDROID_WRITE_KEY: ['both', /^\S+$/, 'the key by which Segment knows whose events come'],
  GOOGLE_MAPS_API_IOS: ['ios', /^\S+$/, 'a key for maps, unless MAP_TILES says where their ground is'],
  APPLE_BUNDLE_ID: ['ios', appId, 'the bundle ID that is registered with Apple'],
  APPLE_TEAM_ID: ['ios', /^[A-Z\d]{10}$/, 'the ten characters of the team that signs'],
  APPLE_ENCRYPTION: ['ios', /^\S+$/, '"exempt", or the code that App Store Connect gives for the app’s encryption'],
  APP_STORE_ID: ['ios', /^\d+$/, 'the number of the app in the App Store'],
  GOOGLE_PLAY_ID: ['android', appId, 'the package name, by which Google Play knows the app'],
  GOOGLE_MAPS_API_ANDROID: ['android', /^\S+$/, 'a key for maps; without one they may stay grey'],
  ANDROID_KEY_FILE: ['android', /^(\/|[A-Z]:)/, 'the key store that signs uploads, by its whole path'],
  ANDROID_KEY_ALIAS: ['android', /./, 'the name of the key in it'],
  ANDROID_KEY_PASSWORD: ['android', /./, 'the password of both'],
}

/** Refuses what is wrong, and in a release, `RELEASE=ios` or `RELEASE=android`, also what is missing. */
export function storeSettingsOf(env: Env) {
  const release = env.RELEASE as System | undefined
  if (release && !systems.includes(release)) throw new Error(`RELEASE is "${release}"; it must be one of ${systems.join(', ')}`)
  const isAmiss = ([name, [who, form]]: (typeof rows)[number]) => {
    const value = env[name] || (name === 'GOOGLE_MAPS_API_IOS' && env.MAP_TILES)
    const isNeeded = who === 'both' || who === release || (who === 'Zorvani' && env.BUILD_PROFILE !== 'kvt')
    return value ? !form.test(value) : release !== undefined && isNeeded
  }
  const rows = Object.entries(settings)
  const amiss = rows.filter(isAmiss).map(([name, [, , words]]) => `  ${name}: ${words}`)
  // The sandbox answers developers without protection.
  if (release && !secureAddress.test(env.SERVICE_ORIGIN ?? ''))
    amiss.push('  SERVICE_ORIGIN: what answers for every service that has no address of its own, an address that begins with https://')
  if (release && env.MAP_TILES && !secureAddress.test(env.MAP_TILES))
    amiss.push('  MAP_TILES: where the pictures of maps are, an address that begins with https://')
  for (const wrong of wrongAddresses(env)) amiss.push(`  SERVICE_ADDRESSES: ${wrong}`)
  for (const wrong of wrongOperatorSettings(env)) amiss.push(`  OPERATOR_SETTINGS: ${wrong}`)
  if (amiss.length > 0) throw new Error(['These settings of the build are missing or wrong:', ...amiss].join('\n'))

  const {APP_VERSION = '1.0.0', BUILD_NUMBER = '1', APPLE_BUNDLE_ID, APPLE_TEAM_ID, APPLE_ENCRYPTION, ANDROID_KEY_FILE} = env
  return {
    version: APP_VERSION,
    buildNumber: Number(BUILD_NUMBER),
    bundleId: APPLE_BUNDLE_ID,
    teamId: APPLE_TEAM_ID,
    encryption: APPLE_ENCRYPTION,
    isSigned: Boolean(ANDROID_KEY_FILE),
  }
}
