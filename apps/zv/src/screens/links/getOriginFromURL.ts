/*
 * Sorts the page that a visitor came from into an analytics origin. The referer is read from the
 * link's own query, compared with search engines first and then with the path patterns of the
 * build's country. Whatever fits nowhere or can't be read counts as External.
 */
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {buildConfig} from '@/platform/build-config'

const SEARCH_ENGINES = ['google.', 'bing.', 'yahoo.', 'duckduckgo.', 'baidu.', 'yandex.']

/** Pages of the site that lead into the app, the first that fits. */
const ANALYTICS_WEB_ORIGIN_MAP: Record<string, [path: RegExp, origin: AnalyticOrigin][]> = {
  sg: [
    [/^\/(sg\/?)?$/, AnalyticOrigin.HomePage],
    [/\/listing\//, AnalyticOrigin.ListingDetail],
    [/\/(property|new-project|search|for-(sale|rent))/, AnalyticOrigin.ListingSearch],
  ],
  my: [
    [/^\/(my\/?)?$/, AnalyticOrigin.HomePage],
    [/\/property-listing\/|\/listing\//, AnalyticOrigin.ListingDetail],
    [/\/(property|new-project|search|for-(sale|rent))/, AnalyticOrigin.ListingSearch],
  ],
  th: [
    [/^\/(th\/?)?(en\/?)?$/, AnalyticOrigin.HomePage],
    [/\/(property|ประกาศอสังหาริมทรัพย์|listing)\//, AnalyticOrigin.ListingDetail],
    [/\/(รวมประกาศ|search|for-(sale|rent))/, AnalyticOrigin.ListingSearch],
  ],
}

/** From which page somebody came, by the link's `referer`. */
export function getOriginFromURL(url: string): AnalyticOrigin {
  try {
    // Without a usable referer the inner URL throws, just as the outer one does for a malformed
    // link, and the catch answers.
    const {hostname, pathname} = new URL(new URL(url).searchParams.get('referer') ?? '')
    // This must come before the paths: "/search" on a search engine would otherwise count as
    // ListingSearch.
    if (SEARCH_ENGINES.some(engine => hostname.includes(engine))) return AnalyticOrigin.SearchEngine
    // URL percent-encodes Thai letters in a path, and the patterns for th hold them plain.
    const path = decodeURI(pathname)
    return ANALYTICS_WEB_ORIGIN_MAP[buildConfig.COUNTRY].find(([page]) => page.test(path))?.[1] ?? AnalyticOrigin.External
  } catch {
    return AnalyticOrigin.External
  }
}
