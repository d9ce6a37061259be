import {buildConfig} from '@/platform/build-config'
import {DateService} from './DateService'

jest.mock('@/platform/build-config', () => ({buildConfig: {COUNTRY: 'sg'}}))

const NOW = Date.parse('2026-03-10T04:00:00Z')
const HOUR = 3_600_000

beforeEach(() => {
  jest.useFakeTimers({now: NOW})
  Object.assign(buildConfig, {COUNTRY: 'sg'})
})

// The suite runs in the zone of whoever runs it; what is shown must be the market's time in each.
test.each([
  ['sg', NOW, '12:00 pm, 10 Mar 2026'],
  ['th', NOW, '11:00 am, 10 Mar 2026'],
  ['sg', '2026-03-09T18:30:00Z', '02:30 am, 10 Mar 2026'],
  ['sg', '2026-03-09 18:30:00', '06:30 pm, 09 Mar 2026'],
  ['sg', '2026-03-09', '12:00 am, 09 Mar 2026'],
  ['sg', undefined, '12:00 pm, 10 Mar 2026'],
] as const)('in %s, %s reads %s', (country, value, text) => {
  Object.assign(buildConfig, {COUNTRY: country})
  expect(DateService.format(value ?? NOW, 'hh:mm a, DD MMM YYYY')).toBe(text)
})

test.each([
  [NOW - HOUR, true, false],
  [NOW + HOUR, false, true],
  ['2026-03-10T11:00:00+08:00', true, false],
  ['2026-03-10 13:00', false, true],
  [undefined, false, false],
  ['', false, false],
  ['soon', false, false],
])('%s is before now: %s, after now: %s', (value, before, after) => {
  expect([DateService.isDateBeforeNow(value), DateService.isDateAfterNow(value)]).toEqual([before, after])
})

test.each([
  [59_600, 60, 'second'],
  [90_000, 2, 'minute'],
  [6.6 * 24 * HOUR, 7, 'day'],
  [-6.6 * 24 * HOUR, 7, 'day'],
  [29 * 24 * HOUR, 4, 'week'],
  [45 * 24 * HOUR, 2, 'month'],
])('%s ms ago are %s %ss', (distance, value, unit) => {
  expect(DateService.getRelativeTimeDiff(NOW - distance)).toEqual({value, unit})
})

test('months are Thai only where asked for and chosen', () => {
  DateService.updateLocale('th')
  expect(DateService.format(NOW, 'D MMMM YYYY', true)).toBe('10 มีนาคม 2026')
  expect(DateService.format(NOW, 'D MMMM YYYY')).toBe('10 March 2026')
  DateService.updateLocale('th-TH')
  expect(DateService.format(NOW, 'D MMMM YYYY', true)).toBe('10 March 2026')
})

test('days begin and end by the market clock', () => {
  expect(DateService.startOf('2026-03-09T18:30:00Z', 'day').toISOString()).toBe('2026-03-09T16:00:00.000Z')
  expect(DateService.sub(NOW, 10, 'days').toISOString()).toBe('2026-02-28T04:00:00.000Z')
})

test('each market has its own new year', () => {
  jest.setSystemTime(Date.parse('2026-12-31T16:30:00Z'))
  expect(DateService.thisYear()).toBe(2027)
  Object.assign(buildConfig, {COUNTRY: 'th'})
  expect(DateService.thisYear()).toBe(2026)
})
