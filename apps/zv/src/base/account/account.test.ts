import 'fake-indexeddb/auto'
import {login} from '@/core/account/login'
import {asyncStorage} from '@/platform/async-storage'
import {buildConfig} from '@/platform/build-config'
import {crashReporter} from '@/platform/crash-reporter'
import {MockNetworkService} from '../developer-options/MockNetworkService'
import {coreMembers} from '../store/AppStore'
import type {AuthData} from './AuthUser'
import {takeOverLogin} from './takeOverLogin'

jest.mock('@/core/network/askAgain', () => ({askAgain: () => jest.requireActual('rxjs').timer(20)}))

const dana = {accessToken: 'a1', refreshToken: 'r1', user: {id: 3, umstid: 'u3', fullName: 'Dana'}} as AuthData
const {fetch} = globalThis
afterEach(() => void (globalThis.fetch = fetch))

test.each([
  ['details', () => Response.json({email: 'dana@zorvani.example'}), {fullName: 'Dana', email: 'dana@zorvani.example'}],
  ['a web page', () => new Response('<html>'), {fullName: 'Dana'}],
])('a renewed login outlives an app that closes before %s of the user have come', async (_, answer, user) => {
  const {authModel, networkService} = coreMembers.newStore()
  authModel.setAuthData(dana)
  let sendDetails: () => void
  const details = new Promise<Response>(resolve => (sendDetails = () => resolve(answer())))
  globalThis.fetch = (async ({url, headers}: Request) => {
    if (url.includes('refresh-token')) return Response.json({accessToken: 'a2', refreshToken: 'r2'})
    if (url.includes('/users/me')) return details
    return headers.get('authorization') === 'Bearer a2' ? Response.json({}) : new Response('', {status: 401})
  }) as typeof globalThis.fetch
  await networkService.get({path: '/x', baseApi: 'http://services', options: {authToken: authModel.accessToken}})
  expect(coreMembers.newStore().authModel.data).toMatchObject({accessToken: 'a2', refreshToken: 'r2', user: {umstid: 'u3'}})

  sendDetails!()
  await new Promise(resolve => setTimeout(resolve))
  expect(authModel.user).toEqual({id: 3, umstid: 'u3', ...user})
})

test('what an earlier version kept of the user is there from the start, and gone with everything personal after signing out', async () => {
  const {appState, authModel: earlier} = coreMembers.newStore()
  earlier.setAuthData(dana)
  await asyncStorage.setItem('auth', JSON.stringify({data: dana}))
  await asyncStorage.setItem('recent-searches', '{"searchHistoryWithLocale":{}}')
  const {authModel} = coreMembers.newStore()
  appState.isVeravAriduViewed = true
  // Not every answer to a login tells the roles.
  expect([authModel.isLoggedIn, authModel.name, authModel.isAgentUser]).toEqual([true, 'Dana', false])
  jest.spyOn(console, 'warn').mockImplementation()
  crashReporter.capture('who is it')
  expect(crashReporter.reports[0].user).toEqual({id: '3'})

  await authModel.logout()
  expect([authModel.isLoggedIn, authModel.user, authModel.name]).toEqual([false, undefined, ''])
  expect([await asyncStorage.getItem('auth'), await asyncStorage.getItem('recent-searches')]).toEqual([null, null])
  expect(appState.isVeravAriduViewed).toBe(true)
})

test.each([
  [{data: dana}, 'u3', 'Dana'],
  [{data: {...dana, refreshToken: ''}}, undefined, ''],
  [{data: null}, undefined, ''],
  ['{broken', undefined, ''],
])('a login that only the first versions kept goes on: %j', async (entry, user, name) => {
  await asyncStorage.setItem('auth', typeof entry === 'string' ? entry : JSON.stringify(entry))
  takeOverLogin()
  const {authModel} = coreMembers.newStore()
  expect([login.owner(), authModel.accessToken, authModel.name]).toEqual([user, user && 'a1', name])
  await login.end()
  takeOverLogin()
  expect(login.tokens()).toBeUndefined()
})

test('details that come after a logout sign nobody in', async () => {
  login.keep({accessToken: 'a1', refreshToken: 'r1'})
  const {authModel} = coreMembers.newStore()
  let answer!: (response: Response) => void
  globalThis.fetch = (() => new Promise(resolve => (answer = resolve))) as typeof globalThis.fetch
  const asking = authModel.updateDetails()
  await new Promise(resolve => setTimeout(resolve))
  await authModel.logout()
  answer(Response.json({umstId: 'u3', fullName: 'Dana'}))
  await asking
  expect([login.owner(), authModel.isLoggedIn, authModel.name]).toEqual([undefined, false, ''])
})

test('whoever an earlier version has left without a name is found once there is a line', async () => {
  login.keep({accessToken: 'a1', refreshToken: 'r1'})
  const {authModel} = coreMembers.newStore()
  const asked = jest.fn(async () => Response.json({umstId: 'u3', fullName: 'Dana'})).mockRejectedValueOnce(new TypeError('Failed to fetch'))
  globalThis.fetch = asked
  await authModel.findUser()
  expect([login.owner(), authModel.name, asked.mock.calls.length]).toEqual(['u3', 'Dana', 2])
  await login.end()
})

test('an account is deleted also when its token has run out meanwhile, and never without a login', async () => {
  const {authModel} = coreMembers.newStore()
  expect(await authModel.deleteAccount()).toMatchObject({isSuccessful: false, data: {message: 'ERR_NOT_LOGIN'}})
  authModel.setAuthData({...dana, user: {...dana.user!, userApiId: 90003}})
  const asked: string[] = []
  globalThis.fetch = (async ({url, headers}: Request) => {
    if (url.includes('refresh-token')) return Response.json({accessToken: 'a2', refreshToken: 'r2'})
    if (!url.includes('deleteAccount')) return Response.json({})
    asked.push(`${headers.get('accesstoken')} ${headers.get('refresh-token')} ${new URL(url).search}`)
    return new Response('', {status: asked.length === 1 ? 401 : 200})
  }) as typeof globalThis.fetch
  expect((await authModel.deleteAccount()).isSuccessful).toBe(true)
  expect(asked).toEqual(['a1 r1 ?userId=90003', 'a2 r2 ?userId=90003'])
})

test.each([
  ['an answer that got lost', 502],
  ['a token that went with it', 401],
])('an account that is gone counts as deleted, whatever comes back: %s', async (_, status) => {
  const {authModel} = coreMembers.newStore()
  authModel.setAuthData({...dana, user: {...dana.user!, userApiId: 90003, email: 'dana@zorvani.example'}})
  let exists = false
  globalThis.fetch = (async ({url}: Request) =>
    url.includes('checkByEmail') ? Response.json({exists}) : new Response('', {status})) as typeof globalThis.fetch
  expect((await authModel.deleteAccount()).isSuccessful).toBe(true)
  expect(authModel.isLoggedIn).toBe(true)
  exists = true
  expect((await authModel.deleteAccount()).isSuccessful).toBe(false)
})

test.each([401, 200, 502])(
  'a deletion whose answer (%i) comes after its user has left touches nobody who signed in since',
  async status => {
    const {authModel} = coreMembers.newStore()
    const ben = {accessToken: 'b1', refreshToken: 's1', user: {...dana.user!, umstid: 'u4', userApiId: 90004, email: 'ben@zorvani.example'}}
    authModel.setAuthData({...dana, user: {...dana.user!, userApiId: 90003, email: 'dana@zorvani.example'}})
    const answer = Promise.withResolvers<Response>()
    const asked: string[] = []
    globalThis.fetch = (async ({url}: Request) => {
      // Dana's account is gone: that says nothing of Ben's.
      if (!url.includes('deleteAccount')) return Response.json({exists: false})
      asked.push(new URL(url).search)
      return answer.promise
    }) as typeof globalThis.fetch
    const deletion = authModel.deleteAccount()
    await authModel.logout()
    authModel.setAuthData(ben as AuthData)
    answer.resolve(new Response('', {status}))
    expect((await deletion).isSuccessful).toBe(false)
    expect(asked).toEqual(['?userId=90003'])
    expect(authModel.data).toMatchObject({accessToken: 'b1', user: {umstid: 'u4'}})
  },
)

test('developer options move both layers to another environment and leave nobody signed in', async () => {
  const options = {
    environment: 'Staging',
    mockNetwork: true,
    showsClustersBounds: true,
    featureGroup: 'g',
    roomRentalVariant: 'test',
    srpFdlSlot1Variant: 'Control',
  } as const
  const store = coreMembers.newStore()
  store.authModel.setAuthData(dana)
  const {updateDeveloperOptions, developerOptionsModel} = store
  expect(developerOptionsModel.environment).toBe('Production')
  await expect(updateDeveloperOptions({...options, environment: 'Moon' as never})).rejects.toThrow('Unsupported environment, Moon')
  expect(store.authModel.isLoggedIn).toBe(true)

  await updateDeveloperOptions(options)
  expect(store.authModel.isLoggedIn).toBe(false)
  const next = coreMembers.newStore()
  expect(next.developerOptionsModel).toMatchObject(options)
  expect(next.urlService.data.environment).toBe('Staging')
  expect(next.networkService).toBeInstanceOf(MockNetworkService)
})

test('an internal build starts on staging, and returns there when its options are switched off', async () => {
  const {FLAVOR} = buildConfig
  buildConfig.FLAVOR = 'internal'
  await asyncStorage.removeItem('developer-options')
  expect(coreMembers.newStore().developerOptionsModel).toMatchObject({environment: 'Staging', registered: true, featureGroup: ''})
  await asyncStorage.setItem('developer-options', '{"data":{"environment":"Integration","mockNetwork":true,"registered":false}}')
  expect(coreMembers.newStore().developerOptionsModel).toMatchObject({
    environment: 'Staging',
    mockNetwork: false,
    showsClustersBounds: false,
  })
  buildConfig.FLAVOR = FLAVOR
})
