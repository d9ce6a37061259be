/*
 * Checks how the apps start, in good conditions and in bad ones: a service that fails or keeps
 * silent, full storage, scripts that don't arrive, blocked requests, announced maintenance and a
 * token that has run out. The trouble is set up before the page is opened, through the sandbox, an
 * init script or a route, because it is the first load that matters. Some tests then lift the
 * trouble and expect the same page to get on without being opened again.
 */
import {expect, test} from './journey'

const firstScreens = {sg: 'Search', my: 'Search', th: 'Search', kvt: 'Kelmora'} as const

for (const product of ['sg', 'my', 'th', 'kvt'] as const) {
  test(`${product} starts its own app and loads no other`, async ({open, page, problems}) => {
    const scripts: string[] = []
    // Listens before `open`, so that the earliest requests are in the list too. It takes down
    // requests of any kind, not just scripts.
    page.on('request', request => scripts.push(request.url()))
    await open(product)
    await expect(page.getByText(firstScreens[product]).first()).toBeVisible()
    // An app that was fetched late would be missed if the list were read as soon as the first text
    // shows.
    await page.waitForLoadState('networkidle')
    const isLoaded = (root: string) => scripts.some(url => url.includes(root))
    // The pair says whether Zorvani and Kelmora were requested, in that order: for `kvt` it has to
    // be false and true, for the three markets the reverse.
    expect([isLoaded('/ZorvaniApp'), isLoaded('/KelmoraApp')]).toEqual(product === 'kvt' ? [false, true] : [true, false])
    expect(problems).toEqual([])
  })
}

test.describe('without a service', () => {
  test.use({patience: 1})

  for (const weather of [{failing: true}, {offline: true}, {html: true}, {slow: 60_000}]) {
    test(`the first screen is there: ${JSON.stringify(weather)}`, async ({page, sandbox}) => {
      await sandbox.switch(weather)
      // By default `goto` waits for the load event, which a slow answer could hold up. With
      // `commit` it returns as soon as the document begins to arrive, and the heading is what the
      // test waits for.
      await page.goto(sandbox.address('sg'), {waitUntil: 'commit'})
      await expect(page.getByRole('heading').first()).toBeVisible()
    })
  }
})

test('a first start needs no room in the browser’s storage', async ({open, page}) => {
  await page.addInitScript(() => {
    // Replaced on the prototype, this refuses writes to local and session storage alike, before
    // any code of the app has run.
    Storage.prototype.setItem = () => {
      throw new DOMException('full', 'QuotaExceededError')
    }
  })
  await open('sg')
  await expect(page.getByRole('button', {name: 'Home', exact: true})).toBeVisible()
})

test('a start without connection says so, and goes on when it is asked to', async ({page, sandbox}) => {
  await page.route('**/ZorvaniApp*.js', route => route.abort())
  await page.goto(sandbox.address('sg'))
  const retry = page.getByRole('button', {name: 'Retry'})
  await expect(page.getByText('There seems to be a problem with your connection.')).toBeVisible()
  // Waiting begins before the click, as the request could otherwise fail unnoticed. It proves that
  // the button really asks again, and that it is still offered after a second failure.
  const again = page.waitForEvent('requestfailed')
  await retry.click()
  await again
  await expect(retry).toBeVisible()
  await page.unroute('**/ZorvaniApp*.js')
  await retry.click()
  await expect(page.getByRole('heading').first()).toBeVisible()
})

test('whom bot protection blocks is told so, and gets on once it lets go', async ({page, sandbox}) => {
  await sandbox.switch({blocked: true})
  await page.goto(sandbox.address('sg'))
  await expect(page.getByText(/Ray ID: 8f2c41d9bb7e5a03-SIN/)).toBeVisible()
  // The block is lifted before the notice is closed, so what loads afterwards can succeed.
  await sandbox.switch({})
  await page.getByRole('button', {name: 'Close'}).click()
  await expect(page.getByRole('heading').first()).toBeVisible()
  await expect(page.getByText(/Ray ID/)).toBeHidden()
})

test('who has read that a service is blocked goes on with the others', async ({page, sandbox, answered}) => {
  await sandbox.switch({blocked: ['mobileBff']})
  await page.goto(sandbox.address('sg'))
  const block = page.getByText(/Ray ID/)
  await expect(block).toBeVisible()
  await page.getByRole('button', {name: 'Close'}).click()
  await expect(block).toHaveCount(0)
  // Checked once more when the answers are in, since a later refusal by the same service could
  // bring the notice back.
  await answered()
  await expect(block).toHaveCount(0)
})

test('announced maintenance covers the app', async ({page, sandbox}) => {
  // An hour has 3,600,000 milliseconds, so `hours(-1)` and `hours(1)` put the present in the
  // middle of the maintenance.
  const hours = (count: number) => new Date(Date.now() + count * 3_600_000).toISOString()
  await sandbox.reset({configuration: {maintenanceStartDateTime: hours(-1), maintenanceEndDateTime: hours(1)}})
  await page.goto(sandbox.address('my'))
  await expect(page.getByText('We’ll be back soon')).toBeVisible()
  // With no button left, nothing of the app can be used behind the notice.
  await expect(page.getByRole('button')).toHaveCount(0)
})

test('a sign-in outlives a token that has run out, also in two tabs at once', async ({page, context, sandbox, request}) => {
  const address = sandbox.address('sg')
  const form = {grant_type: 'password', username: 'demo@zorvani.example', password: 'welcome-home', scope: 'singapore'}
  const headers = {'X-CLIENTID': 'sandbox-client', 'X-CLIENTSECRET': 'production-secret'}
  const {user, ...tokens} = await (await request.post(`${address.replace('sg.', '')}/v1/jwt/login`, {form, headers})).json()
  await context.addInitScript(
    ([login, id]) => {
      // An init script runs at each load in both tabs. Plain assignments would put the old tokens
      // back over those that the app has renewed, so it writes only where nothing is stored.
      localStorage['sg/default/AUTH'] ??= login
      localStorage['sg/default/CURRENT_USER_ID'] ??= id
    },
    [JSON.stringify(tokens), user.umstid],
  )

  await sandbox.switch({expiredToken: true})
  const other = await context.newPage()
  // Sets of tabs, not counts of answers: a tab that is refused several times still counts once.
  const refused = new Set<unknown>()
  const served = new Set<unknown>()
  context.on('response', response => {
    const tab = response.frame().page()
    if (response.status() === 401) refused.add(tab)
    if (response.ok() && response.url().includes('/users/me')) served.add(tab)
  })
  let refreshes = 0
  await context.route('**/refresh-token', async route => {
    refreshes++
    // Holds the renewal back until both tabs have been refused. Both then need a new token at the
    // same moment, and still only one request for it may be made.
    await expect.poll(() => refused.size).toBe(2)
    await route.continue()
  })
  await Promise.all([page.goto(address), other.goto(address)])
  await expect.poll(() => served.size).toBe(2)
  expect(refreshes).toBe(1)

  // Who signs out in one tab leaves nothing of theirs in the other.
  const afresh = other.waitForEvent('load')
  await page.evaluate(() => localStorage.removeItem('sg/default/CURRENT_USER_ID'))
  await afresh
})
