// Everything that a phone's native side installs before the app's first line runs, as thin as the app allows.
const createFabric = require('./fabric')
const addFiles = require('./files')
const addKeyboard = require('./keyboard')
const addMap = require('./map')
const addWebView = require('./webView')
const addWindows = require('./windows')

const {OS, origin, textSize: fontScale, queueMicrotask, yoga} = host
const small = process.env.SMALL
const screen = small ? {width: 320, height: 568, scale: 2, fontScale} : {width: 390, height: 844, scale: 3, fontScale}
const pixels = {...screen, width: screen.width * screen.scale, height: screen.height * screen.scale}
const insets = small ? {top: 20, right: 0, bottom: 0, left: 0} : {top: 47, right: 0, bottom: 34, left: 0}
const fabric = createFabric(yoga, screen)
addMap(fabric, OS)
addWindows(fabric, OS)

/** The phone in a test's hand. What it stores outlives a start of the app. */
const phone = (globalThis.phone = {
  OS,
  origin,
  fabric,
  isOnline: true,
  permission: 'granted',
  notifications: 'granted',
  stored: globalThis.phone?.stored ?? {texts: new Map(), secrets: new Map(), databases: new Map(), files: new Map()},
  requests: [],
  announced: [],
  /** Other people's servers, by address. */
  elsewhere: {},
  /** What somebody with the console open would have seen. */
  problems: [],
  /** Before its start the app hears nothing. */
  emit: (event, payload) => globalThis.__rctDeviceEventEmitter?.emit(event, payload),
  connect(isOnline) {
    phone.isOnline = isOnline
    phone.emit('netInfo.networkStatusDidChange', connection())
  },
})
addKeyboard(fabric, phone, screen, insets)
/** Ways into the app beside events. */
const callable = new Map()
const webViews = addWebView(fabric, phone, callable)

const STEP = 100
const timers = new Set()
const keep = timer => timers.add(timer) && timer
let ended = 0
/** What the phone hands over later, unless the app that waits for it has ended. */
phone.received = answer => {
  const before = ended
  return new Promise((done, fail) =>
    answer.then(
      value => ended === before && done(value),
      error => ended === before && fail(error),
    ),
  )
}
/** Nothing that the app has begun goes on, neither in the stores of its next start nor while its code is taken away. */
phone.end = async () => {
  do {
    timers.forEach(clearTimeout)
    timers.clear()
    // Promises on their way run out, and may begin something new.
    await new Promise(host.setImmediate)
  } while (timers.size > 0)
  ended++
  for (const database of phone.stored.databases.values()) if (database.isTransaction) database.exec('ROLLBACK')
}
afterAll(phone.end)
const {setInterval: repeat, setTimeout: wait} = globalThis
globalThis.setInterval = (...call) => keep(repeat(...call))
/** Long waits go by in steps: the time in which code is compiled, and nothing else can happen, counts as one. */
globalThis.setTimeout = (run, time = 0, ...values) => {
  let steps = Math.ceil(time / STEP)
  const timer = keep(wait(() => (--steps > 0 ? timer.refresh() : run(...values)), Math.min(time, STEP)))
  return timer
}
for (const level of ['warn', 'error']) {
  console[level] = (...values) => {
    const text = values.map(value => value?.stack ?? String(value)).join(' ')
    if (level === 'error' || text.startsWith('[report')) phone.problems.push(host.nameFiles(text))
  }
}

const nothing = new Proxy({}, {get: () => () => {}})
/** A module whose other methods do nothing. */
const only = methods => new Proxy(methods, {get: (given, name) => (name in given || name === 'then' ? given[name] : () => {})})
const constants = values => only({getConstants: () => values})

const connection = () => ({
  type: phone.isOnline ? 'wifi' : 'none',
  isConnected: phone.isOnline,
  details: {},
  // iPhones leave it to the package to find out.
  ...(OS === 'android' && {isInternetReachable: phone.isOnline}),
})

const running = new Map()
const animated = only({
  // Android would hand over its calls as one list of numbers.
  queueAndExecuteBatchedOperations: undefined,
  startAnimatingNode(id, _node, {type, toValue, iterations}, done) {
    if (iterations === -1) return
    running.set(id, done)
    const end = () => running.delete(id) && done({finished: true, value: toValue, offset: 0})
    // A card that stays after a swipe turns round before its spring has come to rest, however busy the machine is.
    if (type === 'spring') setTimeout(setTimeout, 40, end, 40)
    else setTimeout(end, 20)
  },
  stopAnimation(id) {
    const done = running.get(id)
    if (running.delete(id)) done({finished: false})
  },
})

const {texts} = phone.stored
/** Since the app's start. */
const openedTexts = new Set()
function openTexts({id, encryptionKey}) {
  if (encryptionKey?.length > 16) throw new Error('The key is too long')
  const {key, values} = texts.get(id) ?? {key: encryptionKey, values: new Map()}
  if (key !== encryptionKey) throw new Error('Written under another key')
  openedTexts.add(id)
  texts.set(id, {key, values})
  return only({
    getString: key => values.get(key),
    set: (key, value) => values.set(key, value),
    remove: key => values.delete(key),
    getAllKeys: () => [...values.keys()],
    clearAll: () => values.clear(),
  })
}
function deleteTexts(id) {
  if (openedTexts.has(id)) throw new Error('Whoever has it open would crash')
  return texts.delete(id)
}
const hybrids = {
  version: require('nitro-core/package.json').version,
  buildType: 'release',
  createHybridObject(name) {
    // The app asks for it once, when it starts.
    if (name === 'MMKVFactory') openedTexts.clear()
    return hybrids[name]
  },
  MMKVFactory: only({createMMKV: openTexts, deleteMMKV: deleteTexts, existsMMKV: id => texts.has(id)}),
  MMKVPlatformContext: only({getBaseDirectory: () => '/data'}),
}

const no = answer => answer(false)
const say = text => void phone.announced.push(text)
const links = only({
  getInitialURL: async () => phone.link ?? null,
  canOpenURL: async () => true,
  openURL: async url => void phone.requests.push(url),
})
/** Somebody picks an app from the sheet, or closes it. */
const share = content => {
  phone.shared = content
  return phone.isSheetClosed !== true
}
const modules = {
  ActionSheetManager: only({showShareActionSheetWithOptions: (content, _fail, done) => done(share(content), 'mail')}),
  AccessibilityInfo: only({isReduceMotionEnabled: no, isTouchExplorationEnabled: no, announceForAccessibility: say}),
  AccessibilityManager: only({getCurrentReduceMotionState: no, getCurrentVoiceOverState: no, announceForAccessibilityWithOptions: say}),
  Appearance: only({getColorScheme: () => 'light'}),
  AppState: only({getConstants: () => ({initialAppState: 'active'}), getCurrentAppState: answer => answer({app_state: 'active'})}),
  BlobModule: constants({BLOB_URI_SCHEME: 'blob'}),
  DeviceEventManager: only({invokeDefaultBackPressHandler: () => (phone.isLeft = true)}),
  DeviceInfo: constants({
    Dimensions: OS === 'ios' ? {window: screen, screen} : {windowPhysicalPixels: pixels, screenPhysicalPixels: pixels},
  }),
  ExceptionsManager: only({reportException: ({message}) => phone.problems.push(message)}),
  I18nManager: constants({isRTL: false}),
  ImageLoader: nothing,
  IntentAndroid: links,
  KeyboardObserver: nothing,
  LinkingManager: links,
  NativeAnimatedModule: animated,
  NativeAnimatedTurboModule: animated,
  NativeDOMCxx: fabric.dom,
  NativeIdleCallbacksCxx: {
    requestIdleCallback: run => setTimeout(() => run({timeRemaining: () => 10}), 1),
    cancelIdleCallback: clearTimeout,
  },
  NativeMicrotasksCxx: {queueMicrotask},
  NativePerformanceCxx: only({now: fabric.clock}),
  Networking: nothing,
  NitroModules: {install: () => void (globalThis.NitroModulesProxy = hybrids)},
  PermissionsAndroid: only({
    checkPermission: async () => phone.notifications === 'granted',
    requestPermission: async () => (phone.notifications = phone.notifications === 'undetermined' ? 'granted' : phone.notifications),
  }),
  PlatformConstants: constants({
    reactNativeVersion: {major: 0, minor: 88, patch: 2},
    osVersion: '18.4',
    interfaceIdiom: 'phone',
    Version: 35,
  }),
  ReactNativeBlobUtil: only(addFiles(fabric, phone)),
  RNCNetInfo: only({getCurrentState: async () => phone.network ?? connection()}),
  RNCSafeAreaContext: constants({}),
  RNCWebViewModule: only(webViews),
  RNGestureHandlerModule: only({
    installUIRuntimeBindings: () => true,
    createGestureHandler: (name, handlerTag, config) => fabric.gestures.set(handlerTag, {name, handlerTag, config}),
    setGestureHandlerConfig: (handlerTag, config) => Object.assign(fabric.gestures.get(handlerTag), {config}),
    attachGestureHandler: (handlerTag, view) => Object.assign(fabric.gestures.get(handlerTag), {view}),
    dropGestureHandler: handlerTag => fabric.gestures.delete(handlerTag),
  }),
  // As react-native-maps' native code answers: AIRMap.mm getCameraDic names no zoom.
  RNMapsAirModule: only({
    async getCamera(tag) {
      const map = fabric.views().find(({family}) => family.tag === tag)?.family
      const {latitude, longitude, longitudeDelta} = map.region
      const zoom = Math.log2((360 * map.frame.width) / (256 * longitudeDelta))
      return {center: {latitude, longitude}, pitch: 0, heading: 0, ...(OS === 'ios' ? {altitude: 1000} : {zoom})}
    },
    async getMapBoundaries(tag) {
      const {
        latitude: y,
        longitude: x,
        latitudeDelta: h,
        longitudeDelta: w,
      } = fabric.views().find(({family}) => family.tag === tag).family.region
      return {northEast: {latitude: y + h / 2, longitude: x + w / 2}, southWest: {latitude: y - h / 2, longitude: x - w / 2}}
    },
  }),
  RNSModule: {},
  ShareModule: only({share: async content => ({action: share(content) ? 'sharedAction' : 'dismissedAction'})}),
  SourceCode: constants({scriptURL: 'file:///main.jsbundle'}),
  StatusBarManager: constants({HEIGHT: 47}),
}

delete globalThis.NitroModulesProxy
Object.assign(globalThis, {
  __DEV__: true,
  __nativeComponentRegistry__hasComponent: () => true,
  window: globalThis,
  HermesInternal: only({hasPromise: () => true, enablePromiseRejectionTracker: options => (phone.rejections = options)}),
  RN$Bridgeless: true,
  // What lies on Apple's map is still of the older kind.
  RN$LegacyInterop_UIManager_getConstants: () => ({AIRMapUrlTile: {NativeProps: {}}, AIRMapCircle: {NativeProps: {}}}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
  RN$registerCallableModule: (name, make) => void callable.set(name, make),
  nativeFabricUIManager: fabric.manager,
  nativeModuleProxy: new Proxy(modules, {get: (given, name) => given[name] ?? null}),
  performance: {now: fabric.clock},
  requestAnimationFrame: draw => setTimeout(() => draw(fabric.clock()), 4),
  cancelAnimationFrame: clearTimeout,
})

fabric.onMount.push(family => {
  const frame = {x: 0, y: 0, ...screen}
  if (family.viewName === 'RNCSafeAreaProvider') setTimeout(() => fabric.emit(family, 'topInsetsChange', {insets, frame}))
  if (/ExpoImage/.test(family.viewName)) setTimeout(() => fabric.emit(family, 'topLoad', {source: {}}))
})

// Ends only what hangs: people wait in looks, not in seconds, and the first run has much to compile.
jest.setTimeout(600_000)
// Packages that notice a test would bring stand-ins of their own.
delete process.env.JEST_WORKER_ID
require('./expo')
