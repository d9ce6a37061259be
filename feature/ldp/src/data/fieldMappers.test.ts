import type {BuildProfile} from '@/core/config/BuildProfile'
import {getAffordabilityIsAvailable, mapAmenities, mapAreaDimension, mapLocationLevels} from './fieldMappers'
import type {AnswerStation} from './ListingAnswer'
import {mapMrtLines} from './mapMrtLines'

test.each<[BuildProfile, object, boolean]>([
  ['my', {priceMin: 500_000}, true],
  ['sg', {priceMin: '500000'}, true],
  ['th', {priceMin: 500_000}, false],
  ['kvt', {priceMin: 500_000}, false],
  ['sg', {priceMin: '0'}, false],
  ['sg', {priceMin: 'on request'}, false],
  ['sg', {priceMin: 500_000, isRent: true}, false],
  ['sg', {priceMin: 500_000, isAuction: true}, false],
  ['sg', {priceMin: 500_000, isCommercial: true}, false],
])('%s: whether one can afford %p is answered: %s', (profile, offer, isAvailable) => {
  expect(getAffordabilityIsAvailable(offer, profile)).toBe(isAvailable)
})

test('features that have a code are listed by name, in one way of writing', () => {
  const features = [
    {code: 'POOL', description: 'POOL VIEW'},
    {code: '', description: 'Nameless'},
    {code: 'BALC', description: 'balcony'},
  ]
  expect(mapAmenities(features, false)).toEqual([
    {code: 'BALC', description: 'Balcony'},
    {code: 'POOL', description: 'Pool view'},
  ])
  expect(mapAmenities(features, true)).toEqual([])
})

test('a size finds the price per its own unit', () => {
  const sizes = [{uom: 'sqft', formatted: '900 sqft', value: 900}, {uom: 'sqm', value: {value: 84}}, {value: 1}]
  expect(mapAreaDimension(sizes, [{uom: 'sqft', min: 1200, text: 'S$ 1,200 psf'}])).toEqual({
    sqft: {area: 900, prettyArea: '900 sqft', pricePerArea: 1200, prettyPricePerArea: 'S$ 1,200 psf'},
    sqm: {area: 84},
  })
  expect([mapAreaDimension(sizes), mapAreaDimension([], [])]).toEqual([undefined, undefined])
})

test.each<[BuildProfile, string, string, string | undefined]>([
  ['sg', '200 value', '500 value', undefined],
  ['my', '300 value', '600 value', '700 value'],
  ['th', '300 value', '500 value', '600 value'],
])('%s knows region, district and area by levels of its own', (profile, regionText, districtText, areaText) => {
  const levels = ['100', '200', '300', '500', '600', '700'].map(level => ({level, id: level, value: `${level} value`}))
  expect(mapLocationLevels(levels, profile)).toMatchObject({regionText, districtText, areaText})
})

test('stations within a walk come once, each with all its lines, and are not taken for others whose names contain theirs', () => {
  const station = (id: string, walkingDistanceKm: number) => ({id, walkingDistanceKm, distanceKm: '1.7'}) as AnswerStation
  const near = [station('sg-bishan-station', 2), station('sg-bishan-station', 1), station('bishan', 1), station('sg-khatib-station', 2.1)]
  expect(mapMrtLines(near, 'sg')).toEqual([
    {
      ...near[0],
      distanceKm: 1,
      associatedMrtLines: 'NS17/CC15',
      lines: [
        {name: 'NS17', color: '#D42E12'},
        {name: 'CC15', color: expect.stringMatching(/^#/)},
      ],
    },
  ])
  expect([mapMrtLines(near, 'my'), mapMrtLines(undefined, 'sg')]).toEqual([[], undefined])
})
