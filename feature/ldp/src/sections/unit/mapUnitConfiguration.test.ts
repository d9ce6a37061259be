import type {BuildProfile} from '@/core/config/BuildProfile'
import {listingOf, readTexts, type Answer} from '../testing/listingOf'
import {mapUnitConfiguration} from './mapUnitConfiguration'

beforeAll(() => readTexts())

const rent = {code: 'RENT'}
const rooms = (value: number, text: string, extra?: number) => ({
  bedrooms: {value, text},
  bathrooms: {value: 2},
  extrarooms: extra ? {value: extra} : null,
})
const area = (uom: string, value: number, perArea: string) => ({
  size: {size: [{uom, value, formatted: `${value} ${uom}`}]},
  price: [{uom, min: 1, text: perArea}],
})
const [floor, land] = [area('sqft', 1184, 'S$ 1,734 psf'), area('sqft', 4600, 'S$ 446 psf')]
const house = {
  unitDetails: {configuration: rooms(3, '3 Bedrooms'), dimensions: {floor: floor.size, land: land.size}},
  price: {perArea: {floor: floor.price, land: land.price}},
}
const [thai, metres] = [area('thai', 28, '฿134,000 / sqm'), area('sqm', 28, '฿134,000 / sqm')]

test.each<[string, BuildProfile, Answer, string[]]>([
  ['a flat', 'sg', {...house, price: {perArea: {floor: floor.price}}}, ['3|Beds', '2|Baths', '1,184|sqft', 'S$ 1,734|psf']],
  ['a house by its land', 'sg', {...house, project: {property: {type: {code: 'L'}}}}, ['3|Beds', '2|Baths', '4,600|sqft', 'S$ 446|psf']],
  ['an extra room', 'sg', {unitDetails: {configuration: rooms(3, '3 Bedrooms', 1)}}, ['3 + 1|Beds', '2|Baths']],
  ['a studio', 'sg', {unitDetails: {configuration: rooms(0, 'Studio')}}, ['Studio', '2|Baths']],
  [
    'a Thai home in its own units',
    'th',
    {
      unitDetails: {dimensions: {floor: {size: [...thai.size.size, ...metres.size.size]}}},
      price: {perArea: {floor: [...thai.price, ...metres.price]}},
    },
    ['28|sqm', '฿134,000|/ sqm'],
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
    ['Common|room', 'Max. 2|(male)', '1,184|sqft'],
  ],
  [
    'a room of no kind, for whoever comes',
    'sg',
    {listingType: rent, unitDetails: {configuration: rooms(-1, 'Room Rental'), rentalType: {code: 'ROOM'}, maxTenants: 2}},
    ['Room'],
  ],
  [
    'a project by its smallest homes',
    'sg',
    {
      listingType: {subTypeCode: 'PROJ'},
      unitTypes: [{statusCode: 'ACT', configuration: rooms(1, '1 Bedroom')}],
      unitDetails: {configuration: rooms(4, '4 Bedrooms')},
    },
    ['1|Bed', '2|Baths'],
  ],
  ['nothing where nothing is known', 'sg', {}, []],
])('shows %s', (_, buildProfile, answer, captions) => {
  const items = mapUnitConfiguration({listing: listingOf(answer, buildProfile), buildProfile})
  expect(items.map(({description}) => description.replace('\n', '|'))).toEqual(captions)
})
