import type {Page} from '@playwright/test'
import {expectForEverybody} from './everybody'
import {expect, test} from './journey'

const press = (page: Page, role: 'button' | 'link', name: string | RegExp) =>
  page.getByRole(role, {name, exact: true}).filter({visible: true}).last().tap()

test('somebody new skips the welcome, hears what Kelmora can do, and finds an article, a deal and a tour', async ({
  page,
  sandbox,
  problems,
}) => {
  await sandbox.reset()
  await page.goto(sandbox.address('kvt'))
  await expect(page.getByRole('heading', {name: 'Welcome to Kelmora'})).toBeVisible()
  await expectForEverybody(page)
  await press(page, 'button', 'Skip')
  await press(page, 'button', 'Continue')
  await press(page, 'button', 'Start searching')
  await expect(page.getByRole('heading', {name: 'Good to know'})).toBeVisible()
  await expectForEverybody(page)

  const opened = page.context().waitForEvent('page')
  await press(page, 'link', /^Buying your first home/)
  const article = await opened
  expect(article.url()).toContain('platform=')
  await article.close()

  await press(page, 'link', 'Great deals')
  await expect(page.getByRole('heading', {name: 'A little extra'})).toBeVisible()
  await expectForEverybody(page)
  await page.goBack()
  await press(page, 'link', '360° tours')
  await expect(page.getByRole('heading', {name: 'Look around from home'})).toBeVisible()
  expect(problems).toEqual([])
})
