import {screen} from '@testing-library/react'
import {ConnectionError} from '@/core/network/errors'
import {graphql} from '@kvt/base/graphql'
import {bookmarkMembers} from '@kvt/listings/bookmarks/Bookmarks'
import {renderInApp} from '@kvt/navigation/renderInApp'
import {TransactionSearchResultsScreen} from './TransactionSearchResultsScreen'

jest.mock('@kvt/base/graphql', () => ({...jest.requireActual('@kvt/base/graphql'), graphql: jest.fn()}))
jest.mock('@kvt/analytics/event', () => ({event: jest.fn(), screen: jest.fn()}))

test('sales that could not be loaded are not called none', async () => {
  jest.mocked(graphql).mockRejectedValue(new ConnectionError())
  renderInApp({TransactionSearchResults: TransactionSearchResultsScreen}, {store: bookmarkMembers.newStore()})
  await screen.findByRole('button', {name: 'Retry'})
  expect(screen.queryByText('No sales found')).toBeNull()
})
