/*
 * Checks how many slides are due by version and toggle, and that the notification slide comes
 * last, but is never shown alone: where nothing else is due, the list stays empty.
 */
import {CURRENT_VERSION} from './FirstSteps'
import {slidesDue} from './slides'

test.each([
  ['newcomers hear of the app', 0, false, 2],
  ['and of past sales where there are any', 0, true, 3],
  ['who knows the app hears what is new', 1, true, 4],
  ['but not before it is there', 1, false, 0],
  ['nobody hears it twice', CURRENT_VERSION, true, 0],
])('%s', (_, version, transactionData, count) => {
  const titles = (canNotify: boolean) => slidesDue(version, {transactionData, canNotify}).map(({title}) => title)
  expect(titles(false)).toHaveLength(count)
  expect(titles(true)).toEqual(count ? [...titles(false), 'Be the first to know'] : [])
})
