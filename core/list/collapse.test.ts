import {atTop, barStateOf, collapse, settle} from './collapse'

const H = 62
const scrolled = (...offsets: number[]) => offsets.reduce(collapse, atTop)

test.each([
  ['at the top', [0], 0],
  ['follows the first points down', [10, 30], -30],
  ['is away once its height is scrolled', [40, 500], -H],
  ['comes back with the list, far down', [1000, 980], -42],
  ['leaves again by as much', [1000, 980, 985], -47],
  ['stays in sight while the list goes up', [1000, 900, 190, 100], 0],
  ['waits for its place near the top', [150, 80], -H],
  ['slides into its place', [150, 80, 40], -40],
  ['ignores a bounce over the top', [150, 0, -30], 0],
])('the filter bar %s', (_, offsets, shift) => {
  expect(scrolled(...offsets).translateY).toBeCloseTo(shift)
})

test.each([
  ['pulled into sight by a part comes whole', [1000], [955], 0],
  ['pushed away by a part goes', [1000, 900], [920], -H],
  ['follows where the finger went in all, not its last tremble', [1000], [955, 956], 0],
  ['stays away when the list came up too little for it', [1000, 100], [150, 80], -H],
  ['ends where the list begins', [], [20], -20],
])('a bar that was %s', (_, before, offsets, shift) => {
  const rested = settle(scrolled(...before))
  expect(settle(offsets.reduce(collapse, rested)).translateY).toBeCloseTo(shift)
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
