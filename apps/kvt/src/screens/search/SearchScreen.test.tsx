import {act, fireEvent, screen} from '@testing-library/react'
import {ConnectionError} from '@/core/network/errors'
import {analyticsSink} from '@/platform/analytics-sink'
import {ROUTES} from '@kvt/base/routes'
import {navigationRef} from '@kvt/navigation/navigationRef'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {withChoice} from '@kvt/search/FiltersModel'
import {newSearch, type Search} from '@kvt/search/Search'
import {searchParameters} from '@kvt/search/searchParameters'
import {fetchSuggestions, type SuggestionItem} from './fetchSuggestions'
import {SearchScreen} from './SearchScreen'

jest.mock('./fetchSuggestions', () => ({fetchSuggestions: jest.fn()}))
const service = jest.mocked(fetchSuggestions)

const ampang: SuggestionItem = {id: 'A', type: 'location', title: 'Ampang', label: 'Area'}
const bangsar: SuggestionItem = {id: 'B', type: 'location', title: 'Bangsar', label: 'Area'}
const station: SuggestionItem = {id: 'S', type: 'transportationStation', title: 'Ampang Park'}
const tower: SuggestionItem = {id: 'T', type: 'property', title: 'Menara Selasih', label: 'Condominium'}
const named = (title: string) => ({multilanguagePlace: {enGB: {level50: title}}})

const cheap = {...newSearch('buy'), sortOrder: 'lowestPrice' as const}
cheap.filters = withChoice(cheap.filters, {priceRange: {max: 500_000}})

beforeEach(() => {
  jest.useFakeTimers()
  service.mockReset().mockResolvedValue([ampang, bangsar, station, tower])
})
afterEach(() => jest.useRealTimers())

const Results = () => null
const field = () => screen.getByRole<HTMLInputElement>('textbox')
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', {name}))
const pause = () => act(() => jest.advanceTimersByTimeAsync(400))

async function type(text: string) {
  fireEvent.change(field(), {target: {value: text}})
  await pause()
}

/** Opened above the results of a search. */
async function open(search: Search = cheap) {
  renderInApp({SearchResults: Results, Search: SearchScreen}, {params: {search}})
  act(() => navigationRef.navigate(ROUTES.Search, {search, isNavigateFromSearchResults: true}))
  await pause()
}

/** What the results show; they are on top again. */
function found() {
  const {routes} = navigationRef.getRootState()!
  expect(routes.map(({name}) => name)).toEqual(['SearchResults'])
  return (routes[0].params as {search: Search}).search
}

test('places are picked one after the other and taken off again; what was filtered and sorted stays', async () => {
  await open()
  await type('a')
  press(/^Ampang.*Area/)
  expect(field().value).toBe('')
  // No station is searched together with a place.
  expect(screen.queryByRole('button', {name: /Ampang Park/})).toBeNull()
  press(/^Bangsar/)
  press('Remove Ampang')
  await type('mont')
  expect(service.mock.lastCall![0]).toMatchObject({text: 'mont', only: 'location'})
  press('Search')
  expect(found()).toEqual({...cheap, type: 'place', customText: null, place: [{placeId: 'B', title: 'Bangsar'}], suggestion: [bangsar]})
})

test.each<[string, SuggestionItem, Partial<Search>]>([
  ['a building', tower, {type: 'place', place: [{placeId: 'T', title: 'Menara Selasih'}], suggestion: [tower]}],
  ['a building of flats', {...tower, ...named('Selasih')}, {type: 'place'}],
  ['a house, known by its name', {...tower, label: 'Bungalow', ...named('Block A-1, Level 2')}, {customText: 'Block A1 Level 2'}],
  [
    'a developer',
    {id: 'D', type: 'developer', title: 'Selasih Land', organisationId: 'O'},
    {type: 'developer', developer: {developerId: 'D', organisationId: 'O', title: 'Selasih Land'}},
  ],
])('%s is searched at once', async (_, item, target) => {
  service.mockResolvedValue([item])
  await open()
  await type('sel')
  press(new RegExp(item.title))
  expect(found()).toMatchObject({...target, filters: cheap.filters})
})

test('whoever types over a building searches for the words, within what they chose meanwhile', async () => {
  await open({...cheap, type: 'place', customText: null, place: [{placeId: 'T', title: 'Menara Selasih'}], suggestion: [tower]})
  const {value, selectionStart, selectionEnd} = field()
  expect(value.slice(selectionStart!, selectionEnd!)).toBe('Menara Selasih')
  fireEvent.click(screen.getByRole('radio', {name: 'Auction'}))
  fireEvent.change(field(), {target: {value: ' sea view '}})
  fireEvent.keyDown(field(), {key: 'Enter'})
  const filters = {...cheap.filters, microChannelCombination: 'auction'}
  expect(found()).toEqual({...cheap, customText: 'sea view', filters})
})

test.each<[string, boolean, string | undefined, object]>([
  ['words for the filters', true, 'sea view', {event_action: 'search', event_source: 'srpTapCustomText'}],
  ['the same building once more', false, undefined, {event_action: 'tapOnSuggestedLocation', event_target: 'buildings'}],
])('the operator hears of %s', async (_, isNavigateFromSearchFilters, words, told) => {
  const search: Search = {...cheap, type: 'place', customText: null, place: [{placeId: 'T', title: 'Menara Selasih'}], suggestion: [tower]}
  renderInApp({SearchResults: Results, SearchFilter: Results, Search: SearchScreen}, {params: {search}})
  if (isNavigateFromSearchFilters) act(() => navigationRef.navigate(ROUTES.SearchFilter, {search}))
  act(() => navigationRef.navigate(ROUTES.Search, {search, isNavigateFromSearchResults: true, isNavigateFromSearchFilters}))
  await pause()
  if (words) await type(words)
  fireEvent.keyDown(field(), {key: 'Enter'})
  expect(analyticsSink.told.findLast(({name}) => name === 'search')?.facts).toMatchObject(told)
})

test('the operator hears of a place that is searched by its words', () => {
  // It narrows them, and has no name of its own.
  const search = newSearch('buy', {customText: 'Desa Melati', place: [{placeId: 'P'}]})
  expect(searchParameters(search)).toMatchObject({listing_search_filters_location: 'Desa Melati'})
})

test('without a connection nobody waits for places in silence, and they come once it is back', async () => {
  service.mockRejectedValueOnce(new ConnectionError()).mockRejectedValueOnce(new ConnectionError())
  await open()
  await type('am')
  const notice = screen.getByText(/^We couldn’t load places/)
  await type('amp')
  // It neither comes and goes while somebody types, nor is it read out again.
  expect(screen.getByText(/^We couldn’t load places/)).toBe(notice)
  fireEvent(window, new Event('online'))
  await pause()
  expect(screen.queryByText(/^We couldn’t load places/)).toBeNull()
  expect(screen.getByRole('button', {name: /^Ampang.*Area/})).toBeTruthy()
})

test('an answer to an older text never shows', async () => {
  await open()
  let answerLate = (_: SuggestionItem[]) => {}
  service.mockReturnValueOnce(new Promise(resolve => (answerLate = resolve)))
  await type('ban')
  service.mockResolvedValueOnce([ampang])
  await type('amp')
  await act(async () => answerLate([bangsar]))
  expect(screen.getByRole('button', {name: /Ampang/})).toBeTruthy()
  expect(screen.queryByRole('button', {name: /Bangsar/})).toBeNull()
})

test('five places are the most, and nothing is no search', async () => {
  await open()
  press('Search')
  expect(screen.getByRole('alert').textContent).toMatch(/Type or choose/)
  service.mockResolvedValue(Array.from({length: 6}, (_, index) => ({...ampang, id: String(index), title: `Place ${index}`})))
  await type('place')
  for (let index = 0; index < 6; index++) press(new RegExp(`^Place ${index}`))
  expect(screen.getByRole('alert').textContent).toMatch(/up to 5/)
  expect(screen.getAllByRole('button', {name: /^Remove/})).toHaveLength(5)
  await act(() => jest.advanceTimersByTimeAsync(3000))
  expect(screen.getByRole('alert').textContent).toBe('')
})
