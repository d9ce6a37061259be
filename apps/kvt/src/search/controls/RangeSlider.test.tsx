import {fireEvent, render, screen} from '@testing-library/react'
import {useState} from 'react'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import type {Range} from '../FiltersModel'
import {RangeSlider} from './RangeSlider'

const steps = [100, 200, 300]
// A hundred points from one step to the next.
beforeAll(() => void jest.spyOn(document.documentElement, 'clientWidth', 'get').mockReturnValue(496))

function Filter() {
  const [range, setRange] = useState<Range<number>>({min: 200})
  return (
    <>
      <RangeSlider title="Price" data={steps} range={range} format={({min, max}) => (min ?? max)?.toString()} onChange={setRange} />
      <button onClick={() => setRange({})}>Clear</button>
      <output>{range.min}</output>
    </>
  )
}

test('the thumbs stay where they are put, and follow what is chosen elsewhere', () => {
  render(<Filter />)
  const lowest = () => screen.getByRole('slider', {name: 'Price: lowest'})
  const held = lowest()
  fireEvent.keyDown(held, {key: 'ArrowRight'})
  expect(lowest().getAttribute('aria-valuenow')).toBe('300')
  // Still the one that has the focus.
  expect(lowest()).toBe(held)
  fireEvent.keyDown(held, {key: 'Home'})
  expect(lowest().getAttribute('aria-valuetext')).toBe('Any')
  fireEvent.keyDown(held, {key: 'PageUp'})
  expect(lowest().getAttribute('aria-valuetext')).toBe('100')

  fireEvent.click(screen.getByText('Clear'))
  expect(lowest().getAttribute('aria-valuenow')).toBe('0')
  screen.getByText('Any')
})

test('a thumb that the finger is taken from counts where it stands', () => {
  render(<Filter />)
  const thumb = screen.getByRole('slider', {name: 'Price: lowest'})
  const finger = (pageX: number) => ({changedTouches: [{identifier: 0, target: thumb, pageX, pageY: 0}]})
  fireEvent.touchStart(thumb, finger(1))
  fireEvent.touchMove(thumb, finger(90))
  fireEvent.touchCancel(thumb, finger(90))
  expect(thumb.getAttribute('aria-valuenow')).toBe('300')
  expect(screen.getByRole('status').textContent).toBe('300')
})

test('either end can be picked from a list, and ends that would cross change places', async () => {
  renderInApp(<Filter />)
  fireEvent.click(screen.getByRole('button', {name: 'Price: up to. No maximum'}))
  fireEvent.click(await screen.findByRole('radio', {name: '100'}))
  expect(screen.getByRole('status').textContent).toBe('100')
  expect(screen.getByRole('button', {name: 'Price: up to. 200'})).toBeTruthy()
})
