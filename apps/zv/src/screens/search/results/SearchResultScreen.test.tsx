import {act, cleanup, fireEvent, screen, waitFor} from '@testing-library/react'
import {hiddenListings} from '@/core/change-streams/changeStreams'
import {type ErrorRecord, noNetworkError} from '@/core/older/network/errorRecords'
import {Result} from '@/core/older/network/OlderResult'
import type {ConnectionState} from '@/platform/connectivity/types'
import {ROUTES} from '@zv/base/routes/routes'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {SearchParams} from '@zv/criteria/searchParams'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ListingsRequest} from '@zv/listings/ListingsRemoteRepository'
import type {ParamsOf} from '@zv/navigation/RouteParams'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {TopLevelNavigationService} from '@zv/navigation/TopLevelNavigationService'
import {searchMembers} from '../searchMembers'
import {openListing} from './openListing'
import {loadSearchResultScreen} from './SearchResultScreen'

const mockListeners = new Set<(state: Partial<ConnectionState>) => void>()
jest.mock('@/platform/connectivity', () => ({
  connectivity: {fetch: async () => ({}), subscribe: (hear: never) => (mockListeners.add(hear), () => mockListeners.delete(hear))},
}))
jest.mock('@/core/navigation/afterInteractions', () => ({afterInteractions: (task: () => void) => task()}))

const home = (id: number): ListingRecord => ({id, listId: `${id}`, isSale: true, localizedTitle: `Home ${id}`})

interface Market {
  total: number
  failure?: ErrorRecord
  count?: (search: SearchParams) => number
}

/** The screen above the home page, before a service that sells as many homes as `market` says. */
async function openResults(params: ParamsOf<'SEARCH_RESULT'> = {}, market: Market = {total: 45}) {
  const store = searchMembers.newStore()
  const requests: ListingsRequest[] = []
  jest.spyOn(store.listingsRepository, 'fetchListings').mockImplementation(async (request): Promise<Result<any>> => {
    requests.push(request)
    if (market.failure) return new Result(false, market.failure, 500)
    const {total} = market
    const items = Array.from({length: total}, (_, index) => home(index + 1)).slice((request.pageNumber - 1) * 20, request.pageNumber * 20)
    return new Result(true, {items, totalItems: total, totalPages: Math.ceil(total / 20), page: request.pageNumber}, 200)
  })
  const count = async (search: SearchParams) => new Result(true, {listings_count: market.count?.(search) ?? 0}, 200)
  jest.spyOn(store.listingsRepository, 'fetchListingsCount').mockImplementation(count as never)
  const screens = {SEARCH_RESULT: await loadSearchResultScreen(), LISTING_DETAILS_STACK: null, SEARCH_OPTIONS_STACK: null}
  const app = await renderInApp(screens, {params, store})
  return {...app, requests, market}
}

function searchOf(change: (criteria: SearchCriteria) => void) {
  const searchCriteria = SearchCriteria.newResidential()
  change(searchCriteria)
  return {searchCriteria}
}

test.each([
  ['1,234 residential properties for sale', {}, 1234],
  ['1 residential property for sale', {}, 1],
  ['Residential properties for sale', {}, 0],
  ['7 rooms for rent', searchOf(criteria => (criteria.setListingType('rent'), criteria.setRentalType('room'))), 7],
  ['8 rooms for rent', searchOf(criteria => (criteria.setListingType('rent'), criteria.setBeds(['-1']))), 8],
  ['7 residential properties for rent', searchOf(criteria => criteria.setListingType('rent')), 7],
  ['7 residential properties for sale listed by Ann McKay', {agent: {agentName: 'Ann McKay'}}, 7],
  ['1,234 new launches', {isNewLaunch: true}, 1234],
])('says “%s”', async (text, params, total) => {
  await openResults(params, {total})
  await screen.findByText(text)
})

test('another search begins at its top', async () => {
  const {store} = await openResults({searchCriteria: SearchCriteria.newResidential()})
  await screen.findByText('Home 1')
  const scroller = screen.getByRole('list').parentElement!
  scroller.scrollTop = 300
  const viewModel = searchMembers.of(store).createSearchResultsViewModel()
  const {searchCriteria} = searchOf(criteria => criteria.setMinPrice(500_000))
  const {navigationRef, commonActions} = TopLevelNavigationService
  act(() => navigationRef.dispatch(commonActions.setParams({searchCriteria, viewModel})))
  expect(scroller.scrollTop).toBe(0)
})

test('a search is asked again when it has changed, and only then', async () => {
  const {searchCriteria} = searchOf(criteria => criteria.setAutoSuggestionItem(AutoSuggestionItem.fromFreeText('Reef')))
  const {requests, open, opened, goBack} = await openResults({searchCriteria})
  await screen.findByText('Home 1')
  open('SEARCH_OPTIONS_STACK')
  goBack()
  expect(requests.filter(({pageNumber}) => pageNumber === 1)).toHaveLength(1)

  fireEvent.click(screen.getByRole('button', {name: /^Sort by/}))
  fireEvent.click(await screen.findByText('Price: low to high'))
  await waitFor(() => expect(requests.at(-1)!.searchCriteriaParam).toMatchObject({sort: 'price', order: 'asc'}))

  // Who clears the place but then changes their mind has lost nothing.
  fireEvent.click(screen.getByRole('button', {name: 'Clear'}))
  const {params} = opened()[0] as {params?: {searchCriteria?: SearchCriteria}}
  expect(params!.searchCriteria!.getLocationLabel()).toBe('')
  const asked = requests.length
  goBack()
  expect(requests).toHaveLength(asked)
  expect(searchCriteria.getLocationLabel()).toBe('Reef')
})

test('a failed search can be tried again; a lost connection brings it back by itself', async () => {
  const {market, requests, events} = await openResults({}, {total: 45, failure: {message: 'Down'}})
  await screen.findByText('We couldn’t load this. Please try again.')
  market.failure = noNetworkError
  fireEvent.click(screen.getByText('Retry'))
  await screen.findByText('No internet connection')
  market.failure = undefined
  act(() => mockListeners.forEach(hear => hear({isConnected: true})))
  await screen.findByText('Home 1')

  // The second page follows without a word, once somebody reads on.
  expect(requests.at(-1)!.pageNumber).toBe(1)
  fireEvent.scroll(screen.getByRole('list').parentElement!, {target: {scrollTop: 1}})
  await waitFor(() => expect(requests.at(-1)!.pageNumber).toBe(2))
  expect(events.filter(([name]) => name === 'trackSearch')).toHaveLength(1)
})

test('a search that was answered before its screen shows it counts, and once', async () => {
  const {store, events} = await openResults({searchCriteria: SearchCriteria.newResidential()})
  const told = () => events.filter(([name]) => name === 'trackSearch').length
  await waitFor(() => expect(told()).toBe(1))
  const viewModel = searchMembers.of(store).createSearchResultsViewModel()
  const {searchCriteria} = searchOf(criteria => criteria.setMinPrice(500_000))
  viewModel.search(searchCriteria)
  await waitFor(() => expect(viewModel.isLoaded).toBe(true))
  const {navigationRef, commonActions} = TopLevelNavigationService
  act(() => navigationRef.dispatch(commonActions.setParams({searchCriteria, viewModel})))
  expect(told()).toBe(2)
  act(() => navigationRef.dispatch(commonActions.setParams({originPage: 'HomePage'})))
  expect(told()).toBe(2)
})

test.each([
  ['for these words', AutoSuggestionItem.fromFreeText('Reef')],
  ['in a street', AutoSuggestionItem.fromStreet('77', 'Reef Road')],
])('no home %s is no failure, and another place is a press away', async (_, place) => {
  const {searchCriteria} = searchOf(criteria => criteria.setAutoSuggestionItem(place))
  const {opened} = await openResults({searchCriteria}, {total: 0})
  await screen.findByText('No listings match your search')
  expect(screen.queryByRole('button', {name: 'Change filters'})).toBeNull()
  expect(screen.queryByText('Retry')).toBeNull()
  fireEvent.click(screen.getByRole('button', {name: 'Try another place'}))
  expect(opened()).toMatchObject([{name: ROUTES.SEARCH_OPTIONS_STACK, params: {searchCriteria, startNewSearch: false}}])
})

test.each([
  ['where they are in the way', (criteria: SearchCriteria) => void (criteria.maxprice = 600000)],
  [
    'to look farther around a point',
    (criteria: SearchCriteria) => criteria.setAutoSuggestionItem(AutoSuggestionItem.fromLocation('Here', 1.35, 103.8)),
  ],
])('filters are the first thing to change %s', async (_, change) => {
  const {searchCriteria} = searchOf(change)
  const {opened} = await openResults({searchCriteria}, {total: 0})
  fireEvent.click(await screen.findByRole('button', {name: 'Change filters'}))
  expect(opened()).toMatchObject([{name: ROUTES.FILTER, params: {searchCriteria}}])
})

test('each filter tells what there is without it, and goes with a press', async () => {
  const {searchCriteria} = searchOf(criteria => Object.assign(criteria, {maxprice: 600_000, beds: ['3']}))
  const count = ({maxPrice, bedrooms}: SearchParams) => (maxPrice ? 0 : bedrooms ? 12 : 1300)
  const {market, requests} = await openResults({searchCriteria}, {total: 0, count})
  await screen.findByRole('button', {name: 'Remove Bedrooms: 3, 0 listings'})
  await screen.findByRole('button', {name: 'Remove All filters, 1,300 listings'})
  market.total = 12
  fireEvent.click(screen.getByRole('button', {name: /^Remove Price: .*, 12 listings$/}))
  await screen.findByText('Home 1')
  expect(requests.at(-1)!.searchCriteriaParam).toMatchObject({bedrooms: [3]})
  expect(requests.at(-1)!.searchCriteriaParam?.maxPrice).toBeUndefined()
  // What is left goes along to the next place.
  expect(screen.getByText('Bedrooms: 3')).toBeTruthy()
})

test('says in words where it looked and in which order', async () => {
  await openResults(searchOf(criteria => criteria.setSort('price_low_to_high')))
  expect(await screen.findByRole('button', {name: 'Anywhere in Singapore'})).toBeTruthy()
  expect(screen.queryByRole('button', {name: 'Clear'})).toBeNull()
  expect(screen.getByText('Price: low to high')).toBeTruthy()
})

test('the homes of a project are those of that project, or none', async () => {
  const {requests} = await openResults({shouldCreateViewModel: true, isRent: true, propertyId: 12})
  await screen.findByText('Home 1')
  expect(requests[0].searchCriteriaParam).toMatchObject({propertyId: 12, listingType: 'rent', isCommercial: false})
  cleanup()
  const offices = await openResults({shouldCreateViewModel: true, isCommercial: true, propertyId: 12})
  expect(offices.requests[0].searchCriteriaParam).toMatchObject({propertyId: 12, isCommercial: true})
  cleanup()
  expect((await openResults({shouldCreateViewModel: true, isRent: true})).requests).toEqual([])
})

test('a home opens once, with its place in the list; one that is hidden there leaves it', async () => {
  const {opened, goBack} = await openResults()
  const card = await screen.findByText('Home 2')
  fireEvent.click(card)
  fireEvent.click(card)
  expect(opened()).toHaveLength(1)
  expect(opened()[0].params).toMatchObject({
    originPageNumber: 1,
    rankInOriginPage: 2,
    analyticsInfo: {absolutePosition: 2, originPage: 'ListingSearch'},
  })

  act(() => hiddenListings.next(new Set([2])))
  goBack()
  await waitFor(() => expect(screen.queryByText('Home 2')).toBeNull())
  act(() => hiddenListings.next(new Set()))
  await screen.findByText('Home 2')
})

test('a pick that is opened tells which recommender had brought it', () => {
  const [push, trackProductClicked] = [jest.fn(), jest.fn()]
  const viewModel = {data: [home(1)], recsysVariant: 'b'}
  const picks = {navigation: {isFocused: () => true, push}, viewModel, analytics: {trackProductClicked}, currentPage: 'VeravAridu'}
  openListing({item: home(1)}, picks as never)
  const source = {productSource: 'VeravAridu', recsysVariant: 'b'}
  expect(push.mock.calls[0][1].analyticsInfo).toMatchObject({...source, originPage: 'VeravAridu'})
  expect(trackProductClicked).toHaveBeenCalledWith(expect.objectContaining(source))
})

test.each([
  ['first', 1, {originPageNumber: 1, rankInOriginPage: 1}],
  ['last of a page', 20, {originPageNumber: 1, rankInOriginPage: 20}],
  ['first of the next', 21, {originPageNumber: 2, rankInOriginPage: 1}],
  ['home that has left the list', 99, {originPageNumber: 0, rankInOriginPage: 0}],
])('the %s is opened with its page and rank', (_, id, place) => {
  const navigation = {isFocused: () => true, push: jest.fn()}
  const viewModel = {data: Array.from({length: 45}, (__, index) => home(index + 1))}
  openListing({item: home(id)}, {navigation, viewModel, analytics: {trackProductClicked: jest.fn()}} as never)
  expect(navigation.push).toHaveBeenCalledWith(ROUTES.LISTING_DETAILS_STACK, expect.objectContaining(place))
})
