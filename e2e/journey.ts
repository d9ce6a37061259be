import {spawn} from 'node:child_process'
import {once} from 'node:events'
import {type BrowserContext, expect, type Locator, test as base, type Page, type Request} from '@playwright/test'

export type Product = 'sg' | 'my' | 'th' | 'kvt'

export interface Sandbox {
  /** Where it answers whoever asks. */
  origin: string
  /** Where a product answers. */
  address(product: Product): string
  /** The homes that have something special, by what that is. */
  homes(product: Product): Promise<Record<string, number>>
  /** Whom people got in touch with. */
  enquiries(): Promise<object[]>
  /** The homes that people keep, as the service has them. */
  shortlist(): Promise<{listingId: number}[]>
  /** A known state of the sandbox, with named ingredients. */
  reset(ingredients?: object): Promise<void>
  switch(switches: object): Promise<void>
  /** Remote configuration, where it differs from the usual one. */
  configure(values: object): Promise<void>
  /** What people would have received, newest last. */
  messages(): Promise<{to: string; text: string}[]>
  /** The next one for them, once it is there. */
  newMessage(): Promise<{to: string; text: string}>
}

declare global {
  /** How many pieces of work the page has put off until it is idle. */
  var __PUT_OFF__: number | undefined
  /** Whether something slides or fades that somebody sees. */
  var __MOVES__: () => boolean
}

interface Fixtures {
  /** Messages that a person with the console open would have seen. */
  problems: string[]
  /** Waits until the services have answered all that the page asks for: before they are switched, before it is left, before nothing has come. */
  answered(): Promise<void>
  open(product: Product, path?: string): Promise<Page>
  /** How many times as long as usual the app waits for an answer before it goes on without. */
  patience: number
}

/** What pages beside and below the one in sight hold may be there first, and is out of reach. Joined by `and`: within it is everything. */
export const inReach = (page: Page) => page.locator(':not([inert], [inert] *)')

/** Waits, whenever it is called, until the page has all that it asks for. */
export function answersTo(page: Page) {
  const awaited = new Set<Request>()
  let changes = 0
  page.on('request', request => {
    // What a page has asked for ends with it, not always with a word.
    if (request.isNavigationRequest() && request.frame() === page.mainFrame()) awaited.clear()
    awaited.add(request)
    changes++
  })
  const end = (request: Request) => {
    if (awaited.delete(request)) changes++
  }
  page.on('requestfinished', end).on('requestfailed', end)
  return async () => {
    const isQuiet = async () => {
      const before = changes
      // One answer leads to the next question, once a busy page comes to it.
      await page.waitForTimeout(100)
      const putOff = await page.evaluate(() => new Promise(resolve => setTimeout(() => resolve(globalThis.__PUT_OFF__ ?? 0))))
      return putOff === 0 && awaited.size === 0 && changes === before
    }
    // Patience is counted in looks, not in seconds: a page that is busy for long doesn't use it up.
    for (let looks = 0; !(await isQuiet()); looks++)
      if (looks === 600)
        throw new Error(`There is no end to ${[...awaited].map(request => request.url()).join(', ') || 'what the page does'}`)
  }
}

/** Enough for a busy machine. */
const PATIENCE = 20

/** No journey may pass or fail by its speed: `PACE=3` makes slides, fades and guards last three times as long, `PACE=0` none at all. */
export async function makeReady(context: BrowserContext, patience = PATIENCE) {
  await context.addInitScript(times => void Object.assign(globalThis, times), {
    __PACE__: Number(process.env.PACE ?? 1),
    __PATIENCE__: patience,
  })
  await context.addInitScript(countPutOff)
  await context.addInitScript(tellMoves)
  context.once('page', pressAtRest)
}

/** What the app does once it has a moment, a busy machine does late, and it may ask for something then. */
function countPutOff() {
  const whenIdle = globalThis.requestIdleCallback
  globalThis.__PUT_OFF__ = 0
  globalThis.requestIdleCallback = (work, options) => {
    // The app’s own has a time-out. A library’s may wait for good on a slow machine.
    if (!options?.timeout) return whenIdle(work)
    globalThis.__PUT_OFF__!++
    return whenIdle(deadline => {
      globalThis.__PUT_OFF__!--
      work(deadline)
    }, options)
  }
}

/** Spinners and films go on for longer, and what is out of sight may never end. */
function tellMoves() {
  globalThis.__MOVES__ = () =>
    document.getAnimations().some(({effect, playState}) => {
      const {target} = effect as KeyframeEffect
      const isShort = Number(effect!.getComputedTiming().endTime) < 2000
      return playState === 'running' && isShort && target?.checkVisibility({contentVisibilityAuto: true, visibilityProperty: true})
    })
}

let tap: Locator['tap'] | undefined

/** People press what rests: a page or sheet that still slides takes its buttons from under the finger. */
function pressAtRest(page: Page) {
  if (tap) return
  const locators = Object.getPrototypeOf(page.locator('html')) as Locator
  tap = locators.tap
  locators.tap = async function (this: Locator, options) {
    await this.waitFor({timeout: options?.timeout})
    await this.page().evaluate(async () => {
      const end = Date.now() + 5000
      do await new Promise(requestAnimationFrame)
      while (globalThis.__MOVES__() && Date.now() < end)
    })
    await tap!.call(this, options)
  }
}

/** Every worker has a sandbox of its own, so that journeys run side by side. */
export const test = base.extend<Fixtures, {sandbox: Sandbox}>({
  sandbox: [
    async ({}, use) => {
      // `LATE=800` has each answer take up to so many milliseconds longer.
      const options = `--dist dist --port 0 --memory --pixels 1 --late ${process.env.LATE ?? 0}`.split(' ')
      const server = spawn(process.execPath, ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON', 'sandbox/main.ts', ...options], {
        stdio: ['ignore', 'pipe', 'inherit'],
      })
      const [line] = await once(server.stdout, 'data')
      const port = /:(\d+)/.exec(String(line))![1]
      const post = async (path: string, body: object) => {
        const answer = await fetch(`http://127.0.0.1:${port}${path}`, {
          method: 'POST',
          headers: {'content-type': 'application/json'},
          body: JSON.stringify(body),
        })
        if (!answer.ok) throw new Error(`${path}: ${answer.status} ${await answer.text()}`)
      }
      const get = async (path: string) => (await fetch(`http://127.0.0.1:${port}${path}`)).json()
      let read = 0
      await use({
        origin: `http://127.0.0.1:${port}`,
        address: product => `http://${product}.localhost:${port}`,
        homes: async product => (await get('/sandbox/homes'))[product === 'kvt' ? 'my' : product],
        enquiries: async () => (await get('/sandbox/enquiries')).enquiries,
        shortlist: () => get('/sandbox/shortlist'),
        reset: (ingredients = {}) => {
          read = 0
          return post('/sandbox/reset', ingredients)
        },
        switch: switches => post('/sandbox/switches', switches),
        configure: values => post('/sandbox/configuration', values),
        messages: () => get('/sandbox/messages'),
        async newMessage() {
          await expect.poll(async () => (await get('/sandbox/messages')).length).toBeGreaterThan(read)
          const messages = await get('/sandbox/messages')
          read = messages.length
          return messages.at(-1)
        },
      })
      server.kill()
    },
    {scope: 'worker'},
  ],
  patience: [PATIENCE, {option: true}],
  context: async ({context, patience, sandbox}, use) => {
    // The last journey may have left switches on.
    await sandbox.reset()
    await makeReady(context, patience)
    await use(context)
  },
  problems: async ({page}, use) => {
    const problems: string[] = []
    page.on('console', message => message.type() === 'error' && problems.push(message.text()))
    page.on('pageerror', error => problems.push(String(error)))
    await use(problems)
  },
  answered: async ({page}, use) => use(answersTo(page)),
  open: async ({page, sandbox, problems: _listening}, use) => {
    await use(async (product, path = '/') => {
      if (product === 'kvt') await page.addInitScript(knowKelmora)
      await page.goto(sandbox.address(product) + path, {waitUntil: 'commit'})
      return page
    })
  },
})

/** Before they send it: a form that has just come up, with all that it needs, takes no press. */
export async function readForm(page: Page) {
  // A busy browser may have it before there is anything to see.
  await page.evaluate(() => new Promise(requestAnimationFrame))
  await page.waitForTimeout(800 * Number(process.env.PACE ?? 1))
}

/** Somebody who has been here before. */
export function knowKelmora() {
  // Pages of the site in it have no storage.
  if (self !== top) return
  localStorage['kvt/async-storage/@storage:isWelcomeShown'] = 'true'
  localStorage['kvt/async-storage/@storage:onBoarding:version'] = '2'
}

/** Makes it a build for developers, which has a page that opens everything. */
export const asDeveloper = (page: Page, settings = {}) =>
  page.addInitScript(added => {
    let build: object
    const keep = (served: object) => void (build = {...served, FLAVOR: 'internal', ...added})
    Object.defineProperty(globalThis, '__BUILD__', {get: () => build, set: keep})
  }, settings)

export {expect}
