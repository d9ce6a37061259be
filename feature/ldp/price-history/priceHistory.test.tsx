/*
 * Renders the price history with its real atoms, use case, repository and in-memory database, and
 * replaces the API with a mock. The tests then compare three things: what is on the page, which
 * filters were asked for, and which events were reported.
 */
import {fireEvent, screen, waitFor, within} from '@testing-library/react'
import {useAtomValue} from 'jotai'
import {PastTransactionsApi} from '@/core/api/mobile-bff/PastTransactionsApi'
import type {BuildProfile} from '@/core/config/BuildProfile'
import type {PastTransaction} from '@/core/insights/transactions/PastTransaction'
import {NonPersistentDatabase} from '@/core/storage/in-memory/NonPersistentDatabase'
import {linking} from '@/platform/linking'
import {readTexts} from '../sections/testing/listingOf'
import {renderSection} from '../sections/testing/renderSection'
import {PastTransactions} from './PastTransactions'
import {pastTransactionsUiAtom} from './pastTransactionsUiAtom'

// The tests find elements by their English texts, so these must be loaded first.
beforeAll(() => readTexts())

/**
 * Applies the visibility check, which the section doesn't make itself.
 */
const Section = () => (useAtomValue(pastTransactionsUiAtom).visibility ? <PastTransactions /> : null)

/**
 * Sale number 3 is dated 2024-03-05 and costs 300,000. The count must stay below 10, as a tenth
 * would get the month 010.
 */
const sales = (count: number): PastTransaction[] =>
  Array.from({length: count}, (_, index) => ({contractDate: `2024-0${index + 1}-05`, transactedPrice: 100_000 * (index + 1)}))

/**
 * Opens the section for a flat with three bedrooms that is for sale, which is where the filter for
 * 3 bedrooms in the tests comes from.
 */
async function open(getPastTransactions: jest.Mock, buildProfile: BuildProfile = 'sg') {
  const page = await renderSection(Section, {
    answer: {
      listingType: {code: 'SALE'},
      location: {street: 'Amber Road'},
      project: {legacyId: 53, name: 'Amber Park', property: {type: {code: 'N'}}},
      unitDetails: {configuration: {bedrooms: {value: 3}}},
    },
    buildProfile,
    services(container) {
      // A new database for each page, so no test finds answers stored by another.
      container.bind(NonPersistentDatabase).toConstantValue(new NonPersistentDatabase('app'))
      container.bind(PastTransactionsApi).toConstantValue({getPastTransactions} as unknown as PastTransactionsApi)
    },
  })
  // A function, so that it sees the calls made up to the moment it is used.
  return {...page, asked: () => getPastTransactions.mock.calls.map(([{transactionFilter}]) => transactionFilter)}
}

const answer = (count: number) => jest.fn(async () => ({transactions: sales(count), lastUsedLocationLevel: 'propertyIdZorva'}))
/**
 * Counts prices such as S$ 100K, one in each row.
 */
const rows = () => screen.queryAllByText(/^S\$\s\d+K$/).length

test('shows the newest sales of homes like this one, and all of them over the page', async () => {
  const {asked, events} = await open(answer(7))
  expect(await screen.findByText('Transactions in Amber Park')).toBeTruthy()
  expect(rows()).toBe(5)
  expect(asked()).toMatchObject([{transactionType: 'sale', bedroom: ['3']}])
  fireEvent.click(screen.getByRole('button', {name: 'See all 7'}))
  // Searches inside the dialog, because the preview behind it still has its own five prices.
  expect(within(await screen.findByRole('dialog')).getAllByText(/^S\$\s\d+K$/)).toHaveLength(7)
  expect(events()).toMatchObject([{name: 'priceWidget', action: 'Click See All Transactions', bed: ['3'], tab: 'Buy'}])
})

test('sales from further away say so before anybody compares their prices', async () => {
  const ask = jest.fn(async () => ({transactions: sales(2), lastUsedLocationLevel: 'streetName'}))
  await open(ask)
  const said = await screen.findByText('From anywhere on Amber Road, not only here')
  // The result describes where the price stands relative to the note, so following means the note
  // comes first.
  expect(said.compareDocumentPosition(screen.getAllByText(/^S\$\s\d+K$/)[0])).toBe(Node.DOCUMENT_POSITION_FOLLOWING)
})

test('what could not be had is not called nothing, and is asked for once more', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  // The first call fails, the second gives an answer without transactions, and later calls give
  // two sales. Both of the first two must end in a Retry button.
  const ask = answer(2)
    .mockRejectedValueOnce(new Error('down'))
    .mockResolvedValueOnce({} as never)
  await open(ask)
  fireEvent.click(await screen.findByRole('button', {name: 'Retry'}))
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(2))
  fireEvent.click(await screen.findByRole('button', {name: 'Retry'}))
  await waitFor(() => expect(rows()).toBe(2))
})

test('filters are applied together, taken back one by one, and nothing is asked twice', async () => {
  const {asked, events} = await open(answer(1))
  await screen.findByText('Transactions in Amber Park')
  fireEvent.click(screen.getByRole('button', {name: 'Filters'}))
  fireEvent.click(await screen.findByRole('checkbox', {name: '2'}))
  fireEvent.change(screen.getByLabelText('Min size (sqft)'), {target: {value: '1,100 '}})
  // Ticking and typing alone send nothing; the second request waits for Apply.
  expect(asked()).toHaveLength(1)
  fireEvent.click(screen.getByRole('button', {name: 'Apply'}))
  // The 3 was already chosen from the listing and the 2 is added. The typed size loses its comma
  // and space.
  await waitFor(() => expect(asked().at(-1)).toMatchObject({bedroom: ['2', '3'], minSize: '1100'}))

  // Takes away the 2 and the size, so only 3 bedrooms are left to carry over to the rentals.
  for (const chip of ['Remove 2 bedrooms', 'Remove From 1,100 sqft']) fireEvent.click(screen.getByRole('button', {name: chip}))
  fireEvent.click(screen.getByRole('tab', {name: 'Rentals'}))
  await waitFor(() => expect(asked().at(-1)).toMatchObject({transactionType: 'rent', bedroom: ['3']}))
  // Going back to sales repeats the very first query, which is answered from the database, so this
  // number must not grow.
  const {length} = asked()
  fireEvent.click(screen.getByRole('tab', {name: 'Sales'}))
  await waitFor(() => expect(rows()).toBe(1))
  expect(asked()).toHaveLength(length)
  // Tabs have no filter method, and trimming removes the space this leaves.
  expect(events().map(({action, filterMethod = ''}) => `${action} ${filterMethod}`.trim())).toEqual([
    'Apply Filter modal',
    'Apply Filter chip',
    'Apply Filter chip',
    'Click Rent',
    'Click Buy',
  ])
})

test('Malaysia’s newest sales are on the site, and a place that has no others still leads there', async () => {
  // Replaced so that the press opens nothing and the address can be checked.
  const openURL = jest.spyOn(linking, 'openURL').mockResolvedValue()
  await open(answer(3), 'my')
  fireEvent.click(await screen.findByRole('link', {name: /See the latest sales on/}))
  expect(openURL).toHaveBeenCalledWith(expect.stringContaining('/transactions/residential/'))
  expect(screen.queryByText('No sales found')).toBeNull()
})

test('a place without sales says so', async () => {
  await open(answer(0))
  expect(await screen.findByText('No sales found')).toBeTruthy()
})

test('Thailand has no register', async () => {
  const {asked} = await open(answer(3), 'th')
  // The section isn't mounted at all, so there is neither text nor a request.
  expect([document.body.textContent, asked()]).toEqual(['', []])
})
