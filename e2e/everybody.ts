import {createRequire} from 'node:module'
import type {Page} from '@playwright/test'
import type {AxeResults, RunOptions} from 'axe-core'
import {expect} from './journey'

declare const axe: {run(options: RunOptions): Promise<AxeResults>}

const path = createRequire(`${process.cwd()}/`).resolve('axe-core')

/** Fails on whatever keeps somebody with a screen reader, a keyboard or weak eyes from using what the page shows once nothing moves. */
export async function expectForEverybody(page: Page) {
  if (!(await page.evaluate(() => 'axe' in globalThis))) await page.addScriptTag({path})
  const violations = await page.evaluate(async () => {
    let hasMoved: boolean
    for (const start of ['transitionrun', 'animationstart', 'scroll']) addEventListener(start, () => (hasMoved = true), true)
    let found: AxeResults
    let looks = 0
    // What never comes to rest is judged as it is.
    const end = Date.now() + 10_000
    do {
      // A list may be empty until its rows have come.
      if (looks++ > 0) await new Promise(resolve => setTimeout(resolve, 1000))
      // Half faded in, a text has half its contrast.
      while (globalThis.__MOVES__() && Date.now() < end) await new Promise(requestAnimationFrame)
      hasMoved = false
      found = await axe.run({resultTypes: ['violations'], iframes: false})
      // What a press before set moving only now isn't what people get to see. A first look may have taken all the time there is.
    } while (found.violations.length > 0 && (looks === 1 || (hasMoved && Date.now() < end)))
    const {scrollHeight, clientHeight} = document.documentElement
    if (scrollHeight > clientHeight) return [[`The app is taller than its window: ${scrollHeight} in place of ${clientHeight}`]]
    const inReach = (selector: string) =>
      [...document.querySelectorAll(selector)].filter(
        element => element.checkVisibility({visibilityProperty: true}) && !element.closest('[inert], [aria-hidden=true]'),
      )
    // What has become of the page may stand for it.
    const titles = inReach('h1').filter(title => !title.closest('[role=status]'))
    if (titles.length > 1) return [['A page has one title', ...titles.map(({outerHTML}) => outerHTML)]]
    const named = ':is([role=radiogroup], [role=group]):is([aria-label], [aria-labelledby])'
    const nameless = inReach('[role=radio]').filter(choice => !choice.closest(named))
    if (nameless.length > 0) return [['Nobody hears what is chosen here', ...nameless.map(({outerHTML}) => outerHTML)]]
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
    const place = document.createRange()
    const broken: string[] = []
    const coded: string[] = []
    while (texts.nextNode()) {
      const text = texts.currentNode as Text
      if (/&(#\w+|[a-z]+);/.test(text.data)) coded.push(text.data)
      for (const {0: number, index} of text.data.matchAll(/((S\$|RM|฿)\s)?\d[\d,.]*\d/g)) {
        place.setStart(text, index)
        place.setEnd(text, index + number.length)
        // In a text that is cut short it has two rectangles beside each other.
        if (new Set(Array.from(place.getClientRects(), ({top}) => Math.round(top))).size > 1) broken.push(text.data)
      }
    }
    if (coded.length > 0) return [['A sign is written as on a web page', ...coded]]
    if (broken.length > 0) return [['A number stands in one line, with its currency', ...broken]]
    return found.violations.map(({help, nodes}) => [help, ...nodes.map(({html, failureSummary}) => `${html} ${failureSummary}`)])
  })
  expect(violations).toEqual([])
}
