import type {Page} from '@playwright/test'
import {REST} from '@/core/list/collapse'
import {enterKelmora} from './askForCode'
import {expectForEverybody} from './everybody'
import {expect, inReach, test} from './journey'

const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last().tap()
const choose = (page: Page, group: string, name: string) =>
  page.getByRole('radiogroup', {name: group}).getByRole('radio', {name, exact: true}).filter({visible: true}).last().tap()

const priceOf = (card: string) => Number(/RM\s([\d,]+)/.exec(card)![1].replaceAll(',', ''))

/** The cards that are drawn, from the top. The list uses its rows again, so they come in any order. */
const drawnCards = (page: Page) =>
  page
    .getByRole('link', {name: /^RM/})
    .filter({visible: true})
    .evaluateAll(links =>
      links
        .map(link => ({text: link.textContent, top: link.getBoundingClientRect().top}))
        .sort((one, other) => one.top - other.top)
        .map(({text}) => text),
    )

/** Waits until nothing has scrolled for longer than the bar above a list does. */
const liesStill = (page: Page) =>
  page.evaluate(
    after =>
      new Promise<void>(resolve => {
        let rest = 0
        const wait = () => {
          clearTimeout(rest)
          rest = window.setTimeout(resolve, after)
        }
        document.addEventListener('scroll', wait, true)
        wait()
      }),
    2 * REST.after * Math.max(1, Number(process.env.PACE ?? 1)),
  )

/** Reads to the end, and sees on the way that the cheapest come first. */
async function readAll(page: Page, count: number) {
  const cards = new Set<string>()
  await page.mouse.move(200, 500)
  await expect(async () => {
    const drawn = await drawnCards(page)
    const prices = drawn.map(priceOf)
    expect(prices).toEqual([...prices].sort((one, other) => one - other))
    for (const card of drawn) cards.add(card)
    await page.mouse.wheel(0, 500)
    expect(cards.size).toBe(count)
  }).toPass()
  return [...cards]
}

test('somebody looks for a flat in one of two places, reads all there are and keeps one', async ({open, sandbox, problems}) => {
  await sandbox.reset({homes: 5200})
  const page = await open('kvt')
  await press(page, 'Place, building or station')
  await page.getByRole('textbox', {name: 'Where would you like to buy?'}).fill('buk')
  await press(page, /^Bukit Bintang Area/)
  await press(page, /^Bukit Jalil Area/)
  await expectForEverybody(page)
  await press(page, 'Remove Bukit Bintang')
  await press(page, 'Search')
  const status = page.getByRole('status').filter({hasText: 'in Bukit Jalil', visible: true})
  await expect(status).toContainText('57 properties')
  await expectForEverybody(page)

  await press(page, 'All filters')
  await choose(page, 'Bedrooms', '3+')
  await choose(page, 'Furnishing', 'Fully furnished')
  await expectForEverybody(page)
  await press(page, 'Search')
  await expect(status).not.toContainText('57 properties')
  await press(page, /^Sort/)
  await page
    .getByRole('radio', {name: /lowest/i})
    .filter({visible: true})
    .first()
    .tap()
  await expect(page.getByRole('button', {name: /^Sort: .*lowest/i})).toBeVisible()
  await page.reload()
  const count = Number(/\d+/.exec(await status.innerText())![0])
  for (const card of await readAll(page, count)) expect(card).toMatch(/\d\ssqft.*Fully furnished/)
  // An address that the service doesn't know is no success to the browser.
  expect(problems).toEqual([])

  await press(page, 'Save')
  await expectForEverybody(page)
  await press(page, 'Log in')
  await enterKelmora(page, sandbox, 'ann@kelmora.example')
  await expect(page.getByRole('button', {name: 'Saved', exact: true}).filter({visible: true}).first()).toBeVisible()
})

test('a search that somebody narrows is one search, and begins again as they left it', async ({open, sandbox}) => {
  await sandbox.reset({homes: 5200})
  const page = await open('kvt')
  const status = page.getByRole('status').filter({hasText: 'in Bukit Jalil', visible: true})
  const count = async () => Number(/\d+/.exec(await status.innerText())![0])
  await press(page, 'Place, building or station')
  await page.getByRole('textbox', {name: 'Where would you like to buy?'}).fill('bukit jal')
  await press(page, /^Bukit Jalil Area/)
  await press(page, 'Search')
  const all = await count()
  await press(page, 'All filters')
  await choose(page, 'Bedrooms', '3+')
  await press(page, 'Search')
  await expect.poll(count).toBeLessThan(all)
  const narrowed = await count()
  await page.goBack()
  // What homes sold for there has a card, too.
  const recent = page.getByRole('link', {name: /^Bukit Jalil/}).filter({hasText: 'Buy', visible: true})
  await expect(recent).toHaveCount(1)
  await expect(recent).toContainText('3+ bedrooms')
  await recent.tap()
  await expect.poll(count).toBe(narrowed)
  await expect(page.getByRole('link', {name: /^RM/}).and(inReach(page)).first()).toBeVisible()
  for (const card of await drawnCards(page)) expect(card).not.toMatch(/Studio/)
})

test('a guest calls an agent from the homes near a train line, and finds three saved homes again', async ({open, sandbox, problems}) => {
  const page = await open('kvt')
  await press(page, 'Place, building or station')
  await press(page, 'Train lines')
  await press(page, /LRT Kelana Jaya/)
  await page.getByRole('checkbox', {name: /^Bangsar/}).tap()
  await page.getByRole('checkbox', {name: /^Universiti/}).tap()
  await expectForEverybody(page)
  await press(page, 'Search')
  await expect(page.getByRole('status').filter({hasText: /near Bangsar \(LRT\), Universiti \(LRT\)/, visible: true})).toBeVisible()

  const agent = page.getByRole('listitem').locator('[aria-haspopup=dialog]').first()
  await agent.scrollIntoViewIfNeeded()
  await agent.tap()
  await press(page, 'Call')
  await enterKelmora(page, sandbox, 'ann@kelmora.example')
  await expect(page.locator('dialog.handover')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect.poll(sandbox.enquiries).toHaveLength(1)

  const saved = page.getByRole('button', {name: 'Saved', pressed: true}).filter({visible: true})
  const homes: string[] = []
  for (let kept = 0; kept < 3; kept++) {
    const card = page
      .getByRole('listitem')
      .filter({has: page.getByRole('button', {name: 'Save', exact: true}), visible: true})
      .first()
    homes.push(/RM\s[\d,]+/.exec((await card.textContent())!)![0])
    await card.getByRole('button', {name: 'Save', exact: true}).tap()
    // The next one is the first that isn't.
    await expect(saved).toHaveCount(kept + 1)
  }
  await page.goBack()
  // So are the stars of the results called, until they have slid away.
  await expect(saved).toHaveCount(0)
  await press(page, 'Saved')
  await expect(saved).toHaveCount(3)
  for (const price of homes) await expect(page.getByRole('link', {name: price}).filter({visible: true}).first()).toBeVisible()
  await expectForEverybody(page)
  await saved.first().tap()
  await expect(saved).toHaveCount(2)
  await press(page, 'Undo')
  await expect(saved).toHaveCount(3)

  await page.getByRole('link', {name: homes[0]}).filter({visible: true}).first().tap()
  await expect(page.getByRole('heading', {name: 'Property details'})).toBeVisible()
  await saved.and(inReach(page)).tap()
  await expect(page.getByRole('button', {name: 'Save', pressed: false}).and(inReach(page))).toBeVisible()
  await page.goBack()
  await expect(saved).toHaveCount(2)
  // An address that the service doesn't know is refused, and browsers write that down.
  expect(problems.filter(problem => !problem.includes('status of 400'))).toEqual([])
})

test('the second press of a double tap falls on nothing that the first one brought up', async ({open}) => {
  test.skip(process.env.PACE === '0', 'Nothing tells a second press from a first one then.')
  const page = await open('kvt')
  const devtools = await page.context().newCDPSession(page)
  async function pressTwice(name: string) {
    const button = page.getByRole('button', {name, exact: true}).filter({visible: true}).last()
    await button.tap({trial: true})
    const {x, y, width, height} = (await button.boundingBox())!
    const finger = [{x: x + width / 2, y: y + height / 2}]
    const first = Date.now() / 1000
    // Both are on their way before the page has answered the first, 80 ms apart, however long a busy browser takes to hear of them.
    const touches = [finger, [], finger, []].map((touchPoints, index) =>
      devtools.send('Input.dispatchTouchEvent', {
        type: touchPoints.length ? 'touchStart' : 'touchEnd',
        touchPoints,
        timestamp: first + index * 0.04,
      }),
    )
    await Promise.all(touches)
  }
  const field = page.getByRole('textbox', {name: 'Where would you like to buy?'})
  // The filters that slide away have them, too.
  const bedrooms = page.getByRole('radiogroup', {name: 'Bedrooms'}).and(inReach(page))
  // The second time its code is there, and it opens between the two.
  await press(page, 'Place, building or station')
  await expect(field).toBeFocused()
  await page.goBack()
  await pressTwice('Place, building or station')
  await expect(field).toBeFocused()
  await field.fill('bangsar')
  await pressTwice('Search')
  await pressTwice('All filters')
  await expect(bedrooms).toBeVisible()
  await page.goBack()
  await pressTwice('All filters')
  await expect(bedrooms).toBeVisible()
})

test('near a station every card tells the walk, the filters come back whole, and an advertisement counts once somebody has it before them', async ({
  open,
  sandbox,
}) => {
  await sandbox.reset({homes: 5200})
  const page = await open('kvt')
  const events = async (kind: string) => {
    const told: {kind: string; name?: string}[] = await page.evaluate(async () => (await fetch('/sandbox/events')).json())
    return told.filter(event => event.kind === kind)
  }
  await press(page, 'Place, building or station')
  await press(page, 'Train lines')
  await press(page, /LRT Kelana Jaya/)
  await page.getByRole('checkbox', {name: /^Bangsar/}).tap()
  await press(page, 'Search')
  const cards = page.getByRole('link', {name: /^RM/}).filter({visible: true})
  await expect(cards.first()).toContainText(/\d+ min \(.* k?m\) walk to Bangsar/)

  // Far down on the page, it has been drawn already.
  await expect(page.getByText('Sponsored').first()).toBeAttached()
  await expect.poll(async () => (await events('analytics')).map(({name}) => name)).toContain('view_item_list')
  expect(await events('adSeen')).toEqual([])
  await page.getByText('Sponsored').first().scrollIntoViewIfNeeded()
  await expect.poll(async () => (await events('adSeen')).length).toBe(1)

  await page.mouse.move(200, 500)
  await page.mouse.wheel(0, 900)
  const filter = page.getByRole('button', {name: 'Price', exact: true}).filter({visible: true})
  // It goes below the search field, and comes back from there whole.
  const top = async () => (await filter.boundingBox())!.y
  await expect.poll(top).toBeLessThan(20)
  // Before that, going up a little is part of the way down.
  await liesStill(page)
  await page.mouse.wheel(0, -45)
  await expect.poll(top).toBeGreaterThan(68)
})
