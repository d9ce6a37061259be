/*
 * Describes the tabs of the user's own lists and puts them in order. Each scene ties a route to
 * its screen, its title and the names that analytics use, and getScenes picks the scenes depending
 * on whether there are watch lists.
 */
import type {AnalyticOrigin, AppNavigationLabel} from '@/core/analytics/AnalyticOrigin'
import type {activityScreen} from '@/core/automation/tables/home'
import type {TextKey} from '@/core/i18n/older/TextKey'
import type {LateScreen} from '@/core/navigation/lateScreen'
import type {RouteKey} from '@zv/base/routes/routes'
import {screenOf} from '@zv/navigation/screenOf'

export interface Scene {
  /**
   * Has to be the same route that is given to screenOf for the Screen, or the tab and its page
   * would differ.
   */
  key: RouteKey
  Screen: LateScreen
  title: TextKey
  /** How events name the press on its tab, and the page. */
  label: AppNavigationLabel
  origin: AnalyticOrigin
  /**
   * May be absent, as it is for the watch lists, so readers have to cope with undefined.
   */
  id?: keyof typeof activityScreen
}

const enquiries: Scene = {
  key: 'MY_ENQUIRIES_SCREEN',
  Screen: screenOf('MY_ENQUIRIES_SCREEN'),
  title: 'tab_enquiries_title',
  label: 'MyEnquiries',
  origin: 'MyEnquiry',
  id: 'enquiriesTab',
}
const shortlist: Scene = {
  key: 'SHORTLIST',
  Screen: screenOf('SHORTLIST'),
  title: 'tab_shortlist_title',
  label: 'MyShortlist',
  origin: 'Shortlist',
  id: 'shortlistTab',
}
/**
 * Its place varies: last of five when there are watch lists, third of four, before the hidden
 * homes, when there are none.
 */
const savedSearches: Scene = {
  key: 'MY_SAVED_SEARCHES_SCREEN',
  Screen: screenOf('MY_SAVED_SEARCHES_SCREEN'),
  title: 'tab_saved_searches_title',
  label: 'MySavedSearches',
  origin: 'SavedSearch',
  id: 'savedSearchTab',
}
/**
 * Only among the scenes when getScenes is called with true.
 */
const watchLists: Scene = {
  key: 'MY_WATCHLISTS_SCREEN',
  Screen: screenOf('MY_WATCHLISTS_SCREEN'),
  title: 'watch_lists',
  label: 'MyWatchLists',
  origin: 'WatchLists',
}
const hidden: Scene = {
  key: 'HIDDEN_PROPERTIES',
  Screen: screenOf('HIDDEN_PROPERTIES'),
  title: 'tab_hidden_title',
  label: 'MyHiddenProperties',
  origin: 'ManageHiddenListings',
  id: 'hiddenPropTab',
}

/** What a user keeps or has begun: a tab for each list, with the screen of its route. */
export const getScenes = (hasWatchLists: boolean): readonly Scene[] =>
  hasWatchLists ? [enquiries, shortlist, watchLists, hidden, savedSearches] : [enquiries, shortlist, savedSearches, hidden]
