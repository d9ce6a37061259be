/*
 * Goes through the pages of projects, homes and agents as a guest, who logs in only when something
 * asks for it, and checks that what was begun then goes on by itself. The homes come from the
 * sandbox by what is special about them, and the sandbox also tells what arrived: enquiries,
 * messages and events. The helpers look at the last visible match, since earlier pages can remain
 * beneath the one in sight.
 */
import type {Page} from '@playwright/test'
import {enterKelmora} from './askForCode'
import {expectForEverybody} from './everybody'
import {expect, inReach, readForm, test, type Sandbox} from './journey'

const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last().tap()
const shown = (page: Page, text: string | RegExp) => expect(page.getByText(text).filter({visible: true}).last()).toBeVisible()

/** What analytics has heard. */
const events = async (sandbox: Sandbox) => {
  const heard: {name?: string}[] = await (await fetch(`${sandbox.address('kvt').replace('kvt.', '')}/sandbox/events`)).json()
  return heard.map(({name}) => name)
}

test('a project opens on the floor plan that its card shows', async ({open}) => {
  const page = await open('kvt', '/#/great-property-deals')
  const card = page
    .getByRole('listitem')
    .filter({has: page.getByText('1/12', {exact: true}), visible: true})
    .first()
  // This part of the card is hidden from screen readers, so no query by role would find it. The
  // press takes the card from 1/12 to 10/12, where the floor plans begin.
  await card.locator('[aria-hidden=true]').getByText('3', {exact: true}).tap()
  await page.getByText('10/12').tap()
  await shown(page, 'Send enquiry')
  // The card beneath says 10/12 as well. Only what is in reach belongs to the project.
  await expect(page.getByText('10/12').and(inReach(page))).toBeVisible()
})

test('somebody looks through a project and works out what it costs', async ({open, sandbox, problems}) => {
  const {anotherProject} = await sandbox.homes('kvt')
  const page = await open('kvt', `/#/new-property/${anotherProject}`)
  await shown(page, 'Homes and floor plans')
  await expectForEverybody(page)

  await press(page, 'Picture 1 of 12')
  await shown(page, '1/16')
  await press(page, '3 tours')
  const [room, button] = [page.getByText('Living room', {exact: true}), page.getByRole('button', {name: '3 tours'})]
  await expect(room).toBeVisible()
  const [above, below] = [await room.boundingBox(), await button.filter({visible: true}).last().boundingBox()]
  // The caption has to end above the button: one at 100 that is 20 high ends at 120, so the button
  // must start lower than that.
  expect(above!.y + above!.height).toBeLessThan(below!.y)
  await press(page, '3 floor plans')
  await shown(page, '10/16')
  await expectForEverybody(page)
  // The page takes over the place from the full screen: the tenth of 16 there is the tenth of 12
  // here.
  await page.keyboard.press('Escape')
  await shown(page, '10/12')

  await press(page, 'Read more')
  await shown(page, /^Viewings every evening/)
  await expectForEverybody(page)
  await page.goBack()

  await press(page, /^From RM .* a month/)
  await page.getByRole('textbox', {name: 'Property price'}).fill('500000')
  // The dot stands for whichever single character is set between the currency and the amount, be
  // it a plain space or one that doesn't break.
  await shown(page, /RM.1,886/)
  // Who pays the whole price borrows nothing, so nothing is due each month.
  await page.getByRole('textbox', {name: 'Share of the price'}).fill('100')
  await shown(page, /RM.0/)
  await expectForEverybody(page)
  await page.goBack()

  await page.getByText('Type B4').tap()
  await shown(page, 'Fibre to the home')
  await expectForEverybody(page)
  // The type has to come up again from the address, without the project page having handed it
  // over.
  await page.reload()
  await shown(page, 'Fibre to the home')
  expect(problems).toEqual([])
})

test('a guest reads the brochure of a project once the developer knows who does', async ({open, sandbox}) => {
  const {anotherProject} = await sandbox.homes('kvt')
  const page = await open('kvt', `/#/new-property/${anotherProject}`)
  await press(page, /^Get the brochure/)
  const field = (name: string) => page.getByRole('textbox', {name, exact: true}).filter({visible: true}).last()
  await field('Your name').fill('Ann')
  await field('Email address').fill('ann@kelmora.example')
  await field('Mobile number').fill('0123456789')
  await press(page, 'Get the brochure')
  await shown(page, 'Who can the developer reply to?')
  await enterKelmora(page, sandbox, 'ann@kelmora.example')
  await shown(page, 'Open the brochure')
  // The login comes between the form and its sending, and mustn't make two enquiries of one.
  expect(await sandbox.enquiries()).toHaveLength(1)
  // Listens to the whole context, as the brochure may be asked for by another page than this one.
  const brochure = page.context().waitForEvent('request', asked => asked.url().includes('/documents/report.pdf'))
  await press(page, 'Open the brochure')
  await brochure
})

test('a guest reports a home once, after proving who they are', async ({open, sandbox}) => {
  const {verified} = await sandbox.homes('kvt')
  const page = await open('kvt', `/?link=vedidazev://app/property/${verified}`)
  await shown(page, 'Details')
  await expectForEverybody(page)
  await press(page, 'Report this listing')
  await expect(page.getByRole('textbox', {name: 'Email address'})).toBeFocused()
  // Giving up the login also ends the report: no dialog may be left over the home.
  await page.goBack()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  // Nobody is back within a double tap.
  await readForm(page)
  await press(page, 'Report this listing')
  await enterKelmora(page, sandbox, 'ann@kelmora.example')
  // The reasons come up right after the login, without a second press on the button.
  await shown(page, /misleading/i)
  await expectForEverybody(page)
  await press(page, /misleading/i)
  await press(page, /price/i)
  await shown(page, 'Thank you. We’ll look into this listing.')
  await shown(page, /^You reported this listing on/)
})

test('a guest reaches the agent of a home on the shared page, and the agent hears once who it was', async ({open, sandbox}) => {
  const {verified} = await sandbox.homes('kvt')
  const page = await open('kvt', `/#/property/${verified}`)
  await press(page, 'Contact agent')
  await press(page, 'Call')
  await enterKelmora(page, sandbox, 'ann@kelmora.example')
  // An array in `toMatchObject` must have the same length, so this asks for exactly one enquiry.
  // It also has to name the user, whom nobody knew before the login.
  await expect.poll(() => sandbox.enquiries()).toMatchObject([{sent: {userId: expect.any(String)}}])
  // Other events may come between these, and in any order.
  await expect.poll(() => events(sandbox)).toEqual(expect.arrayContaining(['Property', 'ClickContactAgent', 'Lead_v2']))
})

test('among the homes viewed last a room still tells for whom it is, and a flat where the cars go', async ({open, sandbox, answered}) => {
  const {room, specialist: flat} = await sandbox.homes('kvt')
  const page = await open('kvt')
  for (const home of [room, flat]) {
    await page.goto(`${sandbox.address('kvt')}/?link=vedidazev://app/property/${home}`)
    await shown(page, 'About this property')
    // The home must have all its answers before the next address replaces the page.
    await answered()
  }
  // This address has no query, unlike the one before, so the browser loads the app anew. The list
  // can't come from what the last page still had in memory.
  await page.goto(`${sandbox.address('kvt')}/#/recently-viewed`)
  await shown(page, 'Up to 2 people, women only')
  await shown(page, '2 car parks')
})

test('a guest writes to an agent, and proves on the way who they are', async ({open, sandbox}) => {
  await sandbox.reset({homes: 300})
  const {verified} = await sandbox.homes('kvt')
  const page = await open('kvt', `/#/property/${verified}`)
  await press(page, 'Contact agent')
  await expectForEverybody(page)
  await press(page, 'View profile')
  await shown(page, /^About /)
  await expectForEverybody(page)
  // The name goes on with a number in brackets, as in “For sale (12)”. The doubled backslash
  // leaves one for the pattern, which makes the bracket a plain character.
  const homesOf = (channel: 'sale' | 'rent') => page.getByRole('tab', {name: new RegExp(`^For ${channel} \\(`)}).last()
  await homesOf('rent').tap()
  await shown(page, /^RM.* \/mo$/)
  await homesOf('sale').tap()
  // Only rents end in “/mo”, so none may be left in sight among homes for sale.
  await expect(page.getByText(/^RM.* \/mo$/).filter({visible: true})).toHaveCount(0)

  await press(page, 'Send enquiry')
  await enterKelmora(page, sandbox, 'ann@kelmora.example')
  const field = (name: string) => page.getByRole('textbox', {name, exact: true}).filter({visible: true}).last()
  await expect(field('Email address')).toHaveValue('ann@kelmora.example')
  await expectForEverybody(page)
  await field('Your name').fill('Ann Lee')
  await field('Mobile number').fill('0123456789')
  await press(page, 'Send to agent')
  // `newMessage` waits until there are more messages than at its last call, so one that was read
  // already isn't taken for this code.
  await field('One-time code').fill((await sandbox.newMessage()).text)
  await shown(page, 'Your enquiry is on its way')
  await expectForEverybody(page)
  expect(await sandbox.enquiries()).toHaveLength(1)
  // The enquiry has to reach the agent once, and the code that was sent before it doesn't mention
  // the name.
  expect((await sandbox.messages()).map(({text}) => text).filter(text => text.includes('Ann Lee'))).toHaveLength(1)

  // The next agent is written to without typing anything twice.
  await press(page, 'Done')
  await press(page, 'Send enquiry')
  await expect(field('Your name')).toHaveValue('Ann Lee')
  await shown(page, 'This number is verified.')

  // Whoever closes the app before the answer isn't offered the same words as if nobody had them.
  await field('Message').fill('Is it quiet?')
  // Holds answers back for 20 seconds, though the service takes the enquiry at once, as the count
  // below shows.
  await sandbox.switch({slow: 20_000, slowAfter: true, slowServices: ['graphql']})
  await press(page, 'Send to agent')
  // Leaving is right only after the enquiry has arrived and before its answer has. Sooner, it
  // might not be sent at all.
  await expect.poll(sandbox.enquiries).toHaveLength(2)
  await page.goto('about:blank')
  await sandbox.switch({})
  await open('kvt', `/#/property/${verified}`)
  await press(page, 'Contact agent')
  await press(page, 'View profile')
  await press(page, 'Send enquiry')
  await expect(field('Message')).toHaveValue('Is it quiet?')
  // The app has kept the words but never heard whether they arrived, so it offers them with a
  // warning.
  await shown(page, /it may arrive twice/)
})

test('a record that the service can’t read costs no page more than itself', async ({open, sandbox, answered, problems}) => {
  const {verified, project} = await sandbox.homes('kvt')
  const page = await open('kvt', '/#/me')
  await shown(page, /^Welcome/)
  // Switched on after the first page has come up, so that only the pages below meet such records.
  await sandbox.switch({unreadable: true})
  for (const [link, words] of [
    ['kelmora.example/sale', /^[\d,]+ properties for sale$/],
    [`property/${verified}`, 'Details'],
    [`new-property/${project}`, /^About /],
    ['great-property-deals', 'Great deals'],
  ] as const) {
    await page.goto(`${sandbox.address('kvt')}/?link=vedidazev://app/${link}`)
    await shown(page, words)
    // A “Retry” could still appear while answers are on their way, so its absence counts only
    // after this.
    await answered()
    await expect(page.getByRole('button', {name: 'Retry'}).filter({visible: true})).toHaveCount(0)
  }
  expect(problems).toEqual([])
})

test('an address that nobody has confirmed is asked for on the shared page, too', async ({open, sandbox}) => {
  const {verified} = await sandbox.homes('kvt')
  const page = await open('kvt', '/#/me')
  const account = {email: 'ann@kelmora.example', password: 'Welcome2Kelmora'}
  // Signs up without the app and leaves out the confirmation, so the password is right but the
  // address is still unconfirmed.
  await fetch(`${sandbox.address('kvt').replace('kvt.', '')}/authenticator/signUp`, {method: 'POST', body: JSON.stringify(account)})
  await press(page, /^Welcome/)
  await page.getByRole('textbox', {name: 'Email address'}).fill(account.email)
  await page.keyboard.press('Enter')
  await press(page, 'Use my password')
  await page.getByLabel('Password', {exact: true}).fill(account.password)
  await page.keyboard.press('Enter')
  await press(page, 'Continue')
  await page.goto(`${sandbox.address('kvt')}/#/property/${verified}`)
  await press(page, 'Contact agent')
  await press(page, 'Call')
  // Comes instead of the call: a login with a password alone isn't enough to reach the agent.
  await shown(page, 'One step before you contact the agent')
})

for (const kind of ['videoFile', 'videoPage'])
  test(`a home’s film plays from its page: ${kind}`, async ({open, sandbox}) => {
    const homes = await sandbox.homes('kvt')
    const page = await open('kvt', `/#/property/${homes[kind]}`)
    // Read before the tap, which changes the count.
    const places = await page.getByTestId('mediaCount').innerText()
    await page.getByRole('button', {name: '1 video'}).tap()
    // The film stands last, so the first number becomes the total: “1/13” is expected to turn into
    // “13/13”.
    await expect(page.getByText(places.replace(/^\d+/, places.split('/')[1]), {exact: true}).last()).toBeVisible()
    // Both kinds play inside a frame, whose title tells screen readers what it holds.
    await expect(page.locator('iframe').last()).toHaveAttribute('title', 'Video')
  })
