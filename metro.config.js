const {copyFileSync, mkdirSync} = require('node:fs')
const http = require('node:http')
const {getDefaultConfig} = require('expo/metro-config')
const {buildConfigOf} = require('./platform/build-config/buildConfigs.ts')
const {inTurn} = require('./scripts/bundler/inTurn.ts')
const {joinFiles} = require('./scripts/bundler/joinFiles.ts')
const {stylesWithCode} = require('./scripts/bundler/stylesWithCode.ts')

const config = getDefaultConfig(__dirname)
const build = buildConfigOf(process.env)

config.transformer.getTransformOptions = async () => ({transform: {experimentalImportSupport: false, inlineRequires: true}})

// The bundler writes the build's settings into the code and keeps that: each build needs a cache of its own.
config.cacheVersion = JSON.stringify([build, process.env.ONE_PRODUCT])

// What is made for one product leaves the other app's code out. The preview serves all of them.
const other = process.env.ONE_PRODUCT && (build.BUILD_PROFILE === 'kvt' ? '@zv/' : '@kvt/')

// Only the people who make the app look at its components one by one.
const isForDevelopers = name => name.endsWith('/gallery/Gallery') && build.FLAVOR !== 'internal'

// Our navigators get their screens as components, never as a configuration. Those of phones ask for it all the same.
const isNeverCalled = (name, platform) => platform === 'web' && name === './StaticNavigation.js'

config.resolver.resolveRequest = (context, name, platform) => {
  const isLeftOut =
    (other && name.startsWith(other)) || isNeverCalled(name, platform) || (platform !== 'web' && !context.dev && isForDevelopers(name))
  return isLeftOut ? {type: 'empty'} : context.resolveRequest(context, name, platform)
}

// Browsers that know this sign compile a file beside the page, while it travels. Otherwise the page stands still for every function that it calls.
const compiledAhead = file => (file.type === 'js' ? {...file, source: `//# allFunctionsCalledOnLoad\n${file.source}`} : file)

// Exports for browsers come as many small files, development and phones as one. Source maps hold for the files as they come.
const serialize = config.serializer.customSerializer
config.serializer.customSerializer = async (entry, preModules, graph, options) => {
  const made = await serialize(entry, preModules, graph, options)
  if (graph.transformOptions.platform !== 'web' || !made.artifacts || options.serializerOptions.includeSourceMaps) return made
  const importedOnDemand = module =>
    [...(graph.dependencies.get(module)?.dependencies.values() ?? [])]
      .filter(({data}) => data.data.asyncType)
      .map(file => file.absolutePath)
  const addressesOf = (module, files) => {
    const list = new RegExp(`"${options.createModuleId(`${__dirname}/${module}`)}":(\\["/[^\\]]+\\])`)
    return JSON.parse(files.map(({source}) => list.exec(source)?.[1]).find(Boolean) ?? '[]')
  }
  return {...made, artifacts: inTurn(joinFiles(stylesWithCode(made.artifacts), importedOnDemand), addressesOf).map(compiledAhead)}
}

// Browsers fetch the reader of PDF documents as it is.
const reader = `${__dirname}/public/pdf-reader`
mkdirSync(reader, {recursive: true})
for (const file of ['pdf.min.mjs', 'pdf.worker.min.mjs']) {
  copyFileSync(`${__dirname}/node_modules/pdfjs-dist/build/${file}`, `${reader}/${file}`)
}

// App and sandbox share one address: what the bundler does not know is the sandbox's.
const bundler =
  /^\/($|index\.html|_expo|\.expo|assets|node_modules|hot|message|symbolicate|open-|reload|status|debugger|inspector|json|logs|favicon|pdf-reader\/|apps\/|core\/|index\.)|\.(bundle|map)(\?|$)/
const sandboxPort = process.env.SANDBOX_PORT ?? '8090'

config.server.enhanceMiddleware = metro => (request, response, next) => {
  if (bundler.test(request.url)) return metro(request, response, next)
  const {method, headers, url: path} = request
  const passed = http.request({host: '127.0.0.1', port: sandboxPort, method, headers, path}, answer => {
    response.writeHead(answer.statusCode, answer.headers)
    answer.pipe(response)
  })
  passed.on('error', ({code}) => {
    if (code === 'ECONNREFUSED') response.writeHead(502).end('The sandbox does not answer. "npm start" runs it beside the bundler.')
    // A line that the sandbox cuts on purpose is cut for the app, too.
    else response.destroy()
  })
  request.pipe(passed)
}

module.exports = config
