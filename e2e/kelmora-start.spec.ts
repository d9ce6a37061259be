import {enterKelmora} from './askForCode'
import {expect, inReach, test} from './journey'

test('who comes by a link sees what it leads to, and the home tab on the way back', async ({open, sandbox}) => {
  const {house} = await sandbox.homes('kvt')
  const page = await open('kvt', `/?link=${encodeURIComponent(`vedidazev://app/property/${house}`)}`)
  await expect(page.getByRole('button', {name: 'Send enquiry'})).toBeVisible()
  await page.reload()
  await expect(page.getByRole('button', {name: 'Send enquiry'})).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('heading', {name: 'Where would you like to live?'})).toBeVisible()
})

test('who comes by their first link and logs in there isn’t asked to log in again on the way back', async ({page, sandbox}) => {
  const {verified} = await sandbox.homes('kvt')
  await page.goto(`${sandbox.address('kvt')}/?link=vedidazev://app/property/${verified}`)
  await expect(page.getByRole('heading', {name: 'About this property'})).toBeVisible()
  await page
    .getByRole('button', {name: /^(Save|Add to shortlist)/})
    .and(inReach(page))
    .tap()
  await page.getByRole('dialog').getByRole('button', {name: 'Log in'}).tap()
  await enterKelmora(page, sandbox)
  await expect(page.getByRole('heading', {name: 'About this property'}).and(inReach(page))).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('group', {name: 'What Kelmora can do'})).toBeVisible()
  await expect(page.getByRole('heading', {name: 'Welcome to Kelmora'})).toHaveCount(0)
})

test('a build that is too old gives way to a page about the new one, with nothing of the app behind it', async ({open, sandbox, page}) => {
  await open('kvt')
  await expect(page.getByRole('button', {name: 'Saved'})).toBeVisible()
  await sandbox.configure({oldestBuild: 999})
  await page.reload()
  await expect(page.getByRole('heading', {name: 'Time for a new Kelmora'})).toBeVisible()
  await expect(page.getByRole('button')).toHaveCount(0)
  await sandbox.configure({})
  await page.reload()
  await expect(page.getByRole('button', {name: 'Saved'})).toBeVisible()
})
