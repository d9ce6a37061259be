/*
 * Puts a chosen place or an earlier search into the criteria being edited, and decides which
 * screen comes next. Criteria are changed in place, and the view model passed along is told of it.
 * The way out is a chain of cases in which the first that fits wins, so their order matters.
 */
import {AnalyticOrigin} from '@/core/constants/analytics'
import {SearchOrigin} from '@/core/constants/search'
import {SvgRecentSearch} from '../../kit/icons/svg/SvgRecentSearch'
import {navigateBackTo} from '../../navigation/navigateBackTo'
import type {ParamsOf} from '../../navigation/RouteParams'
import {ROUTES} from '../../navigation/routes'
import type {AppNavigation} from '../../navigation/ScreenProps'
import type {SuggestionFields} from '../criteria/AutoSuggestionItem'
import {SearchCriteria} from '../criteria/SearchCriteria'
import type {SearchOptionsViewModel} from './SearchOptionsViewModel'

/** Whatever was searched, the icon says that it was. */
export function getSuggestionIcon(_suggestion?: SuggestionFields) {
  return SvgRecentSearch
}

/** Puts a recent or saved search into the one that is being edited. */
export function updateSearchCriteria(chosen: SearchCriteria, current: SearchCriteria | undefined, viewModel: SearchOptionsViewModel) {
  // The listing type is brought in line with the chosen tab before the earlier search is loaded.
  // Without current criteria this step is skipped, but the loading still takes place.
  current?.changeListingTypeIfNeeded(viewModel.selectedListingType, true)
  viewModel.loadFromSearchCriteria(current, chosen)
}

/**
 * Asks for no more than one method, so a test can pass a plain object.
 */
interface FilterValues {
  updateValue(value: string, id: string): void
}

/** Puts a chosen suggestion into the search. A point is searched a kilometre around. */
export function updateSearchCriteriaWithSuggestion(
  item: SuggestionFields,
  criteria: SearchCriteria | undefined,
  filterViewModel: FilterValues,
  latitude?: number,
  longitude?: number,
) {
  // Without criteria the filters aren't touched either, so the two don't drift apart.
  if (!criteria) return
  criteria.setPropertyId(undefined)
  criteria.setAutoSuggestionItemAndResetRelatedFields(item)
  // Has to come after the item is set, because the criteria are asked about the item they hold
  // now.
  if (criteria.isAutoSuggestItemFreeText()) criteria.setFreeText(item.displayText)
  filterViewModel.updateValue(item.displayText, 'location')
  if (latitude && longitude) filterViewModel.updateValue('1.0', 'distance')
}

interface Departure {
  navigation: AppNavigation
  searchCriteria?: SearchCriteria
  startNewSearch?: boolean
  isTabbedScreen?: boolean
  isRecentSearch?: boolean
  isSavedSearch?: boolean
  /** On the way to new launches. */
  isNHL?: boolean
  originPage?: AnalyticOrigin
  previousScreen?: ParamsOf<'FILTER'>['previousScreen']
}

/** Leaves the search options towards filters or results, or back to where they were opened from. */
export function navigateFromSearchOptions(departure: Departure) {
  const {navigation, searchCriteria, startNewSearch, isTabbedScreen, isRecentSearch, isSavedSearch, isNHL, originPage} = departure
  // Comes before the check for a new search: with both isNHL and startNewSearch set, the way leads
  // to the new launches and not to the filters.
  if (isNHL) return navigateBackTo('NEW_HOMES_SCREEN', {isNewLaunch: true, searchCriteria})

  const isEarlierSearch = isRecentSearch || isSavedSearch
  // A recent or saved search brings its own filters along, so even as a new search it skips the
  // filter screen.
  if (startNewSearch && !isEarlierSearch) {
    const {previousScreen} = departure
    const params = {isBeforeSrp: true, searchCriteria: searchCriteria ?? new SearchCriteria(), previousScreen, isTabbedScreen}
    return navigation.navigate(ROUTES.FILTER, params)
  }
  if (isTabbedScreen || isEarlierSearch) {
    const savedOrigin = isSavedSearch ? SearchOrigin.SavedSearch : undefined
    // If both flags are set, the recent search wins over the saved one.
    const searchOrigin = isRecentSearch ? SearchOrigin.RecentSearch : savedOrigin
    // Clears the stack before the results are opened, so that going back from them doesn't lead
    // through the screens of this search.
    if (startNewSearch) navigation.popToTop()
    // A saved search started anew from outside the tab goes to SEARCH_RESULT_HOME_STACK; with
    // isTabbedScreen, or without startNewSearch, it goes to SEARCH_RESULT.
    const results = isTabbedScreen || !startNewSearch ? 'SEARCH_RESULT' : 'SEARCH_RESULT_HOME_STACK'
    return navigateBackTo(results, {searchCriteria, originPage: startNewSearch ? AnalyticOrigin.HomePage : originPage, searchOrigin})
  }
  if (originPage === AnalyticOrigin.ListingSearch) {
    return navigateBackTo('SEARCH_RESULT', {originPage, searchOrigin: undefined})
  }
  // Goes back in the parent navigator, which closes the one holding this screen as a whole.
  // Without a parent nothing happens.
  navigation.getParent()?.goBack()
}
