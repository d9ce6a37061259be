const reanimated = require('react-native-reanimated/jest/resolver')

/** Picks the files that the phones' bundler picks. Worklets, which need a second engine on phones, run where they are called. */
module.exports = (request, options) =>
  reanimated(request, {
    ...options,
    defaultResolver: (name, given) => options.defaultResolver(name, {...given, mainFields: ['react-native', 'browser', 'main']}),
  })
