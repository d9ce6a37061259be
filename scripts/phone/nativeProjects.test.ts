import {execFile} from 'node:child_process'
import {cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync} from 'node:fs'
import {tmpdir} from 'node:os'
import {join, resolve} from 'node:path'
import {promisify} from 'node:util'
import sharp from 'sharp'
import {buildConfigOf} from '@/platform/build-config/buildConfigs'
import {operatorForm} from '@/platform/build-config/operatorForm'
import {siteLinksOf} from '@/platform/build-config/siteLinks'
import {storeSettingsOf} from '@/platform/build-config/storeSettings'

const folders: string[] = []
afterAll(() => folders.forEach(folder => rmSync(folder, {recursive: true})))

/** What Android Studio and Xcode would be handed. */
async function projectsOf(env: Record<string, string>) {
  const folder = mkdtempSync(join(tmpdir(), 'native-'))
  folders.push(folder)
  for (const name of ['node_modules', 'apps', 'platform', 'app.config.ts']) symlinkSync(resolve(name), join(folder, name))
  cpSync('package.json', join(folder, 'package.json'))
  await promisify(execFile)(process.execPath, ['node_modules/expo/bin/cli', 'prebuild', '--no-install'], {
    cwd: folder,
    env: {...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env},
  })
  const path = (file: string) => join(folder, file)
  return {path, read: (file: string) => readFileSync(path(file), 'utf8')}
}

const all = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, ...found]) => found.join(''))

/** Whether Android hands a link to the app. In its patterns ".*" ends where the next letter first comes. */
function opens(manifest: string, link: string) {
  const {host, pathname: path} = new URL(link)
  const pathname = decodeURI(path)
  return [...manifest.matchAll(/android:host="(\S+)" android:(path\w*)="(\S+)"/g)].some(([, site, kind, page]) => {
    if (site !== host) return false
    if (kind === 'path') return pathname === page
    if (kind === 'pathPrefix') return pathname.startsWith(page)
    return new RegExp(`^${page.replace(/\.\*(.)/g, '[^$1]*$1').replace(/\.\*$/, '.*')}$`).test(pathname)
  })
}

/** The colour of one point; places are parts of width and height. */
async function colourAt(file: string, x: number, y: number) {
  const {width, height} = await sharp(file).metadata()
  const point = {left: Math.floor(x * width), top: Math.floor(y * height), width: 1, height: 1}
  const [red, green, blue] = await sharp(file).extract(point).raw().toBuffer()
  return `#${[red, green, blue].map(part => part.toString(16).padStart(2, '0')).join('')}`.toUpperCase()
}

const zorvani = {
  name: 'Zorvani',
  colour: '#E03C31',
  theme: 'light',
  pages: ['', '/listing/amber-park-25000005', '/condo-for-rent', '/good-class-bungalow-for-sale', '/new-launches', '/agent/ann-7', '/sell'],
  others: ['/guides/first-home', '/careers', '/terms', '/selling-guide'],
}
const kelmora = {
  name: 'Kelmora',
  colour: '#0C59BC',
  theme: 'automatic',
  pages: ['/property/7', '/new-property/7', '/great-property-deals', '/user/confirmation/t1', '/user/reset-password/confirmation/t1'],
  others: ['', '/sale', '/rent/all', '/user/profile', '/careers'],
}

// Each takes a while, and none of them keeps more than one processor busy.
test.concurrent.each([
  ['sg', zorvani, 'https://www.zorvani.example/sg', ['zorvanisg']],
  ['my', {...zorvani, pages: [...zorvani.pages, '/condo/the-park-7']}, 'https://www.zorvani.example/my', ['zorvanimy']],
  ['th', {...zorvani, name: 'Quenlo', pages: [...zorvani.pages, '/โครงการ/7-the-park']}, 'https://www.zorvani.example/th', ['zorvanith']],
  ['kvt', kelmora, 'https://www.kelmora.example', ['vedidazev', 'duvederez-uzizevev']],
] as const)(
  '%s: with nothing set the phones get our pictures, texts and links, and ask for nothing that the app does not need',
  async (profile, {name, colour, theme, pages, others}, site, schemes) => {
    const {path, read} = await projectsOf({BUILD_PROFILE: profile})

    const manifest = read('android/app/src/main/AndroidManifest.xml')
    expect(all(manifest, /<uses-permission android:name="android\.permission\.(\w+)"\/>/g)).toEqual([
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'INTERNET',
      'POST_NOTIFICATIONS',
    ])
    expect([...pages, ...others].filter(page => opens(manifest, site + page))).toEqual(pages)
    expect(all(manifest, /<data android:scheme="([\w-]+)"\/>/g)).toEqual(
      expect.arrayContaining(['whatsapp', 'line', 'tel', 'mailto', ...schemes]),
    )
    expect(manifest).toContain('android:screenOrientation="portrait"')
    expect(read('android/app/src/main/res/values/strings.xml')).toContain(`user_interface_style" translatable="false">${theme}<`)

    const info = read(`ios/${name}/Info.plist`)
    const reasons = ['NSCameraUsageDescription', 'NSLocationWhenInUseUsageDescription', 'NSPhotoLibraryUsageDescription']
    expect(all(info, /<key>(NS\w+Usage\w+)</g).sort()).toEqual(reasons)
    expect(info).not.toContain('Allow $(PRODUCT_NAME)')
    // It may be turned, but starts upright.
    expect(info).toMatch(
      /EXDefaultScreenOrientationMask<\/key>\s*<string>UIInterfaceOrientationMaskPortrait<[^]*InterfaceOrientationLandscapeLeft</,
    )
    if (profile === 'th') {
      expect(all(read(`ios/${name}/Supporting/th.lproj/InfoPlist.strings`), /"(NS\w+)" = "[ก-๙]/g).sort()).toEqual(reasons)
    }
    expect(all(info, /<string>(whatsapp|line|tel|mailto)</g)).toHaveLength(4)
    expect(all(info, /<key>CFBundleURLSchemes<\/key>\s*<array>([^]*?)<\/array>/g).join()).toMatch(new RegExp(schemes.join('[^]*')))
    expect(all(read(`ios/${name}/${name}.entitlements`), /applinks:([^<]+)/g)).toEqual([new URL(site).host])
    expect(read(`ios/${name}/PrivacyInfo.xcprivacy`)).toMatch(/CollectedDataTypePhoneNumber</)

    const images = `ios/${name}/Images.xcassets`
    expect(await colourAt(path(`${images}/AppIcon.appiconset/App-Icon-1024x1024@1x.png`), 0, 0)).toBe(colour)
    expect(await colourAt(path('android/app/src/main/res/drawable-xxxhdpi/splashscreen_logo.png'), 0.5, 0.4)).toBe(colour)
  },
  300_000,
)

const emptySettings = Object.fromEntries(Object.keys(operatorForm).map(key => [key, '']))
const credentials = {
  clients: {Production: {clientId: 'homes', clientSecret: 'secret-2'}},
  applicationTokens: {sg: 'token-1', my: 'token-1'},
  formEnquiryToken: 'forms-1',
}

const release = {
  BUILD_PROFILE: 'sg',
  APP_VERSION: '2.3.0',
  BUILD_NUMBER: '41',
  WEB_URL: 'https://homes.test/sg',
  DEEPLINK_SCHEME: 'homes',
  SERVICE_ADDRESSES: '{"commercialSite.sg": "https://offices.test", "pages": "https://homes.test/app"}',
  SERVICE_ORIGIN: 'https://services.test',
  OPERATOR_SETTINGS: JSON.stringify({...emptySettings, ...credentials}),
  APPLE_BUNDLE_ID: 'test.homes.ios',
  APPLE_TEAM_ID: 'ABCDE12345',
  APPLE_ENCRYPTION: 'code-1',
  APP_STORE_ID: '7',
  GOOGLE_PLAY_ID: 'test.homes.android',
  GOOGLE_MAPS_API_ANDROID: 'maps-1',
  GOOGLE_MAPS_API_IOS: 'maps-2',
  ANDROID_KEY_FILE: '/keys/upload.jks',
  ANDROID_KEY_ALIAS: 'upload',
  ANDROID_KEY_PASSWORD: 'secret-1',
  FACEBOOK_APP_ID: '12',
  SEGMENT_ANDROID_WRITE_KEY: 'k1',
}

test.concurrent('a release carries what its operator has set, and no password', async () => {
  const {read} = await projectsOf({...release, RELEASE: 'android'})
  const manifest = read('android/app/src/main/AndroidManifest.xml')
  expect(manifest).toContain('android:value="maps-1"')
  expect(all(manifest, /<data android:scheme="(test\.\S+|fb\d+|homes)"\/>/g)).toEqual(['homes', 'test.homes.android', 'fb12'])
  expect([opens(manifest, 'https://homes.test/sg/listing/7'), opens(manifest, 'https://offices.test/listing/7')]).toEqual([true, true])
  const gradle = read('android/app/build.gradle')
  expect(all(gradle, /(?:applicationId|versionCode|versionName) (\S+)/g)).toEqual([`'test.homes.android'`, '41', '"2.3.0"'])
  expect(all(gradle, /signingConfig (\S+)/g).at(-1)).toBe('signingConfigs.store')
  expect(gradle).not.toContain('secret-1')

  const info = read('ios/Zorvani/Info.plist')
  const valueOf = (key: string) => all(info, new RegExp(`<key>${key}</key>\\s*<(?:string>)?([^</]+)`, 'g'))[0]
  const keys = [
    'CFBundleShortVersionString',
    'CFBundleVersion',
    'GMSApiKey',
    'ITSAppUsesNonExemptEncryption',
    'ITSEncryptionExportComplianceCode',
  ]
  expect(keys.map(valueOf)).toEqual(['2.3.0', '41', 'maps-2', 'true', 'code-1'])
  const project = read('ios/Zorvani.xcodeproj/project.pbxproj')
  expect(new Set(all(project, /(?:PRODUCT_BUNDLE_IDENTIFIER|DEVELOPMENT_TEAM) = "?([^";]+)/g))).toEqual(
    new Set(['test.homes.ios', 'ABCDE12345']),
  )
}, 300_000)

test.each([
  ['nothing for developers', {}, []],
  ['all that one store asks for, and nothing of the other', {RELEASE: 'ios', APP_VERSION: '2.3.0'}, ['BUILD_NUMBER', 'APPLE_TEAM_ID']],
  ['a number that is none, also from developers', {BUILD_NUMBER: '1.2'}, ['BUILD_NUMBER']],
  [
    'what would be the sandbox’s',
    {...release, RELEASE: 'ios', SERVICE_ORIGIN: '', OPERATOR_SETTINGS: '{"clients": {}}', GOOGLE_MAPS_API_IOS: ''},
    ['SERVICE_ORIGIN', 'GOOGLE_MAPS_API_IOS', 'OPERATOR_SETTINGS: they lack applicationTokens'],
  ],
  [
    'what the services know the app by',
    {...release, RELEASE: 'ios', OPERATOR_SETTINGS: JSON.stringify({...emptySettings, applicationTokens: {my: 'token-1'}})},
    ['may not be empty: clients.Production.clientId, clients.Production.clientSecret, applicationTokens.sg, formEnquiryToken'],
  ],
  [
    'no token that only Zorvani sends',
    {
      ...release,
      RELEASE: 'ios',
      BUILD_PROFILE: 'kvt',
      SERVICE_ADDRESSES: '{"pages": "https://homes.test/app", "transactionSite": "https://sales.test"}',
      OPERATOR_SETTINGS: JSON.stringify({...emptySettings, clients: credentials.clients}),
    },
    [],
  ],
  ['nothing with tiles in place of a key', {...release, RELEASE: 'ios', GOOGLE_MAPS_API_IOS: '', MAP_TILES: 'https://t.test/{z}'}, []],
  ['a record that is none', {SERVICE_ADDRESSES: '{auth: 1}'}, ['SERVICE_ADDRESSES']],
  [
    'addresses that no phone asks, and names of no service',
    {...release, RELEASE: 'ios', SERVICE_ADDRESSES: '{"auth": "http://auth.test", "maps.sg": "maps.test", "auht": "https://auth.test"}'},
    ['"auth" has to begin with https://', '"maps.sg" has to', '"auht" is none of', 'they lack pages/about-us'],
  ],
  [
    'pages and maps that no phone opens, and paths that are none',
    {
      ...release,
      RELEASE: 'android',
      SITE_PATHS: '/sg, /sg/listing/*',
      MAP_TILES: 'http://tiles.test/{z}',
      OPERATOR_SETTINGS: JSON.stringify({
        ...emptySettings,
        ...credentials,
        listingFeedbackForm: 'homes.test/form',
        mapsWebsite: 'http://m.test',
      }),
    },
    ['SITE_PATHS', 'MAP_TILES', '"listingFeedbackForm" has to begin with https://', '"mapsWebsite" has to'],
  ],
  [
    'no service of a developer’s machine',
    {
      SERVICE_ADDRESSES: '{"auth.Staging": "http://localhost:9000"}',
      MAP_TILES: 'http://localhost:9000/{z}',
      OPERATOR_SETTINGS: '{"mapsApi": "http://localhost:9000"}',
    },
    [],
  ],
  ['the past sales that only a site in Malaysia has', {...release, RELEASE: 'ios', BUILD_PROFILE: 'my'}, ['they lack transactionSite']],
  ['its product', {...release, RELEASE: 'ios', BUILD_PROFILE: ''}, ['BUILD_PROFILE: which product']],
  ['a scheme for links, unless it is Kelmora', {...release, RELEASE: 'ios', DEEPLINK_SCHEME: ''}, ['DEEPLINK_SCHEME']],
  [
    'a setting of another kind than the app reads',
    {OPERATOR_SETTINGS: '{"competitor": "Homes", "ownDomains": "homes.test", "companies": {"sg": {"nmae": ""}}, "adServerKey": 7}'},
    ['"competitor" has to be a record', '"ownDomains" has to be a list', '"companies.sg.nmae" is none', '"adServerKey" has to be a text'],
  ],
  ['the identifier of a sample', {...release, RELEASE: 'android', GOOGLE_PLAY_ID: 'com.example.homes'}, ['GOOGLE_PLAY_ID']],
])('a build misses %s', (_, env, missed) => {
  let words = ''
  try {
    storeSettingsOf(env)
  } catch (error) {
    words = String(error)
  }
  for (const name of missed) expect(words).toContain(name)
  expect(words).not.toMatch(missed.length ? /APP_VERSION|ANDROID_KEY/ : /./)
})

test('an operator’s own paths open in the app, and nothing else does', () => {
  const SITE_PATHS = '/sell /homes/* /*-for-sale*'
  expect(siteLinksOf(buildConfigOf({WEB_URL: 'https://homes.test/sg/', SITE_PATHS}))).toEqual([
    {
      host: 'homes.test',
      pages: [
        {path: '/sell'},
        {pathPrefix: '/homes/'},
        // Android finds "condo", "terraced-house" and "good-class-bungalow" each by another one.
        {pathPattern: '/.*-for-sale.*'},
        {pathPattern: '/.*-.*-for-sale.*'},
        {pathPattern: '/.*-.*-.*-for-sale.*'},
      ],
    },
  ])
})
