import type {Locator, Page} from '@playwright/test'
import {PROGRESS_ANIMATION_DURATION} from '@/design-system/carousel/constants'
import {expect, inReach, test} from './journey'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).and(inReach(page)).first()

/** Leads on to another page. Pressed right after the one that led here, a key doesn't count. */
async function enter(key: Locator) {
  const pressed = (await key.elementHandle())!
  const isLeft = () => pressed.evaluate(element => !element.isConnected || element.closest('[inert]') !== null)
  await expect(async () => {
    if (!(await isLeft())) await pressed.press('Enter')
    await expect.poll(isLeft, {timeout: 3000}).toBe(true)
  }).toPass()
}

/** Who comes back to a page goes on where they left it. */
async function leadsBack(opener: Locator, ...keys: Locator[]) {
  for (const key of [opener, ...keys]) await enter(key)
  await expect(opener).toBeFocused()
}

async function logIn(page: Page) {
  await expect(page.getByRole('textbox', {name: 'Email address'})).toBeFocused()
  await page.keyboard.type('demo@zorvani.example')
  await page.keyboard.press('Enter')
  await expect(page.getByLabel('Password', {exact: true})).toBeFocused()
  await page.keyboard.type('welcome-home')
  await page.keyboard.press('Enter')
}

test.describe('without a pointer, and without motion', () => {
  test.use({contextOptions: {reducedMotion: 'reduce'}})

  test('every way back leads to the button that was pressed', async ({open, sandbox}) => {
    const page = await open('sg')
    await sandbox.reset({homes: 300})
    await leadsBack(button(page, /^Search by/), button(page, 'Close'))
    await enter(button(page, /^Search by/))
    await expect(page.getByRole('combobox')).toBeFocused()
    await enter(page.getByRole('combobox').and(inReach(page)))
    await leadsBack(button(page, /^Filters/), button(page, /^Show \d/))
    await leadsBack(button(page, 'Map view'), button(page, 'List view'))
    const home = page.getByRole('link', {name: /^S\$/}).and(inReach(page)).first()
    await leadsBack(home, button(page, 'Back'))

    await enter(home)
    const contact = button(page, 'Contact agent')
    await enter(contact)
    await enter(button(page, 'Send enquiry'))
    await logIn(page)
    await expect(page.getByLabel('Message')).toBeVisible()
    await expect(page.locator('[data-route]:focus-within'), 'The form has the focus.').not.toHaveCount(0)
    await enter(button(page, 'Send enquiry'))
    await expect(contact).toBeFocused()
    await enter(button(page, 'Back'))
    await enter(button(page, 'Back'))

    await enter(button(page, /^Account/))
    await enter(button(page, 'Settings'))
    await leadsBack(button(page, 'Delete account'), button(page, 'Back'))
    await enter(button(page, 'Delete account'))
    await enter(button(page, 'Delete account'))
    await enter(button(page, 'Delete'))
    await expect(page.getByText('Your account is deleted.')).toBeVisible()
    await expect(button(page, 'Account')).toBeFocused()
  })

  test('Kelmora, too, leads back to what was pressed', async ({open, sandbox}) => {
    const page = await open('kvt')
    await sandbox.reset({homes: 300})
    await leadsBack(button(page, 'Place, building or station'), button(page, 'Back'))
    await enter(button(page, 'Place, building or station'))
    await page.getByRole('textbox', {name: 'Where would you like to buy?'}).fill('condo')
    await enter(button(page, 'Search'))
    await leadsBack(button(page, 'All filters'), button(page, 'Search'))
    const home = page.getByRole('link', {name: /^RM/}).and(inReach(page)).first()
    await leadsBack(home, button(page, 'Back'))
  })
})

test('the Tab key leads on though the page changes at that moment', async ({open}) => {
  const page = await open('sg')
  const search = button(page, /^Search by/)
  await search.focus()
  await search.evaluate(key => key.addEventListener('focusout', () => key.parentElement!.append(document.createElement('i')), {once: true}))
  await page.keyboard.press('Tab')
  await expect(search).not.toBeFocused()
})

/** Whether what has the focus lies below nothing else, nor above the window. In a row it may reach beyond its sides. */
const isClear = () => {
  const {x, y, width} = document.activeElement!.getBoundingClientRect()
  const middle = x + width / 2
  return middle < 0 || middle >= innerWidth || document.activeElement!.contains(document.elementFromPoint(middle, y + 1))
}

for (const {product, path} of [
  {product: 'sg', path: 'listing'},
  {product: 'kvt', path: 'property'},
] as const) {
  test(`${product}: a home’s pictures are one stop of the Tab key, and its shortcut to the map takes the focus along`, async ({
    open,
    sandbox,
  }) => {
    const {studio} = await sandbox.homes(product)
    const page = await open(product, `/#/${path}/${studio}`)
    const picture = (place: number) => page.getByRole('button', {name: new RegExp(`^Photo ${place}/`)})
    await picture(1).focus()
    await page.keyboard.press('ArrowRight')
    await expect(picture(2)).toBeFocused()
    // Nobody goes on while it still slides in.
    await expect(picture(2)).toBeInViewport({ratio: 0.99})
    await page.keyboard.press('Tab')
    await expect(page.getByRole('button', {name: /^Photo/}).and(page.locator(':focus'))).toHaveCount(0)

    await button(page, 'Map').press('Enter')
    const location = page.getByRole('heading', {name: 'Location'})
    await expect(location).toBeFocused()
    await expect(location).toBeInViewport()
    // The page has come to rest there.
    await location.tap({trial: true})

    // What is further up comes to rest below the header that lies over the page, and that grows with its texts.
    await page.keyboard.press('Shift+Tab')
    await expect.poll(() => page.evaluate(isClear)).toBe(true)
    await page.addStyleTag({content: 'html {-webkit-text-size-adjust: 200% !important}'})
    const map = button(page, 'Open the map')
    const top = async () => Math.round((await map.boundingBox())!.y)
    await map.hover()
    await page.mouse.wheel(0, (await top()) - 120)
    await expect.poll(top).toBe(120)
    await map.focus()
    await expect.poll(() => page.evaluate(isClear)).toBe(true)
  })
}

for (const product of ['sg', 'kvt'] as const) {
  test(`${product}: the search bar that stays at the top of the first page covers nothing that has the focus`, async ({open}) => {
    const page = await open(product)
    await button(page, /^(Search by|Place, building)/).focus()
    for (let step = 0; step < 40; step++) await page.keyboard.press('Tab')
    for (let step = 0; step < 30; step++) {
      await page.keyboard.press('Shift+Tab')
      await expect.poll(() => page.evaluate(isClear)).toBe(true)
    }
  })
}

test('an agent’s pictures are one stop, too, and stand still while one of them has the focus', async ({open}) => {
  const page = await open('sg', '/#/agent/510000')
  const picture = (place: number) => page.getByRole('button', {name: `Picture or video ${place} of 3`, exact: true})
  await picture(1).focus()
  await page.keyboard.press('ArrowRight')
  await expect(picture(2)).toBeFocused()
  await page.waitForTimeout(PROGRESS_ANIMATION_DURATION + 1000)
  await expect(picture(2)).toBeInViewport({ratio: 0.9})
  await page.keyboard.press('Tab')
  await expect(page.getByRole('button', {name: /^Picture or video/}).and(page.locator(':focus'))).toHaveCount(0)
})

test('a pin says what it has opened, and Escape closes it', async ({open, sandbox}) => {
  const page = await open('sg')
  await sandbox.reset({homes: 1, shortlist: []})
  await enter(button(page, /^Search by/))
  await enter(page.getByRole('combobox').and(inReach(page)))
  await enter(button(page, 'Map view'))
  const pin = page.getByRole('region', {name: 'Map view'}).getByRole('button', {name: /^S\$/}).first()
  await expect(async () => {
    // Right after the map has come up, it would count as the same press.
    if ((await pin.getAttribute('aria-expanded')) === 'false') await pin.press('Enter')
    await expect(pin).toHaveAttribute('aria-expanded', 'true', {timeout: 3000})
  }).toPass()
  // The sheet has its name with its homes.
  const sheet = page.getByRole('region').last()
  await expect(sheet).toHaveAttribute('aria-label', /\d/)
  const name = await sheet.getAttribute('aria-label')
  await expect(page.getByRole('status').filter({hasText: name!})).toBeAttached()
  await page.keyboard.press('Escape')
  await expect(pin).toHaveAttribute('aria-expanded', 'false')
  await expect(pin).toBeFocused()
})

test('who reports a home goes through the reasons from the first, and comes back to where they were', async ({open, sandbox}) => {
  const {studio} = await sandbox.homes('sg')
  const page = await open('sg', `/#/listing/${studio}`)
  await enter(button(page, 'More options'))
  await enter(button(page, 'Report'))
  await logIn(page)
  const misleading = button(page, 'Misleading')
  await enter(misleading)
  await expect(button(page, 'Inaccurate price')).toBeFocused()
  await enter(button(page, 'Back'))
  await expect(misleading).toBeFocused()
})
