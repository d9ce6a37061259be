/*
 * Feeds the checker one answer after another through a replaced `fetch`. Their order matters,
 * since the etag and minimum that one answer stores are what later calls send and fall back on.
 */
import {BuildNumberChecker} from './BuildNumberChecker'

const answer = jest.fn<Promise<Response>, [Request]>()
beforeAll(() => (globalThis.fetch = answer as unknown as typeof fetch))

test('an outdated build is stopped until its file says otherwise, and by nothing that fails', async () => {
  answer.mockResolvedValueOnce(Response.json({error: 'down'}, {status: 500}))
  expect(await BuildNumberChecker.test()).toBe(true)

  // Nothing of a file that can't be read counts as known.
  answer.mockResolvedValueOnce(new Response('{"web":', {headers: {etag: '"a"'}}))
  expect(await BuildNumberChecker.test()).toBe(true)
  expect(answer.mock.lastCall![0].headers.get('if-none-match')).toBe('')

  answer.mockResolvedValueOnce(Response.json({web: '2'}, {headers: {etag: '"b"'}}))
  expect(await BuildNumberChecker.test()).toBe(false)
  // A 304 carries no body, so the minimum of 2 stored before decides again.
  answer.mockResolvedValueOnce(new Response(null, {status: 304}))
  expect(await BuildNumberChecker.test()).toBe(false)
  expect(answer.mock.lastCall![0].headers.get('if-none-match')).toBe('"b"')
  // From here a call without an answer of its own fails, and the stored 2 then stops nobody.
  answer.mockRejectedValue(new TypeError('Failed to fetch'))
  expect(await BuildNumberChecker.test()).toBe(true)

  // As a number this is NaN, and no build number is less than that.
  answer.mockResolvedValueOnce(Response.json({web: 'the newest'}, {headers: {etag: '"c"'}}))
  expect(await BuildNumberChecker.test()).toBe(true)
  answer.mockResolvedValueOnce(Response.json({web: 1}, {headers: {etag: '"c"'}}))
  expect(await BuildNumberChecker.test()).toBe(true)
})
