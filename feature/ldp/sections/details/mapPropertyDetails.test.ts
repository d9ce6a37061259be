/*
 * Checks the wording and the order of the detail rows by sending small service answers through
 * factsOf and mapPropertyDetails, so the facts are derived the same way in each case. The clock is
 * fixed before every test, because rows on tenants and availability depend on the present moment.
 * Most wording sits in one table of cases; a developer's project and a rented room have tests of
 * their own.
 */
import type {BuildProfile} from '@/core/config/BuildProfile'
import {factsOf, readTexts, type Answer} from '../testing/listingOf'
import {mapPropertyDetails} from './mapPropertyDetails'

/**
 * Eleven in the morning UTC is evening of the same day in Southeast Asia, so the expected dates
 * read 10 March there too.
 */
const NOW = Date.parse('2026-03-10T11:00:00Z')
/**
 * Timestamps in the answers are in seconds, while Date works in milliseconds.
 */
const seconds = NOW / 1000
const DAY = 86_400

// The texts have to be read before the first case, since the expectations are finished sentences
// and not text keys.
beforeAll(() => readTexts())
beforeEach(() => jest.useFakeTimers({now: NOW}))

/**
 * '4A' lies one level down, so finding it takes a search through the children.
 */
const flats = [
  {code: 'ALL', children: [{code: '4A', description: '4-room'}]},
  {code: 'EA', description: 'Executive'},
]

/**
 * The row with the listing's ID comes with every answer, so it is filtered out here and each case
 * names only what its own answer adds.
 */
const rows = (answer: Answer, buildProfile: BuildProfile = 'sg') =>
  mapPropertyDetails({listing: factsOf(answer, buildProfile), buildProfile, hdbReferenceData: flats})
    .map(({description}) => description)
    .filter(text => text !== 'Listing ID 7')

const sale = {code: 'SALE', text: 'For Sale'}
const rent = {code: 'RENT', text: 'For Rent'}
const flat = {property: {type: {code: 'H'}, subType: {code: 'HDB', text: 'HDB'}}}

/** Gives each area a size, and a price with the same number. */
function areas({floor, land}: {floor: number; land?: number}): Answer {
  // A missing or zero size becomes an empty list, as if the service had sent none. The formatted
  // text has no thousands separator, yet '3,007 sqft' is expected, so the size must be worded from
  // the value.
  const size = (value?: number) => ({size: value ? [{uom: 'sqft', value, formatted: `${value} sqft`}] : []})
  const price = (min?: number) => (min ? [{uom: 'sqft', min, text: `S$ ${min} psf`}] : [])
  return {unitDetails: {dimensions: {floor: size(floor), land: size(land)}}, price: {perArea: {floor: price(floor), land: price(land)}}}
}

// Each case is a name, a market, an answer and all the rows expected from it. The two tenancy
// cases pin the boundary: one second before now is past, while this very second still counts as
// tenanted.
test.each<[string, BuildProfile, Answer, string[]]>([
  ['a flat by its kind', 'sg', {listingType: rent, project: flat, unitDetails: {hdbType: {code: '4A'}}}, ['4-room HDB for rent']],
  ['a flat of an unknown kind', 'sg', {listingType: rent, project: flat, unitDetails: {hdbType: {code: '9Z'}}}, ['HDB for rent']],
  ['nothing of tenants in Thailand', 'th', {listingType: sale}, ['for sale']],
  [
    'nothing of tenants before the home is built',
    'sg',
    {listingType: sale, project: {completionYear: 2029}},
    ['for sale', 'Ready in 2029'],
  ],
  [
    'tenants of the past',
    'sg',
    {listingType: sale, unitDetails: {tenancy: {tenantedUntilDate: {timestamp: seconds - 1}}}},
    ['for sale', 'Not tenanted'],
  ],
  [
    'tenants up to this moment',
    'sg',
    {listingType: sale, unitDetails: {tenancy: {tenantedUntilDate: {timestamp: seconds}}}},
    ['for sale', 'Tenanted until 10 Mar 2026'],
  ],
  [
    'when a rental is free',
    'sg',
    {listingType: rent, dates: {available: {timestamp: seconds + DAY}}},
    ['for rent', 'Available from 11 Mar 2026'],
  ],
  ['a rental that is free', 'sg', {listingType: rent, dates: {available: {timestamp: seconds - DAY}}}, ['for rent', 'Ready to move in']],
  ['month and year of completion', 'sg', {project: {completionMonth: 5, completionYear: 2010}}, ['Built in May 2010']],
  [
    'no month for a project',
    'sg',
    {
      listingType: {subTypeCode: 'PROJ'},
      unitTypes: [{statusCode: 'ACT'}],
      project: {completionMonth: 5, completionYear: 2029},
    },
    ['Ready in 2029'],
  ],
  ['its tenure in words', 'sg', {project: {tenure: {code: 'L99', text: '99-YEAR LEASEHOLD'}}}, ['99-year leasehold']],
  ['a penthouse', 'sg', {unitDetails: {floorLevel: {code: 'PENT', description: 'PENTHOUSE'}}}, ['Penthouse']],
  ['a level', 'sg', {unitDetails: {floorLevel: {code: 'HIGH', description: 'HIGH'}}}, ['High floor']],
  ['the floor in Thailand', 'th', {location: {address: {floor: '08', maskUnit: true}}}, ['Floor 8']],
  ['the unit', 'sg', {location: {address: {block: '289H', floor: '05', unit: '119'}}}, ['Blk 289H #05-119']],
  ['a hidden unit', 'sg', {location: {address: {block: '12', unit: '34', maskUnit: true}}}, []],
  ['power and phases', 'sg', {unitDetails: {electricity: {supply: 60, phase: {code: '3'}}}}, ['60 watt (3-phase) power supply']],
  ['phases alone', 'sg', {unitDetails: {electricity: {phase: {code: '1'}}}}, ['1-phase power supply']],
  ['what nobody has said of a Bumi lot', 'my', {unitDetails: {isBumiLot: null}}, ['Bumi lot not specified']],
  ['no Bumi lots in Singapore', 'sg', {unitDetails: {isBumiLot: true}}, []],
  ['the size of a flat', 'sg', {...areas({floor: 990})}, ['990 sqft floor area', 'S$ 990 psf']],
  [
    'a house from its land',
    'sg',
    {...areas({floor: 3007, land: 3582}), project: {property: {type: {code: 'L'}}}},
    ['3,007 sqft floor area', '3,582 sqft land', 'S$ 3007 psf floor area', 'S$ 3582 psf land'],
  ],
  ['office air', 'sg', {unitDetails: {centralAircon: false}}, ['Without central air-conditioning']],
])('tells %s', (_, buildProfile, answer, expected) => {
  // Compares whole arrays, so an extra row or a changed order fails as well as a wrong word.
  expect(rows(answer, buildProfile)).toEqual(expected)
})

// Two types of 480 and 710 sqft are offered and the second is chosen, so the rows must say '710 -
// 760 sqft' and leave the first type aside.
test('a developer’s project is as large as the type of home that was chosen', () => {
  const types = [480, 710].map(size => ({
    statusCode: 'ACT',
    dimensions: {floor: [{min: {formatted: `${size} sqft`}, max: {formatted: `${size + 50} sqft`}}]},
    minPricePerArea: [{text: `S$ ${size} psf`}],
  }))
  const listing = factsOf({listingType: {subTypeCode: 'PROJ'}, unitTypes: types}, 'sg')
  const details = mapPropertyDetails({listing, buildProfile: 'sg', hdbReferenceData: [], unitType: listing.unitTypes![1]})
  // This test doesn't go through `rows`, so the ID row is still present and only the two rows of
  // interest are required.
  expect(details.map(({description}) => description)).toEqual(expect.arrayContaining(['710 - 760 sqft floor area', 'S$ 710 psf']))
})

test('who rents a room reads first how people live there', () => {
  // The rental type is what makes this a room. Furnishing is included to show that the facts of
  // any home follow after those of the room.
  const unitDetails = {
    rentalType: {code: 'ROOM'},
    roomType: {code: 'COM'},
    ownerStays: false,
    cookingType: {code: 'LIGHT'},
    centralAircon: true,
    utilitiesIncluded: true,
    visitorsAllowed: false,
    furnishing: {description: 'FULLY FURNISHED'},
  }
  expect(rows({listingType: rent, unitDetails})).toEqual([
    'for rent',
    'Common room',
    'No owner staying',
    'Light cooking only',
    'Air-conditioned room',
    'Utilities included',
    'No visitors',
    'Fully furnished',
  ])
  // For a whole home the same answer would give this sentence; for a room the row has to vanish
  // instead.
  expect(rows({listingType: rent, unitDetails: {...unitDetails, centralAircon: false}})).not.toContain('Without central air-conditioning')
})
