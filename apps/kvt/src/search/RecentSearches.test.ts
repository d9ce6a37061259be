/*
 * Checks the recent searches by what the store shows and what it leaves in storage, and the
 * summary that names a search. A second `newStore()` plays the next start of the app or another
 * browser tab, as it reads the same key. Storage is emptied before each test, but `login` is
 * shared by them, so the test that signs in also signs out at its end.
 */
import {Subject} from 'rxjs'
import {login} from '@/core/account/login'
import {asyncStorage} from '@/platform/async-storage'
import {withChoice} from './FiltersModel'
import {searchMembers} from './RecentSearches'
import {newSearch, type Search} from './Search'
import {getSearchSummary} from './searchSummary'

const KEY = '@storage:localRecentSearches'
const placed = (placeId: string, title = placeId) => newSearch('buy', {type: 'place', place: [{placeId, title}]})
const globally = (globalId: string) => newSearch('rent', {type: 'global', global: {globalId, title: 'Somewhere'}})

beforeEach(() => asyncStorage.removeItem(KEY))

test('a search that is made again comes first, and outlives the app', () => {
  const {recentSearches} = searchMembers.newStore()
  // Same place as the first search but another price, which makes it a search of its own.
  const cheaper: Search = {...placed('A'), filters: withChoice(placed('A').filters, {priceRange: {max: 500_000}})}
  const searches = [placed('A', 'Old name'), cheaper, globally('1'), globally('2'), newSearch('buy', {type: 'development'})]
  for (const search of [...searches, {...placed('A', 'New name'), sortOrder: 'lowestPrice' as const}]) recentSearches.insert(search)
  // Six go in and four remain, newest first. The last one replaces the first, as neither the title
  // nor the sort order tells searches apart, and the one of type `development` isn't kept.
  const titles = ['New name', 'Somewhere', 'Somewhere', 'A']
  expect(recentSearches.items.map(search => getSearchSummary(search).title)).toEqual(titles)
  // The order was given as `lowestPrice`, but isn't remembered with the search.
  expect(recentSearches.items[0].sortOrder).toBeNull()
  expect(searchMembers.newStore().recentSearches.items).toEqual(recentSearches.items)
})

// The first row stores a JSON string where a list belongs. Of the five records in the second, four
// are dropped one by one without taking the readable one along.
test.each([
  ['null', []],
  [
    [
      null,
      {},
      7,
      {type: 'place', place: null, filters: {channel: 'buy'}},
      {type: 'customText', customText: 'Ampang', filters: {channel: 'rent'}},
    ],
    ['Ampang'],
  ],
])('of what cannot be read nothing is shown: %j', async (items, titles) => {
  await asyncStorage.setItem(KEY, JSON.stringify(Array.isArray(items) ? items.map(searchModel => ({searchModel})) : items))
  const {recentSearches} = searchMembers.newStore()
  expect(recentSearches.items.map(search => getSearchSummary(search))).toEqual(
    titles.map(title => ({title, label: 'Rent · All residential'})),
  )
  // Unreadable content must not block the store: it still takes new searches afterwards.
  recentSearches.insert(newSearch('buy'))
  expect(recentSearches.items).toHaveLength(titles.length + 1)
})

// Three shapes that storage may hold: a list of wrapped searches, one with a single place and the
// channel outside the filters, and a record with unwrapped `items`. They all have to be read as
// the same search.
test.each([
  ['as ever since', [{searchModel: {type: 'place', place: [{placeId: 'A', title: 'Ampang'}], poi: [], filters: {channel: 'rent'}}}]],
  ['with one place and no list', [{searchModel: {type: 'place', channel: 'rent', place: {placeId: 'A', title: 'Ampang'}, filters: {}}}]],
  ['in a record', {items: [{type: 'place', place: [{placeId: 'A', title: 'Ampang'}], filters: {channel: 'rent'}}]}],
])('whoever updates finds their searches again, kept %s', async (_, kept) => {
  await asyncStorage.setItem(KEY, JSON.stringify(kept))
  const {recentSearches} = searchMembers.newStore()
  expect(recentSearches.items).toMatchObject([newSearch('rent', {type: 'place', place: [{placeId: 'A', title: 'Ampang'}]})])
  recentSearches.insert(placed('B'))
  // After the next insert everything is written in one shape, a list of `searchModel` with the
  // channel on top, including what was read from another.
  expect(JSON.parse(asyncStorage.getItemNow(KEY)!)).toMatchObject([{searchModel: {channel: 'buy'}}, {searchModel: {channel: 'rent'}}])
})

test('a search that is refined step by step stays one, beside those of other places and days', () => {
  // The second argument of `insert` is the search that the new one was made from, and it gives way
  // if both are of the same place. By their highest price the list goes from [1] to [none, 1],
  // then [2, 1] and [3, 1]. The first stays because nothing was refined from it, and B replaces
  // nothing, being another place.
  const {recentSearches} = searchMembers.newStore()
  const priced = (max: number): Search => ({...placed('A'), filters: withChoice(placed('A').filters, {priceRange: {max}})})
  recentSearches.insert(priced(1))
  recentSearches.insert(placed('A'))
  recentSearches.insert(priced(2), placed('A'))
  recentSearches.insert(priced(3), priced(2))
  // Asked for again, it still makes room for the next one.
  expect(recentSearches.insert(priced(3), priced(3))).toBe(true)
  recentSearches.insert(placed('B'), priced(3))
  expect(recentSearches.items.map(({place, filters}) => [place[0].placeId, filters.priceRange.max])).toEqual([
    ['B', undefined],
    ['A', 3],
    ['A', 1],
  ])
})

test('the oldest make room', () => {
  const {recentSearches} = searchMembers.newStore()
  // Inserts 101 searches, 0 to 100, where 100 are kept: 0 falls out, and the list runs from 100
  // down to 1.
  for (let index = 0; index <= 100; index++) recentSearches.insert(placed(String(index)))
  expect(recentSearches.items.map(({place}) => place[0].placeId)).toEqual(Array.from({length: 100}, (_, index) => String(100 - index)))
})

test('what a guest has searched for goes along into their account, and leaves with them', async () => {
  const {recentSearches} = searchMembers.newStore()
  recentSearches.insert(placed('A'))
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'ann')
  expect(recentSearches.items).toHaveLength(1)
  await login.end()
  // The second store shows that signing out has emptied the storage too, and not just the list in
  // memory.
  expect([recentSearches.items, searchMembers.newStore().recentSearches.items]).toEqual([[], []])
  recentSearches.insert(placed('B'))
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'ben')
  expect(recentSearches.items.map(({place}) => place[0].placeId)).toEqual(['B'])
  // Leaves nobody signed in for the tests that follow.
  await login.end()
})

test('two tabs of a browser keep the searches of both', () => {
  const elsewhere = new Subject<string>()
  // Replaced before the stores are made, so that they listen to this subject.
  jest.replaceProperty(asyncStorage, 'replacementsInAllTabs', elsewhere)
  const [one, other] = [searchMembers.newStore().recentSearches, searchMembers.newStore().recentSearches]
  one.insert(placed('A'))
  // Announces that the key was written, as another tab would, so `other` knows of A when it adds B
  // and doesn't write a list without it.
  elsewhere.next(KEY)
  other.insert(placed('B'))
  expect(searchMembers.newStore().recentSearches.items.map(({place}) => place[0].placeId)).toEqual(['B', 'A'])
})

test('a summary says what is asked for, and nothing of what isn’t', () => {
  const buy = newSearch('buy')
  expect(getSearchSummary(buy)).toEqual({title: 'All of Malaysia', label: 'Buy · All residential'})
  // A range with both ends is written in full, 1250 to 2500 as 1.25k – 2.5k, and one without an
  // upper end gets a plus. Filters left at their defaults, such as the bathrooms, don't appear in
  // the label.
  const filters = withChoice(newSearch('rent').filters, {
    propertyTypes: 'TER15',
    priceRange: {min: 1250, max: 2500},
    builtupSizeRange: {min: 1000},
    bedroomRange: {min: '3'},
    furnishing: 'FULL',
  })
  expect(getSearchSummary({...newSearch('rent', {customText: 'Ampang'}), filters})).toEqual({
    title: 'Ampang',
    label: 'Rent · RM\u00a01.25k – RM\u00a02.5k · 1.5-storey Terraced House · 1,000\u00a0sqft+ · Fully furnished · 3+ bedrooms',
  })
})
