import type {Page} from '@playwright/test'
import {expectForEverybody} from './everybody'
import {expect, test, readForm} from './journey'

const english = {
  contact: 'Contact agent',
  chat: 'Chat on WhatsApp',
  address: 'Email address',
  goOn: 'Continue',
  code: 'One-time code',
  today: /^You wrote on WhatsApp/,
}
const thai = {
  contact: 'ติดต่อตัวแทน',
  chat: 'แชตทาง LINE',
  address: 'อีเมล',
  goOn: 'ต่อไป',
  code: 'รหัส OTP',
  today: /^แชตทาง LINE/,
}
const audiences = [
  {market: 'sg', locale: 'en-GB', typed: 'tampines', texts: english},
  {market: 'my', locale: 'en-GB', typed: 'kuala', texts: english},
  {market: 'th', locale: 'th-TH', typed: 'บาง', texts: thai},
] as const

async function openSheet(page: Page, typed: string, contact: string) {
  await page.getByRole('button', {name: /^(Search by|ค้นหาตาม)/}).tap()
  await page.getByRole('combobox').fill(typed)
  await page.getByRole('option').nth(1).tap()
  await page.getByRole('button', {name: contact}).first().tap()
}

for (const {market, locale, typed, texts} of audiences) {
  test.describe(`${market}, ${locale}`, () => {
    test.use({locale})

    test('a guest reaches an agent, signs in on the way, and finds them again', async ({open, sandbox, problems}) => {
      const page = await open(market)
      await openSheet(page, typed, texts.contact)
      await page.getByRole('button', {name: texts.chat}).waitFor()
      await expectForEverybody(page)
      await page.getByRole('button', {name: texts.chat}).tap()

      await page.getByLabel(texts.address).fill('code@zorvani.example')
      await page.getByRole('button', {name: texts.goOn, exact: true}).tap()
      await page.getByLabel(texts.code, {exact: true}).waitFor()
      await page.getByLabel(texts.code, {exact: true}).fill((await sandbox.newMessage()).text)
      // What the phone would open.
      const handover = page.locator('dialog.handover')
      await expect(handover).toContainText(market === 'th' ? 'LINE' : 'WhatsApp')
      await handover.getByRole('button').tap()
      await expect.poll(sandbox.enquiries).toHaveLength(1)

      await page.goto('about:blank')
      await open(market, '/#/activities')
      await expect(page.getByText(texts.today)).toHaveCount(1)
      await expectForEverybody(page)
      expect(problems).toEqual([])
    })
  })
}

test('an enquiry that the service refuses stays as it was typed', async ({open, sandbox}) => {
  const page = await open('sg')
  await openSheet(page, 'tampines', 'Contact agent')
  const send = page.getByRole('button', {name: 'Send enquiry', exact: true})
  await send.tap()
  await page.getByLabel('Email address').fill('demo@zorvani.example')
  await page.getByRole('button', {name: 'Continue', exact: true}).tap()
  await page.getByLabel('Password', {exact: true}).fill('welcome-home')
  await page.getByRole('button', {name: 'Log in', exact: true}).tap()

  const message = page.getByLabel('Message')
  await message.fill('Is it quiet at night?')
  await expectForEverybody(page)
  await page.getByRole('button', {name: '+65'}).tap()
  await expect(page.getByRole('button', {name: /Afghanistan/})).toBeVisible()
  await expectForEverybody(page)
  await page.keyboard.press('Escape')

  await sandbox.switch({failing: ['listings']})
  await send.tap()
  await expect(page.getByRole('alert')).toBeVisible()
  await expect(message).toHaveValue('Is it quiet at night?')
  await sandbox.switch({})
  const compared = Promise.withResolvers<void>()
  await page.route(/v2.listing.enquiry/, route => compared.promise.then(() => route.continue()))
  const again = page.getByRole('button', {name: /^Send/})
  await again.scrollIntoViewIfNeeded()
  const place = await again.boundingBox()
  await again.tap()
  await expect(page.getByRole('alert')).toHaveCount(0)
  // A second press finds no link there.
  expect(await again.boundingBox()).toEqual(place)
  compared.resolve()
  await expect(page.getByText('Your enquiry is on its way.')).toBeVisible()
  expect(await sandbox.messages()).toEqual([expect.objectContaining({text: expect.stringContaining('Is it quiet at night?')})])
})

/** With all that it needs, from the page of a home. */
async function openForm(page: Page) {
  await page.getByRole('button', {name: 'Contact agent'}).tap()
  await page.getByRole('button', {name: 'Send enquiry', exact: true}).tap()
  await page.getByLabel('Email address').fill('demo@zorvani.example')
  await page.keyboard.press('Enter')
  await page.getByLabel('Password', {exact: true}).fill('welcome-home')
  await page.keyboard.press('Enter')
  await expect(page.getByLabel('Message')).toBeVisible()
  await readForm(page)
  return page.getByRole('button', {name: 'Send enquiry', exact: true})
}

test('the word that an enquiry was sent leaves the way to its agent free', async ({open}) => {
  const page = await open('my', '/#/listing/41000008')
  const contact = page.getByRole('button', {name: 'Contact agent'})
  await (await openForm(page)).tap()
  const top = async () => (await contact.boundingBox())!.y
  const word = page.getByText('Your enquiry is on its way.')
  await expect.poll(async () => (await word.boundingBox())!.y + 16 - (await top())).toBeLessThan(0)
})

test('a press from before the form showed sends nothing, however late a busy browser hears of it', async ({open, sandbox, answered}) => {
  const page = await open('my', '/#/listing/41000008')
  const before = Date.now() / 1000
  const send = await openForm(page)
  await send.tap({trial: true})
  const {x, y, width, height} = (await send.boundingBox())!
  const devtools = await page.context().newCDPSession(page)
  const heard = page.evaluate(() => new Promise(resolve => addEventListener('click', () => resolve(true), {once: true, capture: true})))
  for (const [type, ...touchPoints] of [['touchStart', {x: x + width / 2, y: y + height / 2}], ['touchEnd']] as const)
    await devtools.send('Input.dispatchTouchEvent', {type, touchPoints, timestamp: before})
  await heard
  await answered()
  expect(await sandbox.messages()).toEqual([])
  await send.tap()
  await expect(page.getByText('Your enquiry is on its way.')).toBeVisible()
})

test('who contacts a developer reads why to log in, and then only what the next page is for', async ({open}) => {
  const page = await open('sg', '/#/listing/25000001')
  await page.getByRole('button', {name: 'Contact developer'}).tap()
  await expect(page.getByText('Log in or sign up to contact the developer.')).toBeVisible()
  await page.getByLabel('Email address').fill('demo@zorvani.example')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('heading', {name: 'Welcome back'})).toBeVisible()
})
