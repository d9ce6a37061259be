import {expectForEverybody} from './everybody'
import {expect, test} from './journey'

test('sg: three districts, then two stations in their place, each there again on the next visit', async ({open, problems}) => {
  const page = await open('sg')
  await page.getByRole('button', {name: /^Search by/}).tap()
  await page.getByText('Location', {exact: true}).tap()
  await page.getByText('Search by district', {exact: true}).last().tap()
  const districts = ['D09 Orchard / River Valley', 'D10 Tanglin / Holland / Bukit Timah', 'D11 Newton / Novena']
  for (const name of districts) await page.getByRole('checkbox', {name}).tap()
  await expectForEverybody(page)
  await page.getByRole('button', {name: 'Apply'}).tap()

  await page.getByRole('button', {name: `${districts[0]} + 2 more`}).tap()
  await expect(page.getByRole('checkbox', {name: /^D/, checked: true})).toHaveText(districts)
  await page.goBack()
  await page.getByRole('button', {name: 'Clear'}).first().tap()
  await page.getByText('Location', {exact: true}).tap()
  await page.getByText('Search by MRT', {exact: true}).last().tap()
  const station = (name: string) => page.frameLocator('iframe').getByRole('checkbox', {name, exact: true})
  await station('Orchard').tap()
  await expect(page.getByRole('button', {name: 'Remove Orchard'})).toBeVisible()
  await page.getByPlaceholder('Search stations').fill('bishan')
  await page.getByRole('checkbox', {name: /Bishan$/}).tap()
  await expectForEverybody(page)
  // The first step back leads to the plan.
  await page.goBack()
  await expect(station('Bishan')).toBeChecked()
  await expectForEverybody(page)
  await page.getByRole('button', {name: 'Apply'}).tap()

  await page.getByRole('button', {name: 'NS17/CC15 Bishan + 1 more'}).tap()
  for (const name of ['Orchard', 'Bishan']) await expect(station(name)).toBeChecked()
  expect(problems).toEqual([])
})

const states = [
  {
    market: 'my',
    by: 'Search by state',
    state: 'Selangor',
    district: 'Petaling',
    left: ['Petaling Jaya', 'Puchong'],
    found: 'Ara Damansara + 7 more',
  },
  {market: 'th', by: 'Search by province', state: 'Bangkok', district: 'Bang Rak', left: ['Silom'], found: 'Saphan Taksin + 1 more'},
] as const

for (const {market, by, state, district, left, found} of states) {
  test(`${market}: a state, one district and some of its areas, there again on the next visit`, async ({open, problems}) => {
    const page = await open(market)
    await page.getByRole('button', {name: /^Search by/}).tap()
    await page.getByText('Location', {exact: true}).tap()
    await page.getByText(by, {exact: true}).last().tap()
    await page.getByRole('button', {name: state, exact: true}).tap()
    await page.getByRole('button', {name: district, exact: true}).tap()
    for (const name of left) await page.getByRole('checkbox', {name, exact: true}).tap()
    await expectForEverybody(page)
    await page.getByRole('button', {name: 'Apply'}).tap()

    await page.getByRole('button', {name: found}).tap()
    for (const name of left) await expect(page.getByRole('checkbox', {name, exact: true})).not.toBeChecked()
    await expect(page.getByRole('checkbox', {checked: true}).first()).toBeVisible()
    expect(problems).toEqual([])
  })
}
