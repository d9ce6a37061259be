import 'fake-indexeddb/auto'
import {apiModules} from '@/core/api/apiModules'
import {eventually} from '@/core/async/testing/eventually'
import {EnvModule} from '@/core/config/EnvModule'
import {Container} from '@/core/container/Container'
import {type FailureKind, failureKindOf} from '@/core/loading/failureKindOf'
import {outcomeOf} from '@/core/loading/outcomeOf'
import {HTTPError, SignedOutError} from '@/core/network/errors'
import {HttpClient} from '@/core/network/HttpClient'
import {NetworkModule} from '@/core/network/NetworkModule'
import {NetworkService, type RequestOptions} from '@/core/older/network/NetworkService'
import {databases} from '@/core/storage/databases'
import {ListingEntity} from '@/core/storage/in-memory/tables/ListingEntity'
import {ShortlistEntity} from '@/core/storage/in-memory/tables/ShortlistEntity'
import {PersistentDatabase} from '@/core/storage/persistent/PersistentDatabase'
import {SavedPlacesEntity} from '@/core/storage/persistent/SavedPlacesEntity'
import {StorageModule} from '@/core/storage/StorageModule'
import {asyncStorage} from '@/platform/async-storage'
import * as keyValue from '@/platform/key-value'
import {login} from './login'

const container = new Container()
container.load(EnvModule, StorageModule, NetworkModule, ...apiModules)
const modular = container.get(HttpClient).extend({prefix: 'https://service.example'})
const older = (path: string, options?: RequestOptions) =>
  new NetworkService().get({path, baseApi: 'https://service.example', options: {authToken: login.tokens()?.accessToken, ...options}})

const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds))
const hers = {accessToken: 'hers', refreshToken: 'her next'}

const refreshes: string[] = []
let refresh: () => Response | Promise<Response>
let answer: (request: Request) => Response | Promise<Response>

const renewed = () => Response.json({accessToken: 'new', refreshToken: 'next'})

beforeEach(async () => {
  await login.end()
  login.keep({accessToken: 'old', refreshToken: 'once'}, 'u1')
  refreshes.length = 0
  refresh = renewed
  answer = ({headers}) => (headers.get('authorization') === 'Bearer new' ? Response.json('fine') : new Response(null, {status: 401}))
  jest.spyOn(globalThis, 'fetch').mockImplementation(async input => {
    const request = input as Request
    if (!request.url.endsWith('/v1/jwt/refresh-token')) return answer(request)
    refreshes.push(`${request.headers.get('x-clientid')} ${await request.text()}`)
    await pause(20)
    return refresh()
  })
})
afterEach(() => jest.restoreAllMocks())

test('an expired login is renewed once for both layers, stragglers included, and every request goes out again whole', async () => {
  const bodies: string[] = []
  const accepting = answer
  answer = async request => {
    const body = await request.clone().text()
    await pause(Number(/\d+/.exec(body)) * 2)
    const response = await accepting(request)
    if (response.ok) bodies.push(`${request.method} ${body}`)
    return response
  }
  const indices = Array.from({length: 20}, (_, index) => index)
  const burst = indices.map(index =>
    index % 2
      ? modular.post('path', {json: {index}}).json()
      : new NetworkService({authToken: 'old'}).post({path: '/path', baseApi: 'https://service.example', data: {index}}),
  )
  await expect(Promise.all(burst)).resolves.toHaveLength(20)
  expect(refreshes).toEqual(['sandbox-client grant_type=refresh_token&refresh_token=once'])
  expect(bodies.sort()).toEqual(indices.map(index => `POST {"index":${index}}`).sort())
  expect(login.tokens()).toEqual({accessToken: 'new', refreshToken: 'next'})
})

test.each<[string, () => Response | Promise<Response>, boolean, FailureKind]>([
  ['the service refuses the token', () => new Response('{}', {status: 400}), false, 'refused'],
  ['it doesn’t know the token', () => new Response('{}', {status: 422}), false, 'refused'],
  ['it is asked too often', () => new Response('{}', {status: 429}), true, 'refused'],
  ['the service fails', () => new Response('{}', {status: 503}), true, 'refused'],
  ['a page comes in its place', () => new Response('<html>'), true, 'offline'],
  ['a page refuses it', () => new Response('<html>', {status: 403}), true, 'refused'],
  [
    'bot protection steps in',
    () => new Response('', {status: 403, headers: {'cf-ray': '1', 'content-type': 'text/html'}}),
    true,
    'refused',
  ],
  ['the connection breaks', () => Promise.reject(new TypeError('fetch failed')), true, 'offline'],
])('when %s all who wait fail; only a refusal ends the login', async (_, outcome, lasts, kind) => {
  refresh = outcome
  const asked = await Promise.allSettled([modular.get('a'), older('/b')])
  const failures = asked.map(answer => answer.status === 'rejected' && answer.reason)
  expect(failures.map(failureKindOf)).toEqual([kind, kind])
  // What was sent along is surely not taken.
  expect(failures.map(outcomeOf)).toEqual(['untaken', 'untaken'])
  expect(refreshes).toHaveLength(1)
  expect(login.tokens()).toEqual(lasts ? {accessToken: 'old', refreshToken: 'once'} : undefined)
})

test('a refresh that takes longer than a request may is waited for all the same', async () => {
  let renew!: () => void
  refresh = () => new Promise(resolve => (renew = () => resolve(renewed())))
  await expect(older('/a', {timeout: 5})).rejects.toMatchObject({code: 'ERR_TIMEOUT_REQUEST'})
  await eventually(() => renew())
  await eventually(() => expect(login.tokens()).toEqual({accessToken: 'new', refreshToken: 'next'}))
  await expect(older('/a')).resolves.toMatchObject({data: 'fine'})
  expect(refreshes).toHaveLength(1)
})

describe('an answer of the login service that doesn’t come', () => {
  const late = (milliseconds: number, response: Response) => pause(milliseconds).then(() => response)

  beforeEach(() => jest.useFakeTimers())
  afterEach(async () => {
    // Even what was given up ends.
    await jest.advanceTimersByTimeAsync(60_000)
    jest.useRealTimers()
  })

  test.each<[string, (() => Response | Promise<Response>)[], string | undefined, isInTime: boolean]>([
    ['is asked for again', [() => new Promise(() => {}), renewed], 'new', true],
    [
      'counts when it comes late, though the token is spent',
      [() => late(9000, renewed()), () => new Response('{}', {status: 400})],
      'new',
      true,
    ],
    [
      'is the login even after nobody waits any more',
      [() => late(25_000, renewed()), () => new Response('{}', {status: 400})],
      'new',
      false,
    ],
    ['saves nobody whose token is spent', [() => new Promise(() => {}), () => new Response('{}', {status: 400})], undefined, false],
  ])('%s', async (_, outcomes, token, isInTime) => {
    refresh = () => outcomes[refreshes.length - 1]()
    const outcome = modular
      .get('a')
      .json()
      .catch((error: unknown) => error)
    await jest.advanceTimersByTimeAsync(20_000)
    expect(await outcome).toEqual(isInTime ? 'fine' : expect.any(HTTPError))
    await jest.advanceTimersByTimeAsync(60_000)
    expect(login.tokens()?.accessToken).toBe(token)
    expect(refreshes).toHaveLength(2)
  })

  test('is given up, and the next question is a fresh one', async () => {
    refresh = () => new Promise(() => {})
    const first = modular.get('a').catch((error: unknown) => error)
    await jest.advanceTimersByTimeAsync(20_000)
    expect(await first).toBeInstanceOf(HTTPError)
    refresh = renewed
    const next = modular.get('a').json()
    await jest.advanceTimersByTimeAsync(100)
    await expect(next).resolves.toBe('fine')
  })
})

test('while a login can’t be renewed, its user reads what everybody may, and nothing else goes out as a guest’s', async () => {
  refresh = () => new Response('{}', {status: 503})
  answer = ({headers}) => (headers.has('authorization') ? new Response(null, {status: 401}) : Response.json('a guest’s'))
  await expect(modular.get('bff/listings/1').json()).resolves.toBe('a guest’s')
  await expect(older('/v5/listings/1')).resolves.toMatchObject({data: 'a guest’s'})
  await expect(modular.get('v1/feedback/search')).rejects.toBeInstanceOf(HTTPError)
  await expect(modular.post('bff/unified/enquiry')).rejects.toBeInstanceOf(HTTPError)
})

test('a new token that is refused as well is not renewed again', async () => {
  answer = () => new Response(null, {status: 401})
  await expect(modular.get('a')).rejects.toBeInstanceOf(HTTPError)
  await expect(older('/a', {authToken: 'old'})).rejects.toMatchObject({status: 401})
  expect(refreshes).toHaveLength(1)
  expect(login.tokens()?.accessToken).toBe('new')
})

test.each([renewed, () => new Response('{}', {status: 400})])('a late refresh touches nobody who signed in since (%#)', async response => {
  const authorizations: (string | null)[] = []
  const accepting = answer
  answer = request => {
    authorizations.push(request.headers.get('authorization'))
    return accepting(request)
  }
  refresh = async () => {
    await login.end()
    login.keep(hers, 'u2')
    return response()
  }
  await expect(modular.get('a')).rejects.toBeInstanceOf(HTTPError)
  expect(login.tokens()).toEqual(hers)
  expect(authorizations).toEqual(['Bearer old'])
})

test('what is still on its way at sign-out reaches nobody', async () => {
  const body = new TransformStream<Uint8Array, Uint8Array>()
  const writer = body.writable.getWriter()
  answer = () => new Response(body.readable, {headers: {'content-type': 'application/json'}})
  const list = modular.get('list').json()
  // Taken once somebody reads.
  await writer.write(new TextEncoder().encode('["'))
  await login.end()
  login.keep(hers, 'u2')
  void writer.write(new TextEncoder().encode('his"]'))
  void writer.close()
  await expect(list).rejects.toBeInstanceOf(SignedOutError)
})

test.each([
  ['a sign-out', () => login.end()],
  ['the login of somebody else', async () => login.keep(hers, 'u2')],
])('%s leaves nothing of the user on the device, and what is the device’s own', async (_, leave) => {
  for (const entry of ['recent-searches', 'of-a-later-screen', 'locale']) await asyncStorage.setItem(entry, '{}')
  const rows = [{id: 'a', builder: () => {}}]
  await databases.persistent.table(SavedPlacesEntity).upsert(rows)
  await databases.app.table(ShortlistEntity).upsert(rows)
  await databases.app.table(ListingEntity).upsert(rows)

  await leave()
  expect(asyncStorage.keysNow()).toEqual(['locale'])
  await databases.persistent.table(SavedPlacesEntity).write(async () => {})
  expect(await new PersistentDatabase('app.persistent').table(SavedPlacesEntity).count()).toBe(0)
  expect(await databases.app.table(ShortlistEntity).count()).toBe(0)
  expect(await databases.app.table(ListingEntity).count()).toBe(1)
})

test('who closes the app before they hear that their login has ended is told once at a later start; what waits for them goes after 30 days', async () => {
  const startAfter = (days: number) => {
    jest.spyOn(Date, 'now').mockReturnValue(endedAt + days * 24 * 3_600_000)
    jest.resetModules()
    jest.doMock('@/platform/key-value', () => keyValue)
    return (require('./login') as typeof import('./login')).login
  }
  await asyncStorage.setItem('unsent-shortlist-marks', '{}')
  refresh = () => new Response('{}', {status: 400})
  await expect(modular.get('a')).rejects.toBeInstanceOf(HTTPError)
  const endedAt = Date.now()

  expect(startAfter(1).hasEnded.value).toBe(true)
  const told = startAfter(29)
  expect([told.hasEnded.value, told.owner(), asyncStorage.getItemNow('unsent-shortlist-marks')]).toEqual([true, 'u1', '{}'])
  told.hasEnded.next(false)
  const late = startAfter(31)
  expect([late.hasEnded.value, late.owner(), asyncStorage.getItemNow('unsent-shortlist-marks')]).toEqual([false, undefined, null])
})
