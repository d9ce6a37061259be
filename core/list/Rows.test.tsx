import {fireEvent, render} from '@testing-library/react'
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
