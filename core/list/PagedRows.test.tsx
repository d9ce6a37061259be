/*
 * Checks a paged list and its rows together in the DOM: first load, failure and retry, the next
 * page, refresh and an empty answer. Each test opens a fresh list, then changes its connection or
 * names between requests and drives it by its load methods, by clicks or by scrolling.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {Text} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import type {FailedProps} from '@/core/loading/Loaded'
import {type Page, PagedList} from '@/core/loading/PagedList'
import {ConnectionError} from '@/core/network/errors'
import {PagedRows} from './PagedRows'

class Streets extends PagedList<string> {
  isOnline = true
  names = Array.from({length: 25}, (_, index) => `${index + 1} Orchard Road`)

  protected async fetchPage(pageNumber: number): Promise<Page<string>> {
    if (!this.isOnline) throw new ConnectionError()
    // Pages count from 1: of 25 names, page 1 holds 20 and page 2 the last five, with ceil(25 /
    // 20) = 2 pages in all.
    return {items: this.names.slice((pageNumber - 1) * 20, pageNumber * 20), totalPages: Math.ceil(this.names.length / 20)}
  }
}

/**
 * The suffix tells a failure shown beside rows from one that stands in place of the list.
 */
const Sorry = ({failure, isRow, onRetry}: FailedProps) => <Text onPress={onRetry}>{`${failure}${isRow ? ', the rest stays' : ''}`}</Text>

const insets = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}
const stages = {loading: <Text>Wait</Text>, failed: Sorry, empty: <Text>No streets</Text>}

function open() {
  const streets = new Streets()
  render(
    <SafeAreaProvider initialMetrics={insets}>
      <PagedRows list={streets} keyOf={name => name} rowHeight={40} renderItem={({item}) => <Text>{item}</Text>} {...stages} />
    </SafeAreaProvider>,
  )
  return streets
}
const shown = () => screen.queryAllByText(/Orchard/).length

test('a list waits, fails, comes, goes on to its end and outlives a refresh without a connection', async () => {
  const streets = open()
  expect(screen.getByText('Wait')).toBeTruthy()

  streets.isOnline = false
  await act(() => streets.loadFirst())
  streets.isOnline = true
  fireEvent.click(screen.getByText('offline'))
  await screen.findByText('1 Orchard Road')
  expect(streets.data).toHaveLength(20)
  // At offset 0 the list counts no rows ahead and wouldn't ask for more. One pixel is enough for
  // the 20 rows ahead to reach the end of the 20 loaded.
  fireEvent.scroll(screen.getByRole('list').parentElement!, {target: {scrollTop: 1}})
  await waitFor(() => expect([streets.data.length, streets.hasReachedEnd]).toEqual([25, true]))

  streets.isOnline = false
  await act(() => streets.refresh())
  // A failed refresh leaves the old rows standing.
  expect(shown()).toBeGreaterThan(0)
  streets.isOnline = true
  streets.names = ['Mount Sophia']
  fireEvent.click(screen.getByText('offline, the rest stays'))
  await screen.findByText('Mount Sophia')
  expect([shown(), screen.queryByText(/offline/)]).toEqual([0, null])
})

test('a list that starts over begins at its top', async () => {
  const streets = open()
  await act(() => streets.loadFirst())
  const scroller = screen.getByRole('list').parentElement!
  scroller.scrollTop = 300
  await act(() => streets.refresh())
  expect(scroller.scrollTop).toBe(300)
  // Not awaited, so the offset is checked while the request is still under way and the list has
  // just been emptied. That emptying is what sends it to the top; a refresh keeps its rows and
  // therefore its place.
  act(() => void streets.loadFirst())
  expect(scroller.scrollTop).toBe(0)
  await screen.findByText('1 Orchard Road')
})

test('an empty answer is no failure', async () => {
  const streets = open()
  streets.names = []
  await act(() => streets.loadFirst())
  expect(screen.getByText('No streets')).toBeTruthy()
})
