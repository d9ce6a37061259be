import {expectForEverybody} from './everybody'
import {expect, inReach, test} from './journey'

for (const market of ['sg', 'my', 'th'] as const) {
  test(`${market}: new launches from the home page, narrowed, on the map and one of them whole`, async ({open, sandbox, problems}) => {
    const page = await open(market)
    await sandbox.reset({homes: 300})
    await page.getByText('New launches', {exact: true}).tap()
    const count = page.getByText(/^\d+ new launch/)
    const contact = page.getByRole('button', {name: 'Contact developer'}).and(inReach(page))
    await expect(count).toHaveText(/^1\d /)
    await expectForEverybody(page)
    await page.getByRole('button', {name: 'Bedrooms', exact: true}).tap()
    await page.getByRole('checkbox', {name: '4', exact: true}).tap()
    await page.getByRole('button', {name: 'Show results'}).tap()
    await expect(count).toHaveText(/^\d /)

    // A reload keeps the search.
    await page.reload()
    await expect(count).toHaveText(/^\d /)
    await page.getByRole('tab', {name: 'Map view'}).tap()
    const inSight = page.getByText(/^\d listings? in this area/)
    const projects = page.getByRole('region', {name: /in this area$/}).getByRole('link')
    await expect(inSight).toBeVisible()
    await expect(projects.first()).toBeVisible()
    await expectForEverybody(page)
    await page.getByRole('button', {name: 'Close'}).tap()
    await expect(projects).toHaveCount(0)
    await expect(inSight).toBeVisible()
    await page.getByRole('button', {name: 'Show list'}).tap()
    await projects.first().tap()
    await expect(contact).toBeVisible()
    await page.goBack()
    await expect(projects.first()).toBeVisible()
    await page.getByRole('tab', {name: 'List view'}).tap()
    await page
      .getByText(/more unit types?$/)
      .first()
      .scrollIntoViewIfNeeded()
    await page
      .getByRole('link', {name: /^(?!Ad:)/})
      .last()
      .tap()
    await expect(contact).toBeVisible()
    await page.goBack()
    await expect(count).toBeVisible()
    expect(problems).toEqual([])
  })
}
