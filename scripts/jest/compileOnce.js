const {closeSync, mkdirSync, openSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync} = require('node:fs')
const {join} = require('node:path')

const root = join(__dirname, '../..')
const plugins = readdirSync(`${root}/scripts/babel`).map(name => `scripts/babel/${name}`)
const compiler = ['package-lock.json', 'babel.config.js', ...plugins].map(path => readFileSync(`${root}/${path}`, 'utf8')).join('\0')

/** Longer than any file takes: whoever has claimed it before that was ended on the way. */
const patience = 20_000
const clock = new Int32Array(new SharedArrayBuffer(4))
const pause = () => Atomics.wait(clock, 0, 0, 5)

function attempt(work) {
  try {
    return work()
  } catch {
    return undefined
  }
}

/** Workers need the same files at the same moment, for logic and for screens: the first one compiles, the others wait for what it writes. */
exports.createTransformer = ({babelJest, ...options}) => {
  const babel = require(babelJest).default.createTransformer(options)
  const keys = new Map()
  const getCacheKey = (source, file, details) => {
    const key = babel.getCacheKey(source, file, {...details, configString: compiler})
    keys.set(file, key)
    return key
  }
  return {
    ...babel,
    getCacheKey,
    process(source, file, details) {
      const folder = join(details.config.cacheDirectory, 'compiled')
      mkdirSync(folder, {recursive: true})
      const path = join(folder, keys.get(file) ?? getCacheKey(source, file, details))
      const claim = `${path}.claim`
      for (;;) {
        const known = attempt(() => JSON.parse(readFileSync(path, 'utf8')))
        if (known) return known
        if (attempt(() => closeSync(openSync(claim, 'wx')) ?? true)) break
        if (attempt(() => Date.now() - statSync(claim).mtimeMs > patience)) break
        pause()
      }
      try {
        const compiled = babel.process(source, file, details)
        writeFileSync(`${path}.${process.pid}`, JSON.stringify(compiled))
        renameSync(`${path}.${process.pid}`, path)
        return compiled
      } finally {
        rmSync(claim, {force: true})
      }
    },
  }
}
