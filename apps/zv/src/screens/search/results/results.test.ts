/*
 * Drives the search results view models against an in-memory listing service whose answers a test
 * can delay or turn into failures. `service` records the requests it gets, and `viewModel` wires
 * it to stub repositories and loads residential criteria, so that a test starts just before its
 * first search. Tests of changes over time collect what MobX `autorun` sees and compare the whole
 * history, so a missing or an extra redraw fails them too. Tests of races keep the resolvers of
 * pending answers and call them in the opposite order.
 */
import {autorun, reaction, when} from 'mobx'
import {Result} from '@/core/older/network/OlderResult'
import {crashReporter} from '@/platform/crash-reporter'
import {hiddenListingsOver} from '@zv/actions/marks/testing/hiddenListingsOver'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {SearchParams} from '@zv/criteria/searchParams'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ListingsRepository} from '@zv/listings/ListingsRepository'
import {ViewedListingsRepository} from '@zv/listings/ViewedListingsRepository'
import {NewHomesViewModel} from './NewHomesViewModel'
import {type SearchResultsDependencies, SearchResultsViewModel} from './SearchResultsViewModel'

/**
 * Both outcomes use the result class of the network layer, so the view models read them like real
 * answers.
 */
const success = <T>(data: T) => new Result(true, data, 200)
/**
 * The message matters: the refresh test expects to find `Down` again as the error of the list.
 */
const failure = new Result(false, {message: 'Down', code: 'ERR'}, 500)
const idsOf = (list: ListingRecord[]) => list.map(({id}) => id)

/** A service that sells homes 1 to 45, twenty a page, and answers when it is told to. */
function service(homes: ListingRecord[] = Array.from({length: 45}, (_, index) => ({id: index + 1}))) {
  // A request is noted before it is held or refused, so failed attempts count as well.
  const requests: {pageNumber: number; searchCriteriaParam: SearchParams}[] = []
  // Resolvers stand in the order of the requests: `held[1]()` answers the second request while the
  // first still waits.
  const held: (() => void)[] = []
  // `isDown` is read after the wait, so a held request gets the outcome that is set when it is let
  // go.
  const state = {isHolding: false, isDown: false}
  const fetchListings = async (request: (typeof requests)[number]) => {
    requests.push(request)
    if (state.isHolding) await new Promise<void>(resolve => held.push(resolve))
    if (state.isDown) return failure
    // A search for rent finds homes 41 to 45 alone. Five results against 45 show which criteria a
    // request carried.
    const found = homes.filter(({id}) => request.searchCriteriaParam.listingType !== 'rent' || id > 40)
    // Page 3 is `slice(40, 60)`, which leaves the five homes 41 to 45. Rows are copied because
    // promotion marks are written onto them; without the copy, one answer would change the homes
    // that the next one is made from.
    const items = found.slice((request.pageNumber - 1) * 20, request.pageNumber * 20).map(home => ({...home}))
    // The totals cover everything found, not the page: 45 homes make `ceil(45 / 20)`, that is 3
    // pages.
    return success({items, totalItems: found.length, totalPages: Math.ceil(found.length / 20), page: request.pageNumber})
  }
  return {requests, held, state, fetchListings}
}

/**
 * `listings` adds methods to the listings repository or replaces them, `appState` does the same
 * for locale and country, and `change` is spread last, so it can replace whole dependencies. The
 * double cast is needed because the stubs have just the methods that the tests reach.
 */
function viewModel(homes = service(), change: Partial<SearchResultsDependencies> = {}, listings = {}, appState = {}) {
  const hidden = hiddenListingsOver()
  const dependencies = {
    appState: {locale: 'en-SG', country: 'sg', ...appState},
    listingsRepository: {fetchListings: homes.fetchListings, ...listings} as unknown as ListingsRepository,
    recentSearchRepository: {addRecentSearches: jest.fn()},
    agentRepository: {getAgentProfileInfo: jest.fn()},
    listingHideRepository: hidden.repository,
    viewedListingsRepository: new ViewedListingsRepository(),
    ...change,
  } as unknown as SearchResultsDependencies
  const results = new SearchResultsViewModel(dependencies)
  // This sets the criteria but asks the service for nothing; the first request comes with
  // `loadFirst`.
  results.loadSearchCriteria(SearchCriteria.newResidential())
  return {results, dependencies, hidden: hidden.service}
}

beforeEach(() => {
  // Failures are part of these tests, so the crash reporter is silenced before each of them.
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
    // Not awaited: the reaction above asks for the later pages as soon as the list stands still.
    void results.loadFirst()
    await when(() => results.data.length > 0)
    // The criteria change while the list is still being filled. Pages 2 and 3 must belong to the
    // search that began it: for rent, page 2 would be `slice(20, 40)` of five homes, which is
    // empty.
    results.getSearchCriteria().setListingType('rent')
    await when(() => results.hasReachedEnd && !results.isLoading)
    // The list is complete here, so this call must not add a fourth request.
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
    // Gives the first search a turn to reach the service, so that its resolver is `held[0]`.
    await Promise.resolve()
    results.getSearchCriteria().setListingType('rent')
    const second = results.loadFirst()
    await Promise.resolve()
    // The newer search is answered first and the older one after it, which is the order that could
    // overwrite the list.
    homes.held[1]()
    await second
    // Taken before the late answer arrives; the check below then proves that this answer didn't
    // change the id of the search.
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
    // The failed refresh must not move the paging: the next page is still 2, which brings the list
    // from 20 to 40 homes.
    await results.loadMore()
    expect(idsOf(results.data)).toEqual(Array.from({length: 40}, (_, index) => index + 1))
    // A refresh that succeeds starts over, so 40 homes shrink to the 20 of the first page.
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
    // The `loadMore` before any search leaves no trace, and page 2 stands twice because its first
    // attempt failed.
    expect(homes.requests.map(({pageNumber}) => pageNumber)).toEqual([1, 2, 2])
  })
})

test('a run of promoted rows looks like the row before it', async () => {
  const homes = Array.from({length: 23}, (_, index): ListingRecord => ({id: index + 1}))
  Object.assign(homes[0], {isPromoted: true})
  Object.assign(homes[1], {isPromoted: true})
  // Home 20 ends the first page and home 21 opens the second, so its marks have to be carried
  // across the border between pages.
  Object.assign(homes[19], {isBoosted: true, isTurbo: false})
  Object.assign(homes[20], {isPromoted: true})
  const {results} = viewModel(service(homes))
  await results.loadFirst()
  await results.loadMore()
  // Row 0 has nothing before it and becomes a turbo, row 1 copies that, and row 20 takes over
  // boosted without turbo from row 19.
  expect([0, 1, 20].map(index => [results.data[index].isTurbo, results.data[index].isBoosted])).toEqual([
    [true, undefined],
    [true, undefined],
    [false, true],
  ])
})

describe('hidden homes', () => {
  /** What a screen draws: each home, and whether its card asks why it was hidden. */
  function draw(results: SearchResultsViewModel) {
    const drawn: string[] = []
    // `autorun` runs at once and again after a change, so the first entry is the list as it was
    // loaded.
    autorun(() => drawn.push(results.data.map(({id, isHidden}) => `${id}${isHidden ? '?' : ''}`).join(' ')))
    return drawn
  }
  // Home 1 comes twice, with the list ids `1-0` and `1-2`. Hiding goes by `id`, so it has to reach
  // both rows.
  const twice = () => service([1, 2, 1, 3].map((id, place) => ({id, listId: `${id}-${place}`})))

  test('ask why, every copy of them, and come back when the service refuses or the user does', async () => {
    const {results, hidden} = viewModel(twice())
    await results.loadFirst()
    const drawn = draw(results)
    // The first hide is refused and the second accepted, then the same for restoring. The card
    // changes before the service answers, so a refusal shows as a step there and back: seven
    // drawings for four calls.
    hidden.hide.mockResolvedValueOnce(false)
    await results.hide({id: 1})
    await results.hide({id: 1})
    hidden.restore.mockResolvedValueOnce(false)
    await results.restore({id: 1})
    await results.restore({id: 1})
    const [asking, back] = ['1? 2 1? 3', '1 2 1 3']
    expect(drawn).toEqual([back, asking, back, asking, back, asking, back])
  })

  test('leave the list when they are hidden elsewhere, and come back to their place', async () => {
    const {results, dependencies} = viewModel(twice())
    await results.loadFirst()
    const drawn = draw(results)
    const counted: number[] = []
    autorun(() => counted.push(results.shownCount))
    // Going through the repository instead of `results.hide` stands for another screen: here the
    // rows disappear without asking why.
    const elsewhere = dependencies.listingHideRepository
    await elsewhere.hide(1)
    await elsewhere.hide(2)
    await elsewhere.restoreListings([1])
    await elsewhere.restoreListings([2])
    expect(drawn).toEqual(['1 2 1 3', '2 3', '3', '1 1 3', '1 2 1 3'])
    // The count falls by one for home 1 although two of its rows go: it counts homes, not rows.
    expect(counted.map(count => results.itemCount - count)).toEqual([0, 1, 2, 1, 0])
  })

  test('are in no new search', async () => {
    const {results, hidden} = viewModel(twice())
    hidden.list.mockResolvedValue([{id: 1}])
    await results.loadFirst()
    await results.loadFirst()
    expect(idsOf(results.data)).toEqual([2, 3])
    // The second search must reuse the hidden listings that the first one fetched.
    expect(hidden.list).toHaveBeenCalledTimes(1)
  })
})

test('a home that was looked at says so in every list, wherever its page was opened', async () => {
  const {results, dependencies} = viewModel()
  await results.loadFirst()
  const drawn: number[][] = []
  const stop = autorun(() => drawn.push(idsOf(results.data.filter(({isViewed}) => isViewed))))
  // Ids come as strings while the rows have numbers. Home 99 is not in the list, so it must cause
  // no drawing: three calls give two changes after the first entry.
  for (const id of ['3', '99', '4']) await (dependencies.viewedListingsRepository as ViewedListingsRepository).addViewedListing(id)
  stop()
  expect(drawn).toEqual([[], [3], [3, 4]])
})

test('ratings come after the rows they belong to', async () => {
  const homes = service([
    {id: 1, agent: {id: 7}},
    {id: 2, agent: {id: 8}},
    {id: 3, agent: {id: 7}},
  ])
  // The answer is keyed by agent and leaves out agent 8, whose row must stay without a rating.
  const getRatingsAndReviews = jest.fn(async () => success({data: {7: {averageRating: 4.5, reviewsReceived: 3}}}))
  const {results} = viewModel(homes, {}, {getRatingsAndReviews})
  await results.loadFirst(true)
  // `loadFirst` may finish before the ratings are there, so they are awaited separately.
  await when(() => Boolean(results.data[0].agent?.rating))
  // Agent 7 has two of the rows but is asked for once.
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
  // `undefined` lets the default service step in; a project search and the country `my` expect no
  // advertisement target at all.
  const {results} = viewModel(undefined, {}, {}, {country})
  results.loadSearchCriteria(new SearchCriteria(fields))
  expect(results.customTarget).toEqual(expected)
})

test('names the agent whose homes are searched, whenever the answer comes', async () => {
  const answers: ((result: unknown) => void)[] = []
  const getAgentProfileInfo = () => new Promise<any>(resolve => answers.push(resolve))
  const {results} = viewModel(undefined, {agentRepository: {getAgentProfileInfo}})
  for (const agent_id of [1, 2]) results.search(new SearchCriteria({agent_id}))
  // The answer for agent 2, the later search, comes first.
  answers[1](success({agentName: 'Ann'}))
  await when(() => results.agentProfile?.agentName === 'Ann')
  answers[0](success({agentName: 'Ben'}))
  // Lets pending promise callbacks run; without this pause the check could pass before the late
  // answer had a chance to do harm.
  await new Promise(setImmediate)
  expect(results.agentProfile).toEqual({agentName: 'Ann'})
})

test('names the project of a link by its homes, also among recent searches', async () => {
  const {results, dependencies} = viewModel(
    service([
      {id: 1, propertyId: 8, propertyName: 'Elsewhere'},
      {id: 2, propertyId: 7, propertyName: 'The Quay'},
    ]),
  )
  // The link gives an id without a name. The first home found belongs to project 8, so the name
  // must come from the row whose `propertyId` matches, not from the top row.
  const search = SearchCriteria.fromDeeplinkParameters({property_id: '7'})
  results.loadSearchCriteria(search)
  results.setIsFocused(true)
  await results.loadFirst()
  expect(search.autoSuggestionItem).toMatchObject({objectId: '7', displayText: 'The Quay'})
  expect(dependencies.recentSearchRepository.addRecentSearches).toHaveBeenCalledTimes(2)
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
  // The first search fails after the second was answered; neither its error nor its loading state
  // may show.
  answers[0](failure)
  await Promise.all(loads)
  expect(results).toMatchObject({projectInsightsResponse: 'second', projectInsightsFetchInfo: {isLoading: false, error: null}})
  // The criteria are translated on the way: project 2 becomes the string `2`, and `beds` of `0`
  // becomes `bedroom` 1.
  expect(fetchProjectInsights).toHaveBeenLastCalledWith(expect.objectContaining({projectId: '2', intent: 'sale', bedroom: 1}))

  // A search without a project must clear the insights of the one before.
  results.loadSearchCriteria(SearchCriteria.newResidential())
  await results.loadProjectInsights()
  expect(results.projectInsightsResponse).toBeUndefined()
})

test('new launches leave hidden listings to the service and open with the video of a project that isn’t hidden', async () => {
  const homes = service()
  const fetchListingDetails = jest.fn(async (id: number) => success({id}))
  // Just the dependencies and the hidden listings of this view model are used; the one under test
  // is built from them below.
  const {dependencies, hidden} = viewModel(homes, {}, {fetchListingDetails}, {newHomesDefaultMapView: true})
  hidden.list.mockResolvedValue([{id: 5}])
  const fetchFeaturedProjectListings = jest.fn(async () => new Result(true, [{id: 5}, {id: 3}], 200))
  const newHomes = (campaignDetail?: object) =>
    new NewHomesViewModel({
      ...dependencies,
      appState: {...dependencies.appState, newHomesDefaultMapView: true},
      featuredProjectListingRepository: {fetchFeaturedProjectListings},
      campaignDetail,
    })
  const launches = newHomes()
  // The setting opens the map, but a campaign keeps the default view.
  expect([launches.viewOption, newHomes({name: 'Spring'}).viewOption]).toEqual(['map_view', 'default'])
  await Promise.all([launches.loadFirst(), launches.fetchHeroVideo()])
  // The hidden listing is sent along as an exclusion, so the service can leave it out of its pages
  // and totals.
  expect(homes.requests[0].searchCriteriaParam).toMatchObject({listingSubType: 'PROJ', exclude_listing_id: [5]})
  // Project 5 comes first among the featured ones but is hidden, so the video falls to project 3.
  expect(launches).toMatchObject({heroListing: {id: 3}, heroListingLoaded: true})
  expect(fetchFeaturedProjectListings).toHaveBeenCalledWith(
    expect.objectContaining({bookingType: 'HEROW', country: 'singapore', typeCode: 'NEWHS'}),
  )
})
