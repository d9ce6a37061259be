/*
 * Checks which analytics calls follow from a change of screen, given the sight before, the sight
 * now and some state of the app and user. Sights are built from route keys, and the real table of
 * screens supplies what each route counts as.
 */
import type {AppState} from '@/core/older/AppState'
import {ROUTES, type RouteKey} from '@zv/base/routes/routes'
import {isToCome, reportScreenView, type Sight} from '@zv/navigation/screen-views/reportScreenView'
import {showScreens} from '@zv/navigation/screenTable'
import {screens} from './screens'

beforeAll(() => showScreens(screens))

/**
 * Makes a sight with a single route and no nested state, which is also how a stack looks before
 * its first screen stands.
 */
const at = (key: RouteKey, params?: object): Sight => ({
  name: ROUTES[key],
  state: {index: 0, routes: [{key, name: ROUTES[key], params}]} as unknown as Sight['state'],
})
const rental = {listing: {id: 1, isRent: true}, analyticsInfo: {originPage: 'ListingSearch'}}

const appState = {locale: 'en-SG', renterProfileVariant: 'variant_1'} as AppState
const authModel = {userProfile: {renting: {occupantAdults: 2}, shareProfile: true}}

// The columns are the sight before, the sight now, the name expected by trackScreen and the fields
// expected by trackViewScreen. An undefined in the last two means that the tracker must not be
// called.
test.each<[string, Sight, Sight, string | undefined, object | undefined]>([
  ['the first screen came from itself', {}, at('HOME'), undefined, {currentPage: 'HomePage', originPage: 'HomePage'}],
  ['a screen names the one before', at('HOME'), at('FILTER'), undefined, {currentPage: 'MoreFilters', originPage: 'HomePage'}],
  [
    'a listing knows better where it was opened',
    at('HOME'),
    at('LISTING_DETAILS_SCREEN', rental),
    undefined,
    {originPage: 'ListingSearch'},
  ],
  [
    'a gallery counts with its listing',
    at('LISTING_DETAILS_SCREEN', rental),
    at('MEDIA_GALLERY_SCREEN'),
    undefined,
    {originPage: 'ListingDetail', category: 'RentEngagement'},
  ],
  [
    'a loan counts with mortgages',
    at('LOAN_RESULTS_SCREEN'),
    at('LOAN_DETAILS_SCREEN'),
    undefined,
    {currentPage: 'LoanDetails', originPage: 'LoanResults', category: 'MortgageEngagement'},
  ],
  ['some screens report themselves', at('HOME'), at('MY_ACTIVITIES_TAB'), 'My Activities', undefined],
  ['new parameters are no new screen', at('FILTER'), at('FILTER', {isNewLaunch: true}), undefined, undefined],
])('%s', (_, before, now, screenName, view) => {
  const analytics = {trackScreen: jest.fn(), trackViewScreen: jest.fn()}
  reportScreenView(now, before, analytics, {appState, authModel})
  // Takes the first call of each tracker. The empty defaults stand in for a tracker without calls,
  // so name and record become undefined instead of the destructuring failing.
  const [[name] = [], [record] = []] = [analytics.trackScreen.mock.calls, analytics.trackViewScreen.mock.calls].map(([call]) => call)
  expect(name).toBe(screenName)
  // Both profile flags come from the userProfile above, so they are expected in each record.
  if (view) expect(record).toMatchObject({hasRentalProfile: true, shareRentalProfile: true, ...view})
  else expect(record).toBeUndefined()
})

test.each([
  ['FIND_AGENT_STACK_NAVIGATOR', true],
  ['SEARCH_RESULT_HOME_STACK', false],
  ['SETTINGS_SCREEN', false],
] as const)('nothing is opened from a stack that has no screen yet, unless that one has been counted: %s', (key, expected) => {
  expect(isToCome(at(key, {isNewLaunch: true}), {appState})).toBe(expected)
})
