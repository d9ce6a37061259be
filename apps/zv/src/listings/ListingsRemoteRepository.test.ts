import {SrpFdlSlot1Variant} from '@/core/config/remoteConfig'
import {fullListing} from '@/core/listing/testing/fullListing.fixture'
import type {NetworkService, ServiceRequest} from '@/core/older/network/NetworkService'
import type {UrlService} from '@/core/older/network/UrlService'
import {crashReporter} from '@/platform/crash-reporter'
import {ListingsRemoteRepository, type ListingsRemoteDependencies} from './ListingsRemoteRepository'
import {ListingDetailsMapper} from './mappers/ListingDetailsMapper'
import {PaginatedListingsMapper} from './mappers/PaginatedListingsMapper'
import {PaginatedMapPinListingsMapper} from './mappers/PaginatedMapPinListingsMapper'
import {V5PaginatedListingsMapper} from './mappers/V5PaginatedListingsMapper'

const guest = {isLoggedIn: false}
const member = {isLoggedIn: true, userId: 7, umstIds: 'u7', accessToken: 'token'}
const webPage = '<html>Down for maintenance</html>'

/** Answers each request with what `answer` makes of it, and remembers them. */
function repository(
  answer: (request: ServiceRequest & {data: any}) => unknown,
  change: Partial<ListingsRemoteDependencies> = {},
  state = {},
) {
  const requests: any[] = []
  const call = async (request: ServiceRequest) => {
    requests.push(request)
    return {data: await answer(request as ServiceRequest & {data: any}), status: 200}
  }
  const listings = new ListingsRemoteRepository({
    networkService: {get: call, post: call} as unknown as NetworkService,
    urlService: {bffUrl: 'bff', zvsfURL: 'zvsf', listingFeedbackUrl: 'feedback', agentPerformanceUrl: 'ratings'} as UrlService,
    appState: {
      locale: 'en-SG',
      language: 'en',
      country: 'sg',
      isFdlEnabled: false,
      srpFdlSlot1Variant: SrpFdlSlot1Variant.Control,
      isNewSRPCardsEnabled: false,
      isAgentProfileV2Enabled: false,
      ...state,
    },
    authModel: guest,
    mapper: new PaginatedListingsMapper(),
    v5Mapper: new V5PaginatedListingsMapper(),
    mapPinListingsMapper: new PaginatedMapPinListingsMapper(),
    listingDetailsMapper: new ListingDetailsMapper({
      referenceDataService: {getPropertyGroupLabel: async () => 'Condo'},
      mrtDataService: {formatCodesToColorAndIds: () => []},
    }),
    ...change,
  })
  return {listings, requests}
}

const echoIds = ({data}: {data: any}) => ({
  listings: (data.searchParams?.listingId ?? data.listing_id).map((id: number) => ({...fullListing, id})),
})
const refuse = (status: number) => () => {
  throw {message: 'No', status}
}

beforeEach(() => {
  jest.spyOn(crashReporter, 'capture').mockReturnValue('')
})
afterEach(() => {
  jest.restoreAllMocks()
})

test('posts a search as guest and keeps what the caller asks for', async () => {
  const {listings, requests} = repository(
    () => ({listings: [fullListing], page: 2, total: 21, totalPages: 2}),
    {},
    {isNewSRPCardsEnabled: true},
  )
  const result = await listings.fetchListings({
    pageNumber: 2,
    searchCriteriaParam: {listingType: 'rent', limit: 5},
    requestOptions: {timeout: 9},
  })
  expect(result).toMatchObject({isSuccessful: true, status: 200, data: {totalItems: 21, page: 2, items: [{id: 4711}]}})
  expect(requests).toEqual([
    {
      baseApi: 'bff',
      path: '/v5/search',
      data: {
        searchParams: {page: 2, limit: 5, statusCode: 'ACT', region: 'sg', locale: 'en', listingType: 'rent'},
        products: ['ORGANIC_LISTING', 'PROMOTED_LISTING', 'FEATURED_AGENT'],
        user: {umstid: '', zvutId: expect.any(String)},
        newSRPCards: true,
      },
      options: {headers: {'x-user-ip': '', 'x-user-zvutid': expect.any(String)}, timeout: 9},
    },
  ])
})

test('a search without criteria asks for anything: the maintenance screen probes the service so', async () => {
  const {listings} = repository(() => ({total: 0}))
  expect(await listings.fetchListings({pageNumber: 1, searchCriteriaParam: null, limit: 1})).toMatchObject({
    isSuccessful: true,
    data: {items: [], totalItems: 0},
  })
})

test.each<[string, (listings: ListingsRemoteRepository) => Promise<unknown>]>([
  ['search', listings => listings.fetchListings({pageNumber: 1})],
  ['similar listings', listings => listings.fetchSimilarListings(1, {similar_listing_id: 1})],
  ['listing', listings => listings.v5FetchListingDetails(1)],
  ['older listing', listings => listings.fetchListingDetails(1)],
  ['picks', listings => listings.fetchVeravAriduListings({})],
  ['active listings', listings => listings.checkBatchActiveListingsWithId([1])],
])('a web page in place of the %s is a failure, not an empty answer', async (_name, call) => {
  expect(await call(repository(() => webPage).listings)).toMatchObject({isSuccessful: false, data: {code: 'ERR_UNKNOWN'}})
})

test.each([false, true])('checks ids by twenties and joins the answers in order (older service: %s)', async older => {
  const ids = Array.from({length: 45}, (_, index) => index + 1)
  const {listings, requests} = repository(echoIds)
  expect(await listings.checkBatchActiveListingsWithId(ids, older)).toMatchObject({isSuccessful: true, data: {idList: ids}})
  expect(requests.map(({data}) => (data.searchParams?.listingId ?? data.listing_id).length)).toEqual([20, 20, 5])
})

test('one page of ids without a list fails the whole check: a missing id counts as a listing that is gone', async () => {
  const {listings} = repository(request => (request.data.searchParams.listingId.includes(45) ? {} : echoIds(request)))
  const ids = Array.from({length: 45}, (_, index) => index + 1)
  expect(await listings.checkBatchActiveListingsWithId(ids)).toMatchObject({isSuccessful: false})
  expect(await listings.checkBatchActiveListingsWithId([])).toMatchObject({isSuccessful: true, data: {idList: []}})
})

test('where the search has none of the homes that are asked for, such as those of another market, there are none', async () => {
  const {listings} = repository(() => ({total: 0}))
  expect(await listings.checkBatchActiveListingsWithDetails([1])).toMatchObject({isSuccessful: true, data: {items: []}})
  // These would be unhidden.
  expect(await listings.checkBatchActiveListingsWithId([1], true)).toMatchObject({isSuccessful: false})
})

test.each([
  ['sg', false, undefined, {}, ['PROMOTED_LISTING', 'FEATURED_AGENT']],
  [
    'sg',
    true,
    [],
    {isFdlEnabled: true, srpFdlSlot1Variant: 'Variant_District_Search'},
    ['FEATURED_LISTING', 'FEATURED_AGENT', 'FEATURED_DEVELOPER_LISTING'],
  ],
  [
    'sg',
    false,
    ['D01'],
    {isFdlEnabled: true, srpFdlSlot1Variant: 'Variant_District_Search'},
    ['PROMOTED_LISTING', 'FEATURED_AGENT', 'FEATURED_DEVELOPER_LISTING_VARIANT'],
  ],
  ['my', false, undefined, {}, ['PROJECT_LISTING', 'FEATURED_AGENT']],
  ['th', true, undefined, {}, ['FEATURED_AGENT']],
])('asks in %s (commercial: %s, districts: %j) for its products', (country, isCommercial, districts, state, products) => {
  const {listings} = repository(() => ({}), {}, {country, ...state})
  expect(listings.getProducts(isCommercial, districts)).toEqual(['ORGANIC_LISTING', ...products])
})

test('picks go by what a guest looked at, and by who a member is', async () => {
  const visitedListings = ['1', '2']
  const asGuest = repository(() => ({total: 0, recsysVariant: 'b'}))
  expect(await asGuest.listings.fetchVeravAriduListings({visitedListings})).toMatchObject({data: {recsysVariant: 'b', page: 1}})
  expect(asGuest.requests[0].data).toMatchObject({visitedListings: '1,2', searchParams: {veravAridu: true}})
  await asGuest.listings.fetchVeravAriduListings({searchCriteriaParam: {listingType: 'rent'}})
  expect(asGuest.requests.map(({options}) => options?.param?.listing_type)).toEqual(['sale', 'rent'])

  const asMember = repository(() => ({isServerError: true}), {authModel: member})
  expect(await asMember.listings.fetchVeravAriduListings({visitedListings})).toMatchObject({isSuccessful: false, status: 4})
  expect(asMember.requests[0].data).toEqual({searchParams: {user_id: 7, veravAridu: true}, brazeContext: {}})
})

test('only an unexpected failure is reported', async () => {
  const missing = repository(refuse(404)).listings
  expect(await missing.getFeedbackStatus({listingId: 1})).toMatchObject({isSuccessful: false, status: 404})
  expect(await missing.getListingPrompt({brand: 'zv', listingIds: [1]})).toMatchObject({isSuccessful: false, status: 404})
  expect(crashReporter.capture).not.toHaveBeenCalled()
  expect(await missing.getUserFeedbackList()).toMatchObject({isSuccessful: false, status: 404})
  expect(crashReporter.capture).toHaveBeenCalledTimes(1)
})

test('shares the link, and says when nothing was shared', async () => {
  const listing = {id: 1, url: 'https://web/1', localizedTitle: 'The Reef'}
  const open = jest.fn().mockResolvedValueOnce({success: true, message: 'Mail'}).mockRejectedValueOnce(new Error('User did not share'))
  const {listings} = repository(() => ({}), {shareService: {open}})
  expect(await listings.shareListing(listing)).toMatchObject({isSuccessful: true, data: 'Mail'})
  expect(await listings.shareListing(listing)).toMatchObject({isSuccessful: false, status: 400})
  expect(open).toHaveBeenCalledWith({url: 'https://web/1', title: 'The Reef', subject: 'The Reef'})
  expect(crashReporter.capture).not.toHaveBeenCalled()
})
