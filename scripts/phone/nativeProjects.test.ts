import {execFileSync} from 'node:child_process'
import {cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync} from 'node:fs'
import {tmpdir} from 'node:os'
import {join, resolve} from 'node:path'
import sharp from 'sharp'

const folders: string[] = []
afterAll(() => folders.forEach(folder => rmSync(folder, {recursive: true})))

/** What Android Studio and Xcode would be handed. */
function projectsOf(env: Record<string, string>) {
  const folder = mkdtempSync(join(tmpdir(), 'native-'))
  folders.push(folder)
  for (const name of ['node_modules', 'apps', 'platform', 'app.config.ts']) symlinkSync(resolve(name), join(folder, name))
  cpSync('package.json', join(folder, 'package.json'))
  execFileSync(process.execPath, ['node_modules/expo/bin/cli', 'prebuild', '--no-install'], {
    cwd: folder,
    env: {...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env},
  })
  return (path: string) => join(folder, path)
}

const all = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, ...found]) => found.join(''))

/** The colour of one point; places are parts of width and height. */
async function colourAt(file: string, x: number, y: number) {
  const {width, height} = await sharp(file).metadata()
  const point = {left: Math.floor(x * width), top: Math.floor(y * height), width: 1, height: 1}
  const [red, green, blue] = await sharp(file).extract(point).raw().toBuffer()
  return `#${[red, green, blue].map(part => part.toString(16).padStart(2, '0')).join('')}`.toUpperCase()
}

const kelmoraPages = ['sale', 'rent', 'great-property-deals', 'sale/', 'rent/', 'property/', 'new-property/', 'user/']

test.each([
  ['sg', 'Zorvani', '#E03C31', ['www.zorvani.example/sg', 'homes.example/sg'], ['zorvanisg']],
  ['kvt', 'Kelmora', '#0C59BC', kelmoraPages.map(page => `www.kelmora.example/${page}`), ['vedidazev', 'duvederez-uzizevev']],
])(
  '%s: the phones get our pictures and links, and ask for nothing that the app does not need',
  async (profile, name, colour, sites, schemes) => {
    const path = projectsOf({BUILD_PROFILE: profile, SERVICE_ADDRESSES: '{"site.sg": "https://homes.example/sg"}'})
    const read = (file: string) => readFileSync(path(file), 'utf8')

    const manifest = read('android/app/src/main/AndroidManifest.xml')
    expect(all(manifest, /<uses-permission android:name="android\.permission\.(\w+)"\/>/g)).toEqual([
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'INTERNET',
    ])
    expect(all(manifest, /android:host="(\S+)" android:path(?:Prefix)?="(\S+)"/g)).toEqual(sites)
    expect(all(manifest, /<data android:scheme="([\w-]+)"\/>/g)).toEqual(
      expect.arrayContaining(['whatsapp', 'line', 'tel', 'mailto', ...schemes]),
    )
    expect(read('android/app/src/main/res/values/strings.xml')).toMatch(/user_interface_style.*>light</)

    const info = read(`ios/${name}/Info.plist`)
    expect(all(info, /<key>(NS\w+Usage\w+)</g)).toEqual(['NSLocationWhenInUseUsageDescription'])
    expect(info).not.toContain('Allow $(PRODUCT_NAME)')
    expect(all(info, /<string>(whatsapp|line|tel|mailto)</g)).toHaveLength(4)
    expect(all(info, /<key>CFBundleURLSchemes<\/key>\s*<array>([^]*?)<\/array>/g).join()).toMatch(new RegExp(schemes.join('[^]*')))
    expect(all(read(`ios/${name}/${name}.entitlements`), /applinks:([^<]+)/g)).toEqual([...new Set(sites.map(site => site.split('/')[0]))])

    const images = `ios/${name}/Images.xcassets`
    expect(await colourAt(path(`${images}/AppIcon.appiconset/App-Icon-1024x1024@1x.png`), 0, 0)).toBe(colour)
    expect(await colourAt(path('android/app/src/main/res/drawable-xxxhdpi/splashscreen_logo.png'), 0.5, 0.4)).toBe(colour)
  },
  300_000,
)
