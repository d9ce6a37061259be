import {expect, inReach, test} from './journey'

const SITE = 'https://www.zorvani.example/sg'

test('links open what the site shows, with a way back, and a dead one says so', async ({page, sandbox, problems}) => {
  const {verified} = await sandbox.homes('sg')
  const search = page.getByRole('button', {name: /^Search by/}).and(inReach(page))
  const follow = (link: string) => page.goto(`${sandbox.address('sg')}/?link=${encodeURIComponent(link)}`, {waitUntil: 'commit'})

  await follow(`${SITE}/listing/a-home-${verified}?utm_source=friend`)
  await expect(page.getByRole('button', {name: 'Contact agent'})).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('button', {name: /^Show/})).toBeVisible()
  await page.goBack()
  await expect(search).toBeVisible()

  await follow(`${SITE}/condo-for-rent?beds=2`)
  await expect(page.getByText(/for rent$/).first()).toBeVisible()

  await follow('https://elsewhere.example/sg')
  await expect(page.getByText('This link doesn’t lead to a page in the app.')).toBeVisible()
  await expect(search).toBeVisible()
  expect(problems).toEqual([])
})
