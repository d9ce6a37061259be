import type {Page} from '@playwright/test'
import {askForCode} from './askForCode'
import {expectForEverybody} from './everybody'
import {expect, test} from './journey'

/** The older page of an agent. */
const configuration = {agentProfileV2Enabled: false}

/** Of the page on top: the one below leaves a moment later. */
const title = (page: Page) => page.getByRole('heading', {level: 1}).last()

test('sg: from a district to an agent, their reviews and a home of theirs, its agent again, and all the way back', async ({
  page,
  sandbox,
  problems,
}) => {
  await sandbox.reset({configuration, homes: 600})
  await page.goto(`${sandbox.address('sg')}/#/agents`)
  await expect(page.getByText('D28 Seletar / Yio Chu Kang')).toBeAttached()
  await expectForEverybody(page)
  await page.getByText('D09 Orchard / River Valley').tap()
  const rows = page.getByRole('link')
  await expect(page.getByText(/^\d+ agents?$/).first()).toBeVisible()
  await expectForEverybody(page)
  const name = (await rows.first().innerText()).split('\n')[0]
  await rows.first().tap()

  await expect(title(page)).toHaveText(name)
  await expect(page.getByText('Ratings and reviews')).toBeVisible()
  await expectForEverybody(page)
  await page.getByText(/^Read all \d+ reviews$/).tap()
  await expect(page.getByText(`Reviews of ${name}`).first()).toBeVisible()
  await expect(
    page
      .getByText(/^\d+ \w+ \d{4}$/)
      .filter({visible: true})
      .nth(1),
  ).toBeVisible()
  await expectForEverybody(page)
  await page.goBack()

  await page.getByRole('listitem').filter({visible: true}).getByRole('button').first().tap()
  const lister = page.getByRole('button', {name, exact: true})
  await lister.tap()
  await expect(title(page)).toHaveText(name)
  for (const step of [lister, title(page), rows.first(), page.getByText('D09 Orchard / River Valley').first()]) {
    await page.goBack()
    await expect(step).toBeVisible()
  }
  expect(problems).toEqual([])
})

test('th: an agent for condos is reached on LINE, after a login', async ({page, sandbox, problems}) => {
  await sandbox.reset({configuration})
  await page.goto(`${sandbox.address('th')}/#/agents`)
  await page.getByText('Condo Featured Agents').tap()
  await page.getByRole('link').first().tap()
  await page.getByRole('button', {name: 'Contact agent'}).tap()
  await expectForEverybody(page)
  await page.getByRole('dialog').getByRole('button', {name: 'Chat on LINE'}).tap()
  await page.keyboard.type(await askForCode(page, sandbox))
  await expect(
    page
      .getByRole('dialog')
      .getByText(/@\w+\.home/)
      .first(),
  ).toBeVisible()
  await expect.poll(sandbox.enquiries).toMatchObject([{enquiryType: 'Line'}])
  expect(problems).toEqual([])
})

test('my: a typed name finds an agent, also after a failure', async ({page, sandbox}) => {
  await sandbox.reset({configuration})
  await page.goto(`${sandbox.address('my')}/#/agents`)
  const field = page.getByRole('textbox', {name: 'Name or agency'})
  await expect(field).toBeFocused()
  await sandbox.switch({failing: ['listings']})
  await field.fill('Kavitha')
  await page.keyboard.press('Enter')
  const retry = page.getByRole('button', {name: 'Retry'})
  await expect(retry).toBeVisible()
  await sandbox.switch({})
  await retry.tap()
  await page.getByText('Kavitha Subramaniam').tap()
  await expect(title(page)).toHaveText('Kavitha Subramaniam')
  await expect(page.getByText('Licence REN 27754')).toBeVisible()
})
