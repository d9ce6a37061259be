/*
 * Tests the view model without a screen, against a repository whose requests stay open until a
 * test answers them. `screen` keeps a resolver for each requested text, so a test can set texts in
 * a row, answer one of them and check which result is shown. The last test reads the table of
 * search choices directly.
 */
import {when} from 'mobx'
import {searchOptions} from '@/core/automation/tables/search'
import {abortedError} from '@/core/older/network/errorRecords'
import {Result} from '@/core/older/network/OlderResult'
import {AsteriskPlaceholderOutline} from '@/design-system/icons/AsteriskPlaceholderOutline'
import {buildConfig} from '@/platform/build-config'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {CONFIG} from './search-by/searchByChoices'
import type {SearchOptionsRepository} from './SearchOptionsRepository'
import {SearchOptionsViewModel} from './SearchOptionsViewModel'

const row = (displayText: string, objectType = 'DISTRICT', displayType = 'District') => ({
  objectType,
  objectId: displayText,
  displayText,
  displayType,
  displayDescription: 'Central',
})

/** Requests wait until they are answered by their text; one that is aborted fails at once. */
function screen() {
  const waiting = new Map<string, (result: unknown) => void>()
  // Requests are filed under the text as sent, which the view model trims: "ab " is answered as
  // "ab".
  const fetchSearchSuggestions = jest.fn(
    ({text, requestOptions}: any) =>
      new Promise<any>(resolve => {
        waiting.set(text, resolve)
        // Aborting resolves with a failure instead of rejecting. Once a request is answered, a
        // later abort has no effect, since a promise settles once.
        requestOptions.abortController.signal.addEventListener('abort', () => resolve(new Result(false, abortedError, 3)))
      }),
  )
  const options = new SearchOptionsViewModel({
    searchOptionsRepository: {fetchSearchSuggestions} as unknown as SearchOptionsRepository,
    appState: {country: 'sg'},
    mapsRepository: {getCurrentLocation: jest.fn()},
    mrtDataService: {poiIdToStationIdMap: {}, ready: Promise.resolve()},
  })
  const answer = async (text: string, result: unknown) => {
    waiting.get(text)!(result)
    // Suggestions are stored in the same action that ends the loading, so they are in place when
    // this resolves.
    await when(() => !options.fetchInfo.isLoading)
  }
  return {options, answer, fetchSearchSuggestions}
}

afterEach(() => {
  // `setData` reads the country on every call, so a changed one would carry over into the next
  // test.
  buildConfig.COUNTRY = 'sg'
})

test('suggests for what is typed now, never for an older text', async () => {
  const {options, answer, fetchSearchSuggestions} = screen()
  options.text = 'a'
  options.text = 'ab '
  await Promise.resolve()
  // The aborted request for "a" ends in a failure, which must neither show as an error nor stop
  // the loading of the newer one.
  expect(options).toMatchObject({error: null, fetchInfo: {isLoading: true}, areSuggestionsCurrent: false})
  await answer('ab', new Result(true, [row('Abingdon')], 200))
  expect(options.suggestions.map(({displayText}) => displayText)).toEqual(['Abingdon'])
  expect(options.areSuggestionsCurrent).toBe(true)
  expect(fetchSearchSuggestions).toHaveBeenCalledTimes(2)

  options.text = 'abx'
  expect(options.areSuggestionsCurrent).toBe(false)
  // A space is text enough to keep the suggestions on view, but too little to ask for: the count
  // stays at the 3 requests for "a", "ab " and "abx".
  options.text = ' '
  expect(options).toMatchObject({suggestions: [], isSuggestionsVisible: true, isNoResultsVisible: false})
  expect(fetchSearchSuggestions).toHaveBeenCalledTimes(3)
})

test('says that nothing was found, also when the service fails', async () => {
  const {options, answer} = screen()
  options.text = 'x'
  // The list is empty but the request still runs, and "nothing found" has to wait for its end.
  expect(options.isNoResultsVisible).toBe(false)
  await answer('x', new Result(false, {message: 'Down'}, 500))
  expect(options).toMatchObject({error: 'Down', isNoResultsVisible: true})
  options.text = 'xy'
  expect(options.fetchInfo.isLoading).toBe(true)
  // Resetting in the middle of a request also ends the loading state.
  options.reset()
  expect(options).toMatchObject({text: '', isNoResultsVisible: false, fetchInfo: {isLoading: false}})
})

test('a page that still slides away takes nothing from the next one', () => {
  const {options} = screen()
  const close = options.open()
  options.text = 'old'
  const closeNext = options.open()
  expect(options.text).toBe('')
  options.text = 'new'
  // The second `open` has made another page current, so closing the first one leaves "new" alone.
  close()
  expect(options.text).toBe('new')
  closeNext()
  expect(options.text).toBe('')
})

test('opens with the place that was chosen, and tells when something else is typed', () => {
  const {options, fetchSearchSuggestions} = screen()
  options.extractAutoSuggestionItem(AutoSuggestionItem.fromProperty(4, 'The Reef'))
  expect(options).toMatchObject({text: 'The Reef', isTextEdited: false})
  // The name goes through the same setter as typing and so fetches once, but the edit mark is
  // taken back afterwards.
  expect(fetchSearchSuggestions).toHaveBeenCalledTimes(1)
  // Texts are compared untrimmed, so even one trailing space counts as an edit.
  options.text = 'The Reef '
  expect(options.isTextEdited).toBe(true)
})

// The country and the type decide together: a description is kept only for the types listed for
// that country, and is emptied otherwise.
test.each([
  ['sg', 'SCHOOL', 'Central'],
  ['sg', 'DISTRICT', ''],
  ['th', 'DISTRICT', 'Central'],
  ['my', 'STREET', 'Central'],
] as const)('in %s a %s says where it is: "%s"', async (country, type, description) => {
  buildConfig.COUNTRY = country
  const {options} = screen()
  options.setData([row('A', type), row('B', type, ' ')])
  expect(options.suggestions[0].displayDescription).toBe(description)
  // The second row has a blank display type, which gives it the placeholder icon.
  expect(options.suggestions.map(({icon}) => icon === AsteriskPlaceholderOutline)).toEqual([false, true])
})

test('takes over an earlier search of the same intent only', () => {
  const {options} = screen()
  const target = SearchCriteria.newRentalResidential()
  // The source is for sale and the target for rent, so nothing is copied, not even the price of 5.
  // The next source matches and brings it over.
  options.loadFromSearchCriteria(target, new SearchCriteria({...SearchCriteria.newResidential(), maxprice: 5}))
  expect(target.getMaxPrice()).toBeUndefined()
  options.loadFromSearchCriteria(target, new SearchCriteria({...SearchCriteria.newRentalResidential(), maxprice: 5}))
  expect(target.getMaxPrice()).toBe(5)
  options.setFilterOption('sell')
  expect(options.selectedListingType).toBe('sale')
})

test('offers estates to who looks for a home that stands', () => {
  const {sg} = CONFIG(searchOptions)
  const offered = (search: {market?: string; isNewLaunchSearch?: boolean}) =>
    sg.searchOptions.filter(({isVisible}) => isVisible?.(search) ?? true).map(({type}) => type)
  expect(offered({market: 'residential'})).toEqual(['CURRENT_LOCATION', 'LOCATION', 'MRT', 'DISTRICT', 'HDB', 'AREA', 'ANYWHERE'])
  expect(offered({market: 'commercial'})).not.toContain('HDB')
  expect(offered({isNewLaunchSearch: true})).not.toContain('HDB')
})
