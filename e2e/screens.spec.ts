/*
 * Opens the screens of two apps one after the other in a browser and checks that everybody can use
 * them, then walks through one of the apps again to see which automation ids turn up. The tables
 * of screens are read as text and give the keys, while `waysToScreens` says who opens a key and
 * how. `go` brings a page there, through `open`, which writes into the browser's history, and
 * through presses; `leave` returns to the page at the bottom. That return has to come before the
 * next screen, because `open` remembers the page below only at depth 0.
 */
import {readFileSync} from 'node:fs'
import type {Locator, Page} from '@playwright/test'
import {routesByKey} from '@/core/navigation/routes'
import {SLIDE_MS} from '@/design-system/internal/useSlidingMarker'
import {automationIds, errands, isInCode, rarelyShown, withoutView} from './automationIds'
import {expectForEverybody} from './everybody'
import {answersTo, asDeveloper, expect, inReach, makeReady, test} from './journey'
import {kelmora, visitors, type Way, zorvani} from './waysToScreens'

interface Row {
  /**
   * The key whose name the page carries in `data-route`. It is the row's own key unless
   * `insteadOf` names another, so two rows may share one route.
   */
  route: string
  hasCode: boolean
  stacks: string[]
  /**
   * Set on the row of a stack: the key of the screen that it starts with. `stackOf` looks it up
   * backwards, from the screen to the stack.
   */
  opensOn?: string
}

const apps = {
  zorvani: {rows: rowsOf('apps/zv/src/root/screens.ts'), ways: zorvani, visitor: 'sg'},
  kelmora: {rows: rowsOf('apps/kvt/src/root/screens.ts'), ways: kelmora, visitor: 'kvt'},
}
type App = (typeof apps)[keyof typeof apps]

const names = routesByKey<string>()
/**
 * For screens right in one of these, `go` doesn't check that they have come out on top.
 */
const tabs = ['ROOT_TAB_NAVIGATOR', 'App']
/**
 * Screens in these are pushed under their own name; those in any other stack are pushed as the
 * stack, with the screen in its params.
 */
const outermost = ['TABS_WRAPPER_STACK', 'ROOT']

/** An app's table of screens as it is written: to import it would be to start the app. */
function rowsOf(file: string) {
  // A row begins at a line with exactly two spaces, a word and a colon. Deeper lines stay part of
  // their row, and what stands before the first row is dropped. Another indentation in those files
  // would leave no rows.
  const [, ...rows] = readFileSync(file, 'utf8')
    .split('export const screens')[1]
    .split(/^ {2}(?=\w+: )/m)
  const entries = rows.map((row): [string, Row] => {
    // Reads a list or a single name: `in: ['A', 'B']` gives A and B, `opensOn: 'A'` gives A alone,
    // and a missing property gives nothing. The dot stops at a line break, so a list has to stand
    // on one line.
    const routesAt = (name: string) => new RegExp(`\\b${name}: (\\[.*?]|'\\w+')`).exec(row)?.[1].match(/\w+/g) ?? []
    const key = row.split(':')[0]
    const [route = key] = routesAt('insteadOf')
    return [key, {route, hasCode: /load: |: shared/.test(row), opensOn: routesAt('opensOn')[0], stacks: routesAt('in')}]
  })
  return Object.fromEntries(entries)
}

/** Stacks are no screens: they open with one. */
function screensOf({rows}: App) {
  const stacks = Object.values(rows).flatMap(row => row.stacks)
  return Object.keys(rows).filter(key => rows[key].hasCode && !stacks.includes(key))
}

/** What a screen lies in: the stack that opens with it, or the first that its row names. */
function stackOf({rows}: App, key: string) {
  const opening = Object.keys(rows).find(stack => rows[stack].opensOn === key)
  return opening ?? rows[rows[key].route].stacks[0] ?? 'ROOT'
}

/** As if somebody had been on the screen, gone back and now pressed "forward". */
async function open(page: Page, app: App, key: string, params: object = {}) {
  // An inner stack gets the params twice, once as its own and once nested for the screen within
  // it.
  const stack = stackOf(app, key)
  const screen = names[app.rows[key].route]
  const next = outermost.includes(stack) ? {name: screen, params} : {name: names[stack], params: {...params, screen, params}}
  await page.evaluate(next => {
    const {depth, pages} = history.state
    // `leave` later asks this very element whether it is on top again, so it is kept before
    // anything covers it.
    if (depth === 0) Object.assign(globalThis, {pageBelow: document.querySelector('[data-route]')})
    // Only the bottom page and the new one are kept, whatever lay between them. Since `pushState`
    // fires no event by itself, the `popstate` below has to tell the app.
    history.pushState({depth: depth + 1, pages: [pages[0], next]}, '')
    dispatchEvent(new PopStateEvent('popstate'))
  }, next)
}

/** No wheel: it would zoom a map out until no pin is left. */
const readOn = () => {
  // Climbs from a point in the page to the nearest ancestor that scrolls and moves it by four
  // fifths of its height: 600 pixels high, it goes 480 and keeps 120 in sight, so nothing is
  // skipped. The function runs in the page and can't use anything else from here.
  let list = document.elementFromPoint(100, 400)
  while (list && !/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement
  list?.scrollBy(0, list.clientHeight * 0.8)
}

/** Some sections come once somebody is near them. */
const comeNear = (page: Page, goal: Locator, message: string) =>
  expect(async () => {
    // Scrolls only while the goal isn't there, then gives it a second to appear. With no pause
    // between the attempts, this goes on for up to 30 seconds.
    if (!(await goal.count())) await page.evaluate(readOn)
    await expect(goal).toBeAttached({timeout: 1000})
  }, message).toPass({timeout: 30_000, intervals: [0]})

async function go(page: Page, app: App, key: string) {
  const {from, press = [], with: params, leadsTo = app.rows[key].route}: Way = app.ways[key] ?? {}
  // With `from`, the other screen is reached first by its own way, as deep as the chain goes, and
  // the params of this key are not used. MEDIA_GALLERY_SCREEN thus opens LISTING_DETAILS_SCREEN,
  // presses through to MEDIA_LISTING_SCREEN and then presses the first photo.
  await (from ? go(page, app, from) : open(page, app, key, params))
  for (const name of press) {
    const [button, link, option] = (['button', 'link', 'option'] as const).map(role => page.getByRole(role, {name, exact: true}))
    const goal = button.or(link).or(option).and(inReach(page)).filter({visible: true}).first()
    await comeNear(page, goal, `“${name}” leads to ${key}`)
    await goal.click({timeout: 30_000})
  }
  // A page that is covered stays in the document but is inert, so being attached is not enough to
  // count as on top.
  const onTop = page.locator(`[data-route="${names[leadsTo]}"]:not([inert], [inert] *)`)
  if (!tabs.includes(stackOf(app, key))) await expect(onTop, `e2e/waysToScreens.ts has to say how somebody gets to ${key}`).toBeAttached()
}

/** Some pages have an answer of their own to the first "back". Until the page below is on top again, the next one would be taken for it. */
const leave = (page: Page) =>
  expect(async () => {
    // At depth 0 nothing may be called, since `history.go(0)` would reload the page. When a page
    // swallows the first "back", the wait below runs out after two seconds and the next attempt
    // goes back again from the depth that is left.
    await page.evaluate(() => history.state.depth && history.go(-history.state.depth))
    const isBack = () => {
      const {pageBelow} = globalThis as {pageBelow?: Element}
      return history.state.depth === 0 && !pageBelow?.closest('[inert]')
    }
    await page.waitForFunction(isBack, undefined, {timeout: 2000})
  }).toPass({timeout: 30_000})

async function signIn(page: Page, app: App, email: string) {
  await open(page, app, 'LOGIN_WITH_PASSWORD_SCREEN', {email})
  await page.getByLabel('Password', {exact: true}).fill('welcome-home')
  await page.keyboard.press('Enter')
  // The login was opened at depth 1, so depth 0 means that the app has closed it by itself.
  await page.waitForFunction(() => history.state.depth === 0)
}

/** How many one test opens, so that several share the work. */
const PART = 20

// Their pictures of each step would take as long as the steps.
test.use({trace: 'off'})

for (const [visitor, {product, email}] of Object.entries(visitors)) {
  const app = product === 'kvt' ? apps.kelmora : apps.zorvani
  // Each key falls to one visitor, that of its way or else that of the app, so no screen is opened
  // twice for different people. A visitor without keys gets no test.
  const keys = screensOf(app).filter(key => (app.ways[key]?.visitor ?? app.visitor) === visitor)
  // 45 keys would make three tests, of 20, 20 and 5.
  for (let first = 0; first < keys.length; first += PART) {
    const part = keys.slice(first, first + PART)
    test(`everybody can use each screen from ${part[0]} to ${part.at(-1)}`, async ({page, sandbox, answered: loaded, open: start}) => {
      test.slow()
      await asDeveloper(page)
      await page.addInitScript(() => void (localStorage['kvt/async-storage/@storage:useDeviceSettings'] = 'true'))
      await start(product)
      await sandbox.reset({homes: 300, shortlist: ['verified'], hidden: ['house'], enquiries: 2})
      await page.getByRole('heading').first().waitFor()
      if (email) await signIn(page, app, email)
      for (const key of part) {
        await test.step(key, async () => {
          const {leadsTo, isFailure}: Way = app.ways[key] ?? {}
          await go(page, app, key)
          // A screen that makes way for another has nothing of its own to look at; that the other
          // one came up was checked in `go`.
          if (!leadsTo) {
            // Soft, so that a missing title is reported and the remaining screens still get their
            // turn.
            await expect.soft(page, 'the browser’s window names it').toHaveTitle(/ · /)
            await loaded()
            await expect(page.getByRole('progressbar').filter({visible: true})).toHaveCount(0)
            // Kelmora is looked at in both colour schemes. For the others `null` means one pass
            // without any emulation.
            for (const colorScheme of product === 'kvt' ? (['dark', 'light'] as const) : [null]) {
              await page.emulateMedia({colorScheme})
              await expectForEverybody(page)
            }
            const headings = (await page.getByRole('heading').filter({visible: true}).allTextContents()).join()
            expect.soft(headings, 'it has a heading').not.toBe('')
            if (!isFailure) expect.soft(headings, `e2e/waysToScreens.ts has to say what ${key} needs`).not.toContain('went wrong')
          }
          await leave(page)
        })
      }
    })
  }
}

/** Keeps the automation ids of all that shows, however briefly. */
const keepIds = () => {
  const met = new Set<string>()
  const meet = (node: Node) => {
    // Text nodes are added too, and have neither a dataset nor descendants.
    if (!(node instanceof Element)) return
    // An added subtree is reported by its root alone, so the ids within it have to be searched
    // for.
    for (const {dataset} of [node, ...node.querySelectorAll('[data-testid]')] as HTMLElement[]) if (dataset.testid) met.add(dataset.testid)
  }
  Object.assign(globalThis, {metIds: met})
  // It runs as an init script, before the app draws anything, and watches the document itself. Ids
  // that are changed on an element already there arrive as attribute changes.
  new MutationObserver(changes =>
    changes.forEach(({type, target, addedNodes}) => (type === 'attributes' ? meet(target) : addedNodes.forEach(meet))),
  ).observe(document, {subtree: true, childList: true, attributeFilter: ['data-testid']})
}

/** Goes down all that scrolls for what comes only when somebody is near it. */
const readThrough = async () => {
  for (const list of document.querySelectorAll('div:not([inert], [inert] *)')) {
    if (!list.checkVisibility()) continue
    // Passes over what has at most 40 pixels left to scroll, what is lower than 200 pixels and
    // what only clips its content.
    if (list.scrollHeight <= list.clientHeight + 40 || list.clientHeight < 200 || getComputedStyle(list).overflowY === 'hidden') continue
    // The pixel of tolerance is for scroll positions that are fractions.
    const isAtEnd = () => list.scrollTop + list.clientHeight >= list.scrollHeight - 1
    // The limit ends lists that never stop growing: at a height of 600 pixels, 25 steps of 480
    // come to 12,000.
    for (let page = 0; page < 25; page++) {
      // A busy page may still have more to draw.
      if (isAtEnd()) await new Promise(resolve => requestIdleCallback(resolve, {timeout: 2000}))
      if (isAtEnd()) break
      list.scrollTop += list.clientHeight * 0.8
      await new Promise(resolve => setTimeout(resolve, 60))
    }
  }
}

const openFolds = async () => {
  const folds = [...document.querySelectorAll<HTMLElement>('[aria-expanded=false]:not([inert], [inert] *)')]
  // The folds are gathered before the first click, so those that only appear within an opened one
  // stay shut.
  for (const fold of folds.filter(element => element.checkVisibility()).slice(0, 30)) {
    fold.click()
    await new Promise(resolve => setTimeout(resolve, 30))
  }
}

interface Visit {
  name: string
  look: (page: Page, loaded: () => Promise<void>) => Promise<void>
}

/** All that can show automation ids to a visitor: screens, homes that have something special, and what a press brings. */
function visitsOf(visitor: string, homes: Record<string, number>): Visit[] {
  const app = apps.zorvani
  const keys = screensOf(app).filter(key => (app.ways[key]?.visitor ?? app.visitor) === visitor)
  return [
    ...keys.map(key => ({name: key, look: (page: Page) => go(page, app, key)})),
    ...Object.entries(homes).map(([name, id]) => ({
      name,
      look: (page: Page) => open(page, app, 'LISTING_DETAILS_SCREEN', {listing: {id}}),
    })),
    ...errands
      .filter(errand => errand.visitor === visitor)
      .map(({screen, params, steps}) => ({
        name: [screen, ...steps].join(' '),
        look: async (page: Page, loaded: () => Promise<void>) => {
          // An errand with params opens its screen directly; without them it takes the way that
          // the table gives.
          await (params ? open(page, app, screen, params) : go(page, app, screen))
          for (const step of steps) {
            await loaded()
            await take(page, step)
          }
          // A pressed tab shows what is its own once its line has slid there, which a busy page hears late.
          const slide = SLIDE_MS * Math.max(1, Number(process.env.PACE ?? 1))
          // A PACE of 4 waits four times as long, and one below 1 doesn't shorten the wait.
          if (steps.length > 0) await page.evaluate(time => new Promise(resolve => setTimeout(resolve, time)), slide)
        },
      })),
  ]
}

test('the UI suite of others finds every view that the tables of automation ids name', async ({browser, sandbox}) => {
  test.setTimeout(1_200_000)
  await sandbox.reset({homes: 300, shortlist: ['verified'], hidden: ['house'], enquiries: 2, webSearch: true})
  const homes = {sg: await sandbox.homes('sg'), my: await sandbox.homes('my'), th: await sandbox.homes('th')}
  const met = new Set<string>()
  const parts = Object.entries(visitors).flatMap(([visitor, {product, email}]) => {
    // Special homes are opened only by visitors who aren't signed in, so that accounts of the same
    // market don't repeat them.
    const visits = product === 'kvt' ? [] : visitsOf(visitor, email ? {} : homes[product])
    // 90 visits would become parts of 40, 40 and 10. Each part gets a browser context of its own
    // below, and all of them run at once on the one sandbox that was reset above.
    return Array.from({length: Math.ceil(visits.length / 40)}, (_, part) => ({
      product,
      email,
      visits: visits.slice(part * 40, (part + 1) * 40),
    }))
  })
  await Promise.all(
    parts.map(async ({product, email, visits}) => {
      const context = await browser.newContext()
      await makeReady(context)
      const page = await context.newPage()
      const loaded = answersTo(page)
      await asDeveloper(page, {IS_AUTOMATION_UTILS_ENABLED: 'true'})
      await page.addInitScript(keepIds)
      await page.goto(sandbox.address(product))
      await page.getByRole('heading').first().waitFor()
      if (email) await signIn(page, apps.zorvani, email)
      for (const {name, look} of visits) {
        await test.step(name, async () => {
          await look(page, loaded)
          await loaded()
          // Reading to the end comes first, so that folds far down have been drawn before the
          // visible ones are opened.
          for (const read of [readThrough, openFolds]) {
            await page.evaluate(read)
            await loaded()
          }
          // Collected after each visit, because the set in the page begins anew whenever a
          // document is loaded.
          for (const id of await page.evaluate(() => [...(globalThis as unknown as {metIds: Set<string>}).metIds])) met.add(id)
          await leave(page)
        })
      }
    }),
  )
  // Views of a list add their index, those of a group its name.
  const isMet = (id: string) => [...met].some(one => new RegExp(`(^|[-_])${id}($|[-_\\d])`).test(one))
  const missed = [...automationIds].filter(([, id]) => !isMet(id)).map(([name]) => name)
  const excused = [...withoutView, ...rarelyShown]
  // The lists of excuses are checked as well: a name in `withoutView` that does turn up has to
  // leave it, and one in `rarelyShown` has to exist in the code still. Whether a rare one was met
  // makes no difference.
  expect({
    lost: missed.filter(name => !excused.includes(name)),
    backAgain: withoutView.filter(name => !missed.includes(name)),
    goneFromCode: rarelyShown.filter(name => !isInCode(name)),
  }).toEqual({lost: [], backAgain: [], goneFromCode: []})
})

/** A press on the view of that id, or a text for its field. */
async function take(page: Page, step: string) {
  // `id=text` fills a field and `id` alone presses. The text can't hold another equals sign, as
  // whatever follows it would be lost.
  const [id, text] = step.split('=')
  // Takes the id itself or one with a suffix after a hyphen: `row` finds `row-0` but not `rows`.
  const view = page.locator(`[data-testid="${id}"], [data-testid^="${id}-"]`).and(inReach(page)).filter({visible: true}).first()
  await comeNear(page, view, `somebody finds ${id}`)
  if (text === undefined) await view.click()
  else await view.fill(text)
}
