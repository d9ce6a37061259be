import type {Page} from '@playwright/test'
import {expect, test} from './journey'

const SITE = 'https://www.zorvani.example/sg'

interface Reported {
  name?: string
  properties?: {label?: string; category?: string; products: {position: string}[]; metaData: {recsysVariant?: string; pageType?: string}}
}

const reportsOf = (page: Page): Promise<Reported[]> => page.evaluate(async () => (await fetch('/sandbox/events')).json())

test('reports tell which lists of homes were in sight, and who had made them', async ({page, sandbox, problems}) => {
  const follow = (link: string) => page.goto(`${sandbox.address('sg')}/?link=${encodeURIComponent(SITE + link)}`)
  const lists = async () => {
    const events = await reportsOf(page)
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

test('who looks for a loan is counted, with the door that they took', async ({page, sandbox, problems}) => {
  await page.goto(`${sandbox.address('sg')}/#/more`)
  await page.getByRole('button', {name: 'Compare loans'}).click()
  const seen = async () =>
    (await reportsOf(page)).flatMap(({name, properties}) => {
      if (name === 'Click-BottomMenu') return [properties!.label]
      return name === 'View Screen' ? [`${properties!.metaData.pageType}: ${properties!.category}`] : []
    })
  await expect.poll(seen).toEqual(['More: OtherEngagement', 'CompareLoans', 'LoanResults: MortgageEngagement'])
  expect(problems).toEqual([])
})
