import 'fake-indexeddb/auto'
import * as keyValue from '@/platform/key-value'

// Other tabs would be given time.
jest.mock('@/platform/browser-tabs', () => ({tabs: {oneAtATime: (_: string, work: () => unknown) => work()}}))

const DAY_MS = 24 * 3_600_000
let now = Date.now()
/** How many times more the app stores something before it is closed. */
let writesLeft = Infinity
const isStored = () => writesLeft-- > 0

const {set, delete: remove} = keyValue.KeyValueStore.prototype
const {transaction} = IDBDatabase.prototype

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation()
  jest.spyOn(Date, 'now').mockImplementation(() => now)
  jest.spyOn(keyValue.KeyValueStore.prototype, 'set').mockImplementation(function (this: keyValue.KeyValueStore, key, value) {
    if (isStored()) set.call(this, key, value)
  })
  jest.spyOn(keyValue.KeyValueStore.prototype, 'delete').mockImplementation(function (this: keyValue.KeyValueStore, key) {
    if (this.contains(key) && isStored()) remove.call(this, key)
  })
  jest.spyOn(IDBDatabase.prototype, 'transaction').mockImplementation(function (this: IDBDatabase, tables, mode) {
    const opened = transaction.call(this, tables, mode)
    if (mode === 'readwrite' && !isStored()) opened.abort()
    return opened
  })
})

/** The app as it starts with what the device has kept. */
function start() {
  jest.resetModules()
  jest.doMock('@/platform/key-value', () => keyValue)
  const {asyncStorage}: typeof import('@/platform/async-storage') = require('@/platform/async-storage')
  const {login}: typeof import('./login') = require('./login')
  const {refuseLogin}: typeof import('./testing/refuseLogin') = require('./testing/refuseLogin')
  const {databases}: typeof import('@/core/storage/databases') = require('@/core/storage/databases')
  const {SavedPlacesDao}: typeof import('@/core/storage/persistent/SavedPlacesDao') = require('@/core/storage/persistent/SavedPlacesDao')
  const forms: typeof import('@/core/storage/persistent/FinancialFormDao') = require('@/core/storage/persistent/FinancialFormDao')
  const {
    FinancialFormEntity,
  }: typeof import('@/core/storage/persistent/FinancialFormEntity') = require('@/core/storage/persistent/FinancialFormEntity')
  const {
    SavedPlacesEntity,
  }: typeof import('@/core/storage/persistent/SavedPlacesEntity') = require('@/core/storage/persistent/SavedPlacesEntity')
  const viewed = (): string[] => JSON.parse(asyncStorage.getItemNow('viewed-listings') ?? '{"ids":[]}').ids

  return {
    login,
    refuseLogin,
    async keep(thing: string) {
      await asyncStorage.setItem('viewed-listings', JSON.stringify({ids: [...viewed(), thing]}))
      const place = {name: thing, placeId: thing, recordId: thing, address: '', latitude: 1, longitude: 1}
      await new SavedPlacesDao(databases.persistent).save(place)
      const form = {yearOfBirth: '', monthlyIncome: thing, monthlyExpenses: '', cash: ''}
      await new forms.FinancialFormDao(databases.persistent).update(form)
    },
    /** Viewed homes, places and income. */
    async seen() {
      const table = databases.persistent.table(SavedPlacesEntity)
      const places = await table.write(() => table.fetch())
      const [form] = await databases.persistent.table(FinancialFormEntity).fetch()
      return [
        viewed().join(' '),
        places
          .map(({name}) => name)
          .sort()
          .join(' '),
        form?.monthlyIncome ?? '',
      ]
    },
  }
}

let app: ReturnType<typeof start>

async function happens(event: string) {
  const {login, refuseLogin, keep} = app
  if (event.startsWith('+')) await keep(event.slice(1))
  else if (event === 'ends') await refuseLogin()
  else if (event === 'logs out') await login.end()
  else if (event === 'update')
    for (const key of keyValue.keyValueStore.keys()) if (/^hands|^era/.test(key)) remove.call(keyValue.keyValueStore, key)
  if (event === 'somebody') login.keep({accessToken: 'a', refreshToken: 'r'})
  // As an earlier version may have left it.
  if (event === 'token of ann') login.keep({accessToken: `x.${btoa('{"umstid":"ann"}')}`, refreshToken: 'r'})
  if (event === 'ann' || event === 'ben') login.keep({accessToken: 'a', refreshToken: 'r'}, event)
  if (event === '31 days') now += 31 * DAY_MS
  if (event === '31 days' || event === 'update') app = start()
}

beforeEach(async () => {
  writesLeft = Infinity
  app = start()
  await app.login.end()
})

const all = (things: string) => [things, things, things.split(' ').at(-1)]

describe.each([
  ['in one run', false],
  ['in a run for each step', true],
])('%s', (_, isClosed) => {
  test.each([
    ['a guest takes along what they have done', '+x ann', 'x'],
    ['nobody sees what waits', 'ann +x ends', ''],
    ['a guest sees their own', 'ann +x ends +y', 'y'],
    ['whoever is back has all of it', 'ann +x ends +y ann', 'x y'],
    ['also the second time', 'ann +x ends +y ann ends +z ann', 'x y z'],
    ['the next user sees none of it', 'ann +x ends +y ben', ''],
    ['and ends the waiting', 'ann +x ends ben ends ann', ''],
    ['who is back soon finds nothing that had gone', 'ann +x ben ann', ''],
    ['who has logged out leaves nothing', 'ann +x logs-out ann', ''],
    ['nor when their login had ended', 'ann +x ends +y logs-out ann', ''],
    ['nor who has signed in without an id', 'somebody +x logs-out', ''],
    ['nor whose login without an id has ended', 'somebody +x ends ben', ''],
    ['whom their token names finds all again', 'token-of-ann +x update ends ann', 'x'],
    ['and nobody else does', 'token-of-ann +x update ends ben', ''],
    ['a guest has nothing to log out of', '+x logs-out', 'x'],
    ['somebody signs in over another user', 'ann +x ben', ''],
    ['it waits for 30 days', 'ann +x ends +y 31-days ann', 'y'],
    ['what was done meanwhile is still nobody else’s then', 'ann +x ends +y 31-days ben', ''],
    ['a login had ended before the update', 'ann ends +y update ann', 'y'],
    ['and somebody else signs in after it', 'ann ends +y update ben', ''],
    ['somebody was signed in during the update', 'ann +x update ends', ''],
    ['a guest was', '+x update ann ends ann', 'x'],
  ])('%s: %s', async (_case, events, expected) => {
    for (const event of events.split(' ')) {
      await happens(event.replaceAll('-', ' '))
      if (isClosed) app = start()
    }
    expect(await app.seen()).toEqual(all(expected))
  })
})

test.each([
  ['hands', () => keyValue.keyValueStore.set('hands/entries', 'x')],
  ['things that wait', () => new keyValue.KeyValueStore('waiting').set('entries', '5')],
])('damaged notes of %s keep nobody from starting, and show nothing to anybody else', async (_, damage) => {
  for (const event of ['ann', '+x', 'ends']) await happens(event)
  damage()
  await happens('ann')
  app = start()
  expect((await app.seen())[0]).toBe('')
})

test('a place that was searched again while its user was away is one search, the latest', async () => {
  const {asyncStorage}: typeof import('@/platform/async-storage') = require('@/platform/async-storage')
  const search = (place: string, beds: string[], listing_type = 'sale') => ({listing_type, beds, _autoSuggestionItem: {objectId: place}})
  const keep = (...residential: object[]) => asyncStorage.setItem('recent-searches', JSON.stringify({en: {residential}}))
  await happens('ann')
  await keep(search('Tampines', []), search('Bedok', []), search('Tampines', [], 'rent'))
  await happens('ends')
  await keep(search('Tampines', ['3']))
  await happens('ann')
  expect(JSON.parse(asyncStorage.getItemNow('recent-searches')!)).toEqual({
    en: {residential: [search('Bedok', []), search('Tampines', [], 'rent'), search('Tampines', ['3'])]},
  })
})

test.each([
  ['a login ends', 'ann +x', 'ends', {guest: [''], ann: 'x'}],
  ['its user comes back', 'ann +x ends +y', 'ann', {guest: ['y'], ann: 'x y'}],
  ['somebody else comes', 'ann +x ends +y', 'ben', {guest: ['y', ''], ben: ''}],
  ['somebody logs out', 'ann +x', 'logs out', {guest: [''], ben: ''}],
])('the app is closed at any moment while %s: all is with whom it belongs to', async (_, before, event, {guest, ...next}) => {
  const [[user, expected]] = Object.entries(next)
  for (let writes = 0, isOver = false; !isOver; writes++) {
    writesLeft = Infinity
    await app.login.end()
    for (const earlier of before.split(' ')) await happens(earlier)
    writesLeft = writes
    await happens(event).catch(() => {})
    await new Promise(done => setTimeout(done, 5))
    isOver = writesLeft > 0
    writesLeft = Infinity
    app = start()
    if (!app.login.tokens()) expect({writes, seen: guest.map(all)}).toMatchObject({seen: expect.arrayContaining([await app.seen()])})
    await happens(user)
    expect({writes, seen: await app.seen()}).toEqual({writes, seen: all(expected)})
  }
})
