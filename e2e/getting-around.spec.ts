/*
 * Drives the app with the keyboard, taps and the browser's own steps, and checks after each one
 * which screen can be reached and where the focus is. The screens are compared by what role
 * queries find, so a covered screen counts as gone although it may still be in the page. Reloads
 * come between the steps, because what is shown must also follow from the address and the history
 * alone.
 */
import {askForCode} from './askForCode'
import {expect, test} from './journey'

test('keyboard and back button lead from screen to screen', async ({open, problems}) => {
  const page = await open('sg')
  const home = page.getByRole('heading', {name: 'Find a place'})
  const search = page.getByRole('button', {name: /^Search by/}).first()
  await expect(home).toBeVisible()

  await search.press('Enter')
  await expect(home, 'A covered screen is out of reach.').toHaveCount(0)
  await page.goBack()
  await expect(home).toBeVisible()
  await expect(search).toBeFocused()

  const more = page.getByRole('button', {name: 'More'})
  await more.press('Enter')
  await expect(home).toBeHidden()
  // A moment after the page has changed, its address does.
  await expect(page).toHaveURL(/more/)
  await page.reload()
  await expect(more).toHaveAttribute('aria-current', 'page')
  await page.goBack()
  await expect(home).toBeVisible()

  await page.goForward()
  await expect(more).toHaveAttribute('aria-current', 'page')
  // Who presses "back" as soon as the page is drawn does so before anybody listens.
  await page.addInitScript(() =>
    new MutationObserver((_, drawing) => {
      // Runs at each change of the document until the first tab that is marked as current has been
      // drawn.
      if (!document.querySelector('[aria-current=page]')) return
      // Comes before the step back, whose own changes would otherwise call this again and go back
      // twice.
      drawing.disconnect()
      history.back()
    }).observe(document, {childList: true, subtree: true}),
  )
  // The script added above runs in each document that this page loads from now on, so this reload
  // has to be the last. It waits for no load event, as the step back is taken while the page is
  // still being drawn.
  await page.reload({waitUntil: 'commit'})
  await expect(home).toBeVisible()
  expect(problems).toEqual([])
})

test('"back" closes a sheet over the first page, and stays on the site', async ({open}) => {
  const page = await open('sg')
  const account = page.getByRole('button', {name: /^Account/})
  const logIn = page.getByRole('button', {name: 'Log in', exact: true})
  await account.tap()
  await expect(logIn).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await account.tap()
  await logIn.tap()
  await expect(page.getByRole('textbox', {name: 'Email address'})).toBeFocused()
  await page.goBack()
  await expect(account).toBeVisible()
})

test('a login leaves no trace in the history, reloaded or left by "back"', async ({open, sandbox}) => {
  const page = await open('sg', '/#/listing/25000008')
  const shortlist = page.getByRole('button', {name: 'Add to shortlist'})
  await shortlist.tap()
  await expect(page.getByRole('textbox', {name: 'Email address'})).toBeFocused()
  await page.reload()
  // Can be pressed only if the reload hasn't brought the login up again over the home.
  await shortlist.tap()
  const code = await askForCode(page, sandbox)
  // As if "back" were pressed at the very moment in which the login's pages go: browsers make one step of both.
  await page.evaluate(() => {
    // The original is put back at the first call, so just one step is changed: if the app asks for
    // -2, the browser gets -3, the login's pages and one more. That must end on the tabs, which
    // the page of a home doesn't show.
    const {go} = history
    history.go = by => {
      history.go = go
      go.call(history, by! - 1)
    }
  })
  await page.keyboard.type(code)
  await expect(page.getByRole('navigation')).toBeVisible()
})

test('the address of a home opens it above the tabs', async ({open}) => {
  const page = await open('sg', '/#/listing/25000008')
  await expect(page.getByRole('button', {name: 'Contact agent'})).toBeVisible()
  await expect(page.getByRole('navigation')).toHaveCount(0)
  await page.goBack()
  await expect(page.getByRole('navigation')).toBeVisible()
  await expect(page.locator(':focus'), 'The keyboard has followed.').toHaveCount(1)
})

test('an address that is typed over another one opens, also for who reloads at once', async ({open}) => {
  const page = await open('sg')
  await expect(page.getByRole('heading', {name: 'Find a place'})).toBeVisible()
  await page.evaluate(() => {
    // A new hash loads nothing by itself, and its event comes only after this script. The reload
    // therefore starts before the app can have dealt with the change, and the address is all that
    // the next page has to go by.
    location.hash = '#/listing/25000008'
    location.reload()
  })
  await expect(page.getByTestId('listingName')).toBeVisible()
})
