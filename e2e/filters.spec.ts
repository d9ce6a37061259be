import type {Page} from '@playwright/test'
import {expectForEverybody} from './everybody'
import {expect, inReach, test} from './journey'

const markets = [
  {market: 'sg', group: 'Condo', price: '2500000', rent: '9000'},
  {market: 'my', group: 'Apartment / Condo / Service Residence', price: '900000', rent: '4000'},
  {market: 'th', group: 'Condo', price: '9000000', rent: '60000'},
] as const

const button = (page: Page) => page.getByRole('button', {name: /^Show/}).and(inReach(page))

/** The number of homes that are left, once it is another one. */
async function countAfter(page: Page, change: () => Promise<void>) {
  // A page that has just come doesn't know its number yet, which would pass for the changed one.
  await expect(button(page)).toHaveText(/\d/)
  const before = await button(page).innerText()
  await change()
  await expect(button(page)).not.toHaveText(before)
  await expect(button(page)).toHaveText(/\d/)
  return Number((await button(page).innerText()).replace(/\D/g, ''))
}

for (const {market, group, price, rent} of markets) {
  test(`${market}: from thousands of homes to those that fit, and on from there`, async ({open, sandbox, problems}) => {
    const page = await open(market)
    await sandbox.reset({homes: 5200})
    await page.getByRole('button', {name: /^Search by/}).tap()
    await expect(page.getByRole('combobox')).toBeFocused()
    await page.keyboard.press('Enter')
    await page.getByRole('button', {name: /^Filters/}).tap()
    await expect(button(page)).toHaveText(/\d/)
    await expectForEverybody(page)

    const counts = [Infinity]
    const narrow = async (change: () => Promise<void>) => {
      const count = await countAfter(page, change)
      expect(count).toBeLessThan(counts.at(-1)!)
      counts.push(count)
    }
    await narrow(async () => {
      await page.getByRole('button', {name: /^Property type/}).tap()
      await page.getByRole('radio', {name: group, exact: true}).tap()
    })
    await narrow(() => page.getByRole('textbox', {name: 'Max. price', exact: true}).fill(price))
    await narrow(() => page.getByRole('checkbox', {name: '2', exact: true}).first().tap())
    await narrow(async () => {
      await page.getByRole('button', {name: /^Tenure/}).tap()
      await page.getByRole('checkbox', {name: 'Freehold', exact: true}).tap()
    })

    // Neither "back" nor a reload takes away what was chosen.
    await page.goBack()
    await page.getByRole('button', {name: /^Filters/}).tap()
    await expect(button(page)).toContainText(counts.at(-1)!.toLocaleString('en'))
    await page.reload()
    await expect(button(page)).toContainText(counts.at(-1)!.toLocaleString('en'))
    await button(page).tap()
    await expect(page.getByText(`${counts.at(-1)!.toLocaleString('en')} residential properties for sale`)).toBeVisible()
    await expect(page.getByRole('button', {name: 'Filters, 4'})).toBeVisible()
    await page.getByRole('link').first().tap()
    const filters = page.getByRole('button', {name: 'Filters, 4'}).and(inReach(page))
    await expect(filters, 'the home covers the results').toHaveCount(0)
    // The first may be a developer's project, which has another page.
    await expect(page.getByRole('heading', {level: 1}).and(inReach(page))).toBeVisible()
    await page.goBack()

    // Renting has another price, and no tenure. The bar comes back for the keyboard, however far the list has moved.
    await filters.press('Enter')
    await countAfter(page, () => page.getByRole('button', {name: 'Remove Bedrooms: 2'}).and(inReach(page)).tap())
    await countAfter(page, () => page.getByRole('tab', {name: 'Rent'}).tap())
    await expect(page.getByRole('button', {name: /^Remove/})).toHaveCount(1)
    const left = await countAfter(page, () => page.getByRole('textbox', {name: 'Max. price', exact: true}).fill(rent))
    await button(page).tap()
    await expect(page.getByText(`${left.toLocaleString('en')} residential properties for rent`)).toBeVisible()

    // Kept by a guest who signs in on the way, it finds the same again.
    await page.getByRole('button', {name: 'Save this search'}).and(inReach(page)).tap()
    await page.getByLabel('Email address').fill('demo@zorvani.example')
    await page.getByRole('button', {name: 'Continue', exact: true}).tap()
    await page.getByLabel('Password', {exact: true}).fill('welcome-home')
    await page.getByRole('button', {name: 'Log in', exact: true}).tap()
    await page.getByRole('button', {name: 'View', exact: true}).tap()
    await page.getByRole('button', {name: /Rent · .*Max/}).tap()
    await expect(page.getByText(`${left.toLocaleString('en')} residential properties for rent`).last()).toBeVisible()
    expect(problems).toEqual([])
  })
}

test('without a connection the filters can still be chosen', async ({open, sandbox}) => {
  const page = await open('sg')
  await sandbox.reset({homes: 300})
  await page.getByRole('button', {name: /^Search by/}).tap()
  await page.getByText(/^Anywhere in/).tap()
  await page.getByRole('button', {name: /^Filters/}).tap()
  await expect(button(page)).toHaveText(/\d/)
  await page.context().setOffline(true)
  await page.getByRole('checkbox', {name: '3', exact: true}).first().tap()
  await expect(button(page)).toHaveText('Show results')
  await page.context().setOffline(false)
  await expect(button(page)).toHaveText(/\d/)
  await expect(page.getByRole('checkbox', {name: '3', exact: true}).first()).toBeChecked()
})

test('a word is typed to its end, also where the page moves meanwhile', async ({open}) => {
  const page = await open('sg')
  await page.getByRole('button', {name: /^Search by/}).tap()
  await page.getByText(/^Anywhere in/).tap()
  await page.getByRole('button', {name: /^Filters/}).tap()
  await page.getByRole('button', {name: /^Keywords/}).tap()
  const field = page.getByRole('textbox', {name: 'Keywords'})
  await field.tap()
  await page.keyboard.type('p')
  // It takes the room of the last rows.
  await expect(page.getByRole('button', {name: /^Remove Keywords/})).toBeVisible()
  await page.waitForTimeout(200)
  await page.keyboard.type('ool')
  await expect(field).toHaveValue('pool')
  await expect(field).toBeInViewport({ratio: 1})
})
