import {autorun, observable, reaction, runInAction, when} from 'mobx'
import {backportHideListingCardSyncSubject} from '@/core/change-streams/changeStreams'
import {Result} from '@/core/older/network/OlderResult'
import {crashReporter} from '@/platform/crash-reporter'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {SearchParams} from '@zv/criteria/searchParams'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ListingsRepository} from '@zv/listings/ListingsRepository'
import {NewHomesViewModel} from './NewHomesViewModel'
import {type SearchResultsDependencies, SearchResultsViewModel} from './SearchResultsViewModel'

const success = (data: unknown = {}) => new Result(true, data, 200)
const failure = new Result(false, {message: 'Down', code: 'ERR'}, 500)
const idsOf = (list: ListingRecord[]) => list.map(({id}) => id)

/** A service that sells homes 1 to 45, twenty a page, and answers when it is told to. */
function service(homes: ListingRecord[] = Array.from({length: 45}, (_, index) => ({id: index + 1}))) {
  const requests: {pageNumber: number; searchCriteriaParam: SearchParams}[] = []
  const held: (() => void)[] = []
  const state = {isHolding: false, isDown: false}
  const fetchListings = async (request: (typeof requests)[number]) => {
    requests.push(request)
    if (state.isHolding) await new Promise<void>(resolve => held.push(resolve))
    if (state.isDown) return failure
    const found = homes.filter(({id}) => request.searchCriteriaParam.listingType !== 'rent' || id > 40)
    const items = found.slice((request.pageNumber - 1) * 20, request.pageNumber * 20).map(home => ({...home}))
    return success({items, totalItems: found.length, totalPages: Math.ceil(found.length / 20), page: request.pageNumber})
  }
  return {requests, held, state, fetchListings}
}

function viewModel(homes = service(), change: Partial<SearchResultsDependencies> = {}, listings = {}, appState = {}) {
  const listingHideRepository = {
    fetchHiddenListings: jest.fn(async () => [] as {id: number}[]),
    updateHiddenListings: jest.fn(async (): Promise<Result> => success()),
    restoreListings: jest.fn(async () => success()),
    updateWithReason: jest.fn(async () => success()),
    isHiddenLimitReached: () => false,
  }
  const shortlistRepository = {
    getShortlistedListingsIds: jest.fn(async (): Promise<Result> => success([])),
    add: jest.fn(async () => success()),
    remove: jest.fn(async () => success()),
  }
  const dependencies = {
    appState: {locale: 'en-SG', country: 'sg', ...appState},
    listingsRepository: {fetchListings: homes.fetchListings, ...listings} as unknown as ListingsRepository,
    hiddenPropertiesViewModel: {isLoadNeeded: false},
    recentSearchRepository: {addRecentSearches: jest.fn()},
    agentRepository: {getAgentProfileInfo: jest.fn()},
    listingHideRepository,
    shortlistRepository,
    ...change,
  } as unknown as SearchResultsDependencies
  const results = new SearchResultsViewModel(dependencies)
  results.loadSearchCriteria(SearchCriteria.newResidential())
  return {results, dependencies, listingHideRepository, shortlistRepository}
}

beforeEach(() => {
  jest.spyOn(crashReporter, 'capture').mockReturnValue('')
})

describe('paging', () => {
  test('brings every listing once, whatever asks for more and whatever becomes of the criteria', async () => {
    const homes = service()
    const {results} = viewModel(homes)
    // A screen asks for more whenever the list stands still.
    const stop = reaction(
      () => !results.isLoading && results.totalPages > 0,
      isStanding => void (isStanding && results.loadMore()),
    )
    void results.loadFirst()
    await when(() => results.data.length > 0)
    results.getSearchCriteria().setListingType('rent')
    await when(() => results.hasReachedEnd && !results.isLoading)
    await results.loadMore()
    stop()
    expect(idsOf(results.data)).toEqual(Array.from({length: 45}, (_, index) => index + 1))
    expect(homes.requests.map(({pageNumber}) => pageNumber)).toEqual([1, 2, 3])
    expect(results.itemCount).toBe(45)
  })

  test('drops the answer to a search that another one has replaced', async () => {
    const homes = service()
    homes.state.isHolding = true
    const {results} = viewModel(homes)
    const first = results.loadFirst()
    await when(() => results.isLoading)
    await Promise.resolve()
    results.getSearchCriteria().setListingType('rent')
    const second = results.loadFirst()
    await Promise.resolve()
    homes.held[1]()
    await second
    const {searchId} = results
    homes.held[0]()
    await first
    expect(idsOf(results.data)).toEqual([41, 42, 43, 44, 45])
    expect(results).toMatchObject({itemCount: 5, hasReachedEnd: true, isLoading: false, searchId})
  })

  test('goes on with the old list when a refresh fails', async () => {
    const homes = service()
    const {results} = viewModel(homes)
    await results.loadFirst()
    homes.state.isDown = true
    await results.refresh()
    expect(results).toMatchObject({error: 'Down', isRefreshing: false})
    expect(results.data).toHaveLength(20)
    homes.state.isDown = false
    await results.loadMore()
    expect(idsOf(results.data)).toEqual(Array.from({length: 40}, (_, index) => index + 1))
    await results.refresh()
    expect(results.data).toHaveLength(20)
  })

  test('asks for a page again after a failure, and for nothing before there is a search', async () => {
    const homes = service()
    const {results} = viewModel(homes)
    await results.loadMore()
    await results.loadFirst()
    homes.state.isDown = true
    await results.loadMore()
    homes.state.isDown = false
    await results.loadMore()
    expect(homes.requests.map(({pageNumber}) => pageNumber)).toEqual([1, 2, 2])
  })
})

test('a run of promoted rows looks like the row before it', async () => {
  const homes = Array.from({length: 23}, (_, index): ListingRecord => ({id: index + 1}))
  Object.assign(homes[0], {isPromoted: true})
  Object.assign(homes[1], {isPromoted: true})
  Object.assign(homes[19], {isBoosted: true, isTurbo: false})
  Object.assign(homes[20], {isPromoted: true})
  const {results} = viewModel(service(homes))
  await results.loadFirst()
  await results.loadMore()
  expect([0, 1, 20].map(index => [results.data[index].isTurbo, results.data[index].isBoosted])).toEqual([
    [true, undefined],
    [true, undefined],
    [false, true],
  ])
})

describe('hidden and shortlisted listings', () => {
  const twice = () => service([{id: 1}, {id: 2}, {id: 1}])

  test('mark every copy at once, and take it back when the server refuses', async () => {
    const {results, listingHideRepository, shortlistRepository} = viewModel(twice())
    await results.loadFirst()
    const drawn: unknown[] = []
    const stop = autorun(() => drawn.push(results.data.map(({isHidden, isShortListed}) => Boolean(isHidden || isShortListed))))

    await results.guardToggle(results.data[0], 'SHORTLIST')
    expect(drawn.at(-1)).toEqual([true, false, true])
    expect(shortlistRepository.add).toHaveBeenCalledTimes(1)

    const onError = jest.fn()
    shortlistRepository.getShortlistedListingsIds.mockResolvedValueOnce(failure)
    await results.guardToggle(results.data[0], 'SHORTLIST', true, onError)
    expect(drawn.at(-1)).toEqual([true, false, true])

    listingHideRepository.updateHiddenListings.mockResolvedValueOnce(failure)
    await results.guardToggle(results.data[1], 'HIDDEN', true, onError)
    expect(drawn.at(-2)).toEqual([true, true, true])
    expect(drawn.at(-1)).toEqual([true, false, true])
    expect(onError.mock.calls).toEqual([[failure], [failure]])
    stop()
  })

  test('a listing taken off the shortlist can be put back', async () => {
    const {results, shortlistRepository} = viewModel(twice())
    shortlistRepository.getShortlistedListingsIds.mockResolvedValueOnce(success([{id: 2, shortlistId: 9}]))
    await results.loadFirst()
    expect(results.data[1]).toMatchObject({isShortListed: true})
    await results.guardToggle(results.data[1], 'SHORTLIST')
    expect(shortlistRepository.remove).toHaveBeenCalledWith([expect.objectContaining({id: 2, shortlistId: 9})])
    await results.guardToggle(results.data[1], 'SHORTLIST')
    expect(shortlistRepository.add).toHaveBeenCalledTimes(1)
  })

  test('another screen’s change is only followed', async () => {
    const {results, listingHideRepository} = viewModel(twice())
    await results.loadFirst()
    await results.guardToggle({id: 1, isHidden: true}, 'HIDDEN', false)
    expect(results.data.map(({isHidden}) => Boolean(isHidden))).toEqual([true, false, true])
    expect(results.hiddenItemsIds).toEqual([1])
    expect(listingHideRepository.updateHiddenListings).not.toHaveBeenCalled()
  })

  test('what was hidden on its own page leaves the list when the list is shown', async () => {
    const hiddenPropertiesViewModel = observable({isLoadNeeded: false})
    const {results, listingHideRepository} = viewModel(twice(), {hiddenPropertiesViewModel})
    await results.loadFirst()
    const stop = autorun(() => results.data)
    listingHideRepository.fetchHiddenListings.mockResolvedValue([{id: 1}])
    backportHideListingCardSyncSubject.next()
    runInAction(() => (hiddenPropertiesViewModel.isLoadNeeded = true))
    await results.guardToggle(results.data[1], 'SHORTLIST')
    expect(results.data).toEqual([expect.objectContaining({id: 2, isShortListed: true})])
    stop()
  })
})

test('ratings come after the rows they belong to', async () => {
  const homes = service([
    {id: 1, agent: {id: 7}},
    {id: 2, agent: {id: 8}},
    {id: 3, agent: {id: 7}},
  ])
  const getRatingsAndReviews = jest.fn(async () => success({data: {7: {averageRating: 4.5, reviewsReceived: 3}}}))
  const {results} = viewModel(homes, {}, {getRatingsAndReviews})
  await results.loadFirst(true)
  await when(() => Boolean(results.data[0].agent?.rating))
  expect(getRatingsAndReviews).toHaveBeenCalledWith([7, 8])
  expect(results.data.map(({agent}) => agent?.rating?.averageRating)).toEqual([4.5, undefined, 4.5])
  await results.refresh()
  await when(() => Boolean(results.data[0].agent?.rating))
})

test.each([
  ['sg', {market: 'residential', listing_type: 'rent'}, {market: 'residential', Listing: 'forrent'}],
  ['sg', {}, {market: 'residential', Listing: 'forsale'}],
  ['sg', {market: 'commercial', listing_type: 'sale'}, {market: 'commercial'}],
  ['sg', {newProject: true as const}, undefined],
  ['my', {market: 'residential'}, undefined],
])('chooses advertisements in %s for %j', (country, fields, expected) => {
  const {results} = viewModel(undefined, {}, {}, {country})
  results.loadSearchCriteria(new SearchCriteria(fields))
  expect(results.customTarget).toEqual(expected)
})

test('shows the insights of the project searched last', async () => {
  const answers: ((result: unknown) => void)[] = []
  const fetchProjectInsights = jest.fn(() => new Promise<any>(resolve => answers.push(resolve)))
  const {results} = viewModel(undefined, {projectInsightsRepository: {fetchProjectInsights}})
  const search = (property_id: number) => {
    results.loadSearchCriteria(new SearchCriteria({property_id, listing_type: 'sale', beds: ['0']}))
    return results.loadProjectInsights()
  }
  const loads = [search(1), search(2)]
  answers[1](success('second'))
  answers[0](failure)
  await Promise.all(loads)
  expect(results).toMatchObject({projectInsightsResponse: 'second', projectInsightsFetchInfo: {isLoading: false, error: null}})
  expect(fetchProjectInsights).toHaveBeenLastCalledWith(expect.objectContaining({projectId: '2', intent: 'sale', bedroom: 1}))

  results.loadSearchCriteria(SearchCriteria.newResidential())
  await results.loadProjectInsights()
  expect(results.projectInsightsResponse).toBeUndefined()
})

test('new launches leave hidden listings to the service and open with a project’s video', async () => {
  const homes = service()
  const fetchListingDetails = jest.fn(async () => success({id: 3}))
  const {dependencies, listingHideRepository} = viewModel(homes, {}, {fetchListingDetails}, {newHomesDefaultMapView: true})
  listingHideRepository.fetchHiddenListings.mockResolvedValue([{id: 5}])
  const fetchFeaturedProjectListings = jest.fn(async () => new Result(true, [{id: 3}], 200))
  const newHomes = (campaignDetail?: object) =>
    new NewHomesViewModel({
      ...dependencies,
      appState: {...dependencies.appState, newHomesDefaultMapView: true},
      featuredProjectListingRepository: {fetchFeaturedProjectListings},
      campaignDetail,
    })
  const launches = newHomes()
  expect([launches.viewOption, newHomes({name: 'Spring'}).viewOption]).toEqual(['map_view', 'default'])
  await Promise.all([launches.loadFirst(), launches.fetchHeroVideo()])
  expect(homes.requests[0].searchCriteriaParam).toMatchObject({listingSubType: 'PROJ', exclude_listing_id: [5]})
  expect(launches).toMatchObject({heroListing: {id: 3}, heroListingLoaded: true})
  expect(fetchFeaturedProjectListings).toHaveBeenCalledWith(
    expect.objectContaining({bookingType: 'HEROW', country: 'singapore', typeCode: 'NEWHS'}),
  )
})
