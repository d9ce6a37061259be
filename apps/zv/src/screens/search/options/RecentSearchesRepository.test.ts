/*
 * Checks how recent searches are trimmed, stored, restored and cleared, and how adding one sets
 * the intent to buy or rent. The repositories share one app state, one intent and one storage
 * entry, so a second repository that hydrates plays the part of a restart or another tab. Country,
 * locale and that entry are put back after each test.
 */
import {Subject} from 'rxjs'
import {asyncStorage} from '@/platform/async-storage'
import {buildConfig} from '@/platform/build-config'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {type CriteriaRecord, SearchCriteria} from '@zv/criteria/SearchCriteria'
import {SearchIntent} from '@zv/criteria/SearchIntent'
import {RecentSearchesRepository, SEARCH_HISTORY_CONFIG} from './RecentSearchesRepository'

const appState: {locale: 'en-SG' | 'en-MY' | 'en-TH' | 'th-TH'} = {locale: 'en-SG'}
const searchIntent = new SearchIntent()
/**
 * The constructor reads the country, so a test sets it before calling this. The locale is read at
 * each access and can change later.
 */
const repository = () => new RecentSearchesRepository({appState, searchIntent, searchHistoryConfigSource: SEARCH_HISTORY_CONFIG})

/**
 * The name of the place is also its id, which placesOf reads back. The given fields come last, so
 * they can replace even the place.
 */
const search = (place?: string, fields: CriteriaRecord = {}) =>
  new SearchCriteria({
    ...SearchCriteria.newResidential(),
    _autoSuggestionItem: place ? AutoSuggestionItem.fromProperty(place, place) : undefined,
    ...fields,
  })
const rent = {listing_type: 'rent'}
const placesOf = (searches: SearchCriteria[]) => searches.map(criteria => criteria.autoSuggestionItem?.objectId)

afterEach(async () => {
  buildConfig.COUNTRY = 'sg'
  appState.locale = 'en-SG'
  await asyncStorage.removeItem('recent-searches')
})

// Five are kept of the added intent and three of the other. Adding f to a–e leaves b–e and f;
// adding the rental r trims the sales a–d to b, c, d, which stand before it because sales are
// listed first. A missing place counts as a place of its own, so the second such search replaces
// the first.
test.each<[string, SearchCriteria[], unknown[]]>([
  ['the last five of an intent', ['a', 'b', 'c', 'd', 'e', 'f'].map(place => search(place)), ['b', 'c', 'd', 'e', 'f']],
  ['a place searched again once, as the latest', [search('a'), search('b'), search('a')], ['b', 'a']],
  ['the latest search without a place', [search(), search('a'), search()], ['a', undefined]],
  ['three of the other intent', [...['a', 'b', 'c', 'd'].map(place => search(place)), search('r', rent)], ['b', 'c', 'd', 'r']],
])('keeps %s', (_name, searches, expected) => {
  const recent = repository()
  searches.forEach(criteria => recent.addRecentSearches(criteria))
  expect(placesOf(recent.getRecentSearches('residential'))).toEqual(expected)
})

test('forgets one search when asked to, and no other of its place', () => {
  const recent = repository()
  // The others each differ from the first in one respect only, the intent or the place, and must
  // both survive its removal.
  const [gone, ...others] = [search('a'), search('a', rent), search()]
  for (const criteria of [gone, ...others]) recent.addRecentSearches(criteria)
  const restore = recent.remove(gone)
  expect(placesOf(recent.getRecentSearches('residential', 'sale'))).toEqual([undefined])
  expect(placesOf(recent.getRecentSearches('residential', 'rent'))).toEqual(['a'])

  recent.addRecentSearches(search('later'))
  // Puts the earlier list back in its old order and appends what was added since, so "a" leads
  // again and "later" comes last.
  restore()
  expect(placesOf(recent.getRecentSearches('residential', 'sale'))).toEqual(['a', undefined, 'later'])
})

test('brings a search back after a restart, as it was but for the position', async () => {
  const before = repository()
  await before.hydrateStore()
  // The final true marks the item as the current position.
  const here = AutoSuggestionItem.fromLocation('Here', 1.3, 103.8, undefined, true)
  const criteria = search(undefined, {...rent, rentalType: 'ent', maxprice: 3000, _autoSuggestionItem: here})
  before.addRecentSearches(criteria)
  // The record is a copy with the flag turned off; the search in use keeps its own.
  expect(criteria.autoSuggestionItem?.usesCurrentLocation).toBe(true)

  const after = repository()
  await after.hydrateStore()
  expect(after.getRecentSearches('residential', 'sale')).toEqual([])
  const [found] = after.getRecentSearches('residential', 'rent')
  // No bedrooms were stored. Reading fills in every bedroom code of the locale, because the search
  // is for an entire unit.
  expect(found).toMatchObject({maxprice: 3000, beds: ['0', '1', '2', '3', '4', '5']})
  expect(found.autoSuggestionItem).toMatchObject({displayText: 'Here', usesCurrentLocation: false})
})

test('keeps what was searched for in two tabs of a browser', async () => {
  const elsewhere = new Subject<string>()
  // Must come before the repositories are built, as each takes this stream while its fields are
  // initialised.
  jest.replaceProperty(asyncStorage, 'replacementsInAllTabs', elsewhere)
  const [one, other] = [repository(), repository()]
  await Promise.all([one.hydrateStore(), other.hydrateStore()])
  one.addRecentSearches(search('a'))
  // The second repository hydrated while storage was empty. Without this notice it would not know
  // of "a", and its own write would hold "b" alone.
  elsewhere.next('recent-searches')
  other.addRecentSearches(search('b'))
  const after = repository()
  await after.hydrateStore()
  expect(placesOf(after.getRecentSearches('residential'))).toEqual(['a', 'b'])
})

test('makes do without a list that can’t be read, and adds to it', async () => {
  // A string stands where an array belongs. It is read as an empty list, so the next search starts
  // a new one.
  await asyncStorage.setItem('recent-searches', '{"searchHistoryWithLocale":{"en-SG":{"residential":"none"}}}')
  const recent = repository()
  await recent.hydrateStore()
  expect(recent.getRecentSearches('residential')).toEqual([])
  recent.addRecentSearches(search('a'))
  expect(placesOf(recent.getRecentSearches('residential'))).toEqual(['a'])
})

test('who looked for rentals in an earlier version still does, until they choose otherwise', async () => {
  await asyncStorage.setItem('recent-searches', '{"lastSearchIntent":"rent"}')
  const begin = async () => {
    const intent = new SearchIntent()
    await intent.hydrateStore()
    return intent
  }
  const intent = await begin()
  expect(intent.listingType).toBe('rent')
  intent.choose('sale')
  // A new SearchIntent, as after a restart, must find the later choice and not the older rent.
  expect((await begin()).listingType).toBe('sale')
  // The shared cleanup removes only recent-searches, so this key is removed here.
  await asyncStorage.removeItem('search-intent')
})

test('does not offer what the market no longer has', () => {
  // One listed code is enough: PENT together with type N matches a set excluded for "my", though
  // CONDO is not in it. The list for "sg" is empty.
  const penthouse = search('a', {property_type: 'N', property_type_code: ['CONDO', 'PENT']})
  for (const [country, count] of [
    ['my', 0],
    ['sg', 1],
  ] as const) {
    // Set before the repository picks its exclusions. They apply on reading: the search is stored
    // in both countries, and left out of the result in one.
    buildConfig.COUNTRY = country
    const recent = repository()
    recent.addRecentSearches(penthouse)
    expect(recent.getRecentSearches('residential')).toHaveLength(count)
  }
})

test('keeps languages apart, and clears them together', async () => {
  const recent = repository()
  await recent.hydrateStore()
  appState.locale = 'en-TH'
  recent.addRecentSearches(search('a'))
  appState.locale = 'th-TH'
  expect(recent.getRecentSearches('residential')).toEqual([])
  // Called while Thai is the language, yet the English list has to go from storage as well.
  recent.clear()
  const after = repository()
  await after.hydrateStore()
  appState.locale = 'en-TH'
  expect(after.getRecentSearches('residential')).toEqual([])
})

test('a search tells whether its user buys or rents; new launches, which are only for sale, do not', () => {
  const recent = repository()
  recent.addRecentSearches(search('a', rent))
  // Adding new launches skips the choice of intent, so the rent chosen just before stands.
  recent.addRecentSearches(SearchCriteria.forNewLaunches())
  expect(searchIntent.listingType).toBe('rent')
  recent.addRecentSearches(search('a'))
  expect(searchIntent.listingType).toBe('sale')
})
