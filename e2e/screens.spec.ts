import {readFileSync} from 'node:fs'
import type {Page} from '@playwright/test'
import {routesByKey} from '@/core/navigation/routes'
import {expectForEverybody} from './everybody'
import {asDeveloper, expect, inReach, test} from './journey'
import {kelmora, visitors, type Way, zorvani} from './waysToScreens'

interface Row {
  route: string
  hasCode: boolean
  stacks: string[]
  opensOn?: string
}

const apps = {
  zorvani: {rows: rowsOf('apps/zv/src/root/screens.ts'), ways: zorvani, visitor: 'sg'},
  kelmora: {rows: rowsOf('apps/kvt/src/root/screens.ts'), ways: kelmora, visitor: 'kvt'},
}
type App = (typeof apps)[keyof typeof apps]

const names = routesByKey<string>()
const tabs = ['ROOT_TAB_NAVIGATOR', 'App']
const outermost = ['TABS_WRAPPER_STACK', 'ROOT']

/** An app's table of screens as it is written: to import it would be to start the app. */
function rowsOf(file: string) {
  const [, ...rows] = readFileSync(file, 'utf8')
    .split('export const screens')[1]
    .split(/^ {2}(?=\w+: )/m)
  const entries = rows.map((row): [string, Row] => {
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
  const stack = stackOf(app, key)
  const screen = names[app.rows[key].route]
  const next = outermost.includes(stack) ? {name: screen, params} : {name: names[stack], params: {...params, screen, params}}
  await page.evaluate(next => {
    const {depth, pages} = history.state
    history.pushState({depth: depth + 1, pages: [pages[0], next]}, '')
    dispatchEvent(new PopStateEvent('popstate'))
  }, next)
}

async function go(page: Page, app: App, key: string) {
  const {from, press = [], with: params, leadsTo = app.rows[key].route}: Way = app.ways[key] ?? {}
  await (from ? go(page, app, from) : open(page, app, key, params))
  for (const name of press) {
    const [button, link, option] = (['button', 'link', 'option'] as const).map(role => page.getByRole(role, {name, exact: true}))
    const goal = button.or(link).or(option).and(inReach(page)).filter({visible: true}).first()
    // Some sections come once somebody is near them.
    await expect(async () => {
      await page.mouse.wheel(0, 400)
      await expect(goal).toBeAttached({timeout: 1000})
    }, `“${name}” leads to ${key}`).toPass({timeout: 30_000})
    await goal.click({timeout: 30_000})
  }
  const onTop = page.locator(`[data-route="${names[leadsTo]}"]:not([inert], [inert] *)`)
  if (!tabs.includes(stackOf(app, key))) await expect(onTop, `e2e/waysToScreens.ts has to say how somebody gets to ${key}`).toBeAttached()
}

/** Some pages have an answer of their own to the first "back". */
const leave = (page: Page) =>
  expect(async () => {
    await page.evaluate(() => history.state.depth && history.go(-history.state.depth))
    await page.waitForFunction(() => history.state.depth === 0, undefined, {timeout: 2000})
  }).toPass({timeout: 30_000})

/** Waits until all that the page asks for is there. */
function untilLoaded(page: Page) {
  let awaited = 0
  let changedAt = 0
  const count = (change: number) => () => {
    awaited += change
    changedAt = Date.now()
  }
  page.on('request', count(1))
  page.on('requestfinished', count(-1))
  page.on('requestfailed', count(-1))
  return async () => {
    // One answer leads to the next question.
    changedAt = Date.now()
    await expect.poll(() => awaited === 0 && Date.now() - changedAt > 100, {intervals: [20]}).toBe(true)
    await expect(page.getByRole('progressbar').filter({visible: true})).toHaveCount(0)
  }
}

/** How many one test opens, so that several share the work. */
const PART = 20

// Their pictures of each step would take as long as the steps.
test.use({trace: 'off'})

for (const [visitor, {product, email}] of Object.entries(visitors)) {
  const app = product === 'kvt' ? apps.kelmora : apps.zorvani
  const keys = screensOf(app).filter(key => (app.ways[key]?.visitor ?? app.visitor) === visitor)
  for (let first = 0; first < keys.length; first += PART) {
    const part = keys.slice(first, first + PART)
    test(`everybody can use each screen from ${part[0]} to ${part.at(-1)}`, async ({page, sandbox, open: start}) => {
      test.slow()
      const loaded = untilLoaded(page)
      await asDeveloper(page)
      await page.addInitScript(() => void (localStorage['kvt/async-storage/@storage:useDeviceSettings'] = 'true'))
      await start(product)
      await sandbox.reset({homes: 300, shortlist: ['verified'], hidden: ['house'], enquiries: 2})
      await page.getByRole('heading').first().waitFor()
      if (email) {
        await open(page, app, 'LOGIN_WITH_PASSWORD_SCREEN', {email})
        await page.getByLabel('Password', {exact: true}).fill('welcome-home')
        await page.keyboard.press('Enter')
        await page.waitForFunction(() => history.state.depth === 0)
      }
      for (const key of part) {
        await test.step(key, async () => {
          const {leadsTo, isFailure}: Way = app.ways[key] ?? {}
          await go(page, app, key)
          if (!leadsTo) {
            await expect.soft(page, 'the browser’s window names it').toHaveTitle(/ · /)
            await loaded()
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
