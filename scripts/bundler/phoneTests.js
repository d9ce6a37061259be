const {dirname} = require('node:path')
const packageFor = require('react-native-reanimated/jest/resolver')
const config = require('./bothPhones')

// Nothing runs before a test has put its own in place of some modules.
config.serializer.getRunModuleStatement = id => `startWith(${id})`

/** Worklets, which need a second engine on phones, run where they are called. */
const runsHere = (name, from) =>
  packageFor(name, {basedir: dirname(from), extensions: ['native'], defaultResolver: (_, {extensions}) => extensions.length === 0})
const {resolveRequest} = config.resolver
config.resolver.resolveRequest = (context, name, platform) =>
  resolveRequest(runsHere(name, context.originModulePath) ? {...context, preferNativePlatform: false} : context, name, platform)

module.exports = config
