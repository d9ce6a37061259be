/** The app's code as it was bundled, run anew for each start of the app: hands out modules by their paths. */
const begins = []
globalThis.startWith = id => begins.push(id)
host.runBundle()
const load = globalThis.__r
const modules = load.getModules()
const ids = new Map([...modules].map(([id, {verboseName}]) => [verboseName, id]))
function idOf(path) {
  if (!ids.has(path)) throw new Error(`The app has no ${path}`)
  return ids.get(path)
}

/** Changes what a module hands out, or puts something else in its place. */
function change(path, make) {
  const module = modules.get(idOf(`node_modules/${path}`))
  const {factory} = module
  module.factory = (...parts) => {
    const [, , , , own] = parts
    own.exports = make(() => {
      factory(...parts)
      return own.exports
    })
  }
}
change('react-native-worklets/src/index.ts', run => ({
  ...run(),
  getUIRuntimeHolder: () => ({}),
  runOnUISync: (worklet, ...values) => worklet(...values),
}))
change('react-native-reanimated/src/WorkletEventHandler.ts', run => {
  const actual = run()
  actual.WorkletEventHandler.prototype.registerForEvents = function (tag) {
    phone.fabric.followers.set(tag, this)
  }
  return actual
})
// What only a connected developer's computer needs.
const nothing = new Proxy({}, {get: () => () => {}})
change('react-native/Libraries/Core/setUpReactDevTools.js', () => ({}))
change('react-native/Libraries/Core/setUpDeveloperTools.js', () => ({}))
change('react-native/Libraries/LogBox/LogBox.js', () => ({__esModule: true, default: nothing}))
change('expo/devtools.js', () => ({getDevToolsPluginClientAsync: async () => undefined}))

// All but the app's own first file, which a test runs.
begins.slice(0, -1).forEach(id => load(id))
module.exports = path => load(idOf(path))
