import {chromium} from 'playwright-core'
import {findChromium} from '../chromium.mjs'

// What a person on a slow phone waits for: processor slowed four times, empty caches.

/** What lies between the phone and the services. */
export const lines = {
  'on this machine': {latency: 0, downloadThroughput: -1, uploadThroughput: -1},
  '1.6 Mbit/s, 150 ms': {latency: 150, downloadThroughput: 200_000, uploadThroughput: 200_000},
}

/** In a browser that has run nothing yet. What an earlier one has kept may be there. */
async function openApp({address, line, storageState, entry}) {
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: ['--no-proxy-server', '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost'],
  })
  const viewport = {width: 390, height: 844}
  const context = await browser.newContext({viewport, deviceScaleFactor: 2, isMobile: true, hasTouch: true, storageState})
  const page = await context.newPage()
  if (entry) await page.addInitScript(state => history.state ?? history.replaceState(state, ''), entry)
  const devtools = await context.newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', {rate: 4})
  if (line) await devtools.send('Network.emulateNetworkConditions', {offline: false, ...line})
  return {browser, page, devtools, open: () => page.goto(address, {waitUntil: 'commit'})}
}

/** Milliseconds from a press until an element shows, by the page's own clock. */
async function fromPressTo(page, button, shown) {
  const box = await button.boundingBox()
  await page.evaluate(selector => {
    const isShown = element => {
      const {height, x} = element.getBoundingClientRect()
      return height && x >= 0 && x < innerWidth / 2
    }
    const look = () => {
      if ([...document.querySelectorAll(selector)].some(isShown)) window.shownAt = performance.now()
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

/** Taps a button from the moment it can be seen until something answers. By the page's own clock: seen, tapped, answered. */
async function tapUntil(page, button, answer, go) {
  await page.addInitScript(
    selectors => {
      const isShown = selector => document.querySelector(selector)?.checkVisibility()
      const look = () => {
        if (isShown(selectors.button)) {
          window.seenAt ??= performance.now()
          // The bundler's own list of the files that have run; others may have travelled ahead.
          window.run_ ??= new Set(globalThis.__expo_chunk_completion__)
        }
        if (isShown(selectors.answer)) window.answeredAt = performance.now()
        else requestAnimationFrame(look)
      }
      requestAnimationFrame(look)
      // The press that was answered is the last one before the answer.
      addEventListener('click', () => window.answeredAt ?? (window.tappedAt = performance.now()), true)
    },
    {button, answer},
  )
  await go()
  await page.waitForFunction(() => window.seenAt, null, {polling: 'raf'})
  const isAnswered = () => page.waitForFunction(() => window.answeredAt, null, {polling: 'raf', timeout: 2000}).catch(() => false)
  // As people do: at first sight, and again when nothing happens.
  do {
    const {x, y, width, height} = await page.locator(button).first().boundingBox()
    await page.touchscreen.tap(x + width / 2, y + height / 2)
  } while (!(await isAnswered()))
  return page.evaluate(() => ({seen: window.seenAt, tapped: window.tappedAt, answered: window.answeredAt}))
}

const card = '[data-testid="listingCardCta"]'
const headline = '[data-testid="listingName"]'
const searchField = page => page.getByRole('button', {name: /^Search by/})

/** From an empty browser to the first tap on the search button that brings a field to type in. */
async function openToSearch(from, {button, prepare}) {
  const {browser, page, open} = await openApp(from)
  if (prepare) await page.addInitScript(prepare)
  const {seen, tapped, answered} = await tapUntil(page, button, 'input', open)
  const code = await page.evaluate(
    end =>
      performance
        .getEntriesByType('resource')
        .filter(({initiatorType, name, responseEnd}) => (initiatorType === 'script' || window.run_.has(name)) && responseEnd <= end)
        .reduce((sum, {encodedBodySize}) => sum + encodedBodySize, 0),
    seen,
  )
  await browser.close()
  return {tapped, answered, code: code / 1024}
}

export async function start(from) {
  const {tapped, answered, code} = await openToSearch(from, {button: '[data-testid="searchBarCta"]'})
  return {
    'opening the app to the first tap taken up (ms)': tapped,
    'opening the app to the search field that it asks for (ms)': answered,
    'code that the first screen waits for (KiB)': code,
  }
}

/** As somebody opens it who has seen its welcome before. */
export async function startKelmora(from) {
  const prepare = () => {
    localStorage['kvt/async-storage/@storage:isWelcomeShown'] = 'true'
    localStorage['kvt/async-storage/@storage:onBoarding:version'] = '2'
  }
  const {tapped, answered, code} = await openToSearch(from, {button: '[data-testid="homeSearchField"]', prepare})
  return {
    'opening Kelmora to the first tap taken up (ms)': tapped,
    'opening Kelmora to the search field that it asks for (ms)': answered,
    'code that Kelmora’s first screen waits for (KiB)': code,
  }
}

export async function search(from) {
  const {browser, page, open} = await openApp(from)
  await open()
  await searchField(page).tap()
  await page.locator('input').fill('Bishan')
  const suggestion = page.getByText(/^D20/).first()
  await suggestion.waitFor()
  await page.waitForTimeout(1500)
  const results = await fromPressTo(page, suggestion, card)
  const picture = await page.waitForFunction(
    selector =>
      [...document.querySelectorAll(`${selector} img`)].some(image => image.naturalWidth > 300) && performance.now() - window.shownAt,
    card,
    {polling: 'raf'},
  )
  const firstPicture = await picture.jsonValue()
  await page.waitForTimeout(2500)
  const kept = {entry: await page.evaluate(() => history.state), storageState: await page.context().storageState()}
  const listing = await fromPressTo(page, page.locator(card).first(), headline)
  await browser.close()
  const anew = await openApp({...from, ...kept})
  const opened = await tapUntil(anew.page, card, headline, anew.open)
  await anew.browser.close()
  return {
    'search pressed to results on screen (ms)': results,
    'results to their first picture (ms)': firstPicture,
    'card tapped to listing shown (ms)': listing,
    'results opened anew to the first tap taken up (ms)': opened.tapped,
    'that tap to the home that it opens (ms)': opened.answered - opened.tapped,
  }
}

const pin = '[data-testid^="cluster"]'

/** A finger that drags the page along. Slow ones hold it still before they let go. */
async function drag(devtools, {from, by, isSlow = false}) {
  const steps = 9
  const began = Date.now() / 1000
  for (let i = 0; i <= steps + 1; i++) {
    const type = i === 0 ? 'touchStart' : i > steps ? 'touchEnd' : 'touchMove'
    const part = Math.min(i, steps - (isSlow ? 2 : 0)) / steps
    const touchPoints = type === 'touchEnd' ? [] : [{x: from.x + by.x * part, y: from.y + by.y * part}]
    await devtools.send('Input.dispatchTouchEvent', {type, timestamp: began + i * (isSlow ? 0.06 : 0.012), touchPoints})
  }
}

/** The longest time in which the page could not draw, since it is watched, and how long its middle was room without a row, or a row without a word. */
const watchFrames = page =>
  page.evaluate(() => {
    window.frames_ = []
    window.white_ = 0
    const isWhite = () => {
      const middle = document.elementFromPoint(innerWidth / 2, innerHeight / 2)
      return middle?.closest('[role="list"]') && !(middle.closest('[data-row]') ?? middle).textContent
    }
    const step = now => {
      if (isWhite()) window.white_ += now - (window.frames_.at(-1) ?? now)
      window.frames_.push(now)
      requestAnimationFrame(step)
    }
    requestAnimationFrame(step)
  })
const longestFrame = page => page.evaluate(() => Math.max(...window.frames_.slice(1).map((at, i) => at - window.frames_[i])))

/** Over the list of all homes, whose map button is next. */
async function openResults(from) {
  const opened = await openApp(from)
  const {page, open} = opened
  await open()
  await searchField(page).tap()
  await page.getByText(/^Anywhere in/).tap()
  await page.locator(card).first().waitFor()
  await page.waitForTimeout(2500)
  return {...opened, mapButton: page.getByRole('button', {name: 'Map view'})}
}

/** From the list to its homes on the map, and on to those beside them. */
export async function map(from) {
  const {browser, page, devtools, mapButton} = await openResults(from)
  const pins = await fromPressTo(page, mapButton, pin)
  await page.waitForTimeout(1000)
  await page.locator(pin).first().tap()
  await page.waitForTimeout(2000)
  await page.evaluate(selector => {
    const known = new Set([...document.querySelectorAll(selector)].map(element => element.dataset.testid))
    const isNew = element => !known.has(element.dataset.testid) && element.getBoundingClientRect().y > 0
    const look = () => {
      if (window.releasedAt && [...document.querySelectorAll(selector)].some(isNew)) window.movedAt = performance.now()
      else requestAnimationFrame(look)
    }
    addEventListener('touchend', () => (window.releasedAt = performance.now()), true)
    requestAnimationFrame(look)
  }, pin)
  // Westwards: in the south there is the sea.
  await drag(devtools, {from: {x: 30, y: 700}, by: {x: 340, y: 0}, isSlow: true})
  await page.waitForFunction(() => window.movedAt, null, {polling: 'raf', timeout: 20_000})
  const moved = await page.evaluate(() => window.movedAt - window.releasedAt)
  await browser.close()
  return {'map opened to its pins (ms)': pins, 'map moved to new pins (ms)': moved}
}

/** From the list of all homes to its filters, and from one that is chosen to the number of homes that it leaves. */
export async function filters(from) {
  const {browser, page} = await openResults(from)
  const opened = await fromPressTo(page, page.getByRole('button', {name: /^Filters/}), '[data-testid="beds-0"]')
  const button = '[data-testid="moreFilterApplyButtonText"]'
  const numbered = () => page.waitForFunction(selector => /\d/.test(document.querySelector(selector)?.textContent), button)
  await numbered()
  await page.waitForTimeout(1000)
  await page.evaluate(selector => {
    const before = document.querySelector(selector).textContent
    const look = () => {
      if (document.querySelector(selector).textContent !== before) window.countedAt = performance.now()
      else requestAnimationFrame(look)
    }
    addEventListener('pointerup', () => (window.chosenAt = performance.now()), {capture: true, once: true})
    requestAnimationFrame(look)
  }, button)
  await page.locator('[data-testid="beds-3"]').tap()
  await page.waitForFunction(() => window.countedAt, null, {polling: 'raf'})
  const counted = await page.evaluate(() => window.countedAt - window.chosenAt)
  await browser.close()
  return {'filters opened (ms)': opened, 'filter chosen to the new count (ms)': counted}
}

/** Dragged to and fro among the prices of 300 homes that no service has put together. */
export async function dragMap(from) {
  const {browser, page, devtools, mapButton} = await openResults(from)
  const homes = Array.from({length: 300}, (_, index) => {
    const place = {lat: 1.1 + (index % 20) * 0.025, lng: 103.6 + Math.floor(index / 20) * 0.03}
    return {ids: [25_000_001 + index], n: 1, ...place, bounds: {hash: index, NE: place, SW: place}}
  })
  await page.route('**/v1/map/cluster*', route => route.fulfill({json: {clusters: homes}}))
  await mapButton.tap()
  await page.waitForFunction(selector => document.querySelectorAll(selector).length > 250, pin)
  await page.waitForTimeout(2000)
  await watchFrames(page)
  for (const by of [-300, 300, -300, 300]) {
    await drag(devtools, {from: {x: 195, y: 500 - by / 2}, by: {x: by / 3, y: by}})
    await page.waitForTimeout(1000)
  }
  const longest = await longestFrame(page)
  await browser.close()
  return {'longest freeze while a map with 300 pins is dragged (ms)': longest}
}

/** Eight quick flicks through 300 results; the longest time in which the page could not draw. */
export async function fling(from) {
  const {browser, page, devtools} = await openResults(from)
  await watchFrames(page)
  for (let flick = 0; flick < 8; flick++) {
    await drag(devtools, {from: {x: 195, y: 680}, by: {x: 0, y: -400}})
    await page.waitForTimeout(1000)
  }
  const longest = await longestFrame(page)
  const white = await page.evaluate(() => window.white_)
  await browser.close()
  return {'longest freeze while 300 results are flung (ms)': longest, 'white rows meanwhile (ms)': white}
}
