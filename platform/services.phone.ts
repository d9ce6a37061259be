/*
 * Tries the platform services against a simulated phone. A test sets fields of `phone`
 * (connection, permissions, stored data, store pages), calls a service as the app would, and
 * checks both its answer and what the phone noted down. All tests share that one object and its
 * fields stay as they were left, so each sets what it depends on. Where a restart matters,
 * `jest.resetModules()` with a fresh `require` drops what modules hold in memory, while
 * `phone.stored` lives on like a disk.
 */
import 'expo'
import {keepAsEarlier, unencrypted} from '../scripts/phone/earlierVersion'
import {phone} from '../scripts/phone/person'
import {appInfo} from './app-info'
import {connectivity, type ConnectionState} from './connectivity'
import {crashReporter} from './crash-reporter'
import {reportUncaughtErrors} from './crash-reporter/reportUncaughtErrors'
import {geolocation} from './location'
import {canAskFor, hasPermission, PermissionType, requestPermission} from './permissions'
import {shareSheet} from './share'
import {checkVersionService} from './version-check'

test('a question about the connection starts nothing: nobody is told and the internet is not tried', async () => {
  const ask = async () => {
    // Each `await` lets waiting callbacks run, so a notification caused by an earlier question
    // could reach `hear` before the calls are counted.
    for (let time = 0; time < 5; time++) await connectivity.fetch()
    return connectivity.fetch()
  }
  phone.connect(false)
  const hear = jest.fn<void, [ConnectionState]>()
  const stop = connectivity.subscribe(hear)
  await ask()
  expect(hear).not.toHaveBeenCalled()

  // The listener is there before the phone connects, so it can't miss the news. Waiting for
  // `isInternetReachable` rather than `isConnected` lets the check of the internet finish, which
  // may send requests of its own.
  await new Promise<void>(done => {
    connectivity.subscribe(({isInternetReachable}) => isInternetReachable && done())
    phone.connect(true)
  })
  // Counted only now that the connection has settled. From here on, any increase could come only
  // from the questions.
  const before = [hear.mock.calls.length, phone.requests.length]
  expect(await ask()).toMatchObject({isConnected: true, type: 'wifi'})
  expect([hear.mock.calls.length, phone.requests.length]).toEqual(before)

  phone.connect(false)
  // There is no `await` after `connect(false)`: listeners have to hear of a lost connection before
  // that call returns.
  expect(hear).toHaveBeenLastCalledWith(expect.objectContaining({isConnected: false}))
  const {length} = hear.mock.calls
  expect(await ask()).toMatchObject({isConnected: false, type: 'none'})
  expect(hear).toHaveBeenCalledTimes(length)

  stop()
  phone.connect(true)
  expect(hear).toHaveBeenCalledTimes(length)
})

test('a released app reports what nobody caught, promises too', () => {
  // `__DEV__` is false only while the handlers are installed. They must go on reporting after it
  // is true again.
  Object.assign(globalThis, {__DEV__: false})
  reportUncaughtErrors()
  Object.assign(globalThis, {__DEV__: true})
  ErrorUtils.getGlobalHandler()(new Error('thrown'))
  phone.rejections.onUnhandled(1, new Error('rejected'))
  // Newest first: 'thrown' was reported before 'rejected' and so stands behind it.
  expect(crashReporter.reports.map(({message}) => message)).toEqual(['rejected', 'thrown'])
})

test.each(['Location', 'Notifications'] as const)('%s: the phone asks once it is needed', async kind => {
  const type = PermissionType[kind]
  phone.permission = phone.notifications = 'undetermined'
  // Not asked yet means no permission, but a question is still possible. Once granted, the pair
  // turns from [false, true] into [true, false], as there is nothing left to ask.
  expect([await hasPermission(type), await canAskFor(type)]).toEqual([false, true])
  expect(await requestPermission(type)).toBe(true)
  expect([await hasPermission(type), await canAskFor(type)]).toEqual([true, false])
})

test('where no satellite answers, the place of a moment ago does, and without one the search ends', async () => {
  phone.permission = 'granted'
  phone.isUnderground = true
  // The ten seconds below pass at once on a fake clock. The async way of advancing it also runs
  // the promise callbacks between timers.
  jest.useFakeTimers()
  const bedok = {latitude: 1.324, longitude: 103.93}
  for (const lastPosition of [{coords: bedok}, undefined]) {
    phone.lastPosition = lastPosition
    // The `catch` is attached before the clock moves. In the second round the search fails while
    // time advances, and a rejection without a handler would fail the test by itself.
    const position = geolocation.currentPosition().catch(({message}) => message)
    await jest.advanceTimersByTimeAsync(10_000)
    expect(await position).toEqual(lastPosition ? bedok : 'No location provider available.')
  }
  // Any timer used later in this file would otherwise stand still.
  jest.useRealTimers()
})

test('a shared link goes out once, and not at all when the sheet is closed', async () => {
  const link = {url: 'https://www.zorvani.example/sg/1', title: 'Amber Park'}
  await expect(shareSheet.open(link)).resolves.toMatchObject({success: true})
  // The link travels in `message` on Android and in `url` on iOS, so all values are searched. Two
  // matches would mean that it is shown twice.
  expect(Object.values(phone.shared).filter(value => value === link.url)).toHaveLength(1)
  phone.isSheetClosed = true
  await expect(shareSheet.open(link)).rejects.toThrow()
})

test('a phone restored from a backup, without its keys, begins afresh and keeps what it stores from then on', async () => {
  const start = async () => {
    jest.resetModules()
    const {keyValueStore} = require('./key-value') as typeof import('./key-value')
    const {openSqlite} = require('./sqlite') as typeof import('./sqlite')
    const database = await openSqlite('kept')
    await database.exec('CREATE TABLE IF NOT EXISTS places (name TEXT)')
    return {
      store(name: string) {
        keyValueStore.set('place', name)
        return database.run('INSERT INTO places VALUES (?)', name)
      },
      // The key-value entry comes first, then the rows of the table. ['Bedok', 'Bedok'] is
      // therefore one value from each store, not two rows.
      stored: async () => [keyValueStore.getString('place'), ...(await database.all('SELECT name FROM places')).map(({name}) => name)],
    }
  }
  await (await start()).store('Bedok')
  expect(await (await start()).stored()).toEqual(['Bedok', 'Bedok'])

  // The data stays on the phone and only the secrets go, so neither store can read what it holds.
  phone.stored.secrets.clear()
  const restored = await start()
  // The one `undefined` is the key-value store's. The table is there again but empty, and adds no
  // entry.
  expect(await restored.stored()).toEqual([undefined])
  await restored.store('Bishan')
  // Another start shows that the new key was kept too, and not just used in memory.
  expect(await (await start()).stored()).toEqual(['Bishan', 'Bishan'])
})

describe('what an earlier version kept', () => {
  const start = () => {
    jest.resetModules()
    const {keyValueStore} = require('./key-value') as typeof import('./key-value')
    const {asyncStorage} = require('./async-storage') as typeof import('./async-storage')
    // Three values in a fixed order: 'AUTH' from the key-value store, then 'auth' and 'searches'
    // from the async storage.
    return {keyValueStore, kept: [keyValueStore.getString('AUTH'), ...['auth', 'searches'].map(asyncStorage.getItemNow)]}
  }
  // This letter takes three bytes in UTF-8, so 2000 characters make 6000 bytes. Code that takes
  // one length for the other would cut the text.
  const long = 'ก'.repeat(2000)
  beforeEach(() => Object.values(phone.stored).forEach(each => each.clear()))

  test('is taken over whole, however often the app is closed meanwhile, and never again', () => {
    keepAsEarlier({AUTH: 'pair'}, {auth: 'user', searches: long})
    // The first secret to be written throws, as if the app were closed at that moment. Nothing may
    // be lost by then, because the next start has to find it all.
    const keepSecret = jest.spyOn(phone.stored.secrets, 'set').mockImplementation(() => {
      throw new Error('closed')
    })
    expect(start).toThrow()
    expect(keepSecret).toHaveBeenCalledTimes(1)
    keepSecret.mockRestore()
    const {keyValueStore, kept} = start()
    // The empty list says that nothing readable is left in the old stores once everything has been
    // taken over.
    expect([kept, unencrypted()]).toEqual([['pair', 'user', long], []])

    // Closed before the old stores were cleared.
    keyValueStore.delete('AUTH')
    keepAsEarlier({AUTH: 'pair'}, {auth: 'another'})
    // A second takeover would bring back 'pair', which was deleted since, and replace 'user' by
    // 'another'. The old stores are only cleared this time.
    expect([start().kept, unencrypted()]).toEqual([[undefined, 'user', long], []])
  })

  test('and is damaged keeps nobody from starting', () => {
    // Empty stores are made first, so that there is something to damage below: a key that doesn't
    // fit, broken JSON and a missing table.
    keepAsEarlier({}, {})
    const {texts, files, databases} = phone.stored
    Object.assign(texts.get('mmkv.default')!, {key: 'unknown'})
    for (const name of files.keys()) files.set(name, '{broken')
    for (const database of databases.values()) database.exec('DROP TABLE catalystLocalStorage')
    // A missing value is `undefined` in the key-value store and `null` in the async storage.
    expect(start().kept).toEqual([undefined, null, null])
    start().keyValueStore.set('AUTH', 'new')
    expect(start().kept).toEqual(['new', null, null])
  })
})

test('an advertisement comes from the operator’s module, and a tap on it leads where the last one says', async () => {
  const load = jest.fn().mockResolvedValueOnce({index: 7, Headline: 'Reef'}).mockRejectedValue(new Error('No ad'))
  const click = jest.fn()
  const GoogleAdManager = {loadMastheadImage: load, performClick: click, logo: 'MastheadImage', headline: 'Headline', image: 'Image'}
  const EventEmitter = {masthead: 'onMasthead', addListener() {}, removeListeners() {}}
  // The native modules have to be in place before './ads' is required, in case it looks them up
  // while loading.
  Object.assign((globalThis as any).nativeModuleProxy, {GoogleAdManager, EventEmitter})
  const {adServer} = require('./ads') as typeof import('./ads')
  const request = {adUnitId: '/1/Masthead', templateId: '2', env: 'Staging', customTarget: {district: 'D09'}}
  expect(await adServer.loadMastheadImage(request)).toEqual({index: 7, Headline: 'Reef'})
  expect(load).toHaveBeenCalledWith('/1/Masthead', '2', {env: 'Staging', district: 'D09'})
  await expect(adServer.loadMastheadImage(request)).rejects.toThrow('No ad')

  const leadsNowhere = jest.fn()
  // Two taps, one after the other. The address that arrives belongs to the last, so this first
  // promise must still be open at the end.
  void adServer.performClick(7, 'image').then(leadsNowhere)
  const link = adServer.performClick(7, 'logo')
  expect(click).toHaveBeenLastCalledWith(7, 'MastheadImage')
  // The spaces around the address are deliberate: the answer must come without them.
  phone.emit('onMasthead', ' https://www.zorvani.example/sg/project/1 ' as any)
  expect(await link).toBe('https://www.zorvani.example/sg/project/1')
  expect(leadsNowhere).not.toHaveBeenCalled()
})

test('the store tells whether there is a newer app than the installed one, or nothing', async () => {
  const check = (id: string) =>
    checkVersionService.checkVersion({
      version: appInfo.version,
      iosStoreURL: `https://apps.apple.com/jp/app/homes/id${id}`,
      androidStoreURL: `https://play.google.com/store/apps/details?id=example.app${id}`,
      country: 'sg',
    })
  // Both stores get the same answer, each in its own format. Without a version, Apple's list is
  // empty and Google's page holds no version either.
  const offer = (version?: string) => {
    phone.elsewhere['https://itunes.apple.com/lookup'] = () => JSON.stringify({results: version ? [{version}] : []})
    phone.elsewhere['https://play.google.com/store/apps/details'] = () =>
      `<script>[null,${version ? `[[["${version}"]],[[[36]]]]` : ''}]</script>`
  }
  // As the native side says, not the settings of the build.
  expect(appInfo).toMatchObject({version: '1.9.0', buildNumber: '7'})
  // Compared as text, '1.10.0' would come before '1.9.0'. The parts have to be compared as
  // numbers, 10 against 9.
  offer('1.10.0')
  expect(await check('7')).toEqual({result: 'new'})
  offer('1.9.0')
  expect(await check('7')).toEqual({result: 'same'})
  offer()
  expect(await check('7')).toEqual({})
  expect(await check('undefined')).toEqual({})
})
