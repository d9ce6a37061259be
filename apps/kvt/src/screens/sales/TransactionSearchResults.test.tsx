import {screen} from '@testing-library/react'
import {ConnectionError} from '@/core/network/errors'
import {graphql} from '@kvt/base/graphql'
import {bookmarkMembers} from '@kvt/listings/bookmarks/Bookmarks'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {TransactionSearchResultsScreen} from './TransactionSearchResultsScreen'

jest.mock('@kvt/base/graphql', () => ({...jest.requireActual('@kvt/base/graphql'), graphql: jest.fn()}))

test('sales that could not be loaded are not called none', async () => {
  jest.mocked(graphql).mockRejectedValue(new ConnectionError())
  renderInApp({TransactionSearchResults: TransactionSearchResultsScreen}, {store: bookmarkMembers.newStore()})
  await screen.findByRole('button', {name: 'Retry'})
  expect(screen.queryByText('No sales found')).toBeNull()
})

test('what the register doesn’t tell takes nothing else away', async () => {
  const answers = {transactionSnapshot: {totalTransaction: 3, price: {median: 500_000}, pricePerSqft: null, transactionWindow: null}}
  jest.mocked(graphql).mockResolvedValue({...answers, transactionSearch: {items: [], meta: {totalCount: 3, totalTransaction: 3}}})
  renderInApp({TransactionSearchResults: TransactionSearchResultsScreen}, {store: bookmarkMembers.newStore()})
  expect(await screen.findByText('RM 500,000')).toBeTruthy()
})

test('a project that lost its place costs one row, and an unknown sum nothing', async () => {
  const location = {id: '1', locationType: 'PROPERTY_NAME', name: {displayName: {enGB: 'Akasia Court'}}}
  const items = [null, location].map(place => ({location: place, transactionCount: 2}))
  const transactionSearch = {items, meta: {totalCount: 2, totalTransaction: null}}
  jest.mocked(graphql).mockResolvedValue({transactionSnapshot: {totalTransaction: null}, transactionSearch})
  renderInApp({TransactionSearchResults: TransactionSearchResultsScreen}, {store: bookmarkMembers.newStore()})
  expect(await screen.findByText('2 projects')).toBeTruthy()
  expect(screen.getAllByText(/^Median –/)).toHaveLength(1)
})
