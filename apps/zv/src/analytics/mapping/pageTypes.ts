import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'

/** Pages that reports know by names of their own. */
export const ANALYTICS_ORIGIN_MAP: Partial<Record<AnalyticOrigin, string>> = {
  HomePage: 'Homepage',
  ListingSearch: 'Listing Search',
  MapSearch: 'Map Search',
  NewLaunches: 'New Launches',
  NewLaunchesMap: 'New Launches Map View',
  ListingDetail: 'Listing Detail',
  ProjectListingDetail: 'Project Listing Detail',
}

export function getAnalyticsPageType(origin?: AnalyticOrigin): string | undefined {
  return origin && (ANALYTICS_ORIGIN_MAP[origin] ?? origin)
}

const enquiryPages: readonly (AnalyticOrigin | undefined)[] = [
  'ListingSearch',
  'ListingDetail',
  'NewLaunches',
  'NewLaunchesMap',
  'HomePage',
  'MapSearch',
  'External',
  'SearchEngine',
  'ArticleDetailPage',
  'CondoDirectoryDetail',
  'CondoDirectoryLanding',
  'CondoDirectorySearch',
]

/** Enquiries and result cards know fewer pages; any other counts as the home page, spelled so that the two can be told apart. */
export function getOriginPageType(origin?: AnalyticOrigin): string {
  return enquiryPages.includes(origin) ? getAnalyticsPageType(origin)! : AnalyticOrigin.HomePage
}

/** Where most people open a listing. */
export const LISTING_DETAILS_ORIGINS: ReadonlySet<AnalyticOrigin> = new Set(['HomePage', 'ListingSearch', 'MapSearch', 'NewLaunches'])
export const LISTING_DETAILS_PAGES: ReadonlySet<AnalyticOrigin> = new Set(['ProjectListingDetail', 'ListingDetail'])
export const ECOMMERCE_WHITELIST_ORIGIN: ReadonlySet<AnalyticOrigin> = new Set([
  'ListingSearch',
  'NewLaunches',
  'MapSearch',
  'VeravAridu',
  ...LISTING_DETAILS_PAGES,
])
export const SEARCH_RESULT_PAGES: ReadonlySet<AnalyticOrigin> = new Set(['ListingSearch', 'VeravAridu', 'NewLaunches'])

interface Pages {
  currentPage: AnalyticOrigin
  originPage?: AnalyticOrigin
}

/** Whether a listing's page belongs to the way from a list to a lead. */
export function shouldTrackEcommerce({currentPage, originPage}: Pages) {
  if (currentPage === 'ListingDetail') return originPage !== undefined && ECOMMERCE_WHITELIST_ORIGIN.has(originPage)
  return ECOMMERCE_WHITELIST_ORIGIN.has(currentPage) && !LISTING_DETAILS_PAGES.has(currentPage)
}

/** Products are paid to be seen in lists: a lead is credited to them there and on the pages that open from there. */
export function shouldIncludeListingProducts(currentPage: AnalyticOrigin, originPage?: AnalyticOrigin) {
  return ECOMMERCE_WHITELIST_ORIGIN.has(currentPage) || (originPage !== undefined && ECOMMERCE_WHITELIST_ORIGIN.has(originPage))
}

/** Only lists of results are ranked by the recommender. */
export function shouldTrackRecycsInfo(currentPage: AnalyticOrigin) {
  return SEARCH_RESULT_PAGES.has(currentPage)
}
