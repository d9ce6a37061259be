import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {firstScreenIsUp} from '../first-screen/firstScreen'
import {Rows} from './Rows'

const list = {keyOf: String, rowHeight: 100, isRefreshing: false, onRefresh() {}, onEndNear() {}, empty: null}

test('pictures are fetched one after the other, from the top', () => {
  const {container} = render(
    <Rows {...list} data={[0, 1, 2, 3, 4, 5]} renderItem={({item}) => <img alt="" src={`${item}.jpg`} loading="lazy" />} />,
  )
  const images = [...container.querySelectorAll('img')]
  const fetched = () => images.map(({loading}) => (loading === 'eager' ? 1 : 0)).join('')
  expect(fetched()).toBe('111000')
  Object.defineProperty(images[1], 'complete', {value: true})
  fireEvent.load(images[1])
  expect(fetched()).toBe('111100')
})

test.each([
  [1100, [[[0]]]],
  [900, []],
])('who leaves after %d ms has seen %j', (stay, seen) => {
  jest.useFakeTimers()
  const report = jest.fn()
  const {unmount} = render(<Rows {...list} data={[0]} renderItem={({item}) => <p>{item}</p>} onViewableChange={report} />)
  jest.advanceTimersByTime(stay)
  unmount()
  jest.advanceTimersByTime(1000)
  expect(report.mock.calls).toEqual(seen)
})

test('rows below the first screen are drawn after it, and none again when more come', async () => {
  const rows = Array.from({length: 60}, (_, row) => ({row}))
  const renderItem = jest.fn(({item}: {item: {row: number}}) => <p>{item.row}</p>)
  const show = (count: number) => <Rows {...list} keyOf={({row}) => `${row}`} data={rows.slice(0, count)} renderItem={renderItem} />
  const {rerender} = render(show(25))
  const drawn = () => screen.getAllByRole('listitem').length
  expect(drawn()).toBe(Math.ceil(innerHeight / 100))
  act(firstScreenIsUp)
  await waitFor(() => expect(drawn()).toBe(25))
  renderItem.mockClear()
  rerender(show(60))
  expect(renderItem).not.toHaveBeenCalled()
  await waitFor(() => expect(drawn()).toBeGreaterThan(25))
})
