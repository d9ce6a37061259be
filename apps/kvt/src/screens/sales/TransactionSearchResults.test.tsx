/*
 * Checks the screens of past sales by what a visitor can read and press, and by what analytics
 * receive, with `graphql` mocked. Screens are rendered inside the app with a new bookmark store,
 * while the last table renders `SaleRow` alone. Unless a test tells queries apart, the mock gives
 * all of them the same object, so one answer may hold the keys of several queries.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {ConnectionError} from '@/core/network/errors'
import {analyticsSink} from '@/platform/analytics-sink'
import {graphql, GraphQLError} from '@kvt/base/graphql'
import {bookmarkMembers} from '@kvt/listings/bookmarks/Bookmarks'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {newPropertyConfig, newTransactionSearch} from '@kvt/search/TransactionSearch'
import {AllTransactionsScreen} from './AllTransactionsScreen'
import {SaleRow} from './SaleRow'
import {kindOf} from './transactionQueries'
import {TransactionSearchFilterScreen} from './TransactionSearchFilterScreen'
import {TransactionSearchResultsScreen} from './TransactionSearchResultsScreen'

// Only `graphql` is replaced. `GraphQLError` stays real, so an error made here is of the class the
// app itself knows.
jest.mock('@kvt/base/graphql', () => ({...jest.requireActual('@kvt/base/graphql'), graphql: jest.fn()}))

test('sales that could not be loaded are not called none', async () => {
  jest.mocked(graphql).mockRejectedValue(new ConnectionError())
  renderInApp({TransactionSearchResults: TransactionSearchResultsScreen}, {store: bookmarkMembers.newStore()})
  await screen.findByRole('button', {name: 'Retry'})
  // Asked only after "Retry" has appeared; earlier the text could be missing just because nothing
  // had come yet.
  expect(screen.queryByText('No sales found')).toBeNull()
})

test('where nothing was sold, nobody hears of a failure before the list has come', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const none = new GraphQLError([{message: 'Transactions not found'}])
  // Settled by hand, so that the snapshot can fail while the list is still on its way.
  const list = Promise.withResolvers<never>()
  // The query is known by its text: the one with `transactionSnapshot` is refused at once, any
  // other waits for `list`.
  jest.mocked(graphql).mockImplementation(document => (document.includes('transactionSnapshot') ? Promise.reject(none) : list.promise))
  renderInApp({TransactionSearchResults: TransactionSearchResultsScreen}, {store: bookmarkMembers.newStore()})
  // One turn of the timers lets the refusal and the renders after it run. Without it the next
  // check could pass before anything had failed.
  await act(() => new Promise(resolve => setTimeout(resolve)))
  expect(screen.queryByRole('button', {name: 'Retry'})).toBeNull()
  list.reject(none)
  expect(await screen.findByText('No sales found')).toBeTruthy()
})

// The last column is the note on the median per square foot. The flat and the house share a
// category, so there the type has to decide; the last two have no type, so the category does.
test.each([
  ['a flat', 'Condominium', '', 'RESIDENTIAL', 'Of floor'],
  ['a house', 'Terraced House', 'leasehold', 'RESIDENTIAL', 'Of land'],
  ['a farm, whose tenure alone is told,', '', 'freehold', 'AGRICULTURE', 'Of land'],
  ['a home of any type', '', '', 'RESIDENTIAL', 'Of land for houses, of floor for flats'],
] as const)('a square foot of %s is named by what it is of', async (_, type, tenure, category, note) => {
  jest.mocked(graphql).mockResolvedValue({transactionSnapshot: {pricePerSqft: {median: 500}}, transactionSearch: {items: [{price: 1}]}})
  // Type and kind are given together, with the kind from `kindOf`, as `salesOf` does for a project
  // that is opened.
  const place = {locationId: '1', name: 'Akasia', locationType: 'PROPERTY_NAME', type, kind: kindOf(type, tenure)} as const
  const params = {transactionSearch: newTransactionSearch(place, newPropertyConfig(category))}
  renderInApp({TransactionSearchResults: TransactionSearchResultsScreen}, {store: bookmarkMembers.newStore(), params})
  expect(await screen.findByText(note)).toBeTruthy()
})

test('what the register doesn’t tell takes nothing else away', async () => {
  // Only the median price and the number of sales are known. The null price per square foot and
  // the null window must not keep the price from being shown.
  const answers = {transactionSnapshot: {totalTransaction: 3, price: {median: 500_000}, pricePerSqft: null, transactionWindow: null}}
  jest.mocked(graphql).mockResolvedValue({...answers, transactionSearch: {items: [], meta: {totalCount: 3, totalTransaction: 3}}})
  renderInApp({TransactionSearchResults: TransactionSearchResultsScreen}, {store: bookmarkMembers.newStore()})
  expect(await screen.findByText('RM 500,000')).toBeTruthy()
})

test('who sees what was paid can compare what is asked, and by whom', async () => {
  // The 600 is of land: 900,000 for 1,500 square feet. Over the floor of 2,000 it would be 450, so
  // the label "land" matters.
  const house = {
    id: '1',
    channels: ['sale'],
    prices: [{type: 'sale', min: 900_000, max: 900_000}],
    attributes: {builtUp: '2,000', landArea: '1,500', pricePerSizeUnitLandArea: '600', furnishing: 'Unfurnished'},
    listers: [{id: 'ann', name: 'Ann'}],
  }
  // Only listings are answered; the snapshot and the list of sales find nothing under their own
  // keys, and the offers must show all the same.
  jest.mocked(graphql).mockResolvedValue({ascListings: {items: [house], totalCount: 1}})
  renderInApp({TransactionSearchResults: TransactionSearchResultsScreen}, {store: bookmarkMembers.newStore()})
  const facts = ['RM\u00a0600 psf land', '2,000\u00a0sqft', '1,500\u00a0sqft land', 'Unfurnished', 'Listed by Ann']
  // Homes to buy and to rent get the same answer, so more than one row may match, and the first
  // will do.
  const [row] = await screen.findAllByRole('link', {name: /Ann$/})
  for (const fact of facts) expect(row.textContent).toContain(fact)
})

test('a project that lost its place costs one row, and an unknown sum nothing', async () => {
  const location = {id: '1', locationType: 'PROPERTY_NAME', name: {displayName: {enGB: 'Akasia Court'}}}
  // The first item has no location. The heading still counts two projects, as `totalCount` says,
  // while only the second gets a row.
  const items = [null, location].map(place => ({location: place, transactionCount: 2}))
  const transactionSearch = {items, meta: {totalCount: 2, totalTransaction: null}}
  jest.mocked(graphql).mockResolvedValue({transactionSnapshot: {totalTransaction: null}, transactionSearch})
  renderInApp({TransactionSearchResults: TransactionSearchResultsScreen}, {store: bookmarkMembers.newStore()})
  expect(await screen.findByText('2 projects')).toBeTruthy()
  // A row of a project has one such text, so this counts the rows.
  expect(screen.getAllByText(/^Median –/)).toHaveLength(1)
})

test('the page of all sales tells what they are of, and when they were', async () => {
  const transactionWindow = {from: '2023-12-25', to: '2026-12-25'}
  const transactionSearch = {items: [{price: 500_000}], transactionWindow, meta: {totalCount: 1, totalTransaction: 1}}
  jest.mocked(graphql).mockResolvedValue({transactionSearch})
  // No filters are given, so the "Residential" expected below comes from the defaults.
  const search = newTransactionSearch({locationId: '1', name: 'Akasia Court', locationType: 'PROPERTY_NAME'})
  const params = {title: 'Akasia Court', transactionSearch: search}
  renderInApp({AllTransactionsListing: AllTransactionsScreen}, {store: bookmarkMembers.newStore(), params})
  expect(await screen.findByText('Residential · Dec 2023 to Dec 2026')).toBeTruthy()
})

test('who goes back from there has chosen the order of the page below, too', async () => {
  const transactionSearch = {items: [{location: {id: '1', locationType: 'PROPERTY_NAME'}, transactionCount: 2}], meta: {totalCount: 1}}
  jest.mocked(graphql).mockResolvedValue({transactionSearch})
  const params = {title: 'Ipoh', transactionSearch: newTransactionSearch({locationId: '1', name: 'Ipoh', locationType: 'CITY'})}
  const {unmount} = renderInApp({AllTransactionsListing: AllTransactionsScreen}, {store: bookmarkMembers.newStore(), params})
  fireEvent.click(await screen.findByRole('button', {name: 'Sort: Most sales'}))
  fireEvent.click(await screen.findByRole('radio', {name: 'Highest price'}))
  await screen.findByRole('button', {name: 'Sort: Highest price'})
  // Emptied only after the new order is in place, so that what is left in the log comes from
  // leaving the page.
  const log = jest.spyOn(analyticsSink, 'log').mockClear()
  unmount()
  // `toMatchObject` wants arrays of the same length, so a second event would fail the test, too.
  expect(log.mock.calls).toMatchObject([['transaction_search', {event_source: 'transactionArea-sort', event_target: 'median-price-desc'}]])
})

test('filters of past sales go only once somebody has said so, and reports know which', async () => {
  jest.mocked(graphql).mockResolvedValue({transactionSearch: {items: [{price: 1}], meta: {totalCount: 1}}})
  const config = {...newPropertyConfig(), tenure: 'FREEHOLD'}
  const params = {transactionSearch: newTransactionSearch({locationId: '1', name: 'Ipoh', locationType: 'CITY'}, config)}
  renderInApp({TransactionSearchFilter: TransactionSearchFilterScreen}, {store: bookmarkMembers.newStore(), params})
  // `hidden` lets the radio be found even while a dialog hides the page from accessibility
  // queries. The state is read as text, hence 'true' in quotes.
  const isFreehold = () => screen.getByRole<HTMLElement>('radio', {name: 'Freehold', hidden: true}).ariaChecked
  const log = jest.spyOn(analyticsSink, 'log').mockClear()
  fireEvent.click(await screen.findByRole('button', {name: 'Clear all'}))
  // The first press only opens the dialog: the filter still stands and nothing has been reported.
  expect([isFreehold(), log.mock.calls]).toEqual(['true', []])
  // The dialog's button has the same name as the one on the page and comes after it, so the last
  // match is the one that confirms.
  fireEvent.click(screen.getAllByRole('button', {name: 'Clear all'}).at(-1)!)
  await waitFor(() => expect(isFreehold()).not.toBe('true'))
  // The draft has lost its tenure by now, yet the report names freehold, since it tells what was
  // taken back.
  expect(log.mock.calls).toMatchObject([['transaction_search', {event_action: 'resetFilter', transaction_tenure: 'freehold'}]])
})

test('an answer of another kind is a failure, not that nothing was sold', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  // The items have neither a price nor a `transactionCount`, so they are neither sales nor
  // projects, though the total says there are two.
  jest.mocked(graphql).mockResolvedValue({transactionSnapshot: {}, transactionSearch: {items: [{}, {}], meta: {totalCount: 2}}})
  renderInApp({TransactionSearchResults: TransactionSearchResultsScreen}, {store: bookmarkMembers.newStore()})
  await screen.findByRole('button', {name: 'Retry'})
  expect(screen.queryByText('No sales found')).toBeNull()
})

// An acre is 43,560 square feet, so the farm's 435,600 make 10 acres and the small plot's 4,356
// make 0.1. The farm's 9 is expected as a price of land, though it also has a built-up size.
test.each([
  ['a flat tells its size and its street', {builtUpSqft: 900, street: 'Jalan 1/2'}, ['900\u00a0sqft', '5 Mar 2026 · Jalan 1/2']],
  [
    'a farm has land and no floor',
    {propertyCategoryType: 'AGRICULTURE', builtUpSqft: 1501, floors: 2, lotSizeSqft: 435_600, pricePerSqft: 9},
    ['RM\u00a09 psf land', '10\u00a0acres land'],
  ],
  ['a small plot is told in both measures', {propertyCategoryType: 'LAND', lotSizeSqft: 4356}, ['0.1\u00a0acres (4,356\u00a0sqft) land']],
] as const)('%s', (_, sale, texts) => {
  const item = {saleDate: '2026-03-05', price: 500_000, ...sale}
  const {container} = render(<SaleRow item={item} onPress={() => {}} />)
  // Looked for in the text of the whole row, because several facts are joined into one string.
  for (const text of texts) expect(container.textContent).toContain(text)
})
