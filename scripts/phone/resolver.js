/** Picks the files that the phones' bundler picks. */
module.exports = (name, options) => options.defaultResolver(name, {...options, mainFields: ['react-native', 'browser', 'main']})
