/*
 * Letters stand for items; four in three columns give two, as each holds ceil(4/3) = 2.
 */
import {splitIntoColumns} from './splitIntoColumns'

test.each([
  ['abcde', 2, ['abc', 'de']],
  ['abcd', 3, ['ab', 'cd']],
  ['a', 2, ['a']],
  ['', 2, []],
])('%p in %d columns', (items, count, columns) => {
  expect(splitIntoColumns(items.split(''), count).map(column => column.join(''))).toEqual(columns)
})
