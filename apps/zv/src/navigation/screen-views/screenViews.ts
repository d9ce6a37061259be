/*
 * Turns the navigation state into the name, category and origin that events give the focused
 * screen. The walk goes down through nested states to the focused route; search results and
 * listings are then named from their parameters, other routes from their row in the screen table.
 * The predicates at the end compare pages or routes and don't touch the state.
 */
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import type {LocaleCode} from '@/core/config/markets'
import {SearchMarket} from '@/core/market-data/codes'
import type {AnyState} from '@/core/navigation/history/pages'
import type {SearchCategory, ViewScreenCategory} from '@zv/analytics/vocabulary/categories'
import {getSearchCategory} from '@zv/analytics/vocabulary/familyOf'
import {ROUTES, type RouteName} from '@zv/base/routes/routes'
import type {CriteriaRecord, SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {SearchParams} from '@zv/criteria/searchParams'
import type {ParamsOf} from '@zv/navigation/RouteParams'
import {entryNamed} from '../screenTable'

/** The focused screen as events name it. */
export interface TrackingRoute {
  /** Absent for screens that no event names. */
  name?: AnalyticOrigin
  routeName?: RouteName
  category?: ViewScreenCategory | SearchCategory
  /** Where a listing was opened from. */
  origin?: AnalyticOrigin
}

export function extractNavigationTrackingRoute(state: AnyState | undefined, locale: LocaleCode): TrackingRoute {
  try {
    // No state gives the same empty object as a failure, so callers test the fields and need no
    // try of their own.
    return state ? trackingRouteOf(state, locale) : {}
  } catch {
    // Routes are also opened by links, with less than they need.
    return {}
  }
}

function trackingRouteOf(state: AnyState, locale: LocaleCode): TrackingRoute {
  const route = state.routes[state.index ?? 0]
  const routeName = route.name as RouteName
  // The tabs on top of My activities are no screens of their own.
  if (route.state && routeName !== ROUTES.MY_ACTIVITIES_TAB) return trackingRouteOf(route.state, locale)

  if (routeName === ROUTES.SEARCH_RESULT || routeName === ROUTES.SEARCH_RESULT_HOME_STACK) {
    const {searchCriteria, storedCriteria, isNewLaunch} = route.params as ParamsOf<'SEARCH_RESULT'>
    // Criteria among the parameters go before stored ones. The stored ones are a plain record
    // without methods, hence paramOf. With neither, param is undefined.
    const param =
      (searchCriteria as SearchCriteria | undefined)?.toSearchCriteriaParam({locale}) ?? (storedCriteria && paramOf(storedCriteria))
    return {name: isNewLaunch ? 'NewLaunches' : 'ListingSearch', routeName, category: getSearchCategory(param)}
  }

  if (routeName === ROUTES.LISTING_DETAILS_SCREEN) {
    const {listing, analyticsInfo} = route.params as ParamsOf<'LISTING_DETAILS_SCREEN'>
    // The `!` quiets only the compiler. Without analyticsInfo this throws, and the result is {}
    // rather than a listing without its origin.
    return {
      name: listing.isDeveloperProject ? 'ProjectListingDetail' : 'ListingDetail',
      routeName,
      category: listing.isRent ? 'RentEngagement' : 'SaleEngagement',
      origin: analyticsInfo!.originPage,
    }
  }

  const {page} = entryNamed(routeName)
  // A row holds a bare name or a pair. 'Shortlist' alone becomes ['Shortlist', 'OtherEngagement'],
  // a pair stays as it is, and a row without a page gives an undefined name that still has a
  // category.
  const [name, category] = typeof page === 'object' ? page : [page, 'OtherEngagement' as const]
  return {name, routeName, category}
}

/**
 * Stored records spell their fields with underscores. Of the market only one thing is kept:
 * whether it is the commercial one.
 */
const paramOf = ({listing_type: listingType, market, property_type: propertyTypeGroup}: CriteriaRecord): SearchParams => ({
  listingType,
  isCommercial: market === SearchMarket.Commercial,
  propertyTypeGroup,
})

/** A change of parameters alone is no new screen. */
export function getIsScreenViewed(previous: string | undefined, current: string | undefined) {
  return current !== undefined && current !== previous
}

export function shouldTrackScreenView(currentPage: AnalyticOrigin, originPage?: AnalyticOrigin) {
  // Without an originPage this is true.
  return currentPage !== originPage
}

export function shouldUsePrevRouteCategory({prevRoute, currentRoute}: {prevRoute?: RouteName; currentRoute?: RouteName}) {
  // Looks back one step only: from a listing to its gallery can be true, from that gallery to
  // another part of the listing is false.
  return prevRoute === ROUTES.LISTING_DETAILS_SCREEN && currentRoute !== undefined && Boolean(entryNamed(currentRoute).isPartOfListing)
}
