import type {Page} from '@playwright/test'
import {expect, test} from './journey'

/** KiB of each file of code that has come by the time an element shows. */
async function codeBefore(page: Page, selector: string): Promise<number[]> {
  const sizes = await page.waitForFunction(
    shown =>
      document.querySelector(shown)?.checkVisibility() &&
      performance
        .getEntriesByType('resource')
        .filter(({name}) => name.endsWith('.js'))
        .map(file => (file as PerformanceResourceTiming).encodedBodySize / 1024),
    selector,
  )
  return (await sizes.jsonValue()) as number[]
}

test('code comes when it is needed, in few files', async ({open}) => {
  const page = await open('sg')
  const first = await codeBefore(page, '[role=heading]')
  expect(first.reduce((sum, size) => sum + size)).toBeLessThan(280)

  await page.getByRole('button', {name: /^Search by/}).tap()
  await page.getByText(/^Anywhere in/).tap()
  const card = '[role=listitem]'
  await expect(page.locator(card).first()).toBeVisible()
  await page.reload()
  expect((await codeBefore(page, card)).length).toBeLessThan(40)
})
