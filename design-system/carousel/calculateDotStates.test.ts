import {calculateDotStates, firstVisibleDot} from './calculateDotStates'
import {MAX_VISIBLE_DOTS} from './constants'

const picture = (count: number, current: number) => {
  const first = firstVisibleDot(count, current)
  const dots = calculateDotStates(count, current).slice(first, first + MAX_VISIBLE_DOTS)
  return `${first} ${dots.map(({type}) => 'AIS'[type]).join('')}`
}

test.each([
  [10, 0, '0 AIIIIIS'],
  [10, 1, '0 IAIIIIS'],
  [10, 2, '0 IIAIIIS'],
  [10, 3, '0 SIIAIIS'],
  [10, 4, '1 SIIAIIS'],
  [10, 6, '3 SIIAIIS'],
  [10, 7, '3 SIIIAII'],
  [10, 9, '3 SIIIIIA'],
  [8, 3, '0 SIIAIIS'],
  [7, 6, '0 IIIIIIA'],
  [1, 0, '0 A'],
])('%i pages, page %i: the row starts at %s', (count, current, expected) => {
  expect(picture(count, current)).toBe(expected)
})
