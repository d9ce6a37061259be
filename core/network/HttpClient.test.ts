import {Container} from '@/core/container/Container'
import {apiModules} from '@/core/api/apiModules'
import {buildProfileId, type BuildProfile} from '@/core/config/BuildProfile'
import {EnvModule} from '@/core/config/EnvModule'
import {NetworkService} from '@/core/older/network/NetworkService'
import {AuthRecord} from '@/core/storage/key-value/AuthRecord'
import {LocaleRecord} from '@/core/storage/key-value/LocaleRecord'
import {asyncStorage} from '@/platform/async-storage'
import {connectivity} from '@/platform/connectivity'
import {KeyValueStore} from '@/platform/key-value'
import {ConnectionError, HTTPError, NetworkError} from './errors'
import {HttpClient} from './HttpClient'
import {setLoginKeeper} from './loginKeeper'
import {NetworkModule} from './NetworkModule'

function start(profile: BuildProfile = 'sg') {
  const container = new Container()
  container.load(EnvModule, NetworkModule, ...apiModules)
  container.bind(KeyValueStore).toConstantValue(new KeyValueStore())
  container.rebind(buildProfileId).toConstantValue(profile)
  return {client: container.get(HttpClient).extend({prefix: 'https://service.example'}), locale: container.get(LocaleRecord)}
}

const login = new AuthRecord(new KeyValueStore())
const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds))
const state = (isConnected: boolean, isInternetReachable = isConnected) => ({isConnected, isInternetReachable, type: 'unknown' as const})

const refreshes: string[] = []
let refresh: () => Response | Promise<Response>
let answer: (request: Request) => Response | Promise<Response>

const renewed = () => Response.json({accessToken: 'new', refreshToken: 'next'})

beforeEach(() => {
  login.set({accessToken: 'old', refreshToken: 'once'})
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

describe('an expired login', () => {
  test('is renewed once for a burst, stragglers included, and every request goes out again whole', async () => {
    const bodies: string[] = []
    const accepting = answer
    answer = async request => {
      const {index} = await request.clone().json()
      await pause(index * 2)
      const response = accepting(request)
      if ((await response).ok) bodies.push(`${request.method} ${new URL(request.url).search} ${index}`)
      return response
    }
    const {client} = start()
    const burst = Array.from({length: 20}, (_, index) => client.post('path', {searchParams: {index}, json: {index}}).json())
    await expect(Promise.all(burst)).resolves.toEqual(Array(20).fill('fine'))
    expect(refreshes).toEqual(['sandbox-client grant_type=refresh_token&refresh_token=once'])
    expect(new Set(bodies)).toEqual(new Set(Array.from({length: 20}, (_, index) => `POST ?region=sg&locale=en&index=${index} ${index}`)))
    expect(login.get()).toEqual({accessToken: 'new', refreshToken: 'next'})
  })

  test('is renewed once for both layers: a refresh token counts once', async () => {
    refresh = () => (refreshes.length > 1 ? new Response('{}', {status: 400}) : renewed())
    const body = {grant_type: 'refresh_token', refresh_token: 'once'}
    const headers = {'Content-Type': 'application/x-www-form-urlencoded'}
    const older = new NetworkService().post({
      baseApi: 'https://service.example',
      path: '/v1/jwt/refresh-token',
      data: body,
      options: {headers},
    })
    await expect(Promise.all([start().client.get('a').json(), older])).resolves.toMatchObject(['fine', {data: {accessToken: 'new'}}])
  })

  test('counts as renewed when the older layer has stored the new pair first', async () => {
    refresh = () => {
      login.set({accessToken: 'new', refreshToken: 'next'})
      return renewed()
    }
    await expect(start().client.get('a').json()).resolves.toBe('fine')
  })

  test.each<[string, () => Response | Promise<Response>, boolean]>([
    ['the service refuses the token', () => new Response('{}', {status: 400}), false],
    ['the service fails', () => new Response('{}', {status: 503}), true],
    ['a page comes in its place', () => new Response('<html>'), true],
    ['bot protection steps in', () => new Response('', {status: 403, headers: {'cf-ray': '1', 'content-type': 'text/html'}}), true],
    ['the connection breaks', () => Promise.reject(new TypeError('fetch failed')), true],
  ])('fails all who wait when %s; only a refusal ends it', async (_, outcome, kept) => {
    refresh = outcome
    const {client} = start()
    const answers = await Promise.allSettled([client.get('a'), client.get('b')])
    expect(answers.map(({reason}: any) => [reason instanceof HTTPError, reason.response.status])).toEqual(Array(2).fill([true, 401]))
    expect(refreshes).toHaveLength(1)
    expect(login.exist()).toBe(kept)
  })

  test('is not brought back after the user has signed out, nor put over another one', async () => {
    const {client} = start()
    refresh = () => {
      login.delete()
      return renewed()
    }
    await expect(client.get('a')).rejects.toBeInstanceOf(HTTPError)
    expect(login.exist()).toBe(false)

    for (const response of [renewed, () => new Response('{}', {status: 400})]) {
      login.set({accessToken: 'old', refreshToken: 'once'})
      refresh = () => {
        login.set({accessToken: 'hers', refreshToken: 'hers'})
        return response()
      }
      await expect(client.get('a')).rejects.toBeInstanceOf(HTTPError)
      expect(login.get().accessToken).toBe('hers')
    }
  })

  test('is not renewed again when the new token is refused as well', async () => {
    answer = () => new Response(null, {status: 401})
    await expect(start().client.get('a')).rejects.toBeInstanceOf(HTTPError)
    expect(refreshes).toHaveLength(1)
    expect(login.get().accessToken).toBe('new')
  })

  test('is renewed in the stored logins until an app runs, then handed to the app', async () => {
    const stored: Record<string, object> = {
      auth: {data: {accessToken: 'old', refreshToken: 'once', user: {umstid: '7'}}, appleRefreshToken: 'apple'},
      '@storage:authToken': {auth_at: 'old', auth_rt: 'once', auth_idt: 'id'},
    }
    for (const [key, entry] of Object.entries(stored)) await asyncStorage.setItem(key, JSON.stringify(entry))
    const read = async (key: string) => JSON.parse((await asyncStorage.getItem(key))!)

    const {client} = start()
    await client.get('a')
    await pause(0)
    expect(await read('auth')).toEqual({
      data: {accessToken: 'new', refreshToken: 'next', user: {umstid: '7'}},
      appleRefreshToken: 'apple',
    })
    expect(await read('@storage:authToken')).toEqual({auth_at: 'new', auth_rt: 'next', auth_idt: 'id'})

    const takeOver = jest.fn()
    setLoginKeeper(takeOver)
    login.set({accessToken: 'old', refreshToken: 'once'})
    await client.get('a')
    expect(takeOver).toHaveBeenCalledWith({accessToken: 'new', refreshToken: 'next'})
  })
})

test('every query names market and language, unless the call names its own', async () => {
  const queries: string[] = []
  answer = ({url}) => {
    queries.push(new URL(url).search)
    return Response.json({})
  }
  const {client, locale} = start('kvt')
  await client.get('a', {searchParams: {b: 1, empty: null, absent: undefined}})
  locale.set('th-TH')
  await client.get('a')
  await client.get('a', {searchParams: {region: 'sg', locale: 'en'}})
  expect(queries).toEqual(['?region=my&locale=en&b=1', '?region=my&locale=th', '?region=sg&locale=en'])
})

test('tells a missing connection from a service that does not answer', async () => {
  const {client} = start()
  const states = jest.spyOn(connectivity, 'fetch')
  states.mockResolvedValueOnce(state(false))
  await expect(client.get('a')).rejects.toBeInstanceOf(ConnectionError)
  expect(fetch).not.toHaveBeenCalled()

  answer = () => Promise.reject(new TypeError('fetch failed'))
  states.mockResolvedValueOnce(state(true)).mockResolvedValueOnce(state(true, false))
  await expect(client.get('a')).rejects.toBeInstanceOf(ConnectionError)
  await expect(client.get('a')).rejects.toBeInstanceOf(NetworkError)
})
