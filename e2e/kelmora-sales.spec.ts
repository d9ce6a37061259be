import {expectForEverybody} from './everybody'
import {expect, test} from './journey'

test('what homes of one building sold for, narrowed, and a home for sale there', async ({open, problems}) => {
  const page = await open('kvt', '/#/sales')
  const press = (name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last().tap()
  await expect(page.getByRole('heading', {name: /^What homes in Malaysia/})).toBeVisible()
  await expect(page.getByRole('img', {name: /Dec 2026|RM/}).first()).toBeVisible()
  await expectForEverybody(page)

  await press('Malaysia')
  const field = page.getByRole('textbox', {name: 'City, township or building'})
  await expect(field).toBeFocused()
  await page.keyboard.type('damansara kaya')
  await press(/^Damansara Kayangan/)
  await expect(page.getByRole('heading', {name: /^What homes in Damansara Kayangan/})).toBeVisible()
  await expectForEverybody(page)

  await press('Filters')
  await expect(page.getByRole('button', {name: /^Show \d+ result/})).toBeVisible()
  await expectForEverybody(page)
  await page.getByRole('radio', {name: 'Land', exact: true}).tap()
  await expect(page.getByRole('button', {name: 'Nothing fits'})).toBeDisabled()
  await page.getByRole('radio', {name: 'Homes', exact: true}).tap()
  await press(/^Show \d+ result/)
  await expect(page.getByRole('heading', {name: /^What homes in Damansara Kayangan/})).toBeVisible()

  await press('Show the latest sales')
  await expect(page.getByText(/^The latest sales/).last()).toBeVisible()
  await expectForEverybody(page)
  await page.goBack()
  await page.reload()
  await expect(page.getByRole('heading', {name: /^What homes in Damansara Kayangan/})).toBeVisible()
  expect(problems).toEqual([])
})
