/*
 * Checks the wording, order and ids that the unit mappers produce from service answers. Answers
 * pass through factsOf first, so the reading of an answer is tested along with the mapping. Small
 * builders make the repeated parts, and the cases combine or override them.
 */
import type {BuildProfile} from '@/core/config/BuildProfile'
import {factsOf, readTexts, type Answer} from '../testing/listingOf'
import {mapUnitConfiguration, mapUnitTypes} from './mapUnitConfiguration'

// The expected captions are English sentences, so the texts must be loaded before the first case
// runs.
beforeAll(() => readTexts())

const rent = {code: 'RENT'}
/**
 * Bathrooms are fixed at 2, which is why '2 baths' turns up in so many cases. The cases use 0
 * bedrooms for a studio and -1 for a room rental.
 */
const rooms = (value: number, text: string, extra?: number) => ({
  bedrooms: {value, text},
  bathrooms: {value: 2},
  extrarooms: extra ? {value: extra} : null,
})
/**
 * The formatted size has no separator, '1184 sqft', while the captions expect '1,184 sqft', so the
 * mapping cannot simply pass it on.
 */
const area = (uom: string, value: number, perArea: string) => ({
  size: {size: [{uom, value, formatted: `${value} ${uom}`}]},
  price: [{uom, min: 1, text: perArea}],
})
const [floor, land] = [area('sqft', 1184, 'S$ 1,734 psf'), area('sqft', 4600, 'S$ 446 psf')]
/**
 * Has floor and land for both size and price. The spread in the flat's case is shallow, so its
 * price replaces this one whole and leaves no land price.
 */
const house = {
  unitDetails: {configuration: rooms(3, '3 Bedrooms'), dimensions: {floor: floor.size, land: land.size}},
  price: {perArea: {floor: floor.price, land: land.price}},
}
/**
 * Same number, different unit. The Thai case puts the 'thai' entry first and still expects '28
 * sqm', which shows that the unit decides and not the order.
 */
const [thai, metres] = [area('thai', 28, '฿134,000 / sqm'), area('sqm', 28, '฿134,000 / sqm')]

test.each<[string, BuildProfile, Answer, string[]]>([
  ['a flat', 'sg', {...house, price: {perArea: {floor: floor.price}}}, ['3 beds', '2 baths', '1,184 sqft', 'S$ 1,734 psf']],
  [
    'a house from its land',
    'sg',
    {...house, project: {property: {type: {code: 'L'}}}},
    ['3 beds', '2 baths', '1,184 sqft floor area', '4,600 sqft land', 'S$ 446 psf land'],
  ],
  [
    'Thai land, which counts in several units',
    'th',
    {unitDetails: {dimensions: {land: {size: [{uom: 'thai', value: 420, formatted: '1 rai 20 sq wah'}]}}}, price: {perArea: {land: []}}},
    ['1 rai 20 sq wah land'],
  ],
  ['an extra room', 'sg', {unitDetails: {configuration: rooms(3, '3 Bedrooms', 1)}}, ['3 + 1 beds', '2 baths']],
  ['a studio', 'sg', {unitDetails: {configuration: rooms(0, 'Studio')}}, ['Studio', '2 baths']],
  [
    'a Thai home in its own units',
    'th',
    {
      unitDetails: {dimensions: {floor: {size: [...thai.size.size, ...metres.size.size]}}},
      price: {perArea: {floor: [...thai.price, ...metres.price]}},
    },
    ['28 sqm', '฿134,000 / sqm'],
  ],
  [
    'a room and who may live there',
    'sg',
    {
      listingType: rent,
      unitDetails: {
        configuration: rooms(-1, 'Room Rental'),
        dimensions: {floor: floor.size},
        rentalType: {code: 'ROOM'},
        roomType: {code: 'COM'},
        maxTenants: 2,
        tenantGender: 'MALE',
      },
      price: {perArea: {floor: floor.price}},
    },
    ['Common room', 'Up to 2 male tenants', '1,184 sqft'],
  ],
  [
    'a room of no kind, for whoever comes',
    'sg',
    {listingType: rent, unitDetails: {configuration: rooms(-1, 'Room Rental'), rentalType: {code: 'ROOM'}, maxTenants: 2}},
    ['Room', 'Up to 2 tenants'],
  ],
  ['nothing where nothing is known', 'sg', {}, []],
])('shows %s', (_, buildProfile, answer, captions) => {
  // Comparing whole arrays also fixes the order of the facts and that absent ones leave no gap.
  const items = mapUnitConfiguration({listing: factsOf(answer, buildProfile), buildProfile})
  expect(items.map(({description}) => description)).toEqual(captions)
})

// The ids are written out instead of imported, so renaming a constant's value fails here. A plot
// without floor area must give its land the id that a house uses for its floor.
test.each([
  ['a house', house, ['listingSqftSize', 'listingLandSize']],
  ['a plot', {unitDetails: {dimensions: {land: land.size}}, price: {perArea: {land: land.price}}}, ['listingSqftSize']],
])('the outside UI suite finds the size of %s', (_, answer, ids) => {
  const listing = factsOf({...answer, project: {property: {type: {code: 'L'}}}})
  expect(mapUnitConfiguration({listing, buildProfile: 'sg'}).flatMap(({id}) => (id.endsWith('Size') ? id : []))).toEqual(ids)
})

// The two types differ where the mapping branches: START against RANGE for the least price, and a
// property type against none for the name. Equal units are merged, so '480 sqft' and '540 sqft'
// become '480 - 540 sqft'.
test('a project lists its types of home', () => {
  const unitTypes = [1, 2].map(bedrooms => ({
    id: bedrooms,
    statusCode: 'ACT',
    name: `A${bedrooms}`,
    property: bedrooms === 1 ? {type: {text: 'Condominium'}} : undefined,
    configuration: rooms(bedrooms, ''),
    dimensions: {floor: [{min: {formatted: '480 sqft'}, max: {formatted: '540 sqft'}}]},
    priceType: {code: bedrooms === 1 ? 'START' : 'RANGE'},
    minPrice: {text: `S$ ${bedrooms}`},
    minPricePerArea: [{text: 'S$ 9 psf'}],
  }))
  expect(mapUnitTypes(factsOf({unitTypes}))).toEqual([
    {
      id: 1,
      facts: '1 bed · 2 baths · 480 - 540 sqft',
      price: 'S$ 1',
      isLeastPrice: true,
      pricePerArea: 'S$ 9 psf',
      name: 'A1 · Condominium',
    },
    {id: 2, facts: '2 beds · 2 baths · 480 - 540 sqft', price: 'S$ 2', isLeastPrice: false, pricePerArea: 'S$ 9 psf', name: 'A2'},
  ])
})
