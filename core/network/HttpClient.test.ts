import {login} from '@/core/account/login'
import {apiModules} from '@/core/api/apiModules'
import {buildProfileId, type BuildProfile} from '@/core/config/BuildProfile'
import {EnvModule} from '@/core/config/EnvModule'
import {Container} from '@/core/container/Container'
import {NetworkService} from '@/core/older/network/NetworkService'
import {LocaleRecord} from '@/core/storage/key-value/LocaleRecord'
import {connectivity} from '@/platform/connectivity'
import {KeyValueStore} from '@/platform/key-value'
import {ConnectionError, HTTPError, NetworkError} from './errors'
import {HttpClient} from './HttpClient'
import {NetworkModule} from './NetworkModule'
import {PATIENCE_MS} from './transport'

function start(profile: BuildProfile = 'sg') {
  const container = new Container()
  container.load(EnvModule, NetworkModule, ...apiModules)
  container.bind(KeyValueStore).toConstantValue(new KeyValueStore())
  container.rebind(buildProfileId).toConstantValue(profile)
  return {client: container.get(HttpClient).extend({prefix: 'https://service.example'}), locale: container.get(LocaleRecord)}
}

const state = (isConnected: boolean, isInternetReachable = isConnected) => ({isConnected, isInternetReachable, type: 'unknown' as const})

let answer: (request: Request) => Response | Promise<Response>

beforeEach(() => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async input => answer(input as Request))
})
afterEach(() => jest.restoreAllMocks())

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

test('both layers wait equally long for an answer', async () => {
  jest.useFakeTimers()
  const {client} = start()
  answer = async () => {
    await new Promise(resolve => setTimeout(resolve, 15_000))
    return Response.json('late')
  }
  const older = new NetworkService().get({path: '/a', baseApi: 'https://service.example'})
  const answers = Promise.all([client.get('a').json(), older.then(({data}) => data)])
  await jest.advanceTimersByTimeAsync(15_500)
  await expect(answers).resolves.toEqual(['late', 'late'])
  jest.useRealTimers()
})

test('nobody waits without end for a login that isn’t renewed', async () => {
  jest.useFakeTimers()
  const {client} = start()
  login.keep({accessToken: 'old', refreshToken: 'once'})
  answer = ({url}) => (url.endsWith('/refresh-token') ? new Promise<Response>(() => {}) : new Response(null, {status: 401}))
  const failure = client.get('a').catch((error: unknown) => error)
  await jest.advanceTimersByTimeAsync(PATIENCE_MS)
  expect(await failure).toBeInstanceOf(HTTPError)
  jest.useRealTimers()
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

test.each([
  [false, false, false],
  [true, false, false],
  [true, true, true],
])('a request may have arrived only if it could leave: connected %p, reachable %p', async (isConnected, isReachable, mayHaveArrived) => {
  const {client} = start()
  answer = () => Promise.reject(new TypeError('fetch failed'))
  jest.spyOn(connectivity, 'fetch').mockResolvedValueOnce(state(isConnected, isReachable)).mockResolvedValueOnce(state(false))
  await expect(client.get('a')).rejects.toMatchObject({name: 'ConnectionError', mayHaveArrived})
})

const breaksOff = () =>
  new Response(new ReadableStream({pull: control => control.error(new Error('unexpected end of stream'))}), {
    headers: {'content-type': 'application/json'},
  })

test.each([
  ['before an answer', () => Promise.reject(new Error('fetch failed: Connection reset'))],
  ['in the middle of one', breaksOff],
])('a line that breaks %s is told as one, whatever a phone calls it', async (_, broken) => {
  answer = broken
  await expect(start().client.get('a').json()).rejects.toBeInstanceOf(NetworkError)
  await expect(new NetworkService().get({path: '/a', baseApi: 'https://service.example'})).rejects.toMatchObject({
    code: 'ERR_NO_NETWORK',
    mayHaveArrived: true,
  })
})

test('takes no web page for an answer', async () => {
  const {client} = start()
  for (const type of ['text/html', 'text/plain'])
    for (const page of ['<!doctype html>', '\n <html>']) {
      answer = () => new Response(page, {headers: {'content-type': type}})
      await expect(client.get('a')).rejects.toBeInstanceOf(ConnectionError)
      await expect(new NetworkService().get({path: '/a', baseApi: 'https://service.example'})).rejects.toMatchObject({
        code: 'ERR_NO_NETWORK',
      })
    }
})
