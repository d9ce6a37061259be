import {directionsLink, getDefaultTravelMode} from './directions'
import {distanceText} from './distanceText'
import {formatTravelTime} from './formatTravelTime'
import {getApproximateLocation, shownPoint} from './getApproximateLocation'
import {getWalkingDistanceAndTime} from './getWalkingDistanceAndTime'

test('the walk is estimated from the straight line', () => {
  expect(getWalkingDistanceAndTime(1.284067, 103.851459, 1.303841, 103.8308637)).toEqual([3809, 51])
  expect(getWalkingDistanceAndTime(1.3, 103.8, 1.3, 103.8)).toEqual([0, 0])
})

test('a hidden home is shown beside its place', () => {
  const home = {latitude: 1.3, longitude: 103.8}
  expect(getApproximateLocation({lat: 1.3, lng: 103.8})).toEqual({latitude: 1.302202, longitude: 103.801848})
  expect([shownPoint(home, true), shownPoint(home, false)]).toEqual([{latitude: 1.302202, longitude: 103.801848}, home])
})

test.each([
  // metres, callout, nearby place, the older layer's, saved place
  [999, '999 m', '999 m', '999 m', '999 m'],
  [999.6, '1000 m', '1000 m', '1000 m', '1000 m'],
  [1000, '1.00 km', '1 km', '1.0 km', '1000 m'],
  [1050, '1.05 km', '1.1 km', '1.1 km', '1.1 km'],
  [1250, '1.25 km', '1.3 km', '1.3 km', '1.3 km'],
  [2000, '2.00 km', '2 km', '2.0 km', '2.0 km'],
])('%d m reads as each list writes it', (metres, ...texts) => {
  const read = (style: Parameters<typeof distanceText>[1]) => {
    const [key, {value}] = distanceText(metres, style)
    return `${value} ${key.split('_').at(-1)}`
  }
  expect([read('callout'), read('nearbyPlace'), read('olderNearbyPlace'), read('savedPlace')]).toEqual(texts)
})

test.each([
  [1500, '25 minute'],
  [3599, '60 minute'],
  [3600, '1 hour'],
  [5400, '1 hour 30 minute'],
  [7180, '2 hour'],
  [7200, '2 hour'],
])('%d seconds read as %s', (seconds, text) => {
  const translate = (key: string, {count}: {count: number}) => `${count} ${key.split('_')[0]}`
  expect(formatTravelTime(seconds, translate)).toBe(text)
  expect(formatTravelTime(seconds, translate, 'modular')).toBe(text)
})

test.each([
  [undefined, 'sg', 'foot'],
  [1000, 'my', 'foot'],
  [1001, 'sg', 'train'],
  [1001, 'my', 'car'],
  [1001, 'th', 'car'],
] as const)('a place %d m away in "%s" is reached by %s', (metres, country, mode) => {
  expect(getDefaultTravelMode(metres, country)).toBe(mode)
})

test('an address arrives whole in the directions', () => {
  const address = '10 ถนน Rama 3, #05-01 Toys & Co + 50%?'
  const link = directionsLink({origin: {latitude: 1.3, longitude: 103.8}, destination: address, travelMode: 'train'})
  expect(link).toContain(
    '/maps/dir/?api=1&origin=1.3,103.8&destination=10+%E0%B8%96%E0%B8%99%E0%B8%99+Rama+3%2C+%2305-01+Toys+%26+Co+%2B+50%25%3F&travelmode=transit',
  )
  expect(new URL(link).searchParams.get('destination')).toBe(address)
  expect(directionsLink({origin: {latitude: 1, longitude: 2}, destination: {latitude: 3, longitude: 4}, travelMode: 'foot'})).toMatch(
    /origin=1,2&destination=3,4&travelmode=walking$/,
  )
})
