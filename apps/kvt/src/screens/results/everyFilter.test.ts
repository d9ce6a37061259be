// What counts is what the service takes and gives.
// oxlint-disable-next-line no-restricted-imports
import {createSandbox} from '@/sandbox/server'
import {searchListings} from '@kvt/listings/searchListings'
import {ROOM} from '@kvt/search/filterOptions'
import {type FiltersModel, withChoice} from '@kvt/search/FiltersModel'
import {newSearch, type Search} from '@kvt/search/Search'
import {searchParameters} from '@kvt/search/searchParameters'
import {getSearchSummary} from '@kvt/search/searchSummary'
import {moreFilterCount} from './moreFilterCount'

/** No screen offers floors; buying and renting are searches of their own. */
type Filter = Exclude<keyof FiltersModel, 'channel' | 'floorZone'>

/** A new filter doesn't compile without a choice here. */
const choices: Pick<FiltersModel, Filter> = {
  microChannelCombination: 'auction',
  propertyTypes: 'APT',
  priceRange: {min: 500_000},
  builtupSizeRange: {max: 1500},
  landSizeRange: {min: 2000},
  bedroomRange: {min: '4'},
  bathroomRange: {min: '3'},
  carParkRange: {min: '2'},
  furnishing: 'FULL',
  transactedIncluded: true,
  tenure: 'F',
  roomType: 'MAS',
}

/** Sold homes come on top of what is searched for. */
const unnamed: Filter[] = ['transactedIncluded']
/** Those have a button of their own, or are told in the line above the results. */
const uncounted: Filter[] = ['microChannelCombination', 'propertyTypes', 'priceRange', 'builtupSizeRange', 'transactedIncluded']

beforeAll(async () => {
  const sandbox = await createSandbox({inMemory: true, homes: 1200})
  globalThis.fetch = async (input, init) => sandbox.fetch(new Request(input, init))
})

const knownOf = async (search: Search) => ({
  found: (await searchListings(search, {lsotEnabled: true, pageSize: 1})).totalCount,
  recent: getSearchSummary(search).label,
  event: JSON.stringify({...searchParameters(search), listing_search_query: undefined}),
  button: moreFilterCount(search.filters),
})

test.each(Object.keys(choices) as Filter[])('%s changes what is found, named, told and counted', async name => {
  const search = newSearch(name === 'roomType' ? 'rent' : 'buy')
  const start = name === 'roomType' ? withChoice(search.filters, {bedroomRange: {min: ROOM}}) : search.filters
  const [before, after] = await Promise.all([start, {...start, [name]: choices[name]}].map(filters => knownOf({...search, filters})))
  const changed = Object.keys(before).filter(place => before[place as 'found'] !== after[place as 'found'])
  expect(changed).toEqual([
    'found',
    ...(unnamed.includes(name) ? [] : ['recent']),
    'event',
    ...(uncounted.includes(name) ? [] : ['button']),
  ])
})
