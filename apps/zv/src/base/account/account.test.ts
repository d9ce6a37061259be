import {asyncStorage} from '@/platform/async-storage'
import {buildConfig} from '@/platform/build-config'
import {crashReporter} from '@/platform/crash-reporter'
import {keyValueStore} from '@/platform/key-value'
import {AppStore} from '../store/AppStore'
import '../store/coreMembers'
import type {AuthData} from './AuthUser'

const login = {accessToken: 'a1', refreshToken: 'r1', user: {id: 3, umstid: 'u3', fullName: 'Dana'}} as AuthData
const {fetch} = globalThis
afterAll(() => void (globalThis.fetch = fetch))

/** A signed-in store whose first request finds its token expired; the answer to the refresh is given. */
async function refusedOnce(refresh: () => Response) {
  const store = new AppStore()
  store.authModel.setAuthData(login)
  const refreshes: string[] = []
  globalThis.fetch = (async (input: RequestInfo | URL, init?: RequestInit) => {
    const request = new Request(input, init)
    if (request.url.includes('refresh-token')) {
      refreshes.push(await request.text())
      return refresh()
    }
    return request.headers.get('authorization') === 'Bearer a1'
      ? new Response('', {status: 401})
      : Response.json({email: 'dana@zorvani.example'})
  }) as typeof fetch
  const options = () => ({authToken: store.authModel.accessToken})
  const request = () => store.networkService.get({path: '/x', baseApi: 'http://services', options: options()})
  const outcomes = await Promise.allSettled(Array.from({length: 20}, request))
  return {store, refreshes, succeeded: outcomes.filter(({status}) => status === 'fulfilled').length}
}

test('twenty refused requests need one refresh, which the modular layer hears of', async () => {
  const {store, refreshes, succeeded} = await refusedOnce(() => Response.json({...login, accessToken: 'a2', refreshToken: 'r2'}))
  expect([refreshes.length, succeeded]).toEqual([1, 20])
  expect(store.authModel.user).toMatchObject({umstid: 'u3', email: 'dana@zorvani.example'})
  expect(keyValueStore.getString('AUTH')).toBe('{"accessToken":"a2","refreshToken":"r2"}')
  expect(keyValueStore.getString('CURRENT_USER_ID')).toBe('u3')
})

test.each([
  ['refuses it', () => Response.json({error: 'unknown'}, {status: 400}), false],
  ['fails', () => Response.json({}, {status: 503}), true],
  ['is not reached', () => Response.error(), true],
  ['is hidden behind bot protection', () => new Response('<html></html>', {status: 403}), true],
])('when the auth service %s, the login lasts: %s', async (_, answer, lasts) => {
  const {store, succeeded} = await refusedOnce(answer)
  expect(succeeded).toBe(0)
  expect(store.authModel.isLoggedIn).toBe(lasts)
  expect(keyValueStore.contains('AUTH')).toBe(lasts)
})

test('a stored sign-in is there from the start, and gone with everything personal after signing out', async () => {
  await asyncStorage.setItem('auth', JSON.stringify({data: login}))
  await asyncStorage.setItem('recent-searches', '{"searchHistoryWithLocale":{}}')
  const {authModel, appState} = new AppStore()
  appState.isVeravAriduViewed = true
  expect([authModel.isLoggedIn, authModel.name]).toEqual([true, 'Dana'])
  jest.spyOn(console, 'warn').mockImplementation()
  crashReporter.capture('who is it')
  expect(crashReporter.reports[0].user).toEqual({id: '3'})

  await authModel.logout()
  expect([authModel.isLoggedIn, authModel.user, authModel.name]).toEqual([false, undefined, ''])
  expect(await asyncStorage.getItem('recent-searches')).toBeNull()
  expect(appState.isVeravAriduViewed).toBe(true)
})

test('developer options move both layers to another environment and leave nobody signed in', async () => {
  const options = {
    environment: 'Staging',
    mockNetwork: true,
    showsClustersBounds: true,
    featureGroup: 'g',
    roomRentalVariant: 'test',
    srpFdlSlot1Variant: 'Control',
  } as const
  const store = new AppStore()
  store.authModel.setAuthData(login)
  const {updateDeveloperOptions, developerOptionsModel} = store
  expect(developerOptionsModel.environment).toBe('Production')
  await expect(updateDeveloperOptions({...options, environment: 'Moon' as never})).rejects.toThrow('Unsupported environment, Moon')
  expect(store.authModel.isLoggedIn).toBe(true)

  await updateDeveloperOptions(options)
  expect(store.authModel.isLoggedIn).toBe(false)
  const next = new AppStore()
  expect(next.developerOptionsModel).toMatchObject(options)
  expect(next.urlService.data.environment).toBe('Staging')
  const {mockResponse} = require('../developer-options/MockNetworkService') as typeof import('../developer-options/MockNetworkService')
  mockResponse['GET /canned'] = {data: 'soup', status: 200, headers: new Headers()}
  expect((await next.networkService.get({path: '/canned', baseApi: 'http://services'})).data).toBe('soup')
})

test('an internal build starts on staging, and returns there when its options are switched off', async () => {
  const {FLAVOR} = buildConfig
  buildConfig.FLAVOR = 'internal'
  await asyncStorage.removeItem('developer-options')
  expect(new AppStore().developerOptionsModel).toMatchObject({environment: 'Staging', registered: true, featureGroup: ''})
  await asyncStorage.setItem('developer-options', '{"data":{"environment":"Integration","mockNetwork":true,"registered":false}}')
  expect(new AppStore().developerOptionsModel).toMatchObject({environment: 'Staging', mockNetwork: false, showsClustersBounds: false})
  buildConfig.FLAVOR = FLAVOR
})
