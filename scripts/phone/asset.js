const {createHash} = require('node:crypto')
const {basename, extname} = require('node:path')

/** Pictures and fonts, registered as the phones' bundler does it. */
module.exports = {
  process(_source, file) {
    const type = extname(file).slice(1)
    const hash = createHash('md5').update(file).digest('hex')
    const size = {width: 10, height: 10, scales: [1]}
    const asset = {
      __packager_asset: true,
      httpServerLocation: '/assets',
      ...size,
      hash,
      fileHashes: [hash],
      name: basename(file, `.${type}`),
      type,
    }
    return {code: `module.exports = require('react-native/asset-registry').registerAsset(${JSON.stringify(asset)})`}
  },
  getCacheKey: (_source, file) => createHash('md5').update(file).digest('hex'),
}
