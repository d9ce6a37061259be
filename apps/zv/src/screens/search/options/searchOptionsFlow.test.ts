/*
 * Checks where the search options lead for each kind of departure, and what a search keeps when
 * its place changes. The navigation cases pass plain objects with just the methods their path
 * uses, and read the outcome from navigateBackTo, replace or goBack. The criteria cases use real
 * SearchCriteria and suggestions, so they also cover how those classes work together with the
 * flow.
 */
import {ROUTES} from '@zv/base/routes/routes'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {navigateBackTo} from '@zv/navigation/navigateBackTo'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {leadsToResults, navigateFromSearchOptions, placeOf, updateSearchCriteriaWithSuggestion} from './searchOptionsFlow'

const searchCriteria = SearchCriteria.newResidential()
// Jest lifts this call above the imports, so searchOptionsFlow gets the mock as well.
jest.mock('@zv/navigation/navigateBackTo', () => ({navigateBackTo: jest.fn()}))

// New launches are given startNewSearch too, to show that isNHL is decided first. Only the
// parameters named in a row are compared.
test.each([
  ['new launches', {isNHL: true, startNewSearch: true}, 'NEW_HOMES_SCREEN', {isNewLaunch: true}],
  ['a recent search', {isRecentSearch: true}, 'SEARCH_RESULT', {searchOrigin: 'RecentSearch'}],
  ['a place chosen in the search tab', {isTabbedScreen: true}, 'SEARCH_RESULT', {searchCriteria}],
  ['a place changed over the results', {originPage: 'ListingSearch' as const}, 'SEARCH_RESULT', {originPage: 'ListingSearch'}],
])('%s leads to its results', (_name, departure, route, params) => {
  // An empty navigation is enough, because these four paths go through navigateBackTo and don't
  // touch it.
  navigateFromSearchOptions({navigation: {} as AppNavigation, searchCriteria, ...departure})
  expect(navigateBackTo).toHaveBeenLastCalledWith(route, expect.objectContaining(params))
})

test.each([
  ['new', {}, undefined],
  ['saved', {isSavedSearch: true}, 'SavedSearch'],
])('the results of a %s search take the place of its options, over what led to them', (_name, kind, searchOrigin) => {
  // A new search outside the tabs replaces a screen on the parent navigator, so the stub offers
  // replace there and nowhere else.
  const replace = jest.fn()
  const navigation = {getParent: () => ({replace})} as unknown as AppNavigation
  navigateFromSearchOptions({navigation, searchCriteria, startNewSearch: true, ...kind})
  expect(replace.mock.calls).toMatchObject([[ROUTES.SEARCH_RESULT_HOME_STACK, {searchCriteria, searchOrigin, originPage: 'HomePage'}]])
})

// A recent or saved search would otherwise open a new list of results; coming from the filters
// outweighs both.
test.each([{}, {isRecentSearch: true}, {isSavedSearch: true}])(
  'a search that is taken over for the filters, %j, leads back to them',
  kind => {
    const goBack = jest.fn()
    // The mock still holds the calls of the cases above, which would fail the last expectation.
    jest.mocked(navigateBackTo).mockClear()
    const departure = {...kind, originPage: 'MoreFilters' as const, searchCriteria}
    navigateFromSearchOptions({navigation: {getParent: () => ({goBack})} as unknown as AppNavigation, ...departure})
    expect([goBack.mock.calls.length, leadsToResults(departure as never)]).toEqual([1, false])
    expect(navigateBackTo).not.toHaveBeenCalled()
  },
)

test('nothing of the old place is left when another one is chosen', () => {
  // One criteria object goes through all three changes, so each step starts with the remains of
  // the one before and their order matters.
  const criteria = new SearchCriteria({property_id: 4, listing_id: 5})
  const searchedFor = () => [criteria.property_id, criteria.listing_id, criteria.getLocationLabel(), criteria.getDistance()]

  updateSearchCriteriaWithSuggestion(criteria, AutoSuggestionItem.fromLocation('Here', 1, 2))
  expect(searchedFor()).toEqual([undefined, undefined, 'Here', '1.0'])

  // Free text has no point, so the distance of '1.0' that the place before it had must go.
  updateSearchCriteriaWithSuggestion(criteria, AutoSuggestionItem.fromFreeText('pool'))
  expect(searchedFor()).toEqual([undefined, undefined, 'pool', undefined])
  expect(criteria).toMatchObject({freetext: 'pool', hasGeoSearchRange: false})

  updateSearchCriteriaWithSuggestion(criteria)
  expect(searchedFor()).toEqual([undefined, undefined, '', undefined])
})

test('a place from an alert can be changed again in another search', () => {
  // The fourth argument is the only difference from the expected place, so equality shows that
  // placeOf doesn't carry it over.
  const place = placeOf(AutoSuggestionItem.fromLocation('Here', 1, 2, true))
  expect(place).toEqual(AutoSuggestionItem.fromLocation('Here', 1, 2))
})
