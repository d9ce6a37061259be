const {once} = require('node:events')
const {readFileSync} = require('node:fs')
const {Script, runInContext} = require('node:vm')
const {TestEnvironment} = require('jest-environment-node')

// What Node has and a phone's JavaScript engine lacks; React Native and Expo bring their own of most of it.
const absent =
  `fetch Request Response Headers FormData Blob File URL URLSearchParams URLPattern AbortController AbortSignal Event EventTarget
  CustomEvent DOMException ReadableStream WritableStream TransformStream TextDecoderStream TextEncoderStream CompressionStream
  DecompressionStream structuredClone crypto navigator WebSocket EventSource MessageChannel MessagePort MessageEvent BroadcastChannel
  localStorage sessionStorage Buffer performance queueMicrotask setImmediate clearImmediate WebAssembly`.split(/\s+/)

// Built-ins that Hermes 260318099, the engine of React Native 0.88, doesn't have either. To be read again with each new React Native.
const missingBuiltIns = `
  for (const name of Object.getOwnPropertyNames(Intl))
    if (!['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'].includes(name)) delete Intl[name]
  delete Array.prototype.toSorted
  delete Object.getPrototypeOf(Uint8Array.prototype).toSorted
  delete Array.fromAsync
`

// What that engine does otherwise, without a word: it names no groups in what `matchAll` finds, and reads few texts as times.
const others = `
  const {[Symbol.matchAll]: matchAll} = RegExp.prototype
  RegExp.prototype[Symbol.matchAll] = function* (text) {
    for (const match of matchAll.call(this, text)) yield Object.assign(match, {groups: undefined})
  }
  const {parse} = Date
  Date.parse = text => (/^(\\d{4}(-|$)|(Mon|Tue|Wed|Thu|Fri|Sat|Sun),? )/.test(text) ? parse(text) : NaN)
  Date = new Proxy(Date, {
    construct: (own, given, made) => Reflect.construct(own, typeof given[0] === 'string' ? [own.parse(given[0])] : given, made),
  })
`

const bundles = {}

/** Compiled once for all the tests of a worker. */
function bundleFor(phoneOS) {
  if (bundles[phoneOS]) return bundles[phoneOS]
  const folder = '.cache/tested-phones'
  const {bundle} = JSON.parse(readFileSync(`${folder}/metadata.json`, 'utf8')).fileMetadata[phoneOS]
  const source = readFileSync(`${folder}/${bundle}`, 'utf8')
  const filename = `${phoneOS}.js`
  let lines
  /** Names the files of the app that its bundle was made of, in place of the bundle's lines. */
  const nameFiles = text =>
    text.replace(new RegExp(`${filename}:(\\d+):\\d+`, 'g'), (place, line) => {
      lines ??= source.split('\n')
      let end = Number(line)
      while (end < lines.length && !lines[end].startsWith('},')) end++
      return /"([^"]+)"\);$/.exec(lines[end])?.[1] ?? place
    })
  return (bundles[phoneOS] = {script: new Script(source, {filename}), nameFiles})
}

/** A phone without a screen: its bare engine, what the fakes of its native side are made of, and a sandbox to talk to. */
module.exports = class PhoneEnvironment extends TestEnvironment {
  constructor(config, context) {
    super(config, context)
    this.customExportConditions = ['require', 'react-native']
    // A walk through another product says so at its top: "@product kvt", and so does one with texts twice as large: "@textSize 2".
    const {product = 'sg', textSize = 1} = context.docblockPragmas
    const {phoneOS} = config.projectConfig.globals
    const {script, nameFiles} = bundleFor(phoneOS)
    const runBundle = () => void script.runInContext(this.context)
    const host = {OS: phoneOS, product, textSize: Number(textSize), runBundle, nameFiles}
    for (const name of absent) {
      host[name] = globalThis[name]
      delete this.global[name]
    }
    runInContext(missingBuiltIns, this.context)
    runInContext(`{${others}}`, this.context)
    this.global.host = host
  }

  async setup() {
    await super.setup()
    const {loadYoga, ...enums} = await import('yoga-layout/load')
    this.global.host.yoga = {...enums, Node: (await loadYoga()).Node}
    // Node reads them as they are, which it couldn't while the environment's own code is loaded.
    const {serve} = require('@hono/node-server')
    const {buildConfigOf} = require('../../platform/build-config/buildConfigs.ts')
    const {createSandbox} = require('../../sandbox/server.ts')
    // It answers from the tests' own process: to start one for each file would take longer than many a test.
    const {fetch} = await createSandbox({inMemory: true, homes: 300})
    this.sandbox = serve({fetch, port: 0, overrideGlobalObjects: false})
    await once(this.sandbox, 'listening')
    const {host} = this.global
    host.origin = `http://localhost:${this.sandbox.address().port}`
    host.build = buildConfigOf({...process.env, BUILD_PROFILE: host.product, SERVICE_ORIGIN: host.origin})
  }

  async teardown() {
    this.sandbox?.close()
    this.sandbox?.closeAllConnections()
    await super.teardown()
  }
}
