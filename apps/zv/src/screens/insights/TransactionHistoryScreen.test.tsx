/*
 * Runs the transaction history against a fake network that fails once and then gives the same 25
 * rows each time. It checks that a retry recovers, that rows appear in steps of ten on scrolling,
 * and that the level found for sales is reused for rentals.
 */
import {act, fireEvent, screen} from '@testing-library/react'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {insightMembers} from './insightMembers'
import {loadTransactionHistoryScreen} from './TransactionHistoryScreen'

const listing = {id: 7, propertyId: 53, propertyName: 'Amber Park', propertyTypeGroup: 'N', bedsCount: 2} as ListingRecord
/**
 * The rows share a date, by which they are counted, and differ in price.
 */
const rows = (count: number) =>
  Array.from({length: count}, (_, index) => ({contractDate: '2024-03-05', transactedPrice: 100_000 + index, bedrooms: 2}))
const shown = () => screen.queryAllByRole('button', {name: /Mar 2024/}).length

test('shows ten transactions and more as the reader goes on, and stays where it has found some', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const get = jest
    .fn()
    .mockRejectedValueOnce({message: 'down', status: 500})
    .mockResolvedValue({data: {transactions: rows(25), lastUsedLocationLevel: 'streetName'}, status: 200})
  const store = insightMembers.newStore()
  Object.assign(store.networkService, {get})
  await renderInApp({TRANSACTION_HISTORY_SCREEN: await loadTransactionHistoryScreen()}, {store, params: {listing}})
  await act(async () => {})

  await act(async () => void fireEvent.click(screen.getByRole('button', {name: 'Retry'})))
  await act(async () => void fireEvent.click(screen.getByRole('tab', {name: 'Rentals'})))
  // Each round checks and then scrolls. The second 25 shows that scrolling past the end adds
  // nothing.
  for (const count of [10, 20, 25, 25]) {
    expect(shown()).toBe(count)
    fireEvent.scroll(screen.getByText('Date').closest('[class*="overflow"]')!)
  }
  // Three requests in all: the failed one, its retry and the rentals. Scrolling made none, and the
  // level is undefined until an answer has named it.
  expect(get.mock.calls.map(([{data}]) => [data.transactionType, data.bedrooms, data.lastUsedLocationLevel])).toEqual([
    ['sales', ['2'], undefined],
    ['sales', ['2'], undefined],
    ['rental', ['2'], 'streetName'],
  ])
})
