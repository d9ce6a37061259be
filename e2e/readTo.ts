import type {Locator, Page} from '@playwright/test'
import {expect} from './journey'

/** Down to something that the page loads when it comes near. */
export async function readTo(page: Page, goal: Locator) {
  await expect(async () => {
    await page.mouse.move(190, 500)
    await page.mouse.wheel(0, 400)
    await expect(goal).toBeInViewport({ratio: 0.6, timeout: 400})
  }).toPass()
}
