import {expectForEverybody} from './everybody'
import {expect, test} from './journey'

test('a developer’s project speaks of the type of home that somebody picks, and shows all pictures by kind', async ({
  page,
  sandbox,
  problems,
}) => {
  const {project} = await sandbox.homes('sg')
  await page.goto(`${sandbox.address('sg')}/#/listing/${project}`)
  const types = page.getByRole('radiogroup', {name: 'Unit types in this project'}).getByRole('radio')
  await expect(types.first()).toBeChecked()
  const repayment = page.getByText(/^Est. repayment/)
  const before = await repayment.innerText()
  const [, price] = (await types.last().innerText()).split('\n')
  await types.last().tap()
  // On the card of its type and as the price of the page.
  await expect(page.getByText(price, {exact: true}).filter({visible: true})).toHaveCount(2)
  await expect(repayment).not.toHaveText(before)

  await page.getByRole('button', {name: /floor plans?$/}).tap()
  const tab = (name: RegExp) => page.getByRole('tab', {name})
  await tab(/floor plan/).waitFor()
  await expectForEverybody(page)
  await expect(tab(/floor plan/)).toHaveAttribute('aria-selected', 'true')
  await tab(/photos/).tap()
  await page.getByRole('button', {name: /^Photo 1$/}).tap()
  await expect(page.getByText(/^1\//).last()).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByTestId('galleryIndexText')).toHaveCount(0)
  await page.goBack()
  await expect(types.last()).toBeChecked()
  expect(problems).toEqual([])
})
