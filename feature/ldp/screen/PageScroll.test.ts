/*
 * Checks the arithmetic of `PageScroll` without a page: heights and offsets are put in by hand,
 * and the callbacks write into `seen`. The window is 800 high, the header 100, and most sections
 * 600, so they begin at 0, 600, 1200, 1800 and 2400. Timers are faked because a movement counts as
 * over only after the page has been still for a while.
 */
import {PageScroll} from './PageScroll'

const HEADER = 100
const sections = ['gallery', 'headline', 'details', 'map', 'prices']

function open() {
  const seen = {section: '', isPastFirst: false, drawn: 2, y: 0, sections: [] as string[]}
  const scroll = new PageScroll(sections, {
    draw: count => void (seen.drawn = Math.max(seen.drawn, count)),
    show: top => void Object.assign(seen, top),
    see: section => void seen.sections.push(section),
  })
  // Only notes where the page was sent. No offset is reported back, so a test has to call
  // `setOffset` itself to play the movement.
  scroll.attach({scrollTo: ({y}) => void (seen.y = y)})
  scroll.setWindowHeight(800)
  scroll.setHeaderHeight(HEADER)
  /** Each section that is to be drawn reports its height, as in a list. */
  const layOut = (height: number) => {
    // `seen.drawn` is read anew in each round, as a reported height may have further sections
    // drawn, which then report theirs in the same loop.
    for (let index = 0; index < seen.drawn; index++) scroll.setHeight(sections[index], height)
  }
  return {seen, scroll, layOut}
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('sections are drawn two windows ahead, empty ones included', () => {
  const {seen, scroll, layOut} = open()
  layOut(600)
  // Two windows reach to 1600. The third section begins at 1200 and is drawn, the fourth at 1800
  // is not. An offset of 300 moves the limit to 1900, which takes it in.
  expect(seen.drawn).toBe(3)
  scroll.setOffset(300)
  expect(seen.drawn).toBe(4)

  const empty = open()
  empty.layOut(0)
  // Sections without height all begin at 0, so each report leads to the next until the list ends.
  expect(empty.seen.drawn).toBe(5)
})

test('the section that has come up to a third of the window is the current one', () => {
  const {seen, scroll, layOut} = open()
  layOut(600)
  const at = (offset: number) => {
    scroll.setOffset(offset)
    return [seen.section, seen.isPastFirst]
  }
  // The reading line lies a third of the way down the 700 below the header, at about offset + 334.
  // At 265 that is just short of 600, where 'headline' begins; at 270 it is past it. `isPastFirst`
  // turns later, when 'headline' reaches the header itself.
  expect(at(0)).toEqual(['gallery', false])
  expect(at(265)).toEqual(['gallery', false])
  expect(at(270)).toEqual(['headline', false])
  expect(at(600 - HEADER)).toEqual(['headline', true])
  expect(at(1100)).toEqual(['details', true])
})

test('a section has been seen once half of it was in the window', () => {
  const {seen, scroll, layOut} = open()
  layOut(600)
  expect(seen.sections).toEqual(['gallery'])
  // The middle of 'headline' is at 900, and the window ends at 901 now. Going back and forth must
  // not report it again.
  scroll.setOffset(101)
  scroll.setOffset(0)
  scroll.setOffset(101)
  expect(seen.sections).toEqual(['gallery', 'headline'])
})

test('a tab leads to its section, once that is drawn, and stays chosen on the way', () => {
  const {seen, scroll, layOut} = open()
  layOut(600)
  scroll.goTo('prices')
  // The tab is chosen at once, but the page can't move yet: the height of 'map', which lies above,
  // isn't known.
  expect(seen).toMatchObject({section: 'prices', drawn: 5, y: 0})
  layOut(600)
  expect(seen.y).toBe(2400 - HEADER)

  scroll.setOffset(700)
  expect(seen.section).toBe('prices')
  // The page is not long enough to bring it up to the header.
  scroll.setOffset(1900)
  // Longer than the 150 ms of stillness, so the movement is over. 'prices' stays chosen though the
  // page stopped at 1900, short of 2300, until `release` lets the offset decide again.
  jest.advanceTimersByTime(200)
  expect(seen.section).toBe('prices')
  scroll.release()
  scroll.setOffset(1800)
  expect(seen.section).toBe('map')
})

test('a section that a tab has led to stays under the header while those above it load, until somebody moves on', () => {
  const {seen, scroll, layOut} = open()
  layOut(600)
  scroll.goTo('map')
  layOut(600)
  scroll.setOffset(1800 - HEADER)
  jest.advanceTimersByTime(200)
  scroll.setHeight('details', 900)
  // 'details' grew by 300, so 'map' now begins at 2100 and the page follows. After `release`
  // further growth leaves the offset alone.
  expect(seen.y).toBe(2100 - HEADER)

  scroll.release()
  scroll.setHeight('details', 1000)
  expect(seen.y).toBe(2100 - HEADER)
})
