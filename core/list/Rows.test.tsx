/*
 * Exercises the web list through the DOM: which pictures are fetched, which rows are reported as
 * seen, when rows are drawn and which of them stay in the page. The tests scroll the parent of the
 * element with the list role, and expect rows that aren't in the page to take up the 100 pixels of
 * the shared row height.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {firstScreenIsUp} from '../first-screen/firstScreen'
import {Rows} from './Rows'

/**
 * Shared by the tests, which override what they look at. Keys are the rows themselves as strings.
 */
const list = {keyOf: String, rowHeight: 100, isRefreshing: false, onRefresh() {}, onEndNear() {}, empty: null}

test('pictures are fetched one after the other, from the top', () => {
  const {container} = render(
    <Rows {...list} data={[0, 1, 2, 3, 4, 5]} renderItem={({item}) => <img alt="" src={`${item}.jpg`} loading="lazy" />} />,
  )
  const images = [...container.querySelectorAll('img')]
  const fetched = () => images.map(({loading}) => (loading === 'eager' ? 1 : 0)).join('')
  expect(fetched()).toBe('111000')
  // The browser's property is read-only, so it is shadowed on this one element. Three pictures are
  // fetched at once: with the second complete, the first, third and fourth are the next three
  // missing, and the second stays eager, hence 111100.
  Object.defineProperty(images[1], 'complete', {value: true})
  fireEvent.load(images[1])
  expect(fetched()).toBe('111100')
})

// A row counts as seen after 1000 ms. The nesting is calls, then arguments, then rows: one call
// with the rows [0].
test.each([
  [1100, [[[0]]]],
  [900, []],
])('who leaves after %d ms has seen %j', (stay, seen) => {
  jest.useFakeTimers()
  const report = jest.fn()
  const {unmount} = render(<Rows {...list} data={[0]} renderItem={({item}) => <p>{item}</p>} onViewableChange={report} />)
  jest.advanceTimersByTime(stay)
  unmount()
  // Had leaving not cleared the timer, the stay of 900 ms would be reported in this second.
  jest.advanceTimersByTime(1000)
  expect(report.mock.calls).toEqual(seen)
})

test('rows below the first screen are drawn after it, and none again when more come', async () => {
  const rows = Array.from({length: 60}, (_, row) => ({row}))
  const renderItem = jest.fn(({item}: {item: {row: number}}) => <p>{item.row}</p>)
  const show = (count: number) => <Rows {...list} keyOf={({row}) => `${row}`} data={rows.slice(0, count)} renderItem={renderItem} />
  const {rerender} = render(show(25))
  const drawn = () => screen.getAllByRole('listitem').length
  // Rows that begin above the lower edge of the window are drawn at once: at a height of 768
  // pixels, rows 0 to 7, which is eight.
  expect(drawn()).toBe(Math.ceil(innerHeight / 100))
  // As long as the list hasn't moved, the rows below wait for this signal.
  act(firstScreenIsUp)
  await waitFor(() => expect(drawn()).toBe(25))
  renderItem.mockClear()
  rerender(show(60))
  // Both slices hold the same objects and the function is the same, so drawn rows are left alone.
  // The new ones begin undrawn and follow later.
  expect(renderItem).not.toHaveBeenCalled()
  await waitFor(() => expect(drawn()).toBeGreaterThan(25))
})

test('of a long list only the rows around the reader are in the page, and take as much room as all', () => {
  const onEndNear = jest.fn()
  const rows = Array.from({length: 2000}, (_, row) => row)
  const {container} = render(<Rows {...list} data={rows} onEndNear={onEndNear} renderItem={({item}) => <p>{item}</p>} />)
  const box = screen.getByRole('list')
  const inPage = () => [...container.querySelectorAll<HTMLElement>('[data-row]')].map(row => Number(row.dataset.row))
  for (const row of [30, 61, 1000, 940, 1999, 0]) {
    expect(onEndNear).not.toHaveBeenCalled()
    fireEvent.scroll(box.parentElement!, {target: {scrollTop: row * 100 + 50}})
    const shown = inPage()
    expect([shown.includes(row), shown.length < 200]).toEqual([true, true])
    const [above, below] = [box.firstElementChild, box.lastElementChild].map(room =>
      Number.parseInt((room as HTMLElement).style.height, 10),
    )
    // The first and last children are empty boxes that stand in for the rows left out. With rows
    // 980 to 1039 in the page they are 98,000 and 96,000 pixels high.
    expect([above, below]).toEqual([shown[0] * 100, (1999 - shown.at(-1)!) * 100])
    if (row === 1999) expect(onEndNear).toHaveBeenCalled()
    onEndNear.mockClear()
  }
})

test('a row knows its place, also once one above it has left', () => {
  const renderItem = ({item, index}: {item: string; index: number}) => <p>{`${index} ${item}`}</p>
  const show = (data: string[]) => <Rows {...list} data={data} renderItem={renderItem} />
  const {rerender} = render(show(['a', 'b', 'c']))
  // Row b keeps its key and item, and only its index goes from 1 to 0. That alone has to draw it
  // again.
  rerender(show(['b', 'c']))
  expect(screen.getAllByRole('listitem').map(row => row.textContent)).toEqual(['0 b', '1 c'])
})

test('the row that has the focus stays in the page, and keeps its place', () => {
  const rows = Array.from({length: 2000}, (_, row) => row)
  render(<Rows {...list} data={rows} renderItem={({item}) => <button>{item}</button>} />)
  const first = screen.getByRole('button', {name: '0'})
  act(() => first.focus())
  const box = screen.getByRole('list')
  for (const row of [1000, 1500]) fireEvent.scroll(box.parentElement!, {target: {scrollTop: row * 100}})
  expect(document.activeElement).toBe(first)
  // Only the empty boxes have a height in their style; the parts with rows parse to NaN and count
  // as 0. The box between the focused row's part and the rows in view is in the sum as well.
  const room = [...box.children].reduce((sum, {style}: any) => sum + (Number.parseInt(style.height, 10) || 0), 0)
  expect(room).toBe((2000 - box.querySelectorAll('[data-row]').length) * 100)
})

test('a shorter list in place of a long one is there at once, and asks for no more than it has to', () => {
  const onEndNear = jest.fn()
  const show = (length: number) => (
    <Rows {...list} data={Array.from({length}, (_, row) => row)} onEndNear={onEndNear} renderItem={({item}) => <p>{item}</p>} />
  )
  const {container, rerender} = render(show(2000))
  const scroller = screen.getByRole('list').parentElement!
  fireEvent.scroll(scroller, {target: {scrollTop: 100_000}})
  // Set without a scroll event, so the list still has the rows around number 1000 in the page when
  // the shorter data comes.
  scroller.scrollTop = 0
  rerender(show(100))
  expect(container.querySelector('[data-row="0"]')).toBeTruthy()
  expect(onEndNear).not.toHaveBeenCalled()
})
