import {addressOf} from './addressOf.ts'
import type {BuildConfig} from './buildConfigs.ts'

type Page = {path: string} | {pathPrefix: string} | {pathPattern: string}

const kelmoraPages: Page[] = [
  {path: '/great-property-deals'},
  ...['/property/', '/new-property/', '/user/confirmation'].map(pathPrefix => ({pathPrefix})),
  {pathPattern: '/user/.*/confirmation.*'},
]

/** "condo-for-sale", "good-class-bungalow-for-rent": Android's ".*" ends at the next hyphen, so each number of words has its own pattern. */
const searches = ['.*', '.*-.*', '.*-.*-.*'].flatMap(words => ['sale', 'rent'].map(channel => `${words}-for-${channel}.*`))

/** Where a market's projects lie, unless below "project/". */
const projects = {sg: [], my: ['condo/'], th: ['โครงการ/']}

function zorvaniPages({pathname}: URL, {COUNTRY}: BuildConfig): Page[] {
  const home = pathname.replace(/\/$/, '')
  // Thailand's site has its English pages in a folder of their own.
  const folders = COUNTRY === 'th' ? [home, `${home}/en`] : [home]
  const sections = ['listing/', 'property-listing/', 'agent/', 'project/', ...projects[COUNTRY], 'new-launch', 'search']
  return [
    {path: '/open-app'},
    ...folders.flatMap(folder => [
      ...['', '/picks', '/my-enquiries', '/sell'].map(page => ({path: folder + page || '/'})),
      ...sections.map(page => ({pathPrefix: `${folder}/${page}`})),
      ...searches.map(page => ({pathPattern: `${folder}/${page}`})),
    ]),
  ]
}

/** "/listing/*" as Android writes it. */
function pageOf(path: string): Page {
  const [start, ...more] = path.split('*')
  if (more.length === 0) return {path}
  return more.join() ? {pathPattern: path.replaceAll('*', '.*')} : {pathPrefix: start}
}

/** The web sites whose links open in the app, and which of their pages it can show: all others stay with the browser. */
export function siteLinksOf(build: BuildConfig) {
  const addresses = [build.WEB_URL, ...['site', 'commercialSite'].map(name => addressOf(build, name, 'Production', build.COUNTRY))]
  const sites = [...new Set(addresses)].filter(address => address !== undefined).map(address => new URL(address))
  const usual = (site: URL) => (build.BUILD_PROFILE === 'kvt' ? kelmoraPages : zorvaniPages(site, build))
  const own = build.SITE_PATHS?.split(' ').map(pageOf)
  return sites.map(site => ({host: site.host, pages: own ?? usual(site)}))
}
