const {createHash, randomFillSync, randomUUID} = jest.requireActual('node:crypto')
const {DatabaseSync} = jest.requireActual('node:sqlite')
require('expo-modules-core/src/polyfill/dangerous-internal').installExpoGlobalPolyfill()

const {SharedObject, SharedRef} = expo
phone.build = {...host.build}
const {stored, received} = phone

// ---- Requests go out through Node.
class NativeResponse extends SharedObject {
  get _rawHeaders() {
    return [...this.answer.headers].map(([name, value]) => [name, value])
  }
  get status() {
    return this.answer.status
  }
  get statusText() {
    return this.answer.statusText
  }
  get url() {
    return this.answer.url
  }
  async arrayBuffer() {
    return new Uint8Array(await received(this.answer.arrayBuffer())).buffer
  }
  async text() {
    return received(this.answer.text())
  }
  async startStreaming() {
    return new Uint8Array(await received(this.answer.arrayBuffer()))
  }
  cancelStreaming() {}
}

class NativeRequest extends SharedObject {
  controller = new host.AbortController()
  constructor(response) {
    super()
    this.response = response
  }
  async start(url, {method, headers, redirect}, body) {
    const {signal} = this.controller
    phone.requests.push(`${method} ${url}`)
    if (!phone.isOnline || phone.isLineDead) throw new Error('Nobody can be reached')
    const isLocal = String(url).startsWith(phone.origin)
    const elsewhere = phone.elsewhere[String(url).split('?')[0]]
    // While code is being compiled Node doesn't notice that a kept connection has been closed at the other end: none is kept.
    const given = {method, headers: [...headers, ['connection', 'close']], redirect, body: body ?? undefined, signal}
    // Whether the internet answers is asked of somebody else's server; no test asks it.
    if (isLocal) this.response.answer = await received(host.fetch(String(url), given))
    else if (elsewhere) this.response.answer = new host.Response(elsewhere(new TextDecoder().decode(body ?? undefined)))
    else this.response.answer = new host.Response(null, {status: 204})
  }
  cancel() {
    this.controller.abort()
  }
}

// ---- SQLite runs on a thread of its own: calls that don't wait for each other get mixed up.
const elsewhere = work => new Promise((done, fail) => setTimeout(() => Promise.try(work).then(done, fail)))
class NativeDatabase extends SharedObject {
  constructor(path) {
    super()
    if (!stored.databases.has(path)) stored.databases.set(path, new DatabaseSync(':memory:'))
    this.file = stored.databases.get(path)
  }
  async initAsync() {}
  async closeAsync() {}
  initSync() {}
  closeSync() {}
  execAsync(source) {
    return elsewhere(() => {
      const key = /PRAGMA key = '(.+)'/.exec(source)?.[1]
      if (key) this.isOpen = (this.file.key ??= key) === key
      else this.check().exec(source)
    })
  }
  prepareAsync(statement, source) {
    return elsewhere(() => this.prepareSync(statement, source))
  }
  prepareSync(statement, source) {
    statement.prepared = this.check().prepare(source)
  }
  check() {
    // Whatever the app makes itself has a key.
    if (!this.isOpen && !this.file.isPlain) throw new Error('file is not a database')
    return this.file
  }
}

class NativeStatement extends SharedObject {
  runAsync(database, parameters) {
    return elsewhere(() => this.runSync(database, parameters))
  }
  runSync(_database, parameters) {
    const values = Object.values(parameters)
    const names = this.prepared.columns().map(({name}) => name)
    if (names.length === 0) {
      const {changes, lastInsertRowid} = this.prepared.run(...values)
      return {changes, lastInsertRowId: lastInsertRowid, firstRowValues: []}
    }
    const [first = [], ...others] = this.prepared.all(...values).map(row => names.map(name => row[name]))
    Object.assign(this, {names, others})
    return {changes: 0, lastInsertRowId: 0, firstRowValues: first}
  }
  getAllSync = () => this.others
  getAllAsync = async () => this.others
  getColumnNamesSync = () => this.names
  getColumnNamesAsync = async () => this.names
  finalizeSync() {}
  resetAsync = async () => {}
  finalizeAsync = async () => {}
}

// ---- Files, by their addresses.
const {files} = stored
class NativeFile extends SharedObject {
  constructor(uri) {
    super()
    this.uri = uri
  }
  validatePath() {}
  create() {
    files.set(this.uri, '')
  }
  writeSync(text) {
    files.set(this.uri, text)
  }
  textSync() {
    if (!files.has(this.uri)) throw new Error(`There is no ${this.uri}`)
    return files.get(this.uri)
  }
  get md5() {
    return createHash('md5').update(this.textSync()).digest('hex')
  }
}

class NativeDirectory extends SharedObject {
  constructor(uri) {
    super()
    this.uri = uri
  }
  validatePath() {}
  delete() {
    for (const uri of files.keys()) if (uri.startsWith(`${this.uri}/`)) files.delete(uri)
  }
}

const permission = async () => ({status: phone.permission, granted: phone.permission === 'granted'})
const asked = async () => {
  if (phone.permission === 'undetermined') phone.permission = 'granted'
  return permission()
}
/** Android's browser only opens; the answer comes as a link, and the app is in front again. */
async function openBrowserAsync(url) {
  phone.requests.push(url)
  if (phone.visit) {
    setTimeout(() => {
      const answer = phone.visit(url)
      if (answer) phone.emit('url', {url: answer})
      phone.emit('appStateDidChange', {app_state: 'active'})
    })
  }
  return {type: 'opened'}
}

async function openAuthSessionAsync(url) {
  const answer = phone.visit(url)
  return answer ? {type: 'success', url: answer} : {type: 'cancel'}
}

Object.assign(expo.modules, {
  ExpoApplication: {applicationId: 'com.example.app', nativeApplicationVersion: '1.9.0', nativeBuildVersion: '7'},
  ExpoAsset: {downloadAsync: async url => url},
  ExpoClipboard: {setStringAsync: async text => (phone.clipboard = text)},
  ExpoCrypto: {
    getRandomValues: array => randomFillSync(array),
    randomUUID: () => randomUUID(),
    digestStringAsync: async (algorithm, text, {encoding}) => createHash(algorithm.replace('-', '')).update(text).digest(encoding),
  },
  ExpoCryptoAES: {EncryptionKey: SharedObject, SealedData: SharedObject},
  ExpoDevice: {brand: 'Test', modelName: 'Test phone', osName: 'Test OS', osVersion: '1'},
  ExpoFetchModule: {NativeRequest, NativeResponse},
  ExpoFontLoader: {getLoadedFonts: () => [], isLoaded: () => false, loadAsync: async () => {}},
  ExpoImage: {Image: SharedRef, prefetch: async () => true, clearDiskCache: async () => true},
  NotificationPermission: {
    check: async () => phone.notifications,
    request: async () => (phone.notifications = phone.notifications === 'undetermined' ? 'granted' : phone.notifications),
  },
  ExpoLocation: {
    getForegroundPermissionsAsync: permission,
    requestForegroundPermissionsAsync: asked,
    async getCurrentPositionAsync() {
      if (phone.permission !== 'granted') throw new Error('Not authorized to use location services')
      if (phone.isUnderground) await new Promise(() => {})
      return {coords: {latitude: 1.35, longitude: 103.94}}
    },
    getLastKnownPositionAsync: async () => phone.lastPosition ?? null,
  },
  ExpoScreenOrientation: {lockAsync: async lock => (phone.canTurn = lock === 0)},
  ExpoStoreReview: {isAvailableAsync: async () => true, requestReview: async () => void phone.requests.push('store review')},
  ExpoWebBrowser: {openBrowserAsync, openAuthSessionAsync},
  ExponentConstants: {manifest: {version: '1.0.0', extra: {build: phone.build}}},
  ExpoSecureStore: {
    getValueWithKeySync: key => stored.secrets.get(key) ?? null,
    setValueWithKeySync: (value, key) => void stored.secrets.set(key, value),
  },
  ExpoSQLite: {
    defaultDatabaseDirectory: '/data/files/SQLite',
    ensureDatabasePathExistsAsync: async () => {},
    ensureDatabasePathExistsSync() {},
    deleteDatabaseAsync: async path => void stored.databases.delete(path),
    deleteDatabaseSync: path => void stored.databases.delete(path),
    NativeDatabase,
    NativeStatement,
  },
  FileSystem: {
    documentDirectory: 'file:///data/Documents/',
    cacheDirectory: 'file:///data/Library/Caches/',
    FileSystemFile: NativeFile,
    FileSystemDirectory: NativeDirectory,
  },
  ExpoSplashScreen: {preventAutoHideAsync: async () => (phone.isCovered = true), hide: () => (phone.isCovered = false)},
  ExpoVideo: {
    VideoPlayer: class extends SharedObject {
      play() {}
      pause() {}
      replace() {}
    },
  },
})

if (phone.OS === 'ios') expo.modules.ExpoAppleAuthentication = {requestAsync: async question => phone.askApple(question)}

const views = {
  ExpoBlur: 'intensity tint',
  ExpoImage: 'source contentFit transition onLoad onError',
  ExpoVideo: 'player nativeControls contentFit',
}
expo.getViewConfig = name => {
  const props = views[name].split(' ')
  const events = props.filter(prop => prop.startsWith('on'))
  return {
    validAttributes: Object.fromEntries(props.map(prop => [prop, true])),
    directEventTypes: Object.fromEntries(events.map(event => [event.replace('on', 'top'), {registrationName: event}])),
  }
}
