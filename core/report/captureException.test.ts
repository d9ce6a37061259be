/*
 * Checks which errors become reports and what a report may contain. The cases go through the real
 * `captureException` into the crash reporter, whose list of reports they share, so each looks at
 * what its own call added. The first table holds what must stay silent, the second what must be
 * reported and in which form, and the last test covers the removal of personal data.
 */
import {ConnectionError, NetworkError} from '@/core/network/errors'
import {ABORTED_REQUEST_MESSAGE, noNetworkError} from '@/core/older/network/errorRecords'
import {failedResult} from '@/core/older/network/OlderResult'
import {crashReporter} from '@/platform/crash-reporter'
import {captureException, setUser} from './captureException'

jest.mock('@/platform/build-config', () => ({buildConfig: {BUILD_PROFILE: 'sg'}}))
// Keeps warnings out of the test output.
jest.spyOn(console, 'warn').mockImplementation(() => {})

/**
 * Earlier reports stay in the list, so its length before and after shows whether this call added
 * one. The newest is expected at the front.
 */
const reported = (error: unknown) => {
  const before = crashReporter.reports.length
  captureException(error)
  return crashReporter.reports.length > before ? crashReporter.reports[0] : undefined
}

// The rows are dropped at different points. A broken line goes by its class or by how its message
// starts, and a failed result is unwrapped to its record first. The 503 is left to the server,
// while the aborted request, with a status below 500, becomes an error and is then matched by its
// phrase.
test.each([
  ['a missing connection', new ConnectionError()],
  ['no connection', noNetworkError],
  ['no connection, in a phone’s words', new Error('fetch failed: The Internet connection appears to be offline.')],
  ['a line that broke', new NetworkError(new Request('https://service.example'))],
  ['a result that failed without one', failedResult(noNetworkError)],
  ['an aborted request', {message: ABORTED_REQUEST_MESSAGE, status: 3}],
  ['a server error', {message: 'down', code: 'ERR', status: 503}],
  ['an expected error', new Error('Listing not found')],
  ['nothing', null],
])('%s is no report', (_case, error) => {
  expect(reported(error)).toBeUndefined()
})

// Phrases are compared with their case, so a small "l" is enough for a report, and a bare text
// isn't compared at all. Records are named by code and status: a missing code becomes "unknown",
// but a status of 0 stays, as in "unknown-0". Their message is written as JSON, hence the quotes
// around "gone".
test.each([
  [new Error('listing not found'), {name: 'Error', message: 'listing not found'}],
  ['Listing not found', {message: 'Listing not found'}],
  [
    {message: 'gone', code: 'ERR', status: 404},
    {name: 'ERR-404', message: '"gone"'},
  ],
  [
    {message: {reason: 'x'}, status: 0},
    {name: 'unknown-0', message: '{"reason":"x"}'},
  ],
  [
    {message: {reason: 'taken', email: 'jane@mail.com'}, status: 409},
    {name: 'unknown-409', message: '{"reason":"taken","email":"[filled]"}'},
  ],
])('%p is reported', (error, report) => {
  expect(reported(error)).toMatchObject(report)
})

test('a report keeps no credentials, no place that was looked for, and tells of a person only what was filled in', () => {
  setUser({id: '7'})
  // The empty `mobile` must stay empty and the 9000 become "[filled]", so that a report tells
  // which fields had been filled in but not with what.
  const form = {listingId: 12, email: 'jane@mail.com', mobile: '', monthlyIncome: 9000}
  // The same token is put into the message, the extras, the breadcrumb and the metadata, since
  // each could carry it into a report.
  captureException(new Error('GET /v1/places?access_token=abc&userId=4711&input=9+Elm+Road&region=sg failed'), {
    extras: {form, headers: {Authorization: 'Bearer abc'}},
    breadcrumb: {message: 'sent with Bearer abc'},
    metadata: [{name: 'request', data: {accessToken: 'abc'}}],
  })
  // Its own id and time may hold any letters and digits.
  const [{id: _id, time: _time, ...report}] = crashReporter.reports
  expect(report).toMatchObject({
    user: {id: '7'},
    message: 'GET /v1/places?access_token=[removed]&userId=[removed]&input=[removed]&region=sg failed',
    extras: {form: {listingId: 12, email: '[filled]', mobile: '', monthlyIncome: '[filled]'}},
    contexts: {request: {}},
  })
  // Searches the whole report as text, which also covers parts that the comparison above doesn't
  // name, such as the headers and the breadcrumb.
  expect(JSON.stringify(report)).not.toMatch(/abc|jane|9000/)
})
