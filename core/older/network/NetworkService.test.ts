/*
 * Runs the network service against a replaced `fetch` and checks what is sent, what is accepted
 * and which record a failure becomes. Each test sets `answer` to play the server, while `sent`
 * keeps the method, the address without its base, and the body of every request. The replaced
 * `fetch` also obeys the abort signal, which the tests of time limits and aborts rely on.
 */
import {connectivity} from '@/platform/connectivity'
import {NetworkService, type RequestOptions} from './NetworkService'

const baseApi = 'https://service.example'
const json = (body: unknown, init?: ResponseInit) => Response.json(body, init)

/**
 * Read at each request, so a test can change the server between two calls.
 */
let answer: (request: Request) => Response | Promise<Response>
const sent = jest.fn()

beforeEach(() => {
  sent.mockClear()
  answer = () => json({})
  jest.spyOn(globalThis, 'fetch').mockImplementation(async input => {
    const request = input as Request
    // The body can be read only once; the clone leaves the request whole for `answer`.
    sent(`${request.method} ${request.url.replace(baseApi, '')}`, await request.clone().text())
    // Reading the body took a moment. A signal aborted by then no longer fires its event, so the
    // listener below would wait forever.
    request.signal.throwIfAborted()
    // Lets an abort end a request whose answer never comes, as the real `fetch` does.
    return Promise.race([
      answer(request),
      new Promise<never>((_, reject) => request.signal.addEventListener('abort', () => reject(request.signal.reason))),
    ])
  })
})
// Gives back the real `fetch` and the connectivity check.
afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

const form = {'Content-Type': 'application/x-www-form-urlencoded'}
const raw = {encode: false}

// Each row holds a title, the method, data, options, and the request line and body expected. For a
// GET, `param` is dropped once there is `data`; a list becomes `list[0]` and `list[1]`, with the
// brackets encoded. In the last row encoding is off, yet `&`, `#`, `+`, `%` and blanks are
// escaped, so `5 %` becomes `5%20%25` while `=`, `/` and `[]` stay as they are.
test.each<[string, 'get' | 'post' | 'delete', object | undefined, RequestOptions, string, string]>([
  [
    'a GET takes its query from data alone',
    'get',
    {a: 1, list: ['x', 'y']},
    {param: {b: 2}},
    'GET /v1?a=1&list%5B0%5D=x&list%5B1%5D=y',
    '',
  ],
  ['a DELETE too', 'delete', {a: 1}, {}, 'DELETE /v1?a=1', ''],
  ['a record travels as JSON, its query apart', 'post', {a: 1}, {param: {b: 'ü'}}, 'POST /v1?b=%C3%BC', '{"a":1}'],
  ['a form header makes a form', 'post', {a: 'x y', b: 2}, {headers: form}, 'POST /v1', 'a=x%20y&b=2'],
  ['a form without data is empty', 'post', undefined, {headers: form}, 'POST /v1', ''],
  [
    'plain text cannot change the query',
    'get',
    {q: 'a+b/c==&x=1#y', 'k[]': '5 %'},
    {qs: raw},
    'GET /v1?q=a%2Bb/c==%26x=1%23y&k[]=5%20%25',
    '',
  ],
])('%s', async (_, method, data, options, line, body) => {
  await new NetworkService()[method]({path: '/v1', baseApi, data, options})
  expect(sent).toHaveBeenCalledWith(line, body)
})

test('headers of the call lie over the user agent and the bearer token', async () => {
  const headers: Record<string, string>[] = []
  answer = request => {
    // `Headers` gives its names in lower case, hence the spelling expected below.
    headers.push(Object.fromEntries(request.headers))
    return json({})
  }
  const service = new NetworkService({authToken: 'token'})
  await service.get({path: '/', baseApi})
  await service.get({path: '/', baseApi, options: {headers: {'User-Agent': 'other', Authorization: 'Basic x'}}})
  await service.get({path: '/', baseApi, options: {ignoreAuth: true}})
  expect(headers).toMatchObject([
    {authorization: 'Bearer token', 'user-agent': expect.stringMatching(/^singapore; consumer; android; [\d.]+; null$/)},
    {authorization: 'Basic x', 'user-agent': 'other'},
    {},
  ])
  // The empty record above matches anything, so the missing token needs a check of its own.
  expect(headers[2]).not.toHaveProperty('authorization')
})

// A refused status rejects with the body as message, parsed if it is JSON. The 204 has no body, so
// the message of the error itself steps in.
test.each<[string, () => Response, RequestOptions, object]>([
  ['204 is not accepted', () => new Response(null, {status: 204}), {}, {status: 204, message: 'Request failed with status code 204'}],
  ['the body is the message', () => json({error: 'taken'}, {status: 409}), {}, {status: 409, message: {error: 'taken'}}],
  ['a page too', () => new Response('<html>', {status: 502}), {}, {status: 502, message: '<html>'}],
  [
    'a broken connection',
    () => {
      // Thrown inside the async mock, this rejects the way a real `fetch` does when the connection
      // breaks.
      throw new TypeError('fetch failed')
    },
    {},
    {status: 1, code: 'ERR_NO_NETWORK'},
  ],
])('a failed call gives a record: %s', async (_, response, options, record) => {
  answer = response
  await expect(new NetworkService().get({path: '/', baseApi, options})).rejects.toMatchObject(record)
})

test('accepts 304 and what the caller names, and text where JSON was expected', async () => {
  const service = new NetworkService()
  // 304 is accepted without being asked for, and its missing body becomes an empty text.
  answer = () => new Response(null, {status: 304, headers: {etag: 'x'}})
  await expect(service.get({path: '/', baseApi})).resolves.toMatchObject({status: 304, data: ''})
  // 404 passes only because the caller names it. The text is no JSON and is handed over as it
  // came.
  answer = () => new Response('hello', {status: 404})
  await expect(service.get({path: '/', baseApi, options: {validateStatuses: [404]}})).resolves.toMatchObject({status: 404, data: 'hello'})
})

test('tells offline, timed out and aborted apart', async () => {
  const service = new NetworkService()
  // Holds for one call only. Being offline is noticed before anything is sent, which the empty
  // `sent` proves.
  jest.spyOn(connectivity, 'fetch').mockResolvedValueOnce({isConnected: false, isInternetReachable: false, type: 'none'})
  await expect(service.get({path: '/', baseApi})).rejects.toMatchObject({code: 'ERR_NO_NETWORK'})
  expect(sent).not.toHaveBeenCalled()

  // Never settles, so only the time limit can end this call, and only the abort the one after it.
  answer = () => new Promise(() => {})
  // The time limit aborts the caller's own controller, so the signal looks the same as in the next
  // case. The service has to ask first whether its timer ran out.
  const late = service.get({path: '/', baseApi, options: {timeout: 20, abortController: new AbortController()}})
  await expect(late).rejects.toMatchObject({code: 'ERR_TIMEOUT_REQUEST', message: expect.stringContaining('20')})

  const abortController = new AbortController()
  const aborted = service.get({path: '/', baseApi, options: {abortController}})
  abortController.abort()
  await expect(aborted).rejects.toMatchObject({code: 'ERR_ABORTED_REQUEST'})
})

test('reports a block of bot protection, not any refusal that passed through it', async () => {
  const onCloudFlareError = jest.fn()
  const service = new NetworkService({onCloudFlareError})
  // Both answers carry the `cf-ray` header and status 403; only the HTML page counts as a block.
  // The caller gets the rejection either way.
  for (const type of ['application/json', 'text/html; charset=utf-8']) {
    answer = () => new Response('{}', {status: 403, headers: {'cf-ray': 'ray', 'content-type': type}})
    await expect(service.get({path: '/', baseApi})).rejects.toMatchObject({status: 403})
  }
  expect(onCloudFlareError.mock.calls).toEqual([[{rayId: 'ray'}]])
})
