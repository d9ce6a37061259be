import {expect, test} from './journey'

test('who comes by a link sees what it leads to, and the home tab on the way back', async ({open, sandbox}) => {
  const {house} = await sandbox.homes('kvt')
  const page = await open('kvt', `/?link=${encodeURIComponent(`vedidazev://app/property/${house}`)}`)
  await expect(page.getByRole('button', {name: 'Send enquiry'})).toBeVisible()
  await page.reload()
  await expect(page.getByRole('button', {name: 'Send enquiry'})).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('heading', {name: 'Where would you like to live?'})).toBeVisible()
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
