// How fast the production browser build feels on a slow phone: processor slowed four times, empty caches, sandbox on this machine.
//   npm run bench [runs]      medians go to docs/bench.md
import {execFileSync, spawn} from 'node:child_process'
import {once} from 'node:events'
import {writeFileSync} from 'node:fs'
import {cpus, loadavg} from 'node:os'
import {chromium} from 'playwright-core'
import {findChromium} from './chromium.mjs'
import {expoCli, expoEnvironment, root} from './expo.mjs'

const runs = Number(process.argv[2] ?? 5)
const port = 8290
const address = `http://localhost:${port}`
const dist = '.cache/bench'

const median = numbers => numbers.toSorted((a, b) => a - b)[numbers.length >> 1]

async function openApp() {
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: ['--no-proxy-server', '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost'],
  })
  const context = await browser.newContext({viewport: {width: 390, height: 844}, deviceScaleFactor: 2, isMobile: true, hasTouch: true})
  const page = await context.newPage()
  const devtools = await context.newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', {rate: 4})
  return {browser, page, devtools}
}

/** Milliseconds from a press until an element shows, by the page's own clock. */
async function fromPressTo(page, button, shown) {
  const box = await button.boundingBox()
  await page.evaluate(selector => {
    const look = () => {
      const element = document.querySelector(selector)
      const place = element?.getBoundingClientRect()
      if (place?.height && place.x >= 0 && place.x < innerWidth / 2) window.shownAt = performance.now()
      else requestAnimationFrame(look)
    }
    window.shownAt = undefined
    addEventListener('pointerup', () => (window.pressedAt = performance.now()), {capture: true, once: true})
    requestAnimationFrame(look)
  }, shown)
  await page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2)
  await page.waitForFunction(() => window.shownAt, null, {polling: 'raf', timeout: 20_000})
  return page.evaluate(() => window.shownAt - window.pressedAt)
}

const card = '[data-testid="listingCardCta"]'
const headline = '[data-testid="listingName"]'
const searchField = page => page.getByRole('button', {name: /^Search by/})

/** Taps the search field from the moment it can be seen until the next screen answers. */
async function start() {
  const {browser, page} = await openApp()
  await page.addInitScript(() => {
    const look = () => {
      if (document.querySelector('[data-testid="searchBarCta"]')?.checkVisibility()) window.shownAt = performance.now()
      else requestAnimationFrame(look)
    }
    requestAnimationFrame(look)
    // The press that was answered is the last one before the next screen's input shows.
    addEventListener('click', () => document.querySelector('input') ?? (window.takenAt = performance.now()), true)
  })
  await page.goto(address, {waitUntil: 'commit'})
  const input = page.locator('input')
  while ((await input.count()) === 0) {
    await searchField(page)
      .tap({timeout: 1000, noWaitAfter: true})
      .catch(() => {})
    await page.waitForTimeout(20)
  }
  const measured = await page.evaluate(() => {
    const scripts = performance
      .getEntriesByType('resource')
      .filter(({name, responseEnd}) => name.endsWith('.js') && responseEnd <= window.shownAt)
    return {
      'opening the page to the first tap taken up (ms)': window.takenAt,
      'code sent before the first screen (KiB)': scripts.reduce((sum, {encodedBodySize}) => sum + encodedBodySize, 0) / 1024,
    }
  })
  await browser.close()
  return measured
}

async function search() {
  const {browser, page} = await openApp()
  await page.goto(address, {waitUntil: 'commit'})
  await searchField(page).tap()
  await page.locator('input').fill('Bishan')
  const suggestion = page.getByText(/^D20/).first()
  await suggestion.waitFor()
  await page.waitForTimeout(1500)
  const results = await fromPressTo(page, suggestion, card)
  await page.waitForTimeout(2500)
  const listing = await fromPressTo(page, page.locator(card).first(), headline)
  await browser.close()
  return {'search pressed to results on screen (ms)': results, 'card tapped to listing shown (ms)': listing}
}

/** Eight quick flicks through 300 results; the longest time in which the page could not draw. */
async function fling() {
  const {browser, page, devtools} = await openApp()
  await page.goto(address, {waitUntil: 'commit'})
  await searchField(page).tap()
  await page.getByText(/^Anywhere in/).tap()
  await page.locator(card).first().waitFor()
  await page.waitForTimeout(2500)
  await page.evaluate(() => {
    window.frames_ = []
    const step = now => window.frames_.push(now) && requestAnimationFrame(step)
    requestAnimationFrame(step)
  })
  for (let flick = 0; flick < 8; flick++) {
    const began = Date.now() / 1000
    for (let i = 0; i <= 9; i++) {
      const type = i === 0 ? 'touchStart' : i === 9 ? 'touchEnd' : 'touchMove'
      const touchPoints = i === 9 ? [] : [{x: 195, y: 680 - i * 50}]
      await devtools.send('Input.dispatchTouchEvent', {type, timestamp: began + i * 0.012, touchPoints})
    }
    await page.waitForTimeout(1000)
  }
  const longest = await page.evaluate(() => Math.max(...window.frames_.slice(1).map((at, i) => at - window.frames_[i])))
  await browser.close()
  return {'longest freeze while 300 results are flung (ms)': longest}
}

/** What a batch of a thousand homes costs the local database, on this processor as it is. */
function rows() {
  const args = ['--experimental-transform-types', '--no-warnings', '--import', './scripts/bench/aliases.mjs', 'scripts/bench/rows.ts']
  return {'a batch of a thousand rows, not slowed (ms)': Number(execFileSync(process.execPath, args, {cwd: root, encoding: 'utf8'}))}
}

const goals = {
  'opening the page to the first tap taken up (ms)': 2000,
  'code sent before the first screen (KiB)': 400,
  'search pressed to results on screen (ms)': 1000,
  'card tapped to listing shown (ms)': 500,
  'longest freeze while 300 results are flung (ms)': 200,
}

execFileSync(process.execPath, [expoCli, 'export', '--platform', 'web', '--output-dir', dist], {
  cwd: root,
  env: expoEnvironment,
  stdio: 'inherit',
})
const sandbox = spawn(process.execPath, ['sandbox/main.ts', '--dist', dist, '--port', String(port), '--memory', '--homes', '300'], {
  cwd: root,
})
await once(sandbox.stdout, 'data')

const results = {}
const keep = measured => {
  for (const [name, value] of Object.entries(measured)) (results[name] ??= []).push(value)
}
try {
  await start() // Not counted: the server compresses its files.
  for (let run = 1; run <= runs; run++) {
    keep(await start())
    keep(await search())
    keep(await fling())
    console.log(`run ${run} of ${runs}`)
  }
  keep(rows())
} finally {
  sandbox.kill()
}

const line = ([name, values]) => {
  const [least, middle, most] = [Math.min(...values), median(values), Math.max(...values)].map(Math.round)
  return `| ${name} | ${middle}${least === most ? '' : ` (${least} to ${most})`} | ${goals[name] ?? ''} |`
}
const table = ['| | median (least to most) | goal |', '|---|---:|---:|', ...Object.entries(results).map(line)].join('\n')
console.log(`\n${table}`)
writeFileSync(
  `${root}docs/bench.md`,
  `# How fast it is

Written by \`npm run bench\`: the production build for browsers against the sandbox, 390 by 844, processor slowed four times, empty caches.
Last run on ${new Date().toISOString().slice(0, 10)}, ${runs} times, ${cpus().length} cores, load ${loadavg()[0].toFixed(1)}.

${table}
`,
)
