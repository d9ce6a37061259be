/*
 * Follows a guest from a listing through the login to the agent's contact details, and compares
 * what the page shows with the enquiries the sandbox received. The table drives one test for each
 * way of contact. Two more tests cover a login that is abandoned and a call made offline.
 * Enquiries are counted before and after the decisive step, so both a missing and a repeated one
 * are noticed.
 */
import {askForCode} from './askForCode'
import {expectForEverybody} from './everybody'
import {expect, test} from './journey'

/**
 * Fields beyond the four that the loop names end up in configuration: enquiryVersion for the last
 * row, an empty object for the others. In the patterns [^]+ also runs across line breaks.
 */
const ways = [
  {product: 'sg', home: 25000008, to: '6590010112', says: /^Hi Rachel Tan, I’m interested in [^]+25000008$/},
  {product: 'my', home: 41000008, to: '601100221254', says: /^Hi Azlan Hamzah, I’m interested in [^]+41000008$/},
  {product: 'th', home: 61000008, to: '@krit.home', says: /LINE/},
  {product: 'sg', home: 25000008, to: '6580000001', says: /\nRef ID: [0-9a-f]{12}\n[^]+25000008$/, enquiryVersion: 2},
] as const

for (const {product, home, to, says, ...configuration} of ways) {
  test(`${product}: a guest signs in and reaches ${to}`, async ({page, sandbox, problems}) => {
    await sandbox.reset({configuration})
    await page.goto(`${sandbox.address(product)}/#/listing/${home}`)
    await page.getByRole('button', {name: 'Contact agent'}).tap()
    const chat = page.getByRole('dialog').getByRole('button', {name: /^Chat on/})
    await expect(chat).toBeVisible()
    await expectForEverybody(page)
    await chat.tap()

    // Who is new here is offered a password first.
    const isNew = product === 'my'
    const code = await askForCode(page, sandbox, isNew ? 'guest@zorvani.example' : undefined)
    // Asking for a code must not yet count as an enquiry.
    expect(await sandbox.enquiries()).toEqual([])
    await page.keyboard.type(code)
    if (isNew) await page.getByRole('button', {name: 'Skip for now'}).tap()

    const handover = page.getByRole('dialog').filter({hasText: to})
    await expect(handover.getByText(says)).toBeVisible()
    // One step back has to lead to the listing, not into the login just passed.
    await page.goBack()
    await expect(page.getByRole('dialog')).toHaveCount(0)
    await expect(page.getByRole('button', {name: 'Contact agent'})).toBeVisible()
    // Matching against an array also compares its length, so a second enquiry would fail here.
    await expect.poll(sandbox.enquiries).toMatchObject([{listingId: home, enquiryType: product === 'th' ? 'Line' : 'WhatsApp'}])
    // That is how the service may say that an address is new.
    expect(problems.filter(text => !text.includes('404'))).toEqual([])
  })
}

test('leaving the login halfway contacts nobody; a double tap counts once', async ({page, sandbox, answered}) => {
  await page.goto(`${sandbox.address('sg')}/#/listing/25000008`)
  const contact = page.getByRole('button', {name: 'Contact agent'})
  await contact.tap()
  await page.getByRole('dialog').getByRole('button', {name: 'Call'}).dblclick()
  await expect(page.getByRole('textbox')).toBeVisible()
  await page.goBack()
  await expect(contact).toBeVisible()
  // The checks below expect nothing, and would pass too early if an enquiry were still on its way.
  await answered()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  expect(await sandbox.enquiries()).toEqual([])
})

test('the services hear once of a call without a connection, when the app is next opened', async ({page, sandbox, answered}) => {
  await page.goto(`${sandbox.address('sg')}/#/listing/25000008`)
  const call = async () => {
    await page.getByRole('button', {name: 'Contact agent'}).tap()
    await page.getByRole('dialog').getByRole('button', {name: 'Call'}).tap()
  }
  await call()
  await page.keyboard.type(await askForCode(page, sandbox))
  const handover = page.getByRole('dialog').filter({hasText: '6590010112'})
  await expect(handover).toBeVisible()
  // The count starts from one, so the call made offline must bring it to two.
  await expect.poll(sandbox.enquiries).toHaveLength(1)
  await page.goBack()
  await expect(page.getByRole('dialog')).toHaveCount(0)

  await page.context().setOffline(true)
  await call()
  await expect(handover).toBeVisible()
  // The page may be left only after the lead is stored, since the next start has nothing else to
  // send it from.
  await expect.poll(() => page.evaluate(() => Object.keys(localStorage).join())).toContain('waitingLeads')
  // The app is closed while still offline, so the running page cannot send the lead when the
  // connection returns.
  await page.goto('about:blank')
  await page.context().setOffline(false)
  // The first start delivers the waiting lead, the second shows that it is not sent again. There
  // the poll passes at once, so the count after answered is the one that would reveal a third.
  for (let starts = 0; starts < 2; starts++) {
    await page.goto(sandbox.address('sg'))
    await expect.poll(sandbox.enquiries).toHaveLength(2)
    await answered()
    expect(await sandbox.enquiries()).toHaveLength(2)
    await page.goto('about:blank')
  }
})
