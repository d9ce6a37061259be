import {expectForEverybody} from './everybody'
import {asDeveloper, expect, test} from './journey'

test('around a home on the map: schools after a failure, and work, which the listing page knows, too', async ({
  page,
  open,
  sandbox,
  problems,
}) => {
  await asDeveloper(page)
  await open('sg', '/#/developer')
  const list = page.getByRole('button', {name: 'Show list'})
  const add = page.getByRole('button', {name: /^Add a place/})
  const around = async (home: string) => {
    await page.getByText(`${home} on the map`, {exact: true}).tap()
    await list.tap()
  }

  await page.getByText('verified on the map', {exact: true}).tap()
  await sandbox.switch({offline: ['maps']})
  await page.getByRole('button', {name: 'Schools'}).tap()
  await expect(page.getByText('No internet connection')).toBeVisible()
  await expectForEverybody(page)
  await sandbox.switch({})
  await page.getByRole('button', {name: 'Retry'}).tap()
  const school = page.getByTestId(/^school-/).first()
  await school.tap()
  await expect(page.getByRole('button', {name: /^Close .* School/})).toBeVisible()
  await expectForEverybody(page)

  await page.getByRole('button', {name: 'My places'}).tap()
  await add.tap()
  await page.getByRole('textbox', {name: 'Search Location'}).fill('raffles')
  await page.getByTestId('suggestion').first().tap()
  await page.getByRole('button', {name: 'Work'}).tap()
  await expectForEverybody(page)
  await page.getByRole('button', {name: 'Save'}).tap()
  await expect(page.getByText('By public transport')).toHaveCount(2)
  await expectForEverybody(page)
  await page.getByRole('button', {name: 'Back', exact: true}).tap()

  await page.getByText('house', {exact: true}).tap()
  const change = page.getByRole('button', {name: 'Change Work'})
  await expect(page.getByTestId('listingName')).toBeVisible()
  await expect(async () => {
    await page.mouse.move(190, 400)
    await page.mouse.wheel(0, 500)
    await expect(change).toBeVisible({timeout: 300})
  }).toPass()
  await change.tap()
  await page.getByRole('button', {name: 'Delete'}).tap()
  await page.getByRole('dialog', {name: 'Delete place'}).getByRole('button', {name: 'Delete'}).tap()
  await expect(change).toHaveCount(0)
  await page.getByRole('button', {name: 'Back', exact: true}).tap()

  await around('maskedAddress')
  await expect(page.getByRole('link', {name: /^Get directions/})).toHaveCount(1)
  await expect(change).toHaveCount(0)
  await page.reload()
  await around('withoutPoint')
  await page.getByRole('button', {name: 'Food'}).tap()
  await expect(page.getByText('We don’t know where on the map this home is.')).toBeVisible()
  await expect(change).toHaveCount(0)
  expect(problems.filter(problem => !problem.startsWith('Failed to load resource'))).toEqual([])
})
