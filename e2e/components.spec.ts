/*
 * Checks the layout, scrolling and typing of single components in a real browser. The show fixture
 * makes the visitor a developer, then hands each test a function that opens one family on the
 * developers' page. The layout tests compare bounding boxes measured there; the others act by
 * pointer, wheel and keyboard.
 */
import type {Locator} from '@playwright/test'
import {asDeveloper, expect, test as base} from './journey'

/** Opens a family of the components on the developers' page. */
const test = base.extend<{show: (family: string) => Promise<void>}>({
  show: async ({page, open}, use) => {
    await asDeveloper(page)
    await use(async family => {
      await open('sg', '/#/developer')
      await page.getByText('All components').tap()
      await page.getByText(family, {exact: true}).tap()
    })
  },
})

/**
 * The last entry picks what must stay within the button: the spinner in one, the label's text in
 * the other.
 */
const longLabels: [family: string, label: RegExp, part: (button: Locator) => Locator][] = [
  ['kit/BlockButton', /^Sending your enquiry/, button => button.getByTestId('button-spinner')],
  ['kit/PlainButtons', /^Show all homes/, button => button.getByText(/^Show all homes/)],
]

for (const [family, label, part] of longLabels) {
  test(`a long label keeps everything inside the button: ${family}`, async ({page, show}) => {
    await show(family)
    const button = page.getByRole('button', {name: label})
    const outer = (await button.boundingBox())!
    const inner = (await part(button).boundingBox())!
    // With a button from y 100 to 148 and a part at y 110 that is 28 high, the part ends at 138
    // and passes; at 40 high it would end at 150 and fail.
    const stays = [inner.x >= outer.x, inner.y >= outer.y, inner.y + inner.height <= outer.y + outer.height]
    expect(stays).toEqual([true, true, true])
  })
}

test('a long label ends before the knob of its switch', async ({page, show}) => {
  await show('design-system/Switch')
  const row = page.getByRole('switch', {name: /^Tell me when/})
  const label = (await row.getByText(/^Tell me when/).boundingBox())!
  const track = (await row.getByTestId('switch-indicator').boundingBox())!
  expect(label.x + label.width).toBeLessThanOrEqual(track.x)
  // Proves that the label is long enough to wrap; a short one would meet the check above without
  // testing anything.
  expect(label.height).toBeGreaterThan(track.height)
})

test('a dialog taller than the window scrolls to its end', async ({page, show}) => {
  await show('kit/Alert')
  await page.getByText('Show: Menu').tap()
  const last = page.getByRole('dialog').getByRole('button').last()
  await last.waitFor()
  await page.setViewportSize({width: 390, height: 120})
  // The button must first be out of sight, or the scroll below would prove nothing.
  await expect(last).not.toBeInViewport()
  // The wheel acts on what lies under the pointer, so the pointer has to be over the dialog.
  await page.getByRole('dialog').getByText('Saved place').hover()
  await page.mouse.wheel(0, 400)
  await expect(last).toBeInViewport({ratio: 1})
})

test('who types at once, or presses first, replaces a text that is selected with the focus', async ({page, show}) => {
  await show('design-system/TextField')
  const field = page.getByRole('textbox', {name: /^Name of this place/}).nth(3)
  // Nobody else types as soon as this: before the browser has done anything else.
  await field.evaluate((input: HTMLInputElement) => {
    input.focus()
    document.execCommand('insertText', false, 'O')
  })
  // Completes the O. If the text were selected only now, these letters would replace it and leave
  // "ffice".
  await page.keyboard.type('ffice')
  await expect(field).toHaveValue('Office')
  // Leaving the field first makes the click bring the focus anew, this time by pointer.
  await field.blur()
  await field.click()
  await page.keyboard.type('School')
  await expect(field).toHaveValue('School')
})
