/*
 * Checks which screen follows the search options and what a chosen place changes in the criteria.
 * A mock stands in for navigateBackTo, so no navigator is needed: routes and params are read from
 * its calls, or from those of a bare navigate function.
 */
import {navigateBackTo} from '../../navigation/navigateBackTo'
import {ROUTES} from '../../navigation/routes'
import type {AppNavigation} from '../../navigation/ScreenProps'
import {AutoSuggestionItem} from '../criteria/AutoSuggestionItem'
import {SearchCriteria} from '../criteria/SearchCriteria'
import {navigateFromSearchOptions, updateSearchCriteriaWithSuggestion} from './searchOptionsFlow'

/**
 * Made outside the tests because the table below uses it while the file is still loading.
 */
const searchCriteria = SearchCriteria.newResidential()
jest.mock('../../navigation/navigateBackTo', () => ({navigateBackTo: jest.fn()}))

test.each([
  ['new launches', {isNHL: true, startNewSearch: true}, 'NEW_HOMES_SCREEN', {isNewLaunch: true}],
  ['a recent search', {isRecentSearch: true}, 'SEARCH_RESULT', {searchOrigin: 'RecentSearch'}],
  [
    'a saved search from the home page',
    {isSavedSearch: true, startNewSearch: true},
    'SEARCH_RESULT_HOME_STACK',
    {searchOrigin: 'SavedSearch', originPage: 'HomePage'},
  ],
  ['a place chosen in the search tab', {isTabbedScreen: true}, 'SEARCH_RESULT', {searchCriteria}],
  ['a place changed over the results', {originPage: 'ListingSearch' as const}, 'SEARCH_RESULT', {originPage: 'ListingSearch'}],
])('%s leads back to its results', (_name, departure, route, params) => {
  // Only an earlier search that starts anew, as in the third case, calls popToTop; the other cases
  // don't touch the navigation object.
  const navigation = {popToTop: jest.fn()} as unknown as AppNavigation
  navigateFromSearchOptions({navigation, searchCriteria, ...departure})
  expect(navigateBackTo).toHaveBeenLastCalledWith(route, expect.objectContaining(params))
})

test('a new search goes by way of the filters', () => {
  const navigate = jest.fn()
  // No criteria are passed, so the ones that the filters receive must have been created on the
  // way.
  navigateFromSearchOptions({navigation: {navigate} as unknown as AppNavigation, startNewSearch: true})
  expect(navigate).toHaveBeenCalledWith(
    ROUTES.FILTER,
    expect.objectContaining({isBeforeSrp: true, searchCriteria: expect.any(SearchCriteria)}),
  )
})

test('a chosen point takes the place of a property and is searched a kilometre around', () => {
  const criteria = new SearchCriteria({property_id: 4, listing_id: 5})
  const updateValue = jest.fn()
  updateSearchCriteriaWithSuggestion(AutoSuggestionItem.fromLocation('Here', 1, 2), criteria, {updateValue}, 1, 2)
  expect([criteria.property_id, criteria.listing_id, criteria.getLocationLabel()]).toEqual([undefined, undefined, 'Here'])
  // The label goes to the filters first. The distance follows because both coordinates were given.
  expect(updateValue.mock.calls).toEqual([
    ['Here', 'location'],
    ['1.0', 'distance'],
  ])
})
