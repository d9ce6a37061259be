/*
 * Checks how a navigation state is turned into a page name, a category and an origin for tracking,
 * and when a page takes over the category of the one before. The states are written by hand, and
 * the names come from the real table of screens.
 */
import {ROUTES} from '@zv/base/routes/routes'
import {newSearches} from '@zv/criteria/newSearches'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {extractNavigationTrackingRoute, shouldUsePrevRouteCategory} from '@zv/navigation/screen-views/screenViews'
import {showScreens} from '@zv/navigation/screenTable'
import {screens} from './screens'

beforeAll(() => showScreens(screens))

/**
 * The wanted route lies second, with index 1, so a reader that took the first would find 'BELOW'.
 * A nested state may be given for that route, as a stack or tab would have.
 */
const stack = (name: string, params?: object, state?: object) => ({routes: [{name: 'BELOW'}, {name, params, state}], index: 1}) as never
const condominiums = SearchCriteria.newResidential()
condominiums.setPropertyType('N')
const fromResults = {analyticsInfo: {originPage: 'ListingSearch'}}

// Without an index the first route counts: home and filters give 'HomePage', not the filters. A
// nested screen can give the name, as with new homes, but a tab within My activities counts as its
// parent.
test.each([
  ['results', stack(ROUTES.SEARCH_RESULT, {searchCriteria: condominiums}), {name: 'ListingSearch', category: 'CondoSaleCore'}],
  [
    'offices, from a page without the code of searches',
    stack(ROUTES.SEARCH_RESULT_HOME_STACK, {storedCriteria: newSearches.commercial('en-SG')}),
    {name: 'ListingSearch', category: 'CommercialSaleCore'},
  ],
  ['new launches', stack(ROUTES.SEARCH_RESULT_HOME_STACK, {isNewLaunch: true}), {name: 'NewLaunches', category: undefined}],
  [
    'a home for rent',
    stack(ROUTES.LISTING_DETAILS_SCREEN, {listing: {id: 1, isRent: true}, ...fromResults}),
    {name: 'ListingDetail', category: 'RentEngagement', origin: 'ListingSearch'},
  ],
  [
    'a project',
    stack(ROUTES.LISTING_DETAILS_SCREEN, {listing: {id: 1, isDeveloperProject: true}, ...fromResults}),
    {name: 'ProjectListingDetail', category: 'SaleEngagement', origin: 'ListingSearch'},
  ],
  ['a listing that a link opened', stack(ROUTES.LISTING_DETAILS_SCREEN, {listing: {id: 1}}), {name: undefined}],
  ['a screen within a stack', stack('ANY', {}, stack(ROUTES.NEW_HOMES_SCREEN)), {name: 'NewLaunches', category: 'NewHomeCore'}],
  ['a tab within My activities', stack(ROUTES.MY_ACTIVITIES_TAB, {}, stack(ROUTES.SHORTLIST)), {name: 'MyActivities'}],
  ['a page that counts with others', stack(ROUTES.ABOUT_AGENT_SCREEN), {name: 'AboutAgent', category: 'Agent-Engagement'}],
  ['a page that no event names', stack(ROUTES.ABOUT_US_SCREEN), {name: undefined}],
  ['a stack without an index', {routes: [{name: ROUTES.HOME}, {name: ROUTES.FILTER}]} as never, {name: 'HomePage'}],
  ['nothing', undefined, {name: undefined}],
])('%s', (_, state, expected) => {
  // Picking out these three makes each of them a key even when undefined, so {name: undefined} can
  // match. Fields that a row leaves out aren't compared, such as the origin of the results.
  const {name, category, origin} = extractNavigationTrackingRoute(state, 'en-SG')
  expect({name, category, origin}).toMatchObject(expected)
})

test('a gallery counts with the listing that it was opened from, the home page does not', () => {
  // The page before is a listing in both cases; only the current page differs.
  const after = (currentRoute: 'HOME' | 'MEDIA_GALLERY_SCREEN') =>
    shouldUsePrevRouteCategory({prevRoute: ROUTES.LISTING_DETAILS_SCREEN, currentRoute: ROUTES[currentRoute]})
  expect([after('MEDIA_GALLERY_SCREEN'), after('HOME')]).toEqual([true, false])
})
