/*
 * Searches for homes from the start page of three markets and checks what comes of it: the way
 * into a home and back, what strangers type first, a connection that is lost, magnified text and
 * what screen readers are handed. Where a test resets the sandbox, it does so after `open` and
 * before the first search, so that the results come from the number of homes it has asked for.
 */
import type {Locator} from '@playwright/test'
import {expect, inReach, test} from './journey'

/**
 * The prices are anchored at both ends, so only a text that is nothing but a price counts: `S$
 * 1,250,000` does, the same with a unit behind it doesn't. Baht are written without a space.
 */
const journeys = [
  {market: 'sg', typed: 'bedok', place: 'D16 Bedok / Upper East Coast', price: /^S\$\s[\d,]+$/},
  {market: 'my', typed: 'kuala', place: 'Kuala Lumpur', price: /^RM\s[\d,]+$/},
  {market: 'th', typed: 'bang', place: 'Bangkok', price: /^฿[\d,]+$/},
] as const

for (const {market, typed, place, price} of journeys) {
  test(`${market}: from a place to its homes, into one and back to the same spot`, async ({open, sandbox, problems}) => {
    const page = await open(market)
    await sandbox.reset({homes: 300})
    await page.getByRole('button', {name: /^Search by/}).tap()
    // `keyboard.type` goes to whatever has the focus, so typing any earlier would lose letters.
    await expect(page.getByRole('combobox')).toBeFocused()
    await page.keyboard.type(typed)
    await page.getByText(place, {exact: true}).and(inReach(page)).first().tap()

    await expect(page.getByText(/^[\d,]+ residential properties for sale$/)).toBeVisible()
    await page.getByRole('button', {name: place, exact: true}).tap()
    const field = page.getByRole('combobox')
    await expect(field).toHaveValue(place)
    // The field still holds the place at this point. That its value becomes just the new word
    // shows that typing replaces the old text and isn't added to it.
    await page.keyboard.type('another')
    await expect(field).toHaveValue('another')
    await page.goBack()
    await expect(field).toHaveCount(0)

    const home = page.getByRole('listitem').nth(4)
    await home.scrollIntoViewIfNeeded()
    const cost = home.getByText(price).first()
    await cost.scrollIntoViewIfNeeded()
    // Price and position are noted before the home is opened: the one to recognise its page, the
    // other to compare after the way back.
    const amount = await cost.innerText()
    const spot = await cost.boundingBox()

    // Two quick clicks must open the home only once. Had they opened two pages, the single
    // `goBack` below would end on the first of them and not on the list.
    await cost.dblclick()
    await expect(cost).toBeHidden()
    // The same amount may still stand in the list underneath, which comes earlier in the document,
    // hence the last match.
    await expect(page.getByText(amount, {exact: true}).last()).toBeVisible()
    await page.goBack()
    await expect(cost).toBeInViewport()
    // Polled because the page may still be moving. In the end the box has to be the same to the
    // pixel, so the list may neither have scrolled nor changed its layout.
    await expect.poll(() => cost.boundingBox()).toEqual(spot)
    await page.goBack()
    await expect(page.getByRole('heading', {name: 'Find a place'})).toBeVisible()
    expect(problems).toEqual([])
  })
}

const firstSearches = {
  sg: ['tampines', '3-room flat', 'condo near mrt'],
  my: ['mont kiara', 'kl condo', 'terrace house'],
  th: ['thonglor', 'คอนโดใกล้รถไฟฟ้า', 'phuket villa'],
} as const

for (const [market, searches] of Object.entries(firstSearches)) {
  test(`${market}: what a stranger types first finds homes`, async ({open, sandbox}) => {
    const page = await open(market as keyof typeof firstSearches)
    await sandbox.reset({homes: 5200})
    const results = page.getByText(/^[\d,]+ residential properties for sale$/)
    for (const typed of searches) {
      await page.getByRole('button', {name: /^Search by/}).tap()
      await expect(page.getByRole('combobox')).toBeFocused()
      await page.keyboard.type(typed)
      // Enter is pressed without choosing a suggestion, so the words have to lead to results just
      // as they were typed.
      await page.keyboard.press('Enter')
      await expect(results).toBeVisible()
      await page.goBack()
      // During the slide the old page is still in the document, and its field or its results could
      // be taken for those of the next search.
      await expect(page.getByRole('combobox').or(results), 'both have slid away').toHaveCount(0)
    }
  })
}

test('results go on where the connection was lost', async ({open, sandbox}) => {
  const page = await open('sg')
  await sandbox.reset({homes: 300})
  await page.getByRole('button', {name: /^Search by/}).tap()
  await page.getByText(/^Anywhere in/).tap()
  await expect(page.getByText(/^[\d,]+ residential properties for sale$/)).toBeVisible()
  // A locator is looked up afresh at each use, so this is whatever item is last at that moment,
  // also after the list has grown.
  const last = page.getByRole('listitem').last()
  const scrollOn = async () => {
    // The wheel turns what lies under the mouse, which therefore has to be over the list first.
    await last.hover()
    await page.mouse.wheel(0, 4000)
  }

  await page.context().setOffline(true)
  const trouble = page.getByText('No internet connection')
  // How far the loaded results reach isn't known, so it scrolls again and again until the message
  // comes into view.
  await expect(async () => {
    await scrollOn()
    await expect(trouble).toBeInViewport({timeout: 200})
  }).toPass()
  const before = await last.innerText()
  await page.context().setOffline(false)
  // Nothing is pressed here: the message has to go by itself once the connection is back.
  await expect(trouble).toBeHidden()
  await scrollOn()
  // Another text in the last item means that further homes have been added below the one noted
  // while offline.
  await expect(last).not.toHaveText(before)
})

test('a page that is magnified twice cuts no price, and has its buttons in reach', async ({open, sandbox}) => {
  const page = await open('sg')
  // Magnifying twice halves the window in CSS pixels: 390 by 844 becomes 195 by 422.
  await page.setViewportSize({width: 195, height: 422})
  await sandbox.reset({homes: 300})
  await page.getByRole('button', {name: /^Search by/}).tap()
  await expect(page.getByRole('combobox')).toBeFocused()
  await page.keyboard.press('Enter')
  await page.getByText('Verified', {exact: true}).first().scrollIntoViewIfNeeded()
  const homes = page.getByRole('link', {name: /^S\$/})
  await expect(homes.first()).toBeVisible()
  // A text is cut where its content is wider than its box. `evaluateAll` doesn't wait and would
  // find nothing wrong with an empty list, so the first home has to be visible before.
  const cut = await homes
    .locator('div')
    .evaluateAll(texts => texts.filter(text => text.scrollWidth > text.clientWidth).map(text => text.textContent))
  expect(cut).toEqual([])

  await page.goto(`${sandbox.address('sg')}/#/loans`)
  // A ratio of 1 asks for the whole button, where by default a sliver in view would do.
  await expect(page.getByRole('button', {name: 'Ask an expert'})).toBeInViewport({ratio: 1})
})

test('where a browser magnifies texts alone, bars and cards tell theirs whole', async ({open, sandbox}) => {
  const page = await open('sg')
  await sandbox.reset({homes: 300})
  const tabs = page.getByRole('navigation')
  const activities = tabs.getByRole('button', {name: 'My activities'})
  await expect(activities).toBeVisible()
  await page.addStyleTag({content: '* {text-size-adjust: 170% !important}'})
  // Gives back the texts that don't fit, so that a failure names them. Waiting for the first one
  // keeps an empty match from passing, and the extra pixel in height allows for rounding.
  const cutIn = async (texts: Locator) => {
    await expect(texts.first()).toBeVisible()
    // Those of several lines are cut below the last.
    return texts.evaluateAll(all =>
      all
        .filter(text => text.scrollWidth > text.clientWidth || text.scrollHeight > text.clientHeight + 1)
        .map(({textContent}) => textContent),
    )
  }
  await activities.tap()
  await expect(page.getByRole('heading', {name: 'My activities'})).toBeVisible()
  expect(await cutIn(tabs.locator('[dir=auto]'))).toEqual([])

  await tabs.getByRole('button', {name: 'Home'}).tap()
  await page.getByRole('button', {name: /^Search by/}).tap()
  await expect(page.getByRole('combobox')).toBeFocused()
  await page.keyboard.type('clementi mrt')
  await page.getByRole('option', {name: /^Clementi MRT/}).tap()
  const card = page.getByRole('listitem').first()
  await expect(card.getByText(/walk to Clementi$/)).toBeVisible()
  expect(await cutIn(page.getByRole('heading', {name: 'Search results'}))).toEqual([])
  // The name of an agent gives way to their rating.
  expect(await cutIn(card.locator('[dir=auto]:not([role=button] *)'))).toEqual([])

  await page.getByRole('button', {name: /^Filters/}).tap()
  expect(await cutIn(page.getByText('Distance to an MRT station'))).toEqual([])
})

test('screen readers find every home of a list, also those far below', async ({open}) => {
  const page = await open('sg')
  await page.getByRole('button', {name: /^Search by/}).tap()
  await page.getByText(/^Anywhere in/).tap()
  await expect(page.getByRole('listitem').first()).toBeVisible()
  // The tree is read through the DevTools protocol, which Playwright offers for Chromium only.
  const devtools = await page.context().newCDPSession(page)
  // What the browser hands to them, which is less than what the page holds.
  const homes = async () => {
    const {nodes} = await devtools.send('Accessibility.getFullAXTree')
    // Homes are told by their links, whose names begin with the price. Ignored nodes are left out
    // because screen readers don't get them.
    return nodes.filter(({role, name, ignored}) => !ignored && role?.value === 'link' && String(name?.value).startsWith('S$')).length
  }
  // Nobody scrolls in this test, so the count has to include homes below the visible part.
  await expect.poll(homes).toBeGreaterThan(15)
})
