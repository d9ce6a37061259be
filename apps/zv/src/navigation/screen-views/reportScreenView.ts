/*
 * Turns a change from one sight to the next into analytics calls. A sight pairs a route name with
 * the navigation state, from which the tracked page, its category and its origin are extracted.
 * `reportScreenView` may send a plain screen event and then a fuller view event, each behind its
 * own conditions. `isToCome` lets a caller recognise a stack that has no trackable page yet.
 */
import type {NavigationState} from '@react-navigation/native'
import {isRenterProfileEmpty} from '@/core/account/isRenterProfileEmpty'
import type {AppState} from '@/core/older/AppState'
import type {Analytics} from '@zv/analytics/useAnalytics'
import type {AuthViewModel} from '@zv/base/account/AuthViewModel'
import type {RouteName} from '@zv/base/routes/routes'
import {
  extractNavigationTrackingRoute,
  getIsScreenViewed,
  shouldTrackScreenView,
  shouldUsePrevRouteCategory,
} from '@zv/navigation/screen-views/screenViews'
import {entryNamed, isStack} from '../screenTable'

/** What was on screen at one moment. */
export interface Sight {
  /**
   * Without it in the current sight, nothing is reported.
   */
  name?: RouteName
  /**
   * Missing in the earlier sight, it means that no page led here.
   */
  state?: NavigationState
}

interface Viewer {
  appState: Pick<AppState, 'locale' | 'renterProfileVariant'>
  authModel: Pick<AuthViewModel, 'userProfile'>
}

/** A stack whose first screen is on its way: nobody sees it, and nothing is opened from it. */
export const isToCome = ({name, state}: Sight, {appState}: Pick<Viewer, 'appState'>) =>
  name !== undefined && isStack(name) && !extractNavigationTrackingRoute(state, appState.locale).name

/** Counts a screen, with the page that led to it. */
export function reportScreenView(
  now: Sight,
  before: Sight,
  analytics: Pick<Analytics, 'trackScreen' | 'trackViewScreen'>,
  {appState, authModel}: Viewer,
) {
  if (!now.name || !getIsScreenViewed(before.name, now.name)) return
  const {screenName, reportsItself} = entryNamed(now.name)
  // Comes before the `reportsItself` check, so screens that send their own view event are still
  // counted here by name.
  if (screenName) analytics.trackScreen(screenName)
  if (reportsItself) return

  const current = extractNavigationTrackingRoute(now.state, appState.locale)
  const previous = extractNavigationTrackingRoute(before.state, appState.locale)
  // Stays undefined without an earlier state, even if the current route names an origin. Otherwise
  // that origin wins over the previous page's name. The filter below sees the undefined value,
  // while the report replaces it with the current page, so a first page is its own origin.
  const originPage = before.state && (current.origin ?? previous.name)
  if (!current.name || !shouldTrackScreenView(current.name, originPage)) return
  const isPartOfPrevious = shouldUsePrevRouteCategory({prevRoute: previous.routeName, currentRoute: current.routeName})
  analytics.trackViewScreen({
    currentPage: current.name,
    originPage: originPage ?? current.name,
    category: isPartOfPrevious ? previous.category : current.category,
    renterProfileVariant: appState.renterProfileVariant,
    hasRentalProfile: !isRenterProfileEmpty(authModel.userProfile?.renting),
    shareRentalProfile: authModel.userProfile?.shareProfile,
  })
}
