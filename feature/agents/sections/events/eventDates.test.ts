/*
 * Checks the wording of event times: a start alone, a start with an end, an end without its time,
 * midnight, noon, and text in the wrong form. The expected "SGT" ties the cases to the Singapore
 * build.
 */
import {formatEventDateAndTime} from './eventDates'

test.each([
  [{startDate: '05-01-2025', startTime: '14:00:00'}, 'Jan 5, 2025, 2:00 PM (SGT)'],
  [
    {startDate: '05-01-2025', startTime: '14:00:00', endDate: '06-01-2025', endTime: '17:00:00'},
    'Jan 5, 2025, 2:00 PM - Jan 6, 2025, 5:00 PM (SGT)',
  ],
  [{startDate: '05-01-2025', startTime: '00:05:00', endDate: '06-01-2025'}, 'Jan 5, 2025, 12:05 AM - Jan 6, 2025 (SGT)'],
  [{startDate: '31-12-2025', startTime: '12:30:00'}, 'Dec 31, 2025, 12:30 PM (SGT)'],
  [{startDate: '5-1-2025', startTime: '9:00'}, ''],
])('%j is %p', (times, text) => {
  expect(formatEventDateAndTime(times)).toBe(text)
})
