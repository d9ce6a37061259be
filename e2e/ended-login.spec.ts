import type {Page} from '@playwright/test'
import {enterKelmora} from './askForCode'
import {expect, inReach, readForm, type Sandbox, test} from './journey'

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name, exact: true}).filter({visible: true}).and(inReach(page)).last().tap()
const notice = (page: Page) => page.getByRole('dialog').filter({hasText: 'You’ve been logged out'})

/** On the login that is open. */
async function enter(page: Page, name: string) {
  const email = page.getByRole('textbox', {name: 'Email address'}).filter({visible: true}).last()
  await expect(email).toBeFocused()
  await email.fill(`${name}@zorvani.example`)
  await page.keyboard.press('Enter')
  const password = page.getByLabel('Password', {exact: true}).filter({visible: true}).last()
  await password.fill('welcome-home')
  await page.keyboard.press('Enter')
  await expect(password).toHaveCount(0)
}

/** The same on Kelmora's page about its user. */
async function logIntoKelmora(page: Page, sandbox: Sandbox, name: string) {
  await press(page, /^Welcome/)
  await enterKelmora(page, sandbox, `${name}@zorvani.example`)
  await expect(page.getByText('Edit profile')).toBeVisible()
}

/** Whatever is asked first ends the login: nothing that was asked before may. */
async function endAtNextQuestion(sandbox: Sandbox, answered: () => Promise<void>) {
  await answered()
  await sandbox.switch({expiredToken: true, refusedRefresh: true})
}

/** The service ends the login, and its user goes on without one. */
async function endLogin(page: Page, sandbox: Sandbox, answered: () => Promise<void>, ask: () => Promise<void>) {
  await endAtNextQuestion(sandbox, answered)
  await ask()
  await expect(notice(page)).toBeVisible()
  await sandbox.switch({})
  await press(page, 'Not now')
  await expect(notice(page)).toHaveCount(0)
}

test('what somebody earns waits for them when their login has ended, and nobody else sees it', async ({open, sandbox, answered}) => {
  const page = await open('sg')
  await page.goto(`${sandbox.address('sg')}/#/listing/${(await sandbox.homes('sg')).verified}`)
  const heart = page.getByRole('button', {name: /shortlist$/})
  const empty = page.getByRole('button', {name: 'Enter your details'})
  const told = page.getByRole('button', {name: 'Edit your details'})
  const income = page.getByLabel('Monthly income')
  const tell = async (amount: string) => {
    await empty.tap()
    await page.getByLabel('Year of birth').fill('1990')
    await income.fill(amount)
    await press(page, 'Save')
    await expect(told).toBeVisible()
  }
  await heart.tap()
  await enter(page, 'demo')
  await expect(async () => {
    await page.mouse.move(190, 400)
    await page.mouse.wheel(0, 600)
    await expect(empty).toBeVisible({timeout: 300})
  }).toPass()
  await tell('8000')

  await endLogin(page, sandbox, answered, () => heart.tap())
  await expect(empty).toBeVisible()
  await heart.tap()
  await enter(page, 'demo')
  await told.tap()
  await expect(income).toHaveValue('8,000')

  await page.goBack()

  await endLogin(page, sandbox, answered, () => heart.tap())
  await tell('13579')
  await heart.tap()
  await enter(page, 'agent')
  await expect(empty).toBeVisible()
  await page.reload()
  await expect(page.getByTestId('listingName')).toBeVisible()
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/8,000|13,579/)
})

test('a chat goes on after the login that had ended meanwhile', async ({page, sandbox, answered}) => {
  await sandbox.reset({configuration: {enquiryVersion: 2}})
  await page.goto(`${sandbox.address('sg')}/#/listing/25000008`)
  await page.getByRole('button', {name: 'Add to shortlist'}).tap()
  await enter(page, 'demo')
  await press(page, 'Contact agent')
  await endAtNextQuestion(sandbox, answered)
  await page
    .getByRole('dialog')
    .getByRole('button', {name: /^Chat on/})
    .tap()
  await expect(page.getByText(/^Your login has run out/)).toBeVisible()
  await sandbox.switch({})
  await enter(page, 'demo')
  await expect(page.getByRole('dialog').filter({hasText: '6580000001'})).toBeVisible()
  await expect.poll(sandbox.enquiries).toMatchObject([{listingId: 25000008}])
})

test('a call that shows the end of a login leaves both to be closed', async ({open, sandbox, answered}) => {
  const page = await open('sg', '/#/listing/25000008')
  await page.getByRole('button', {name: 'Add to shortlist'}).tap()
  await enter(page, 'demo')
  await press(page, 'Contact agent')
  await endAtNextQuestion(sandbox, answered)
  await page.getByRole('dialog').getByRole('button', {name: 'Call'}).tap()
  await expect(notice(page)).toBeVisible()
  await press(page, 'Not now')
  await press(page, 'Close')
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

test('a report and a hidden home go on after it, too', async ({open, sandbox, answered}) => {
  const page = await open('sg', '/#/listing/25000008')
  await page.getByRole('button', {name: 'Add to shortlist'}).tap()
  await enter(page, 'demo')
  const choose = async (name: string) => {
    await press(page, 'More options')
    await page.getByRole('dialog').getByRole('button', {name}).tap()
  }
  await choose('Report')
  await press(page, 'Problem with listing')
  await endAtNextQuestion(sandbox, answered)
  await press(page, 'Duplicate')
  await expect(page.getByText(/^Your login has run out/)).toBeVisible()
  await sandbox.switch({})
  await enter(page, 'demo')
  await expect(page.getByText('Thank you. We’ll look into this listing.')).toBeVisible()

  await endAtNextQuestion(sandbox, answered)
  await choose('Hide')
  await expect(page.getByText(/^Your login has run out/)).toBeVisible()
  await sandbox.switch({})
  await enter(page, 'demo')
  await expect(page.getByText('Why did you hide this listing?')).toBeVisible()
})

test('a heart taken off when the login had ended is no failure, and is told after the next one', async ({open, sandbox, answered}) => {
  const page = await open('sg', '/#/listing/25000008')
  await page.getByRole('button', {name: 'Add to shortlist'}).tap()
  await enter(page, 'demo')
  await expect(page.getByRole('button', {name: 'Remove from shortlist'})).toBeVisible()
  await answered()
  await page.goto('about:blank')
  await page.goto(`${sandbox.address('sg')}/#/activities`)
  await page.getByRole('tab', {name: 'Shortlist'}).tap()
  const hearts = page.getByRole('button', {name: 'Remove from shortlist'}).and(inReach(page))
  await expect(hearts).toHaveCount(1)
  await endAtNextQuestion(sandbox, answered)
  await hearts.tap()
  await expect(notice(page)).toBeVisible()
  await expect(page.getByText(/^We couldn’t update/)).toHaveCount(0)
  await sandbox.switch({})
  await press(page, 'Log in')
  await enter(page, 'demo')
  await expect(page.getByText('You’ve been logged out')).toHaveCount(0)
  await expect(page.getByText('Nothing on your shortlist yet')).toBeVisible()
})

test('Kelmora: the homes that somebody has viewed wait for them, and nobody else sees them', async ({open, sandbox, answered}) => {
  const page = await open('kvt', '/#/me')
  const logIn = (name: string) => logIntoKelmora(page, sandbox, name)
  /** Each time the app starts anew there. */
  const goTo = async (path: string) => {
    await answered()
    await page.goto('about:blank')
    await page.goto(sandbox.address('kvt') + path)
  }
  const viewed = async (count: number) => {
    await goTo('/#/recently-viewed')
    await expect(page.getByRole('heading', {name: 'No homes yet'})).toHaveCount(count ? 0 : 1)
    await expect(page.getByRole('link').filter({visible: true})).toHaveCount(count)
    await goTo('/#/me')
  }
  // The page that has just started goes on asking: the notice may be up already.
  const openSaved = () => page.getByRole('button', {name: 'Saved', exact: true}).last().dispatchEvent('click')
  await logIn('demo')
  await goTo(`/?link=vedidazev://app/property/${(await sandbox.homes('kvt')).verified}`)
  await expect(page.getByRole('heading', {name: 'About this property'})).toBeVisible()
  await viewed(1)

  await endLogin(page, sandbox, answered, openSaved)
  await viewed(0)
  await logIn('demo')
  await viewed(1)
  await endLogin(page, sandbox, answered, openSaved)
  await press(page, 'Me')
  await logIn('agent')
  await viewed(0)
})

test('Kelmora: a login that an answer renews in one tab lasts in the other', async ({open, context, sandbox}) => {
  const page = await open('kvt', '/#/me')
  await logIntoKelmora(page, sandbox, 'demo')
  await page.goto(`${sandbox.address('kvt')}/?link=vedidazev://app/property/${(await sandbox.homes('kvt')).verified}`)
  await expect(page.getByRole('heading', {name: 'About this property'})).toBeVisible()
  const other = await context.newPage()
  await other.goto(`${sandbox.address('kvt')}/#/me`)
  await expect(other.getByText('Edit profile')).toBeVisible()

  await sandbox.switch({expiredToken: true, slow: 4000, slowServices: ['graphql'], slowAfter: true})
  await press(page, /^(Save|Add to shortlist)/)
  // The service has the star and has renewed the login, and its answer is still on the way.
  await expect.poll(sandbox.shortlist).toHaveLength(1)
  await sandbox.switch({})
  await press(other, 'Saved')
  await expect(other.getByRole('link').filter({visible: true})).toHaveCount(1)
  for (const tab of [page, other]) await expect(notice(tab)).toHaveCount(0)
})

test('Kelmora: who is asked to prove their number when their login ends finds the enquiry after the next one, and no dead page', async ({
  open,
  sandbox,
}) => {
  const page = await open('kvt', '/#/me')
  await logIntoKelmora(page, sandbox, 'demo')
  await page.goto(`${sandbox.address('kvt')}/?link=vedidazev://app/property/${(await sandbox.homes('kvt')).verified}`)
  await expect(page.getByRole('heading', {name: 'About this property'})).toBeVisible()
  let goOn = () => {}
  await page.route(/graphql/, async route => {
    if (route.request().postData()?.includes('mutation')) await new Promise<void>(resolve => (goOn = resolve))
    await route.continue()
  })
  await press(page, /^(Save|Add to shortlist)/)
  await press(page, 'Send enquiry')
  await page.getByLabel('Mobile number').and(inReach(page)).fill('0123456789')
  await readForm(page)
  await press(page, 'Send to agent')
  const number = page.getByText('We’ve sent a code to +60123456789')
  await expect(number).toBeVisible()
  await sandbox.newMessage()
  await sandbox.switch({expiredToken: true, refusedRefresh: true})
  goOn()
  await expect(notice(page)).toBeVisible()
  await page.unroute(/graphql/)
  await sandbox.switch({})
  await press(page, 'Log in')
  await enterKelmora(page, sandbox, 'demo@zorvani.example')
  await press(page, 'Send to agent')
  await expect(number).toHaveCount(1)
  await page.keyboard.type((await sandbox.newMessage()).text)
  await expect(page.getByRole('heading', {name: 'Your enquiry is on its way'})).toBeVisible()
  await expect.poll(sandbox.enquiries).toHaveLength(1)
})
