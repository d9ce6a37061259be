// Draws the three screens of the README anew, from the production build: npm run pictures
import {execFileSync, spawn} from 'node:child_process'
import {once} from 'node:events'
import {chromium} from 'playwright-core'
import sharp from 'sharp'
import {findChromium} from './chromium.mjs'
import {expoCli, expoEnvironment, root} from './expo.mjs'

const size = {width: 390, height: 844}
const gap = 24
const dist = '.cache/pictures'

const options = {cwd: root, env: expoEnvironment}
execFileSync(process.execPath, [expoCli, 'export', '--platform', 'web', '--output-dir', dist], options)
const sandbox = spawn(process.execPath, ['sandbox/main.ts', '--dist', dist, '--port', '0', '--memory'], options)
const [line] = await once(sandbox.stdout, 'data')

const browser = await chromium.launch({executablePath: findChromium()})
const page = await browser.newPage({
  viewport: size,
  deviceScaleFactor: 2,
  isMobile: true,
  hasTouch: true,
  timezoneId: 'Asia/Singapore',
  reducedMotion: 'reduce',
})

/** Takes the screen once nothing moves or is still to come. */
async function picture() {
  await page.waitForLoadState('networkidle')
  await page.waitForFunction(() => {
    const inView = [...document.images].filter(image => image.getBoundingClientRect().top < innerHeight)
    // A spinner waits below the last row for more to come.
    const passing = document.getAnimations().filter(({effect}) => effect.getComputedTiming().endTime !== Infinity)
    return inView.every(({complete}) => complete) && passing.length === 0
  })
  return page.screenshot()
}

try {
  await page.goto(/http\S+/.exec(line)[0])
  await page.getByRole('button', {name: /^Search by/}).waitFor()
  const screens = [await picture()]

  await page.getByRole('button', {name: /^Search by/}).tap()
  await page.getByRole('combobox').fill('Marine Parade')
  await page
    .getByRole('option', {name: /^Marine Parade/})
    .first()
    .tap()
  const card = page.getByRole('listitem').first()
  await card.waitFor()
  screens.push(await picture())

  await card.getByRole('link').first().tap()
  await page.getByText('Property details').first().waitFor()
  screens.push(await picture())

  const frame = Buffer.from(
    `<svg viewBox="0 0 ${size.width} ${size.height}" width="${size.width * 2}" height="${size.height * 2}">
      <rect x="0.5" y="0.5" width="${size.width - 1}" height="${size.height - 1}" rx="24" fill="none" stroke="#D3D7DC"/>
    </svg>`,
  )
  const corners = Buffer.from(frame.toString().replace('fill="none" stroke="#D3D7DC"', 'fill="#FFFFFF"'))
  const phones = screens.map(async (screen, index) => ({
    input: await sharp(screen)
      .composite([{input: corners, blend: 'dest-in'}, {input: frame}])
      .png()
      .toBuffer(),
    left: index * (size.width + gap) * 2,
    top: 0,
  }))
  const width = (screens.length * (size.width + gap) - gap) * 2
  await sharp({create: {width, height: size.height * 2, channels: 4, background: '#FFFFFF'}})
    .composite(await Promise.all(phones))
    .jpeg({quality: 82, mozjpeg: true})
    .toFile(`${root}docs/screens.jpg`)
} finally {
  await browser.close()
  sandbox.kill()
}
