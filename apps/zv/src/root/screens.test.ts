/*
 * Checks the app's screen table together with the history code: what pagesOf keeps of an open
 * navigation state, and whether an address survives the way through pageAt and addressOf. Both go
 * by site(). That needs showScreens to have run, hence the call before all tests.
 */
import {addressOf, pageAt, pagesOf} from '@/core/navigation/history/pages'
import {ROUTES} from '@zv/base/routes/routes'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {showScreens, site} from '@zv/navigation/screenTable'
import {screens} from './screens'

beforeAll(() => showScreens(screens))

test('what a reload brings back: all up to the first page that lives on its objects', () => {
  const searchCriteria = SearchCriteria.newResidential()
  const search = {name: ROUTES.SEARCH_RESULT, params: {searchCriteria, headerTitle: 'Homes', handlers: {onClose() {}}}}
  const open = [
    {
      name: ROUTES.ROOT_TAB_NAVIGATOR,
      state: {index: 2, routes: [{name: ROUTES.HOME_TAB}, {name: ROUTES.MY_ACTIVITIES_TAB}, {name: ROUTES.MORE_TAB}]},
    },
    {name: ROUTES.SEARCH_RESULT_HOME_STACK, params: {headerTitle: 'Before'}, state: {routes: [search]}},
    {name: ROUTES.MAP_SEARCH_SCREEN, params: {searchCriteria}},
    {name: ROUTES.LISTING_DETAILS_STACK, params: {listing: {id: 7}}},
  ]
  // MAP_SEARCH_SCREEN has criteria in its params and no reopen, so the list ends there, and
  // listing 7 above it goes too. 'Homes' comes from the inner page and wins over 'Before'.
  expect(pagesOf({routes: [{name: ROUTES.TABS_WRAPPER_STACK, state: {routes: open}}]}, site())).toEqual([
    {name: ROUTES.ROOT_TAB_NAVIGATOR, params: {screen: ROUTES.MORE_TAB}},
    {name: ROUTES.SEARCH_RESULT_HOME_STACK, params: {headerTitle: 'Homes', storedCriteria: searchCriteria}},
  ])
})

test.each(['#/listing/25000008', '#/activities', '#/more', '#/developer'])('%s leads to the page that has this address', address => {
  expect(addressOf(pageAt(address, site())!, site())).toBe(address)
})
