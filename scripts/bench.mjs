// How fast the production browser build feels on a slow phone, beside the sandbox and on a slow line.
//   npm run bench [runs]            what it finds goes to docs/bench.md
//   npm run bench [runs] kelmora    only the second app's first screen, and nothing is written
import {execFileSync, spawn} from 'node:child_process'
import {once} from 'node:events'
import {writeFileSync} from 'node:fs'
import {cpus, loadavg} from 'node:os'
import {dragMap, filters, fling, lines, map, search, start, startKelmora} from './bench/measures.mjs'
import {timeWork} from './bench/speed.mjs'
import {expoCli, expoEnvironment, root} from './expo.mjs'

const runs = Number(process.argv[2] ?? 5)
const isKelmoraAlone = process.argv[3] === 'kelmora'

/** The goal of each line, in the order of its column. */
const goals = {
  'opening the app to the first tap taken up (ms)': [2000],
  'opening the app to the search field that it asks for (ms)': [undefined, 2900],
  'code that the first screen waits for (KiB)': [265, 265],
  'search pressed to results on screen (ms)': [1000, 1500],
  'results to their first picture (ms)': [undefined, 1000],
  'card tapped to listing shown (ms)': [500, 1000],
  'results opened anew to the first tap taken up (ms)': [2000, 4200],
  'that tap to the home that it opens (ms)': [undefined, 1300],
  'longest freeze while 300 results are flung (ms)': [200],
  'white rows meanwhile (ms)': [0],
  'filters opened (ms)': [400],
  'filter chosen to the new count (ms)': [400],
  'map opened to its pins (ms)': [1200],
  'map moved to new pins (ms)': [600],
  'longest freeze while a map with 300 pins is dragged (ms)': [200],
  'opening Kelmora to the first tap taken up (ms)': [2000],
  'opening Kelmora to the search field that it asks for (ms)': [undefined, 2700],
  'code that Kelmora’s first screen waits for (KiB)': [252, 252],
}

/** What a batch of a thousand homes costs the local database, on this processor as it is. */
function rows() {
  const args = ['--experimental-transform-types', '--no-warnings', '--import', './scripts/bench/aliases.mjs', 'scripts/bench/rows.ts']
  return {'a batch of a thousand rows, not slowed (ms)': Number(execFileSync(process.execPath, args, {cwd: root, encoding: 'utf8'}))}
}

const sandboxes = []

/** The production build of one product alone, beside a sandbox of its own. */
async function serve(port, environment = {}) {
  const dist = `.cache/bench-${port}`
  execFileSync(process.execPath, [expoCli, 'export', '--platform', 'web', '--output-dir', dist], {
    cwd: root,
    env: {...expoEnvironment, ONE_PRODUCT: '1', ...environment},
    stdio: 'inherit',
  })
  const sandbox = spawn(process.execPath, ['sandbox/main.ts', '--dist', dist, '--port', String(port), '--memory', '--homes', '300'], {
    cwd: root,
    env: {...process.env, IS_AUTOMATION_UTILS_ENABLED: 'true', ...environment},
  })
  sandboxes.push(sandbox)
  await once(sandbox.stdout, 'data')
  return `http://localhost:${port}`
}

const work = []
const results = {}
const keep = (column, measured) => {
  for (const [name, value] of Object.entries(measured)) ((results[name] ??= [])[column] ??= []).push(value)
}
try {
  const kelmora = await serve(8291, {BUILD_PROFILE: 'kvt'})
  const address = isKelmoraAlone ? undefined : await serve(8290)
  // Not counted: the server compresses its files.
  await startKelmora({address: kelmora})
  if (address) await start({address})
  for (let run = 1; run <= runs; run++) {
    work.push(timeWork())
    for (const [column, line] of Object.values(lines).entries()) {
      if (address) {
        keep(column, await start({address, line}))
        keep(column, await search({address, line}))
      }
      keep(column, await startKelmora({address: kelmora, line}))
    }
    if (address) for (const measure of [fling, filters, map, dragMap]) keep(0, await measure({address}))
    console.log(`run ${run} of ${runs}`)
  }
  if (address) keep(0, rows())
} finally {
  for (const sandbox of sandboxes) sandbox.kill()
}

/** What else the machine does makes a figure greater, never smaller: the least of them tells of the app, the middle one of the machine. */
const shown = values => {
  if (!values) return ''
  const sorted = values.toSorted((a, b) => a - b).map(Math.round)
  const [least, middle] = [sorted[0], sorted[sorted.length >> 1]]
  return least === middle ? least : `${least} (${middle})`
}
const columns = Object.keys(lines)
const row = cells => `| ${cells.join(' | ')} |`
const table = [
  row(['', ...columns.flatMap(line => [line, 'goal'])]),
  row(['---', ...columns.flatMap(() => ['---:', '---:'])]),
  ...Object.entries(results).map(([name, values]) =>
    row([name, ...columns.flatMap((_, column) => [shown(values[column]), goals[name]?.[column] ?? ''])]),
  ),
].join('\n')
console.log(`\n${table}`)
const page = `# How fast it is

Written by \`npm run bench\`: the production build for browsers against the sandbox, 390 by 844, processor slowed four times, empty caches.
The least of ${runs} runs, and in brackets the one in their middle, on ${new Date().toISOString().slice(0, 10)}, ${cpus().length} cores, load ${loadavg()[0].toFixed(1)}.
Compare the least: what else a machine does can only add to a figure. Where the middle is far above it, the machine was busy.
A piece of work that never changes took ${shown(work)} ms, beside each run: where its least differs, so do the machines, and not only the app.

${table}
`
if (!isKelmoraAlone) {
  writeFileSync(`${root}docs/bench.md`, page)
  execFileSync(`${root}node_modules/.bin/oxfmt`, ['docs/bench.md'], {cwd: root})
}
