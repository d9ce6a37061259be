import {expectForEverybody} from './everybody'
import {expect, test} from './journey'

const audiences = [
  {market: 'sg', locale: 'en-GB', typed: 'tampines', details: 'See all details', retry: 'Retry'},
  {market: 'my', locale: 'en-GB', typed: 'kuala', details: 'See all details', retry: 'Retry'},
  {market: 'th', locale: 'en-GB', typed: 'bang', details: 'See all details', retry: 'Retry'},
  {market: 'th', locale: 'th-TH', typed: 'บาง', details: 'ดูรายละเอียดทั้งหมด', retry: 'ลองอีกครั้ง'},
] as const

for (const {market, locale, typed, details, retry} of audiences) {
  test.describe(`${market}, ${locale}`, () => {
    test.use({locale})

    test('everybody can search, and read what was found', async ({open, sandbox}) => {
      const page = await open(market)
      await sandbox.reset({homes: 300})
      const field = page.getByRole('combobox')
      const place = page.getByRole('option').nth(1)
      const home = page.getByRole('listitem').nth(1).getByRole('link').first()

      await expect(page.locator('html')).toHaveAttribute('lang', locale.slice(0, 2))
      await expect(page.getByRole('heading').first()).toBeVisible()
      await expectForEverybody(page)

      await page.getByRole('button', {name: /^(Search by|ค้นหาตาม)/}).tap()
      await expect(field).toBeFocused()
      await expectForEverybody(page)
      await field.fill('qqzz')
      await expect(page.getByText('“qqzz”')).toBeVisible()
      await expectForEverybody(page)
      await field.fill(typed)
      await place.waitFor()
      await expectForEverybody(page)

      await place.tap()
      await home.waitFor()
      await expectForEverybody(page)
      await home.tap()
      await page.getByRole('button', {name: details}).waitFor()
      await expectForEverybody(page)
      await page.getByRole('button', {name: details}).tap()
      await expect(page.getByRole('dialog')).toBeVisible()
      await expectForEverybody(page)
    })

    test('everybody learns what went wrong', async ({open, sandbox}) => {
      const page = await open(market, '/#/listing/1')
      await page.getByRole('heading').first().waitFor()
      await expectForEverybody(page)

      await page.goBack()
      const tabs = page.getByRole('navigation').getByRole('button')
      await tabs.last().tap()
      await expectForEverybody(page)
      await tabs.first().tap()
      await page.getByRole('button', {name: /^(Search by|ค้นหาตาม)/}).tap()
      await sandbox.switch({failing: true})
      await page.getByRole('combobox').fill(typed)
      await page.keyboard.press('Enter')
      await page.getByRole('button', {name: retry}).waitFor()
      await expectForEverybody(page)
      await sandbox.reset({homes: 0})
      await page.getByRole('button', {name: retry}).tap()
      await expect(page.getByRole('button', {name: retry})).toBeHidden()
      await expectForEverybody(page)
    })
  })
}
