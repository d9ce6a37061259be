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
  await page.reload()
  await expect(more).toHaveAttribute('aria-current', 'page')
  await page.goBack()
  await expect(home).toBeVisible()
  expect(problems).toEqual([])
})

test('the address of a home opens it above the tabs', async ({open}) => {
  const page = await open('sg', '/#/listing/25000008')
  await expect(page.locator('[role=navigation]')).toBeAttached()
  await expect(page.getByRole('navigation')).toHaveCount(0)
  await page.goBack()
  await expect(page.getByRole('navigation')).toBeVisible()
})
