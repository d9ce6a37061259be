// What the stores ask of a build. Developers set none of it.

const systems = ['ios', 'android'] as const
type System = (typeof systems)[number]

const address = /^https:\/\/[^/]+/
const appId = /^(?!com\.example\.)[a-z]\w*(\.[\w-]+)+$/i

/** What only the operator knows. The app's own values for it are made up, and serve the sandbox. */
export const operatorKeys = [
  'clients',
  'applicationTokens',
  'whatsappBusinessNumbers',
  'commercialWhatsappBusinessNumber',
  'developerWhatsappNumbers',
  'formEnquiryToken',
  'customerCareEmail',
  'customerCarePhones',
  'phoneCodes',
  'ownDomains',
  'openDataLicence',
  'competitor',
  'companies',
  'adNetworkCode',
  'mortgageAdNetworkCode',
  'adServerKey',
  'mastheadTemplateId',
  'listingFeedbackForm',
] as const

/** What a release would keep of the sandbox's. */
function missingIn(settings = '{}') {
  const own = recordIn(settings)
  return own ? operatorKeys.filter(key => !(key in own)) : []
}

function recordIn(text: string): object | undefined {
  try {
    const value: unknown = JSON.parse(text)
    return typeof value === 'object' && !Array.isArray(value) ? (value ?? undefined) : undefined
  } catch {
    return undefined
  }
}

const json = {test: (text: string) => recordIn(text) !== undefined}

/** Whose release can't do without a setting, what it looks like, and what it is. */
const settings: Record<string, [System | 'both' | 'nobody', {test(text: string): boolean}, string]> = {
  APP_VERSION: ['both', /^\d+(\.\d+){1,2}$/, 'the version that people see, such as 1.4.0'],
  BUILD_NUMBER: ['both', /^[1-9]\d{0,8}$/, 'a whole number, higher than in every build before'],
  WEB_URL: ['both', address, 'the web site whose links the app opens'],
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
export function storeSettingsOf(env: Record<string, string | undefined>) {
  const release = env.RELEASE as System | undefined
  if (release && !systems.includes(release)) throw new Error(`RELEASE is "${release}"; it must be one of ${systems.join(', ')}`)
  const isAmiss = ([name, [who, form]]: (typeof rows)[number]) => {
    const value = env[name] || (name === 'GOOGLE_MAPS_API_IOS' && env.MAP_TILES)
    return value ? !form.test(value) : release !== undefined && (who === 'both' || who === release)
  }
  const rows = Object.entries(settings)
  const amiss = rows.filter(isAmiss).map(([name, [, , words]]) => `  ${name}: ${words}`)
  if (release) {
    // The sandbox answers developers without protection.
    if (!address.test(env.SERVICE_ORIGIN ?? ''))
      amiss.push('  SERVICE_ORIGIN: what answers for every service that has no address of its own')
    const missing = missingIn(env.OPERATOR_SETTINGS)
    if (missing.length > 0) amiss.push(`  OPERATOR_SETTINGS: they lack ${missing.join(', ')}`)
  }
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
