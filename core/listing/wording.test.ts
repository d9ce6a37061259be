import type {ListingFacts} from './ListingFacts'
import {readShortListing} from './readShortListing'
import texts from './texts/en-SG.json'
import {
  auctionText,
  availabilityText,
  completionText,
  headingOf,
  pricePerAreaText,
  sizeText,
  tenantsText,
  walkText,
  type Say,
} from './wording'

const NOW = Date.parse('2026-03-10T11:00:00Z')
/** Already the next day in Singapore, and still the same one in Europe. */
const LATE = Date.parse('2026-03-14T17:00:00Z') / 1000

const t: Say = (key, params = {}) => {
  const text = {...texts, max_pax_tenants: texts.max_pax_tenants_other}[key]
  return text.replace(/{{(\w+)}}/g, (_, name: string) => String(params[name]))
}
const home = (facts: Partial<ListingFacts>): ListingFacts => ({id: 1, ...facts})

beforeEach(() => void jest.useFakeTimers({now: NOW}))

test('card and page write the same day, by the market’s clock', () => {
  expect((['card', 'page'] as const).map(place => availabilityText({availability: LATE}, t, place))).toEqual([
    'Available from 15 Mar',
    'Available from 15 Mar 2026',
  ])
  expect(auctionText({auctionTimestamp: LATE}, t)).toBe('Auction on Sun 15 Mar')
  expect(auctionText(readShortListing({id: 1, lcv3Fields: {auctionDate: {date: '14 Mar 2026'}}}), t)).toBe('Auction on 14 Mar 2026')
  expect([availabilityText({availability: 1}, t, 'card'), availabilityText({availability: null}, t, 'card')]).toEqual([
    'Ready to move in',
    undefined,
  ])
})

test.each<[Partial<ListingFacts>, string | undefined, string | undefined]>([
  [{propertyTopYear: 2010, propertyTopMonth: 5}, 'Built in 2010', 'Built in May 2010'],
  [{propertyTopYear: 2026, propertyTopMonth: 2}, 'Built in 2026', 'Built in Feb 2026'],
  [{propertyTopYear: 2026, propertyTopMonth: 4}, 'Ready in 2026', 'Ready in Apr 2026'],
  [{propertyTopYear: 2029, propertyTopMonth: 4, isDeveloperProject: true}, 'Ready in 2029', 'Ready in 2029'],
  [{propertyTopMonth: 4}, undefined, undefined],
])('completion of %j', (facts, onCard, onPage) => {
  expect([completionText(home(facts), t, 'card'), completionText(home(facts), t, 'page')]).toEqual([onCard, onPage])
})

test.each<[Partial<ListingFacts>, string, string | undefined]>([
  [{localizedTitle: 'The Reef', fullAddress: '8 Reef Road', districtText: 'Harbourfront'}, 'The Reef', '8 Reef Road'],
  [{localizedTitle: 'Reef', fullAddress: '8 Reef Road'}, 'Reef', '8 Reef Road'],
  [{localizedTitle: 'Reef Road', fullAddress: '8 Reef Road', districtText: 'Harbourfront'}, '8 Reef Road', 'Harbourfront'],
  [{localizedTitle: 'Jalan Reef', fullAddress: '8 Jalan Reef, Bangsar, Kuala Lumpur'}, '8 Jalan Reef', 'Bangsar, Kuala Lumpur'],
  [{localizedTitle: 'Reef &amp; Co'}, 'Reef & Co', ''],
])('a home is not called by its address twice: %j', (facts, title, address) => {
  expect(headingOf(facts)).toEqual({title, address})
})

const size = (prettyArea: string, prettyPricePerArea?: string) => ({prettyArea, prettyPricePerArea})

test.each<[string, 'sg' | 'th', Partial<ListingFacts>, string, string | undefined]>([
  ['a flat', 'sg', {floorArea: {sqft: size('1200 sqft', 'S$ 900 psf')}}, '1,200 sqft', 'S$ 900 psf'],
  [
    'a flat with a garden',
    'sg',
    {floorArea: {sqft: size('900 sqft')}, landArea: {sqft: size('50 sqft', 'S$ 9 psf')}},
    '900 sqft',
    undefined,
  ],
  [
    'a house',
    'sg',
    {isLanded: true, floorArea: {sqft: size('3000 sqft', 'S$ 1 psf')}, landArea: {sqft: size('5,000 sqft', 'S$ 2 psf')}},
    '3,000 sqft floor area, 5,000 sqft land',
    'S$ 2 psf land',
  ],
  ['Thai land', 'th', {landArea: {sqm: size('1680 sqm'), thai: size('1 rai 20 sq wah')}}, '1 rai 20 sq wah land', undefined],
  ['nothing known', 'sg', {}, '', undefined],
])('size and price per area of %s', (_, market, facts, area, price) => {
  expect([sizeText(facts, t, market), pricePerAreaText(facts, t, market)]).toEqual([area, price])
})

test.each([
  [{walkingDistanceKm: 0.95, walkingDurationMins: 11.5}, '12 min (950 m) walk to Tampines East'],
  [{walkingDistanceKm: 1, walkingDurationMins: 12}, '12 min (1 km) walk to Tampines East'],
  [{walkingDistanceKm: 0.0004, walkingDurationMins: 0.4}, '1 min (1 m) walk to Tampines East'],
  [{walkingDistanceKm: 0.4}, '5 min (400 m) walk to Tampines East'],
])('the walk of %j', (walk, text) => {
  expect(walkText({id: 'x', name: 'Tampines East Station', ...walk}, t)).toBe(text)
})

test('a room says who may live there', () => {
  expect(tenantsText({maxTenants: 2, tenantGender: 'FEMA'}, t)).toBe('Up to 2 female tenants')
  expect(tenantsText({maxTenants: 2, tenantGender: 'ANY'}, t)).toBe('Up to 2 tenants')
})
