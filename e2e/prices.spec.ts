import {expectForEverybody} from './everybody'
import {expect, test} from './journey'
import {readTo} from './readTo'

test('from what neighbours paid to how the price stands, and on to the homes it is compared with', async ({open, problems}) => {
  const page = await open('sg', '/#/listing/25000003')
  const shown = (name: string | RegExp) => page.getByRole('button', {name}).filter({visible: true})
  await readTo(page, shown('Filters'))
  await expect(page.getByText(/^Transactions in/)).toBeAttached()
  await expectForEverybody(page)

  await shown('Filters').tap()
  await page.getByRole('checkbox', {name: '3', exact: true}).tap()
  await expectForEverybody(page)
  await shown('Apply').tap()
  for (const filter of ['2 bedrooms', '3 bedrooms']) await shown(filter).tap()
  await shown(/^See all \d+$/).tap()
  const rows = page.getByRole('dialog', {name: 'Price history'})
  await rows.getByRole('button', {name: /psf$/}).first().tap()
  await expect(rows.getByText('Tenure')).toBeVisible()
  await expectForEverybody(page)
  await page.goBack()
  await expect(rows).toBeHidden()

  await shown('See more insights').scrollIntoViewIfNeeded()
  const sentence = await page.getByTestId('similarListing-text').textContent()
  await shown('See more insights').tap()
  await expect(page.getByText(sentence!).filter({visible: true})).toBeVisible()
  await expect(page.getByRole('img', {name: /^This listing: S\$/}).first()).toBeVisible()
  await expectForEverybody(page)
  await shown('See similar listings').tap()
  await expect(page.getByText(/^\d+ residential properties for sale$/)).toBeVisible()
  expect(problems).toEqual([])
})
