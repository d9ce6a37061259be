/*
 * Walks through the developers' page in one long session: one service is cut off, the app is put
 * into maintenance by changed configuration, and both are undone. Each stage builds on the state
 * left by the one before, so the order matters. The status "On now" is checked when something is
 * switched on and again after the reset.
 */
import {expectForEverybody} from './everybody'
import {asDeveloper, expect, test} from './journey'

test('developers cut a line, close the app for maintenance, and find the way back to normal', async ({page, open, answered, problems}) => {
  await asDeveloper(page)
  await open('th', '/#/developer')
  const group = (name: string) => page.getByRole('radio', {name, exact: true}).tap()
  // A locator is looked up anew at each use, so this one serves for the status both present and
  // gone.
  const unusual = page.getByRole('status').filter({hasText: 'On now'})
  await expect(page.getByText('All components')).toBeVisible()
  await expectForEverybody(page)

  await group('Trouble on purpose')
  await page.getByRole('switch', {name: 'Offline'}).tap()
  await page.getByRole('button', {name: /^Only some services/}).tap()
  await page.getByRole('checkbox', {name: 'engagement'}).tap()
  await expect(unusual).toContainText('Offline: engagement')
  await expectForEverybody(page)
  await group('User')
  await page.getByRole('button', {name: 'Notifications'}).tap()
  await expect(page.getByRole('button', {name: 'Retry'})).toBeVisible()
  await page.goBack()

  await group('Sandbox')
  await page.getByRole('button', {name: 'Remote configuration'}).tap()
  // The page below has a field of that name, too.
  const find = page.getByRole('group', {name: 'Remote configuration'}).getByRole('textbox', {name: 'Find'})
  await find.fill('maintenance')
  // Maintenance shows while the clock lies between the two times; they are 973 years apart, so the
  // test does not depend on the day it runs.
  await page.getByLabel('maintenanceStartDateTime').fill('2026-01-01T00:00:00Z')
  await page.getByLabel('maintenanceEndDateTime').fill('2999-01-01T00:00:00Z')
  // Takes the focus out of the date field before its label is expected to say "changed".
  await find.tap()
  await expect(page.getByLabel('maintenanceEndDateTime (changed)')).toBeVisible()
  await expectForEverybody(page)
  await page.getByRole('button', {name: 'Start afresh with these'}).tap()
  await expect(page.getByText('We’ll be back soon')).toBeVisible()

  await page.getByRole('button', {name: 'Developer options'}).tap()
  await page.getByRole('button', {name: 'Back to normal'}).last().tap()
  await expect(unusual).toHaveCount(0)
  // The page shows it before the sandbox has heard of it.
  await answered()
  // A fresh load shows that the reset lasts beyond the page that made it.
  await page.reload()
  await expect(page.getByText('All components').last()).toBeVisible()
  await expect(page.getByText('We’ll be back soon')).toHaveCount(0)
  expect(problems.filter(problem => !problem.startsWith('Failed to load resource'))).toEqual([])
})
