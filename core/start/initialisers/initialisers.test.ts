import type {FinanceDetails} from '@/core/change-streams/changeStreams'
import 'fake-indexeddb/auto'

jest.mock('@/platform/idle', () => ({whenIdle: (work: () => void) => void setTimeout(work)}))

// Would wait for more to send.
jest.mock('@/core/analytics/Outbox', () => ({
  Outbox: class {
    add() {}
  },
}))

const mockBuild = {COUNTRY: 'sg', BUILD_PROFILE: 'sg', LOCALE: 'en', SERVICE_ORIGIN: 'http://services'}
jest.mock('@/platform/build-config', () => ({buildConfig: mockBuild}))

// What goes wrong is reported there.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())

const settled = () => new Promise(resolve => setTimeout(resolve, 20))

/** What the services would answer, and what they were asked. */
const shortlist = new Map<string, string>()
const requests: string[] = []
const me = {
  umstId: 'u7',
  userId: '7',
  userApiId: '70',
  brand: 'zv',
  country: 'sg',
  countryCode: '65',
  region: 'sg',
  email: 'a@b.example',
  status: 'ACTIVE',
  roles: ['AGENT'],
}

async function answer(input: RequestInfo | URL, init?: RequestInit) {
  const request = new Request(input, init)
  const {pathname} = new URL(request.url)
  const text = await request.text()
  requests.push(`${request.method} ${pathname}${text}`)
  if (pathname.endsWith('/users/me')) return Response.json(me)
  if (!pathname.endsWith('/shortlist')) return Response.json({})
  const listings = [...shortlist].map(([listingId, id]) => ({listingId, id}))
  return Response.json({data: {shortlists: listings, ids: ['s-new']}})
}

/** A start of its own, with fresh modules: the device keeps what is stored. */
async function start(profile = 'sg', stored: Record<string, unknown> = {}) {
  jest.resetModules()
  delete (globalThis as {__JOTAI_DEFAULT_STORE__?: unknown}).__JOTAI_DEFAULT_STORE__
  Object.assign(mockBuild, {BUILD_PROFILE: profile, COUNTRY: profile === 'kvt' ? 'my' : profile})
  globalThis.fetch = answer as typeof fetch
  const {asyncStorage}: typeof import('@/platform/async-storage') = require('@/platform/async-storage')
  for (const [key, value] of Object.entries(stored))
    await asyncStorage.setItem(key, typeof value === 'string' ? value : JSON.stringify(value))
  const {Modules}: typeof import('../modules') = require('../modules')
  const {AppInitializer}: typeof import('./AppInitializer') = require('./AppInitializer')
  const container = Modules.install()
  await Promise.all(container.getAll(AppInitializer).map(initializer => initializer.initialize()))
  const {keyValueStore}: typeof import('@/platform/key-value') = require('@/platform/key-value')
  return {
    container,
    asyncStorage,
    kept: (key: string) => keyValueStore.getString(key),
    setKept: (key: string, value: string) => keyValueStore.set(key, value),
    streams: require('@/core/change-streams/changeStreams') as typeof import('@/core/change-streams/changeStreams'),
    get: <T>(load: () => new (...args: any[]) => T) => container.get(load()),
    async afterFirstScreen() {
      ;(require('@/core/first-screen/firstScreen') as typeof import('@/core/first-screen/firstScreen')).firstScreenIsUp()
      await new Promise(resolve => setTimeout(resolve, 100))
    },
  }
}

test.each([
  ['sg', undefined, 'en-SG'],
  ['my', undefined, 'en-MY'],
  ['th', undefined, 'en-TH'],
  ['kvt', undefined, 'en-MY'],
  ['th', {data: {locale: 'th-TH'}}, 'th-TH'],
  ['th', '{broken', 'en-TH'],
])('%s with %j stored speaks %s', async (profile, locale, expected) => {
  const {kept} = await start(profile, {locale: locale ?? {}})
  expect(kept('LANGUAGE_TYPE')).toBe(expected)
  const {getI18nInstance}: typeof import('@/core/i18n/modular/t') = require('@/core/i18n/modular/t')
  expect(getI18nInstance()?.language).toBe(expected)
})

const login = {data: {accessToken: 'a', refreshToken: 'r', user: {umstid: 'u7'}}}
const nobody: Record<string, unknown> = {auth: {}, '@storage:authToken': {}}
const second = {auth_at: 'A', auth_rt: 'R'}
const pair = (accessToken: string, refreshToken: string) => JSON.stringify({accessToken, refreshToken})

test.each([
  ['the older login', {auth: login}, pair('a', 'r'), 'u7'],
  ['a login without its refresh token', {auth: {data: {...login.data, refreshToken: ''}}}, undefined, undefined],
  ['both apps’ logins', {auth: login, '@storage:authToken': second}, pair('A', 'R'), 'u7'],
  ['an unreadable older login', {auth: '{', '@storage:authToken': second}, pair('A', 'R'), undefined],
])('%s reaches the modular layer', async (_, stored, tokens, userId) => {
  const {kept} = await start('sg', {...nobody, ...stored})
  expect([kept('AUTH'), kept('CURRENT_USER_ID')]).toEqual([tokens, userId])
})

test('Kelmora keeps the ten listings viewed last, also when they come in a burst', async () => {
  const zorvani = await start('my')
  zorvani.streams.backportRecentListingSyncSubject.next({id: 1})
  const {streams, asyncStorage} = await start('kvt')
  for (const id of [...Array(12).keys(), 5]) streams.backportRecentListingSyncSubject.next({id})
  await settled()
  const viewed = JSON.parse((await asyncStorage.getItem('@storage:recentlyViewedListings'))!)
  expect(viewed.map(({id}: {id: number}) => id)).toEqual([5, 11, 10, 9, 8, 7, 6, 4, 3, 2])
})

const place = {id: 'old', placeId: 'p', name: 'Work', address: 'Here', latitude: 1, longitude: 2}

test('saved places and finances are handed over once; edits arrive in their order', async () => {
  const finances: FinanceDetails = {yearOfBirth: 1980, monthlyIncome: 12500, monthlyExpenses: 0, cash: 1000, providentFund: 0}
  const older = {'saved-location': {savedLocations: [null, place]}, 'user-financial-details': {financialDetails: finances}}
  const {get, streams, afterFirstScreen} = await start('sg', older)
  await afterFirstScreen()
  const {SavedPlacesDao}: typeof import('@/core/storage/persistent/SavedPlacesDao') = require('@/core/storage/persistent/SavedPlacesDao')
  const {
    FinancialFormDao,
  }: typeof import('@/core/storage/persistent/FinancialFormDao') = require('@/core/storage/persistent/FinancialFormDao')
  const {firstValueFrom}: typeof import('rxjs') = require('rxjs')
  const names = async () => (await firstValueFrom(get(() => SavedPlacesDao).observeSavedPlacesList())).map(({name}) => name)
  expect(await names()).toContain('Work')
  const [form] = await firstValueFrom(get(() => FinancialFormDao).observeFinancialForm())
  expect(form).toMatchObject({yearOfBirth: '1980', monthlyIncome: '12,500', monthlyExpenses: '0'})

  streams.portDeleteSavedLocationSyncSubject.next('unknown')
  streams.portDeleteSavedLocationSyncSubject.next('old')
  streams.portSavedLocationSyncSubject.next({...place, id: 'new', name: 'Office'})
  await settled()
  expect(await names()).toContain('Office')
  expect(await names()).not.toContain('Work')

  streams.portDeleteSavedLocationSyncSubject.next('new')
  await settled()
  const next = await start('sg')
  await next.afterFirstScreen()
  const dao = next.get(
    () => (require('@/core/storage/persistent/SavedPlacesDao') as typeof import('@/core/storage/persistent/SavedPlacesDao')).SavedPlacesDao,
  )
  const {firstValueFrom: first}: typeof import('rxjs') = require('rxjs')
  expect((await first(dao.observeSavedPlacesList())).map(({placeId}) => placeId)).not.toContain('p')
})

test('the shortlist follows the user, and the server hears only of what it does not know', async () => {
  shortlist.set('11', 's1').set('12', 's2')
  const {get, streams, setKept, afterFirstScreen} = await start('sg', {auth: login})
  const {ShortlistDao}: typeof import('@/core/storage/app/daos/ShortlistDao') = require('@/core/storage/app/daos/ShortlistDao')
  const dao = get(() => ShortlistDao)
  const marks = async () => (await dao.list()).map(({listingId, shortlistId}) => `${listingId}=${shortlistId}`)
  let reloads = 0
  streams.backportShortlistSyncSubject.subscribe(() => reloads++)
  await afterFirstScreen()
  expect(await marks()).toEqual(['11=s1', '12=s2'])

  requests.length = 0
  streams.portShortlistDeleteSubject.next(['s1'])
  await settled()
  expect(await marks()).toEqual(['12=s2'])
  expect(requests).toEqual([])

  await dao.inserts(draft => draft.assign({listingId: '13', shortlistId: '13'}))
  await settled()
  expect(await marks()).toEqual(['12=s2', '13=s-new'])
  await dao.deleteByListingIds('12')
  await settled()
  expect(requests.map(request => request.replace(/^(\w+) .*(\{.*)$/, '$1 $2'))).toEqual([
    'POST {"listingIds":["13"]}',
    'DELETE {"listingIds":["12"]}',
  ])

  requests.length = 0
  setKept('CURRENT_USER_ID', '')
  await settled()
  expect(await marks()).toEqual([])
  expect(requests).toEqual([])
  expect(reloads).toBeGreaterThan(3)
})

test.each([
  ['my', 'An agent', {auth: login}, {userId: 'u7', traits: {memberType: 'Agent', platform: 'android', umstId: 'u7'}}],
  ['my', 'a guest', {auth: {}}, {userId: undefined, traits: {memberType: 'Guest', platform: 'android', umstId: undefined}}],
])('%s: %s is named to analytics', async (profile, _, stored, expected) => {
  const {afterFirstScreen, setKept} = await start(profile, {'@storage:authToken': {}, ...stored})
  if (!expected.userId) setKept('CURRENT_USER_ID', '')
  await afterFirstScreen()
  const {
    segmentClient,
  }: typeof import('@/apps/zv/src/analytics/client/segmentClient') = require('@/apps/zv/src/analytics/client/segmentClient')
  expect(segmentClient.userInfo.get()).toMatchObject(expected)
})
