/*
 * Checks how a recommended place becomes a search or a request for past sales, and how the last
 * search decides the property category. One sample place serves the first three groups. Most
 * expectations use `toMatchObject`, so further fields in the results don't matter.
 */
import {withChoice} from '@kvt/search/FiltersModel'
import {newSearch} from '@kvt/search/Search'
import {categoryOf, salesIn, searchIn} from './recommendations'

/**
 * Has two ids and two surrounding places, listed from the widest inwards; its own level, 3,
 * follows theirs.
 */
const place = {
  id: 'A1',
  globalId: 'G1',
  title: 'Cheras',
  locationLevel: 3,
  associateLocations: [
    {id: 's', locationLevel: 1, name: {displayName: {enGB: 'Selangor'}}},
    {id: 'c', locationLevel: 2, name: {displayName: {enGB: 'Hulu Langat'}}},
  ],
}

// `sale` and `new` both search under `buy`, so only the combination tells them apart. For `rent`
// it must be `null`, as `toMatchObject` doesn't accept a missing field for it.
test.each([
  ['sale', 'buy', 'combined'],
  ['rent', 'rent', null],
  ['new', 'buy', 'new'],
] as const)('a place for %s', (channel, wanted, microChannelCombination) => {
  expect(searchIn(place, channel)).toMatchObject({
    place: [{placeId: 'A1', title: 'Cheras'}],
    suggestion: [{multilanguagePlace: {enGB: {level1: 'Selangor', level2: 'Hulu Langat', level3: 'Cheras'}}}],
    filters: {channel: wanted, microChannelCombination},
  })
})

test('past sales know a place by another id, and tell where it is', () => {
  // `around` runs from the nearest place outwards, the reverse of the sample's order.
  expect(salesIn(place, false, 'COMMERCIAL')).toMatchObject({
    locationId: 'G1',
    nanoId: 'A1',
    around: 'Hulu Langat, Selangor',
    within: {STATE: 's', CITY: 'c'},
    propertyConfig: {propertyCategoryType: 'COMMERCIAL'},
  })
  // With both surrounding places named alike, the name is expected once, not twice with a comma.
  const both = place.associateLocations.map(around => ({...around, name: {displayName: {enGB: 'Kuala Lumpur'}}}))
  expect(salesIn({...place, associateLocations: both}, false, 'RESIDENTIAL').around).toBe('Kuala Lumpur')
})

// The place is the same in both rows, so the flag alone makes the difference.
test.each([
  [false, 'CITY'],
  [true, 'PROPERTY_NAME'],
])('a place that is a building (%p) has its sales as a %s', (isBuilding, locationType) =>
  expect(salesIn(place, isBuilding, 'RESIDENTIAL')).toMatchObject({locationType}),
)

// The first row stands for nobody having searched yet, which falls back to `RESIDENTIAL`.
test.each([
  [undefined, 'RESIDENTIAL'],
  ['AR', 'RESIDENTIAL'],
  ['TERRA', 'RESIDENTIAL'],
  ['AC', 'COMMERCIAL'],
  ['I', 'INDUSTRIAL'],
  ['RLAND', 'LAND'],
])('who looked for %s hears of %s', (propertyTypes, category) => {
  const search = newSearch('buy')
  // Without property types no search is built, and `categoryOf` receives `undefined`.
  const last = propertyTypes && {...search, filters: withChoice(search.filters, {propertyTypes})}
  expect(categoryOf(last || undefined)).toBe(category)
})
