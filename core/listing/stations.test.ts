/*
 * Checks the choice of the nearest station and the merging of entries into one station with all
 * its lines.
 */
import type {Station} from './ListingFacts'
import {nearestStation, stationsWithLines} from './stations'
import {stopsOf} from './stopsOf'

const station = (stationId: string, walkingDistanceKm: number): Station => ({id: stationId, stationId, walkingDistanceKm})

test.each<[string, Station[], string | undefined]>([
  ['one in service, though one is being built nearby', [station('JE2', 0.3), station('EW24', 0.8), station('EW23', 0.8)], 'EW24'],
  [
    'the nearest of those being built, where there is no other',
    [station('JE2', 0.6), station('DT37/TE31', 0.3), station('EW24', 2.1)],
    'DT37/TE31',
  ],
  ['none beyond a walk', [station('EW24', 2.1)], undefined],
])('the nearest station: %s', (_, stations, expected) => {
  expect(nearestStation(stations, 'sg')?.stationId).toBe(expected)
})

test('stations within a walk come once, each with all its lines, and are not taken for others whose names contain theirs', () => {
  // The first entry lies exactly on the 2 km limit and must be kept; the second repeats its stop,
  // and 2.1 is too far.
  const near = [station('sg-bishan-station', 2), station('sg-bishan-station', 1), station('bishan', 1), station('sg-khatib-station', 2.1)]
  const lines = [
    {name: 'NS17', color: '#D42E12'},
    {name: 'CC15', color: expect.stringMatching(/^#/)},
  ]
  // The first entry wins over the nearer repeat, as order decides, not distance.
  expect(stationsWithLines(near, stopsOf('sg'))).toEqual([{...near[0], associatedMrtLines: 'NS17/CC15', lines}])
  // Another market's stops do not know these ids.
  expect(stationsWithLines(near, stopsOf('my'))).toEqual([])
})
