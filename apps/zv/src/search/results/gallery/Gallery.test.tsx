/*
 * Checks the gallery through its page element: how far it has scrolled tells the page, and the
 * number of images tells what was fetched. Timers are faked, and the missing layout is replaced by
 * a fixed width and a `scrollTo` that arrives at once.
 */
import {act, fireEvent, render} from '@testing-library/react'
import {ThemeProvider} from '../../../kit/styles/theme'
import {Gallery} from './Gallery'

const WIDTH = 300
const medias = [1, 2, 3].map(id => ({id, mediaClass: 'image' as const, url: `${id}.jpg`}))

beforeEach(() => {
  jest.useFakeTimers()
  // jsdom does no layout and would report a width of 0. `configurable` allows the property to be
  // defined again before the next test.
  Object.defineProperty(Element.prototype, 'clientWidth', {configurable: true, get: () => WIDTH})
  // Arrives at once, as a browser does in the end.
  Element.prototype.scrollTo = function (this: Element, options?: ScrollToOptions | number) {
    this.scrollLeft = (options as ScrollToOptions).left!
    this.dispatchEvent(new Event('scroll'))
  }
})
afterEach(() => jest.useRealTimers())

function draw(isFocused: boolean) {
  const gallery = (isFocusedCard: boolean) => <Gallery medias={medias} isFocusedCard={isFocusedCard} autoPlay autoPlayInterval={3000} />
  const {container, rerender} = render(gallery(isFocused), {wrapper: ThemeProvider})
  const pager = () => container.querySelector<HTMLElement>('[tabindex="-1"]')!
  return {
    pager,
    fetched: () => container.querySelectorAll('img').length,
    wait: () => {
      // 3100 is just past the interval of 3000, so each wait covers one move.
      act(() => jest.advanceTimersByTime(3100))
      return pager().scrollLeft / WIDTH
    },
    focus: (is: boolean) => rerender(gallery(is)),
  }
}

test('pictures move by themselves while the card is looked at, until somebody moves them', () => {
  const {pager, wait, focus} = draw(false)
  expect(wait()).toBe(0)
  focus(true)
  // Three pictures: after the last one it goes back to the first.
  expect([wait(), wait(), wait()]).toEqual([1, 2, 0])
  // Two scroll events imitate a hand, at 180 and then at 300, which is page 1. It stays there in
  // both waits.
  pager().scrollLeft = 0.6 * WIDTH
  fireEvent.scroll(pager())
  pager().scrollLeft = WIDTH
  fireEvent.scroll(pager())
  expect([wait(), wait()]).toEqual([1, 1])
})

test('the neighbours are fetched at the first touch', () => {
  const {pager, fetched} = draw(false)
  expect(fetched()).toBe(1)
  const touch = {identifier: 1, target: pager(), force: 1, pageX: 9, pageY: 9}
  fireEvent.touchStart(pager(), {touches: [touch], changedTouches: [touch]})
  expect(fetched()).toBe(3)
})
