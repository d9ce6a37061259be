import {act, fireEvent, render, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {Carousel, type CarouselProps} from './Carousel'

const WIDTH = 100

// The replaced `scroll` stays on the prototype after a test. Setting it anew before each one also
// removes the recording version that a test below installs.
beforeEach(() => {
  jest.useFakeTimers()
  // Jumps at once to where a browser would scroll to.
  Element.prototype.scroll = function (this: Element, options?: ScrollToOptions | number) {
    if (typeof options === 'object') this.scrollLeft = options.left ?? 0
    this.dispatchEvent(new Event('scroll'))
  } as Element['scroll']
})
afterEach(() => jest.useRealTimers())

/**
 * Wrapped in `act`, so that state set by a timer is rendered before the next expectation.
 */
const settle = (ms = 300) => act(() => jest.advanceTimersByTime(ms))
const counter = () => screen.getByTestId('counter').textContent
/**
 * Takes the first button for back and the last for on, which fits the two buttons of the
 * pagination that `show` renders.
 */
const step = (direction: 'back' | 'on') => {
  const buttons = screen.getAllByRole('button')
  fireEvent.click(buttons[direction === 'back' ? 0 : buttons.length - 1])
  settle()
}

/**
 * Passing `members` replaces the default pagination, and with it the text that `counter` looks
 * for.
 */
const show = (props: Partial<CarouselProps<string>> = {}, members?: React.ReactNode) =>
  render(
    <Carousel data={['a', 'b', 'c']} width={WIDTH} renderItem={({item}) => <Text>{item}</Text>} testID="list" {...props}>
      {members ?? (
        <Carousel.ButtonPagination
          formatPageCounter={({currentPage, totalCount}) => <Text testID="counter">{`${currentPage}/${totalCount}`}</Text>}
        />
      )}
    </Carousel>,
  )

const position = () => screen.getByTestId('list').scrollLeft / WIDTH

test('loops both ways and never rests on a copy', () => {
  show({loop: true})
  expect([counter(), position()]).toEqual(['1/3', 1])
  // Two steps on lead from 1 to 3. The third reaches 4, a copy of the first page, and settling
  // moves the list to 1. A step back from there reaches 0, the copy of the last page, and ends at
  // 3.
  const seen = (['on', 'on', 'on', 'back', 'back', 'on'] as const).map(direction => {
    step(direction)
    return [counter(), position()]
  })
  expect(seen).toEqual([
    ['2/3', 2],
    ['3/3', 3],
    ['1/3', 1],
    ['3/3', 3],
    ['2/3', 2],
    ['3/3', 3],
  ])
})

test('a quick second press goes on from the first page, not back through all of them', () => {
  const scroll = Element.prototype.scroll as (this: Element, options?: ScrollToOptions | number) => void
  const moves: number[] = []
  Element.prototype.scroll = function (this: Element, options?: ScrollToOptions | number) {
    // Records only animated moves, in pages from where the list stands. The first click goes from
    // 3 to the copy at 4. The second leaves that copy for 1 without animation and then moves to 2,
    // so both count as 1; straight from 4 to 2 would count as -2.
    if (typeof options === 'object' && options.behavior === 'smooth') moves.push((options.left! - this.scrollLeft) / WIDTH)
    scroll.call(this, options)
  } as Element['scroll']
  show({loop: true, initialScrollIndex: 3})
  settle()
  const next = screen.getAllByRole('button').at(-1)!
  fireEvent.click(next)
  fireEvent.click(next)
  settle()
  expect([moves, counter()]).toEqual([[1, 1], '2/3'])
})

test('stays within its pages when there are fewer than before', () => {
  const list = (data: string[]) => (
    <Carousel data={data} width={WIDTH} initialScrollIndex={2} renderItem={({item}) => <Text>{item}</Text>} testID="list">
      <Carousel.ButtonPagination
        formatPageCounter={({currentPage, totalCount}) => <Text testID="counter">{`${currentPage}/${totalCount}`}</Text>}
      />
    </Carousel>
  )
  const {rerender} = render(list(['a', 'b', 'c']))
  // The carousel still remembers index 2, but two pages allow at most index 1, hence "2/2" at
  // position 1.
  rerender(list(['a', 'b']))
  expect([counter(), position()]).toEqual(['2/2', 1])
})

test('ends at the first and the last page without loop', () => {
  show({initialScrollIndex: 2})
  expect([counter(), position()]).toEqual(['3/3', 2])
  step('on')
  expect(counter()).toBe('3/3')
  step('back')
  step('back')
  // The first two steps back lead to page 1; this one has nowhere to go.
  step('back')
  expect([counter(), position()]).toEqual(['1/3', 0])
})

test('keeps its page when the width changes, also from nothing', () => {
  const list = (width: number) => (
    <Carousel data={['a', 'b', 'c']} width={width} initialScrollIndex={1} renderItem={({item}) => <Text>{item}</Text>} testID="list" />
  )
  const {rerender} = render(list(0))
  // With width 0 a scroll event says nothing about the page, so index 1 has to survive it: it then
  // stands at 100 for width 100 and at 250 for width 250.
  fireEvent.scroll(screen.getByTestId('list'))
  rerender(list(100))
  expect(screen.getByTestId('list').scrollLeft).toBe(100)
  rerender(list(250))
  expect(screen.getByTestId('list').scrollLeft).toBe(250)
})

test('moves by itself until somebody swipes', () => {
  show({loop: true, autoplay: true}, <Carousel.DotPagination />)
  // Each 3300 ms leaves time for one move, from 1 to 2 and then to 3.
  settle(3300)
  expect(position()).toBe(2)
  settle(3300)
  expect(position()).toBe(3)
  fireEvent.wheel(screen.getByTestId('list'), {deltaX: 20})
  // Long enough for three more moves, had the wheel not stopped the autoplay.
  settle(10000)
  expect(position()).toBe(3)
})

test('a swipe ends although the touched page has left the tree', () => {
  show({loop: true, data: ['a', 'b', 'c', 'd', 'e', 'f'], initialScrollIndex: 4})
  settle()
  const list = screen.getByTestId('list')
  const page = screen.getByText('d')
  const finger = {identifier: 1, target: page, force: 1, pageX: 0, pageY: 0}
  fireEvent.touchStart(page, {touches: [finger], changedTouches: [finger]})
  // Position 7 is the copy of the first of six pages. The current position becomes 1, which is
  // three away from "d" at 4, so "d" is no longer drawn. The touch then ends on a detached
  // element, and the list must still settle from 7 to 1.
  list.scrollLeft = 7 * WIDTH
  fireEvent.scroll(list)
  expect(page.isConnected).toBe(false)
  fireEvent.touchEnd(page, {touches: [], changedTouches: [finger]})
  settle()
  expect([counter(), position()]).toEqual(['1/6', 1])
})
