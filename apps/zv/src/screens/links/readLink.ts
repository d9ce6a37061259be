import {languageOf, type LocaleCode, localesOf} from '@/core/config/markets'
import {commercialUrl, regionBaseUrl} from '@/core/older/network/urlTables'
import {buildConfig} from '@/platform/build-config'

/** Messages and other apps put the app's own scheme before a web link, and lose its colon on the way. */
export function prepareLink(link: string, isSecured = false): string {
  const plain = isSecured ? 'https://' : 'http://'
  return link
    .replace(`${buildConfig.DEEPLINK_SCHEME}://`, '')
    .replace('https//', 'https://')
    .replace('http://', plain)
    .replace('http//', plain)
}

/** Wraps a page of any market, and so stands above their sites. */
const WRAPPER = '/open-app'

/** The page of the site that a link to "/open-app" wraps. */
export function processDeepLink(link: string): string {
  try {
    const {pathname, origin, searchParams} = new URL(link)
    if (pathname !== WRAPPER) return link
    const target = decodeURIComponent(searchParams.get('target') ?? '')
    if (/^https?:\/\//.test(target)) return target
    return `${origin}${target.startsWith('/') ? '' : '/'}${target}`
  } catch {
    return link
  }
}

/** Whether a link leads to a page below an address. */
function isWithin(link: string, base: string) {
  try {
    const [page, site] = [new URL(link), new URL(base)]
    const path = `${site.pathname.replace(/\/$/, '')}/`
    return page.origin === site.origin && (page.pathname === WRAPPER || `${page.pathname}/`.startsWith(path))
  } catch {
    return false
  }
}

/** In which language the market's own site speaks behind a link; undefined for everybody else's pages. */
export function languageOfLink(link: string, currentLocale: LocaleCode): string | undefined {
  const country = buildConfig.COUNTRY
  // The sandbox has no certificate.
  const links = [prepareLink(link, true), prepareLink(link)]
  const leadsTo = (addresses: Record<string, string> = {}, pages = links) =>
    Object.values(addresses).some(address => pages.some(page => isWithin(page, address)))
  const localeOf = (pages: string[]) => localesOf(country).find(one => leadsTo(regionBaseUrl[one], pages))
  const locale = localeOf(links)
  // A wrapper speaks the language of its page.
  if (locale) return languageOf(localeOf(links.map(processDeepLink)) ?? locale)
  return leadsTo(commercialUrl[country]) ? languageOf(currentLocale) : undefined
}
