import {tryConfiguration} from '@kvt/base/appConfiguration'
import type {Listing} from './Listing'
import {badgeOf, detailedSizesOf, featuresOf, landAreaOf, pricePerSizeOf, resolvePriceType, roomsInWordsOf} from './listingFacts'

/**
 * Facts are spread last, so a case can replace the sale channel. The merge is shallow:
 * `attributes` is replaced as a whole.
 */
const home = (facts: Partial<Listing>): Listing => ({id: '1', channels: ['sale'], ...facts})

// A car park count of '0' is left out, and an extra room turns 3 into 3+1. A rented room tells its
// type and tenants but never its bathrooms. 'ENT' isn't among the room types, so that listing
// counts as a whole home.
test.each<[string, Partial<Listing>, string[]]>([
  ['a flat', {attributes: {bedroom: '3', extraroom: 1, bathroom: '2', carPark: '0'}}, ['bedroom 3+1', 'bathroom 2']],
  ['a project', {attributes: {bedroom: '1 - 4', bathroom: '1 - 3'}}, ['bedroom 1–\u20604', 'bathroom 1–\u20603']],
  ['a studio', {attributes: {bedroom: 'STUDIO'}}, ['bedroom Studio']],
  ['land', {attributes: {}}, []],
  [
    'a room',
    {
      channels: ['rent'],
      attributes: {bathroom: '2'},
      lcv3Fields: {rentalType: 'ROOM', roomType: 'MAS', maxTenants: 2, tenantGender: 'FEMA'},
    },
    ['bedroom Master room', 'occupants Up to 2 people, women only'],
  ],
  [
    'a room on its page',
    {channels: ['rent'], attributes: {bathroom: '2', roomType: 'COM', maxTenants: '2', tenantGender: 'FEMA'}},
    ['bedroom Common room', 'occupants Up to 2 people, women only'],
  ],
  [
    'a whole home with a code for rooms',
    {channels: ['rent'], attributes: {bedroom: '3', bathroom: '2', roomType: 'ENT'}},
    ['bedroom 3', 'bathroom 2'],
  ],
])('what there is of %s', (_, facts, features) =>
  expect(featuresOf(home(facts)).map(({icon, text}) => `${icon} ${text}`)).toEqual(features),
)

// Words are chosen by the number: '3+1' isn't one, so it takes the plural. Studio and Room don't
// begin with a digit and stand without a noun.
test.each([
  ['1', ['1 bed', '2 baths']],
  ['3+1', ['3+1 beds', '2 baths']],
  ['STUDIO', ['Studio', '2 baths']],
  ['-1', ['Room', '2 baths']],
])('with %s for bedrooms a row says %j', (bedroom, words) =>
  expect(roomsInWordsOf(home({attributes: {bedroom, bathroom: '2'}}))).toEqual(words),
)

// An auction goes before everything, even a finished sale, and a date that can't be read gives no
// badge. A project's own stage replaces 'New launch'.
test.each<[string | undefined, Partial<Listing>]>([
  // In Malaysia the day has begun.
  ['Auction Tue 5 Mar', {attributes: {auctionDate: '2030-03-04T16:30:00Z'}}],
  ['Auction Tue 5 Mar', {transacted: true, attributes: {auctionDate: '2030-03-05T12:00:00Z'}}],
  ['New launch', {prices: [{type: 'new'}]}],
  ['Completed', {prices: [{type: 'new'}], attributes: {projectStage: 'Completed'}}],
  ['Sold', {transacted: true}],
  ['Rented out', {transacted: true, channels: ['rent']}],
  [undefined, {attributes: {auctionDate: 'soon'}}],
])('the pictures say %s', (text, facts) => expect(badgeOf(home(facts))?.text).toBe(text))

test('what a home is offered for is told by its price, else by its channel', () =>
  expect([{prices: [{type: 'rent' as const}]}, {channels: ['new' as const]}, {channels: null}].map(resolvePriceType)).toEqual([
    'rent',
    'new',
    'sale',
  ]))

test.each([
  ['a flat by its floor', {pricePSF: '845.16'}, 'RM\u00a0845 psf'],
  ['a house by its land, as its page does', {pricePerSizeUnitBuiltUp: '582', pricePerSizeUnitLandArea: '694'}, 'RM\u00a0694 psf land'],
  ['farmland to the sen', {pricePerSizeUnitLandArea: '2.3'}, 'RM\u00a02.30 psf land'],
  ['nothing where no price is told', {}, undefined],
])('a card compares %s', (_, attributes, text) => expect(pricePerSizeOf(home({attributes}))).toBe(text))

// A first price whose min and max are both 0 is one that people have to ask for.
test('what a square foot costs doesn’t give away a price that people have to ask for', () =>
  expect(pricePerSizeOf(home({prices: [{type: 'sale', min: 0, max: 0}], attributes: {pricePSF: '845.16'}}))).toBeUndefined())

// The land's own unit goes before the shared one, and letters in the area itself go before both.
test.each([
  ['in its own unit', {landArea: '2', sizeUnit: 'SQUARE_FEET', sizeUnitLandArea: 'ACRES'}, '2\u00a0acres land'],
  ['in the one unit that a project names', {landArea: '1.5', sizeUnit: 'HECTARE'}, '1.5\u00a0hectares land'],
  ['as its developer wrote it', {landArea: '3.2 acres', sizeUnit: 'SQUARE_FEET'}, '3.2 acres land'],
])('land is told %s', (_, attributes, text) => expect(landAreaOf(home({attributes}))).toBe(text))

test('a price that is worked out from a size is that of its own unit', () => {
  tryConfiguration({calculatesPricePerBuiltUpSize: true, calculatesPricePerLandArea: true})
  // The comma has to go before the division: 1,000,000 / 2,000 is 500 per square foot, and
  // 1,000,000 / 2 is 500,000 per acre.
  const attributes = {builtUp: '2,000', landArea: '2', sizeUnitLandArea: 'ACRES'}
  const {builtUp, land} = detailedSizesOf(home({prices: [{type: 'sale', min: 1_000_000, max: 1_000_000}], attributes}))
  expect([builtUp, land]).toEqual(['2,000\u00a0sqft RM\u00a0500 psf', '2\u00a0acres land RM\u00a0500,000 per acre'])
  tryConfiguration()
})
