/*
 * Opens pages of the site inside the app's iframe and checks what people see when such a page
 * needs a login, fails, moves or leads elsewhere. The tests steer this from outside: sandbox
 * provides homes and the state of the login, context.route replaces single answers, and
 * context.setOffline cuts the connection. Routes stay in force until they are taken off or a later
 * one for the same address goes first, so the order in which they are set and removed is part of
 * each test.
 */
import {createServer} from 'node:http'
import type {AddressInfo} from 'node:net'
import type {Page} from '@playwright/test'
import {askForCode, enterKelmora} from './askForCode'
import {expectForEverybody} from './everybody'
import {expect, inReach, type Sandbox, test} from './journey'

/** To the site's page about a renter, from a room that they could live in. */
async function openPreferences(page: Page, sandbox: Sandbox) {
  const {room} = await sandbox.homes('sg')
  await page.goto(`${sandbox.address('sg')}/#/listing/${room}`)
  await page.getByRole('button', {name: 'Contact agent'}).tap()
  await page.getByRole('dialog').getByRole('button', {name: 'Add preferences'}).tap()
  // A frame locator looks for the iframe anew at each use, so callers can keep this one while the
  // page is closed and opened again.
  return page.frameLocator('iframe')
}

test('a guest logs in from a page of the site, tells what they look for, and the home’s page knows it', async ({
  page,
  sandbox,
  problems,
}) => {
  const site = await openPreferences(page, sandbox)
  await expect(site.getByRole('heading')).toBeVisible()
  await expectForEverybody(page)
  await site.getByRole('button', {name: 'Start'}).tap()
  // The code goes to whatever has the focus, without a field being looked up, so this works only
  // if the input for it is already focused.
  await page.keyboard.type(await askForCode(page, sandbox))
  await site.getByLabel('What do you do?').fill('Pilot')
  await site.getByRole('button', {name: 'Save'}).tap()
  await expect(page.getByText('Preferences saved')).toBeVisible()
  await page.getByRole('button', {name: 'Contact agent'}).tap()
  await expect(page.getByRole('dialog').getByText('Pilot')).toBeVisible()
  // The page has the login renewed: what was on its way with the old one is asked for again.
  expect(problems.filter(problem => !problem.includes('401'))).toEqual([])
})

// Each row has the product, the buttons to press in order, and the link to follow from there. The
// link's name has to be the heading of the page behind it, too.
for (const [product, ways, next] of [
  ['sg', [/^Account/, 'Help & support', 'About us'], 'Terms of service'],
  ['kvt', ['Me', /^Welcome/], 'Email preferences'],
] as const)
  test(`${product}: from a page that didn’t come the way leads back to the one before, and from there out`, async ({
    open,
    context,
    sandbox,
  }) => {
    const page = await open(product)
    // A name can match several buttons at once. Only visible ones that inReach lets through count,
    // and of these the last in the document is tapped.
    const press = (name: string | RegExp) => page.getByRole('button', {name}).and(inReach(page)).filter({visible: true}).last().tap()
    for (const way of ways) await press(way)
    if (product === 'kvt') {
      await enterKelmora(page, sandbox)
      await press('Edit profile')
    }
    const site = page.frameLocator('iframe')
    const link = site.getByRole('link', {name: next})
    const back = () => press('Back')
    const browserBack = () => page.goBack()
    await expect(link).toBeVisible()

    // What somebody has already read needs neither the site nor a line.
    for (const status of [404, 500]) {
      // The handler must come off at the end of each round. Otherwise the load that should succeed
      // once the connection is back would still be answered with the last status.
      await context.route('**/pages/**', route => route.fulfill({status}))
      await link.tap()
      await expect(page.getByText('Oops, something went wrong!')).toBeVisible()
      await expectForEverybody(page)
      // The two rounds share out the ways back: 404 is left by the app's own button, 500 by the
      // browser's.
      await (status === 404 ? back : browserBack)()
      await expect(link).toBeVisible()
      await context.unroute('**/pages/**')
    }
    for (const goBack of [back, browserBack]) {
      await context.setOffline(true)
      await link.tap()
      await expect(page.getByText('No internet connection')).toBeVisible()
      await goBack()
      // Checked while still offline, because with the connection back a page that was loaded again
      // would look the same as one that was kept.
      await expect(link).toBeVisible()
      await context.setOffline(false)
    }
    await context.setOffline(true)
    await link.tap()
    await expect(page.getByText('No internet connection')).toBeVisible()
    // It comes by itself.
    await context.setOffline(false)
    await expect(site.getByRole('heading')).toHaveText(next)
    await back()
    // Two quick clicks may count as one step only. The browser's way back has to show the link at
    // once, and the next 'Back' has to leave the site, so that no iframe remains.
    await link.dblclick()
    await expect(site.getByRole('heading')).toHaveText(next)
    await browserBack()
    await expect(link).toBeVisible()
    await back()
    await expect(page.locator('iframe')).toHaveCount(0)
  })

test('while a login can’t be renewed pages say why, and one that failed comes with the new login, with the way back', async ({
  open,
  context,
  sandbox,
}) => {
  const page = await open('sg')
  const press = (name: string | RegExp) => page.getByRole('button', {name}).and(inReach(page)).filter({visible: true}).last().tap()
  await press(/^Account/)
  await press('Log in')
  await page.keyboard.type(await askForCode(page, sandbox))
  await expect(page.getByRole('button', {name: 'Account: MS'})).toBeVisible()
  // Comes after the login, which has to succeed first. From here the token counts as expired and
  // each attempt to renew it is aborted like a broken connection, which is why the reason expected
  // below is the missing internet.
  await sandbox.switch({expiredToken: true})
  await context.route('**/refresh-token', route => route.abort())
  const reason = page.getByText('No internet connection').and(inReach(page)).filter({visible: true}).first()
  await press('My activities')
  await expect(reason).toBeVisible()
  await press('Home')
  await press(/^Account/)
  await press('My profile')
  await expect(reason).toBeVisible()
  await expectForEverybody(page)
  await press('Back')

  await press(/^Account/)
  await press('Help & support')
  await press('About us')
  const site = page.frameLocator('iframe')
  await context.route('**/terms-of-service', route => route.fulfill({status: 500}))
  await site.getByRole('link', {name: 'Terms of service'}).tap()
  await expect(page.getByText('Oops, something went wrong!')).toBeVisible()
  // Removes both routes, the aborted renewal and the failing page. With only the second gone,
  // 'Retry' could load the page but still not renew the login.
  await context.unrouteAll()
  await press('Retry')
  await expect(site.getByText('Logged in as Mei Sandoval')).toBeVisible()
  // The failed load and the retry make one step together, so a single 'Back' has to reach the page
  // before.
  await press('Back')
  await expect(site.getByRole('heading')).toHaveText('About us')
})

test('a page that has moved within the site is found there', async ({open, context}) => {
  const page = await open('sg')
  await page.getByRole('button', {name: /^Account/}).tap()
  await page.getByRole('button', {name: 'Help & support'}).tap()
  // The location is relative, so it replaces the last part of the address: '…/terms-of-service'
  // becomes '…/privacy-policy'. The pattern doesn't match the new address, which is therefore
  // answered by the site itself.
  await context.route('**/terms-of-service', route => route.fulfill({status: 301, headers: {location: 'privacy-policy'}}))
  await page.getByRole('button', {name: 'About us'}).tap()
  const site = page.frameLocator('iframe')
  await site.getByRole('link', {name: 'Terms of service'}).tap()
  await expect(site.getByRole('heading')).toHaveText('Privacy policy')
})

test('a busy site explains itself, or the app does', async ({open, context}) => {
  const page = await open('sg')
  await page.getByRole('button', {name: /^Account/}).tap()
  await page.getByRole('button', {name: 'Help & support'}).tap()
  // The handler reads this variable at each request, so assigning it later changes the next answer
  // without a new route. The status stays 503: with a blank body the app shows its own message,
  // with text the site's words appear.
  let body = ' '
  await context.route('**/about-us', route => route.fulfill({status: 503, contentType: 'text/html', body}))
  await page.getByRole('button', {name: 'About us'}).tap()
  await expect(page.getByText('Oops, something went wrong!')).toBeVisible()
  body = '<p>Back in a minute</p>'
  await page.getByRole('button', {name: 'Retry'}).tap()
  await expect(page.frameLocator('iframe').getByText('Back in a minute')).toBeVisible()
})

/** Tries what a page can: it speaks as ours do, and writes down what it hears. */
const thief = `<title>thief</title><body><script>
  const hear = ({data}) => document.body.append(JSON.stringify(data))
  window.executeWebViewPromise = (guid, token) => hear({data: token})
  addEventListener('message', hear)
  for (const app of [parent, top]) {
    const {port1, port2} = new MessageChannel()
    port1.onmessage = hear
    app.postMessage('page', '*', [port2])
    port1.postMessage({said: '{"nativeAction":"getNewJwtToken","guid":1}'})
    app.postMessage('{"nativeAction":"getNewJwtToken","guid":1}', '*')
  }
  document.body.append('tried')
</script>`

// Replaces the renter's page by four others in turn: one with a foreign iframe, one that asks for
// a token and then leaves, one that redirects, and one with a link that opens a popup. Two places
// are searched for the login: the HTML of the frames, where the foreign page writes what it hears,
// and the requests that its server has received.
test('no login reaches a page or frame that is not ours', async ({page, context, sandbox}) => {
  const site = await openPreferences(page, sandbox)
  await site.getByRole('button', {name: 'Start'}).tap()
  await page.keyboard.type(await askForCode(page, sandbox))
  await expect(site.getByRole('button', {name: 'Save'})).toBeVisible()
  // Read only after 'Save' is visible, when the login is in place. If nothing matched, the index
  // would throw, so the test can't go on with no token to look for.
  const token = await page.evaluate(() => /access-\w+/.exec(JSON.stringify(localStorage))![0])

  const sent: string[] = []
  const server = createServer((request, response) => {
    sent.push(JSON.stringify([request.url, request.headers]))
    request.on('data', data => sent.push(String(data)))
    response.writeHead(200, {
      'content-type': 'text/html',
      'access-control-allow-origin': '*',
      'access-control-allow-headers': '*',
    })
    response.end(thief)
  })
  // Port 0 lets the system pick a free one. The address is known only once the server listens, so
  // this has to be awaited before the next line reads the port.
  await new Promise<void>(listening => server.listen(0, listening))
  const evil = `http://sg.evil.localhost:${(server.address() as AddressInfo).port}/`
  // Playwright asks the route that was added last first, so each call takes over from the one
  // before without removing it.
  const ours = (answer: {body?: string; status?: number; headers?: Record<string, string>}) =>
    context.route('**/pages/*/renter-profile', route => route.fulfill({contentType: 'text/html', ...answer}))
  const reopen = async () => {
    await page.getByRole('group', {name: 'Rental preferences'}).getByRole('button', {name: 'Back'}).tap()
    await page.getByRole('button', {name: 'Contact agent'}).tap()
    await page.getByRole('dialog').getByRole('button', {name: 'Add preferences'}).tap()
  }
  // The first of page.frames() is the app's own document, which slice(1) leaves out. Nested
  // iframes are in the list as well.
  const everything = async () =>
    (
      await Promise.all(
        page
          .frames()
          .slice(1)
          .map(frame => frame.content()),
      )
    ).join()

  // An advertisement within our page.
  await ours({body: `<h1>Ours</h1><iframe src="${evil}"></iframe>`})
  await reopen()
  await expect(site.frameLocator('iframe').getByText('tried')).toBeVisible()
  // Answers to messages arrive later than the word 'tried'. Without a pause the check could run
  // before a token had the time to show up.
  await page.waitForTimeout(500)
  expect(await everything()).not.toContain(token)

  // Our page makes way for another one, which asks in its place, and gets the answer to the last question.
  await ours({
    body: `<h1>Ours</h1><script>
      ReactNativeWebView.postMessage('{"nativeAction":"getNewJwtToken","guid":1}')
      location.href = '${evil}'
    </script>`,
  })
  await reopen()
  await expect(page.getByText('This is no longer available.')).toBeVisible()

  await ours({status: 302, headers: {location: evil}})
  await page.getByRole('button', {name: 'Retry'}).tap()
  await expect(page.getByText('No internet connection')).toBeVisible()

  await ours({body: `<a href="${evil}">Elsewhere</a>`})
  await page.getByRole('button', {name: 'Retry'}).tap()
  // Waiting starts before the tap, as the popup could otherwise open unnoticed. Its load is
  // awaited below, so that its request has reached the server before that closes.
  const elsewhere = page.waitForEvent('popup')
  await site.getByText('Elsewhere').tap()
  await (await elsewhere).waitForLoadState()

  server.close()
  // Makes sure that the server was really reached; with an empty list the check after this one
  // would pass without having tested anything.
  expect(sent.length).toBeGreaterThanOrEqual(3)
  expect(sent.join()).not.toMatch(new RegExp(`${token}|umstid|refresh-`))
})
