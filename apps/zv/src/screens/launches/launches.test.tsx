/*
 * Drives the new launches screen through the rendered app, with listings and network answers
 * replaced by fixed ones, and checks the helpers of the campaign page directly. openLaunches
 * prepares a store, puts its spies in place and only then renders, so that the screen's first
 * requests already meet them. The tests then press something and look at what was opened,
 * requested or tracked.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react'
import {login} from '@/core/account/login'
import type {UnitTypeRecord} from '@/core/listing/ListingFacts'
import {MediaType} from '@/core/market-data/codes'
import {Result} from '@/core/older/network/OlderResult'
import {ROUTES} from '@zv/base/routes/routes'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ListingsRequest} from '@zv/listings/ListingsRemoteRepository'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {searchMembers} from '../search/searchMembers'
import {heard, heightOf, linesOf} from './campaign/campaignPage'
import {loadNewHomesScreen} from './NewHomesScreen'

// The stub draws nothing, so the tests find a film by the name beside it.
jest.mock('@/platform/video', () => ({SilentVideo: () => null}))

/**
 * Bedrooms, price and headline all carry the same number, so a text on the card tells which type
 * it belongs to: "$3M" is the third, at index 2.
 */
const unitTypes = [1, 2, 3].map(bedroom => ({
  id: bedroom,
  bedroom,
  priceType: 'START',
  minPrice: `$${bedroom}M`,
  localizedHeadline: `Plan ${bedroom}`,
})) as UnitTypeRecord[]
const project = {id: 1, listId: '1', isSale: true, isDeveloperProject: true, localizedTitle: 'Reef', unitTypes} as ListingRecord
const film = {mediaClass: MediaType.Video, url: 'https://host/film.mp4', isFile: true, isCover: false}
/**
 * Its id differs from that of the project, so the opened listing shows whether the film or the
 * card was pressed.
 */
const hero = {...project, id: 2, propertyName: 'Cliff', projectListingMedia: {heroVideoMedia: [film]}} as unknown as ListingRecord

async function openLaunches(params: object = {}, listing = project, withFilm = hero) {
  const store = searchMembers.newStore()
  const requests: ListingsRequest[] = []
  jest.spyOn(store.listingsRepository, 'fetchListings').mockImplementation(async (request): Promise<Result<any>> => {
    // The array that openLaunches returns is this same one, so requests made after a later press
    // show up in it too.
    requests.push(request)
    return new Result(true, {items: [listing], totalItems: 1, totalPages: 1, page: 1}, 200)
  })
  jest.spyOn(store.listingsRepository, 'fetchListingDetails').mockResolvedValue(new Result(true, withFilm, 200) as never)
  // The network names only the id of the film's listing; the record itself comes from the mocked
  // details above.
  jest.spyOn(store.networkService, 'get').mockResolvedValue({data: {listings: [{id: 2}]}, status: 200} as never)
  const screens = {NEW_HOMES_SCREEN: await loadNewHomesScreen(), LISTING_DETAILS_STACK: null, SEARCH_OPTIONS_STACK: null}
  const app = await renderInApp(screens, {params: {isNewLaunch: true, ...params}, store})
  return {...app, requests}
}

test('a project opens at the type of home that was pressed, and the film at its project', async () => {
  const {opened, goBack, requests} = await openLaunches()
  await screen.findByText('1 new launch')
  expect(screen.getByText('Anywhere in Singapore')).toBeTruthy()
  expect(requests[0].searchCriteriaParam).toMatchObject({listingSubType: 'PROJ', listingType: 'sale'})
  // The project has three unit types, and the count leaves out one of them.
  expect(screen.getByText('2 more unit types')).toBeTruthy()
  fireEvent.click(screen.getByText('$3M'))
  // The index counts from zero in the order of unitTypes, so the type with three bedrooms is 2.
  expect(opened()).toMatchObject([{params: {listing: {id: 1}, isNewLaunch: true, unitTypeIndex: 2}}])
  goBack()
  fireEvent.click(await screen.findByText('Cliff'))
  expect(opened()).toMatchObject([{params: {listing: {id: 2}}}])
})

test('a film whose project has no name goes by the title of its listing', async () => {
  // The explicit undefined overrides the name "Cliff" that the spread brings along. The title
  // holds an HTML entity, which has to be decoded before it is shown.
  await openLaunches({}, project, {...hero, propertyName: undefined, localizedTitle: 'Sea &amp; Sand'})
  await screen.findByText('Sea & Sand')
})

test('who writes to the developer of a promoted project counts as a lead from this list', async () => {
  // The login is kept outside the store that openLaunches makes, so it is set before rendering and
  // ended at the close of the test, or later tests would start logged in.
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  const {opened, events} = await openLaunches({}, {...project, isPromoted: true, agent: {id: 5, name: 'Sales Gallery'}})
  fireEvent.click(await screen.findByRole('button', {name: 'Contact developer'}))
  const list = {currentPage: 'NewLaunches', originPage: 'HomePage', isNewLaunch: true}
  // The enquiry opens some time after the press, hence the wait. Its params must name this list as
  // the current page, since the lead is counted by them.
  await waitFor(() => expect(opened()).toMatchObject([{name: ROUTES.ENQUIRY_STACK, params: list}]))
  // Other events may be tracked as well; only those about leads and contacts are compared, in the
  // order they came.
  expect(events.filter(([name]) => /Lead|Contact/.test(name))).toMatchObject([
    ['trackClickContactDeveloper', {currentPage: 'NewLaunches', listing: {id: 1}}],
    ['trackLead', {...list, leadType: 'contact_form'}],
  ])
  await login.end()
})

test('its pills narrow the list; another place is looked for among new launches', async () => {
  const searchCriteria = SearchCriteria.forNewLaunches()
  searchCriteria.setAutoSuggestionItem(AutoSuggestionItem.fromFreeText('Reef'))
  const {opened, requests} = await openLaunches({searchCriteria})
  fireEvent.click(screen.getByRole('button', {name: 'Bedrooms'}))
  fireEvent.click(screen.getByRole('checkbox', {name: '2'}))
  fireEvent.click(screen.getByText('Show results'))
  // The filter leads to a new request after a delay. The newest one is looked at, as the first
  // went out without bedrooms.
  await waitFor(() => expect(requests.at(-1)!.searchCriteriaParam).toMatchObject({bedrooms: [2]}))
  // The card speaks of a home that was looked for.
  await waitFor(() => expect(document.body.textContent).toMatch(/\$2M.*\$1M.*\$3M.*"Plan 2"/))

  // Several buttons may carry this name, and the first is the one for the place.
  fireEvent.click(screen.getAllByRole('button', {name: 'Clear'})[0])
  const [{name, params}] = opened() as {name: string; params: {searchCriteria: SearchCriteria}}[]
  expect([name, params]).toMatchObject([ROUTES.SEARCH_OPTIONS_STACK, {isNHL: true, hideListingTypeFilter: true}])
  expect(params.searchCriteria.getLocationLabel()).toBe('')
  // The options screen gets a search without a place while the one passed in keeps "Reef", so the
  // two must not be the same object.
  expect(searchCriteria.getLocationLabel()).toBe('Reef')
})

// Lines are 24 pixels high: two of them limit 72 to 48, and without a limit the height stays 72.
// The count of lines comes from the uncut height, 72 / 24 = 3, whatever the limit.
test.each([
  [72, 2, 48],
  [48, 2, 48],
  [72, undefined, 72],
])('a text %s high, cut after %s lines, takes %s', (height, lines, expected) => {
  expect([heightOf(height, lines), linesOf(height)]).toEqual([expected, height / 24])
})

// Refused values come back as undefined fields, which toEqual treats like absent ones, so {} fits.
// The "null" row is valid JSON that has no fields to read, and the last row isn't JSON at all;
// neither may throw.
test.each([
  ['{"height": 72}', {height: 72}],
  ['{"height": -1}', {}],
  ['{"height": "all"}', {}],
  ['{"link": "https://reef.example"}', {link: 'https://reef.example'}],
  ['{"link": "http://reef.example"}', {link: 'http://reef.example'}],
  ['{"link": "javascript:alert(1)"}', {}],
  ['{"link": "otherapp://pay"}', {}],
  ['null', {}],
  ['not a word of ours', {}],
])('of a campaign’s page, %s is heard as %j', (text, expected) => {
  expect(heard(text)).toEqual(expected)
})
