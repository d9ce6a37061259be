// What counts is what the service takes and gives.
// oxlint-disable-next-line no-restricted-imports
import {createSandbox} from '@/sandbox/server'
import type {FiltersModel} from '@kvt/search/FiltersModel'
import {newSearch, type Search} from '@kvt/search/Search'
import type {Listing} from './Listing'
import {searchListings} from './searchListings'

// One sandbox with 300 homes serves the whole file. With `fetch` replaced, a search runs its real
// query against it, without a network.
beforeAll(async () => {
  const sandbox = await createSandbox({inMemory: true, homes: 300})
  globalThis.fetch = async (input, init) => sandbox.fetch(new Request(input, init))
})

/**
 * Follows the page tokens until none is left and returns the homes of all pages in the order they
 * came.
 */
async function allOf(search: Search, lsotEnabled = true) {
  const found: Listing[] = []
  // The loop has no condition of its own: only a page without a next token ends it.
  for (let pageToken: string | undefined; ;) {
    const page = await searchListings(search, {lsotEnabled, pageToken})
    found.push(...(page.items ?? []))
    if (!page.nextPageToken) {
      // Ids count once here, so a home that a page repeats in place of another leaves the set
      // smaller than the total.
      expect(new Set(found.map(({id}) => id)).size).toBe(page.totalCount)
      return found
    }
    pageToken = page.nextPageToken
  }
}

/**
 * "1,500" becomes 1500. A missing text becomes NaN, which fails every comparison, so a home
 * without a size counts as a wrong result.
 */
const size = (text?: string | null) => Number(text?.replaceAll(',', ''))
const price = ({prices}: Listing) => prices![0].min!

/**
 * Each row holds the test's name, the channel, the filters laid over that channel's own, and what
 * must hold for every home found.
 */
const choices: [string, 'buy' | 'rent', Partial<FiltersModel>, (listing: Listing) => boolean][] = [
  [
    'homes of owners only',
    'buy',
    {microChannelCombination: 'subsale'},
    ({channels, attributes}) => channels![0] === 'sale' && !attributes!.auctionDate,
  ],
  ['new projects only', 'buy', {microChannelCombination: 'new', tenure: 'L'}, ({channels}) => channels![0] === 'new'],
  ['auctions', 'buy', {microChannelCombination: 'auction'}, ({attributes}) => Boolean(attributes!.auctionDate)],
  ['a price', 'rent', {priceRange: {min: 1000, max: 2000}}, home => price(home) >= 1000 && price(home) <= 2000],
  ['a size', 'rent', {builtupSizeRange: {min: 1500}}, ({attributes}) => size(attributes!.builtUp) >= 1500],
  ['bedrooms', 'rent', {bedroomRange: {min: '4'}}, ({attributes}) => Number(attributes!.bedroom) >= 4],
  ['single rooms', 'rent', {bedroomRange: {min: '-1'}}, ({lcv3Fields}) => lcv3Fields!.rentalType === 'ROOM'],
  ['a type', 'rent', {propertyTypes: 'APT'}, ({propertyType}) => propertyType === 'Apartment'],
  ['commercial property', 'rent', {propertyTypes: 'AC'}, ({propertyType}) => /Office|Shop|Factory|Warehouse/.test(propertyType!)],
]

test.each(choices)('filters ask for %s', async (_, channel, choice, isMeant) => {
  const {filters} = newSearch(channel)
  const found = await allOf({...newSearch(channel), filters: {...filters, ...choice}})
  // Without this an empty result would pass the next check, which looks only for homes that don't
  // belong.
  expect(found.length).toBeGreaterThan(0)
  // Comparing the strays with an empty list makes a failure print the homes themselves.
  expect(found.filter(listing => !isMeant(listing))).toEqual([])
})

test.each([true, false])('places are found by the ids that the service knows, newer ones: %s', async lsotEnabled => {
  const found = await allOf(newSearch('buy', {type: 'place', place: [{placeId: 'MY14'}, {placeId: 'MY07'}]}), lsotEnabled)
  // Sets ignore how many homes a place has, yet both places must turn up and no third one may.
  expect(new Set(found.map(({multilanguagePlace}) => multilanguagePlace!.enGB.level1))).toEqual(new Set(['Kuala Lumpur', 'Penang']))
})

test('the cheapest come first when asked to', async () => {
  // `allOf` joins the pages in order, so this also covers the step from one page to the next.
  const prices = (await allOf({...newSearch('rent'), sortOrder: 'lowestPrice'})).map(price)
  // `toSorted` copies; sorting in place would compare the list with itself.
  expect(prices).toEqual(prices.toSorted((a, b) => a - b))
})
