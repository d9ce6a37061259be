// What counts is what the service takes and gives.
// oxlint-disable-next-line no-restricted-imports
import {createSandbox} from '@/sandbox/server'
import {searchListings} from '@kvt/listings/searchListings'
import {searchFor, withPick} from '@kvt/search/picks'
import {newSearch, type Search} from '@kvt/search/Search'
import {fetchSuggestions, type SuggestionItem, type SuggestionType} from './fetchSuggestions'

// Requests made through the global fetch end in an in-memory sandbox with 300 homes, which all
// tests here share. It must be in place before the first question is asked.
beforeAll(async () => {
  const sandbox = await createSandbox({inMemory: true, homes: 300})
  globalThis.fetch = async (input, init) => sandbox.fetch(new Request(input, init))
})

/**
 * The toggle is passed along explicitly, so fetchSuggestions doesn't read it from the
 * configuration.
 */
const ask = (text: string, only?: SuggestionType, lsotEnabled = true) =>
  fetchSuggestions({text, channel: 'buy', only, lsotEnabled}, new AbortController())
const rent = newSearch('rent')

// Each row gives a type, a text that should bring it up, and the way to make a search of the
// suggestion found.
test.each<[SuggestionType, string, (item: SuggestionItem) => Search]>([
  ['location', 'subang', item => withPick(rent, item)],
  ['transportationStation', 'bangsar', item => withPick(rent, item)],
  ['property', 'suites', item => searchFor(rent, {type: 'place', place: [{placeId: item.id}]})],
])('homes are found by a suggested %s', async (type, text, search) => {
  // Suggestions and listings are asked with the same setting, since ids from one should be
  // understood by the other.
  for (const lsotEnabled of [true, false]) {
    const items = await ask(text, undefined, lsotEnabled)
    const item = items.find(each => each.type === type)!
    expect((await searchListings(search(item), {lsotEnabled})).totalCount).toBeGreaterThan(0)
  }
})

test('only what can join the picks is asked for', async () => {
  const typesOf = async (only?: SuggestionType) => [...new Set((await ask('su', only)).map(({type}) => type))]
  expect(await typesOf('location')).toEqual(['location'])
  // Without a restriction, "su" has to bring at least three different types.
  expect((await typesOf()).length).toBeGreaterThan(2)
  expect((await ask('land')).some(({type, organisationId}) => type === 'developer' && organisationId)).toBe(true)
})
