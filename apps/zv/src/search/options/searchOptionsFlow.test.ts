import {ROUTES} from '../../navigation/routes'
import type {AppNavigation} from '../../navigation/ScreenProps'
import {AutoSuggestionItem} from '../criteria/AutoSuggestionItem'
import {SearchCriteria} from '../criteria/SearchCriteria'
import {navigateFromSearchOptions, updateSearchCriteriaWithSuggestion} from './searchOptionsFlow'

const searchCriteria = SearchCriteria.newResidential()
const {FILTER, NEW_HOMES_SCREEN, SEARCH_RESULT, SEARCH_RESULT_HOME_STACK} = ROUTES

test.each([
  ['new launches', {isNHL: true, startNewSearch: true}, NEW_HOMES_SCREEN, {isNewLaunch: true}],
  ['a new search', {startNewSearch: true}, FILTER, {isBeforeSrp: true}],
  ['a recent search', {isRecentSearch: true}, SEARCH_RESULT, {searchOrigin: 'RecentSearch'}],
  [
    'a saved search from the home page',
    {isSavedSearch: true, startNewSearch: true},
    SEARCH_RESULT_HOME_STACK,
    {searchOrigin: 'SavedSearch', originPage: 'HomePage'},
  ],
  ['a place chosen in the search tab', {isTabbedScreen: true}, SEARCH_RESULT, {searchCriteria}],
  ['a place changed over the results', {originPage: 'ListingSearch' as const}, SEARCH_RESULT, {originPage: 'ListingSearch'}],
])('%s leads on', (_name, departure, route, params) => {
  const navigate = jest.fn()
  const navigation = {navigate, popToTop: jest.fn()} as unknown as AppNavigation
  navigateFromSearchOptions({navigation, searchCriteria, ...departure})
  expect(navigate.mock.calls).toEqual([[route, expect.objectContaining(params), ...(route === FILTER ? [] : [{merge: true, pop: true}])]])
})

test('a chosen point takes the place of a property and is searched a kilometre around', () => {
  const criteria = new SearchCriteria({property_id: 4, listing_id: 5})
  const updateValue = jest.fn()
  updateSearchCriteriaWithSuggestion(AutoSuggestionItem.fromLocation('Here', 1, 2), criteria, {updateValue}, 1, 2)
  expect([criteria.property_id, criteria.listing_id, criteria.getLocationLabel()]).toEqual([undefined, undefined, 'Here'])
  expect(updateValue.mock.calls).toEqual([
    ['Here', 'location'],
    ['1.0', 'distance'],
  ])
})
