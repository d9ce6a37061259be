import {createRequire} from 'node:module'
import type {Page} from '@playwright/test'
import type {AxeResults} from 'axe-core'
import {expect} from './journey'

declare const axe: {run(): Promise<AxeResults>}

const path = createRequire(`${process.cwd()}/`).resolve('axe-core')

/** Fails on whatever keeps somebody with a screen reader, a keyboard or weak eyes from using what the page shows now. */
export async function expectForEverybody(page: Page) {
  await page.addScriptTag({path})
  // Half faded in, a text has half its contrast.
  await page.emulateMedia({reducedMotion: 'reduce'})
  const violations = await page.evaluate(async () => {
    const passing = document.getAnimations().filter(({effect}) => effect?.getComputedTiming().endTime !== Infinity)
    for (const animation of passing) animation.finish()
    const found = await axe.run()
    return found.violations.map(({help, nodes}) => [help, ...nodes.map(({html, failureSummary}) => `${html} ${failureSummary}`)])
  })
  expect(violations).toEqual([])
}
