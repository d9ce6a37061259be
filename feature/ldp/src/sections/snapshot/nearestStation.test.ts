import type {NearbyStation} from '@/core/storage/app/tables/ListingEntity'
import {readTexts} from '../testing/listingOf'
import {nearestStation, stationText} from './nearestStation'

const station = (stationId: string, walkingDistanceKm: number): NearbyStation => ({
  id: stationId,
  stationId,
  name: stationId,
  walkingDistanceKm,
  point: {lat: 0, lon: 0},
})

test.each<[string, NearbyStation[], string | undefined]>([
  ['one in service, though one is being built nearby', [station('JE2', 0.3), station('EW24', 0.8), station('EW23', 0.9)], 'EW24'],
  [
    'the nearest of those being built, where there is no other',
    [station('JE2', 0.6), station('DT37/TE31', 0.3), station('EW24', 2.1)],
    'DT37/TE31',
  ],
  ['none beyond a walk', [station('EW24', 2.1)], undefined],
])('%s', (_, stations, expected) => {
  expect(nearestStation(stations, 'sg')?.stationId).toBe(expected)
})

test.each([
  [0.95, 11.5, '12 min (950 m) walk to EW24'],
  [1, 12, '12 min (1 km) walk to EW24'],
  [0.0004, 0.4, '1 min (1 m) walk to EW24'],
])('%s km and %s minutes read "%s"', async (km, walkingDurationMins, text) => {
  await readTexts()
  expect(stationText({...station('EW24', km), walkingDurationMins})).toBe(text)
})
