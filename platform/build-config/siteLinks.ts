import {addressOf} from './addressOf.ts'
import type {BuildConfig} from './buildConfigs.ts'
import {services} from './services.ts'

type Page = {path: string} | {pathPrefix: string} | {pathPattern: string}

/** The pages that Kelmora's `linkTarget` opens, with a star for each id. */
const kelmoraPages = [
  'great-property-deals',
  'property/*',
  'new-property/*',
  'user/confirmation',
  'user/confirmation/*',
  'user/*/confirmation',
  'user/*/confirmation/*',
] as const
export type KelmoraPage = (typeof kelmoraPages)[number]

/** Where a market's projects lie, unless below "project/". */
const projects = {sg: [], my: ['condo/'], th: ['โครงการ/']}

function zorvaniPages({pathname}: URL, {COUNTRY}: BuildConfig): string[] {
  const home = pathname.replace(/\/$/, '')
  // Thailand's site has its English pages in a folder of their own.
  const folders = COUNTRY === 'th' ? [home, `${home}/en`] : [home]
  const sections = ['listing/', 'property-listing/', 'agent/', 'project/', ...projects[COUNTRY], 'new-launch', 'search']
  return [
    '/open-app',
    ...folders.flatMap(folder => [
      ...['', '/picks', '/my-enquiries', '/sell'].map(page => folder + page || '/'),
      ...[...sections, '*-for-sale', '*-for-rent'].map(page => `${folder}/${page}*`),
    ]),
  ]
}

/** "condo", "terraced-house", "good-class-bungalow": Android's ".*" ends at the next hyphen, so each number of words has its own pattern. */
const hyphenated = ['.*', '.*-.*', '.*-.*-.*']

/** "/listing/*" as Android writes it. */
function pagesOf(path: string): Page[] {
  const [start, ...more] = path.split('*')
  if (more.length === 0) return [{path}]
  if (!more.join('')) return [{pathPrefix: start}]
  const patterns = more.reduce(
    (begun, next) => begun.flatMap(text => (next.startsWith('-') ? hyphenated : ['.*']).map(words => text + words + next)),
    [start],
  )
  return patterns.map(pathPattern => ({pathPattern}))
}

/** The web sites whose links open in the app, and which of their pages it can show: all others stay with the browser. */
export function siteLinksOf(build: BuildConfig) {
  const ours = Object.entries(services).flatMap(([name, kind]) => (kind === 'our site' ? [name] : []))
  const addresses = [build.WEB_URL, ...ours.map(name => addressOf(build, name, 'Production', build.COUNTRY))]
  const sites = [...new Set(addresses)].filter(address => address !== undefined).map(address => new URL(address))
  const usual = (site: URL) => (build.BUILD_PROFILE === 'kvt' ? kelmoraPages.map(page => `/${page}`) : zorvaniPages(site, build))
  const own = build.SITE_PATHS?.split(' ')
  return sites.map(site => ({host: site.host, pages: (own ?? usual(site)).flatMap(pagesOf)}))
}
