/*
 * Drives `MapSearchViewModel` without a screen, through fake repositories whose questions stay
 * open until a test answers them. `openMap` builds the model and returns it with one list of
 * questions for each service method, in the order they were asked. The tests can therefore answer
 * late, out of order or with a failure, and then look at the camera, the markers and the list. An
 * index such as `clusters[1]` stands for the second request, so a request more or less shifts
 * those after it.
 */
import {observable} from 'mobx'
import {hiddenListings} from '@/core/change-streams/changeStreams'
import {noNetworkError} from '@/core/older/network/errorRecords'
import {Result} from '@/core/older/network/OlderResult'
import {crashReporter} from '@/platform/crash-reporter'
import {geolocation} from '@/platform/location'
import {hasPermission} from '@/platform/permissions'
import {hiddenListingsOver} from '@zv/actions/marks/testing/hiddenListingsOver'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {MapCluster} from '@zv/listings/maps/MapCluster'
import {MAP_CONFIG} from './camera'
import {MapSearchViewModel} from './MapSearchViewModel'

// Refused by default, so that searches without a place don't begin around a user unless a test
// allows it.
jest.mock('@/platform/permissions', () => ({hasPermission: jest.fn(async () => false), PermissionType: {}}))

const size = {width: 390, height: 700}
const at = (latitude: number, longitude: number) => ({latitude, longitude})
/**
 * Its middle is at longitude 103.84, half of 103.82 + 103.86, which the tests expect of a goal
 * that was fitted to it.
 */
const around = {northEast: at(1.39, 103.86), southWest: at(1.34, 103.82)}
/**
 * `fields` come last and win over what is derived from the ids: `pin([])` is expandable and counts
 * 0 unless a test passes its own `count`.
 */
const pin = (listingIds: number[], fields: Partial<MapCluster> = {}): MapCluster => ({
  id: listingIds.join(),
  markerId: listingIds.join(),
  listingIds,
  canBeExpanded: listingIds.length === 0,
  count: listingIds.length,
  ...at(1.36, 103.84),
  bounds: around,
  ...fields,
})

/** Questions wait until the test answers them. */
function service<Query>() {
  const questions: {query: Query; answer: (data: unknown) => Promise<void>; fail: () => Promise<void>}[] = []
  // A timer runs after the promise callbacks that are already queued, so once this resolves the
  // model has dealt with the answer.
  const settled = () => new Promise<void>(resolve => setTimeout(resolve))
  const ask = jest.fn(
    (query: Query) =>
      new Promise<any>(resolve => {
        questions.push({
          query,
          // Resolves the question first and then returns the wait, so that `await answer(…)` ends
          // with the model up to date.
          answer: data => (resolve(new Result(true, data, 200)), settled()),
          fail: () => (resolve(new Result(false, noNetworkError, 400)), settled()),
        })
      }),
  )
  return {ask, questions}
}

async function openMap(criteria = SearchCriteria.newResidential(), hasList = false) {
  // Each service keeps its own questions, so the order between two services can't be read from
  // them.
  const [bounds, clusters, pins, homes, listed] = [service(), service<any>(), service<number[]>(), service<number[]>(), service<any>()]
  const viewModel = new MapSearchViewModel({
    listingHideRepository: hiddenListingsOver().repository,
    viewedListingsRepository: {ids: []},
    appState: {locale: 'en-SG', country: 'sg'},
    mapsRepository: {getMapBound: bounds.ask, getMapCluster: clusters.ask},
    listingsRepository: {
      loadMapPinListings: pins.ask,
      checkActiveListingsWithDetails: homes.ask,
      fetchListings: listed.ask,
    },
    viewedPins: observable.set(),
    size,
    hasList,
  })
  viewModel.loadSearchCriteria(criteria)
  // Gives the model a turn to get past its wait for the hidden listings and ask for the bounds.
  await new Promise(resolve => setTimeout(resolve))
  return {
    viewModel,
    criteria,
    bounds: bounds.questions,
    clusters: clusters.questions,
    pins: pins.questions,
    homes: homes.questions,
    listed: listed.questions,
  }
}

/**
 * One full page by default. Tests of paging spread this and put their own totals over it.
 */
const answerOf = (...ids: number[]) => ({
  items: ids.map(id => ({id, listId: `${id}`}) as ListingRecord),
  totalPages: 1,
  totalItems: ids.length,
})

test('looks where the homes are; another place moves the map, another filter doesn’t', async () => {
  const {viewModel, criteria, bounds, clusters} = await openMap()
  await bounds[0].answer({bounds: around})
  const {goal} = viewModel
  expect(goal.center.longitude).toBeCloseTo(103.84)
  // The second pin is at longitude 104.5, outside the camera around 103.84, so its 5 homes are
  // left out of the count.
  await clusters[0].answer({clusters: [pin([], {count: 30}), pin([], {id: 'far', markerId: 'far', count: 5, longitude: 104.5})]})
  expect(viewModel.countInSight).toBe(30)

  viewModel.loadSearchCriteria(criteria)
  // The same criteria again are recognised by their serialized parameters, and nothing new is
  // asked.
  expect(clusters).toHaveLength(1)
  criteria.setMaxPrice(900_000)
  viewModel.loadSearchCriteria(criteria)
  // A price leaves the place as it was: the clusters are asked for a second time, but neither the
  // bounds nor the goal change.
  expect([viewModel.goal, clusters.length, bounds.length]).toEqual([goal, 2, 1])
  criteria.setAutoSuggestionItem(AutoSuggestionItem.fromDistricts([{code: 'D09', description: 'Orchard'}]))
  viewModel.loadSearchCriteria(criteria)
  expect(bounds).toHaveLength(2)
})

test.each([
  ['finds nothing', {}],
  ['finds a home that nobody has placed', {bounds: {...around, southWest: at(0, 0)}}],
])('a search that %s shows the whole market', async (_, answer) => {
  const {viewModel, bounds, clusters} = await openMap()
  await bounds[0].answer(answer)
  // Missing bounds and bounds that begin at 0, 0 both leave the country's first camera as the
  // goal.
  expect(viewModel.goal).toEqual(MAP_CONFIG.sg.initialCamera)
  // The pin at 0, 0 is dropped before drawing, which leaves one marker of two.
  await clusters[0].answer({clusters: [pin([1], at(0, 0)), pin([2])]})
  expect(viewModel.markers).toHaveLength(1)
})

test('where no home fits, the map still shows the place that was searched', async () => {
  const criteria = SearchCriteria.newRentalResidential()
  criteria.setAutoSuggestionItem(AutoSuggestionItem.fromDistricts([{code: 'D09', description: 'Orchard'}]))
  criteria.setMaxPrice(1)
  const {viewModel, bounds} = await openMap(criteria)
  await bounds[0].answer({})
  // The second question keeps only the listing type and the place, as the price of 1 is what left
  // the first without homes.
  expect(bounds[1].query).toMatchObject({listing_type: 'rent', district_code: ['D09']})
  expect(bounds[1].query).not.toHaveProperty('maxprice')
  await bounds[1].answer({bounds: around})
  expect(viewModel.goal.center.longitude).toBeCloseTo(103.84)
})

test('tells nothing here from nothing at all, also after other filters', async () => {
  const {viewModel, criteria, bounds, clusters} = await openMap()
  await bounds[0].answer({bounds: around})
  await clusters[0].answer({clusters: []})
  // No clusters in sight, but the search had bounds, so there are homes elsewhere.
  expect(viewModel.isNowhere).toBe(false)
  criteria.setMaxPrice(1)
  viewModel.loadSearchCriteria(criteria)
  // An empty answer after a change of filters makes the model ask for bounds, and only their
  // absence sets `isNowhere`.
  await clusters[1].answer({clusters: []})
  await bounds[1].answer({})
  expect(viewModel.isNowhere).toBe(true)
  criteria.setMaxPrice(900_000)
  viewModel.loadSearchCriteria(criteria)
  // Other criteria clear the flag at once, before any answer.
  expect(viewModel.isNowhere).toBe(false)
  // An answer from before other homes were hidden says nothing of those there are now.
  await clusters[2].answer({clusters: []})
  // Hiding a home makes this a new search, so the bounds that were asked for before it are no
  // longer heeded below.
  hiddenListings.next(new Set([7]))
  viewModel.loadSearchCriteria(criteria)
  await bounds[2].answer({})
  expect(viewModel.isNowhere).toBe(false)
})

test('a school beside its homes is in sight, and no longer once a district is searched', async () => {
  const criteria = SearchCriteria.newResidential()
  const school = {...AutoSuggestionItem.fromPlace('7', 'Reef School', 'SCHOOL'), latitude: 1.365, longitude: 103.9}
  criteria.setAutoSuggestionItem(school)
  const {viewModel, bounds} = await openMap(criteria)
  await bounds[0].answer({bounds: around})
  // The school widens the bounds to the east, from 103.86 to 103.9, and the middle moves to
  // (103.82 + 103.9) / 2 = 103.86.
  expect(viewModel.goal.center.longitude).toBeCloseTo(103.86)
  criteria.setAutoSuggestionItem(AutoSuggestionItem.fromDistricts([{code: 'D09', description: 'Orchard'}]))
  viewModel.loadSearchCriteria(criteria)
  await bounds[1].answer({bounds: around})
  expect(viewModel.goal.center.longitude).toBeCloseTo(103.84)
})

test.each([
  ['among the homes', at(1.35, 103.85), 15],
  ['abroad', at(48, 11), undefined],
])('begins around a user who may be found %s', async (_, position, zoom) => {
  // Both mocks hold for one call, so the next test is back to having no permission.
  jest.mocked(hasPermission).mockResolvedValueOnce(true)
  jest.spyOn(geolocation, 'currentPosition').mockResolvedValueOnce(position)
  const {viewModel, bounds} = await openMap()
  await bounds[0].answer({bounds: around})
  // Zoom 15 marks a camera centred on the user. A position outside the bounds of the homes is
  // ignored, and the camera fits the homes instead.
  expect(viewModel.goal.zoom === 15).toBe(zoom === 15)
})

test('late answers change nothing', async () => {
  const {viewModel, bounds, clusters, homes} = await openMap()
  const elsewhere = {...viewModel.camera, center: at(1.3, 103.7)}
  viewModel.look(elsewhere, {isGesture: true, size})
  await bounds[0].answer({bounds: around})
  // A move by hand drops the pending question about where to look, so its answer can't pull the
  // map away.
  expect(viewModel.camera).toBe(elsewhere)

  viewModel.look({...elsewhere, zoom: 14}, {isGesture: true, size})
  const [first, second] = clusters
  await second.answer({clusters: [pin([2])]})
  await first.answer({clusters: [pin([1])]})
  // The answer to the older request comes last and must not replace the newer pins.
  expect(viewModel.markers.map(({id}) => id)).toEqual(['2'])

  viewModel.selectClusterMarker(pin([1]))
  viewModel.selectClusterMarker(pin([2]))
  await homes[0].fail()
  // The failure belongs to the pin that was pressed before, and the second pin's homes are still
  // on their way.
  expect(viewModel.result.status).toBe('loading')
  await homes[1].answer(answerOf(2))
  expect(viewModel.data.map(({id}) => id)).toEqual([2])
})

test('lists the first twenty homes of a pin, which from then on counts as seen', async () => {
  const {viewModel, homes} = await openMap()
  const ids = Array.from({length: 35}, (_, index) => 35 - index)
  const building = pin(ids)
  expect(viewModel.isPinViewed(building)).toBe(false)
  viewModel.selectClusterMarker(building)
  // The ids run from 35 down to 1, so the first page asks for 35 to 16.
  expect(homes[0].query).toEqual(ids.slice(0, 20))
  await homes[0].answer(answerOf(34, 35))
  // The service answered 34 before 35, but the order of the pin's ids counts. Of its 35 homes 20
  // can be listed, which leaves 15, and the count is still that of the whole pin.
  expect([viewModel.data[0].id, viewModel.additionalCount, viewModel.listingCount]).toEqual([35, 15, 35])
  viewModel.deselectClusterMarker()
  expect(viewModel.isPinViewed(building)).toBe(true)
})

test('the homes of a pin that was let go of come to nobody', async () => {
  const report = jest.spyOn(crashReporter, 'capture').mockReturnValue('')
  const {viewModel, homes} = await openMap()
  viewModel.selectClusterMarker(pin([1]))
  viewModel.deselectClusterMarker()
  await homes[0].answer(answerOf(1))
  // The answer finds no pin selected. It must be dropped rather than sorted by the ids of a pin
  // that is gone, so the list stays empty and nothing is reported.
  expect([viewModel.data, viewModel.failure, report.mock.calls]).toEqual([[], undefined, []])
})

test('who comes back to a pin finds its homes, also when others are known to be hidden by now, but not when these are', async () => {
  const {viewModel, criteria, bounds, clusters, homes} = await openMap()
  await bounds[0].answer({bounds: around})
  viewModel.selectClusterMarker(pin([1, 2]))
  await homes[0].answer(answerOf(1, 2))
  hiddenListings.next(new Set([7]))
  viewModel.loadSearchCriteria(criteria)
  // A change in the hidden homes alone asks for clusters again, without home 7, yet the pin with 1
  // and 2 stays selected.
  expect(clusters.at(-1)!.query.searchCriteriaParam).toMatchObject({exclude_listing_id: [7]})
  expect(viewModel.selectedMarker?.count).toBe(2)
  hiddenListings.next(new Set([7, 2]))
  viewModel.loadSearchCriteria(criteria)
  // Home 2 is behind the pin, so hiding it lets go of the selection.
  expect(viewModel.selectedMarker).toBeUndefined()
})

test('prices are asked for once, and a failure can be tried again', async () => {
  const {viewModel, bounds, clusters, pins} = await openMap()
  await bounds[0].fail()
  await clusters[0].answer({clusters: [pin([1]), pin([2, 3]), pin([])]})
  // Only the first home of each pin is asked for, and the cluster without ids has none.
  expect(pins[0].query).toEqual([1, 2])
  await pins[0].fail()
  expect(viewModel.mapFailure).toBe('offline')
  viewModel.loadAgain()
  await clusters[1].answer({clusters: [pin([1]), pin([2, 3])]})
  await pins[1].answer(answerOf(1, 2))
  viewModel.loadAgain()
  await clusters[2].answer({clusters: [pin([1]), pin([4])]})
  // The price of pin 1 is known by now, so only 4 is new. The new request also clears the earlier
  // failure.
  expect([pins[2].query, viewModel.mapFailure]).toEqual([[4], undefined])
})

test('new launches in sight are listed page by page, until a pin is pressed and again after it', async () => {
  const {viewModel, bounds, homes, listed} = await openMap(SearchCriteria.forNewLaunches(), true)
  const shown = () => viewModel.data.map(({id}) => id)
  await bounds[0].answer({bounds: around})
  const {pageNumber, searchCriteriaParam: param} = listed[0].query
  expect([pageNumber, param.listingSubType]).toEqual([1, 'PROJ'])
  // The listed part is checked by its middle, which has to be that of the camera.
  const middle = (from: string, to: string) => (param[from] + param[to]) / 2
  expect(middle('min_latitude', 'max_latitude')).toBeCloseTo(viewModel.camera.center.latitude, 4)
  expect(middle('min_longitude', 'max_longitude')).toBeCloseTo(viewModel.camera.center.longitude, 4)
  await listed[0].answer({...answerOf(1, 2), totalPages: 2, totalItems: 3})
  void viewModel.loadMore()
  await listed[1].answer({...answerOf(3), totalPages: 2, totalItems: 3})
  expect([shown(), viewModel.listingCount]).toEqual([[1, 2, 3], 3])

  // Those of the last part stay until the new ones have come.
  viewModel.look({...viewModel.camera, zoom: 15}, {isGesture: true, size})
  // The old homes are still shown while the first page for the new part is on its way, so the list
  // doesn't go blank.
  expect(shown()).toEqual([1, 2, 3])
  await listed[2].answer(answerOf(3))
  expect([listed[2].query.pageNumber, shown()]).toEqual([1, [3]])

  viewModel.selectClusterMarker(pin([7]))
  await homes[0].answer(answerOf(7))
  expect([shown(), viewModel.listingCount]).toEqual([[7], 1])
  viewModel.look({...viewModel.camera, zoom: 14}, {isGesture: true, size})
  // While a pin is selected, moving the map asks for no new list, so the count stays at 3. Letting
  // go of the pin asks for the fourth.
  expect(listed).toHaveLength(3)
  viewModel.deselectClusterMarker()
  await listed[3].answer(answerOf(3, 4))
  expect(shown()).toEqual([3, 4])
  viewModel.openList(false)
  viewModel.look({...viewModel.camera, zoom: 13}, {isGesture: true, size})
  // With the list closed, a move no longer asks for the homes in sight.
  expect(listed).toHaveLength(4)
})

test.each([
  ['for sale', SearchCriteria.newResidential, 1],
  ['for rent', SearchCriteria.newRentalResidential, 2],
  ['of new launches', SearchCriteria.forNewLaunches, 0],
])('a map %s is as good as unfiltered with so many filters', async (_, newSearch, most) => {
  const criteria = newSearch()
  const {viewModel} = await openMap(criteria)
  const filters = [() => criteria.setMaxPrice(900_000), () => criteria.setBeds(['2']), () => criteria.setMinSize(500)]
  // The filters pile up: the first answer is for none, the next for a price, then beds and then
  // size as well. The last index that is true is thus the number of filters that still counts as
  // unfiltered.
  const answers = [viewModel.isFiltersUnchanged, ...filters.map(set => (set(), viewModel.isFiltersUnchanged))]
  expect(answers.lastIndexOf(true)).toBe(most)
})
