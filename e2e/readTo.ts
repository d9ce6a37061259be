import type {Locator, Page} from '@playwright/test'
import {expect} from './journey'

/** Down to something that the page loads when it comes near, and back up to what came only when it was passed. */
export async function readTo(page: Page, goal: Locator) {
  await expect(async () => {
    const isPassed = await goal.evaluateAll(([found]) => found?.getBoundingClientRect().top < 0)
    await page.mouse.move(190, 500)
    await page.mouse.wheel(0, isPassed ? -400 : 400)
    await expect(goal).toBeInViewport({ratio: 0.6, timeout: 400})
  }).toPass({intervals: [50]})
}
