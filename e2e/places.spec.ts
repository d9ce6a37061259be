import type {Page} from '@playwright/test'
import {expectForEverybody} from './everybody'
import {expect, test} from './journey'

/** `near` is the first kind of place that there is around the second home. */
const markets = [
  {market: 'sg', typed: 'raffles', near: 'Trains'},
  {market: 'my', typed: 'bangsar', near: 'Trains'},
  {market: 'th', typed: 'siam', near: 'Schools'},
] as const

/** People scroll there; what lies below is drawn on the way. */
async function scrollTo(page: Page, title: string) {
  const heading = page.getByRole('heading', {name: title, exact: true})
  await expect(page.getByTestId('listingName').last()).toBeVisible()
  await expect(async () => {
    await page.mouse.move(190, 400)
    await page.mouse.wheel(0, 500)
    await expect(heading).toBeAttached({timeout: 300})
  }).toPass()
  await heading.scrollIntoViewIfNeeded()
}
const goToLocation = (page: Page) => scrollTo(page, 'Location')

for (const {market, typed, near} of markets) {
  test(`${market}: from the schools of a home to the way to work, which the next home knows`, async ({open, sandbox, problems}) => {
    const {studio, auction} = await sandbox.homes(market)
    const page = await open(market, `/#/listing/${studio}`)
    await goToLocation(page)
    await page.getByRole('button', {name: 'Schools'}).tap()
    await expect(page.getByTestId(new RegExp(`^${market}-school-`)).first()).toBeVisible()
    await expectForEverybody(page)

    await page.getByRole('button', {name: 'My places'}).tap()
    await page.getByRole('button', {name: /^Add a place/}).tap()
    await page.getByRole('textbox', {name: 'Search Location'}).fill(typed)
    await page.getByTestId('suggestion').first().tap()
    await page.getByRole('button', {name: 'Work'}).tap()
    await expectForEverybody(page)
    await page.getByRole('button', {name: 'Save'}).tap()
    await expect(page.getByText('By car')).toBeVisible()
    await expectForEverybody(page)

    await page.getByRole('button', {name: 'Open the map'}).tap()
    await page.getByRole('button', {name: 'Show list'}).tap()
    await expect(page.getByRole('dialog').getByText('By car')).toBeVisible()
    await expectForEverybody(page)
    await page.goBack()
    await expect(page.getByRole('dialog')).toHaveCount(0)
    await expect(page.getByText('By car')).toHaveCount(1)

    await page.goto('about:blank')
    await page.goto(`${sandbox.address(market)}/#/listing/${auction}`)
    await goToLocation(page)
    await expect(page.getByText('By car')).toBeVisible()
    await page.getByRole('button', {name: 'Change Work'}).tap()
    await page.getByRole('button', {name: 'Delete'}).tap()
    await expect(page.getByText('Delete this place?')).toBeVisible()
    await expectForEverybody(page)
    await page.getByRole('button', {name: 'Delete'}).tap()
    await expect(page.getByText('By car')).toHaveCount(0)
    await expect(page.getByRole('button', {name: 'My places', pressed: true})).toBeVisible()
    await page.reload()
    await goToLocation(page)
    await expect(page.getByRole('button', {name: near, pressed: true})).toBeVisible()
    expect(problems).toEqual([])
  })
}

test('two open homes of one project each keep all that is around them', async ({open, sandbox, answered, problems}) => {
  const {studio} = await sandbox.homes('sg')
  const page = await open('sg')
  await sandbox.reset({homes: 2000})
  await page.goto(`${sandbox.address('sg')}/#/listing/${studio}`)
  await page.reload()
  // The first home lies below the second.
  const shops = page.getByTestId(/^(shopping_mall|supermarket)-/).filter({visible: true})
  await goToLocation(page)
  await page.getByRole('button', {name: 'Shopping'}).tap()
  await expect(shops.first()).toBeVisible()
  await answered()
  const around = await shops.allInnerTexts()

  await scrollTo(page, 'Other listings in this project')
  // Similar homes elsewhere may be there first.
  await page.getByTestId('moreListings-0').tap()
  await expect(shops).toHaveCount(0)
  await goToLocation(page)
  await page.getByRole('button', {name: 'Shopping'}).tap()
  await expect.poll(() => shops.allInnerTexts()).toEqual(around)
  await page.goBack()
  await goToLocation(page)
  await expect.poll(() => shops.allInnerTexts()).toEqual(around)
  expect(problems).toEqual([])
})
