// Every check, side by side where they allow it. With arguments: only the unit tests they name.
import {spawn} from 'node:child_process'
import {mkdirSync, readFileSync, rmSync} from 'node:fs'
import {findChromium} from './chromium.mjs'
import {expoCli, expoEnvironment, root} from './expo.mjs'

const bin = name => `node_modules/.bin/${name}`
const reports = '.cache/reports'
const failed = []

function run(name, command, args, env = process.env) {
  const began = Date.now()
  const child = spawn(command, args, {cwd: root, env: {...env, PATH: `${root}node_modules/.bin:${env.PATH}`}})
  let output = ''
  child.stdout.on('data', text => (output += text))
  child.stderr.on('data', text => (output += text))
  return new Promise(done => {
    child.on('close', status => {
      const seconds = ((Date.now() - began) / 1000).toFixed(1)
      console.log(`${status === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`)
      if (status !== 0) {
        failed.push(name)
        console.log(output)
      }
      done(status === 0)
    })
  })
}

const expo = (name, platforms, folder) =>
  run(
    name,
    process.execPath,
    [expoCli, 'export', ...platforms.flatMap(platform => ['--platform', platform]), '--output-dir', folder],
    expoEnvironment,
  )

const named = process.argv.slice(2)
if (named.length > 0) {
  spawn(bin('jest'), named, {cwd: root, stdio: 'inherit'}).on('close', status => process.exit(status ?? 1))
} else {
  rmSync(root + reports, {recursive: true, force: true})
  mkdirSync(root + reports, {recursive: true})
  const chromium = findChromium()

  await Promise.all([
    run('format', bin('oxfmt'), ['--check', '.']),
    run('lint and import directions', bin('oxlint'), ['--type-aware']),
    run('types, browser', bin('tsc'), ['--noEmit', '-p', 'tsconfig.json']),
    run('types, phones', bin('tsc'), ['--noEmit', '-p', 'tsconfig.phone.json']),
  ])
  const journeys = async () =>
    (await expo('bundle for browsers', ['web'], 'dist')) &&
    run('journeys in the browser', bin('playwright'), ['test'], {
      ...process.env,
      CHROMIUM: chromium,
      PLAYWRIGHT_JSON_OUTPUT_NAME: `${reports}/journeys.json`,
    })
  await Promise.all([
    run('unit tests', bin('jest'), ['--json', `--outputFile=${reports}/unit.json`, '--maxWorkers=50%']),
    journeys().then(() => expo('bundles for Android and iOS', ['android', 'ios'], '.cache/phones')),
  ])

  const report = name => {
    try {
      return JSON.parse(readFileSync(`${root}${reports}/${name}.json`, 'utf8'))
    } catch {
      return undefined
    }
  }
  const unit = report('unit')
  const browser = report('journeys')?.stats
  const passed = (unit?.numPassedTests ?? 0) + (browser?.expected ?? 0) + (browser?.flaky ?? 0)
  const broken = (unit?.numFailedTests ?? 0) + (unit?.numRuntimeErrorTestSuites ?? 0) + (browser?.unexpected ?? 0)
  if (failed.length > 0) console.log(`\nFailed: ${failed.join(', ')}`)
  console.log(`${passed} passed, ${broken} failed`)
  process.exit(failed.length > 0 ? 1 : 0)
}
