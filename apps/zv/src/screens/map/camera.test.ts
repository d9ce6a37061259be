/*
 * Checks the camera arithmetic and the choice of readable labels as pure functions, without
 * drawing a map.
 */
import {boundsOf, cameraAround, cameraOf, zoomInto} from './camera'
import {fitLabels} from './markers/fitLabels'

const size = {width: 390, height: 714}
const bishan = {northEast: {latitude: 1.39, longitude: 103.86}, southWest: {latitude: 1.34, longitude: 103.82}}

test('the camera has all homes in sight, and room for the pins at the edge', () => {
  const camera = cameraAround(bishan, size)
  const sight = boundsOf(camera, size)
  expect(sight.northEast.latitude).toBeGreaterThan(bishan.northEast.latitude)
  expect(sight.southWest.longitude).toBeLessThan(bishan.southWest.longitude)
  expect(camera.zoom).toBeGreaterThan(12)
  // `cameraOf` works out the zoom from the width alone, so the latitude span can be 0 here.
  const region = {...camera.center, latitudeDelta: 0, longitudeDelta: sight.northEast.longitude - sight.southWest.longitude}
  expect(cameraOf(region, size).zoom).toBeCloseTo(camera.zoom)
})

test('a single home is seen with the streets around it', () => {
  const {northEast} = bishan
  // Both corners are the same, so the division by a span of 0 gives an infinite zoom, which is
  // capped at 17 - 1 = 16.
  const {center, zoom} = cameraAround({northEast, southWest: northEast}, size)
  expect(center.longitude).toBeCloseTo(103.86)
  expect(zoom).toBe(16)
})

test.each([
  ['sg', 11, 14],
  ['sg', 12.6, 15],
  ['sg', 16, 17],
  ['my', 8, 10],
] as const)('%s: a pressed cluster leads from zoom %d to %d', (country, from, to) => {
  expect(zoomInto(from, country)).toBe(to)
})

test('a price that would cover another one gives way, until the map is closer', () => {
  const at = (longitude: number) => ({latitude: 1.35, longitude, text: 'S$1.2M', isCount: false})
  const pins = [at(103.85), at(103.852), at(103.86)]
  // At zoom 14, 0.002 degrees are about 23 points, less than the 73 that each label takes, so the
  // second gives way. At zoom 17 they are about 186.
  expect(fitLabels(pins, 14)).toEqual([true, false, true])
  expect(fitLabels(pins, 17)).toEqual([true, true, true])
})
