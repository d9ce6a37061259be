const {join, relative} = require('node:path')

const app = JSON.stringify(join(__dirname, 'app.js'))

/** Whatever of the app a test imports comes out of the app's bundle. */
module.exports = {
  process: (_source, file) => ({
    code: `module.exports = require(${app})(${JSON.stringify(relative(join(__dirname, '../..'), file))})`,
  }),
  getCacheKey: (_source, file) => file,
}
