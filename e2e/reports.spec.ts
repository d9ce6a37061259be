import {expect, test} from './journey'

const SITE = 'https://www.zorvani.example/sg'

interface Reported {
  name?: string
  properties?: {products: {position: string}[]; metaData: {recsysVariant?: string}}
}

test('reports tell which lists of homes were in sight, and who had made them', async ({page, sandbox, problems}) => {
  await sandbox.reset()
  const follow = (link: string) => page.goto(`${sandbox.address('sg')}/?link=${encodeURIComponent(SITE + link)}`)
  const lists = async () => {
    const events: Reported[] = await page.evaluate(async () => (await fetch('/sandbox/events')).json())
    return events.flatMap(({name, properties}) => {
      if (name !== 'Product List Viewed') return []
      const {products, metaData} = properties!
      return [[metaData.recsysVariant, products[0].position]]
    })
  }
  await follow('/condo-for-sale')
  await expect.poll(lists).toEqual([[undefined, '1']])
  await page.getByRole('list').last().hover()
  await expect(async () => {
    await page.mouse.wheel(0, 2000)
    expect(await lists()).toContainEqual([undefined, '21'])
  }).toPass()

  await follow('/picks')
  await expect.poll(async () => (await lists()).at(-1)).toEqual(['sample', '1'])
  expect(problems).toEqual([])
})
