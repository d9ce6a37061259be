/*
 * Drives FilterViewModel through edits as the filter screen would make them and checks the edited
 * copy, the search sent and the count. The helper editing joins a view model to a new store, with
 * a count function of the test's choosing and home 7 hidden. Tests change filters through set,
 * which goes through updateValue, and read the result through edited. Time is faked, so a count or
 * a retry happens only when a test advances the clock, and the connection comes back only when a
 * test tells mockListeners.
 */
import {initializeI18n} from '@/core/i18n/older/t'
import {noNetworkError, timeoutError} from '@/core/older/network/errorRecords'
import {Result} from '@/core/older/network/OlderResult'
import type {FilterId} from '@zv/criteria/filterFields'
import {type CriteriaRecord, SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {SearchParams} from '@zv/criteria/searchParams'
import {searchMembers} from '../searchMembers'
import {FilterViewModel} from './FilterViewModel'

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names start with mock. Nothing is removed on unsubscribing, so listeners of earlier tests stay
 * in the list.
 */
const mockListeners: ((state: {isConnected: boolean}) => void)[] = []
jest.mock('@/platform/connectivity', () => ({connectivity: {subscribe: (hear: never) => (mockListeners.push(hear), () => {})}}))

const count = (listings_count: number) => new Result(true, {listings_count}, 200)

function editing(search: CriteriaRecord, countListings: (search: SearchParams) => Promise<Result> = async () => count(0)) {
  const store = searchMembers.newStore()
  const viewModel = new FilterViewModel({
    ...store,
    filterDataService: store.filterDataService,
    appState: store.appState,
    listingsRepository: {fetchListingsCount: countListings as never},
    listingHideRepository: {hiddenIds: new Set([7]), ready: async () => {}},
  })
  const criteria = new SearchCriteria({...SearchCriteria.newResidential(), ...search})
  viewModel.loadSearchCriteria(criteria)
  const set = (filters: Partial<Record<FilterId, unknown>>) => {
    // Filters are set one by one in the order they are written, so a later one meets the search
    // that the earlier ones left.
    for (const [id, value] of Object.entries(filters)) viewModel.updateValue(value, id as FilterId)
  }
  // A function, because turning, resetting and loading put a new object in searchCriteria. A
  // reference taken earlier would go stale.
  return {viewModel, criteria, set, edited: () => viewModel.searchCriteria}
}

beforeAll(() => initializeI18n('en-SG'))
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a search turned to renting keeps what both sides know, and each side finds its own again', () => {
  const {set, edited, criteria} = editing({maxprice: 900_000, tenure: ['F'], baths: ['2']})
  set({listing_type: 'rent'})
  expect(edited()).toMatchObject({listing_type: 'rent', baths: ['2'], maxprice: undefined, tenure: undefined})
  set({maxprice: 4000, lease_term: ['1YR'], baths: ['3']})
  // Fields of the sale side come from the search put aside at the first turn, hence 900,000 and
  // not 4000. Baths belong to both sides, so the later ['3'] stays.
  set({listing_type: 'sale'})
  expect(edited()).toMatchObject({listing_type: 'sale', baths: ['3'], maxprice: 900_000, tenure: ['F'], lease_term: undefined})
  set({listing_type: 'rent'})
  expect(edited()).toMatchObject({maxprice: 4000, lease_term: ['1YR']})
  // The loaded criteria are copied, so no edit may reach them before applied.
  expect(criteria).toMatchObject({listing_type: 'sale', maxprice: 900_000, baths: ['2']})
})

test('a room is sought on the side of rentals only, bedrooms on each side', () => {
  const {set, edited} = editing({listing_type: 'rent', rentalType: 'room', beds: ['-1'], roomType: ['MASTER']})
  set({listing_type: 'sale'})
  expect(edited().beds).toBeUndefined()
  set({beds: ['3']})
  // Beds are normally carried across. Here the side put aside holds ['-1'], so each side gets its
  // own beds back: ['-1'] for rent, then ['3'] for sale.
  set({listing_type: 'rent'})
  expect(edited()).toMatchObject({beds: ['-1'], rentalType: 'room', roomType: ['MASTER']})
  set({listing_type: 'sale'})
  expect(edited().beds).toEqual(['3'])
})

test('a filter that no longer shows is taken off', () => {
  const {set, edited} = editing({property_type: 'L', minsize_land: 2000})
  expect(edited().minsize_land).toBe(2000)
  set({property_type: 'N'})
  expect(edited().minsize_land).toBeUndefined()
})

test('a filter that is switched off here stays in its place while what a link has set there is changed', () => {
  const {viewModel, set} = editing({isVerifiedListing: true})
  const rows = () => viewModel.filterComponentList.flatMap(({id}) => id)
  const before = rows()
  expect(before).toContain('isVerifiedListing')
  // Only the edited copy changes. The criteria that were opened still say true, and the row must
  // hold its place by them.
  set({isVerifiedListing: false})
  expect(rows()).toEqual(before)
})

test('an earlier search for a room, or for whole units, can be turned to any homes', () => {
  const {viewModel, set} = editing({listing_type: 'rent', rentalType: 'room', beds: ['-1']})
  set({beds: ['2']})
  expect(viewModel.searchCriteriaParam.bedrooms).toEqual([2])
  // Emptying the bedrooms must give no bedrooms at all, not bring back the room that was sought at
  // first.
  set({beds: []})
  expect(viewModel.searchCriteriaParam.bedrooms).toBeUndefined()
})

test.each(['-1', undefined])('a type that is taken back by %s leaves the search as it was', nothing => {
  const {set, edited, criteria} = editing({property_type_code: []})
  set({property_type: 'N'})
  set({property_type: nothing})
  // Comparing the text also catches a changed order of fields and an empty list that has become
  // undefined, though not a field that is merely undefined.
  expect(JSON.stringify(edited())).toBe(JSON.stringify(criteria))
})

test('who leaves without applying finds the changes again, as long as the search is the same', () => {
  const {viewModel, set, criteria, edited} = editing({})
  set({beds: ['3']})
  viewModel.loadSearchCriteria(criteria)
  expect(edited().beds).toEqual(['3'])
  // This changes the same object in place. Loading compares its JSON as well as its identity, so
  // the kept edits are dropped.
  criteria.setBaths(['1'])
  viewModel.loadSearchCriteria(criteria)
  expect(edited()).toMatchObject({beds: undefined, baths: ['1']})
  set({beds: ['4']})
  expect(viewModel.applied()).toMatchObject({beds: ['4'], filterOrigin: 'MoreFilter'})
  // The criteria are unchanged, but applied has forgotten what was opened, so a new copy is taken.
  viewModel.loadSearchCriteria(criteria)
  expect(edited().beds).toBeUndefined()
})

test('all filters taken off come back until another one is chosen', () => {
  const {viewModel, set, edited} = editing({agent_id: 5, beds: ['3']})
  viewModel.resetFilter()
  expect(edited()).toMatchObject({agent_id: 5, listing_type: 'sale', market: 'residential', beds: undefined})
  viewModel.undoReset()
  expect(edited().beds).toEqual(['3'])
  viewModel.resetFilter()
  set({baths: ['1']})
  expect(viewModel.isResetUndoable).toBe(false)
})

test('the number is that of the latest choice, without hidden homes, and comes back with the connection', async () => {
  const asked: {search: SearchParams; answer: (result: Result) => void}[] = []
  const {viewModel, set} = editing({}, search => new Promise(answer => asked.push({search, answer: answer as never})))
  await jest.advanceTimersByTimeAsync(0)
  const stop = viewModel.followListingsCount()
  await jest.advanceTimersByTimeAsync(0)
  set({beds: ['1']})
  set({beds: ['1', '2']})
  // The second choice restarts the 80 ms delay of the first, so both lead to one request, the
  // second in all.
  await jest.advanceTimersByTimeAsync(1000)
  expect(asked.map(({search}) => search.bedrooms)).toEqual([undefined, [1, 2]])
  expect(asked[1].search.excludeListingId).toEqual([7])

  asked[1].answer(count(20))
  // The older request answers last, and its 500 must not replace the 20.
  asked[0].answer(count(500))
  await jest.advanceTimersByTimeAsync(0)
  expect(viewModel.listingsCount).toBe(20)

  set({beds: ['3']})
  // The count starts after 80 ms and the old number stands for 600 ms more, until 680: still there
  // at 500, gone at 1000.
  await jest.advanceTimersByTimeAsync(500)
  expect(viewModel.listingsCount).toBe(20)
  await jest.advanceTimersByTimeAsync(500)
  expect(viewModel.listingsCount).toBeUndefined()
  asked[2].answer(new Result(false, noNetworkError, 0))
  await jest.advanceTimersByTimeAsync(0)
  expect(viewModel.listingsCount).toBeUndefined()
  // The retry has to go out within this call, as asked[3] is answered next without the clock
  // moving.
  mockListeners.forEach(tell => tell({isConnected: true}))
  asked[3].answer(count(9))
  await jest.advanceTimersByTimeAsync(0)
  expect(viewModel.listingsCount).toBe(9)
  stop()
})

test('a number that took too long is asked for again, as long as the page is open', async () => {
  const late = new Result(false, timeoutError(2000), 0)
  const answers = [late, late, count(12), late]
  const countListings = jest.fn(async () => answers.shift()!)
  const {viewModel, set} = editing({}, countListings)
  const stop = viewModel.followListingsCount()
  await jest.advanceTimersByTimeAsync(500)
  expect(viewModel.listingsCount).toBeUndefined()
  await jest.advanceTimersByTimeAsync(5000)
  expect(viewModel.listingsCount).toBe(12)
  set({beds: ['3']})
  await jest.advanceTimersByTimeAsync(500)
  // Three requests led to 12 and the new choice made the fourth, which failed. Stopping cancels
  // its retry, so a minute later there are still four.
  stop()
  await jest.advanceTimersByTimeAsync(60_000)
  expect(countListings).toHaveBeenCalledTimes(4)
})

test('so is the number without a filter, a few times', async () => {
  const late = new Result(false, timeoutError(2000), 0)
  const answers = [late, count(30)]
  const {viewModel} = editing({beds: ['3']}, async () => answers.shift() ?? late)
  const without = viewModel.countWithout(['beds'])
  // The promise is awaited only after the clock has moved. Awaited first, it would hang on the
  // faked pause between tries.
  await jest.advanceTimersByTimeAsync(2000)
  expect(await without).toBe(30)
  const never = viewModel.countWithout(['beds'])
  await jest.advanceTimersByTimeAsync(60_000)
  // With every answer late it gives up after three tries and resolves to undefined instead of
  // throwing.
  expect(await never).toBeUndefined()
})
