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
  const page = prepareLink(link, true)
  // The sandbox has no certificate.
  const leadsTo = (addresses?: Record<string, string>) =>
    Object.values(addresses ?? {}).some(address => isWithin(page, address) || isWithin(prepareLink(link), address))
  const locales = localesOf(country).filter(one => leadsTo(regionBaseUrl[one]))
  // One address may serve several languages.
  if (locales.includes(currentLocale) || (!locales.length && leadsTo(commercialUrl[country]))) return languageOf(currentLocale)
  return locales[0] && languageOf(locales[0])
}
