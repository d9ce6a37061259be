/*
 * Starts the real modules with their start-up tasks against a device in memory and a made-up
 * service, and checks what reaches the streams, the database and the server. start() loads
 * everything anew but leaves the device as it is, so calling it twice in a test acts as two
 * launches. Tests steer the service through `trouble`, `isAnswerLost` and `hold`, and must put
 * them back, as the next test would inherit them. Work that waits for the first screen is set off
 * by the afterFirstScreen() that start() gives back. Results come in later, so most checks go
 * through eventually().
 */
import {firstValueFrom} from 'rxjs'
import 'fake-indexeddb/auto'
import type {FinanceDetails} from '@/core/change-streams/changeStreams'

// Runs the work at the next timer turn, so that no test depends on when the environment is really
// idle.
jest.mock('@/platform/idle', () => ({whenIdle: (work: () => void) => void setTimeout(work)}))

// Would wait for more to send.
jest.mock('@/core/analytics/Outbox', () => ({
  Outbox: class {
    add() {}
  },
}))

/**
 * Holds the listeners so that tests can call them and play a connection that comes back. Jest
 * lifts its mocks above the other code and lets their factories use outside variables only if the
 * name begins with mock.
 */
const mockConnection = new Set<(state: object) => void>()
jest.mock('@/platform/connectivity', () => ({
  connectivity: {
    fetch: async () => ({isConnected: true, type: 'wifi'}),
    subscribe(listener: () => void) {
      mockConnection.add(listener)
      return () => mockConnection.delete(listener)
    },
  },
}))

/**
 * One object for the whole file: start() and the locale test change it in place, and modules
 * loaded later read the new values through the same reference.
 */
const mockBuild = {COUNTRY: 'sg', BUILD_PROFILE: 'sg', LOCALE: 'en', SERVICE_ORIGIN: 'http://services'}
jest.mock('@/platform/build-config', () => ({buildConfig: mockBuild}))

/** What a device keeps from one start to the next. */
const device = new Map<string, string>()
/**
 * Answers null for a missing key, as the browser's own storage does. It lives outside the modules,
 * so it is still there after start() has reset them.
 */
const storage = {
  getItem: (key: string) => device.get(key) ?? null,
  setItem: (key: string, value: string) => void device.set(key, value),
  removeItem: (key: string) => void device.delete(key),
}
Object.defineProperty(globalThis, 'localStorage', {value: storage})

beforeEach(() => {
  // Empties the key-value storage only. The database in memory and the service's shortlist keep
  // what earlier tests left, which is why some tests clear those themselves.
  device.clear()
  // What goes wrong is reported there.
  jest.spyOn(console, 'warn').mockImplementation()
})

/** The device and the services take their time: asks until the answer is as expected. */
async function eventually(ask: () => unknown, expected: unknown) {
  // Tries every 5 ms for up to three seconds, then throws the last failed expectation, so that the
  // report shows the difference and not a bare timeout. It returns at the first match and can't
  // prove that something stays away; tests that need this wait for a fixed time first.
  const deadline = Date.now() + 3000
  for (;;) {
    try {
      return expect(await ask()).toEqual(expected)
    } catch (error) {
      if (Date.now() > deadline) throw error
      await new Promise(resolve => setTimeout(resolve, 5))
    }
  }
}

/** What the shortlist service would answer, and what it was asked. */
const shortlist = new Map<string, string>()
/**
 * Method and body of what reached the shortlist, such as 'POST {"listingIds":["12"]}'. A GET has
 * no body and stands here as 'GET ' with a space at its end.
 */
const requests: string[] = []
/** How the service answers instead: with a status, or not at all. */
let trouble: number | undefined
/** It does what it is asked to, and nobody hears of it. */
let isAnswerLost = false
/** What it waits for. */
let hold: Promise<unknown> | undefined
/**
 * The answer to /users/me, whoever has signed in: the service here doesn't look at tokens.
 */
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
  if (pathname.endsWith('/users/me')) return Response.json(me)
  // A login can't be renewed here, so a 401 from the shortlist ends it. The tests about a login
  // that ends meanwhile rely on that.
  if (pathname.endsWith('/refresh-token')) return Response.json({}, {status: 400})
  // Reading and changing get the same answer, with listing 5 as the one that the service has
  // hidden.
  if (pathname.includes('/listing-hide')) return Response.json({isSuccess: true, data: {listings: [{id: 5}]}})
  if (!pathname.endsWith('/shortlist')) return Response.json({})
  const body = await request.text()
  // Noted before the wait, so that a test can see a request on its way while `hold` still keeps
  // back the answer.
  requests.push(`${request.method} ${body}`)
  await hold
  // 0 means that there is no connection: fetch itself rejects. It needs a check of its own because
  // the next line takes 0 for no trouble.
  if (trouble === 0) throw new TypeError('Failed to fetch')
  if (trouble) return Response.json({}, {status: trouble})
  if (request.method === 'POST') shortlist.set(JSON.parse(body).listingIds[0], 's-new')
  if (request.method === 'DELETE') shortlist.delete(JSON.parse(body).listingIds[0])
  // The change has already been made here, and only its answer is lost. Reading still works, so
  // that the app can find out how things stand.
  if (isAnswerLost && request.method !== 'GET') return Response.json({}, {status: 502})
  const listings = [...shortlist].map(([listingId, id]) => ({listingId, id}))
  return Response.json({data: {shortlists: listings, ids: ['s-new']}})
}

/** A start of its own, with fresh modules: the device keeps what is stored. */
async function start(profile = 'sg', stored: Record<string, unknown> = {}, userId?: string) {
  // Makes containers, streams and stores start from nothing. Code under test must therefore be
  // required after this: an import at the top of the file would be another instance than the one
  // the app runs on.
  jest.resetModules()
  mockConnection.clear()
  // Jotai's default store hangs on globalThis, out of reach of the module reset, and would carry
  // state over from the start before.
  delete (globalThis as {__JOTAI_DEFAULT_STORE__?: unknown}).__JOTAI_DEFAULT_STORE__
  // Comes before the modules are required, as the list of start-up tasks is chosen by the profile
  // when it loads. kvt is no country and stands for the Malaysian market; the other profiles share
  // their name with their country.
  Object.assign(mockBuild, {BUILD_PROFILE: profile, COUNTRY: profile === 'kvt' ? 'my' : profile})
  globalThis.fetch = answer as typeof fetch
  const {asyncStorage}: typeof import('@/platform/async-storage') = require('@/platform/async-storage')
  // Text is stored as it is, so that a test can leave a broken entry like '{broken' on the device.
  for (const [key, value] of Object.entries(stored))
    await asyncStorage.setItem(key, typeof value === 'string' ? value : JSON.stringify(value))
  const {login}: typeof import('@/core/account/login') = require('@/core/account/login')
  // Signed in before any task runs, as on a device where the login was kept from an earlier start.
  if (userId) login.keep({accessToken: 'a', refreshToken: 'r'}, userId)
  const {Modules}: typeof import('../modules') = require('../modules')
  const {AppInitializer}: typeof import('./AppInitializer') = require('./AppInitializer')
  const container = Modules.install()
  // Waits for the tasks themselves, not for what they have put off until the first screen is up.
  await Promise.all(container.getAll(AppInitializer).map(initializer => initializer.initialize()))
  const {keyValueStore}: typeof import('@/platform/key-value') = require('@/platform/key-value')
  return {
    asyncStorage,
    kept: (key: string) => keyValueStore.getString(key),
    login,
    streams: require('@/core/change-streams/changeStreams') as typeof import('@/core/change-streams/changeStreams'),
    get: <T>(service: new (...args: any[]) => T) => container.get(service),
    /** Resolves once every start-up task has had its turn. */
    afterFirstScreen() {
      const {
        afterFirstScreen,
        firstScreenIsUp,
      }: typeof import('@/core/first-screen/firstScreen') = require('@/core/first-screen/firstScreen')
      firstScreenIsUp()
      return afterFirstScreen()
    },
  }
}

// The columns are profile, stored choice, expected locale and the build's LOCALE, which is 'en' if
// left out. Thai counts in the Thai app only, so 'my' with 'th' still speaks en-MY. A stored
// choice wins over the default, and a broken one falls back to it.
test.each([
  ['sg', undefined, 'en-SG'],
  ['my', undefined, 'en-MY'],
  ['th', undefined, 'en-TH'],
  ['th', undefined, 'th-TH', 'th'],
  ['my', undefined, 'en-MY', 'th'],
  ['kvt', undefined, 'en-MY'],
  ['th', {data: {locale: 'th-TH'}}, 'th-TH'],
  ['th', '{broken', 'en-TH'],
])('%s with %j stored speaks %s', async (profile, locale, expected, language = 'en') => {
  // Set for each row, since start() leaves it alone and the value of the row before would stay.
  mockBuild.LOCALE = language
  const {kept} = await start(profile, {locale: locale ?? {}})
  expect(kept('LANGUAGE_TYPE')).toBe(expected)
  const {getI18nInstance}: typeof import('@/core/i18n/modular/t') = require('@/core/i18n/modular/t')
  expect(getI18nInstance()?.language).toBe(expected)
})

test('Kelmora keeps the ten listings viewed last, also when they come in a burst', async () => {
  const zorvani = await start('my')
  zorvani.streams.backportRecentListingSyncSubject.next({id: 1})
  const {streams, asyncStorage} = await start('kvt')
  // Views 0 to 11, then 5 again, with no wait between them. 5 moves to the front and isn't listed
  // twice, and of the twelve ids 1 and 0 fall off the end.
  for (const id of [...Array(12).keys(), 5]) streams.backportRecentListingSyncSubject.next({id})
  const viewed = () => JSON.parse(asyncStorage.getItemNow('@storage:recentlyViewedListings') ?? '[]').map(({id}: {id: number}) => id)
  await eventually(viewed, [5, 11, 10, 9, 8, 7, 6, 4, 3, 2])
})

describe('what the older layer kept by itself', () => {
  const place = {id: 'old', placeId: 'p', name: 'Work', address: 'Here', latitude: 1, longitude: 2}
  const finances: FinanceDetails = {yearOfBirth: 1980, monthlyIncome: 12500, monthlyExpenses: 0, cash: 1000, providentFund: 0}
  // Just one of the three places can be taken over: null and Nowhere, which has no coordinates,
  // are passed by. The fields that the database doesn't take, such as shortName, are left behind.
  const older = {
    'saved-location': {
      savedLocations: [null, {id: 'x', placeId: 'x', name: 'Nowhere'}, {...place, createdTime: '2026-01-01', shortName: 'W'}],
    },
    'user-financial-details': {financialDetails: finances, steps: 1},
  }

  test('is handed over, and both layers read it from there on', async () => {
    const {streams, asyncStorage, afterFirstScreen} = await start('sg', older)
    await afterFirstScreen()
    const names = () => streams.savedPlaces.value.map(({recordId, name}) => `${recordId} ${name}`)
    await eventually(names, ['old Work'])
    await eventually(() => streams.financeDetails.value, finances)
    // Once handed over, the entries are gone from the device.
    expect(asyncStorage.keysNow().filter(key => key in older)).toEqual([])

    const {id, ...office} = {...place, name: 'Office'}
    // Office comes under a new record id and names the old one as replaced, so the list has one
    // place afterwards and not two.
    streams.portSavedLocationSyncSubject.next({place: {...office, recordId: 'new'}, replacedId: id, settle() {}})
    streams.portFinanceDetailsSyncSubject.next({...finances, cash: 5000})
    await eventually(names, ['new Office'])
    await eventually(() => streams.financeDetails.value?.cash, 5000)
    streams.portDeleteSavedLocationSyncSubject.next('new')
    await eventually(names, [])

    // Has no older entries to read, so the 5000 can only come from the database, and the deleted
    // place must not come back.
    const next = await start('sg')
    await next.afterFirstScreen()
    await eventually(() => next.streams.financeDetails.value?.cash, 5000)
    expect(next.streams.savedPlaces.value).toEqual([])
  })

  test('outlives a start whose database can’t be used, which keeps no page from opening', async () => {
    // Opening the database fails until mockRestore(), which comes while the same app is still
    // running.
    const open = jest.spyOn(indexedDB, 'open').mockImplementation(() => {
      throw new Error('disk full')
    })
    const {streams, afterFirstScreen} = await start('sg', older)
    await afterFirstScreen()
    // More than three calls show that a database that won't open is tried again and not given up.
    await eventually(() => open.mock.calls.length > 3, true)
    expect([streams.savedPlaces.value, streams.financeDetails.value]).toEqual([[], null])
    const {id, ...school} = {...place, placeId: 'q', name: 'School'}
    // The promise takes on the outcome of the save that settle is handed, so a failed save makes
    // it reject.
    const save = () => new Promise(settle => streams.portSavedLocationSyncSubject.next({place: {...school, recordId: id}, settle}))
    await expect(save()).rejects.toThrow('disk full')
    open.mockRestore()
    // The same save works as soon as the database does, without a new start: the earlier failure
    // isn't held on to.
    await save()
    streams.portFinanceDetailsSyncSubject.next({...finances, cash: 7000})
    // One place, School: the older entry could not be handed over in this start and still waits on
    // the device.
    await eventually(() => [streams.savedPlaces.value.length, streams.financeDetails.value?.cash], [1, 7000])

    // This start makes up for the hand-over. Work joins School, as their place ids p and q differ,
    // while the older finances with 1000 in cash give way to the form that already has 7000.
    const next = await start('sg')
    await next.afterFirstScreen()
    await eventually(() => next.streams.savedPlaces.value.map(({name}) => name), ['School', 'Work'])
    await eventually(() => next.streams.financeDetails.value?.cash, 7000)
  })

  test('and had handed over before brings nothing back, nor does half of a form or a broken entry', async () => {
    const marked = Object.fromEntries(Object.keys(older).map(key => [`handed-over/${key}`, 'true']))
    // Neither may bring anything back: the first entries are marked as handed over earlier, the
    // second are broken text and a form with nothing but a year of birth.
    for (const entries of [
      {...older, ...marked},
      {'saved-location': '{broken', 'user-financial-details': {financialDetails: {yearOfBirth: 1980}}},
    ]) {
      const {streams, asyncStorage, login, afterFirstScreen} = await start('sg', entries)
      // The database may still have places and finances from the test before, and ending the login
      // clears them. The entries are written again afterwards, so that they are on the device when
      // the hand-over looks for them.
      await login.end()
      for (const [key, value] of Object.entries(entries))
        await asyncStorage.setItem(key, typeof value === 'string' ? value : JSON.stringify(value))
      await afterFirstScreen()
      await eventually(() => asyncStorage.keysNow().filter(key => key in entries), [])
      expect([streams.savedPlaces.value, streams.financeDetails.value]).toEqual([[], null])
    }
  })
})

test('the shortlist follows the user, and the server hears only of what it does not know', async () => {
  shortlist.set('11', 's1').set('12', 's2')
  const {get, streams, login, afterFirstScreen} = await start('sg', {}, 'u7')
  const {ShortlistDao}: typeof import('@/core/storage/in-memory/daos/ShortlistDao') = require('@/core/storage/in-memory/daos/ShortlistDao')
  const dao = get(ShortlistDao)
  const marks = async () => (await dao.list()).map(({listingId, shortlistId}) => `${listingId}=${shortlistId}`)
  let reloads = 0
  streams.backportShortlistSyncSubject.subscribe(() => reloads++)
  await afterFirstScreen()
  await eventually(marks, ['11=s1', '12=s2'])

  // The service tells only of the newest ones.
  streams.portShortlistCreateSubject.next([{listingId: '9', shortlistId: 's0'}])
  await eventually(marks, ['11=s1', '12=s2', '9=s0'])

  requests.length = 0
  // Takes marks away by their shortlist ids. The two requests counted further down show that the
  // server isn't told of it.
  streams.portShortlistDeleteSubject.next(['s0', 's1'])
  await eventually(marks, ['12=s2'])

  // A new mark carries its listing id as shortlist id until the service gives it one: 13=13 turns
  // into 13=s-new.
  await dao.inserts(draft => draft.assign({listingId: '13', shortlistId: '13'}))
  await eventually(marks, ['12=s2', '13=s-new'])
  await dao.deleteByListingIds('12')
  await eventually(() => requests.length, 2)
  // splice hands over the requests and empties the list, so that the last check sees only what
  // came after the logout.
  expect(requests.splice(0)).toEqual(['POST {"listingIds":["13"]}', 'DELETE {"listingIds":["12"]}'])

  const reloadsBefore = reloads
  await login.end()
  await eventually(marks, [])
  await eventually(() => reloads > reloadsBefore, true)
  // Marks that vanish with the login must not reach the server as deletions.
  expect(requests).toEqual([])
})

test('the service of both apps hears of Kelmora’s stars, and its refusal changes nothing', async () => {
  const {streams} = await start('kvt', {}, 'u7')
  requests.length = 0
  streams.portShortlistCreateSubject.next()
  await eventually(() => requests, ['GET '])
  trouble = 500
  // Resolves although the service answers 500, because the removal runs in an attempt before it is
  // given to settle.
  await new Promise<unknown>(settle => streams.portKvtShortlistDeleteSubject.next({listingId: '12', settle}))
  trouble = undefined
  expect(requests.splice(0).at(-1)).toBe('DELETE {"listingIds":["12"]}')
})

test('Kelmora’s product events name the installation, whoever uses it', async () => {
  const {afterFirstScreen} = await start('kvt')
  const {segmentClient, shopClient}: typeof import('@kvt/analytics/segmentClient') = require('@kvt/analytics/segmentClient')
  const {init}: typeof import('@kvt/analytics/event') = require('@kvt/analytics/event')
  const {installationId}: typeof import('@/core/config/installationId') = require('@/core/config/installationId')
  const {asyncStorage}: typeof import('@/platform/async-storage') = require('@/platform/async-storage')
  // The first client goes by the installation, the second by a visitor's id that is stored on the
  // device.
  const names = () => [segmentClient, shopClient!].map(client => client.userInfo.get().anonymousId)
  init()
  const [, visitor] = names()
  await afterFirstScreen()
  await eventually(() => 'memberType' in (segmentClient.userInfo.get().traits ?? {}), true)
  expect(names()).toEqual([installationId(), visitor])
  // They have left.
  await asyncStorage.removeItem('@storage:visitorId')
  // With the stored id gone, the second client gets a new visitor, while the first keeps the
  // installation's id.
  init()
  expect(segmentClient.userInfo.get()).toMatchObject({anonymousId: installationId(), traits: {zvutid: installationId()}})
  expect(names()[1]).not.toBe(visitor)
})

test('a home that the first screen has shown as kept stays so while the marks are fetched', async () => {
  shortlist.clear()
  shortlist.set('11', 's1')
  const {streams, afterFirstScreen} = await start('sg', {}, 'u7')
  streams.portShortlistCreateSubject.next()
  await eventually(() => [...streams.shortlistedListings.value], [11])
  // Gathers each size that the stream goes through. Had the marks been empty for a moment during
  // the fetch, 0 would stay in the set even after they came back.
  const counts = new Set<number>()
  streams.shortlistedListings.subscribe(({size}) => counts.add(size))
  requests.length = 0
  await afterFirstScreen()
  await eventually(() => requests, ['GET '])
  await eventually(() => [...counts], [1])
})

test('what the older layer hides is hidden for both, and for nobody else', async () => {
  const {streams, login} = await start('sg', {}, 'u7')
  const {hiddenListings, portHiddenListingsSubject, portHideListingMarkSubject} = streams
  const hide = () =>
    new Promise<boolean>(settle => portHideListingMarkSubject.next({listingIds: [7], isHidden: true, settle: answer => settle(answer)}))
  await new Promise(settle => portHiddenListingsSubject.next({settle}))
  // 5 comes from the service and 7 was hidden just now.
  expect([await hide(), [...hiddenListings.value]]).toEqual([true, [5, 7]])
  await login.end()
  // Checked without waiting: the set is empty as soon as the login has ended.
  expect([...hiddenListings.value]).toEqual([])
  // The request is refused through its own promise, and the message is that of SignedOutError.
  await expect(hide()).rejects.toThrow('signed out')
})

/**
 * Reads marks as 'listing=shortlist id'. Call it after the start that `get` belongs to and before
 * the next one, since the class required here comes from the latest module reset and is what the
 * container knows it by.
 */
const marksOf = (get: Awaited<ReturnType<typeof start>>['get']) => {
  const {ShortlistDao}: typeof import('@/core/storage/in-memory/daos/ShortlistDao') = require('@/core/storage/in-memory/daos/ShortlistDao')
  return async () => (await get(ShortlistDao).list()).map(({listingId, shortlistId}) => `${listingId}=${shortlistId}`)
}

/** Turns a heart of the listing page over. */
async function press(get: Awaited<ReturnType<typeof start>>['get'], listingId: string, saved: boolean) {
  // `saved` is how the heart stood before the press: ('12', false) adds 12 and ('11', true) takes
  // 11 off. On a card it is the other way round, where isShortListed is what the user wants.
  const {
    SaveShortlistUseCase,
  }: typeof import('@/feature/listing-actions/shortlist/SaveShortlistUseCase') = require('@/feature/listing-actions/shortlist/SaveShortlistUseCase')
  await firstValueFrom(get(SaveShortlistUseCase).invoke({listingId, saved}))
}

/** Resolves with what went wrong. */
const pressOnCard = (streams: Awaited<ReturnType<typeof start>>['streams'], listingId: string, isShortListed: boolean) =>
  new Promise<unknown>(settle => streams.portShortlistMarkSubject.next({listingId, isShortListed, settle}))

describe('a heart on a card', () => {
  beforeEach(() => {
    shortlist.clear()
    shortlist.set('11', 's1')
  })
  afterEach(() => (trouble = hold = undefined))

  // Waits until the marks have come from the service and then forgets the requests, so that tests
  // see only those that follow.
  async function signedIn() {
    const app = await start('sg', {}, 'u7')
    await app.afterFirstScreen()
    await eventually(marksOf(app.get), ['11=s1'])
    requests.length = 0
    return {...app, turn: (listingId: string, isKept: boolean) => pressOnCard(app.streams, listingId, isKept)}
  }
  const changes = () => requests.filter(request => !request.startsWith('GET'))
  const homes = async (get: Awaited<ReturnType<typeof start>>['get']) => (await marksOf(get)()).map(mark => mark.split('=')[0])

  // The last two columns are the homes still marked, and whether adding 12 and taking off 11
  // failed. With 422 adding fails, but a home that has left the market may well go from the list,
  // so taking it off counts as done.
  test.each([
    ['there is no connection', 0, ['11'], [true, true]],
    ['the service refuses', 403, ['11'], [true, true]],
    ['the service fails', 500, ['11'], [true, true]],
    ['the homes have left the market', 422, [], [true, false]],
  ])('goes back where %s, and is nothing to tell later', async (_, status, kept, hasFailed) => {
    const {get, turn} = await signedIn()
    trouble = status
    expect((await Promise.all([turn('12', true), turn('11', false)])).map(Boolean)).toEqual(hasFailed)
    expect(await homes(get)).toEqual(kept)
    trouble = undefined
    requests.length = 0
    // A press on a card that failed has been reported to the user, so a connection that comes back
    // must not send it after all.
    mockConnection.forEach(tell => tell({isConnected: true}))
    await new Promise(resolve => setTimeout(resolve, 20))
    expect(requests).toEqual([])
  })

  test('stands as the service has it when the answer got lost', async () => {
    const {get, turn} = await signedIn()
    isAnswerLost = true
    expect([await turn('12', true), await turn('11', false)]).toEqual([undefined, undefined])
    isAnswerLost = false
    // s-new can't have come from the answer to the POST, which was lost: the list was read again.
    expect(await marksOf(get)()).toEqual(['12=s-new'])
  })

  test('means what its last press says, whatever the first one takes', async () => {
    const {get, turn} = await signedIn()
    const {promise, resolve} = Promise.withResolvers<void>()
    hold = promise
    const presses = [turn('12', true), turn('12', false), turn('11', false), turn('11', true)]
    // The first press for each home is now on its way, and the second ones wait for its answer.
    await eventually(() => changes().length, 2)
    hold = undefined
    resolve()
    await Promise.all(presses)
    // The last presses were to leave 12 out and to keep 11, and service and marks agree on that.
    expect([...shortlist.keys()]).toEqual(['11'])
    expect(await homes(get)).toEqual(['11'])
  })

  test('is no business of the next user, and theirs is told', async () => {
    const {get, login, turn} = await signedIn()
    const {promise, resolve} = Promise.withResolvers<void>()
    hold = promise
    const presses = [turn('11', false), turn('11', true), turn('12', true)]
    await eventually(() => changes().length, 2)
    login.keep({accessToken: 'b', refreshToken: 's'}, 'u8')
    // Empties the one list that the service has, so that it fits the new user, who has no homes
    // yet.
    shortlist.clear()
    const own = turn('12', true)
    // The two requests that are held were noted earlier and are dropped here. A POST for 11 after
    // this would mean that the former user's waiting press was sent under the new login.
    requests.length = 0
    hold = undefined
    resolve()
    await Promise.all([...presses, own])
    await eventually(() => changes(), ['POST {"listingIds":["12"]}'])
    await eventually(() => homes(get), ['12'])
  })
})

describe('hearts pressed without a connection', () => {
  beforeEach(() => {
    shortlist.clear()
    shortlist.set('11', 's1')
    requests.length = 0
  })
  afterEach(() => (trouble = undefined))
  // Sorted, because the order in which marks are told doesn't matter here.
  const changes = () => requests.filter(request => !request.startsWith('GET')).sort()
  const reconnect = () => mockConnection.forEach(tell => tell({isConnected: true}))

  test('are told to the server once it is back, those that came and went never', async () => {
    const {get, streams, afterFirstScreen} = await start('sg', {}, 'u7')
    await afterFirstScreen()
    await eventually(marksOf(get), ['11=s1'])
    trouble = 0
    await press(get, '12', false)
    await press(get, '11', true)
    await press(get, '13', false)
    await eventually(() => changes().length, 3)
    // Takes 13 off again before the server has heard of it, so neither adding nor removing it may
    // be sent later.
    await press(get, '13', true)
    requests.length = 0
    trouble = undefined
    const told: string[][] = []
    // Copies the service's list at each call to reload. Its last copy must be ['12'], which shows
    // that cards are told to reload after the changes have arrived and not before.
    streams.backportShortlistSyncSubject.subscribe(() => told.push([...shortlist.keys()]))
    reconnect()
    await eventually(marksOf(get), ['12=s-new'])
    await eventually(() => told.at(-1), ['12'])
    expect(changes()).toEqual(['DELETE {"listingIds":["11"]}', 'POST {"listingIds":["12"]}'])
  })

  test('outlive a start, also one without a connection', async () => {
    const first = await start('sg', {}, 'u7')
    await first.afterFirstScreen()
    await eventually(marksOf(first.get), ['11=s1'])
    trouble = 0
    await press(first.get, '11', true)
    await press(first.get, '12', false)
    await eventually(() => changes().length, 2)

    const {get, afterFirstScreen} = await start('sg', {}, 'u7')
    await afterFirstScreen()
    // Still without a connection: 12 is marked under its own listing id and 11 stays off, both
    // from what the device has kept.
    await eventually(marksOf(get), ['12=12'])
    trouble = undefined
    reconnect()
    await eventually(marksOf(get), ['12=s-new'])
  })

  test('are told with the next one, and all hearts are there once a failing server works again', async () => {
    trouble = 500
    const {get, afterFirstScreen} = await start('sg', {}, 'u7')
    await afterFirstScreen()
    await press(get, '12', false)
    // Reading the list has failed as well as the press, so 11 isn't known to the app yet.
    await eventually(() => requests.length > 1, true)
    trouble = undefined
    await press(get, '13', false)
    await eventually(async () => (await marksOf(get)()).sort(), ['11=s1', '12=s-new', '13=s-new'])
  })

  // Hearts on the listing page take 11 off and add 12, then cards say the opposite. The cards were
  // pressed later, so 11 stays and 12 goes, whether the first requests have failed or are still
  // under way.
  test.each(['failing', 'slow'])('count no more than a later press on a card, while the server is %s', async weather => {
    const {get, streams, afterFirstScreen} = await start('sg', {}, 'u7')
    await afterFirstScreen()
    await eventually(marksOf(get), ['11=s1'])
    let release = () => {}
    if (weather === 'slow') hold = new Promise<void>(resolve => (release = resolve))
    else trouble = 500
    await press(get, '11', true)
    await press(get, '12', false)
    await eventually(() => changes().length, 2)
    // A server that fails does so at once.
    if (weather === 'failing') await new Promise(resolve => setTimeout(resolve, 50))
    streams.portShortlistMarkSubject.next({listingId: '11', isShortListed: true})
    streams.portShortlistMarkSubject.next({listingId: '12', isShortListed: false})
    trouble = hold = undefined
    release()
    // The next press takes unsent marks along, so an outdated one for 11 or 12 would show up in
    // the service's list here.
    await press(get, '13', false)
    await eventually(() => [...shortlist.keys()].sort(), ['11', '13'])
    // Compares listing ids alone, since 11 may have been added anew and then has another shortlist
    // id.
    await eventually(async () => (await marksOf(get)()).map(mark => mark.slice(0, 2)).sort(), ['11', '13'])
  })

  test('are still told after a press on a card that came to nothing', async () => {
    const {get, streams, afterFirstScreen} = await start('sg', {}, 'u7')
    await afterFirstScreen()
    await eventually(marksOf(get), ['11=s1'])
    trouble = 0
    await press(get, '11', true)
    await eventually(() => changes().length, 1)
    // Gives the first press time to fail, so that the one on the card doesn't meet it under way.
    await new Promise(resolve => setTimeout(resolve, 50))
    expect(await pressOnCard(streams, '11', true)).toBeInstanceOf(Error)
    // The failed card press goes back to what was there before it, and that is 11 taken off, a
    // change that still waits to be sent.
    expect(await marksOf(get)()).toEqual([])
    trouble = undefined
    reconnect()
    await eventually(() => [...shortlist.keys()], [])
  })

  // Adding 12 ends the login with a 401, and the mark waits for u7. The service has one list for
  // everybody, so u8 sees 11 too, but must not send the 12 of somebody else.
  test.each([
    ['u7', ['11', '12']],
    ['u8', ['11']],
  ])('wait for their user when the login has ended meanwhile; here comes %s', async (user, expected) => {
    const {get, login, afterFirstScreen} = await start('sg', {}, 'u7')
    await afterFirstScreen()
    await eventually(marksOf(get), ['11=s1'])
    trouble = 401
    await press(get, '12', false)
    await eventually(() => login.tokens(), undefined)
    trouble = undefined
    await eventually(marksOf(get), [])
    login.keep({accessToken: 'b', refreshToken: 's'}, user)
    await eventually(async () => (await marksOf(get)()).map(mark => mark.slice(0, 2)).sort(), expected)
    expect([...shortlist.keys()]).toEqual(expected)
  })

  test('that take a home off stay, also where a list from before still has it', async () => {
    const {get, streams, login, afterFirstScreen} = await start('sg', {}, 'u7')
    await afterFirstScreen()
    await eventually(marksOf(get), ['11=s1'])
    trouble = 401
    await press(get, '11', true)
    await eventually(() => login.tokens(), undefined)
    trouble = undefined
    login.keep({accessToken: 'b', refreshToken: 's'}, 'u7')
    // Loaded before 11 was taken off, so it still names it.
    const seen = [{listingId: '11', shortlistId: 's1'}]
    streams.portShortlistCreateSubject.next(seen)
    await eventually(() => [...shortlist.keys()], [])
    let reloads = 0
    streams.backportShortlistSyncSubject.subscribe(() => reloads++)
    // The same outdated list once more, now that the service has dropped 11. The call to reload
    // tells that it has been dealt with, so the marks can be read right after.
    streams.portShortlistCreateSubject.next(seen)
    await eventually(() => reloads > 0, true)
    expect(await marksOf(get)()).toEqual([])
  })

  test('are nothing to Kelmora, whose stars are another service’s', async () => {
    const {asyncStorage, afterFirstScreen} = await start('kvt', {'unsent-shortlist-marks': {12: true}}, 'u7')
    await afterFirstScreen()
    // Nothing is supposed to happen, so there is nothing to poll for.
    await new Promise(resolve => setTimeout(resolve, 20))
    expect([requests, asyncStorage.getItemNow('unsent-shortlist-marks')]).toEqual([[], '{"12":true}'])
  })

  test('are taken back when the server refuses them', async () => {
    const {get, afterFirstScreen} = await start('sg', {}, 'u7')
    await afterFirstScreen()
    await eventually(marksOf(get), ['11=s1'])
    const {
      ShortlistsRepository,
    }: typeof import('@/feature/listing-actions/shortlist/ShortlistsRepository') = require('@/feature/listing-actions/shortlist/ShortlistsRepository')
    const refused: string[] = []
    get(ShortlistsRepository).refusals.subscribe(listingId => refused.push(listingId))
    // Unlike a lost connection or a 500, a 422 is final: the mark of 12 goes away and the
    // repository names the home in its refusals, while 11 is left as it was.
    trouble = 422
    await press(get, '12', false)
    await eventually(() => refused, ['12'])
    await eventually(marksOf(get), ['11=s1'])
  })
})

// The user from /users/me has the role AGENT and is named by umstId. Without a login the id stays
// undefined and the member type is Guest.
test.each([
  ['my', 'An agent', 'u7', {userId: 'u7', traits: {memberType: 'Agent', platform: 'android', umstId: 'u7'}}],
  ['my', 'a guest', undefined, {userId: undefined, traits: {memberType: 'Guest', platform: 'android', umstId: undefined}}],
])('%s: %s is named to analytics', async (profile, _, userId, expected) => {
  const {afterFirstScreen} = await start(profile, {}, userId)
  await afterFirstScreen()
  const {segmentClient}: typeof import('@zv/analytics/client/segmentClient') = require('@zv/analytics/client/segmentClient')
  // Compares a part only, because the client's info also has the installation's id.
  await eventually(() => segmentClient.userInfo.get(), expect.objectContaining(expected))
})
