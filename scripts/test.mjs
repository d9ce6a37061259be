// Every check, side by side where they allow it. With arguments: only the tests that they name.
import {spawn} from 'node:child_process'
import {mkdirSync, readFileSync, rmSync} from 'node:fs'
import {availableParallelism} from 'node:os'
import {relative} from 'node:path'
import {findChromium} from './chromium.mjs'
import {expoCli, expoEnvironment, root} from './expo.mjs'

const bin = name => `node_modules/.bin/${name}`
const reports = '.cache/reports'
const named = process.argv.slice(2)
const isJourney = name => name.includes('.spec.ts')
const brokenChecks = []
const brokenTests = new Set()

/** A failure shows the tests that `findBroken` has found in their report, or else all that the command said. */
function run(name, command, args, {env = process.env, findBroken = () => []} = {}) {
  const began = Date.now()
  // Who names a test wants to see what it says.
  const stdio = named.length > 0 ? 'inherit' : 'pipe'
  const child = spawn(command, args, {cwd: root, stdio, env: {...env, PATH: `${root}node_modules/.bin:${env.PATH}`}})
  let output = ''
  child.stdout?.on('data', text => (output += text))
  child.stderr?.on('data', text => (output += text))
  return new Promise(done => {
    child.on('close', status => {
      const seconds = ((Date.now() - began) / 1000).toFixed(1)
      console.log(`${status === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`)
      if (status !== 0) {
        const broken = findBroken()
        for (const {test} of broken) brokenTests.add(test)
        if (broken.length === 0) brokenChecks.push([command, ...args].join(' '))
        if (stdio === 'pipe') console.log(broken.map(({test, said}) => `\n${test}\n${said}`).join('\n') || output)
      }
      done(status === 0)
    })
  })
}

const report = name => {
  try {
    return JSON.parse(readFileSync(`${root}${reports}/${name}.json`, 'utf8'))
  } catch {
    return undefined
  }
}

const forBrowsers = () =>
  run('bundle for browsers', process.execPath, [expoCli, 'export', '--platform', 'web', '--output-dir', 'dist'], {env: expoEnvironment})

// A release also has its engine optimise the code, which takes a minute for each phone and refuses nothing more.
const forPhones = async () => {
  const folder = '.cache/phones'
  const options = ['--no-bytecode', '--no-minify', '--platform', 'android', '--platform', 'ios', '--output-dir', folder]
  const env = {...expoEnvironment, EXPO_OVERRIDE_METRO_CONFIG: `${root}scripts/bundler/bothPhones.js`}
  if (!(await run('bundles for Android and iOS', process.execPath, [expoCli, 'export', ...options], {env}))) return
  const {fileMetadata} = JSON.parse(readFileSync(`${root}${folder}/metadata.json`, 'utf8'))
  const engine = `node_modules/hermes-compiler/hermesc/${{darwin: 'osx', linux: 'linux64', win32: 'win64'}[process.platform]}-bin/hermesc`
  for (const [phone, {bundle}] of Object.entries(fileMetadata))
    await run(`engine of ${phone}`, engine, ['-O0', '-w', '-emit-binary', '-out', `${folder}/${phone}.hbc`, `${folder}/${bundle}`])
}

const units = (names, ...options) =>
  run('unit tests', bin('jest'), [...names, '--json', `--outputFile=${reports}/unit.json`, ...options], {
    findBroken: () =>
      (report('unit')?.testResults ?? [])
        .filter(({status}) => status === 'failed')
        .map(({name, message}) => ({test: relative(root, name), said: message})),
  })

const specsOf = ({specs = [], suites = []}) => [...specs, ...suites.flatMap(specsOf)]
// Traces of all journeys take a sixth of their time: only those that somebody names are recorded, in case they fail.
const traces = named.length > 0 ? ['--trace', 'retain-on-failure'] : []
const journeys = async names =>
  (await forBrowsers()) &&
  run('journeys in the browser', bin('playwright'), ['test', ...names, ...traces], {
    env: {...process.env, CHROMIUM: findChromium(), PLAYWRIGHT_JSON_OUTPUT_NAME: `${reports}/journeys.json`},
    findBroken: () =>
      specsOf(report('journeys') ?? {})
        .filter(({ok}) => !ok)
        .map(({file, line, title, tests}) => {
          const errors = tests.flatMap(({results}) => results.flatMap(result => result.errors))
          return {test: `e2e/${file}:${line}`, said: [title, ...errors.map(({message}) => message)].join('\n')}
        }),
  })

rmSync(root + reports, {recursive: true, force: true})
mkdirSync(root + reports, {recursive: true})
if (named.length > 0) {
  const names = named.filter(name => !isJourney(name))
  if (names.length > 0) await units(names)
  if (names.length < named.length) await journeys(named.filter(isJourney))
} else {
  findChromium()
  await Promise.all([
    run('format', bin('oxfmt'), ['--check', '.']),
    run('lint and import directions', bin('oxlint'), ['--type-aware']),
    run('types, browser', bin('tsc'), ['--noEmit', '-p', 'tsconfig.json']),
    run('types, phones', bin('tsc'), ['--noEmit', '-p', 'tsconfig.phone.json']),
    run('nothing without a use', process.execPath, ['scripts/unused.mjs']),
  ])
  const inNode = () => units([], '--maxWorkers=50%').then(forPhones)
  // With few cores, both at once would be slower than anything that people meet.
  if (availableParallelism() < 4) await inNode().then(() => journeys([]))
  else await Promise.all([inNode(), journeys([])])

  const unit = report('unit')
  const browser = report('journeys')?.stats
  const passed = (unit?.numPassedTests ?? 0) + (browser?.expected ?? 0)
  const broken = (unit?.numFailedTests ?? 0) + (unit?.numRuntimeErrorTestSuites ?? 0) + (browser?.unexpected ?? 0)
  console.log(`${passed} passed, ${broken} failed`)
}

const again = [...brokenChecks, ...(brokenTests.size > 0 ? [`npm test -- ${[...brokenTests].join(' ')}`] : [])]
if (again.length > 0) {
  console.log(`Failed. Only that again: ${again.join('; ')}`)
  process.exitCode = 1
}
