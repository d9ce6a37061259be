/*
 * Measures how much code the web app loads before its first screen, and in what order the files
 * travel. codeBefore plants an observer in the page, runs the given navigation and returns the
 * sizes recorded when an element shows; the two tests with size limits build on it. The others
 * hold one file back with a route until a second request or response is seen. If the app asks for
 * the second only after running the first, neither moves and the test times out.
 */
import type {Page} from '@playwright/test'
import {expect, test} from './journey'

/** KiB of each file of code that runs by the time an element shows. Others may travel ahead. */
async function codeBefore(page: Page, selector: string, arrive: () => Promise<unknown>): Promise<number[]> {
  // The page looks by itself: who asks it from a busy machine may come too late.
  await page.addInitScript(shown => {
    // Mutations are watched from the document's start, so the sizes are taken in the first
    // callback that finds the element visible.
    new MutationObserver((_, drawing) => {
      if (!document.querySelector(shown)?.checkVisibility()) return
      // Without this, later mutations would overwrite the list with files loaded after that
      // moment.
      drawing.disconnect()
      // The bundler's own list tells which of those that travelled ahead have run.
      const {__expo_chunk_completion__: run} = globalThis as unknown as {__expo_chunk_completion__: Set<string>}
      // A preloaded file has another initiatorType than script, so it counts only if its address
      // is in the set of those that ran.
      const sizes = (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
        .filter(({initiatorType, name}) => initiatorType === 'script' || run.has(name))
        .map(file => file.encodedBodySize / 1024)
      // The selector is the key. Init scripts stay for later loads of the page, so a second call
      // with another selector needs its own entry.
      Object.assign(globalThis, {[shown]: sizes})
    }).observe(document, {subtree: true, childList: true, attributes: true})
  }, selector)
  await arrive()
  // An empty array is truthy too, so this ends as soon as anything is stored.
  const sizes = await page.waitForFunction(shown => (globalThis as unknown as Record<string, number[]>)[shown], selector)
  return sizes.jsonValue()
}

test('the first lines ask for what the start waits for', async ({open, page}) => {
  const asked: string[] = []
  page.on('request', request => asked.push(/ZorvaniApp|remote-config/.exec(request.url())?.[0] ?? ''))
  await open('sg')
  await expect(page.getByRole('heading').first()).toBeVisible()
  // A Set keeps the order of first appearance: '', ZorvaniApp, remote-config, ZorvaniApp becomes
  // the expected pair, while remote-config asked first would fail.
  expect([...new Set(asked.filter(Boolean))]).toEqual(['ZorvaniApp', 'remote-config'])
  await expect(page.locator('link[rel=stylesheet]'), 'The page would wait for it.').toHaveCount(0)
})

test('files that a start needs one after another travel without a break', async ({open, page}) => {
  const holdUntilAskedFor = async (file: RegExp, next: RegExp) => {
    // Waiting starts before the page opens, so an early request is not missed.
    const asked = page.waitForRequest(next)
    await page.route(file, async route => {
      await asked
      await route.continue()
    })
  }
  // The lookahead lets names that go on with "first" pass unheld.
  await holdUntilAskedFor(/\/index-(?!first)/, /ZorvaniApp/)
  await holdUntilAskedFor(/ZorvaniApp-(?!first)/, /SearchOptionsScreen/)
  await open('sg')
  await expect(page.getByRole('heading').first()).toBeVisible()
})

test.describe('in Thai', () => {
  test.use({locale: 'th-TH'})

  test('the first texts travel beside the code that shows them', async ({open, page}) => {
    const texts = page.waitForResponse(async file => file.url().endsWith('.js') && (await file.text()).includes('tab_bar_home:'))
    await page.route(/ZorvaniApp/, async route => {
      await texts
      await route.continue()
    })
    await open('th')
    await expect(page.getByRole('heading').first()).toHaveText(/[ก-๙]/)
  })
})

test('Kelmora begins with as little', async ({open, page}) => {
  const first = await codeBefore(page, '[role=heading]', () => open('kvt'))
  // Without a starting value reduce throws on an empty list, so a page with no counted code fails
  // as well.
  expect(first.reduce((sum, size) => sum + size)).toBeLessThan(254)
})

test('code comes when it is needed, in few files', async ({open, page}) => {
  const first = await codeBefore(page, '[role=heading]', () => open('sg'))
  expect(first.reduce((sum, size) => sum + size)).toBeLessThan(266)

  await page.getByRole('button', {name: /^Search by/}).tap()
  await page.getByText(/^Anywhere in/).tap()
  const home = '[role=listitem]'
  await expect(page.locator(home).first()).toBeVisible()
  // Here the number of files counts, not their size: 39 pass, 40 fail.
  expect((await codeBefore(page, home, () => page.reload())).length).toBeLessThan(40)
})

test('a search that is opened again is sent while its screen still travels, and a home’s page comes before the pictures', async ({
  open,
}) => {
  const page = await open('sg')
  await page.getByRole('button', {name: /^Search by/}).tap()
  await page.getByText(/^Anywhere in/).tap()
  const home = page.getByRole('listitem').first()
  await expect(home).toBeVisible()

  // Set up after the first search was shown, so the request sent by the reload is what releases
  // the screen's code.
  const sent = page.waitForRequest('**/v5/search')
  await page.route(/SearchResultScreen/, async route => {
    await sent
    await route.continue()
  })
  await page.reload({waitUntil: 'commit'})
  await expect(home).toBeVisible()
  const asked = () =>
    page.evaluate(() =>
      performance.getEntriesByType('resource').flatMap(({name}) => /\/en-(?=\w+\.js)|\/pictures\/(?=\d+\/)/.exec(name)?.[0] ?? []),
    )
  // Entries come in order of their start. Only once a picture is listed does the first place tell
  // which of the two was asked for earlier.
  await expect.poll(asked).toContain('/pictures/')
  expect((await asked())[0]).toBe('/en-')
})
