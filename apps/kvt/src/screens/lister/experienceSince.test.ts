/*
 * Pins the wording at a fixed today: months go by the calendar, so 30 November already makes one
 * month on 23 December.
 */
import {experienceSince} from './experienceSince'

test.each([
  ['2026-12-01', 'Less than a month'],
  ['2026-11-30', '1 month'],
  ['2025-12-31', '1 year'],
  ['2024-10-05', '2 years 2 months'],
  ['2027-03-01', undefined],
  ['soon', undefined],
  [null, undefined],
])('since %p it is %p', (date, told) => expect(experienceSince(date, new Date('2026-12-23T12:00:00Z'))).toBe(told))
