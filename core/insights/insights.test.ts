/*
 * Checks the rules behind price insights and past transactions with small tables of inputs and
 * expected results: first the starting filters, then what is shown, masked or linked for a
 * transaction, and last the comparison of prices. Texts are resolved by a small say over the
 * English files, so expectations can be written as a reader sees them. The cases share no changing
 * state and can run in any order.
 */
import type {PriceInsightAnswer} from '@/core/api/mobile-bff/PriceInsightsApi'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import listingTexts from '@/core/listing/texts/en-SG.json'
import type {Market} from '@/core/market-data/types'
import {graphPlaces} from './comparison/graphPlaces'
import {compare, mapLastTransactedData, mapPriceInsights} from './comparison/priceInsights'
import {FilterData, filtersLike, mapListingBed, mapListingHdbFlatType, mapListingSizeRange} from './filters/filters'
import insightTexts from './texts/en-SG.json'
import type {Say} from './texts/insightTexts'
import {isTransactionHistoryEnabled} from './transactions/isTransactionHistoryEnabled'
import {maskAddress} from './transactions/maskAddress'
import type {PastTransaction} from './transactions/PastTransaction'
import {constructMarlixUrl} from './transactions/transactionSite'
import {transactionsOf} from './transactions/transactionsOf'
import {bedroomsText, dateText, mapTransactionItemAttribute, psfText, sizeText, soldForText} from './transactions/transactionTexts'

/**
 * Partial, so that a case names just the facts that matter to it.
 */
type Home = Partial<ListingFacts>

/**
 * Both files are merged at the top level, where a later entry wins over an earlier one of the same
 * key.
 */
const texts: Record<string, any> = {...insightTexts, ...listingTexts, currency_sign: 'S$'}

/**
 * Looks up 'group.name', or a bare key such as 'currency_sign' at the top level. If there is no
 * plain entry, the count picks between the forms ending in _one and _other. A key with no entry at
 * all leaves text undefined, and the replace then throws, so a missing text fails the test.
 * No-break spaces become ordinary ones to keep expectations typeable.
 */
const say: Say = (key, params = {}) => {
  const [group, name = ''] = key.split('.')
  const forms = name ? texts[group] : texts
  const text = forms[name || group] ?? forms[`${name}_${params.count === 1 ? 'one' : 'other'}`]
  return text.replace(/{{(\w+)}}/g, (_: string, param: string) => params[param]).replaceAll('\u00a0', ' ')
}

// The lower end may equal the area, the upper end must exceed it: 500 lies between '500' and
// '750', not between nothing and '500'. Below the first option or from the last one on, that side
// stays open.
test.each([
  [400, undefined, '500'],
  [500, '500', '750'],
  [1100, '1000', '1200'],
  [10000, '10000', undefined],
])('a home of %p square feet is looked for between its neighbours in the list', (area, minSize, maxSize) => {
  expect(mapListingSizeRange(area, FilterData.RESIDENTIAL)).toEqual({minSize, maxSize})
})

// A studio with 0 bedrooms counts as '1', and from 5 on everything is '5+'. The flat codes are
// matched strictly: '6J' fails on its digit and '3ng' on its small letters. Since map also passes
// the index, both functions must go on ignoring a second argument.
test('codes of homes become codes of the register', () => {
  expect([undefined, 0, 3, 5, 7].map(mapListingBed)).toEqual([undefined, '1', '3', '5+', '5+'])
  expect(['3NGm', '1R', 'EA', 'MG', '6J', '3ng'].map(mapListingHdbFlatType)).toEqual([
    '3 Room',
    '1 Room',
    'Executive',
    'Multi-Generation',
    undefined,
    undefined,
  ])
})

// The house has 1800 square feet of land and 2600 of floor, so the expected 1000 to 2500 shows
// that the land was used. Land without an area gets no size keys, rather than a range around 0.
test.each<[string, Home, Market, 'sale' | 'rent', object]>([
  ['a condo by its bedrooms', {propertyTypeGroup: 'N', bedsCount: 3}, 'sg', 'sale', {bedroom: ['3'], hdbFlatType: []}],
  ['not one to let in Malaysia', {propertyTypeGroup: 'N', bedsCount: 3, isRent: true}, 'my', 'rent', {bedroom: [], hdbFlatType: []}],
  ['a public flat by its type', {propertyTypeGroup: 'H', hdbTypeCode: '4A'}, 'sg', 'sale', {bedroom: [], hdbFlatType: ['4 Room']}],
  [
    'a house for sale by its land',
    {isLanded: true, landArea: {sqft: {area: 1800}}, floorArea: {sqft: {area: 2600}}},
    'my',
    'sale',
    {bedroom: [], hdbFlatType: [], minSize: '1000', maxSize: '2500'},
  ],
  ['land of unknown size by nothing', {isLanded: true, isLandOnly: true}, 'my', 'sale', {bedroom: [], hdbFlatType: []}],
])('at first the history shows homes like this one: %s', (_, listing, market, intent, filters) => {
  expect(filtersLike(listing, market, intent)).toEqual(filters)
})

// The last two rows differ in the market alone: the same plot has a history in Malaysia and none
// in Singapore.
test.each<[string, Home, Market, boolean]>([
  ['no home of Thailand', {}, 'th', false],
  ['no new project', {isDeveloperProject: true}, 'sg', false],
  ['no office', {isCommercial: true}, 'my', false],
  ['no single room', {isRent: true, bedsCount: -1}, 'sg', false],
  ['no room of Malaysia, which comes without a number', {isRent: true}, 'my', false],
  ['no land in Singapore', {isLandOnly: true}, 'sg', false],
  ['land in Malaysia', {isLandOnly: true}, 'my', true],
])('a history: %s', (_, listing, market, isEnabled) => {
  expect(isTransactionHistoryEnabled(listing, market)).toBe(isEnabled)
})

// Every hidden character leaves one star, so '12A' becomes three. A flat keeps its floor and loses
// its unit, a public flat stays as it is, and a lone dash in place of a house number has nothing
// to hide. In the Malaysian rows the parts after the comma stay readable.
test.each<[Home, Market, string, string]>([
  [{}, 'sg', '66 KIM YAM ROAD #12-19', '66 KIM YAM ROAD #12-**'],
  [{isLanded: true}, 'sg', '12A ELM ROAD', '*** ELM ROAD'],
  [{isLanded: true}, 'sg', '- ELM ROAD', '- ELM ROAD'],
  [{isHdb: true}, 'sg', '412 YISHUN AVENUE 4 #05-12', '412 YISHUN AVENUE 4 #05-12'],
  [{}, 'my', '12 JALAN MELATI 3, TAMAN INDAH', '** JALAN MELATI 3, TAMAN INDAH'],
  [{}, 'my', 'NO 5, LORONG 2', '** *, LORONG 2'],
  [{}, 'my', 'UNIT 5', '**** *'],
])('nobody learns whose door it was: %p %p', (listing, market, address, masked) => {
  expect(maskAddress(listing, market, address)).toBe(masked)
})

/**
 * Returns the five texts in a fixed order, which the expected rows follow: date, bedrooms, size,
 * price, price per square foot.
 */
const read = (item: PastTransaction, listing: Home, market: Market, isRent: boolean) => {
  const context = {listing, market, isRent, say}
  return [dateText(item), bedroomsText(item, context), sizeText(item, context), soldForText(item, context), psfText(item, context)]
}

// The sale rounds 1170.2 to 1,170, while the rental keeps two decimals, 4.40 to 4.83. The house is
// told by its 1,600 square feet of land instead of the 2,400 built, which fits its 531: 850,000 /
// 1,600 is about 531. A date that cannot be read gives a dash like any missing value.
test.each<[string, string[], string[]]>([
  [
    'a sale',
    read({contractDate: '2024-03-05', bedrooms: 2, areaSqft: 1055, transactedPrice: 1_234_567, psf: 1170.2}, {}, 'sg', false),
    ['Mar 2024', '2 beds', '1,055 sqft', 'S$ 1.23M', 'S$ 1,170 psf'],
  ],
  [
    'a rental, told roughly',
    read(
      {contractDate: '2024-03-05', transactedPrice: 4350, areaSqftMin: 900, areaSqftMax: 1000, psfMin: 4.4, psfMax: 4.8333},
      {},
      'sg',
      true,
    ),
    ['Mar 2024', '-', '900 – 1,000 sqft', 'S$ 4,350', 'S$ 4.40 – 4.83 psf'],
  ],
  [
    'a house of Malaysia',
    read({areaSqft: 2400, landAreaSqft: 1600, transactedPrice: 850_000, psf: 531}, {isLanded: true}, 'my', false),
    ['-', '-', '1,600 sqft land', 'S$ 850K', 'S$ 531 psf land'],
  ],
  ['one of which nothing is known', read({contractDate: 'soon'}, {}, 'sg', true), ['-', '-', '-', '-', '-']],
])('a row tells of %s', (_, row, expected) => {
  // Dates are formatted without say, so a no-break space is evened out here as well.
  expect(row.map(text => text?.replace('\u00a0', ' '))).toEqual(expected)
})

// Begun in 2014 for 99 years, the lease runs to 2113, which leaves 89 years in 2024. The remainder
// is dropped without a contract date, and also when the lease ended before the contract.
test('an open row tells the lease as it stood on the day of the contract', () => {
  const lease = (item: PastTransaction, listing: Home = {}, market: Market = 'sg') =>
    mapTransactionItemAttribute(item, {listing, market, isRent: false, say}).find(({id}) => id === 'transactionLease')?.value
  const leased = {tenureType: 'Leasehold', tenureYears: 99, tenureStartYear: 2014}
  expect([
    lease({...leased, contractDate: '2024-05-01'}),
    lease(leased),
    lease({...leased, tenureUntilDate: '2020-01-01', contractDate: '2024-05-01'}),
    lease({tenureType: 'freehold'}),
    lease(leased, {isLandOnly: true}, 'my'),
    lease({}),
  ]).toEqual(['99 years, 89 left', '99 years', '99 years', 'Freehold', 'Leasehold', '-'])
})

test('the newest sales of Malaysia are left to the site, whose address names the place', () => {
  // fill puts the same empty object into every place, which will do because just the number of
  // rows is looked at.
  const rows = (count: number) => ({transactions: Array<PastTransaction>(count).fill({}), lastUsedLocationLevel: 'city'})
  const kept = (count: number, market: Market, isRent: boolean) => {
    const {transactions, isPartOnSite} = transactionsOf(rows(count), market, isRent)
    return [transactions.length, isPartOnSite]
  }
  // Five rows are held back from Malaysian sales: 12 leave 7, and 3 leave none but still point to
  // the site. With 0 rows there is nothing to point to, and rentals and Singapore keep all of
  // theirs.
  expect([kept(12, 'my', false), kept(3, 'my', false), kept(0, 'my', false), kept(3, 'my', true), kept(3, 'sg', false)]).toEqual([
    [7, true],
    [0, true],
    [0, false],
    [3, false],
    [3, false],
  ])
  // An empty list is a valid answer, as the case of 0 rows shows; an answer lacking the list is an
  // error.
  expect(() => transactionsOf({}, 'sg', false)).toThrow('without transactions')

  const place = {regionText: 'Selangor', districtText: 'Petaling Jaya', propertyName: 'The Park (2)', isLanded: true}
  // Each character that does not fit becomes its own hyphen, so the space and the bracket before
  // the 2 give two in a row.
  expect(constructMarlixUrl(place, 'projectName')).toMatch(/\/transactions\/residential\/selangor\/petaling-jaya\/the-park--2-\/landed\/$/)
  // At the level of the city the name of the property is left out of the path.
  expect(constructMarlixUrl(place, 'city')).toMatch(/petaling-jaya\/landed\/$/)
})

// 197 and 198 both show -1 percent, yet one is lower and the other equal, so the verdict cannot
// rest on the rounded figure. Halves round upwards: 1.5 becomes 2 and -1.5 becomes -1.
test.each([
  [202, 200, 1, 'equal'],
  [203, 200, 2, 'higher'],
  [197, 200, -1, 'lower'],
  [198, 200, -1, 'equal'],
])('%p beside %p', (asked, reference, percentage, comparisonResult) => {
  expect(compare(asked, reference)).toEqual({percentage, comparisonResult})
})

// Within the range the three marks stay at 0, 0.5 and 1, and 900 lands halfway between 800 and
// 1000, at 0.25. A price outside takes the end for itself and pushes the marks together, a third
// apart.
test.each([
  ['at the median', 1000, {asked: 0.5, min: 0, median: 0.5, max: 1}],
  ['between the lowest and the median', 900, {asked: 0.25, min: 0, median: 0.5, max: 1}],
  ['below all others', 700, {asked: 0, min: 1 / 3, median: 2 / 3, max: 1}],
  ['above all others', 1500, {asked: 1, min: 0, median: 1 / 3, max: 2 / 3}],
])('a graph has a place for a price %s', (_, asked, places) => {
  expect(graphPlaces({min: 800, median: 1000, max: 1400}, asked)).toEqual(places)
  // A range without width still has a middle, where a division by its width would give NaN.
  expect(graphPlaces({min: 5, median: 5, max: 5}, 5).asked).toBe(0.5)
})

test('nothing is said of prices that nobody knows', () => {
  const range = {min: 900, median: 1000, max: 1200}
  // The price is a string and no floor area is given, which is why the price can be compared in
  // the next lines but the price per square foot stays undefined.
  const listing = {rawPrice: '1100', bedsCount: 2}
  const answer = (price: unknown, count = 3) => ({count, price, psf: range}) as PriceInsightAnswer
  expect(mapPriceInsights(answer(range), listing)).toMatchObject({price: {...range, percentage: 10}, psf: undefined})
  // A median of 0 counts as unknown, as there is nothing to take a percentage of.
  expect(mapPriceInsights(answer({...range, median: 0}), listing).price).toBeUndefined()
  expect(mapPriceInsights(answer(null, 0), listing)).toMatchObject({count: 0, price: undefined})
  // A count of 0 is an answer, a missing count an error.
  expect(() => mapPriceInsights({} as PriceInsightAnswer, listing)).toThrow('without a count')

  const sold = {contractDate: '2024-03-05', transactedPrice: 1000}
  // One sale gives its bedrooms as the string '2' beside the listing's number 2. An asking price
  // of 1100 against 1000 makes the 10 percent.
  expect(mapLastTransactedData([sold, {...sold, bedrooms: '2'}], listing)).toMatchObject({price: {value: 1000, percentage: 10}})
  // Two unknown numbers of bedrooms do not count as a match.
  expect(mapLastTransactedData([sold], {rawPrice: '1100'})).toBeUndefined()
})
