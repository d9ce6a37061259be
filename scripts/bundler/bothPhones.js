const {readFileSync} = require('node:fs')
const {default: WorkerFarm} = require('@expo/metro/metro/DeltaBundler/WorkerFarm')

/** What can come out otherwise for the other phone: code that knows its name, and components for browsers. */
const tellsPhonesApart = /platform|process|['"]use dom['"]/i

const compile = WorkerFarm.prototype.transform
const compiled = new Map()

/** Nearly all files come out the same for Android and iOS: a check of both compiles them once. */
WorkerFarm.prototype.transform = async function (file, options, content, ...rest) {
  const code = content ?? readFileSync(`${this._config.projectRoot}/${file}`)
  const {platform, ...same} = options
  if (platform === 'web' || options.type === 'asset' || tellsPhonesApart.test(code))
    return compile.call(this, file, options, content, ...rest)
  const key = JSON.stringify([file, same])
  const known = compiled.get(key)
  if (!known) {
    const result = compile.call(this, file, options, code, ...rest)
    compiled.set(key, result)
    return result
  }
  compiled.delete(key)
  return structuredClone(await known)
}

const config = require('../../metro.config')
config.cacheVersion += ' for both phones'
module.exports = config
