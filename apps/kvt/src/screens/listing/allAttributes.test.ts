import {allAttributes} from './allAttributes'
import type {PropertyDetails} from './PropertyDetails'

const factsOf = (attributes: PropertyDetails['attributes'], home?: Partial<PropertyDetails>) =>
  Object.fromEntries(allAttributes({id: '1', attributes, ...home}).map(({label, value}) => [label, value?.replaceAll('\u00a0', ' ')]))

test.each<[string, PropertyDetails['attributes'], object]>([
  ['a home that tells nothing', null, {}],
  ['what isn’t allowed or isn’t there', {ownerStays: false, petFriendly: false, maxTenants: '0', lift: {cargo: 0}}, {}],
  ['a lot that is not reserved', {isBumiLot: false}, {'Bumi lot': 'No'}],
  [
    'a room',
    {roomType: 'SHARE', maxTenants: '2', tenantGender: 'FEMA', cookingType: 'NOT'},
    {Tenants: 'Women only', Cooking: 'Not allowed'},
  ],
  ['an unknown code', {tenantGender: 'X', cookingType: 'X', roomType: 'X'}, {}],
  ['land by the acre', {pricePerSizeUnitLandArea: '1200', sizeUnitLandArea: 'ACRES'}, {'Land price': 'RM 1,200 per acre'}],
])('the facts of %s', (_, attributes, facts) => {
  const told = factsOf(attributes)
  expect(told).toMatchObject(facts)
  if (!Object.keys(facts).length) expect(told).toEqual({})
})

test('what land costs doesn’t give away a price that people have to ask for', () =>
  expect(factsOf({pricePerSizeUnitLandArea: '1200'}, {prices: [{type: 'sale', min: 0, max: 0}]})).toEqual({}))

test('an office has a condition where a home is furnished', () =>
  expect([factsOf({furnishing: 'Bare'}), factsOf({furnishing: 'Bare'}, {categoryTypeCode: 'C'})]).toEqual([
    {Furnishing: 'Bare'},
    {Condition: 'Bare'},
  ]))
