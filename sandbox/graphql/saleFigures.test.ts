/*
 * Checks the yearly gain that `spread` works out, on made-up sales whose prices follow a known
 * rise.
 */
import {type Sale, spread} from './saleFigures'

const YEAR = 365.25 * 24 * 3600_000

/** Sold so many years ago, in a building where every flat gains 5% a year. */
const flat = (bedrooms: number, yearsAgo: number, price = bedrooms * 400_000) =>
  ({
    project: {id: 1, group: 'N'},
    paid: {
      bedrooms,
      contractDate: new Date(Date.UTC(2026, 5, 1) - yearsAgo * YEAR).toISOString().slice(0, 10),
      transactedPrice: price * 1.05 ** -yearsAgo,
    },
  }) as Sale

const small = [2.8, 2.5, 2.1, 1.9, 1.4, 0.6].map(years => flat(1, years))
const large = [1.5, 0.9, 0.7, 0.4, 0.2, 0.1].map(years => flat(4, years))

// Three sales of one kind leave 3 - 1 - 1 = 1 degree of freedom, too few for a figure. In the last
// case doubled prices scatter around the line until its error is too large.
test.each([
  ['what each flat gained, though the dear ones sold last', [...small, ...large], 5],
  ['nothing of three sales', small.slice(0, 3), null],
  ['nothing where prices leap about', [...small, ...small.map(({paid}, index) => flat(1, index / 2, paid.transactedPrice * 2))], null],
])('a place’s gain over a year tells %s', (_, sales, expected) => {
  expect(spread(sales, ({transactedPrice}) => transactedPrice).yoy).toBe(expected)
})
