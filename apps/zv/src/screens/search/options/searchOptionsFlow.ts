import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {ROUTES} from '@zv/base/routes/routes'
import {createAutoSuggestionItem, type SuggestionFields} from '@zv/criteria/AutoSuggestionItem'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {SearchOrigin} from '@zv/criteria/searchOrigins'
import {navigateBackTo} from '@zv/navigation/navigateBackTo'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import type {SearchResultsViewModel} from '../results/SearchResultsViewModel'
import {getLocationFromSuggestion} from './getLocationFromSuggestion'
import type {SearchOptionsViewModel} from './SearchOptionsViewModel'

/** A suggestion as the place of another search. */
export function placeOf(suggestion: SuggestionFields) {
  const {latitude, longitude} = getLocationFromSuggestion(suggestion)
  return createAutoSuggestionItem(suggestion, latitude, longitude)
}

/** Gives a search another place, or none for the whole market. A point is searched a kilometre around. */
export function updateSearchCriteriaWithSuggestion(criteria: SearchCriteria, item?: SuggestionFields) {
  // The new place would be laid over the old one, whose point would shine through.
  criteria.removeAutoSuggestionItem()
  criteria.setPropertyId(undefined)
  criteria.setListingId(undefined)
  criteria.setDistance(item?.latitude && item.longitude ? '1.0' : undefined)
  if (!item) return
  criteria.setAutoSuggestionItem(item)
  if (criteria.isAutoSuggestItemFreeText()) criteria.setFreeText(item.displayText)
}

/** Makes a search the same as a recent or saved one, as far as both are to buy or to rent. */
export function updateSearchCriteria(chosen: SearchCriteria, current: SearchCriteria, viewModel: SearchOptionsViewModel) {
  const place = chosen.autoSuggestionItem
  updateSearchCriteriaWithSuggestion(current, place && placeOf(place))
  viewModel.loadFromSearchCriteria(current, chosen)
}

export interface Departure {
  navigation: AppNavigation
  searchCriteria?: SearchCriteria
  startNewSearch?: boolean
  isTabbedScreen?: boolean
  isRecentSearch?: boolean
  isSavedSearch?: boolean
  /** The user is on the way to new launches. */
  isNHL?: boolean
  originPage?: AnalyticOrigin
  /** The results, on their way already. */
  viewModel?: SearchResultsViewModel
}

/** From the filters, the search is still being narrowed. */
const isNewList = ({startNewSearch, isTabbedScreen, isRecentSearch, isSavedSearch, originPage}: Departure) =>
  originPage !== AnalyticOrigin.MoreFilters && (startNewSearch || isTabbedScreen || isRecentSearch || isSavedSearch)

export const leadsToResults = (departure: Departure) =>
  !departure.isNHL &&
  departure.originPage !== AnalyticOrigin.MapSearch &&
  (isNewList(departure) || departure.originPage === AnalyticOrigin.ListingSearch)

/** Leaves the search options towards the results, or back to where they were opened from. */
export function navigateFromSearchOptions(departure: Departure) {
  const {navigation, searchCriteria, viewModel, startNewSearch, isTabbedScreen, isRecentSearch, isSavedSearch, originPage} = departure
  if (departure.isNHL) return navigateBackTo('NEW_HOMES_SCREEN', {isNewLaunch: true, searchCriteria})

  if (originPage === AnalyticOrigin.MapSearch) return navigateBackTo('MAP_SEARCH_SCREEN', {searchCriteria})

  if (isNewList(departure)) {
    const savedOrigin = isSavedSearch ? SearchOrigin.SavedSearch : undefined
    const searchOrigin = isRecentSearch ? SearchOrigin.RecentSearch : savedOrigin
    const results = {searchCriteria, viewModel, originPage: startNewSearch ? AnalyticOrigin.HomePage : originPage, searchOrigin}
    if (isTabbedScreen || !startNewSearch) return navigateBackTo('SEARCH_RESULT', results)
    // The results take the place of the search options: from there, back leads to where the search began.
    return (navigation.getParent<AppNavigation>() ?? navigation).replace(ROUTES.SEARCH_RESULT_HOME_STACK, results)
  }
  if (leadsToResults(departure)) {
    return navigateBackTo('SEARCH_RESULT', {searchCriteria, viewModel, originPage, searchOrigin: undefined})
  }
  navigation.getParent()?.goBack()
}
