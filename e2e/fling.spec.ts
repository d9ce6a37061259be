import type {Page} from '@playwright/test'
import {expect, test} from './journey'

/**
 * What stands in the middle of the screen each time that a flick has carried the list on, before anything else can be drawn.
 * Counting frames would measure the machine.
 */
const fling = (page: Page) =>
  page.evaluate(async () => {
    const middle = () => {
      const found = document.elementFromPoint(innerWidth / 2, innerHeight / 2)!
      // Rows that were too far away to be laid out are found together.
      return found.closest('[data-row]') ?? found
    }
    const list = middle().closest('[role=list]')!.parentElement!
    const isAtEnd = () => list.scrollTop + list.clientHeight >= list.scrollHeight - innerHeight
    const seen: string[] = []
    for (let flick = 0; flick < 8; flick++) {
      list.scrollTop += 5 * innerHeight
      seen.push(middle().textContent || (isAtEnd() ? 'the end' : ''))
      // A busy machine takes longer for what a phone does until the next flick.
      await new Promise(done => setTimeout(() => requestIdleCallback(done), 300))
    }
    return seen
  })

test('results that are flung show homes all the way', async ({open, sandbox}) => {
  const page = await open('sg')
  await sandbox.reset({homes: 300})
  await page.getByRole('button', {name: /^Search by/}).tap()
  await page.getByText(/^Anywhere in/).tap()
  await expect(page.getByRole('listitem').first()).toBeVisible()
  const seen = await fling(page)
  expect(seen).not.toContain('')
})

test('and so do Kelmora’s', async ({open, sandbox}) => {
  await sandbox.reset({homes: 300})
  const page = await open('kvt')
  await page.getByRole('button', {name: 'Place, building or station'}).tap()
  await page.getByRole('textbox', {name: 'Where would you like to buy?'}).fill('kuala lumpur')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('listitem').first()).toBeVisible()
  const seen = await fling(page)
  expect(seen).not.toContain('')
})
