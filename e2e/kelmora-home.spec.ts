/*
 * Walks from the home page of Kelmora into its sections: the welcome, deals, tours and past sales.
 * Both helpers take the last visible match, because pages that are opened lie above earlier ones
 * that may still be in the document. Links that leave the app open pages of their own, which are
 * awaited from before the press and closed again.
 */
import type {Page} from '@playwright/test'
import {expectForEverybody} from './everybody'
import {expect, test} from './journey'

const press = (page: Page, role: 'button' | 'link', name: string | RegExp) =>
  page.getByRole(role, {name, exact: true}).filter({visible: true}).last().tap()
/**
 * Without `exact`, a string matches any part of a heading in any case, so “Great deal” would find
 * “Great deals”, too.
 */
const heading = (page: Page, name: string | RegExp) =>
  expect(page.getByRole('heading', {name}).filter({visible: true}).last()).toBeVisible()

test('somebody new skips the welcome, hears what Kelmora can do, and looks at what there is', async ({page, sandbox, problems}) => {
  // Without a window a browser has refused beforehand.
  await page.addInitScript(() => {
    // The answer is kept in the session storage, so it outlasts a reload in the same tab. Until
    // somebody has been asked, it is “default”, as in a browser that is new to the site.
    Object.defineProperty(Notification, 'permission', {get: () => sessionStorage.answer ?? 'default'})
    Notification.requestPermission = async () => (sessionStorage.answer = 'granted')
  })
  // Not by `open`, which for this product notes beforehand that the welcome has been shown.
  await page.goto(sandbox.address('kvt'))
  await heading(page, 'Welcome to Kelmora')
  await expectForEverybody(page)
  await press(page, 'button', 'Skip')
  await expect(page.getByRole('group', {name: 'What Kelmora can do'})).toBeFocused()
  const upright = page.viewportSize()!
  // A phone on its side has the least height, and the button must still be there in full.
  await page.setViewportSize({width: 740, height: 360})
  await expect(page.getByRole('button', {name: /^(Continue|Allow)$/})).toBeInViewport({ratio: 1})
  await page.setViewportSize(upright)
  // One slide more once the service has said that there are past sales.
  const dialog = page.getByRole('dialog')
  // Each round presses once at most and then fails while the dialog is still there, which starts
  // the next round. So the number of slides doesn't matter. The short time-outs keep a button that
  // has just gone from using up the test.
  await expect(async () => {
    if ((await dialog.count()) > 0) await page.getByRole('button', {name: /^(Continue|Allow)$/}).tap({timeout: 1000})
    await expect(dialog).toHaveCount(0, {timeout: 500})
  }).toPass()
  // Tells that one of those presses has really asked for permission.
  expect(await page.evaluate(() => Notification.permission)).toBe('granted')
  await heading(page, 'What homes sold for')
  await heading(page, 'Good to know')
  await expectForEverybody(page)

  // Awaited before the press, as the new page could otherwise open before anybody listens.
  const opened = page.context().waitForEvent('page')
  await press(page, 'link', /^Buying your first home/)
  const article = await opened
  await expect(article).toHaveURL(/platform=/)
  await article.close()

  await press(page, 'link', 'Great deals')
  await heading(page, 'Latest deals')
  await expectForEverybody(page)
  const followed = page.context().waitForEvent('page')
  await press(page, 'link', /Sponsored/)
  const project = await followed
  await heading(project, 'Great deal')
  await press(project, 'button', 'More on this deal')
  await heading(project, /^Great deal at /)
  await expectForEverybody(project)
  await project.close()
  await page.goBack()

  await press(page, 'link', '360° tours')
  await heading(page, 'Projects with tours')
  await expectForEverybody(page)
  await page.getByRole('button', {name: 'Start the 360° tour'}).first().tap()
  await expect(page.locator('iframe').last()).toBeVisible()
  // Back from the tour comes the project that it belongs to, though the tour was started from the
  // list. The list is one step further.
  await page.goBack()
  await heading(page, 'Homes and floor plans')
  await page.goBack()
  await heading(page, 'Projects with tours')
  expect(problems).toEqual([])
})

test('who pays to stand among the deals hears of those who have come that far', async ({page, open, sandbox}) => {
  // Small enough that the second sponsored deal lies below the window at first.
  await page.setViewportSize({width: 360, height: 640})
  const seen: string[] = []
  // Listens before the app opens, so that no report is missed.
  page.on('request', request => request.url().includes('/gampad/seen') && seen.push(request.url()))
  await open('kvt')
  await sandbox.reset({homes: 300})
  await press(page, 'link', 'Great deals')
  const sponsored = page.getByRole('link', {name: /Sponsored/})
  await expect(sponsored).toHaveCount(2)
  await expect.poll(() => seen.length).toBe(1)
  // Time for a second report, which would be wrong while only one deal has been in sight.
  await page.waitForTimeout(500)
  expect(seen).toHaveLength(1)
  await sponsored.last().scrollIntoViewIfNeeded()
  await expect.poll(() => new Set(seen).size).toBe(2)
  // The set above counts different addresses, this counts all. Reports a, a and b would pass there
  // with 2 and fail here with 3.
  expect(seen).toHaveLength(2)
})

test('from the home page to what homes in one building sold for, and on to one that is for sale there', async ({open, problems}) => {
  const page = await open('kvt')
  await press(page, 'link', /Median price/)
  await heading(page, /^\d+ projects?, \d+ sales/)
  await page.goBack()
  await press(page, 'link', 'Residential')
  await heading(page, 'What homes sold for in Malaysia')
  await press(page, 'button', 'Malaysia')
  await expect(page.getByRole('textbox', {name: 'City, township or building'})).toBeFocused()
  await page.getByRole('textbox', {name: 'City, township or building'}).fill('damansara kaya')
  await press(page, 'button', /^Damansara Kayangan/)
  await heading(page, 'What homes sold for in Damansara Kayangan')

  await press(page, 'button', 'Filters')
  // One step away from the lower end is enough to make this a filter, which the button then
  // counts.
  await page.getByRole('slider', {name: 'Built-up size: lowest'}).press('ArrowRight')
  await press(page, 'button', /^Show \d+ result/)
  await expect(page.getByRole('button', {name: 'Filters (1)'})).toBeVisible()
  await expect(page.getByRole('img', {name: /RM/}).first()).toBeVisible()

  await heading(page, 'For sale in Damansara Kayangan now')
  await press(page, 'link', /Damansara Kayangan/)
  await expect(page.getByTestId('listingName')).toBeVisible()
  expect(problems).toEqual([])
})
