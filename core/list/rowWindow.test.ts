import {nextRow, rowsSeen, rowsWithin} from './rowWindow'

const heights = Array.from({length: 50}, () => 500)

test.each([
  ['the start', {top: -130, bottom: 650}, {first: 0, end: 2}],
  ['the middle', {top: 1100, bottom: 1900}, {first: 2, end: 4}],
  ['far past the end', {top: 90_000, bottom: 90_800}, {first: 49, end: 50}],
])('finds the rows at %s', (_, view, rows) => {
  expect(rowsWithin(heights, view)).toEqual(rows)
})

test('has no rows in an empty list', () => {
  expect(rowsWithin([], {top: 0, bottom: 800})).toEqual({first: 0, end: 0})
  expect(nextRow([], {first: 0, end: 0})).toBeUndefined()
})

test('counts rows as seen that show whole or fill the screen', () => {
  const seen = (top: number) => rowsSeen([500, 500, 900], {top, bottom: top + 800}, {viewAreaCoveragePercentThreshold: 65})
  expect([seen(-100), seen(300), seen(1050)]).toEqual([[0], [1], [2]])
})

test('draws what is in view, then what comes, then what was', () => {
  const drawn = heights.map(() => false)
  const order: number[] = []
  for (let row = nextRow(drawn, {first: 10, end: 12}); row !== undefined; row = nextRow(drawn, {first: 10, end: 12})) {
    order.push(row)
    drawn[row] = true
  }
  const below = Array.from({length: 32}, (_, row) => 10 + row)
  expect(order).toEqual([...below, 9, 8, 7, 6, 5, 4])
})

test('turns round with the list', () => {
  const drawn = heights.map((_, row) => row >= 20 && row < 23)
  expect([nextRow(drawn, {first: 20, end: 22}), nextRow(drawn, {first: 20, end: 22}, false)]).toEqual([23, 19])
})
