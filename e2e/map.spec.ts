import {expectForEverybody} from './everybody'
import {expect, inReach, test} from './journey'

const journeys = [
  {market: 'sg', typed: 'tampines', price: /^S\$/, next: 'bedok', nextPlace: /Bedok/},
  {market: 'my', typed: 'petaling', price: /^RM/, next: 'cheras', nextPlace: /Cheras/},
  {market: 'th', typed: 'bang', price: /^฿/, next: 'phuket', nextPlace: /Phuket/},
] as const

for (const {market, typed, price, next, nextPlace} of journeys) {
  test(`${market}: on the map from a district to a home, back to the same pin, and on to another place`, async ({
    open,
    sandbox,
    problems,
  }) => {
    const page = await open(market)
    await sandbox.reset({homes: 2000})
    const field = page.getByRole('combobox')
    const map = page.getByRole('region', {name: 'Map view'})
    const cluster = map.getByRole('button', {name: /^\d+ listings$/})
    const pin = map.getByRole('button', {name: price})
    const inSight = page.getByText(/^[\d,]+ listings? for “.+” here$/)

    await page.getByRole('button', {name: /^Search by/}).tap()
    await field.fill(typed)
    await page.getByRole('option').nth(1).tap()
    await page.getByRole('button', {name: 'Map view'}).tap()
    await expect(inSight).toBeVisible()
    await expectForEverybody(page)

    // Into clusters until single buildings have a price.
    await expect(async () => {
      // It may have made way for them meanwhile.
      if ((await pin.count()) === 0) await cluster.first().press('Enter', {timeout: 3000})
      await expect(pin.first()).toBeVisible({timeout: 3000})
    }).toPass()
    await pin.first().press('Enter')
    const home = page.getByRole('link').first()
    await expect(home).toBeVisible()
    await expectForEverybody(page)
    const [name, spot] = [await home.innerText(), await home.boundingBox()]

    await home.tap()
    await expect(page.getByRole('heading', {name: 'Property details'})).toBeVisible()
    await page.goBack()
    await expect(home).toContainText(name.split('\n')[0])
    await expect.poll(() => home.boundingBox()).toEqual(spot)
    await page.getByRole('button', {name: 'Close'}).tap()
    await expect(home).toBeHidden()
    await expect(map.locator('[role=button]:focus')).toHaveCount(1)
    await pin.first().press('Enter')
    await expect(home).toBeVisible()
    await page.goBack()
    await expect(home).toBeHidden()

    await page.getByRole('button', {name: 'Clear'}).tap()
    await field.fill(next)
    await page.getByRole('option', {name: nextPlace}).first().tap()
    await expect(inSight).toBeVisible()
    await page.getByRole('button', {name: 'List view'}).tap()
    await expect(page.getByText(/^[\d,]+ residential properties for sale$/)).toBeVisible()
    await expect(page.getByRole('button', {name: nextPlace}).first()).toBeVisible()
    expect(problems).toEqual([])
  })
}

test('the map says what went wrong, and goes on once it can', async ({open, sandbox}) => {
  const page = await open('sg')
  await sandbox.reset({homes: 300})
  await page.getByRole('button', {name: /^Search by/}).tap()
  await page.getByText(/^Anywhere in/).tap()
  await page.getByRole('listitem').first().waitFor()
  await sandbox.switch({failing: ['maps']})
  await page.getByRole('button', {name: 'Map view'}).tap()
  await expect(page.getByText('We couldn’t load the listings here.')).toBeVisible()
  await expectForEverybody(page)
  await sandbox.switch({})
  await page.getByRole('button', {name: 'Retry'}).tap()
  await expect(page.getByText(/^\d+ listings in this area$/)).toBeVisible()

  // Nobody has allowed to tell where this is.
  await page.getByRole('button', {name: 'Search around me'}).tap()
  await expect(page.getByText('Share your location')).toBeVisible()
  await page.getByRole('button', {name: 'OK'}).tap()
  await expect(page.getByText(/^\d+ listings in this area$/)).toBeVisible()
})

test('who looks for some types of flats hears that the map shows them all', async ({open, sandbox}) => {
  const page = await open('sg')
  await sandbox.reset({homes: 300})
  await page.getByRole('button', {name: /^Search by/}).tap()
  await page.getByText(/^Anywhere in/).tap()
  await page.getByRole('listitem').first().waitFor()
  await page.getByRole('button', {name: 'Map view'}).tap()
  await expect(page.getByText(/^\d+ listings in this area$/)).toBeVisible()
  await page
    .getByRole('button', {name: /^Filters/})
    .and(inReach(page))
    .tap()
  await page.getByRole('button', {name: /^Property type/}).tap()
  await page.getByRole('radio', {name: 'HDB', exact: true}).tap()
  await page.getByRole('checkbox', {name: '5-room', exact: true}).tap()
  await page.getByRole('button', {name: /^Show/}).and(inReach(page)).tap()
  await expect(page.getByText('HDB flats of all types are shown')).toBeVisible()
  await expectForEverybody(page)
})

test('the map of a shortlist keeps count of it, and doesn’t give away a hidden address', async ({open, sandbox}) => {
  const page = await open('sg', '/#/activities')
  await sandbox.reset({shortlist: ['verified', 'house', 'maskedAddress']})
  await page.getByRole('button', {name: 'Log in'}).and(inReach(page)).tap()
  await page.getByLabel('Email address').fill('demo@zorvani.example')
  await page.getByRole('button', {name: 'Continue', exact: true}).tap()
  await page.getByLabel('Password', {exact: true}).fill('welcome-home')
  await page.getByRole('button', {name: 'Log in', exact: true}).tap()
  await page.getByRole('tab', {name: 'Shortlist'}).tap()
  await page.getByRole('button', {name: 'Show on map'}).tap()
  const pins = page.getByRole('button', {name: /^S\$/})
  await expect(pins).toHaveCount(2)
  await expect(page.getByText('2 of 3 listings have a place on the map')).toBeVisible()
  await pins.first().press('Enter')
  await page.getByRole('button', {name: 'Remove from shortlist'}).and(inReach(page)).tap()
  await expect(page.getByText('1 of 2 listings have a place on the map')).toBeVisible()
})
