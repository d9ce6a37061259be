import type {Page} from '@playwright/test'
import {expectForEverybody} from './everybody'
import {expect, inReach, test} from './journey'

const account = (page: Page) => page.getByRole('button', {name: /^Account/})
const logIn = (page: Page) => page.getByRole('button', {name: 'Log in', exact: true})

test('a guest signs in with a code and out again, and nothing of them is left', async ({open, sandbox, problems}) => {
  const page = await open('sg')
  await account(page).tap()
  await logIn(page).tap()
  const email = page.getByRole('textbox', {name: 'Email address'})
  await expect(email).toBeFocused()
  await expectForEverybody(page)
  await email.fill('ann@')
  await page.keyboard.press('Enter')
  await expect(page.getByText('Please enter a valid email address.')).toBeVisible()
  await expectForEverybody(page)

  await email.fill('code@zorvani.example')
  await page.getByRole('button', {name: 'Continue', exact: true}).dblclick()
  await expect(page.getByRole('textbox', {name: 'One-time code'})).toBeFocused()
  await expect(page.getByText(/^Send a new code in/)).toBeVisible()
  const {text: code} = await sandbox.newMessage()
  await page.keyboard.type(code === '000000' ? '000001' : '000000')
  await expect(page.getByText('This code is wrong or has expired.')).toBeVisible()
  expect(await sandbox.messages()).toHaveLength(1)
  await expectForEverybody(page)
  // On the first of the boxes.
  await page.getByRole('textbox', {name: 'One-time code'}).tap({position: {x: 10, y: 10}})
  await page.keyboard.type(code)
  await expect(account(page)).toHaveAccessibleName('Account: MS')

  const kept = () => page.evaluate(() => JSON.stringify(localStorage))
  const traces = /access-|refresh-|Mei|code@/
  expect(await kept()).toMatch(traces)
  await account(page).tap()
  await expect(page.getByText('Mei Sandoval')).toBeVisible()
  await expectForEverybody(page)
  const logOut = page.getByRole('button', {name: 'Log out', exact: true})
  await logOut.tap()
  await page.getByRole('dialog', {name: 'Do you want to log out?'}).getByRole('button', {name: 'Log out'}).tap()
  await expect(logIn(page)).toBeVisible()
  await expect.poll(kept).not.toMatch(traces)
  // Its code is there by now, so the login opens while the sheet is still closing.
  await logIn(page).tap()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await expect(email).toBeFocused()
  expect(problems).toEqual([])
})

test('who signs up chooses what they agree to, and may go on without a password', async ({open, sandbox, problems}) => {
  const page = await open('sg')
  await account(page).tap()
  await logIn(page).tap()
  await page.getByRole('textbox', {name: 'Email address'}).fill('new@zorvani.example')
  await page.keyboard.press('Enter')
  await page.getByRole('checkbox').tap()
  await expectForEverybody(page)
  await page.getByRole('button', {name: 'Verify email'}).tap()
  await expect(page.getByRole('textbox', {name: 'One-time code'})).toBeFocused()
  await page.keyboard.type((await sandbox.newMessage()).text)
  await expect(page.getByRole('textbox', {name: 'Password'})).toBeFocused()
  await page.keyboard.type('Abcdefg')
  await expectForEverybody(page)
  await page.goBack()
  await expect(account(page)).toHaveAccessibleName('Account: N')
  // That is how the service may say that an address is new.
  expect(problems.filter(text => !text.includes('404'))).toEqual([])
})

test('a provider vouches for somebody, unless they change their mind there', async ({open, context, problems}) => {
  const page = await open('sg')
  await account(page).tap()
  await logIn(page).tap()
  const google = page.getByRole('button', {name: 'Continue with Google'})
  for (const [choice, end] of [
    ['Cancel', google],
    ['Answer without a token', page.getByText(/Please try again/)],
    ['Dana, who has an account', page.getByRole('button', {name: 'Account: DM'})],
  ] as const) {
    const opened = context.waitForEvent('page')
    await google.tap()
    const provider = await opened
    // The next press would only lead back to it.
    const closed = provider.waitForEvent('close')
    await provider.getByRole('button', {name: choice}).click()
    await closed
    await expect(end).toBeVisible()
  }
  expect(problems).toEqual([])
})

test('whose login has run out for good hears so, logs in again, and is where they were', async ({open, sandbox}) => {
  const page = await open('sg')
  const enter = async () => {
    const email = page.getByRole('textbox', {name: 'Email address'})
    await expect(email).toBeFocused()
    await email.fill('demo@zorvani.example')
    await page.keyboard.press('Enter')
    await page.getByLabel('Password', {exact: true}).fill('welcome-home')
    // The page below it may offer a login, too.
    await logIn(page).and(inReach(page)).tap()
  }
  await account(page).tap()
  await logIn(page).tap()
  await enter()
  await expect(account(page)).toHaveAccessibleName('Account: DM')
  await sandbox.switch({expiredToken: true, refusedRefresh: true})
  // The first page goes on asking, too: the notice may be up already.
  await page.getByRole('button', {name: 'My activities'}).dispatchEvent('click')
  const notice = page.getByRole('dialog', {name: 'You’ve been logged out'})
  await expect(notice).toBeVisible()
  await expectForEverybody(page)
  await sandbox.switch({})
  // Nobody has answered it yet.
  await page.reload()
  await notice.getByRole('button', {name: 'Log in'}).tap()
  await enter()
  await expect(page).toHaveURL(/activities/)
  await expect(notice).toHaveCount(0)
})

test('who sees a field of the login can type in it', async ({open, sandbox}) => {
  const {studio} = await sandbox.homes('sg')
  const page = await open('sg', `/#/listing/${studio}`)
  const fields = await page.evaluateHandle(() => {
    const hadFocus: Record<string, boolean> = {}
    // Hears of a new field before the browser paints it.
    new MutationObserver(() => {
      for (const field of document.querySelectorAll('input')) hadFocus[field.ariaLabel!] ??= field === document.activeElement
    }).observe(document, {childList: true, subtree: true})
    return hadFocus
  })
  await page.getByRole('button', {name: 'Add to shortlist'}).tap()
  await page.getByRole('textbox', {name: 'Email address'}).fill('demo@zorvani.example')
  await page.keyboard.press('Enter')
  await expect(page.getByLabel('Password', {exact: true})).toBeFocused()
  expect(await fields.jsonValue()).toEqual({'Email address': true, Password: true})
})
