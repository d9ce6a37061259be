import type {Page} from '@playwright/test'
import {expectForEverybody} from './everybody'
import {expect, test} from './journey'

const account = (page: Page) => page.getByRole('button', {name: /^Account/})

async function openSettings(page: Page) {
  await account(page).tap()
  await page.getByRole('button', {name: 'Log in', exact: true}).tap()
  await page.getByRole('textbox', {name: 'Email address'}).fill('demo@zorvani.example')
  await page.keyboard.press('Enter')
  await page.getByLabel('Password', {exact: true}).fill('welcome-home')
  await page.keyboard.press('Enter')
  await account(page).tap()
  await page.getByRole('button', {name: 'Settings'}).tap()
}

test('another language is there at once, in place, and after a reload', async ({open, problems}) => {
  const page = await open('th')
  await account(page).tap()
  await page.getByRole('button', {name: 'Settings'}).tap()
  await page.getByRole('button', {name: 'Language'}).tap()
  await page.getByRole('radio', {name: 'ไทย'}).tap()
  await expectForEverybody(page)
  await page.getByRole('button', {name: 'Apply'}).tap()
  await expect(page.getByRole('heading', {name: 'ภาษา'})).toBeVisible()
  await expect(page.locator('html')).toHaveAttribute('lang', 'th')
  await page.goBack()
  await page.goBack()
  const home = page.getByRole('heading', {name: 'ค้นหาบ้าน'})
  await expect(home).toBeVisible()
  await page.reload()
  await expect(home).toBeVisible()
  expect(problems).toEqual([])
})

test('who has contacted agents can take back the consent to share their details', async ({open, sandbox}) => {
  const page = await open('sg')
  await openSettings(page)
  await page.getByRole('button', {name: 'Enquiry preferences'}).tap()
  const stop = page.getByRole('button', {name: 'Stop sharing'})
  await sandbox.switch({failing: ['mobileBff']})
  await stop.tap()
  await expect(page.getByRole('alert')).toHaveText(/Please try again/)
  await sandbox.switch({})
  await stop.tap()
  await expect(page.getByRole('alert')).toHaveText(/We’ve stopped/)
  await expectForEverybody(page)
  await page.getByRole('link', {name: 'My enquiries'}).tap()
  await expect(page.getByRole('heading', {name: 'My enquiries'})).toBeVisible()
})

test('a refused deletion says so, and a deleted account leaves nothing behind', async ({open, sandbox}) => {
  const page = await open('sg')
  await openSettings(page)
  await page.getByRole('button', {name: 'Delete account'}).tap()
  await expect(page.getByText(/You can’t undo this/)).toBeVisible()
  const start = page.getByRole('button', {name: 'Delete account'})
  await expect(start).toHaveCount(1)
  await expectForEverybody(page)
  const remove = async () => {
    await start.tap()
    await page.getByRole('button', {name: 'Delete', exact: true}).tap()
  }
  await sandbox.switch({failing: ['auth']})
  await remove()
  await expect(page.getByRole('alert')).toHaveText(/We couldn’t delete/)

  await sandbox.switch({expiredToken: true})
  await remove()
  await expect(page.getByText('Your account is deleted.')).toBeVisible()
  await expect(account(page)).toHaveAccessibleName('Account')
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/access-|refresh-|Dana|demo@/)
})
