/*
 * Runs the service against a repository made of mocks and checks what it lists, what it asks for
 * and how often. Each test builds its own service through one helper, which also loads a category
 * and boils the outcome down to place ids or a status. The cases cover merging and sorting,
 * failures, saved places, masked homes, homes without a place, and answers that come too late.
 */
import {Result} from '@/core/older/network/OlderResult'
import {measuredFrom} from '@/core/places/measuredFrom'
import type {Poi} from '@/core/places/Poi'
import type {MapsRepository} from '@zv/listings/maps/MapsRepository'
import {MapPoiService, type PoiListing} from './MapPoiService'

const home: PoiListing = {latitude: 1.3, longitude: 103.8}
/**
 * Where the home above is shown once it is masked. Requests and distances are held against this
 * point.
 */
const BESIDE = {latitude: 1.302202, longitude: 103.801848}
const work = {recordId: 'p1-1', placeId: 'p1', name: 'Work', address: '1 Road', latitude: 1.284067, longitude: 103.851459}

const failed = new Result(false, {message: 'down'}, 500)
const place = (placeId: string, walkingDistance: number, more = {}) => ({id: placeId, placeId, walkingDistance, ...more}) as Poi

/**
 * A type that isn't in found fails, while one with an empty array succeeds with no places. The
 * route table answers with a single row that has no car, so just the first saved place gets a way
 * on foot.
 */
function around(listing: PoiListing, found: Record<string, Poi[] | undefined> = {}) {
  const repository = {
    getSavedLocations: () => [work],
    getNearbyPlaces: jest.fn(async ({type}: {type: string}) => (found[type] ? new Result(true, {results: found[type]}, 200) : failed)),
    getRouteTableProfile: jest.fn(async () => new Result(true, [{foot: {distanceInMeters: 9000, durationInSeconds: 7180}}], 200)),
    fetchDirections: jest.fn(async (): Promise<Result> => new Result(true, {}, 200)),
  }
  const service = new MapPoiService({mapsRepository: repository as unknown as MapsRepository})
  service.initialize(listing)
  const category = (key: string) => service.tabCategories.find(({sectionKey}) => sectionKey === key)!
  // loadPlaces hands back no promise, so a turn of the event loop gives the mocked answers time to
  // settle before the result is read.
  const load = async (key: string) => {
    service.loadPlaces(category(key))
    await new Promise(setImmediate)
    const {result} = service.getPlaces(category(key))
    return result.status === 'success' ? result.data.map(({placeId}) => placeId) : result.status
  }
  return {service, repository, load}
}

test('places of several types are listed once, the nearest first, even when one search fails', async () => {
  const {load, repository} = around(home, {
    shopping_mall: [place('far', 900), place('both', 300)],
    supermarket: [place('both', 300), place('near', 50)],
  })
  expect(await load('shopping')).toEqual(['near', 'both', 'far'])
  expect(await load('shopping')).toHaveLength(3)
  // One call for each of two types, although the category was loaded twice: a search that has
  // succeeded isn't started again.
  expect(repository.getNearbyPlaces).toHaveBeenCalledTimes(2)
  // Here the malls fail and the supermarkets answer; one success is enough for a list.
  const {load: loadWithout} = around(home, {supermarket: [place('near', 50)]})
  expect(await loadWithout('shopping')).toEqual(['near'])
})

test('a failed search is no empty one, and is tried again when people come back', async () => {
  const found: Record<string, Poi[]> = {}
  const {load} = around(home, found)
  expect(await load('school')).toBe('failure')
  // The mock reads this same object at each call, so the second load finds an answer where the
  // first found none.
  found.school = []
  expect(await load('school')).toEqual([])
})

test('stations are no bus stops, and only the nearest twenty places are listed', async () => {
  // The distances fall from 2500 for s0 to 100 for s24, so sorting has to turn the order round.
  // The subway station at 1 would come first if it weren't left out, and the cut at twenty drops
  // s0 to s4.
  const stops = Array.from({length: 25}, (_, index) => place(`s${index}`, 100 * (25 - index), {category: 'transit_station'}))
  const {load} = around(home, {transit_station: [...stops, place('mrt', 1, {category: 'transit_station', poiTypes: ['subway_station']})]})
  const listed = await load('bus')
  expect([listed.length, listed[0]]).toEqual([20, 's24'])
})

test('who deletes their last place stays among their places', () => {
  const {service, repository} = around(home)
  const removeSavedLocation = () => void (repository.getSavedLocations = () => [])
  Object.assign(repository, {removeSavedLocation})
  // Nobody has chosen a tab, so the default would jump to the stations once the list is empty. The
  // service fixes the current tab before it removes the place.
  service.deleteSavedLocation({id: work.recordId})
  expect([service.savedLocations, service.selectedCategory.sectionKey]).toEqual([[], 'saved_places'])
})

test('nothing tells where a hidden home is: all is measured from beside it', async () => {
  // The listing says 0.5 km, which is from the door. The 1069 metres expected below are measured
  // from the shown point instead.
  const station = {id: 's', name: 'Reef NS1', stationId: 'NS1', point: {lat: 1.31, lon: 103.8}, walkingDistanceKm: 0.5, lines: []}
  const {service, load, repository} = around({...home, isMaskedLocation: true, mrtStationList: [station]}, {park: []})
  await load('park')
  await service.initializeSavedLocation()
  expect(repository.getNearbyPlaces).toHaveBeenCalledWith(expect.objectContaining(BESIDE))
  expect(repository.getRouteTableProfile).toHaveBeenCalledWith(BESIDE, expect.anything(), ['foot', 'car'])
  expect(repository.fetchDirections).toHaveBeenCalledWith(BESIDE, expect.anything())
  const train = service.getPlaces(service.tabCategories[1]).result
  expect(train).toMatchObject({data: [{name: 'Reef ', walkingDistance: 1069}]})
  expect(service.savedLocations[0]).toMatchObject(measuredFrom(BESIDE)({latitude: work.latitude, longitude: work.longitude}))
})

test('a home without a place asks for nothing', async () => {
  // Zero counts as no coordinate, so there is no home to measure from. The answer is an empty
  // success, not a failure.
  const {service, load, repository} = around({latitude: 0, longitude: 0})
  expect(await load('park')).toEqual([])
  await service.initializeSavedLocation()
  for (const ask of [repository.getNearbyPlaces, repository.getRouteTableProfile]) expect(ask).not.toHaveBeenCalled()
})

test('each way is asked for once; a late answer for an earlier home says nothing of the next', async () => {
  const {service, repository} = around(home)
  const other = around(home).service
  // Not awaited yet: the ways are marked as loading before the first request is awaited, so the
  // second call below finds nothing missing.
  const ways = service.initializeSavedLocation()
  expect(service.isCommuteLoading(work.recordId)).toBe(true)
  await service.initializeSavedLocation()
  await ways
  // toEqual passes over undefined fields, so a car way without time and distance equals an empty
  // object.
  expect(service.savedLocations[0].transit).toEqual({foot: {travelTime: 7180, travelDistance: 9000}, car: {}})
  // Hands over the very map of ways, so the other service finds the place there already.
  other.hydrateData(service)
  await other.initializeSavedLocation()
  expect([repository.getRouteTableProfile.mock.calls.length, other.savedLocations[0].transit]).toEqual([
    1,
    service.savedLocations[0].transit,
  ])

  // The answer is written to the map of ways held when the question was asked. initialize has put
  // a new one in its place, which stays empty.
  const late = service.calculateSavedLocationDistance([{...work, id: work.recordId}])
  service.initialize({latitude: 1.4, longitude: 103.9})
  await late
  expect(service.savedLocations[0].transit).toEqual({})
})
