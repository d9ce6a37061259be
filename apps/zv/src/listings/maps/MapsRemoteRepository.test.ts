/*
 * Checks MapsRemoteRepository against stubbed network calls: what it asks the services for, how it
 * reads their answers and what it makes of failures. The helper repository gives one fixed answer
 * to every call, while services keeps a queue of answers for each path, so tests that make several
 * calls depend on their order. The stubs only return bodies or throw, which leaves it to the
 * repository to decide what counts as a failure.
 */
import type {NetworkService} from '@/core/older/network/NetworkService'
import type {UrlService} from '@/core/older/network/UrlService'
import {crashReporter} from '@/platform/crash-reporter'
import {geolocation} from '@/platform/location'
import {MapsRemoteRepository} from './MapsRemoteRepository'

const webPage = '<html>Down for maintenance</html>'
const bounds = {northEast: {latitude: 1.4, longitude: 103.9}, southWest: {latitude: 1.3, longitude: 103.8}}
const corners = {NE: {lat: 1.4, lng: 103.9}, SW: {lat: 1.3, lng: 103.8}}

/**
 * The request's data is noted before the answer is given, so asked can be read even if the answer
 * is then refused.
 */
function repository(answer: unknown) {
  const asked: any[] = []
  const get = async ({data}: {data: object}) => (asked.push(data), {data: answer, status: 200})
  const maps = new MapsRemoteRepository({
    networkService: {get} as unknown as NetworkService,
    urlService: {zvsfURL: 'zvsf'} as UrlService,
    appState: {locale: 'en-SG'},
  })
  return {maps, asked}
}

// Outside 4 to 17 the zoom is moved to the nearer end, and fractions within the range are kept.
test.each([
  [2.5, 4],
  [12.3, 12.3],
  [19, 17],
])('at zoom %d the service is asked for %d', async (zoom, sent) => {
  const {maps, asked} = repository({clusters: []})
  // The search brings a zoom of its own, which the zoom of the view has to override.
  await maps.getMapCluster({searchCriteriaParam: {zoom: 1}, zoom, bounds})
  expect(asked).toMatchObject([{zoom: sent, ne: '1.4,103.9', sw: '1.3,103.8', region: 'sg', status_code: 'ACT'}])
})

const rent = {listing_type: 'rent', market: 'residential'}
// The third column holds what must be sent; undefined stands for a field that must not be.
test.each([
  ['homes for rent', rent, {...rent, maxbed: 5}],
  ['homes for rent, up to two bedrooms', {...rent, maxbed: 2}, {...rent, maxbed: 2}],
  ['shops for rent', {...rent, market: 'commercial'}, {maxbed: undefined}],
  ['homes for sale', {...rent, listing_type: 'sale'}, {maxbed: undefined}],
  ['what the map doesn’t know', {agent_id: 7, hdb_type: ['3A']}, {agent_id: undefined, hdb_type: undefined, property_type_code: undefined}],
])('asks for %s', async (_, searchCriteriaParam, sent) => {
  const {maps, asked} = repository({})
  await maps.getMapBound(searchCriteriaParam)
  // toMatchObject wants a property to exist even if undefined is expected, so those are left out
  // here. The loop then reads each by name, where an absent field passes as undefined.
  expect(asked[0]).toMatchObject(Object.fromEntries(Object.entries(sent).filter(([, value]) => value !== undefined)))
  for (const [name, value] of Object.entries(sent)) expect(asked[0][name]).toEqual(value)
})

test('tells clusters to go into from homes to list', async () => {
  // The two clusters differ only in ids, which alone decides whether one can be expanded. The id
  // is the hash, latitude and longitude run together: h, 1.35 and 103.85.
  const sent = {n: 4, lat: 1.35, lng: 103.85, bounds: {hash: 'h', ...corners}}
  const {maps} = repository({
    clusters: [
      {...sent, ids: []},
      {...sent, ids: [1, 2, 3, 4]},
    ],
  })
  const {data} = await maps.getMapCluster({searchCriteriaParam: {}, zoom: 12, bounds})
  expect(data).toMatchObject({
    clusters: [
      {canBeExpanded: true, bounds},
      {canBeExpanded: false, id: 'h1.35103.85', count: 4},
    ],
  })
})

test('a service that answers with a web page has failed', async () => {
  // The text comes with status 200, so only the check on the body's type can catch it.
  const {maps} = repository(webPage)
  expect(await maps.getMapBound({})).toMatchObject({isSuccessful: false})
  expect(await maps.getMapCluster({searchCriteriaParam: {}, zoom: 12, bounds})).toMatchObject({isSuccessful: false})
})

// Failures are reported.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())

const place = (place_id: string, lat = 1.303841) => ({
  place_id,
  name: place_id,
  types: ['park'],
  geometry: {location: {lat, lng: 103.8308637}},
})
const home = {latitude: 1.284067, longitude: 103.851459}

/** Each path with its answers, of which the last one stays; an error is thrown. */
function services(answers: Record<string, unknown[]>) {
  const asked: [path: string, data: object][] = []
  const answer = async ({path, data}: {path: string; data: object}) => {
    asked.push([path, data])
    // Takes the head of the path's queue and shortens the queue in the record passed in, so each
    // test needs a fresh record.
    const [next, ...later] = answers[path]
    if (later.length) answers[path] = later
    if (next instanceof Error) throw next
    return {data: next, status: 200}
  }
  const maps = new MapsRemoteRepository({
    networkService: {get: answer, post: answer} as unknown as NetworkService,
    urlService: {} as UrlService,
    appState: {locale: 'en-SG'},
  })
  return {maps, asked}
}

/**
 * The walk reckoned without a route from home to the default place; changing either coordinate
 * changes these numbers.
 */
const estimated = {walkingDistance: 3809, walkingTime: 51}
// Seconds become minutes: 690 / 60 is 11.5, and 30 / 60 would be 0.5 but is raised to 1.
test.each([
  ['as the routes tell it', [{foot: {distanceInMeters: 900, durationInSeconds: 690}}], {walkingDistance: 900, walkingTime: 11.5}],
  ['never below a minute', [{foot: {distanceInMeters: 30, durationInSeconds: 30}}], {walkingDistance: 30, walkingTime: 1}],
  ['estimated where no route comes', [], estimated],
  ['estimated when the routes fail', new Error('down'), estimated],
])('the walk to a place nearby: %s', async (_, routes, walk) => {
  const {maps} = services({'/placesNearby': [{results: [place('a')]}], '/v1/route/table': [routes]})
  const {data} = await maps.getNearbyPlaces({...home, type: 'park'})
  expect(data).toMatchObject({results: [{id: 'park-a', category: 'park', ...walk}]})
})

// Only the nearby path may turn up in asked. That also rests on a build without mapsKey, as with
// one each failure would be followed by a call to the public service.
test('where nothing is near, nobody asks for routes; a page in place of an answer and a refusal are failures', async () => {
  const refusal = {status: 'OVER_QUERY_LIMIT', results: []}
  const {maps, asked} = services({'/placesNearby': [{status: 'ZERO_RESULTS', results: []}, webPage, refusal]})
  expect(await maps.getNearbyPlaces({...home, type: 'park'})).toMatchObject({isSuccessful: true, data: {results: []}})
  for (const _ of [webPage, refusal]) expect(await maps.getNearbyPlaces({...home, type: 'park'})).toMatchObject({isSuccessful: false})
  expect(asked.map(([path]) => path)).toEqual(['/placesNearby', '/placesNearby', '/placesNearby'])
})

test('suggestions leave out places that can’t be looked up, and fail when none can', async () => {
  const predictions = ['a', 'b'].map(place_id => ({
    place_id,
    description: `${place_id}, Singapore`,
    structured_formatting: {main_text: 'A'},
  }))
  const details = {result: {...place('b'), formatted_address: '1 Road'}}
  // The first search uses up the failure for a and the details for b; the second gets the last
  // failure for both.
  const {maps} = services({'/v2/placesAutoComplete': [{predictions}], '/place': [new Error('down'), details, new Error('down')]})
  const found = await maps.getAutoCompletePlacesWithDetails('a')
  expect(found.data).toEqual([expect.objectContaining({id: 'b', name: 'b, Singapore', shortName: 'A', address: '1 Road'})])
  expect(await maps.getAutoCompletePlacesWithDetails('a')).toMatchObject({isSuccessful: false})
})

test('a way without trains is none by train, and no way at all a failure', async () => {
  const line = {name: 'East', color: 'green', text_color: 'white'}
  const leg = (steps: object[]) => ({routes: [{legs: [{duration: {value: 900}, distance: {value: 4000}, steps}]}]})
  // In turn: a route with a train, one with no transit step, and no route.
  const {maps} = services({'/directions': [leg([{}, {transit_details: {line}}]), leg([{}]), {routes: []}]})
  const ask = () => maps.fetchDirections(home, home)
  expect((await ask()).data).toMatchObject({train: {travelTime: 900, travelDistance: 4000, badges: [{name: 'East'}]}})
  expect(await ask()).toMatchObject({isSuccessful: true, data: {}})
  expect(await ask()).toMatchObject({isSuccessful: false})
})

// One report per call is expected, in the order of the calls, each with exactly these extras: a
// coordinate or the keyword slipping in would fail the comparison.
test('reports tell which call was refused, and never where the user is', async () => {
  const report = jest.spyOn(crashReporter, 'capture').mockReturnValue('')
  const refused = [new Error('refused')]
  const paths = ['/placesNearby', '/v2/placesAutoComplete', '/place', '/v1/route/table', '/directions', '/reverseGeocode']
  const {maps} = services(Object.fromEntries(paths.map(path => [path, refused])))
  await maps.getNearbyPlaces({...home, type: 'park'})
  await maps.getAutoCompletePlacesWithDetails('raffles')
  await maps.fetchPlaceDetails('p1')
  await maps.getRouteTableProfile(home, [home])
  await maps.fetchDirections(home, home)
  await maps.geocodeCoordinate(home)
  expect(report.mock.calls.map(([, scope]) => scope?.extras)).toEqual([
    {type: 'park', radius: 1000},
    {path: '/v2/placesAutoComplete'},
    {id: 'p1'},
    {profile: ['foot']},
    {path: '/directions'},
    {path: '/reverseGeocode'},
  ])
})

test('without an address people are told the coordinates', async () => {
  jest.spyOn(geolocation, 'currentPosition').mockResolvedValue(home)
  // One answer for each of the three calls below: a failure leaves the coordinates as address, a
  // place without a country counts as inside, and an empty list as outside.
  const {maps} = services({'/reverseGeocode': [new Error('down'), {results: [{formatted_address: 'Here'}]}, {results: []}]})
  expect((await maps.getCurrentLocation()).data).toEqual({...home, address: '1.284067, 103.851459'})
  expect((await maps.getCurrentLocation()).data).toMatchObject({address: 'Here', isOutside: false})
  expect((await maps.getCurrentLocation()).data).toMatchObject({isOutside: true})
})
