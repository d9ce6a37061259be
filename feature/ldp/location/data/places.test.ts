/*
 * Tests the search for places around a listing and the saved places together with their real
 * in-memory and SQLite-backed stores, while the three remote services are faked. Each call of
 * services() builds a fresh container with empty stores, so the tests share no rows. The fakes
 * answer by place type or by position, which makes the expected distances and call counts
 * traceable by hand. The tests with saved ways also bind a stand-alone listing source, since the
 * use case takes its starting point from there.
 */
import {firstValueFrom, lastValueFrom, of} from 'rxjs'
import {DirectionsApi} from '@/core/api/maps/DirectionsApi'
import {PlacesNearbyApi} from '@/core/api/maps/PlacesNearbyApi'
import {RouteTableApi} from '@/core/api/mobile-bff/RouteTableApi'
import {eventually} from '@/core/async/testing/eventually'
import {type BuildProfile, buildProfileId} from '@/core/config/BuildProfile'
import {Container} from '@/core/container/Container'
import {NonPersistentDatabase} from '@/core/storage/in-memory/NonPersistentDatabase'
import {PersistentDatabase} from '@/core/storage/persistent/PersistentDatabase'
import {listen} from '@/core/storage/testing/listen'
import {nodeRows} from '@/core/storage/testing/nodeSqlite'
import {ListingRepository} from '../../data/ListingRepository'
import {LoadPoiUseCase} from './LoadPoiUseCase'
import {LoadSavedPlacesUseCase} from './LoadSavedPlacesUseCase'
import {poiCategoryGroup} from './poiCategoryGroup'
import {PoiRepository} from './PoiRepository'
import {SavedPlacesRepository} from './SavedPlacesRepository'

/**
 * The id doubles as the name, and the places share one point, so differences in distance can come
 * only from the faked routes.
 */
const resultOf = (place_id: string) => ({place_id, name: place_id, types: ['shop'], geometry: {location: {lat: 1.3, lng: 103.8}}})
const walk = (distanceInMeters: number, durationInSeconds: number) => ({foot: {distanceInMeters, durationInSeconds}})

function services(buildProfile: BuildProfile = 'sg') {
  // The place "both" is found under two types, second in one list and first in the other. Types
  // not named here find nothing.
  const getPlacesNearby = jest.fn(async ({type}: {type: string}) => ({
    results: {shopping_mall: ['far', 'both'], supermarket: ['both', 'near']}[type]?.map(resultOf) ?? [],
  }))
  // Routes go by position: the first destination is 1504 m and 4500 s away, the second 234 m and
  // 29 s. Two destinations are the most it can serve.
  const getRouteDistance = jest.fn<Promise<object[]>, [{destinations: object[]}]>(async ({destinations}) =>
    destinations.map((_, index) => [walk(1504, 4500), walk(234, 29)][index]),
  )
  const getDirections = jest.fn<Promise<object>, unknown[]>(async () => ({routes: []}))
  const container = new Container()
  container.bind(buildProfileId).toConstantValue(buildProfile)
  container.bind(NonPersistentDatabase).toConstantValue(new NonPersistentDatabase('app'))
  container.bind(PersistentDatabase).toConstantValue(new PersistentDatabase('app.persistent', nodeRows()))
  // One object plays all three services, which works because their method names differ.
  const apis = {getPlacesNearby, getRouteDistance, getDirections}
  for (const api of [PlacesNearbyApi, RouteTableApi, DirectionsApi]) container.bind(api as never).toConstantValue(apis as never)
  return {...apis, container}
}

const around = (listingId: string, categories: string[], more = {}) => ({listingId, latitude: 1.3, longitude: 103.8, categories, ...more})

test('two open homes of one project keep their whole lists, with one search each', async () => {
  const {container, getPlacesNearby} = services()
  const repository = container.get(PoiRepository)
  const find = (id: string) => lastValueFrom(repository.observePoiByCategories(around(id, ['shopping_mall', 'supermarket'])))
  const lists = await Promise.all([find('7'), find('8')])
  // The mall search gives "far" 1504 m, rounded to 1500, with 4500 / 60 = 75 minutes, and "both"
  // 234 m, rounded to 230, with 29 s raised to 1 minute. The supermarket search gives "both" 1500
  // m, but that one is dropped as already known. The two at 230 m keep the order in which they
  // were found.
  for (const list of [...lists, await find('7')])
    expect(list.map(({id, walkingDistance, walkingTime}) => [id, walkingDistance, walkingTime])).toEqual([
      ['shopping_mall-both', 230, 1],
      ['supermarket-near', 230, 1],
      ['shopping_mall-far', 1500, 75],
    ])
  // Two listings with two types each make four searches; the third request, for listing 7 again,
  // is answered from the rows.
  expect(getPlacesNearby).toHaveBeenCalledTimes(4)
})

test('after a failed search the next one asks again', async () => {
  const {container, getPlacesNearby} = services()
  const search = container.get(PoiRepository).observePoiByCategories(around('7', ['shopping_mall']))
  // The failure is set after the observable was made, which works because nothing is asked before
  // the subscription.
  getPlacesNearby.mockRejectedValueOnce(new Error('offline'))
  await expect(lastValueFrom(search)).rejects.toThrow('offline')
  // The second subscription to the same observable searches again and finds "far" and "both".
  expect(await lastValueFrom(search)).toHaveLength(2)
})

test('stations and schools come with the listing, within a walk, and may share a number', async () => {
  const {container, getPlacesNearby} = services()
  const point = {lat: 1.33, lon: 103.74}
  const station = {id: 'sg-jurong-east-station', stationId: 'NS1/EW24', name: 'Jurong East NS1/EW24', point, walkingDistanceKm: 0.5}
  const schools = [
    {id: station.id, name: 'Near', point, walkingDistanceKm: 1.2},
    {id: 'far', name: 'Far', point, walkingDistanceKm: 2.1},
  ]
  const find = (categories: string[]) =>
    lastValueFrom(
      container.get(PoiRepository).observePoiByCategories(around('7', categories, {poiMrtList: [station], poiSchools: schools})),
    )
  // Two train types are asked for, and the station is still expected once, since the listing's
  // stations are mapped for the request as a whole.
  const [train] = await find(['subway_station', 'train_station'])
  // The codes leave the name and become badges. JE5 isn't in the station given above, so it has to
  // come from the stops known for the market. The 0.5 km become 500 m.
  expect(train).toMatchObject({name: 'Jurong East ', walkingDistance: 500, badges: [{name: 'NS1'}, {name: 'EW24'}, {name: 'JE5'}]})
  expect(await find(['school'])).toEqual([expect.objectContaining({name: 'Near', walkingDistance: 1200})])
  // Asked after the school with the same id was stored, the station is still there and still
  // single.
  expect(await find(['subway_station'])).toHaveLength(1)
  expect(getPlacesNearby).not.toHaveBeenCalled()
})

test('what comes with a hidden home is measured from beside it, too', async () => {
  const {container} = services()
  const point = {lat: 1.31, lon: 103.8}
  // Told distances of 0.5 km and 6 minutes would come out as 500 and 6 for a home that isn't
  // hidden.
  const station = {id: 'sg-jurong-east-station', point, walkingDistanceKm: 0.5, walkingDurationMins: 6}
  const school = {id: 's', name: 'Near', point, walkingDistanceKm: 0.5}
  const told = around('7', [], {poiMrtList: [station], poiSchools: [school], isHidden: true})
  for (const type of ['subway_station', 'school']) {
    const [place] = await lastValueFrom(container.get(PoiRepository).observePoiByCategories({...told, categories: [type]}))
    // Measured anew from latitude 1.3 to 1.31, the walk is 1334 m and 18 minutes, the same for the
    // station and the school, as they share a point.
    expect(place).toMatchObject({walkingDistance: 1334, walkingTime: 18})
  }
})

// The keys are compared as one string, so the order of the categories is tested along with their
// presence.
test.each([
  ['sg', false, 'saved_places train bus school shopping healthcare food park worship'],
  ['kvt', false, 'saved_places train school shopping healthcare food park worship'],
  ['th', true, 'saved_places train bus shopping food bank post_office'],
] as const)('"%s" (commercial: %s) offers %s', (buildProfile, isCommercial, keys) => {
  const groups = poiCategoryGroup({isCommercial, buildProfile})
  expect(groups.map(({key}) => key).join(' ')).toBe(keys)
  // The train group is second in each of these rows. Light rail is a place type of its own there
  // except in "sg".
  expect(groups[1].type.includes('light_rail_station')).toBe(buildProfile !== 'sg')
})

const place = {placeId: 'p1', name: 'Tower, Singapore', shortName: 'Tower', address: '1 Road', latitude: 1.284067, longitude: 103.851459}

test('a place is kept once: saved again it takes the new name, and one that takes another’s place leaves nothing twice', async () => {
  const repository = services().container.get(SavedPlacesRepository)
  const kept = async () => (await firstValueFrom(repository.observeSavedPlacesList())).map(({name, placeId}) => `${name} ${placeId}`)
  // Both saves concern the same placeId, so the later name replaces the earlier one instead of
  // adding a record.
  await Promise.all(['Work', 'Office'].map(name => firstValueFrom(repository.setSavedPlaces(name, place))))
  expect(await kept()).toEqual(['Office p1'])
  // The stored list has the oldest record first, so the second entry is the one just saved.
  const [, gym] = await firstValueFrom(repository.setSavedPlaces('Gym', {...place, placeId: 'p2'}))
  // Moving the gym to p1 has to remove two records, the gym's old one at p2 and the office at p1,
  // and leave a single new one.
  const {recordId} = await firstValueFrom(repository.updateSavedPlace(gym.recordId, 'Gym', place))
  expect(await kept()).toEqual(['Gym p1'])
  // The second press finds nothing left to do.
  for (const _ of ['first', 'second']) expect(await firstValueFrom(repository.deleteSavedPlace(recordId))).toEqual([])
})

test.each([
  ['building whose address is its street', place, 'Tower, Singapore'],
  ['street', {...place, name: '1 Road, Singapore', shortName: '1 Road'}, '1 Road'],
])('a %s is kept with an address that leads there', async (_, found, address) => {
  const [kept] = await firstValueFrom(services().container.get(SavedPlacesRepository).setSavedPlaces('Work', found))
  expect(kept).toMatchObject({name: 'Work', address})
})

test('ways to a saved place are estimated where the services know none, and left out where they fail', async () => {
  const {container, getRouteDistance, getDirections} = services()
  const listing = {locationPointLat: 1.303841, locationPointLon: 103.8308637}
  container.bind(ListingRepository).toConstantValue({observeListing: () => of(listing)} as unknown as ListingRepository)
  await firstValueFrom(container.get(SavedPlacesRepository).setSavedPlaces('Work', place))
  // Each load invokes the use case anew and waits until the ways are settled, so an answer set up
  // for one time is used by the next load.
  const load = async () => {
    const results = listen(container.get(LoadSavedPlacesUseCase).invoke('7'))
    await eventually(() => expect(results.at(-1)).toMatchObject({data: [expect.not.objectContaining({areWaysLoading: true})]}))
    return results.at(-1)
  }
  // The route has a walk of 0 seconds and no car at all, which covers both sides of the fallback.
  getRouteDistance.mockResolvedValue([{foot: {distanceInMeters: 3000, durationInSeconds: 0}}])
  const foot = {travelDistance: 3000, travelTime: 0}
  // The car takes the measured estimate of 3809 m and 51 minutes, here in seconds, while the 0
  // seconds on foot are kept.
  const car = {travelDistance: 3809, travelTime: 51 * 60}
  expect(await load()).toMatchObject({data: [{name: 'Work', walkingTime: 51, transit: {foot, car}}]})

  const line = {name: 'East', color: 'green', text_color: 'white'}
  // The leg has a step without transit details, which must add no badge: one badge is expected,
  // from the line of the second step.
  const legs = [{duration: {value: 900}, distance: {value: 4000}, steps: [{}, {transit_details: {line}}]}]
  getDirections.mockResolvedValueOnce({routes: [{legs}]})
  expect(await load()).toMatchObject({data: [{transit: {train: {travelTime: 900, badges: [{name: 'East', textColor: 'white'}]}}}]})

  jest.spyOn(console, 'warn').mockImplementation()
  getDirections.mockRejectedValueOnce(new Error('out of order'))
  // With the directions failing, the place stays in the list, and so do the ways on foot and by
  // car.
  expect(await load()).toMatchObject({data: [{name: 'Work', transit: {foot, car}}]})
  getRouteDistance.mockRejectedValueOnce(new Error('out of order'))
  expect(await load()).toMatchObject({data: [{name: 'Work', transit: {}}]})
})

test('saved places show before the ways to them, which are asked for once', async () => {
  const {container, getRouteDistance} = services()
  container.bind(ListingRepository).toConstantValue({observeListing: () => of({})} as unknown as ListingRepository)
  const repository = container.get(SavedPlacesRepository)
  await firstValueFrom(repository.setSavedPlaces('Work', place))
  // Work was saved first, so the second entry is the school, which is needed below for its record
  // id.
  const [, school] = await firstValueFrom(repository.setSavedPlaces('School', {...place, placeId: 'p2'}))
  const results = listen(container.get(LoadSavedPlacesUseCase).invoke('7'))
  await eventually(() => expect(results.at(-1)).toMatchObject({data: [{transit: {foot: {}}}, {transit: {foot: {}}}]}))
  // The very first list has both places already, marked as loading.
  expect(results[0]).toMatchObject({data: [{areWaysLoading: true}, {areWaysLoading: true}]})
  await firstValueFrom(repository.deleteSavedPlace(school.recordId))
  // There is no waiting here: the list is live, and the way to Work is already known when the
  // deletion reaches it.
  expect(results.at(-1)).toMatchObject({data: [{name: 'Work', transit: {foot: {}}}]})
  // One request was made for each of the two places, and the deletion caused no third.
  expect(getRouteDistance).toHaveBeenCalledTimes(2)
})

test('distances from a hidden home are measured beside it', async () => {
  const {container, getPlacesNearby, getRouteDistance, getDirections} = services()
  const listing = {locationPointLat: 1.3, locationPointLon: 103.8, locationAddressMaskLocation: true}
  container.bind(ListingRepository).toConstantValue({observeListing: () => of(listing)} as unknown as ListingRepository)
  await firstValueFrom(container.get(SavedPlacesRepository).setSavedPlaces('Work', place))
  listen(container.get(LoadSavedPlacesUseCase).invoke('7'))
  await lastValueFrom(container.get(LoadPoiUseCase).invoke('7', ['shopping_mall']))
  const asked = JSON.stringify([getPlacesNearby, getRouteDistance, getDirections].map(({mock}) => mock.calls))
  // The shifted point appears either as "latitude,longitude" or as the fields of a source object,
  // and the pattern takes both. The four matches are the nearby search, the routes to the malls,
  // the route to the saved place and its directions.
  expect(asked.match(/1\.302202,"?(longitude":)?103\.801848/g)).toHaveLength(4)
})
