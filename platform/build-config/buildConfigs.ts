// What the four products are built with. Real hosts, ids and secrets come from the environment of the build and are never committed;
// without them everything points at the sandbox.

export interface BuildConfig {
  BUILD_PROFILE: 'sg' | 'my' | 'th' | 'kvt'
  COUNTRY: 'sg' | 'my' | 'th'
  /** What people know the app by. */
  APP_NAME: string
  LOCALE: 'en' | 'th'
  FLAVOR: string
  WEB_URL: string
  /** Without a site of its own the app shows the sandbox's pages. */
  HAS_SITE: boolean
  DEEPLINK_SCHEME: string
  IS_AUTOMATION_UTILS_ENABLED: string
  /** Origin that answers for every back-end service, for example the sandbox's. Empty means the page's own origin. */
  SERVICE_ORIGIN: string
  /** JSON record of the addresses of single services; addressOf.ts tells its keys. */
  SERVICE_ADDRESSES?: string
  /** JSON record of the operator's credentials, numbers and addresses; core/config/operatorSettings.ts tells its keys. */
  OPERATOR_SETTINGS?: string
  /** Paths of the web site whose links Android opens in the app, such as "/sell /listing/*"; without them siteLinks.ts guesses. */
  SITE_PATHS?: string
  APPSFLYER_HOST?: string
  GOOGLE_MAPS_API_ANDROID?: string
  /** Without one iPhones lay the tiles over Apple's map. */
  GOOGLE_MAPS_API_IOS?: string
  /**
   * Address of the maps' tiles, such as "https://tiles.example/{z}/{x}/{y}.png"; without it the sandbox draws them. It may say where the
   * "{language}" goes, and the "{theme}", "light" or "dark".
   */
  MAP_TILES?: string
  /** Whoever has to be named on the map for its tiles. */
  MAP_ATTRIBUTION?: string
  /** Of a web site that only testers may see. */
  SITE_USERNAME?: string
  SITE_PASSWORD?: string
  STATSIG_KEY?: string
  SEGMENT_ANDROID_WRITE_KEY?: string
  SIGN_IN_WITH_APPLE_ANDROID_CLIENT_ID?: string
  SIGN_IN_WITH_GOOGLE_WEB_CLIENT_ID?: string
  SIGN_IN_WITH_GOOGLE_IOS_CLIENT_ID?: string
  SIGN_IN_WITH_GOOGLE_ANDROID_CLIENT_ID?: string
  FACEBOOK_APP_ID?: string
  APP_STORE_ID?: string
  APP_STORE_TEAM?: string
  GOOGLE_PLAY_ID?: string
}

const products = {
  sg: {COUNTRY: 'sg', APP_NAME: 'Zorvani', WEB_URL: 'https://www.zorvani.example/sg', DEEPLINK_SCHEME: 'zorvanisg'},
  my: {COUNTRY: 'my', APP_NAME: 'Zorvani', WEB_URL: 'https://www.zorvani.example/my', DEEPLINK_SCHEME: 'zorvanimy'},
  th: {COUNTRY: 'th', APP_NAME: 'Quenlo', WEB_URL: 'https://www.zorvani.example/th', DEEPLINK_SCHEME: 'zorvanith'},
  kvt: {COUNTRY: 'my', APP_NAME: 'Kelmora', WEB_URL: 'https://www.kelmora.example', DEEPLINK_SCHEME: 'vedidazev'},
} as const

type OptionalKey = {[Key in keyof BuildConfig]-?: undefined extends BuildConfig[Key] ? Key : never}[keyof BuildConfig]

/** Who gets what a build may name or leave out. A key that isn't here never reaches the app, so it doesn't compile. */
const optionalKeys: Record<OptionalKey, 'everybody' | 'testers'> = {
  SERVICE_ADDRESSES: 'everybody',
  OPERATOR_SETTINGS: 'everybody',
  SITE_PATHS: 'everybody',
  APPSFLYER_HOST: 'everybody',
  GOOGLE_MAPS_API_ANDROID: 'everybody',
  GOOGLE_MAPS_API_IOS: 'everybody',
  MAP_TILES: 'everybody',
  MAP_ATTRIBUTION: 'everybody',
  SITE_USERNAME: 'testers',
  SITE_PASSWORD: 'testers',
  STATSIG_KEY: 'everybody',
  SEGMENT_ANDROID_WRITE_KEY: 'everybody',
  SIGN_IN_WITH_APPLE_ANDROID_CLIENT_ID: 'everybody',
  SIGN_IN_WITH_GOOGLE_WEB_CLIENT_ID: 'everybody',
  SIGN_IN_WITH_GOOGLE_IOS_CLIENT_ID: 'everybody',
  SIGN_IN_WITH_GOOGLE_ANDROID_CLIENT_ID: 'everybody',
  FACEBOOK_APP_ID: 'everybody',
  APP_STORE_ID: 'everybody',
  APP_STORE_TEAM: 'everybody',
  GOOGLE_PLAY_ID: 'everybody',
}

export function buildConfigOf(env: Record<string, string | undefined>): BuildConfig {
  const profile = (env.BUILD_PROFILE || 'sg') as BuildConfig['BUILD_PROFILE']
  const product = products[profile]
  if (!product) throw new Error(`BUILD_PROFILE is "${profile}"; it must be one of ${Object.keys(products).join(', ')}`)
  const config: BuildConfig = {
    BUILD_PROFILE: profile,
    ...product,
    WEB_URL: env.WEB_URL || product.WEB_URL,
    HAS_SITE: Boolean(env.WEB_URL),
    // Both of Kelmora's are on people's phones and in their letters.
    DEEPLINK_SCHEME: (profile !== 'kvt' && env.DEEPLINK_SCHEME) || product.DEEPLINK_SCHEME,
    // The other markets have no Thai texts.
    LOCALE: profile === 'th' && env.BUILD_LOCALE !== 'en' ? 'th' : 'en',
    FLAVOR: env.FLAVOR ?? '',
    IS_AUTOMATION_UTILS_ENABLED: env.IS_AUTOMATION_UTILS_ENABLED ?? '',
    SERVICE_ORIGIN: env.SERVICE_ORIGIN ?? '',
  }
  for (const [key, readers] of Object.entries(optionalKeys) as [OptionalKey, string][])
    if (env[key] && (readers === 'everybody' || config.FLAVOR === 'internal')) config[key] = env[key]
  // What is added to them begins with a slash.
  for (const key of ['WEB_URL', 'SERVICE_ORIGIN'] as const) config[key] = config[key].replace(/\/+$/, '')
  return config
}
