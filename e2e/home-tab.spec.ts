/*
 * Checks the first tab twice over: filled with stories once a home has been looked at, and bare
 * when the services behind its sections give nothing usable. The first journey makes the visit
 * itself, follows a story to its listing and back, and reloads to see that the stories stay. The
 * others switch the same three services to one kind of trouble each and wait for the last request
 * before they look.
 */
import {expectForEverybody} from './everybody'
import {expect, inReach, test} from './journey'

test('homes like those that people looked at are told in pictures, also the next time', async ({open, answered, sandbox, problems}) => {
  const page = await open('sg')
  await sandbox.reset({homes: 300})
  await page.getByRole('button', {name: /^Search by/}).tap()
  await page.getByText(/^Anywhere in/).tap()
  await page.getByRole('listitem').getByRole('link').first().tap()
  await expect(page.getByTestId('listingName')).toBeVisible()
  await answered()
  // One step leads from the home to the results, the other from there to the first tab.
  await page.goBack()
  await page.goBack()

  const stories = page.getByRole('heading', {name: 'For you today'})
  await expect(stories).toBeVisible()
  await expect(page.getByRole('heading', {name: 'Latest projects'})).toBeVisible()
  await expectForEverybody(page)

  const story = page.getByRole('button', {name: /S\$/}).first()
  // Kept to tell at the end that closing the pictures leads back to the same story.
  const name = await story.textContent()
  await story.tap()
  await page.getByRole('button', {name: /Got it/}).tap()
  // The next story waits out of reach.
  await page.getByRole('button', {name: 'Next picture'}).and(inReach(page)).tap()
  await expect(page.getByAltText(/^Picture 2 of/)).toBeVisible()
  await expectForEverybody(page)
  await page
    .getByRole('button', {name: /view the listing/})
    .and(inReach(page))
    .tap()
  await expect(page.getByTestId('listingName')).toBeVisible()
  await page.goBack()
  await page.getByRole('button', {name: 'Close'}).and(inReach(page)).tap()
  await expect(story).toHaveText(name!)

  await page.reload()
  await expect(stories).toBeVisible()
  await expect(page.getByRole('heading', {name: 'Good to know'})).toBeVisible()
  await page.getByRole('link', {name: /^Ad:/}).first().tap()
  await expect(page.getByTestId('listingName')).toBeVisible()
  expect(problems).toEqual([])
})

for (const weather of ['empty', 'failing', 'offline', 'html']) {
  test(`services that are ${weather} leave no gap and no title`, async ({page, sandbox, answered}) => {
    await sandbox.reset({homes: 300})
    // Has to follow the reset, which brings the sandbox back to a known state.
    await sandbox.switch({[weather]: ['ads', 'marketing', 'developerMarketplace']})
    // No section asks later.
    const last = page.waitForRequest(/featured-project-listings/)
    // The wait for the request is set up before this, or a quick page could have asked already.
    await page.goto(sandbox.address('sg'))
    await last
    await answered()
    await expect(page.getByRole('button', {name: 'Commercial'})).toBeVisible()
    // A list asks for exactly these headings, so one title too many fails. It means something only
    // now that the answers are in: earlier, a section might still have been on its way.
    await expect(page.getByRole('heading')).toHaveText(['Find a place to call home'])
  })
}
