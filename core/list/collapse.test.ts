import {atTop, barStateOf, type Collapse, collapse, settle} from './collapse'

const H = 62
const scroll = (bar: Collapse, offsets: number[], waitsWithin = 0) =>
  offsets.reduce((last, offset) => collapse(last, offset, waitsWithin), bar)
const scrolled = (...offsets: number[]) => scroll(atTop, offsets)

test.each([
  ['at the top', [0], 0],
  ['follows the first points down', [10, 30], -30],
  ['is away once its height is scrolled', [40, 500], -H],
  ['comes back with the list, far down', [1000, 980], -42],
  ['leaves again by as much', [1000, 980, 985], -47],
  ['stays in sight while the list goes up', [1000, 900, 190, 100], 0],
  ['comes back near the top, too', [150, 130], -42],
  ['ignores a bounce over the top', [150, 0, -30], 0],
])('the filter bar %s', (_, offsets, shift) => {
  expect(scrolled(...offsets).translateY).toBeCloseTo(shift)
})

test.each([
  ['pulled into sight by a part comes whole', [1000], [955], 0],
  ['pushed away by a part goes', [1000, 900], [920], -H],
  ['follows where the finger went in all, not its last tremble', [1000], [955, 956], 0],
  ['shown near the top stays', [150], [30], 0],
  ['ends where the list begins', [], [20], -20],
])('a bar that was %s', (_, before, offsets, shift) => {
  const rested = settle(scrolled(...before))
  expect(settle(scroll(rested, offsets)).translateY).toBeCloseTo(shift)
})

test('a bar that waits near the top slides into its place, and comes whole once the list lies still', () => {
  const shifts = [80, 40].map(offset => {
    const bar = scroll(settle(scrolled(150)), [offset], 3 * H)
    return [bar.translateY, settle(bar).translateY]
  })
  expect(shifts).toEqual([
    [-H, -H],
    [-40, 0],
  ])
})

test('the bar above takes over its shadow at once and its place at half way', () => {
  const facts = [0, 1, 30, 31, 62].map(offset => Object.values(barStateOf(scrolled(offset))))
  expect(facts).toEqual([
    [false, false],
    [true, false],
    [true, false],
    [true, true],
    [true, true],
  ])
})
